// The field of a level on its ground: floor, tiles, and all that moves over them.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { FieldData } from '../../rules/field/field-data.ts';
import type { FrontTileData } from '../../rules/field/front-tile.ts';
import { ALL_CELLS, isSame, type TilePos } from '../../rules/field/places.ts';
import { mobileMode } from '../../session.ts';
import { Aims } from './Aims.ts';
import { Floor } from './Floor.ts';
import { Links } from './Links.ts';
import { Splinters } from './Splinters.ts';
import { GROUND, levelSize, WHOLE } from './size.ts';
import { Tile } from './Tile.ts';
import { type Fall, type Leg, placeAt, timetable } from './timetable.ts';

/** The distance from cell to cell, in pixels. */
export const PITCH = mobileMode ? 51 : 54;

/** How fast tiles fall, in pixels a second: while the level is played, and once it has ended. */
const SPEED = { played: 600, ended: 1000 };

export class Field {
  readonly root: Phaser.GameObjects.Container;
  readonly ground: Phaser.GameObjects.Image;
  /** The board's origin is the middle of the first cell. */
  readonly board: Phaser.GameObjects.Container;
  readonly floor: Floor;
  readonly links: Links;
  readonly aims: Aims;
  readonly splinters: Splinters;
  private readonly layer: Phaser.GameObjects.Container;
  private readonly tiles = new Map<FrontTileData, Tile>();
  private falls: { legs: Map<Tile, Leg[]>; time: number; speed: number } | undefined;

  constructor(
    private readonly state: State,
    readonly data: FieldData,
    /** How bright the ground is in the evening; undefined by day. */
    evening: number | undefined,
  ) {
    const { add } = state;
    this.ground = add.image(0, 0, 'fieldBg_02');
    if (evening) this.ground.setTint(grey(evening));
    this.floor = new Floor(state, (pos) => data.back(pos), PITCH, evening !== undefined);
    this.links = new Links(state, PITCH);
    this.layer = add.container(0, 0);
    this.aims = new Aims(state, PITCH);
    this.splinters = new Splinters(state);
    const parts = [this.floor, this.links, { root: this.layer }, this.aims, this.splinters];
    this.board = add.container(
      0,
      0,
      parts.map(({ root }) => root),
    );
    this.root = add.container(0, 0, [this.ground, this.board]);
    this.centre();
    for (const tile of data.tiles) this.create(tile);
    state.place(this.root, () => this.stand());
  }

  /** The tiles that the player sees now. The rules may already be further on. */
  get shown(): Iterable<Tile> {
    return this.tiles.values();
  }

  tileOf(data: FrontTileData): Tile | undefined {
    return this.tiles.get(data);
  }

  tileAt(cell: TilePos): Tile | undefined {
    for (const tile of this.tiles.values()) if (isSame(tile.cell, cell)) return tile;
    return undefined;
  }

  create(data: FrontTileData, cell = data.pos): Tile {
    const tile = new Tile(this.state, data, this.layer);
    this.tiles.set(data, tile);
    this.lay(tile, cell);
    return tile;
  }

  remove(tile: Tile): void {
    this.tiles.delete(tile.data);
    tile.destroy();
  }

  /** Puts a tile onto a cell at once. */
  lay(tile: Tile, cell: TilePos): void {
    tile.cell = cell;
    this.show(tile, cell);
  }

  /** Draws a tile at a place that may lie between cells. New pieces fade in over the field's upper edge. */
  private show(tile: Tile, { col, row }: TilePos): void {
    tile.put(col * PITCH, row * PITCH);
    tile.picture.setAlpha(Math.min(1, Math.max(0, 1 + row)));
  }

  /** Shows what the chain being drawn has made of the tiles. */
  follow(): void {
    for (const tile of this.tiles.values()) {
      if (!isSame(tile.cell, tile.data.pos)) this.lay(tile, tile.data.pos);
      tile.refresh();
    }
  }

  dim(isDimmed: (tile: Tile) => boolean): void {
    for (const tile of this.tiles.values()) tile.dim(isDimmed(tile));
  }

  /** Lets tiles fall. All start together, but a tile waits until the next cell on its way is free. */
  fall(falls: readonly Fall<Tile>[], hasEnded: boolean): void {
    const legs = timetable(falls);
    this.falls = { legs, time: 0, speed: hasEnded ? SPEED.ended : SPEED.played };
    for (const [tile, road] of legs) tile.cell = road.at(-1)!.to;
  }

  get isFalling(): boolean {
    return this.falls !== undefined;
  }

  update(ms: number): void {
    if (this.falls) this.moveFalling(this.falls, ms);
    for (const tile of this.tiles.values()) tile.update(ms);
    this.links.update(ms);
    this.aims.update(ms);
  }

  /** Where a cell's middle is, in pixels of the window. */
  spotOf({ col, row }: TilePos): { x: number; y: number } {
    const { x, y } = this.board.getWorldTransformMatrix().transformPoint(col * PITCH, row * PITCH);
    return { x, y };
  }

  get scale(): number {
    return this.root.scale;
  }

  private moveFalling(falls: NonNullable<typeof this.falls>, ms: number): void {
    falls.time += (ms * falls.speed) / 1000 / PITCH;
    for (const [tile, road] of falls.legs) {
      this.show(tile, placeAt(road, falls.time));
      if (road.at(-1)!.end > falls.time) continue;
      falls.legs.delete(tile);
      tile.wobble('landed');
    }
    if (falls.legs.size === 0) this.falls = undefined;
  }

  /** Puts the middle of the level's cells in the middle of the ground. */
  private centre(): void {
    const cells = ALL_CELLS.filter((pos) => this.floor.isCell(pos));
    const middle = (places: number[]) => ((Math.min(...places) + Math.max(...places)) / 2) * PITCH;
    this.board.setPosition(-middle(cells.map(({ col }) => col)), -middle(cells.map(({ row }) => row)));
  }

  private stand(): void {
    const { realWidth, realHeight } = this.state.page.scale;
    const scale = levelSize(this.state.page.scale);
    this.root.setPosition(realWidth / 2, realHeight / 2).setScale(scale);
    this.ground.setScale(Math.max(1, realWidth / scale / GROUND.width, realHeight / scale / GROUND.height));
  }
}

const grey = (brightness: number): number => Math.round(255 * brightness) * 0x010101;

/** Turns a point of the ground's whole picture into one seen from the picture's middle. */
export const onGround = (x: number, y: number): { x: number; y: number } => ({
  x: x - WHOLE.width / 2,
  y: y - WHOLE.height / 2,
});
