// Asks our game server. The shipped edition never does.

import { settings } from '../kit/outside/settings.ts';
import { withTimeout } from '../kit/outside/timeout.ts';

type Script = 'ok/api' | `php/${'actionLives' | 'getData' | 'dataFriends' | 'dataTop100'}`;

export async function askGame<Reply>(script: Script, form: Record<string, string | number>): Promise<Reply> {
  const { server } = settings.scores.matchThree;
  if (!server.startsWith('https://')) throw new Error('No game server');
  const body = new URLSearchParams(Object.entries(form).map(([field, value]) => [field, String(value)]));
  const reply = await withTimeout(
    'The game server',
    fetch(`${server}/${script}.php`, { method: 'POST', body }),
  );
  if (!reply.ok) throw new Error(`The game server answers ${reply.status}`);
  return (await reply.json()) as Reply;
}
