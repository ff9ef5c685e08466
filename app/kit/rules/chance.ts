// Chance, as rules get it: a test hands them its own.

/** Gives 0 up to, but without, 1. */
export type Random = () => number;

/** A whole number, both ends included. */
export const whole = (random: Random, from: number, to: number): number =>
  from + Math.floor(random() * (to - from + 1));

export const oneOf = <T>(random: Random, choice: readonly T[]): T =>
  choice[Math.floor(random() * choice.length)]!;
