// "Need more energy?": a panel that slides in and offers a video.
import type Phaser from 'phaser';
import type { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import type { HubTexts } from '../texts.ts';
import { COUNTER, HEADING, NOTE } from './lettering.ts';

const SLIDE = { duration: 1000, ease: 'Bounce.easeOut' };
const WIDTH = 417 * 1.2;

export interface EnergyPopupActs {
  /** Shows a video, or tells that there is none. */
  get: () => boolean;
  close: () => void;
}

export class EnergyPopup {
  private readonly panel: Phaser.GameObjects.Container;

  constructor(
    private readonly state: State,
    texts: HubTexts,
    acts: EnergyPopupActs,
  ) {
    // The panel takes taps, so that none goes through to what lies beneath.
    const form = state.add.image(0, 0, 'energyForm').setOrigin(0).setScale(1.2).setInteractive();
    const offer = state.write(225, 185, texts.watchVideo, NOTE);
    const getButton = tap(state.add.image(170, 245, 'getBtn').setOrigin(0), 'getBtn', () => {
      if (acts.get()) this.leave();
      else offer.setText(texts.noAds).setY(170);
    });
    const close = tap(state.add.image(450, 15, 'closeBtn').setOrigin(0), 'closeBtn', acts.close, {
      on: 'press',
      margin: 12,
    });
    const caption = state
      .write(getButton.x + getButton.width / 2, 248, texts.getFree, COUNTER)
      .setOrigin(0.5, 0);
    const heading = state.write(150, 18, texts.needEnergy, HEADING);
    this.panel = state.add.container(0, 0, [form, getButton, close, caption, heading, offer]);
    this.place();
  }

  /** Slides to the middle of the screen, from wherever it is. */
  place(): void {
    const { scaleRatio, realWidth, realHeight } = this.state.page.scale;
    this.panel.setScale(scaleRatio).setX(realWidth / 2 - (WIDTH * scaleRatio) / 2);
    this.slideTo(realHeight / 2);
  }

  private leave(): void {
    for (const part of this.panel.list) part.disableInteractive();
    this.slideTo(-this.state.page.scale.realHeight / 2, () => this.panel.destroy());
  }

  private slideTo(y: number, onComplete?: () => void): void {
    this.state.tweens.killTweensOf(this.panel);
    this.state.tweens.add({ targets: this.panel, y, ...SLIDE, onComplete });
  }
}
