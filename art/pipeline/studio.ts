// Spreads the drawing over the processor's cores.
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Answer, Drawn, Order } from './easel.ts';

/** Below this many drawings, a further worker starts more slowly than it helps. */
const WORTH_A_WORKER = 15;

/** Draws all orders and returns the results in their order. */
export async function drawAll(orders: Order[], onProgress: (done: number) => void): Promise<Drawn[]> {
  const results: Drawn[] = [];
  let next = 0;
  let done = 0;

  const work = (worker: Worker) =>
    new Promise<void>((resolve, reject) => {
      let current = 0;
      const takeNext = () => {
        if (next >= orders.length) return resolve();
        current = next++;
        worker.postMessage(orders[current]);
      };
      worker.on('error', reject);
      worker.on('message', (answer: Answer) => {
        if ('fault' in answer) return reject(new Error(answer.fault));
        results[current] = answer.drawn;
        onProgress(++done);
        takeNext();
      });
      takeNext();
    });

  const count = Math.min(availableParallelism(), Math.ceil(orders.length / WORTH_A_WORKER));
  const workers = Array.from({ length: count }, () => new Worker(new URL('./worker.js', import.meta.url)));
  try {
    await Promise.all(workers.map(work));
  } finally {
    await Promise.all(workers.map((worker) => worker.terminate()));
  }
  return results;
}
