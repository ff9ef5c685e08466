// Works out when each falling tile passes which cell. A tile enters a cell as soon as the tile before it
// starts to leave.
import { between, type TilePos } from '../../rules/field/places.ts';

/** The fall of a tile. `timetable` needs falls in the order in which the rules report them. */
export interface Fall<Tile> {
  tile: Tile;
  from: TilePos;
  to: TilePos;
}

/** The way from one cell into the next. Times are counted in rows: to fall one row takes 1. */
export interface Leg {
  from: TilePos;
  to: TilePos;
  start: number;
  end: number;
}

export function timetable<Tile>(falls: readonly Fall<Tile>[]): Map<Tile, Leg[]> {
  const legs = new Map<Tile, Leg[]>();
  /** The time at which the last tile began to leave each cell. */
  const free = new Map<string, number>();
  for (const { tile, from, to } of falls) {
    const road = legs.get(tile) ?? [];
    legs.set(tile, road);
    let cell = from;
    for (const next of cellsTo(from, to)) {
      const start = Math.max(road.at(-1)?.end ?? 0, free.get(keyOf(next)) ?? 0);
      free.set(keyOf(cell), start);
      // A step to the side takes no time.
      road.push({ from: cell, to: next, start, end: start + next.row - cell.row });
      cell = next;
    }
  }
  return legs;
}

/** The cells on the way, row by row. A tile stays in its own column as long as it is above the field. */
function cellsTo(from: TilePos, to: TilePos): TilePos[] {
  const rows = Math.max(1, to.row - from.row);
  return Array.from({ length: rows }, (_, i) => {
    const row = from.row + i + 1;
    return i === rows - 1 ? to : { col: row < 0 ? from.col : to.col, row };
  });
}

const keyOf = ({ col, row }: TilePos): string => `${col}.${row}`;

/** The place of a tile at that time, in cells. */
export function placeAt(legs: readonly Leg[], time: number): TilePos {
  const leg = legs.find(({ end }) => time < end) ?? legs.at(-1)!;
  const { from, to, start, end } = leg;
  const share =
    end > start ? Math.min(1, Math.max(0, (time - start) / (end - start))) : Number(time >= start);
  return between(from, to, share);
}
