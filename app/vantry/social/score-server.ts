// The makers' score server: it knows the players who come through OK. Nothing is ever written to it.
import { settings } from '../../kit/settings.ts';

/** Nobody waits longer for it. */
const PATIENCE = 5000;

export interface ScoreList {
  response: { user_id: string }[];
}

/** A player's record; `invest` is his business table as JSON, or "0". */
export type PlayerRecord = Record<
  'money' | 'questions' | 'last_login' | 'round' | 'host2' | 'host3' | 'invest',
  string | number | boolean
>;

export async function askScores<Reply>(method: string, query: Record<string, string>): Promise<Reply> {
  const address = `https://${settings.ok.scoreServer}/api/api.php?${new URLSearchParams({ method, ...query })}`;
  const reply = await fetch(address, { signal: AbortSignal.timeout(PATIENCE) });
  if (!reply.ok) throw new Error(`The score server answers ${reply.status}`);
  return (await reply.json()) as Reply;
}

/** Which campaign sent the player, as the platform passes it on. */
export const refplaceOf = (customArgs = ''): string =>
  customArgs.includes('adsref') ? (customArgs.split('=')[1] ?? '') : 'organic';
