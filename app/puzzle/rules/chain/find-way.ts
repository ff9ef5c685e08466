// Finds the way of a tester's chain to a tile that the finger has jumped to, over tiles of the same colour.
import type { FieldData } from '../field/field-data.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { shift, type TilePos } from '../field/places.ts';

const AROUND = [-1, 0, 1].flatMap((row) => [-1, 0, 1].map((col): TilePos => ({ col, row })));

/** Returns the cells after the chain's last tile, up to `to`; only `to` when no way leads there. */
export function findWay(field: FieldData, drawn: readonly FrontTileData[], to: TilePos): TilePos[] {
  const start = drawn.at(-1);
  const finish = field.front(to);
  if (!start || start === finish) return [to];
  /** The cells on the way to each tile that has been met, and its cost: a diagonal step costs two. */
  const met = new Map([[start, { way: [] as TilePos[], cost: 0 }]]);
  const queue = [start];
  for (let tile = queue.shift(); tile; tile = queue.shift()) {
    const { way, cost } = met.get(tile)!;
    if (tile === finish) return way;
    for (const step of AROUND) {
      const next = field.front(shift(tile.pos, step));
      if (!next || met.has(next) || drawn.includes(next) || next.getPieceCID() !== start.getPieceCID())
        continue;
      met.set(next, { way: [...way, next.pos], cost: cost + Math.abs(step.col) + Math.abs(step.row) });
      queue.push(next);
    }
    queue.sort((a, b) => met.get(a)!.cost - met.get(b)!.cost);
  }
  return [to];
}
