// Spreads drawing over the processor's cores. Each has a process of its own: drawing takes hundreds of megabytes, which
// are free again once a process ends, but not once a thread does.
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { isKept } from './cache.ts';
import type { Order } from './easel.ts';
import type { Answer } from './worker.ts';

interface Job {
  order: Order;
  done: () => void;
  failed: (error: Error) => void;
}

export class Studio {
  private readonly waiting: Job[] = [];
  private readonly resting: ChildProcess[] = [];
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

  private hire(): ChildProcess {
    this.workers++;
    const worker = fork(new URL('./worker.ts', import.meta.url), { serialization: 'advanced' });
    return worker.once('exit', (code, signal) => {
      if (code || signal === 'SIGKILL') throw new Error(`Drawing has ended with ${code ?? signal}`);
    });
  }

  private async work(worker: ChildProcess): Promise<void> {
    for (let job = this.waiting.shift(); job; job = this.waiting.shift()) {
      worker.send(job.order);
      const [answer] = (await once(worker, 'message')) as [Answer];
      if (answer.fault) job.failed(new Error(answer.fault));
      else job.done();
    }
    this.resting.push(worker);
  }

  /** Ends all idle workers. */
  rest(): void {
    const idle = this.resting.splice(0);
    this.workers -= idle.length;
    for (const worker of idle) worker.kill();
  }
}
