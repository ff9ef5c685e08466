import { expect, test } from 'vitest';
import { Drawn, full } from '../drawn-level.ts';
import { ROWER } from '../tables/tiles.ts';

test('going back over the chain takes back one step at a time', () => {
  const drawn = new Drawn('r r r r r');
  drawn.draw([0, 0], [1, 0], [2, 0], [3, 0], [4, 0], [2, 0]);
  expect(drawn.session.longMatch.drawn).toHaveLength(4);
  drawn.draw([0, 0]);
  expect(drawn.session.longMatch.drawn).toHaveLength(4);
  drawn.draw([2, 0], [2, 0]);
  expect(drawn.session.longMatch.drawn).toHaveLength(3);
});

test('a chain too short changes nothing, nor does one that jumps', () => {
  const drawn = new Drawn('r r r r r');
  expect(drawn.match([0, 0], [1, 0])).toBe(false);
  expect(drawn.match([0, 0], [2, 0], [4, 0])).toBe(false);
  expect(drawn.map).toBe(full('r r r r r'));
});

test('a bomb travels with the finger, and comes back with it', () => {
  const drawn = new Drawn('H r r r y');
  drawn.draw([0, 0], [1, 0], [2, 0], [3, 0]);
  expect(drawn.map).toBe(full('r r r H y'));
  expect(drawn.session.longMatch.tiles.at(-1)).toBe(drawn.at(4, 0));
  drawn.draw([2, 0]);
  expect(drawn.map).toBe(full('r r H r y'));
  drawn.session.longMatch.clear(false);
  expect(drawn.map).toBe(full('H r r r y'));
  expect(drawn.field.tiles.some(({ isUnder }) => isUnder)).toBe(false);
});

test('what a bomb takes along does not make a chain long enough', () => {
  const drawn = new Drawn(`
    r H y p
    g b y r
    r r r g`);
  expect(drawn.match([0, 0], [1, 0])).toBe(false);
});

test('bombs set each other off, and lines cross', () => {
  const drawn = new Drawn(`
    r r H p H
    g g b p y
    b b y g p`);
  drawn.draw([0, 0], [1, 0], [2, 0]);
  const cells = drawn.session.longMatch.tiles.map(({ pos: { col, row } }) => `${col}${row}`);
  expect(cells.sort()).toEqual(['00', '10', '20', '30', '40', '41', '42']);
  drawn.draw([1, 0]);
  expect(drawn.at(4, 0).cid).toBe(ROWER);
});

test('a converter gives the tiles round it the colour of the chain, until it leaves the chain', () => {
  const drawn = new Drawn(`
    r K b
    y y g
    p p p`);
  const colours = () => drawn.field.tiles.filter(({ cid }) => cid === 5).length;
  drawn.draw([1, 0]);
  expect(drawn.session.longMatch.drawn).toEqual([]);
  drawn.draw([0, 0], [1, 0]);
  expect(colours()).toBe(5);
  drawn.draw([2, 0], [1, 0], [0, 0]);
  expect(colours()).toBe(1);
  expect(drawn.match([0, 0], [1, 0], [2, 0])).toBe(true);
  expect(drawn.session.gameState.getCollectedCount(5)).toBe(2);
});

test('a lesson wants its own cells first, then lets the chain go on', () => {
  const drawn = new Drawn('r r r r');
  drawn.session.longMatch.lesson = [1, 2, 3].map((col) => ({ col, row: 0 }));
  expect(drawn.match([0, 0], [1, 0], [2, 0])).toBe(false);
  expect(drawn.match([3, 0], [2, 0], [1, 0], [0, 0])).toBe(true);
});
