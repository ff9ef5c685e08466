// The makers' score server: it knows the players who come through OK. Nothing is ever written to it.
import { askServer } from '../../kit/outside/replies.ts';
import { settings } from '../../kit/outside/settings.ts';

export interface ScoreList {
  response: { user_id: string }[];
}

/** A player's record; `invest` is his business table as JSON, or "0". */
export type PlayerRecord = Record<
  'money' | 'questions' | 'last_login' | 'round' | 'host2' | 'host3' | 'invest',
  string | number | boolean
>;

export const askScores = <Reply>(method: string, query: Record<string, string>): Promise<Reply> =>
  askServer(`https://${settings.ok.scoreServer}/api/api.php`, { method, ...query });

/** Which campaign sent the player, as the platform passes it on. */
export const refplaceOf = (customArgs = ''): string =>
  customArgs.includes('adsref') ? (customArgs.split('=')[1] ?? '') : 'organic';
