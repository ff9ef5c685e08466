// What the farmer sells: a hint, the solution, and a skip that solves the puzzle.
import type { PuzzleId } from './level-order.ts';
import type { Platform } from './platform.ts';

// What the farmer can say: one of his three tips, that coins are missing, or that the puzzle needs a phone.
export const HINT = 1;
export const SOLUTION = 2;
export const SKIP = 3;
export const NO_MONEY = 4;
export const NO_SENSORS = 5;
export type Tip = typeof HINT | typeof SOLUTION | typeof SKIP;
export type Telling = Tip | typeof NO_MONEY | typeof NO_SENSORS;

/** Prices in coins, up to level `CHEAP_UNTIL` and above it. */
const CHEAP = { [HINT]: 10, [SOLUTION]: 25, [SKIP]: 50 };
const DEAR = { [HINT]: 25, [SOLUTION]: 50, [SKIP]: 99 };
const CHEAP_UNTIL = 8;

/** `level` is the highest open one. In OK's phone app hint and solution get dearer with each level. */
export function tipPrices(level: number, platform: Platform): Record<Tip, number> {
  const prices = level > CHEAP_UNTIL ? DEAR : CHEAP;
  const more = platform === 'ok' ? level : 0;
  return { ...prices, [HINT]: prices[HINT] + more, [SOLUTION]: prices[SOLUTION] + more };
}

/** Puzzles for which the phone has to be shaken, turned, or touched with two fingers. */
const NEED_A_PHONE: readonly PuzzleId[] = [4, 6, 10, 15, 16, 19, 21, 25, 27, 30, 32];
/** Puzzles that end when the phone is held in a certain way: without its sensor they would never end. */
const NEED_A_SENSOR: readonly PuzzleId[] = [15, 21, 25, 27];

export const needsPhone = (puzzle: PuzzleId): boolean => NEED_A_PHONE.includes(puzzle);
export const needsSensor = (puzzle: PuzzleId): boolean => NEED_A_SENSOR.includes(puzzle);
