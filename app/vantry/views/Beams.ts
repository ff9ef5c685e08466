// Two beams of light that swing over the stage from above.
import type Phaser from 'phaser';
import type { State } from '../../kit/state.ts';

/** Where a beam hangs: its share of the screen's width, and the point on its picture's top edge. */
const LEFT = { at: 0.2, hold: 20, swing: 40 };
const RIGHT = { at: 0.8, hold: 240, swing: -40 };
const ABOVE = 70;

export class Beams {
  private readonly beams: { beam: Phaser.GameObjects.Image; at: number }[];

  constructor(
    private readonly state: State,
    left: string,
    right: string,
  ) {
    this.beams = [this.hang(left, LEFT), this.hang(right, RIGHT)];
  }

  place(): void {
    const { realWidth, scaleRatio } = this.state.page.scale;
    for (const { beam, at } of this.beams) beam.setScale(scaleRatio).setPosition(at * realWidth, -ABOVE);
  }

  private hang(key: string, { at, hold, swing }: typeof LEFT) {
    const beam = this.state.add.image(0, 0, key);
    beam.setOrigin(hold / beam.width, 0);
    this.state.tweens.add({
      targets: beam,
      angle: swing,
      duration: 1000,
      ease: 'Sine.easeInOut',
      yoyo: true,
      repeat: -1,
    });
    return { beam, at };
  }
}
