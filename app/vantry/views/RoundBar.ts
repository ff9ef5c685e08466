// The top bar of a round: home, sound, the countdown and the three lifelines.
import type Phaser from 'phaser';
import { pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { LIFELINES, type Lifeline } from '../rules/lifelines.ts';
import { setEnabled } from './enabled.ts';

export interface BarTaps {
  home(): void;
  sound(): void;
  lifeline(lifeline: Lifeline): void;
}

interface Button {
  image: Phaser.GameObjects.Image;
  /** Pulses in place of the image, so that a finger on the image doesn't disturb the pulse. */
  holder: Phaser.GameObjects.Container;
}

const BUTTONS: Record<Lifeline, { key: string; x: number }> = {
  audience: { key: 'btnAudience', x: 726 },
  call: { key: 'btnCall', x: 818 },
  fifty: { key: 'btnFifty', x: 910 },
};
const BEAT = { each: 200, beats: 2 };
const Y = 38;
const MARGIN = { margin: 6 };

export class RoundBar {
  private readonly countdown: Phaser.GameObjects.Image;
  private readonly btnHome: Phaser.GameObjects.Image;
  private readonly btnSound: Phaser.GameObjects.Image;
  private readonly lifelines: Record<Lifeline, Button>;

  constructor(state: State, bar: Phaser.GameObjects.Container, taps: BarTaps) {
    this.btnHome = state.add.image(38, Y, 'gameAssets', 'btnHome.png');
    this.btnSound = state.add.image(104, Y, 'btnSound', '0');
    this.countdown = state.add.image(618, Y, 'countdown', 'countdown0000');
    const lifeline = (name: Lifeline): Button => {
      const { key, x } = BUTTONS[name];
      const image = tap(state.add.image(0, 0, key, '0'), key, () => taps.lifeline(name), MARGIN);
      return { image, holder: state.add.container(x, Y, image) };
    };
    this.lifelines = { audience: lifeline('audience'), call: lifeline('call'), fifty: lifeline('fifty') };
    bar.add([
      tap(this.btnHome, 'btnHome', taps.home, MARGIN),
      tap(this.btnSound, 'btnSound', taps.sound, MARGIN),
      this.countdown,
      ...Object.values(this.lifelines).map(({ holder }) => holder),
    ]);
    this.setEnabled(false);
  }

  showSound(on: boolean): void {
    this.btnSound.setFrame(on ? '0' : '1');
  }

  showTime(frame: number): void {
    this.countdown.setFrame(`countdown${String(frame).padStart(4, '0')}`);
  }

  showLifeline(lifeline: Lifeline, available: boolean): void {
    this.lifelines[lifeline].image.setFrame(available ? '0' : '1');
  }

  pulse(lifeline: Lifeline): void {
    pulse(this.lifelines[lifeline].holder, BEAT);
  }

  setEnabled(on: boolean): void {
    setEnabled(on, this.btnHome);
    for (const lifeline of LIFELINES) setEnabled(on, this.lifelines[lifeline].image);
  }
}
