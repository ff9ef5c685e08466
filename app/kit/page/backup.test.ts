import { expect, test } from 'vitest';
import { backUp, outdateBackup, restore } from './backup.ts';

/** The store after a purchase, backed up when the player went home. */
const store = { gems: '5', level: '2' };
const backup = backUp(store);

test.each<{ killed: string; disk: Record<string, string>; gems: string }>([
  { killed: 'before the disk had the purchase', disk: { gems: '500', level: '2' }, gems: '5' },
  { killed: 'before the disk had anything', disk: {}, gems: '5' },
  { killed: 'when the disk had it all', disk: store, gems: '5' },
  { killed: 'after more was played', disk: { ...store, gems: '900' }, gems: '900' },
])('killed $killed', ({ disk, gems }) => {
  const found = { ...disk };
  const isBack = restore(backup, found);
  expect([found.gems, found.level, isBack]).toEqual([gems, '2', !('lastCopy' in disk)]);
  found.gems = '7';
  expect([restore(backup, found), found.gems]).toEqual([false, '7']);
});

test('a backup that could not be read, or whose store was emptied by hand, never comes back', () => {
  const playedOn: Record<string, string> = { gems: '500' };
  outdateBackup(playedOn);
  const emptied: Record<string, string> = {};
  backUp(emptied, backup.number);
  expect([playedOn, emptied].map((found) => restore(backup, found))).toEqual([false, false]);
});
