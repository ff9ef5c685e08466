// Fills the holes that a match has left: tiles fall or slide past obstacles, new pieces come in from above.
import type { LevelData } from '../level/level-data.ts';
import { type FieldData, MIN_MATCHED_PIECES } from './field-data.ts';
import { FrontTileData } from './front-tile.ts';
import { ALL_CELLS, COLS, type Direction, isSame, ROWS, shift, stepOf, type TilePos } from './places.ts';

const MOST_TRIES = 100;

const UP_LEFT = 1;
const UP = 2;
const UP_RIGHT = 3;

const FROM_BELOW: readonly TilePos[] = Array.from({ length: COLS * ROWS }, (_, i) => ({
  col: COLS - 1 - (i % COLS),
  row: ROWS - 1 - Math.floor(i / COLS),
}));

const towards = (from: TilePos, code: Direction): TilePos => shift(from, stepOf(code));
const above = (pos: TilePos): TilePos => towards(pos, UP);
const below = (pos: TilePos): TilePos => towards(pos, 8);

/** True for a place above the field, where new pieces come in. */
const isEntrance = ({ col, row }: TilePos): boolean => row < 0 && col >= 0 && col < COLS;

export class Filler {
  constructor(
    private readonly field: FieldData,
    private readonly level: LevelData,
  ) {}

  fill(): void {
    for (const pos of ALL_CELLS) this.field.back(pos)!.isInDeadlock = false;
    while (this.sweep());
    if (!this.field.isThereAnyGroups()) this.recolour();
  }

  /** For when no colour has enough pieces: deals the new ones again or, if that fails, recolours three. */
  private recolour(): void {
    const { field, level } = this;
    const { newPieces } = field.actionsStack;
    const fresh = field.freePieces.filter((tile) => newPieces.has(tile));
    for (let tries = 0; tries < MOST_TRIES && !field.isThereAnyGroups(); tries += 1) {
      for (const tile of fresh) tile.ownData = { cid: level.getRndPieceCID() };
    }
    if (field.isThereAnyGroups()) return;
    const tiles = field.freePieces.slice(0, MIN_MATCHED_PIECES);
    const cid = level.getRndPieceCID();
    for (const tile of tiles) tile.ownData = { cid };
    field.actionsStack.addAction({ actionType: 'recolour', tiles });
  }

  /** Fills holes from the bottom up. Returns whether another sweep may fill more. */
  private sweep(): boolean {
    let hasOpenCell = false;
    let hasChanged = false;
    for (const pos of FROM_BELOW) {
      const cell = this.field.back(pos)!;
      if (!this.isHole(pos)) continue;
      const wasInDeadlock = cell.isInDeadlock;
      const came = this.applyTo(pos);
      hasOpenCell ||= !came && !cell.isInDeadlock;
      hasChanged ||= came !== undefined || cell.isInDeadlock !== wasInDeadlock;
    }
    return hasOpenCell && hasChanged;
  }

  private isHole(pos: TilePos): boolean {
    return this.field.back(pos)?.canHaveFrontTile === true && !this.field.front(pos);
  }

  /** Brings a tile into an empty cell, if one can come now. */
  private applyTo(target: TilePos): FrontTileData | undefined {
    const cell = this.field.back(target)!;
    cell.isInDeadlock = this.isInDeadlock(target);
    if (cell.isInDeadlock || this.isOpenBelow(target)) return undefined;
    const passed = [target];
    for (let pos = above(target); !this.field.isWallBetween(pos, below(pos)); pos = above(pos)) {
      if (isEntrance(pos)) return this.createNewFront(pos, target);
      if (this.field.isPlaceBlocked(pos)) break;
      const tile = this.field.front(pos);
      if (tile) return this.take(tile, target);
      passed.push(pos);
    }
    return this.slide(passed);
  }

  /** True when the cell below is a hole, too: it is filled first, through this one. */
  private isOpenBelow(pos: TilePos): boolean {
    return this.isHole(below(pos)) && !this.field.isWallBetween(pos, below(pos));
  }

  /** True when none of the three cells above can ever send a tile. */
  private isInDeadlock(pos: TilePos): boolean {
    return ([UP_LEFT, UP, UP_RIGHT] as const).every((code) => {
      const from = towards(pos, code);
      if (this.field.isPassBlocked(pos, code)) return true;
      return !isEntrance(from) && (this.field.isPlaceBlocked(from) || this.field.back(from)!.isInDeadlock);
    });
  }

  /** When no tile can fall straight down, lets one slide into the target or into a cell above it. */
  private slide([target, ...over]: readonly TilePos[]): FrontTileData | undefined {
    for (const via of [target!, ...over.reverse()]) {
      for (const code of [UP_LEFT, UP_RIGHT] as const) {
        const came = this.tryToTake(target!, via, code);
        if (came) return came;
      }
    }
    return undefined;
  }

  private tryToTake(target: TilePos, via: TilePos, code: Direction): FrontTileData | undefined {
    const from = towards(via, code);
    if (this.field.isPassBlocked(via, code) || this.canFallStraight(from)) return undefined;
    if (isEntrance(from)) {
      const tile = this.createNewFront(from, via);
      if (!isSame(via, target)) this.field.setDropFrontTile(tile, target);
      return tile;
    }
    const tile = this.field.front(from);
    if (!tile || this.field.isPlaceBlocked(from)) return undefined;
    if (!isSame(via, target)) this.field.setDropFrontTile(tile, via);
    return this.take(tile, target, from);
  }

  /** True when a tile at `from` can fall straight down: then it falls, and doesn't slide. */
  private canFallStraight(from: TilePos): boolean {
    for (let pos = below(from); !this.field.isPlaceBlocked(pos); pos = below(pos)) {
      if (this.field.isWallBetween(above(pos), pos)) return false;
      if (!this.field.front(pos)) return true;
    }
    return false;
  }

  /** Moves a tile into the target, then fills the cell that it left. */
  private take(tile: FrontTileData, target: TilePos, left: TilePos = tile.pos): FrontTileData {
    this.field.setDropFrontTile(tile, target);
    this.applyTo(left);
    return tile;
  }

  private createNewFront(start: TilePos, to: TilePos): FrontTileData {
    const tile = new FrontTileData({ cid: this.level.getRndPieceCID() }, to);
    this.field.put(tile, to);
    this.field.actionsStack.addCreateFrontTileAction(tile, start, to);
    return tile;
  }
}
