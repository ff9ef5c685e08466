// The sun beside the board: its ring fills with each collected piece, and a full ring gives a converter.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { onGround } from './Field.ts';

const SEAT = onGround(1210, 420);
const SCALE = 0.85;

export class ChargeRing {
  readonly root: Phaser.GameObjects.Container;
  private readonly firstHalf: Phaser.GameObjects.Image;
  private readonly secondHalf: Phaser.GameObjects.Image;

  constructor(state: State) {
    const { add } = state;
    this.firstHalf = add.image(0, 0, 'ui01', 'fillSolar').setOrigin(1, 0.5);
    this.secondHalf = add.image(0, 0, 'ui01', 'fillSolar').setOrigin(1, 0.5).setVisible(false);
    this.root = add
      .container(SEAT.x, SEAT.y, [
        add.image(0, -3, 'ui01', 'iconSolar'),
        add.image(0, 0, 'ui01', 'backSolarR').setOrigin(0, 0.5),
        this.firstHalf,
        add.image(0, 0, 'ui01', 'backSolarL').setOrigin(1, 0.5),
        this.secondHalf,
      ])
      .setScale(SCALE);
  }

  /** `share`: how full the ring is, from 0 to 1. */
  updateSolarFill(share: number): void {
    const angle = 360 * Math.min(1, share);
    this.firstHalf.setAngle(Math.min(180, angle));
    this.secondHalf.setVisible(angle >= 180).setAngle(angle);
  }
}
