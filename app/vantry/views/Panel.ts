// What opens over the menu: a desk with a close button, and a veil that keeps the menu from hearing taps.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';

export interface PanelForm {
  desk: string;
  /** The close button's frame, without its ending: also its name. */
  close: string;
  /** Where it stands. */
  x: number;
  y: number;
}

export abstract class Panel {
  protected readonly group: Phaser.GameObjects.Container;
  private readonly veil: Phaser.GameObjects.Rectangle;

  constructor(
    protected readonly state: State,
    { desk, close, x, y }: PanelForm,
    private readonly onClose: () => void,
  ) {
    this.veil = state.add.rectangle(0, 0, 1, 1, 0x0d0628, 0.6).setOrigin(0).setInteractive();
    const { scale } = state.page;
    state.place(this.veil, () => this.veil.setScale(scale.realWidth, scale.realHeight));
    const button = state.add.image(x, y, 'gameAssets', `${close}.png`);
    this.group = state.add.container(0, 0, [
      state.add.image(480, 270, desk).setInteractive(),
      tap(button, close, () => this.close(), { on: 'press', margin: 12 }),
    ]);
    state.scaleToFit(this.group);
    state.tweens.add({ targets: this.veil, alpha: { from: 0, to: 1 }, duration: 150 });
  }

  close(): void {
    this.veil.destroy();
    this.group.destroy();
    this.state.page.ignoreSecondTap();
    this.onClose();
  }

  protected picture(x: number, y: number, frame: string): Phaser.GameObjects.Image {
    return this.state.add.image(x, y, 'gameAssets', `${frame}.png`);
  }

  protected write(
    x: number,
    y: number,
    text: string,
    style: Phaser.Types.GameObjects.Text.TextStyle,
  ): Phaser.GameObjects.Text {
    return this.state.write(x, y, text, style).setOrigin(0.5);
  }
}
