import { expect, test } from 'vitest';
import { LevelMap } from './level-map.ts';

const open = (level: number, energy = 999) => new LevelMap({ level, energy }, () => 0.99);

test.each([
  // highest open level → page, stars, open cards
  [1, 1, 0, 1],
  [8, 1, 7, 1],
  [9, 2, 8, 1],
  [105, 14, 104, 1],
  [106, 14, 105, 0],
])('level %i opens on page %i', (level, page, won, opened) => {
  const { cardsPlace, cards } = open(level);
  const count = (state: string) => cards.filter((card) => card.state === state).length;
  expect([cardsPlace, count('won'), count('open')]).toEqual([page, won, opened]);
});

test('a tap starts an open level or duel of the page on show', () => {
  const map = open(9);
  expect([7, 8, 9, 10].map((level) => map.opens(level))).toEqual([null, null, 'Game', null]);
  map.turn(-1);
  map.turn(-1);
  expect([6, 7, 8, 9].map((level) => map.opens(level))).toEqual(['Game', 'Pvp', 'Game', null]);
  for (let i = 0; i < 20; i++) map.turn(1);
  expect(map.cardsPlace).toBe(14);
  expect(open(1, 0).opens(1)).toBeNull();
});

test('duels have a face of their own', () => {
  const faces = open(1).cards.map(({ face }) => face);
  expect(faces.slice(0, 8)).toEqual([6, 6, 6, 6, 6, 6, 7, 6]);
  expect(faces.filter((face) => face === 7)).toHaveLength(13);
});
