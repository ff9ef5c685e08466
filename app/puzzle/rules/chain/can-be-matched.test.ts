import { expect, test } from 'vitest';
import { Drawn } from '../drawn-level.ts';
import { canBeMatched } from './can-be-matched.ts';

/** Whether the third tile of a row may follow the second in a red chain. */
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
  expect(canBeMatched(drawn.field, drawn.at(2, 0), 5, drawn.at(1, 0))).toBe(may);
});
