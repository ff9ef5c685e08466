// The sign-in through VK. Nothing in the game opens this screen, and it goes on to the next one at once.
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { Settings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { letters } from '../views/lettering.ts';

export class Authorization extends State {
  create(): void {
    const { authVkLogin, authVkNotNow } = textsOf(Settings.userLang);
    const { scale } = this.page;
    const openPreloader = () => this.page.go('Preloader');
    const background = this.add.image(0, 0, 'preloaderBg');
    const logo = this.add.image(0, 0, 'authLogo');
    const signIn = this.add.container(0, 0, [
      tap(this.add.image(0, 30, 'authBtnVkLogin'), 'authBtnVkLogin', openPreloader),
      this.write(0, 28, authVkLogin, letters(16)).setOrigin(0.5),
      tap(this.write(0, 95, authVkNotNow, letters(16)).setOrigin(0.5), 'authVkNotNow', openPreloader),
    ]);
    this.place(background, () =>
      background.setPosition(scale.realWidth / 2, scale.realHeight / 2).setScale(scale.scaleRatio),
    );
    this.place(logo, () => logo.setPosition(scale.realWidth / 2, scale.realHeight / 2 - 100));
    this.place(signIn, () => signIn.setPosition(scale.realWidth / 2, scale.realHeight - 200));
    openPreloader();
  }
}
