// The floor under the tiles: squares in their bamboo frame, blocks, frost and walls.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { Mark } from '../../rules/field/actions.ts';
import type { BackTileData } from '../../rules/field/back-tile.ts';
import { ALL_CELLS, ALL_SIDES, COLS, SIDES, type Side, type TilePos } from '../../rules/field/places.ts';
import { frameOf, LOOKS } from '../looks.ts';
import { outlineOf } from './outline.ts';

/** The `cid` of a hole: a place without a cell. */
const HOLE = 8;
const WALL_TURN: Record<Side, number> = { top: 180, right: 90, bottom: 0, left: 90 };
const WALL_SCALE = 0.9;

type Picture = Phaser.GameObjects.Image;

export class Floor {
  readonly root: Phaser.GameObjects.Container;
  private readonly frost = new Map<string, Picture>();
  private readonly walls = new Map<string, Picture>();

  constructor(
    private readonly state: State,
    private readonly cellAt: (pos: TilePos) => BackTileData | undefined,
    private readonly pitch: number,
    isNight: boolean,
  ) {
    this.root = state.add.container(0, 0);
    const isCell = (pos: TilePos) => this.isCell(pos);
    for (const pos of ALL_CELLS.filter(isCell)) {
      const isLight = (pos.row * COLS + pos.col) % 2 === 0;
      this.add(pos, 'ui01', isLight ? 'kletka2' : 'kletka').setDisplaySize(pitch, pitch);
    }
    for (const { kind, x, y, angle } of outlineOf(isCell, pitch)) {
      const picture = state.add.image(x, y, 'ui01', isNight ? `${kind}_night` : kind).setAngle(angle);
      this.root.add(picture.setScale(pitch / 54));
    }
    for (const pos of ALL_CELLS.filter(isCell)) this.fill(cellAt(pos)!);
  }

  isCell(pos: TilePos): boolean {
    const cell = this.cellAt(pos);
    return cell !== undefined && cell.cid !== HOLE;
  }

  /** Shows damage to a cell's frost or to one of its walls. */
  show(mark: Mark): void {
    const pictures = mark.on === 'wall' ? this.walls : this.frost;
    const key = keyOf(mark.pos, mark.on === 'wall' ? mark.side : undefined);
    if (mark.hp > 0) {
      pictures.get(key)?.setFrame(frameOf(mark.cid, mark.hp));
      return;
    }
    pictures.get(key)?.destroy();
    pictures.delete(key);
  }

  private fill(cell: BackTileData): void {
    const { pos, cid, substrate } = cell;
    const look = LOOKS[cid];
    if (look) {
      const block = this.add(pos, 'tiles01', look.goal);
      block.setScale((this.pitch / block.width) * look.scale!).setY(block.y + look.shift![1]);
    }
    if (substrate) {
      const frost = this.add(pos, 'tiles01', frameOf(substrate.cid, substrate.hp));
      this.frost.set(keyOf(pos), frost.setScale((LOOKS[substrate.cid]!.scale! * this.pitch) / 54));
    }
    for (const side of ALL_SIDES) this.build(cell, side);
  }

  private build(cell: BackTileData, side: Side): void {
    const wall = cell.getWall(side);
    if (!wall) return;
    const { step } = SIDES[side];
    const edge = this.pitch / 2 + 0.5;
    const picture = this.add(cell.pos, 'tiles01', frameOf(wall.cid, wall.hp));
    picture
      .setPosition(picture.x + step.col * edge, picture.y + step.row * edge)
      .setAngle(WALL_TURN[side])
      .setScale(WALL_SCALE * (LOOKS[wall.cid]!.scale ?? 1));
    this.walls.set(keyOf(cell.pos, side), picture);
  }

  private add({ col, row }: TilePos, key: string, frame: string): Picture {
    const picture = this.state.add.image(col * this.pitch, row * this.pitch, key, frame);
    this.root.add(picture);
    return picture;
  }
}

const keyOf = ({ col, row }: TilePos, side = ''): string => `${col}.${row}${side}`;
