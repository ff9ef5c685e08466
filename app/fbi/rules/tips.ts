// What the farmer sells: a hint, the solution, and a skip that solves the puzzle.
import type { PuzzleId } from './level-order.ts';
import type { Platform } from './platform.ts';

/** A number tells what he sells; he also says when the purse is empty, and when a phone is missing. */
export const HINT = 1;
export const SOLUTION = 2;
export const SKIP = 3;
export const NO_MONEY = 4;
export const NO_SENSORS = 5;
export type Tip = typeof HINT | typeof SOLUTION | typeof SKIP;
export type Telling = Tip | typeof NO_MONEY | typeof NO_SENSORS;

/** On the first map; later the farmer knows what he is worth. */
const CHEAP = { [HINT]: 10, [SOLUTION]: 25, [SKIP]: 50 };
const DEAR = { [HINT]: 25, [SOLUTION]: 50, [SKIP]: 99 };
const CHEAP_UNTIL = 8;

/** By the highest open level. One platform lets the price of words grow with each level. */
export function tipPrices(level: number, platform: Platform): Record<Tip, number> {
  const prices = level > CHEAP_UNTIL ? DEAR : CHEAP;
  const more = platform === 'ok' ? level : 0;
  return { ...prices, [HINT]: prices[HINT] + more, [SOLUTION]: prices[SOLUTION] + more };
}

/** They have to be shaken, turned, or held with two fingers. */
const NEED_A_PHONE: readonly PuzzleId[] = [4, 6, 10, 15, 16, 19, 21, 25, 27, 30, 32];
/** They end with the phone held in some way: without a sensor they would never end. */
const NEED_A_SENSOR: readonly PuzzleId[] = [15, 21, 25, 27];

export const needsPhone = (puzzle: PuzzleId): boolean => NEED_A_PHONE.includes(puzzle);
export const needsSensor = (puzzle: PuzzleId): boolean => NEED_A_SENSOR.includes(puzzle);
