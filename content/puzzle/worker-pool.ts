// Plays many levels at the same time, with one worker for each core of the processor.
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Fitted } from './fit.ts';
import type { Job } from './level-worker.ts';

/** Returns the results in the order of the jobs; `undefined` for a draft that doesn't fit its plan. */
export async function playAll(jobs: readonly Job[]): Promise<(Fitted | undefined)[]> {
  const results: (Fitted | undefined)[] = [];
  const waiting = jobs.entries();
  let played = 0;
  const play = async () => {
    const worker = new Worker(new URL('./worker.js', import.meta.url));
    for (const [place, job] of waiting) {
      worker.postMessage(job);
      [results[place]] = (await once(worker, 'message')) as [Fitted | undefined];
      played += 1;
      if (played % 20 === 0) console.log(`${played} of ${jobs.length} levels played`);
    }
    await worker.terminate();
  };
  const players = Math.min(availableParallelism(), jobs.length);
  await Promise.all(Array.from({ length: players }, play));
  return results;
}
