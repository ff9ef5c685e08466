/*
 * Pins down when a visit counts as a new day on the ladder, and how twelve daily visits run
 * through it. `visit` gets its time as an argument, so the cases need no real clock.
 */
import { expect, test } from 'vitest';
import { afterReward, type Ladder, visit } from './daily.ts';

const NOW = 1_700_000_000;
const DAY = 86400;

test.each([
  // last counted day, seconds since then → day, rewarded, what is kept of the date
  [undefined, undefined, 1, true, NOW],
  [undefined, 5 * DAY, 1, true, NOW],
  [4, undefined, 4, false, NOW],
  [4, DAY - 1, 4, false, NOW - DAY + 1],
  [4, DAY, 5, true, NOW],
  [4, 2 * DAY - 1, 5, true, NOW],
  [4, 2 * DAY, 1, true, NOW],
  [4, -3 * DAY, 4, false, NOW + 3 * DAY],
])('day %s was counted %s seconds ago: day %d, rewarded: %s', (questCount, ago, day, rewarded, questDate) => {
  // A missing `ago` leaves the date empty, as in a ladder stored without one.
  const stored = { questCount, questDate: ago === undefined ? undefined : NOW - ago };
  expect(visit(stored, NOW)).toEqual({ questCount: day, rewarded, questDate });
});

test('a player who comes every day gets all ten rewards, and then goes on with the second', () => {
  let ladder: Partial<Ladder> = {};
  const days = Array.from({ length: 12 }, (_, i) => {
    const { questDate, questCount } = visit(ladder, NOW + i * DAY);
    // Day 10 is stored as 1, so the next day's visit counts 2, not 11.
    ladder = { questDate, questCount: afterReward(questCount) };
    return questCount;
  });
  expect(days).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 2, 3]);
});
