import { expect, test } from 'vitest';
import { seededRandom } from '../../../kit/rules/chance.ts';
import { Drawn } from '../../rules/drawn-level.ts';
import type { FieldAction } from '../../rules/field/actions.ts';
import type { FrontTileData } from '../../rules/field/front-tile.ts';
import { type Fall, placeAt, timetable } from './timetable.ts';

test('tiles of a column fall one cell apart, and a slide waits for what lies in its way', () => {
  const legs = timetable([
    { tile: 'low', from: { col: 0, row: 0 }, to: { col: 0, row: 2 } },
    { tile: 'high', from: { col: 0, row: -1 }, to: { col: 0, row: 1 } },
    { tile: 'aslant', from: { col: 1, row: -1 }, to: { col: 0, row: 0 } },
  ]);
  expect(legs.get('high')!.map(({ start, end }) => [start, end])).toEqual([
    [0, 1],
    [1, 2],
  ]);
  expect(legs.get('aslant')).toHaveLength(1);
  expect(legs.get('aslant')![0]!.start).toBe(1);
  expect(placeAt(legs.get('aslant')!, 1.5)).toEqual({ col: 0.5, row: -0.5 });
});

test('in a hundred moves past obstacles and walls no two tiles ever share a cell', () => {
  const drawn = new Drawn(
    `
    x x x x x x x
    x N x x| x x x
    x x # x x N x
    x_ x x x x x x
    x x x N x/ x x
    x x x x x x x`,
    { moves: 1000, goals: { list: [{ cid: 5, count: 9999 }] }, random: seededRandom(11) },
  );
  for (let move = 0; move < 100; move += 1) {
    expect(drawn.matchAny()).toBe(true);
    const legs = timetable(drawn.session.takeActions().flatMap(fallOf));
    const moving = [...legs.entries()];
    for (const [tile, road] of moving) expect(road.at(-1)!.to).toEqual(tile.pos);
    const last = Math.max(0, ...moving.map(([, road]) => road.at(-1)!.end));
    for (let time = 0; time <= last; time += 0.5) {
      const heading = moving.map(([, road]) => {
        const leg = road.filter(({ start }) => start <= time).at(-1);
        const { col, row } = leg?.to ?? road[0]!.from;
        return `${col}.${row}`;
      });
      expect(new Set(heading).size).toBe(heading.length);
    }
  }
});

const fallOf = (action: FieldAction): Fall<FrontTileData>[] =>
  action.actionType === 'drop_front_tile' || action.actionType === 'create_front_tile'
    ? [{ tile: action.frontTileData, from: action.pos, to: action.to }]
    : [];
