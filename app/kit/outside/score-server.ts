// Asks our own score servers. A request's address proves who the player is, so it never goes to the console.
import { md5 } from 'js-md5';
import { withTimeout } from './timeout.ts';

export type Query = Record<string, string | number>;

/** Asks the server at this address, and returns the part of its answer under `response`. */
export async function askServer<Response>(address: string, query: Query, body?: string): Promise<Response> {
  if (!address.startsWith('https://')) throw new Error('No score server');
  const asked = new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]));
  const request = body === undefined ? {} : { method: 'POST', body };
  const reply = await withTimeout('The score server', fetch(`${address}?${asked}`, request));
  if (!reply.ok) throw new Error(`The score server answers ${reply.status}`);
  return ((await reply.json()) as { response: Response }).response;
}

/** Returns a digest of values and the signing key, which proves that the values come from the game. */
export const signature = (signingKey: string, ...values: (string | number)[]): string =>
  md5([...values, signingKey].join(''));
