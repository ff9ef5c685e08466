import { expect, test } from 'vitest';
import { copyOf, leaveBehind, putBack } from './backup.ts';

/** The store after a purchase, copied when the player went home. */
const store = { gems: '5', level: '2' };
const copy = copyOf(store);

test.each<{ killed: string; disk: Record<string, string>; gems: string }>([
  { killed: 'before the disk had the purchase', disk: { gems: '500', level: '2' }, gems: '5' },
  { killed: 'before the disk had anything', disk: {}, gems: '5' },
  { killed: 'when the disk had it all', disk: store, gems: '5' },
  { killed: 'after more was played', disk: { ...store, gems: '900' }, gems: '900' },
])('killed $killed', ({ disk, gems }) => {
  const found = { ...disk };
  const isBack = putBack(copy, found);
  expect([found.gems, found.level, isBack]).toEqual([gems, '2', !('lastCopy' in disk)]);
  found.gems = '7';
  expect([putBack(copy, found), found.gems]).toEqual([false, '7']);
});

test('a copy that could not be read, or whose store was emptied by hand, never comes back', () => {
  const playedOn: Record<string, string> = { gems: '500' };
  leaveBehind(playedOn);
  const emptied: Record<string, string> = {};
  copyOf(emptied, copy.number);
  expect([playedOn, emptied].map((found) => putBack(copy, found))).toEqual([false, false]);
});
