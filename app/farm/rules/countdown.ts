// Countdowns of saved times, in milliseconds. Less than a second left counts as over.
import type { PageTimers } from './ports.ts';
import { toDisplayTime } from './time-display.ts';

export const SECOND = 1000;

export const runs = (left: number): boolean => left >= SECOND;

/** Returns what is left when `gone` milliseconds have passed. */
export function leftAfter(left: number, gone: number): number {
  const rest = left - gone;
  return runs(rest) ? rest : 0;
}

/** Returns the text of a countdown, which is empty once the time is over. */
export const timeLeft = (left: number): string => (runs(left) ? toDisplayTime(left) : '');

interface Watch {
  /** Called when the time has run out; may set it anew. */
  over?(): void;
  /** Called after each second of the countdown; after the last one, `over` comes first. */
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
    state[key] = leftAfter(state[key], SECOND);
    if (!state[key]) over?.();
    second?.();
  });
}
