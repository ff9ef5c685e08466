// Plays many levels at the same time, with one worker for each core of the processor.
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Fitted } from './fit.ts';
import type { Game } from './player.ts';

/** Returns the results in the order of the games; `undefined` for a draft that doesn't fit its plan. */
export async function playAll(games: readonly Game[]): Promise<(Fitted | undefined)[]> {
  const results: (Fitted | undefined)[] = [];
  const waiting = games.entries();
  let played = 0;
  const play = async () => {
    const worker = new Worker(new URL('./worker.js', import.meta.url));
    for (const [place, game] of waiting) {
      worker.postMessage(game);
      [results[place]] = (await once(worker, 'message')) as [Fitted | undefined];
      played += 1;
      if (played % 20 === 0) console.log(`${played} of ${games.length} levels played`);
    }
    await worker.terminate();
  };
  const players = Math.min(availableParallelism(), games.length);
  await Promise.all(Array.from({ length: players }, play));
  return results;
}
