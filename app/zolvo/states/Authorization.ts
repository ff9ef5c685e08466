// The sign-in through VK. No way leads here, and it never keeps anybody waiting.
import type Phaser from 'phaser';
import { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import { Settings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { letters } from '../views/lettering.ts';

export class Authorization extends State {
  private background!: Phaser.GameObjects.Image;
  private logo!: Phaser.GameObjects.Image;
  private signIn!: Phaser.GameObjects.Container;

  create(): void {
    const { authVkLogin, authVkNotNow } = textsOf(Settings.userLang);
    const goOn = () => this.page.go('Preloader');
    this.background = this.add.image(0, 0, 'preloaderBg');
    this.logo = this.add.image(0, 0, 'authLogo');
    this.signIn = this.add.container(0, 0, [
      tap(this.add.image(0, 30, 'authBtnVkLogin'), 'authBtnVkLogin', goOn),
      this.write(0, 28, authVkLogin, letters(16)).setOrigin(0.5),
      tap(this.write(0, 95, authVkNotNow, letters(16)).setOrigin(0.5), 'authVkNotNow', goOn),
    ]);
    this.gameResized();
    goOn();
  }

  override gameResized(): void {
    super.gameResized();
    const { realWidth, realHeight, scaleRatio } = this.page.scale;
    const middle = realWidth / 2;
    this.background.setPosition(middle, realHeight / 2).setScale(scaleRatio);
    this.logo.setPosition(middle, realHeight / 2 - 100);
    this.signIn.setPosition(middle, realHeight - 200);
  }
}
