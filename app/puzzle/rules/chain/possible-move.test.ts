import { expect, test } from 'vitest';
import { seededRandom } from '../../../kit/rules/chance.ts';
import { Drawn, full } from '../drawn-level.ts';
import { getPossibleMove, shuffle } from './possible-move.ts';

test('the hint is the first chain from the left, and leaves the field as it was', () => {
  const map = `
    y g H b r
    g r b r y
    y p r p r`;
  const drawn = new Drawn(map);
  const cells = getPossibleMove(drawn.session.longMatch)!;
  expect(cells.map(({ col, row }) => [col, row])).toEqual([[1, 1], [2, 0], [3, 1]]); // biome-ignore format: cells
  expect(drawn.map).toBe(full(map));
});

test('without a chain the pieces change places until there is one', () => {
  const drawn = new Drawn('r y r y r y r', { random: seededRandom(7) });
  expect(getPossibleMove(drawn.session.longMatch)).toHaveLength(3);
  expect(drawn.field.tiles.filter(({ cid }) => cid === 5)).toHaveLength(4);
});

test('when places alone cannot help, colours change; when nothing can, the level goes on', () => {
  const drawn = new Drawn('r r r g');
  drawn.field.tiles.forEach((tile, i) => {
    tile.ownData = { cid: i + 1 };
  });
  shuffle(drawn.field, drawn.session.longMatch, seededRandom(7));
  expect(getPossibleMove(drawn.session.longMatch)).toHaveLength(3);
  expect(getPossibleMove(new Drawn('r N r N r').session.longMatch)).toBeUndefined();
});

test('a hundred levels play themselves through', () => {
  const random = seededRandom(7);
  for (let level = 4; level < 104; level += 1) {
    const goals = { list: [{ cid: 5, count: 10 }] };
    const drawn = new Drawn(Array(6).fill('x x x x x x x').join('\n'), { level, random, goals });
    while (!drawn.session.checkGameEnd()) expect(drawn.matchAny()).toBe(true);
    if (drawn.session.gameState.isWin) drawn.session.celebrate();
    expect(drawn.field.tiles).toHaveLength(42);
  }
});
