// The enemy beside the board, who throws jaws at it.
import type Phaser from 'phaser';
import { pulse } from '../../../kit/screen/motions.ts';
import type { State } from '../../../kit/screen/state.ts';
import { frameOf, LOOKS } from '../looks.ts';
import { type Field, onGround } from './Field.ts';
import type { Tile } from './Tile.ts';

const SEAT = onGround(1212, 510);
/** The swing that the enemy sits on, seen from `SEAT`. */
const SWING = { x: -2, y: -16 };
const FLIES = 600;

export class Enemy {
  private readonly picture: Phaser.GameObjects.Image;

  constructor(
    private readonly state: State,
    field: Field,
  ) {
    this.picture = state.add.image(SEAT.x, SEAT.y, 'ui01', 'enemy');
    const swing = state.add.image(SEAT.x + SWING.x, SEAT.y + SWING.y, 'ui01', 'swing');
    field.root.add([swing, this.picture]);
  }

  /** Throws a blocker at a tile. Returns the milliseconds until it lands. */
  throw({ cid, hp }: { cid: number; hp: number }, { board }: Field, tile: Tile): number {
    const { state, picture } = this;
    const scale = LOOKS[cid]!.scale!;
    const thrown = state.add
      .image(SEAT.x - board.x, SEAT.y - board.y, 'tiles01', frameOf(cid, hp))
      .setScale(scale);
    board.add(thrown);
    pulse(picture, { peak: 1.2, each: 150, beats: 1 });
    const { x, y } = tile.place;
    state.tweens.add({ targets: thrown, x, y, duration: FLIES, ease: 'Quad.easeOut' });
    state.tweens.add({
      targets: thrown,
      scale: 2 * scale,
      duration: FLIES / 2,
      ease: 'Cubic.easeOut',
      yoyo: true,
      onComplete: () => thrown.destroy(),
    });
    return FLIES;
  }
}
