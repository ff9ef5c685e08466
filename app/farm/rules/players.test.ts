import { expect, test } from 'vitest';
import { type Habit, Player } from './players.ts';
import { HOUR } from './time-display.ts';

const isAround = (minutes: number, [from, to]: [number, number]) => minutes >= from && minutes <= to;

test.each<[Habit, ...[number, number][]]>([
  ['quick', [0.3, 0.5], [0.9, 1.5], [1.7, 3], [5, 7], [10, 15]],
  ['newcomer', [0.3, 0.5], [1.1, 1.6], [2.5, 3.5], [6, 8], [14, 36]],
])('a %s player needs so many minutes from plot to plot', (habit, ...minutes) => {
  const player = new Player(habit);
  player.playUntil(() => player.opened.length === 6);
  expect(player.opened.slice(1).map((at, plot) => [at, isAround(at, minutes[plot]!)])).toEqual(
    player.opened.slice(1).map((at) => [at, true]),
  );
});

test('who plays three times a day for five minutes has his sixth plot on the first, and his seventh on the second', () => {
  const player = new Player('newcomer');
  for (const away of [4, 4, 15, 4]) {
    const end = player.minutes + 5;
    player.playUntil(() => player.minutes >= end);
    player.leave(away * HOUR);
  }
  const [sixth = 0, seventh = 0] = player.opened.slice(5);
  expect([sixth, seventh]).toEqual([expect.closeTo(8, -1), expect.closeTo(17, -1)]);
});
