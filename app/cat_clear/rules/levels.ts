// The player's level: the more kittens rescued in all rounds together, the more the villain throws.

/** From how many kittens each level counts. */
const LEVELS = [0, 100, 250, 500, 1000, 2500, 5000, 7500, 10_000, 15_000];

export const levelOf = (kitty: number): number => LEVELS.filter((from) => from <= kitty).length;

/** One coin for each kitten that is missing; 0 at the last level. */
export function nextLevelPrice(kitty: number): number {
  const next = LEVELS.find((from) => from > kitty);
  return next === undefined ? 0 : next - kitty;
}

/** How much of the way to the next level is done, 0 to 1. */
export function levelProgress(kitty: number): number {
  const level = levelOf(kitty);
  const [from, to] = [LEVELS[level - 1]!, LEVELS[level]];
  return to === undefined ? 1 : (kitty - from) / (to - from);
}

/** Whoever crosses the third level's line is told what levels are. */
const TOLD_AT = 250;
export const explainsLevels = (before: number, now: number): boolean => before < TOLD_AT && now >= TOLD_AT;
