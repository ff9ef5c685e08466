// The loading screen: a gauge counts up until the menu's pictures are there.
import type Phaser from 'phaser';
import { State } from '../../kit/screen/state.ts';
import { Settings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { letters } from '../views/lettering.ts';

export class Preloader extends State {
  private progress!: Phaser.GameObjects.Text;

  create(): void {
    const { preloadLoading, preloadBottom } = textsOf(Settings.userLang);
    const { scale } = this.page;
    const background = this.add.image(0, 0, 'preloaderBg');
    const plate = this.add.image(0, 0, 'preloaderLabel').setOrigin(0);
    this.progress = this.write(52, 55, '0', letters(16)).setOrigin(0.5);
    const panel = this.add.container(0, 0, [
      plate,
      this.progress,
      this.write(190, 55, preloadLoading, letters(22)).setOrigin(0.5),
      this.write(148, 170, preloadBottom, letters(10)).setOrigin(0.5),
    ]);
    this.place(background, () =>
      background.setPosition(scale.realWidth / 2, scale.realHeight / 2).setScale(scale.scaleRatioMax),
    );
    this.place(panel, () => panel.setPosition((scale.realWidth - plate.width) / 2, scale.realHeight - 200));
    this.page.go('MainMenu');
  }

  override showLoading(percent: number): void {
    this.progress.setText(String(percent));
  }
}
