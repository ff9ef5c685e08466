// Saved times that run down while the page lives. Less than a second is no time.
import type { PageTimers } from './ports.ts';
import { toDisplayTime } from './time-display.ts';

export const SECOND = 1000;

export const runs = (left: number): boolean => left >= SECOND;

/** Nothing is shown once it is over. */
export const timeLeft = (left: number): string => (runs(left) ? toDisplayTime(left) : '');

interface Watch {
  /** The time has run out. It may have been wound up again by then. */
  over?(): void;
  /** After each second that it ran. */
  second?(): void;
}

export function countDown<Key extends string>(
  timers: PageTimers,
  name: string,
  state: Record<Key, number>,
  key: Key,
  { over, second }: Watch,
): void {
  timers.every(name, SECOND, () => {
    if (!runs(state[key])) return;
    const left = state[key] - SECOND;
    state[key] = runs(left) ? left : 0;
    if (!state[key]) over?.();
    second?.();
  });
}
