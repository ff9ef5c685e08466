import { expect, test, vi } from 'vitest';
import { type Habit, Player } from './players.ts';
import { HOUR } from './time-display.ts';

// They think for a second or two; a busy machine lets them think longer.
vi.setConfig({ testTimeout: 30_000 });

type Span = [from: number, to: number];

/** Minutes of play that are not within their span. */
const amiss = (opened: readonly number[], spans: readonly Span[]) =>
  spans.flatMap(([from, to], place) => {
    const at = opened[place] ?? Number.POSITIVE_INFINITY;
    return at >= from && at <= to ? [] : [{ at, from, to }];
  });

test.each<{ habit: Habit; spans: Span[] }>([
  {
    habit: 'quick',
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

test('three visits of five minutes bring the sixth plot on the first day, and the seventh comes on the second', () => {
  const player = new Player('newcomer');
  for (const away of [4, 4, 15, 4]) {
    const end = player.minutes + 5;
    player.playUntil(() => player.minutes >= end);
    player.leave(away * HOUR);
  }
  const spans: Span[] = [
    [5, 11],
    [15, 20],
  ];
  expect(amiss(player.opened.slice(5), spans)).toEqual([]);
});
