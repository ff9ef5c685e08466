import { expect, test } from 'vitest';
import { Drawn } from '../drawn-level.ts';
import { canBeMatched, isEnoughToMatch } from './can-be-matched.ts';

/** Whether the last cell of the top row may follow the ones before it, in a red chain. */
const NEXT: [map: string, may: boolean][] = [
  ['r r r', true],
  ['r r y', false],
  ['r r r!', false],
  ['r r r*', false],
  ['r r| r', false],
  ['r r H', true],
  ['r r K', true],
  ['r H K', false],
  ['r r S', false],
  ['r r B', false],
];

test.each(NEXT)('%s: %s', (map, may) => {
  const drawn = new Drawn(`${map}\ny y y`);
  const tiles = [drawn.at(0, 0), drawn.at(1, 0)];
  expect(canBeMatched(drawn.field, drawn.at(2, 0), 5, { tiles, colorSpecMove: undefined })).toBe(may);
});

test('what a bomb has brought along does not make a chain long enough', () => {
  const drawn = new Drawn('r H y r r');
  const [red, bomb, blasted, next] = [0, 1, 2, 3].map((col) => drawn.at(col, 0));
  blasted!.matchInitiator = bomb;
  expect(isEnoughToMatch([red!, bomb!, blasted!])).toBe(false);
  expect(isEnoughToMatch([red!, bomb!, blasted!, next!])).toBe(true);
});
