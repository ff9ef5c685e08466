// Which question comes at which of a trivia game's fifteen steps: they grow harder.

import { oneOf, type Random } from '../rules/chance.ts';
import type { TriviaQuestion } from './banks.ts';
import type { Questions } from './questions.ts';

/** From the easiest to the hardest. */
export const POOLS = ['vonkel', 'easy', 'medium', 'hard'] as const;
export type TriviaPools = Pick<Questions, (typeof POOLS)[number]>;

export const LAST_STEP = 15;

/** The part of a pool that each step up to `upTo` draws from, both ends included; the whole pool unless told. */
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
 * Draws a question for a step from 1 to 15, without memory of earlier ones.
 * Who has little room tells which questions fit.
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
