// Reads levels drawn as small maps. Each cell has a sign for what lies there, then marks for what lies over
// or under it and for its walls. A digit says how many blows the sign before it takes: "N2~|" are nailed
// boards that take two blows, on ice, with a hedge on the right.
import { CHEST_TILE, COLER, CONVERTER_CID, CONVERTER_COLORS_CID, ROUNDER, ROWER } from '../tables/tiles.ts';
import type { BackSpec, FrontSpec } from './record.ts';

/** Capitals stand for all but plain pieces. A letter that isn't listed is a piece of a random colour. */
const TILES: Record<string, FrontSpec> = {
  y: { c: 1 },
  g: { c: 2 },
  b: { c: 3 },
  p: { c: 4 },
  r: { c: 5 },
  S: { c: 102 },
  N: { c: 116, hp: 2 },
  I: { c: 148, hp: 3 },
  C: { c: CHEST_TILE, hp: 3 },
  O: { c: 151 },
  // Red bombs, a converter and the black bomb.
  H: { c: ROWER, pieceCID: 5, lvl: 1 },
  V: { c: COLER, pieceCID: 5, lvl: 1 },
  R: { c: ROUNDER, pieceCID: 5, lvl: 1 },
  K: { c: CONVERTER_CID, pieceCID: CONVERTER_COLORS_CID, lvl: 1 },
  B: { c: 0, spec: 2 },
};

/** Cells that never hold a tile. The first is a hole: it shows no cell at all. */
const BLOCKS: Record<string, number> = { '#': 8, '%': 7, '&': 147 };
const FLOOR = 6;

/** The cell starts without a tile. */
const EMPTY = '.';

/** Soft walls can break, hard ones never do. All walls of a level are of one kind. */
export const WALLS = {
  garden: { soft: 25, hard: 26 },
  bamboo: { soft: 114, hard: 115 },
  snow: { soft: 146, hard: 145 },
} as const;

export type WallKind = keyof typeof WALLS;

export interface DrawnCell {
  back: BackSpec;
  front: FrontSpec;
}

const SIGN = /^(\D)(\d?)((?:[^a-z\d]\d?)*)$/i;

export function readCell(sign: string, kind: WallKind = 'garden'): DrawnCell {
  const [, tile, blows, marks] = SIGN.exec(sign) ?? [];
  if (!tile) throw new Error(`What is “${sign}” on the map of a level?`);
  const cell: DrawnCell = { back: { c: BLOCKS[tile] ?? FLOOR }, front: { ...TILES[tile] } };
  if (tile === EMPTY) cell.back.init = 0;
  if (blows) cell.front.hp = Number(blows);
  for (const [, mark, hp] of marks!.matchAll(/(\D)(\d?)/g)) addMark(cell, mark!, Number(hp || 1), kind);
  return cell;
}

function addMark({ back, front }: DrawnCell, mark: string, hp: number, kind: WallKind): void {
  const { soft, hard } = WALLS[kind];
  const marks: Record<string, () => void> = {
    // The special of this colour's hero.
    '+': () => Object.assign(front, { spec: 1 }),
    // Jaws, and ice that only switches melt.
    '!': () => Object.assign(front, { b: { c: 105, hp } }),
    '*': () => Object.assign(front, { b: 150 }),
    '~': () => Object.assign(back, { ss: { c: 149, hp } }),
    '|': () => Object.assign(back, { rw: { c: soft, hp } }),
    _: () => Object.assign(back, { bw: { c: soft, hp } }),
    '/': () => Object.assign(back, { rw: { c: hard, immortal: 1 } }),
    '=': () => Object.assign(back, { tw: { c: hard, immortal: 1 } }),
  };
  const add = marks[mark];
  if (!add) throw new Error(`What is “${mark}” on the map of a level?`);
  add();
}
