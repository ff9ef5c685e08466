// Random draws for rules. The source of chance is an argument, so that a test can hand in its own.

/** Returns a number from 0 to just below 1, like `Math.random`. */
export type Random = () => number;

/** Draws a whole number, both ends included. */
export const whole = (random: Random, from: number, to: number): number =>
  from + Math.floor(random() * (to - from + 1));

export const oneOf = <T>(random: Random, choice: readonly T[]): T =>
  choice[Math.floor(random() * choice.length)]!;
