// Counts an amount up before the player's eyes, in even steps. The last step ends exactly at `to`.
import { type Amount, amountOf, exact } from '../amount.ts';
import type { PageTimers } from '../ports.ts';

interface CountUp {
  from: Amount;
  to: Amount;
  steps: number;
  /** Milliseconds between two steps. */
  every: number;
  show(amount: Amount): void;
  end?(): void;
}

/** Starts counting. `timers.stop(name)` ends it early. */
export function countUp(
  timers: PageTimers,
  name: string,
  { from, to, steps, every, show, end }: CountUp,
): void {
  const step = (exact(to) - exact(from)) / BigInt(steps);
  let shown = exact(from);
  let left = steps;
  timers.every(name, every, () => {
    shown += step;
    left -= 1;
    show(left ? amountOf(shown) : to);
    if (left) return;
    timers.stop(name);
    end?.();
  });
}

/** Counts an amount up to its double, as after a video. */
export function doubleUp(
  timers: PageTimers,
  name: string,
  from: Amount,
  { show, end }: Pick<CountUp, 'show' | 'end'>,
): void {
  countUp(timers, name, { from, to: amountOf(2n * exact(from)), steps: 10, every: 50, show, end });
}
