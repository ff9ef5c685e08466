// Draws the questions of a trivia game, which grow harder over its fifteen steps.
import { oneOf, type Random } from '../rules/chance.ts';
import type { TriviaQuestion } from './banks.ts';
import type { Questions } from './questions.ts';

/** From the easiest to the hardest. */
export const POOLS = ['vonkel', 'easy', 'medium', 'hard'] as const;
export type TriviaPools = Pick<Questions, (typeof POOLS)[number]>;

export const LAST_STEP = 15;

/** Where each step up to `upTo` draws from: a pool, from question `from` to question `to`, or all of it. */
const SOURCES: readonly { upTo: number; pool: keyof TriviaPools; from?: number; to?: number }[] = [
  { upTo: 1, pool: 'vonkel', to: 200 },
  { upTo: 2, pool: 'vonkel', from: 201, to: 500 },
  { upTo: 3, pool: 'vonkel', from: 501, to: 800 },
  { upTo: 5, pool: 'vonkel', from: 801 },
  { upTo: 7, pool: 'easy' },
  { upTo: 10, pool: 'medium' },
  { upTo: LAST_STEP, pool: 'hard' },
];

/**
 * Draws a question for a step from 1 to 15, without memory of earlier ones. `fits` leaves out
 * questions that are too long for the screen.
 */
export function drawQuestion(
  step: number,
  pools: TriviaPools,
  random: Random,
  fits: (question: TriviaQuestion) => boolean = () => true,
): TriviaQuestion {
  const { pool, from = 0, to = Number.POSITIVE_INFINITY } = SOURCES.find(({ upTo }) => step <= upTo)!;
  return oneOf(random, pools[pool].slice(from, to + 1).filter(fits));
}
