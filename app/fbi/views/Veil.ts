// A veil over the whole screen: a dark one dims what lies below, a clear one only keeps taps away.
import Phaser from 'phaser';
import { darkenBeside } from '../../kit/screen/beside.ts';
import type { State } from '../../kit/screen/state.ts';

/** Default of `lift`, in milliseconds: a new screen is in full light before it takes taps. */
const DAWN = 200;

export class Veil extends Phaser.GameObjects.Rectangle {
  constructor(
    private readonly screen: State,
    name: string,
    darkness = 0,
  ) {
    super(screen, 0, 0, 1, 1, 0x000000, darkness);
    this.setOrigin(0).setName(name).setInteractive();
    screen.add.existing(this);
    darkenBeside(this);
    screen.place(this, () => {
      const { realWidth, realHeight } = screen.page.scale;
      this.setScale(realWidth, realHeight);
    });
  }

  fade(darkness: number, duration: number, onEnd: () => void = () => {}): void {
    this.screen.tweens.killTweensOf(this);
    const dim = { fillAlpha: darkness, duration, ease: 'Sine.easeIn', onComplete: onEnd };
    this.screen.tweens.add({ targets: this, ...dim });
  }

  /** Fades away for good. What lies below can be tapped at once. */
  lift(duration = DAWN, onEnd: () => void = () => {}): void {
    this.disableInteractive().fade(0, duration, () => {
      this.destroy();
      onEnd();
    });
  }
}
