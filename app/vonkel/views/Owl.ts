// The owl on its books, beside the title. It laughs at a right answer; a wrong one startles it, as does the clock.
import type Phaser from 'phaser';
import { pop, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';

/** Where the owl's feet stand. */
const PERCH = { x: 710, y: 143 };
const HOPS = { height: 18, each: 130 };
const STARTS = { height: 10, each: 70 };
/** How long the owl laughs or is startled, in milliseconds. */
const MOOD = 1100;

export class Owl {
  private readonly owl: Phaser.GameObjects.Image;
  private leaping?: Phaser.Tweens.Tween;
  private calmsDown?: Phaser.Time.TimerEvent;

  constructor(
    private readonly state: State,
    board: Phaser.GameObjects.Container,
  ) {
    this.owl = state.add.image(PERCH.x, PERCH.y, 'gameOwl', 'waits').setOrigin(0.5, 1);
    board.add(this.owl);
  }

  laughs(): void {
    this.feel('laughs');
    this.leap(HOPS, 3);
  }

  starts(): void {
    this.feel('starts');
    this.leap(STARTS, 1);
    shake(this.owl, { by: 5, times: 4 });
  }

  private feel(mood: 'laughs' | 'starts'): void {
    this.owl.setFrame(mood);
    pop(this.owl, { from: 0.9, peak: 1.12 });
    this.calmsDown?.remove();
    this.calmsDown = this.state.time.delayedCall(MOOD, () => this.owl.setFrame('waits'));
  }

  private leap({ height, each }: typeof HOPS, times: number): void {
    const { owl, state } = this;
    this.leaping?.stop();
    owl.setY(PERCH.y);
    this.leaping = state.tweens.add({
      targets: owl,
      y: PERCH.y - height,
      duration: each,
      ease: 'Quad.easeOut',
      yoyo: true,
      repeat: times - 1,
    });
  }
}
