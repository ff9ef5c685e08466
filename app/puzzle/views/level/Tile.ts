// A tile as the player sees it now. The rules may already be further on.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { FrontTileData } from '../../rules/field/front-tile.ts';
import type { TilePos } from '../../rules/field/places.ts';
import { frameRate } from '../../session.ts';
import { frameOf, LOOKS } from '../looks.ts';
import { type Swing, shapeAt } from './wobble.ts';

/** The longer side of a tile's picture in pixels, before its own scale. */
const SIZE = 45;
const DIMMED = 0.2;
const GOING = { ms: 450, grows: 0.3 };
const FRAME_MS = 33;

export class Tile {
  readonly picture: Phaser.GameObjects.Image;
  /** The blocker on the tile: jaws or ice. */
  cover: { cid: number; hp: number; picture: Phaser.GameObjects.Image } | undefined;
  /** The hit points that the player sees; only obstacles have some. */
  hp: number | undefined;
  /** The cell where the tile lies, or to which it is falling. */
  cell: TilePos;
  private x = 0;
  private y = 0;
  private fits = 1;
  private swing: { kind: Swing; time: number } | undefined;
  private isChosen = false;
  private leaves: { time: number; onGone: () => void } | undefined;
  private ran = 0;

  constructor(
    state: State,
    readonly data: FrontTileData,
    private readonly layer: Phaser.GameObjects.Container,
  ) {
    this.cell = data.pos;
    this.hp = data.hp;
    this.picture = state.add.image(0, 0, 'tiles01');
    layer.add(this.picture);
    if (data.blocker) this.setCover(state, data.blocker);
    this.refresh();
  }

  put(x: number, y: number): void {
    this.x = x;
    this.y = y;
    this.picture.setPosition(x, y);
    this.cover?.picture.setPosition(x, y);
  }

  get place(): { x: number; y: number } {
    return { x: this.x, y: this.y };
  }

  /** Draws the tile with its present colour and hit points. */
  refresh(): void {
    const { cid, cdData } = this.data;
    const isSpecial = cdData.type === 'spec';
    const frame = frameOf(cid, isSpecial ? this.data.getPieceCID() : (this.hp ?? 1));
    this.picture.setFrame(this.isChosen && cdData.type === 'piece' ? `${frame}2` : frame);
    this.fits = (SIZE / Math.max(this.picture.width, this.picture.height)) * (LOOKS[cid]!.scale ?? 1);
    if (!this.leaves) this.picture.setScale(this.fits);
  }

  choose(isChosen: boolean): void {
    if (isChosen === this.isChosen) return;
    this.isChosen = isChosen;
    this.refresh();
    this.wobble(isChosen ? 'chosen' : 'landed');
  }

  wobble(kind: Swing): void {
    this.swing = { kind, time: 0 };
  }

  /** Darkens a tile that can't join the chain. Converters always stay bright. */
  dim(isDimmed: boolean): void {
    const alpha = isDimmed && !this.data.isConverter ? DIMMED : 1;
    this.picture.setAlpha(alpha);
    this.cover?.picture.setAlpha(alpha);
  }

  setCover(state: State, { cid, hp }: { cid: number; hp: number }): void {
    const picture = state.add.image(this.x, this.y, 'tiles01', frameOf(cid, hp)).setScale(LOOKS[cid]!.scale!);
    this.layer.add(picture);
    this.cover = { cid, hp, picture };
  }

  dropCover(): void {
    this.cover?.picture.destroy();
    this.cover = undefined;
  }

  /** Lets the tile grow and fade away, then calls `onGone`. */
  leave(onGone: () => void): void {
    this.dim(false);
    this.leaves = { time: 0, onGone };
  }

  update(ms: number): void {
    if (this.leaves) this.fade(this.leaves, ms);
    else if (this.swing) this.sway(this.swing, ms);
    const { runs } = LOOKS[this.data.cid]!;
    if (!runs || this.hp !== 0) return;
    this.ran += ms;
    this.picture.setFrame(runs[Math.floor(this.ran / FRAME_MS) % runs.length]!);
  }

  destroy(): void {
    this.dropCover();
    this.picture.destroy();
  }

  private fade(leaves: NonNullable<typeof this.leaves>, ms: number): void {
    leaves.time += ms;
    const share = Math.min(1, leaves.time / GOING.ms);
    const eased = 1 - (1 - share) ** 2;
    this.picture.setAlpha(1 - eased).setScale(this.fits * (1 + GOING.grows * eased));
    if (share === 1) leaves.onGone();
  }

  private sway(swing: NonNullable<typeof this.swing>, ms: number): void {
    swing.time += ms;
    const shape = shapeAt(swing.kind, swing.time, frameRate.animationGameOff);
    if (!shape) this.swing = undefined;
    const [x, y] = shape ?? [1, 1];
    this.picture.setScale(this.fits * x, this.fits * y);
  }
}
