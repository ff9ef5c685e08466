import { describe, expect, test } from 'vitest';
import type { TriviaQuestion } from './banks.ts';
import { drawQuestion, type TriviaPools } from './trivia-draw.ts';

const pool = (size: number, name: string): TriviaQuestion[] =>
  Array.from({ length: size }, (_, i) => ({
    id: i + 1,
    vo: `${name} ${i}`,
    otv: 1,
    ot_1: 'a',
    ot_2: 'b',
    ot_3: 'c',
    ot_4: 'd',
  }));

const pools: TriviaPools = {
  vonkel: pool(1237, 'easiest'),
  easy: pool(30, 'easy'),
  medium: pool(20, 'medium'),
  hard: pool(10, 'hard'),
};

describe('a trivia game draws', () => {
  test.each([
    // step, first question of its part of the pool, last one
    [1, 'easiest 0', 'easiest 200'],
    [2, 'easiest 201', 'easiest 500'],
    [3, 'easiest 501', 'easiest 800'],
    [4, 'easiest 801', 'easiest 1236'],
    [5, 'easiest 801', 'easiest 1236'],
    [6, 'easy 0', 'easy 29'],
    [7, 'easy 0', 'easy 29'],
    [8, 'medium 0', 'medium 19'],
    [10, 'medium 0', 'medium 19'],
    [11, 'hard 0', 'hard 9'],
    [15, 'hard 0', 'hard 9'],
  ])('at step %d from "%s" to "%s"', (step, first, last) => {
    expect(drawQuestion(step, pools, () => 0).vo).toBe(first);
    expect(drawQuestion(step, pools, () => 0.99999).vo).toBe(last);
  });

  test('only what fits, where room is short', () => {
    const fits = ({ vo }: TriviaQuestion) => vo.endsWith('7');
    const drawn = [0, 0.4, 0.6, 0.99].map((chance) => drawQuestion(8, pools, () => chance, fits).vo);
    expect(drawn).toEqual(['medium 7', 'medium 7', 'medium 17', 'medium 17']);
  });
});
