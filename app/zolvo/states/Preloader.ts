// A gauge counts up until the menu's pictures are there.
import type Phaser from 'phaser';
import { State } from '../../kit/state.ts';
import { Settings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { letters } from '../views/lettering.ts';

export class Preloader extends State {
  private background!: Phaser.GameObjects.Image;
  private panel!: Phaser.GameObjects.Container;
  private progress!: Phaser.GameObjects.Text;

  create(): void {
    const { preloadLoading, preloadBottom } = textsOf(Settings.userLang);
    this.background = this.add.image(0, 0, 'preloaderBg');
    const plate = this.add.image(0, 0, 'preloaderLabel').setOrigin(0);
    this.progress = this.write(52, 55, '0', letters(16)).setOrigin(0.5);
    this.panel = this.add
      .container(0, 0, [
        plate,
        this.progress,
        this.write(190, 55, preloadLoading, letters(22)).setOrigin(0.5),
        this.write(148, 170, preloadBottom, letters(10)).setOrigin(0.5),
      ])
      .setSize(plate.width, plate.height);
    this.gameResized();
    this.page.go('MainMenu');
  }

  override waitsFor(percent: number): void {
    this.progress.setText(String(percent));
  }

  override gameResized(): void {
    super.gameResized();
    const { realWidth, realHeight, scaleRatioMax } = this.page.scale;
    this.background.setPosition(realWidth / 2, realHeight / 2).setScale(scaleRatioMax);
    this.panel.setPosition(realWidth / 2 - this.panel.width / 2, realHeight - 200);
  }
}
