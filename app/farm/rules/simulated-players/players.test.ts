import { expect, test, vi } from 'vitest';
import { HOUR, MINUTE } from '../time-display.ts';
import { type Habit, Player } from './player.ts';

// The simulated players take some seconds, and longer on a busy machine.
vi.setConfig({ testTimeout: 120_000 });

type Span = [from: number, to: number];

/** Returns the minutes of play that lie outside their span. */
const amiss = (opened: readonly number[], spans: readonly Span[]) =>
  spans.flatMap(([from, to], place) => {
    const at = opened[place] ?? Number.POSITIVE_INFINITY;
    return at >= from && at <= to ? [] : [{ at, from, to }];
  });

test.each<{ habit: Habit; spans: Span[] }>([
  {
    habit: 'steady',
    spans: [
      [0.3, 0.5],
      [0.9, 1.5],
      [1.7, 3],
      [5, 7],
      [10, 15],
    ],
  },
  {
    habit: 'newcomer',
    spans: [
      [0.3, 0.5],
      [1.1, 1.6],
      [2.5, 3.5],
      [6, 8],
      [14, 36],
    ],
  },
])('a $habit player opens the second to the sixth plot in time', ({ habit, spans }) => {
  const player = new Player(habit);
  player.playUntil(() => player.opened.length === 6);
  expect(amiss(player.opened.slice(1), spans)).toEqual([]);
});

interface Month {
  habit: Habit;
  /** Minutes of each visit, on the first day and on all others. */
  visits: [first: number[], others: number[]];
  /** Expected levels, and trips to the market, after so many days. */
  levels: Record<number, number>;
  trips: Record<number, number>;
}

/** Returns the expected values from which those found are more than a fifth away. */
const astray = (expected: Record<number, number>, found: Record<number, number>) =>
  Object.entries(expected).filter(([day, value]) => Math.abs(found[Number(day)]! - value) > value / 5);

test.each<Month>([
  {
    habit: 'steady',
    visits: [
      [40, 14, 14, 14, 14],
      [12, 12, 12, 12, 12],
    ],
    levels: { 1: 9, 3: 13, 7: 18, 14: 22, 30: 28 },
    trips: { 1: 0, 3: 2, 7: 6, 14: 12, 30: 27 },
  },
  {
    habit: 'casual',
    visits: [
      [5, 5, 5],
      [5, 5, 5],
    ],
    levels: { 1: 7, 3: 8, 7: 13, 14: 15, 30: 18 },
    trips: { 1: 0, 3: 2, 7: 5, 14: 11, 30: 26 },
  },
])('a month of a $habit player', ({ habit, visits: [first, others], levels, trips }) => {
  const player = new Player(habit);
  const found = { levels: [0], trips: [0] };
  for (let day = 1; day <= 30; day++) {
    const visits = day === 1 ? first : others;
    visits.forEach((minutes, visit) => {
      if (habit === 'steady' || !visit) player.takePresents();
      const end = player.minutes + minutes;
      player.playUntil(() => player.minutes >= end);
      const isLast = visit === visits.length - 1;
      player.leave((isLast ? 10 : 14 / (visits.length - 1)) * HOUR - minutes * MINUTE);
    });
    found.levels.push(player.game.ui.uiLevels.state.level);
    found.trips.push(player.trips);
  }
  expect([astray(levels, found.levels), astray(trips, found.trips)]).toEqual([[], []]);
  expect(player.game.ui.uiIndicators.state.seeds.short).toMatch(/^\d{1,3}(\.\d+)?[a-zT]{1,2}$/);
});
