// The player's level: the more kittens rescued in all rounds together, the more the villain throws.

/** Kittens that each level needs. */
const LEVELS = [0, 100, 250, 500, 1000, 2500, 5000, 7500, 10_000, 15_000];

export const levelOf = (kitty: number): number => LEVELS.filter((from) => from <= kitty).length;

/** Price of the next level: a coin for each kitten still missing; 0 at the last level. */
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

/** The guide explains levels once the player has this many kittens, and with them the third level. */
const TOLD_AT = 250;
export const explainsLevels = (before: number, now: number): boolean => before < TOLD_AT && now >= TOLD_AT;
