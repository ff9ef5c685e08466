// The makers' own score servers. Requests carry what proves who the player is: their addresses never go to the console.
import { md5 } from 'js-md5';
import { inTime } from './replies.ts';

export type Query = Record<string, string | number>;

/** Asks a server by its address, and gives back what stands under `response`. */
export async function askServer<Response>(address: string, query: Query, body?: string): Promise<Response> {
  if (!address.startsWith('https://')) throw new Error('No score server');
  const asked = new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]));
  const request = body === undefined ? {} : { method: 'POST', body };
  const reply = await inTime('The score server', fetch(`${address}?${asked}`, request));
  if (!reply.ok) throw new Error(`The score server answers ${reply.status}`);
  return ((await reply.json()) as { response: Response }).response;
}

/** Proves that values come from the game: they and the makers' key, digested. */
export const signature = (signingKey: string, ...values: (string | number)[]): string =>
  md5([...values, signingKey].join(''));
