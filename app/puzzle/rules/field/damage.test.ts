import { expect, test } from 'vitest';
import { Drawn } from '../drawn-level.ts';
import type { FieldAction } from './actions.ts';
import { progressChest } from './damage.ts';

/** The three red tiles are matched. `hp` is what `cell` has left then, `collected` a `cid` and its count. */
const HITS: {
  what: string;
  map: string;
  cell: [number, number];
  hp: number | undefined;
  collected?: [number, number];
}[] = [
  {
    what: 'an obstacle beside two tiles of the chain loses one hit point',
    map: 'r r r N',
    cell: [3, 0],
    hp: 1,
  },
  { what: 'a chest loses one', map: 'r r r C', cell: [3, 0], hp: 2, collected: [104, 0] },
  { what: 'a switch stays when it is on', map: 'r r r O', cell: [3, 0], hp: 0, collected: [151, 1] },
  { what: 'a wall between takes the damage', map: 'r r r| N', cell: [3, 0], hp: 2, collected: [25, 1] },
  { what: 'plain pieces are never hurt', map: 'r r r y', cell: [3, 0], hp: undefined, collected: [1, 0] },
  { what: 'sticks break', map: 'r r r S', cell: [3, 0], hp: undefined, collected: [102, 1] },
  { what: 'ice under the chain goes', map: 'r r r~ y', cell: [3, 0], hp: undefined, collected: [149, 1] },
  { what: 'each piece counts once', map: 'r r r y', cell: [3, 0], hp: undefined, collected: [5, 3] },
];

test.each(HITS)('$what', ({ map, cell, hp, collected }) => {
  const drawn = new Drawn(map);
  drawn.match([0, 0], [1, 0], [2, 0]);
  expect(drawn.at(...cell).hp).toBe(hp);
  if (collected) expect(drawn.session.gameState.getCollectedCount(collected[0])).toBe(collected[1]);
});

test('an obstacle between two rows of a chain loses one hit point', () => {
  const drawn = new Drawn(`
    r r r
    r N r`);
  drawn.match([0, 1], [0, 0], [1, 0], [2, 0], [2, 1]);
  expect(drawn.at(1, 1).hp).toBe(1);
});

test('a blocker takes the blow for its piece, also in a blast', () => {
  const drawn = new Drawn(`
    y! r b b  b
    b  r H g! p`);
  const [beside, blasted] = [drawn.at(0, 0), drawn.at(3, 1)];
  drawn.match([1, 0], [1, 1], [2, 1]);
  for (const tile of [beside, blasted]) {
    expect(drawn.field.tiles).toContain(tile);
    expect(tile.hasBlocker()).toBe(false);
    expect(tile.isUnder).toBeUndefined();
  }
  expect([2, 4].map((cid) => drawn.session.gameState.getCollectedCount(cid))).toEqual([0, 1]);
});

test('blows come in the order of the chain, obstacles that a tile broke before the tile', () => {
  const drawn = new Drawn('S r r r S');
  drawn.match([1, 0], [2, 0], [3, 0]);
  const [match, ...rest] = drawn.session.takeActions();
  const { blows } = match as Extract<FieldAction, { actionType: 'long_match' }>;
  expect(blows.map(({ pos }) => pos.col)).toEqual([0, 1, 2, 4, 3]);
  expect(rest.at(-1)).toEqual({ actionType: 'post_actions' });
});

test('ice goes from the whole field once every switch is on', () => {
  const drawn = new Drawn(`
    r r r O y*
    p b g y g*
    r r r O y`);
  drawn.match([0, 0], [1, 0], [2, 0]);
  expect(drawn.at(4, 0).hasBlocker()).toBe(true);
  drawn.match([0, 2], [1, 2], [2, 2]);
  expect(drawn.field.tiles.filter((tile) => tile.hasBlocker())).toEqual([]);
  expect(drawn.session.takeActions().filter(({ actionType }) => actionType === 'melt')).toHaveLength(1);
});

test('chests tell how far they are open', () => {
  const drawn = new Drawn('r r r C y C');
  expect(progressChest(drawn.field)).toBe(0);
  drawn.match([0, 0], [1, 0], [2, 0]);
  expect(progressChest(drawn.field)).toBeCloseTo(100 / 6);
});

test('a level is as far as its goals are on average, and unopened chests count in part', () => {
  const list = [
    { cid: 5, count: 6 },
    { cid: 104, count: 2 },
  ];
  const drawn = new Drawn('r r r C y C', { goals: { list } });
  drawn.match([0, 0], [1, 0], [2, 0]);
  expect(drawn.session.progress).toBeCloseTo((50 + 100 / 6) / 2);
});
