// The field of one level: its cells, and what lies on them. Addressed by column, then by row.
import { ActionsStack } from './actions.ts';
import type { BackTileData } from './back-tile.ts';
import type { FrontTileData } from './front-tile.ts';
import {
  COLS,
  type Direction,
  getPosByPoses,
  isInField,
  SIDES,
  shift,
  stepOf,
  type TilePos,
} from './places.ts';

export const MIN_MATCHED_PIECES = 3;

export class FieldData {
  readonly actionsStack = new ActionsStack();
  readonly backTiles: BackTileData[][] = Array.from({ length: COLS }, () => []);
  readonly frontTiles: (FrontTileData | undefined)[][] = Array.from({ length: COLS }, () => []);

  back({ col, row }: TilePos): BackTileData | undefined {
    return this.backTiles[col]?.[row];
  }

  front({ col, row }: TilePos): FrontTileData | undefined {
    return this.frontTiles[col]?.[row];
  }

  /** Every tile, column by column. */
  get tiles(): FrontTileData[] {
    return this.frontTiles.flatMap((column) => column.filter((tile) => tile !== undefined));
  }

  /** Pieces that a chain can take, if it reaches them. */
  get freePieces(): FrontTileData[] {
    return this.tiles.filter((tile) => tile.isSimplePiece() && !tile.hasBlocker());
  }

  put(tile: FrontTileData, pos: TilePos): void {
    tile.pos = pos;
    this.frontTiles[pos.col]![pos.row] = tile;
  }

  empty({ col, row }: TilePos): void {
    this.frontTiles[col]![row] = undefined;
  }

  setDropFrontTile(tile: FrontTileData, to: TilePos): void {
    const { pos } = tile;
    this.empty(pos);
    this.put(tile, to);
    this.actionsStack.addAction({ actionType: 'drop_front_tile', frontTileData: tile, pos, to });
  }

  swap(a: FrontTileData, b: FrontTileData): void {
    const { pos } = a;
    this.put(a, b.pos);
    this.put(b, pos);
  }

  /** True when some colour has enough free pieces for a chain, wherever they lie. */
  isThereAnyGroups(): boolean {
    const counts = new Map<number, number>();
    for (const { cid } of this.freePieces) counts.set(cid, (counts.get(cid) ?? 0) + 1);
    return [...counts.values()].some((count) => count >= MIN_MATCHED_PIECES);
  }

  /** True for a cell that no tile can enter or pass, and whose own tile can't move. */
  isPlaceBlocked(pos: TilePos): boolean {
    if (!isInField(pos) || !this.back(pos)!.canHaveFrontTile) return true;
    const tile = this.front(pos);
    return tile !== undefined && (!tile.movable || tile.hasBlocker());
  }

  /** `a` and `b` must share a side. The wall may belong to either cell. */
  isWallBetween(a: TilePos, b: TilePos): boolean {
    const side = SIDE_TOWARDS[getPosByPoses(a, b)]!;
    return Boolean(this.back(a)?.getWall(side) ?? this.back(b)?.getWall(SIDES[side].faces));
  }

  /** Whether walls stop a step. A diagonal step is open as long as one of the ways around its corner is. */
  isPassBlocked(from: TilePos, code: Direction): boolean {
    const to = shift(from, stepOf(code));
    if (code === 5) return false;
    if (code % 2 === 0) return this.isWallBetween(from, to);
    return (
      this.isWayShut(from, { col: to.col, row: from.row }, to) &&
      this.isWayShut(from, { col: from.col, row: to.row }, to)
    );
  }

  private isWayShut(from: TilePos, corner: TilePos, to: TilePos): boolean {
    return this.isWallBetween(from, corner) || this.isWallBetween(corner, to);
  }
}

const SIDE_TOWARDS: Partial<Record<Direction, keyof typeof SIDES>> = {
  2: 'top',
  4: 'left',
  6: 'right',
  8: 'bottom',
};
