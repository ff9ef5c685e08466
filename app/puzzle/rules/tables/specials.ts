// The cells that specials hit, by level, and the heroes who make specials.
import {
  BLACK_BOMB_CID,
  COLER,
  COLOURS,
  CONVERTER_CID,
  CONVERTER_COLORS_CID,
  ROUNDER,
  ROWER,
} from './tiles.ts';

export type Offset = readonly [col: number, row: number];
export type Scheme = readonly Offset[];

const along = (reach: number): Offset[] =>
  Array.from({ length: reach }, (_, i) => [-i - 1, i + 1]).flatMap((pair) => pair.map((d): Offset => [d, 0]));

export const mirrored = (scheme: Scheme): Scheme => scheme.map(([col, row]) => [row, col]);

const ROWS_HIT: readonly Scheme[] = [along(2), along(3), along(8)];

const CROSS: Scheme = [[0, -1], [-1, 0], [1, 0], [0, 1]]; // biome-ignore format: a table
const AROUND: Scheme = [[-1, -1], [0, -1], [1, -1], [-1, 0], [1, 0], [-1, 1], [0, 1], [1, 1]]; // biome-ignore format: a table
const TWO_AWAY: Scheme = [[0, -2], [2, 0], [0, 2], [-2, 0]]; // biome-ignore format: a table

/** Each cell of the field, wherever the black bomb stands. */
const EVERYWHERE: Scheme = Array.from(
  { length: 13 * 11 },
  (_, i): Offset => [(i % 13) - 6, Math.floor(i / 13) - 5],
).filter(([col, row]) => col !== 0 || row !== 0);

/** The cells that each special hits, by its level from 1 on. Higher levels count as the last. */
const SCHEMES: Record<number, readonly Scheme[]> = {
  [ROWER]: ROWS_HIT,
  [COLER]: ROWS_HIT.map(mirrored),
  [ROUNDER]: [CROSS, AROUND, [...AROUND, ...TWO_AWAY]],
  [CONVERTER_CID]: [AROUND, [...AROUND, ...TWO_AWAY]],
};

export function schemeOf(cid: number, pieceCID: number, lvl: number): Scheme {
  if (pieceCID === BLACK_BOMB_CID) return EVERYWHERE;
  const levels = SCHEMES[cid] ?? [[]];
  return levels[Math.min(Math.max(lvl, 1), levels.length) - 1]!;
}

export interface HeroSpec {
  /** The special that the hero makes, and its colour. */
  cid: number;
  pieceCID: number;
}

export const BLACK_BOMB_MAIN_CID = 220;
export const CONVERTER_MAIN_CID = 260;

/** `first`: the number of the kind's first hero. The other colours' heroes have the numbers after it. */
export const HERO_KINDS = {
  horizontal: { first: 10, cid: ROWER },
  vertical: { first: 40, cid: COLER },
  around: { first: 45, cid: ROUNDER },
  converter: { first: 50, cid: CONVERTER_CID },
} as const;

export type HeroKind = keyof typeof HERO_KINDS;

export const heroOf = (kind: HeroKind, colour: number): number => HERO_KINDS[kind].first + colour - 1;

/** Heroes that are never drawn at random: they have to be chosen. */
export const RARE_HEROES: Readonly<Record<number, HeroSpec>> = {
  261: { cid: ROWER, pieceCID: 1 },
  262: { cid: COLER, pieceCID: 3 },
  263: { cid: ROUNDER, pieceCID: 5 },
};

export const HEROES: Readonly<Record<number, HeroSpec>> = {
  ...Object.fromEntries(
    Object.values(HERO_KINDS).flatMap(({ first, cid }) =>
      COLOURS.map((pieceCID) => [first + pieceCID - 1, { cid, pieceCID }]),
    ),
  ),
  [BLACK_BOMB_MAIN_CID]: { cid: ROUNDER, pieceCID: BLACK_BOMB_CID },
  [CONVERTER_MAIN_CID]: { cid: CONVERTER_CID, pieceCID: CONVERTER_COLORS_CID },
  ...RARE_HEROES,
};
