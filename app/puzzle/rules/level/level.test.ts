import { expect, test } from 'vitest';
import { Drawn } from '../drawn-level.ts';
import { getCIDByNumLevel, getNumLevelByCID } from '../tables/level-order.ts';
import { getObject } from '../tables/tiles.ts';
import { own } from './record.ts';
import { getByWeights, getColorsTileNull } from './weights.ts';

/** The key that is drawn when `random` gives `chance`. */
const DRAWN: [weights: Record<string, number | string>, chance: number, key: string][] = [
  [{ 1: 0, 2: '5' }, 0.9, '2'],
  [{ 1: 1, 2: 3 }, 0, '1'],
  [{ 1: 1, 2: 3 }, 0.25, '2'],
  // The smaller weight comes first.
  [{ 1: 5, 3: 2 }, 0.2, '3'],
  [{ 1: 5, 3: 2 }, 0.3, '1'],
];

test.each(DRAWN)('%o at %d: %s', (weights, chance, key) => {
  expect(getByWeights(weights, () => chance)).toBe(key);
});

test('weights that sum to nothing are an error, and tell which colours never come', () => {
  expect(() => getByWeights({ 1: 0 }, () => 0)).toThrow('There is no weights');
  expect(getColorsTileNull({ 1: 10, 2: 0, 3: '0', 4: 5 })).toEqual([2, 3]);
});

test('the short forms of a `cid` are read like the long one', () => {
  expect([own(3), own('3'), own({ c: '3' }), own({ cid: 3 })]).toEqual(Array(4).fill({ cid: 3 }));
});

test('a move that wins by what it broke is not counted, one that wins by pieces is', () => {
  const moves = [102, 5].map((cid) => {
    const { session, match } = chainBesideSticks(cid);
    match();
    expect(session.gameState.isWin).toBe(true);
    return session.gameState.getDoneMoves();
  });
  expect(moves).toEqual([0, 1]);
});

const chainBesideSticks = (cid: number) => {
  const drawn = new Drawn('r r r S', { goals: { list: [{ cid, count: 1 }] } });
  return { session: drawn.session, match: () => drawn.match([0, 0], [1, 0], [2, 0]) };
};

test('a goal adds up several things, also those that an obstacle brings', () => {
  const sticks = getObject(102);
  sticks.items = { 1: 2 };
  const drawn = new Drawn('r r r S', { goals: { list: [{ cid: 1000, count: 6, goalCIDs: [1, 5] }] } });
  drawn.match([0, 0], [1, 0], [2, 0]);
  delete sticks.items;
  expect(drawn.session.gameState.getLeftGoals()).toEqual(new Map([[1000, 1]]));
});

test('bought moves go on after a defeat, and the book hears of the first move and of each end once', () => {
  const heard: unknown[] = [];
  const drawn = new Drawn('r r r', {
    moves: '1',
    book: { firstMove: () => heard.push('first'), endLevel: (end) => heard.push(end) > 0 },
  });
  const { session } = drawn;
  drawn.matchAny();
  expect(session.gameState.isDefeat).toBe(true);
  session.end();
  session.end();
  session.addMoves(5);
  expect(session.checkGameEnd()).toBe(false);
  drawn.matchAny();
  session.end();
  expect(heard).toEqual(['first', { doneMoves: 1, isWin: false }, { doneMoves: 2, isWin: false }]);
});

test('an enemy throws its blocker every few moves', () => {
  const drawn = new Drawn('r r r r r r r\nr r r r r r r', { enemies: [{ b: { c: 105, hp: 2, m: 2 } }] });
  const thrown = Array.from({ length: 4 }, () => {
    expect(drawn.matchAny()).toBe(true);
    return drawn.session.takeActions().filter(({ actionType }) => actionType === 'throw_blocker').length;
  });
  expect(thrown).toEqual([0, 1, 0, 1]);
});

test('heroes are those that the level names, others are drawn', () => {
  const { session } = new Drawn('r r r', {
    specTiles: { 1: 'r', 2: 41, 3: 'r', 4: 13, 5: 54 },
    random: () => 0.99,
  });
  expect([...session.curChars.values()]).toEqual([50, 41, 52, 13, 54]);
});

test('819 levels are played in the order of their records', () => {
  expect([159, 219, 221, 983, 220].map(getNumLevelByCID)).toEqual([1, 61, 62, 819, 0]);
  expect([1, 819, 820].map(getCIDByNumLevel)).toEqual([159, 983, undefined]);
});
