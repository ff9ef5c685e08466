// The actions that the screen shows for a move, in order. The field itself is already in its final state.
import type { BackTileData } from './back-tile.ts';
import type { BlockerData, FrontTileData } from './front-tile.ts';
import type { Side, TilePos } from './places.ts';

/** Another thing that a blow has hit: obstacle, blocker, floor cover or wall. `hp` is what it has left. */
export type Mark =
  | { on: 'nearer' | 'blocker' | 'substrate'; cid: number; hp: number; pos: TilePos }
  | { on: 'wall'; cid: number; hp: number; pos: TilePos; side: Side };

export interface Blow {
  tile: FrontTileData;
  pos: TilePos;
  /** True when the tile leaves the field; false when it stays, hurt or without its blocker. */
  gone: boolean;
  /** True for a bomb, and for a tile that a bomb has hit. */
  isBlast: boolean;
  marks: readonly Mark[];
}

interface Move {
  frontTileData: FrontTileData;
  /** Where the tile starts: for a new piece above the field. */
  pos: TilePos;
  to: TilePos;
}

export type FieldAction =
  | { actionType: 'create_back_tile'; backTileData: BackTileData }
  /** `startedFrontTile`: the tile lies in its place when the level opens. */
  | ({ actionType: 'create_front_tile'; startedFrontTile?: true } & Move)
  | ({ actionType: 'drop_front_tile' } & Move)
  /** Blows come in the order of the chain. An obstacle that a tile broke comes before that tile. */
  | { actionType: 'long_match'; blows: readonly Blow[] }
  /** All switches are on: their blockers are gone from these tiles. */
  | { actionType: 'melt'; freed: readonly { tile: FrontTileData; cid: number }[] }
  /** A special takes the place of a piece. */
  | { actionType: 'create_special'; frontTileData: FrontTileData; replaced: FrontTileData }
  /** No chain was left: these pieces have changed places. `isSilent`: at the start the player isn't told. */
  | { actionType: 'shuffle'; tiles: readonly FrontTileData[]; isSilent: boolean }
  /** No colour had enough pieces for a chain: these pieces have another colour now. */
  | { actionType: 'recolour'; tiles: readonly FrontTileData[] }
  | { actionType: 'post_actions' }
  | { actionType: 'throw_blocker'; frontTileData: FrontTileData; blocker: BlockerData };

export class ActionsStack {
  private stack: FieldAction[] = [];
  /** The row in which the last new piece of each column starts. */
  private readonly startRows = new Map<number, number>();

  addAction(action: FieldAction): void {
    this.stack.push(action);
  }

  /** Adds a new piece. The new pieces of a column queue up above the field. */
  addCreateFrontTileAction(frontTileData: FrontTileData, { col, row }: TilePos, to: TilePos): void {
    const last = this.startRows.get(col);
    const start = last === undefined ? row : last - 1;
    this.startRows.set(col, start);
    this.addAction({ actionType: 'create_front_tile', frontTileData, pos: { col, row: start }, to });
  }

  /** New pieces that the screen has not shown yet. */
  get newPieces(): Set<FrontTileData> {
    const created = this.stack.filter((action) => action.actionType === 'create_front_tile');
    return new Set(created.map(({ frontTileData }) => frontTileData));
  }

  /** Returns all actions since the last call. */
  handle(): FieldAction[] {
    const batch = this.stack;
    this.stack = [];
    this.startRows.clear();
    return batch;
  }
}
