// Bakes many sounds at once, on as many threads as are worth their start.
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Baked } from './bake.ts';
import type { Answer, Order } from './worker.ts';

export interface Job extends Order {
  /** Baking a song takes seconds, an effect a tenth of a second. Starting a thread takes one second. */
  isSong: boolean;
  done: (baked: Baked) => void;
}

export async function bakeAll(jobs: Job[]): Promise<void> {
  // Songs first: a song that starts last would keep one thread busy while all others are done.
  const waiting = jobs.toSorted((a, b) => Number(b.isSong) - Number(a.isSong));
  const songs = jobs.filter((job) => job.isSong).length;
  const worthIt = songs + Math.ceil((jobs.length - songs) / 12);
  const threads = Array.from({ length: Math.min(availableParallelism(), worthIt) }, async () => {
    const worker = new Worker(new URL('./worker-start.mjs', import.meta.url));
    try {
      for (let job = waiting.shift(); job; job = waiting.shift()) {
        worker.postMessage({ list: job.list, key: job.key } satisfies Order);
        const [answer]: Answer[] = await once(worker, 'message');
        if (!answer?.baked) throw new Error(`Sound "${job.key}" can't be made.`, { cause: answer?.error });
        job.done(answer.baked);
      }
    } finally {
      waiting.length = 0; // after a fault, the other threads only finish what they have begun
      await worker.terminate();
    }
  });
  for (const end of await Promise.allSettled(threads)) if (end.status === 'rejected') throw end.reason;
}
