import { expect, test } from 'vitest';
import { TriviaGame } from './trivia-game.ts';

/** The only question of every pool; its third answer is right. */
const question = { id: 1, vo: '?', ot_1: 'a', ot_2: 'b', ot_3: 'c', ot_4: 'd', otv: 3 };
const questions = Array(802).fill(question);
const pools = { vonkel: questions, easy: [question], medium: [question], hard: [question] };

test.each([
  // the taps on each question → points after fifteen questions
  ['knows everything', () => [3], 15],
  ['never knows at once', () => [1, 3], 0],
  ['tries all others first', () => [4, 1, 2, 3], 0],
  ['knows every third answer', (step: number) => (step % 3 ? [2, 3] : [3]), 5],
])('a player who %s', (_, taps, points) => {
  const game = new TriviaGame(pools, () => 0);
  let asked = 0;
  while (!game.over) {
    game.ask();
    asked += 1;
    const answers = taps(game.step);
    const verdicts = answers.map((answer) => game.answer(answer));
    expect(verdicts).toEqual([
      ...answers.slice(1).map(() => 'wrong'),
      answers.length === 1 ? 'point' : 'right',
    ]);
  }
  expect(asked).toBe(15);
  expect(game.points).toBe(points);
});
