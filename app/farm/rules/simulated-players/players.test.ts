// How far simulated players get on the farm in their first hour and in a month. After a large change of prices or
// yields the failure says what has moved: change the price, or the number here if that is the pace you want.
import { expect, test, vi } from 'vitest';
import { HOUR, MINUTE } from '../time-display.ts';
import { type Habit, Player } from './player.ts';

// The simulated players take some seconds, and longer on a busy machine.
vi.setConfig({ testTimeout: 120_000 });

type Finding = [expected: number, found: number, tell: (found: number) => string];

/** Fails with a sentence for each value that is more than a quarter away from the expected one. */
function expectAbout(findings: readonly Finding[]): void {
  const moved = findings
    .filter(([expected, found]) => Math.abs(found - expected) > expected / 4)
    .map(([expected, found, tell]) => `${tell(Number(found.toFixed(2)))}, expected ${expected}`);
  if (moved.length) {
    expect.fail(`${moved.join(';\n')}, give or take a quarter: change the price, or the number here`);
  }
}

test.each<{ habit: Habit; minutes: number[] }>([
  { habit: 'steady', minutes: [0.4, 1.4, 2.7, 6.7, 13] },
  { habit: 'newcomer', minutes: [0.4, 1.6, 3.1, 7.1, 35] },
])('a $habit player opens the second to the sixth plot in time', ({ habit, minutes }) => {
  const player = new Player(habit);
  player.playUntil(() => player.opened.length === 6 || player.minutes > 60);
  expectAbout(
    minutes.map((expected, place) => [
      expected,
      player.opened[place + 1] ?? player.minutes,
      (found) => `plot ${place + 2} opens after ${found} minutes of play`,
    ]),
  );
});

interface Month {
  habit: Habit;
  /** Minutes of each visit, on the first day and on all others. */
  visits: [first: number[], others: number[]];
  /** Expected levels, and trips to the market, after so many days. */
  levels: Record<number, number>;
  trips: Record<number, number>;
}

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
    levels: { 1: 7, 3: 9, 7: 13, 14: 16, 30: 20 },
    trips: { 1: 0, 3: 2, 7: 5, 14: 11, 30: 26 },
  },
])('a month of a $habit player', ({ habit, visits: [first, others], levels, trips }) => {
  const player = new Player(habit);
  const findings: Finding[] = [];
  for (let day = 1; day <= 30; day++) {
    const visits = day === 1 ? first : others;
    visits.forEach((minutes, visit) => {
      if (habit === 'steady' || !visit) player.takePresents();
      const end = player.minutes + minutes;
      player.playUntil(() => player.minutes >= end);
      const isLast = visit === visits.length - 1;
      player.leave((isLast ? 10 : 14 / (visits.length - 1)) * HOUR - minutes * MINUTE);
    });
    if (day in levels) {
      findings.push(
        [levels[day]!, player.game.ui.uiLevels.state.level, (level) => `day ${day} ends at level ${level}`],
        [trips[day]!, player.trips, (found) => `day ${day} ends after ${found} trips to the market`],
      );
    }
  }
  const { length } = player.game.ui.uiIndicators.state.seeds.long;
  expectAbout([...findings, [16, length, (digits) => `the seeds of a month have ${digits} digits`]]);
});
