// The chain that the player is drawing. It remembers the cells that the finger has passed, and after each
// step works out anew what they do: converters recolour tiles, bombs travel along and add the tiles that they
// hit. So a step back undoes everything that the last step did.
import type { FieldData } from '../field/field-data.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { isSame, shift, type TilePos } from '../field/places.ts';
import { COLER, ROWER } from '../tables/tiles.ts';
import { canBeBombed, canBeMatched, isFree } from './can-be-matched.ts';

const CROSSING: Record<number, number> = { [ROWER]: COLER, [COLER]: ROWER };

export class LongMatch {
  /** Cells that a lesson wants: until the chain is as long as this list, no other cells may join. */
  lesson: readonly TilePos[] = [];
  /** The tiles that the finger has drawn, in order. */
  drawn: FrontTileData[] = [];
  /** The tiles of `drawn`, each bomb followed by the tiles that it hits. */
  tiles: FrontTileData[] = [];
  private way: TilePos[] = [];
  private undo: (() => void)[] = [];

  constructor(private readonly field: FieldData) {}

  get last(): FrontTileData | undefined {
    return this.drawn.at(-1);
  }

  /** The chain's colour; 0 while the chain is empty, and any colour may begin it. */
  getCurrentCID(): number {
    return this.drawn[0]?.getPieceCID() ?? 0;
  }

  /** The cells that bombs in the chain will hit. */
  get aimings(): TilePos[] {
    const aimed = this.tiles.filter(({ isBomber }) => isBomber).flatMap((bomb) => hitCells(bomb));
    return aimed.filter(
      (pos, i) => this.field.back(pos) && aimed.findIndex((other) => isSame(other, pos)) === i,
    );
  }

  /** Takes the cell under the finger; returns whether its tile joined. Going back undoes one step. */
  offer(pos: TilePos): boolean {
    const tile = this.field.front(pos);
    if (!tile || tile === this.last) return false;
    if (this.drawn.includes(tile)) {
      if (this.drawn.indexOf(tile) >= this.drawn.length - 3) this.stepBack();
      return false;
    }
    if (!this.mayJoin(tile)) return false;
    this.follow([...this.way, pos]);
    return true;
  }

  private mayJoin(tile: FrontTileData): boolean {
    const { last } = this;
    if (this.drawn.length < this.lesson.length && !this.lesson.some((pos) => isSame(pos, tile.pos)))
      return false;
    if (!last) return isFree(tile) && !tile.isConverter;
    const isBeside = Math.abs(last.pos.col - tile.pos.col) <= 1 && Math.abs(last.pos.row - tile.pos.row) <= 1;
    return isBeside && canBeMatched(this.field, tile, this.getCurrentCID(), last);
  }

  stepBack(): void {
    this.follow(this.way.slice(0, -1));
  }

  /** False while the chain is shorter than a lesson wants. */
  isRightMatch(): boolean {
    return this.drawn.length >= this.lesson.length;
  }

  /** Empties the chain. If it was matched, its changes to tiles stay, else they are undone. */
  clear(matched: boolean): void {
    if (matched) this.undo = [];
    this.follow([]);
  }

  /** Returns all bombs of the field with the tiles that they hit. Bombs under a blocker are among them. */
  takeAllBombs(): FrontTileData[] {
    this.clear(false);
    for (const tile of this.field.tiles) if (tile.isBomber && !this.tiles.includes(tile)) this.join(tile);
    return this.tiles;
  }

  private follow(way: TilePos[]): void {
    for (const takeBack of this.undo.reverse()) takeBack();
    this.undo = [];
    for (const tile of this.tiles) tile.matchInitiator = undefined;
    this.drawn = [];
    this.tiles = [];
    this.way = way;
    for (const pos of way) this.draw(this.field.front(pos)!);
    for (const tile of this.drawn) this.join(tile);
  }

  /** Adds a tile. A bomb at the end of the chain travels on: it changes places with the new tile. */
  private draw(tile: FrontTileData): void {
    const { last } = this;
    if (last?.isBomber && !tile.isBomber) {
      this.field.swap(last, tile);
      this.undo.push(() => this.field.swap(last, tile));
      this.drawn.splice(-1, 0, tile);
      return;
    }
    if (tile.isConverter) this.recolourAround(tile);
    this.drawn.push(tile);
  }

  private recolourAround(converter: FrontTileData): void {
    const cid = this.getCurrentCID();
    this.change(converter, { pieceCID: cid });
    for (const tile of this.hit(converter)) {
      if (tile.isSimplePiece() && isFree(tile)) this.change(tile, { cid });
    }
  }

  private change(tile: FrontTileData, own: { cid?: number; pieceCID?: number }): void {
    tile.change(own);
    this.undo.push(() => tile.recoilChange());
  }

  private join(tile: FrontTileData, initiator?: FrontTileData): void {
    this.tiles.push(tile);
    tile.matchInitiator = initiator;
    if (!tile.isBomber) return;
    this.crossLines(tile);
    for (const blasted of this.hit(tile)) {
      if (!canBeBombed(blasted)) continue;
      this.putUnder(blasted, tile);
      if (!this.tiles.includes(blasted) && !this.drawn.includes(blasted)) this.join(blasted, tile);
    }
  }

  private putUnder(tile: FrontTileData, bomb: FrontTileData): void {
    if (tile.isUnder) return;
    tile.isUnder = bomb;
    this.undo.push(() => {
      tile.isUnder = undefined;
    });
  }

  /** Two line bombs that hit each other never point the same way: the later one is turned. */
  private crossLines(bomb: FrontTileData): void {
    for (const other of this.hit(bomb)) {
      const crossing = CROSSING[bomb.cid];
      if (!crossing || other.cid !== bomb.cid || !isFree(other)) continue;
      this.change(this.tiles.includes(other) ? bomb : other, { cid: crossing });
    }
  }

  private hit(special: FrontTileData): FrontTileData[] {
    return hitCells(special).flatMap((pos) => this.field.front(pos) ?? []);
  }
}

const hitCells = ({ pos, scheme }: FrontTileData): TilePos[] =>
  scheme.map(([col, row]) => shift(pos, { col, row }));
