// Where popups show: one at a time drops in from above, and flies out again.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

const SLIDE = { duration: 1000, ease: 'Bounce.easeOut' };

export interface PopupPlace {
  /** In design pixels. */
  width: number;
  /** How far above the middle of the screen its upper edge comes to rest, in canvas pixels. */
  above?: number;
}

export class PopupLayer {
  isOpen = false;
  private readonly panel: Phaser.GameObjects.Container;
  private popup: Required<PopupPlace> = { width: 0, above: 0 };

  constructor(readonly state: State) {
    this.panel = state.add.container();
    state.place(this.panel, () => this.fit());
  }

  open(parts: Phaser.GameObjects.GameObject[], { width, above = 0 }: PopupPlace): void {
    this.popup = { width, above };
    this.isOpen = true;
    this.panel.removeAll(true);
    this.panel.add(parts);
    this.fit();
  }

  /** Fits the popup to the screen, wherever it is on its way. */
  private fit(): void {
    const { scaleRatio, realWidth, realHeight } = this.state.page.scale;
    const { width, above } = this.popup;
    this.panel.setScale(scaleRatio).setX((realWidth - width * scaleRatio) / 2);
    // On a screen with few pixels it would rest above the upper edge.
    if (this.isOpen) this.slideTo(Math.max(0, realHeight / 2 - above));
  }

  leave(): void {
    this.isOpen = false;
    for (const part of this.panel.list) part.disableInteractive();
    this.slideTo(-this.state.page.scale.realHeight / 2 - this.popup.above, () => this.panel.removeAll(true));
  }

  private slideTo(y: number, onComplete?: () => void): void {
    this.state.tweens.killTweensOf(this.panel);
    this.state.tweens.add({ targets: this.panel, y, ...SLIDE, onComplete });
  }
}
