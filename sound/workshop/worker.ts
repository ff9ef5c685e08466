// A thread that bakes sounds, one order after the other.
import { parentPort } from 'node:worker_threads';
import type { PageSounds } from '../kit/page.ts';
import { type Baked, bake } from './bake.ts';

export interface Order {
  /** The file with the page's list. */
  list: string;
  key: string;
}
export type Answer = { baked: Baked; error?: never } | { baked?: never; error: unknown };

parentPort!.on('message', async ({ list, key }: Order) => {
  let answer: Answer;
  try {
    const { sounds }: { sounds: PageSounds } = await import(list);
    answer = { baked: await bake(sounds[key]!) };
  } catch (error) {
    answer = { error };
  }
  parentPort!.postMessage(answer);
});
