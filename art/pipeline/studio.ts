// Spreads drawing over the processor's cores, one worker thread for each.
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { isKept } from './cache.ts';
import type { Answer, Order } from './easel.ts';

interface Job {
  order: Order;
  done: () => void;
  failed: (error: Error) => void;
}

export class Studio {
  private readonly waiting: Job[] = [];
  private readonly resting: Worker[] = [];
  private workers = 0;
  /** Work in progress, by name: two pages may want the same drawing at once. */
  private readonly promised = new Map<string, Promise<void>>();

  /** Gives an order to a worker. The promise is fulfilled when the result lies in the cache. */
  make(order: Order): Promise<void> {
    if (isKept(order.name)) return Promise.resolve();
    const promised = this.promised.get(order.name);
    if (promised) return promised;
    const made = new Promise<void>((done, failed) => this.waiting.push({ order, done, failed }));
    this.promised.set(order.name, made);
    const worker = this.resting.pop();
    if (worker) void this.work(worker);
    else if (this.workers < availableParallelism()) void this.work(this.hire());
    return made.finally(() => this.promised.delete(order.name));
  }

  private hire(): Worker {
    this.workers++;
    return new Worker(new URL('./worker.js', import.meta.url));
  }

  private async work(worker: Worker): Promise<void> {
    worker.ref(); // a worker keeps the build alive only while it works
    for (let job = this.waiting.shift(); job; job = this.waiting.shift()) {
      worker.postMessage(job.order);
      const [answer] = (await once(worker, 'message')) as [Answer];
      if (answer.fault) job.failed(new Error(answer.fault));
      else job.done();
    }
    worker.unref();
    this.resting.push(worker);
  }

  /** Ends all idle workers. */
  async rest(): Promise<void> {
    const idle = this.resting.splice(0);
    this.workers -= idle.length;
    await Promise.all(idle.map((worker) => worker.terminate()));
  }
}
