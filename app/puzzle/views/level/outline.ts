// Works out the frame around the cells of a level: which piece lies where.
import { ALL_CELLS, SIDES, type Side, shift, type TilePos } from '../../rules/field/places.ts';

export interface OutlinePiece {
  kind: 'ugol_vne' | 'ugol_v' | 'line';
  x: number;
  y: number;
  /** In degrees. */
  angle: number;
}

type Across = 'left' | 'right';
type Along = 'top' | 'bottom';

const CORNERS: readonly (readonly [Across, Along])[] = [
  ['left', 'bottom'],
  ['left', 'top'],
  ['right', 'bottom'],
  ['right', 'top'],
];

const OUTWARD: Record<Across, Record<Along, number>> = {
  left: { bottom: 0, top: 90 },
  right: { top: 180, bottom: 270 },
};
const INWARD: Record<Across, Record<Along, number>> = {
  left: { top: 0, bottom: 90 },
  right: { bottom: 180, top: 270 },
};
const STRAIGHT: Record<Side, number> = { left: 0, top: 90, right: 180, bottom: 270 };

/**
 * Returns the pieces of the frame: at most one for each corner of a cell. Cells stand `pitch` apart, and the
 * middle of the first is the origin.
 */
export function outlineOf(isCell: (pos: TilePos) => boolean, pitch: number): OutlinePiece[] {
  const pieceAt = (cell: TilePos, h: Across, v: Along): OutlinePiece | undefined => {
    const beside = shift(cell, SIDES[h].step);
    const hasDiagonal = isCell(shift(beside, SIDES[v].step));
    const hasBeside = isCell(beside);
    const hasOver = isCell(shift(cell, SIDES[v].step));
    /** `across`, `along`: quarters of a cell from the cell's middle to the piece, towards the corner. */
    const put = (kind: OutlinePiece['kind'], angle: number, across: number, along: number) => ({
      kind,
      angle,
      x: (cell.col + (Math.sign(SIDES[h].step.col) * across) / 4) * pitch,
      y: (cell.row + (Math.sign(SIDES[v].step.row) * along) / 4) * pitch,
    });
    if (hasOver) return hasBeside || hasDiagonal ? undefined : put('line', STRAIGHT[h], 3, 1);
    if (hasDiagonal) return put('ugol_v', INWARD[h][v], 1, 3);
    return hasBeside ? put('line', STRAIGHT[v], 1, 3) : put('ugol_vne', OUTWARD[h][v], 2, 2);
  };
  return ALL_CELLS.filter(isCell).flatMap((cell) => CORNERS.flatMap(([h, v]) => pieceAt(cell, h, v) ?? []));
}
