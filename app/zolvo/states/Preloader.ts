// The loading screen: a gauge counts up until the menu's pictures are there.
import type Phaser from 'phaser';
import { State } from '../../kit/screen/state.ts';
import { Settings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { letters } from '../views/lettering.ts';

/** Ticks of the gauge that `preloaderLabel` shows. */
const TICKS = 24;

export class Preloader extends State {
  private progress!: Phaser.GameObjects.Text;
  private ticks!: Phaser.GameObjects.Image[];

  create(): void {
    const { preloadLoading, preloadBottom } = textsOf(Settings.userLang);
    const { scale } = this.page;
    const background = this.add.image(0, 0, 'preloaderBg');
    const plate = this.add.image(0, 0, 'preloaderLabel').setOrigin(0);
    this.ticks = Array.from({ length: TICKS }, (_, i) =>
      this.add.image(52, 55, 'preloaderTick').setAngle((360 / TICKS) * i),
    );
    this.progress = this.write(52, 55, '', letters(16)).setOrigin(0.5);
    const panel = this.add.container(0, 0, [
      plate,
      ...this.ticks,
      this.progress,
      this.write(190, 55, preloadLoading, letters(22)).setOrigin(0.5),
      this.write(148, 170, preloadBottom, letters(10)).setOrigin(0.5),
    ]);
    this.place(background, () =>
      background.setPosition(scale.realWidth / 2, scale.realHeight / 2).setScale(scale.scaleRatioMax),
    );
    this.place(panel, () => panel.setPosition((scale.realWidth - plate.width) / 2, scale.realHeight - 200));
    this.showLoading(0);
    this.page.go('MainMenu');
  }

  override showLoading(percent: number): void {
    this.progress.setText(String(percent));
    this.ticks.forEach((tick, i) => {
      tick.setVisible(i < (percent / 100) * TICKS);
    });
  }
}
