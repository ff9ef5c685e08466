import { expect, test } from 'vitest';
import { Drawn } from '../drawn-level.ts';
import type { FieldAction } from '../field/actions.ts';
import { bonusMoneyGame } from '../level/bonus-money.ts';
import { ROWER } from '../tables/tiles.ts';

const specialsIn = (actions: readonly FieldAction[]) =>
  actions.flatMap((action) => (action.actionType === 'create_special' ? [action.frontTileData] : []));

const ROW = [0, 1, 2, 3, 4, 5, 6].map((col): [number, number] => [col, 0]);
const FIELD = `
  r r r r r r r
  y g b p y g b
  p b g y g b p
  y g b p y g b
  p b g y g b p
  y g b p y g b`;

test.each([
  [6, 10, 0],
  [7, 10, 1],
  [7, 2, 0],
])('a chain of %i in level %i earns %i bombs', (length, level, bombs) => {
  const drawn = new Drawn(FIELD, { level });
  drawn.match(...ROW.slice(0, length));
  expect(specialsIn(drawn.session.takeActions())).toHaveLength(bombs);
});

test('five rows fill the charge for a converter, which comes as high up as it can', () => {
  const drawn = new Drawn(FIELD.replace(/[ygbp]/g, 'r'));
  drawn.match(...ROW, ...[5, 4, 3, 2, 1, 0].map((col): [number, number] => [col, 1]));
  drawn.session.rewards.cumulateTiles = 32;
  drawn.session.takeActions();
  drawn.matchAny();
  const [converter] = specialsIn(drawn.session.takeActions());
  expect([converter!.isConverter, converter!.pos.row]).toEqual([true, 0]);
});

test('the reward of the last move comes after the first move that was bought', () => {
  const drawn = new Drawn(FIELD, { moves: 1 });
  drawn.match(...ROW);
  expect(specialsIn(drawn.session.takeActions())).toEqual([]);
  drawn.session.addMoves(5);
  drawn.matchAny();
  expect(specialsIn(drawn.session.takeActions())).toHaveLength(1);
});

test('boosters and gifts stand on the field when the level opens', () => {
  const drawn = new Drawn(FIELD, { level: 5 });
  drawn.session.onStartSpecAdd([true, true, true]);
  const specials = specialsIn(drawn.session.takeActions());
  expect(specials).toHaveLength(6);
  expect(specials.slice(4).map(({ cid, pos, ownData }) => [cid, pos.col, pos.row, ownData.lvl])).toEqual([
    [ROWER, 2, 5, 3],
    [ROWER, 4, 5, 3],
  ]);
});

test.each([
  [10, 5],
  [3, 0],
])('a win in level %i turns moves left into %i lines', (level, lines) => {
  const drawn = new Drawn(FIELD, { level, moves: 6, goals: { list: [{ cid: 5, count: 3 }] } });
  drawn.match(...ROW.slice(0, 3));
  drawn.session.takeActions();
  drawn.session.celebrate();
  const actions = drawn.session.takeActions();
  expect(specialsIn(actions)).toHaveLength(lines);
  expect(bonusMoneyGame(actions)).toBe(50 + lines);
  expect(actions.filter(({ actionType }) => actionType === 'long_match')).toHaveLength(lines > 0 ? 1 : 0);
  expect(drawn.field.tiles.some(({ isBomber }) => isBomber)).toBe(false);
});
