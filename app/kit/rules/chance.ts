// Random draws for rules. The source of chance is an argument, so that a test can hand in its own.

/** Returns a number from 0 to just below 1, like `Math.random`. */
export type Random = () => number;

/** For tests and simulated players: the same seed always gives the same numbers (mulberry32). */
export function seededRandom(seed: number): Random {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Draws a whole number, both ends included. */
export const whole = (random: Random, from: number, to: number): number =>
  from + Math.floor(random() * (to - from + 1));

export const oneOf = <T>(random: Random, choice: readonly T[]): T =>
  choice[Math.floor(random() * choice.length)]!;
