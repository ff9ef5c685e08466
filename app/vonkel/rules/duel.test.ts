import { expect, test } from 'vitest';
import { Clock } from '../../kit/rules/clock.ts';
import { Duel } from './duel.ts';

const question = { id: 1, vo: '?', ot_1: 'a', ot_2: 'b', ot_3: 'c', ot_4: 'd', otv: 4 };

/**
 * With a chance of 0 there are 16 questions, and the opponent is always right.
 * With a chance near 1 there are 25, and the opponent is always wrong.
 */
function meet(chance: number) {
  const clock = new Clock();
  const events: string[] = [];
  const duel = new Duel(
    {
      clock,
      dbPvp: [question],
      random: () => chance,
      playSound: (sound) => events.push(`sound ${sound}`),
      winPvpRound: () => events.push('recorded'),
    },
    {
      searches: () => events.push('search'),
      dots: (count) => events.push('.'.repeat(count)),
      opponentFound: () => events.push('found'),
      countsDown: (to) => events.push(`${to}`),
      asks: () => events.push('question'),
      opponentIsReady: () => events.push('ready'),
      answered: ({ player, opponent }) => events.push(`${player ? '+' : '-'}${opponent ? '+' : '-'}`),
      ends: (outcome) => events.push(outcome),
    },
  );
  duel.start();
  return { duel, clock, events };
}

/** Answers all questions, the first `wrong` of them wrongly. */
function answer(duel: Duel, wrong: number) {
  for (let i = 0; i < duel.qCount; i++) duel.selectAnswer(i < wrong ? 1 : 4);
}

test.each([
  [0, 7500, ['.', '..', '...', '.', '..']],
  [0.99, 8500, ['.', '..', '...', '.', '..', '...', '.']],
])('with chance %d, the first question comes after %i ms of search and countdown', (chance, wait, dots) => {
  const { duel, clock, events } = meet(chance);
  clock.advance(wait - 1);
  duel.selectAnswer(4);
  expect(events).toEqual(['search', ...dots, '...', 'found', '3', '2', '1', '0']);
  clock.advance(1);
  expect(events.at(-1)).toBe('question');
});

test.each([
  // chance, wrong answers → questions, both counts, how it ends
  [0, 0, 16, 16, 16, ['++', 'sound fail', 'drawn']],
  [0, 1, 16, 14, 16, ['++', 'sound fail', 'lost']],
  [0.99, 24, 25, -23, -25, ['+-', 'recorded', 'sound winner', 'won']],
])('with chance %d and %i wrong answers', (chance, wrong, qCount, mine, theirs, end) => {
  const { duel, clock, events } = meet(chance);
  clock.advance(8500);
  answer(duel, wrong);
  expect([duel.qCount, duel.rightA1, duel.rightA2]).toEqual([qCount, mine, theirs]);
  expect(events.slice(-end.length)).toEqual(end);
  const told = events.length;
  clock.advance(60_000);
  duel.selectAnswer(4);
  expect(events).toHaveLength(told);
});

test('a question without an answer counts as wrong, and an answer fills the time bar again', () => {
  const { duel, clock, events } = meet(0);
  clock.advance(7500);
  events.length = 0;
  clock.advance(29_000);
  duel.selectAnswer(4);
  clock.advance(29_999);
  expect(events).toEqual(['ready', '++', 'sound true', 'question', 'ready']);
  clock.advance(1);
  expect(events.slice(5)).toEqual(['-+', 'sound false', 'question']);
  clock.advance(14 * 30_000);
  expect(events.slice(-3)).toEqual(['-+', 'sound fail', 'lost']);
});
