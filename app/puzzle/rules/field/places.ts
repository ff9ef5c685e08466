// Places on the field: seven columns of six rows. Row 0 is on top; new pieces wait above it, in rows -1, -2 …

export const COLS = 7;
export const ROWS = 6;

export interface TilePos {
  readonly col: number;
  readonly row: number;
}

/** A step between two cells, as on the keys of a numeric keypad: 2 is up, 5 stays, 9 is down and right. */
export type Direction = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

export type Side = 'top' | 'right' | 'bottom' | 'left';

export const SIDES: Record<Side, { step: TilePos; faces: Side }> = {
  top: { step: { col: 0, row: -1 }, faces: 'bottom' },
  right: { step: { col: 1, row: 0 }, faces: 'left' },
  bottom: { step: { col: 0, row: 1 }, faces: 'top' },
  left: { step: { col: -1, row: 0 }, faces: 'right' },
};

export const ALL_SIDES = Object.keys(SIDES) as Side[];

export const isSame = (a: TilePos, b: TilePos): boolean => a.col === b.col && a.row === b.row;

export const shift = ({ col, row }: TilePos, by: TilePos): TilePos => ({
  col: col + by.col,
  row: row + by.row,
});

/** The place at a share of the way from one cell to another, from 0 to 1. */
export const between = (from: TilePos, to: TilePos, share: number): TilePos => ({
  col: from.col + (to.col - from.col) * share,
  row: from.row + (to.row - from.row) * share,
});

export const isInField = ({ col, row }: TilePos): boolean => col >= 0 && col < COLS && row >= 0 && row < ROWS;

/** Column by column, each from the top. */
export const ALL_CELLS: readonly TilePos[] = Array.from({ length: COLS * ROWS }, (_, i) => ({
  col: Math.floor(i / ROWS),
  row: i % ROWS,
}));

/** The direction from one cell to another. Cells further apart give their general direction. */
export function getPosByPoses(from: TilePos, to: TilePos): Direction {
  const diffCol = to.col - from.col;
  const diffRow = to.row - from.row;
  const code = 5 + Math.sign(diffCol) + 3 * Math.sign(diffRow);
  if (Number.isNaN(code)) throw new Error(`Undefined pos: diffCol = ${diffCol}, diffRow = ${diffRow}.`);
  return code as Direction;
}

export function stepOf(code: Direction): TilePos {
  if (!(code >= 1 && code <= 9)) throw new Error(`Undefined pos = ${code}`);
  return { col: ((code - 1) % 3) - 1, row: Math.floor((code - 1) / 3) - 1 };
}
