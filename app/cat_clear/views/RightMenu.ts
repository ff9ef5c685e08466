// The menu at the right edge: open before a round and while it is paused, otherwise out of sight.
import type Phaser from 'phaser';
import { shake, takeNoTaps } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { LangData } from '../texts.ts';
import { write } from './lettering.ts';
import { type HitArea, spot } from './spot.ts';

export interface MenuActs {
  shop: () => void;
  missions: () => void;
  ratings: () => void;
  back: () => void;
  sound: () => void;
  resume: () => void;
}

const PLACES = { start: 668, rest: 678, away: 970 };
const SLIDE = { duration: 200, ease: 'Bounce.easeOut' };
const wide = (y: number): HitArea => [68, y, 180, 67];

export class RightMenu {
  private readonly group: Phaser.GameObjects.Container;
  private readonly missOk: Phaser.GameObjects.Image;
  private readonly btnSoundMute: Phaser.GameObjects.Image;
  private readonly btnMenu: Phaser.GameObjects.Image;
  private readonly wayBack: Phaser.GameObjects.Text;
  private hearAgain = () => {};

  constructor(
    private readonly state: State,
    lang: LangData,
    isRussian: boolean,
    acts: MenuActs,
  ) {
    const picture = (x: number, y: number, key: string) => state.add.image(x, y, key).setOrigin(0);
    this.missOk = picture(220, 130, 'missOk').setVisible(false);
    this.btnSoundMute = picture(85, 462, 'soundMuteBtn').setVisible(false);
    this.btnMenu = tap(picture(0, 182, 'menuButtonMask').setVisible(false), 'btnMenu', acts.resume);
    this.wayBack = write(state, 159, 375, lang.OPTIONS_BTN, 28);
    const [size, top] = isRussian ? [21, 272] : [28, 268];
    this.group = state.add.container(PLACES.start, 0, [
      // The panel itself lets no tap through.
      picture(0, 0, 'rightMenu').setInteractive(),
      this.btnMenu,
      spot(state, wide(47), 'btnShop', acts.shop),
      spot(state, wide(152), 'btnMissions', acts.missions),
      spot(state, wide(257), 'btnLeaderboards', acts.ratings),
      spot(state, wide(364), 'btnOptions', acts.back),
      write(state, 159, 58, lang.SHOP_BTN, 28),
      write(state, 159, 163, lang.MISSIONS_BTN, 28),
      write(state, 159, top, lang.RATINGS_BTN, size),
      this.wayBack,
      this.missOk,
      spot(state, [88, 463, 66, 66], 'btnTwitter', acts.sound),
      this.btnSoundMute,
    ]);
  }

  /** Marks the missions button: a mission has been met and can be claimed. */
  set hasMission(has: boolean) {
    this.missOk.setVisible(has);
  }

  set isMute(is: boolean) {
    this.btnSoundMute.setVisible(is);
  }

  /** Shakes the words of the way back, which can't be gone now: their button is a part of the panel's picture. */
  refuse(): void {
    shake(this.wayBack);
  }

  /** Opens the menu over a paused round, with the tab that resumes it. */
  rest(onEnd: () => void): void {
    this.btnMenu.setVisible(true);
    this.group.setVisible(true);
    this.slide(PLACES.rest, () => {
      this.hearAgain();
      onEnd();
    });
  }

  /** Closes the menu, which takes no taps from the first moment on. */
  leave(onEnd: () => void): void {
    this.hearAgain = takeNoTaps(this.group);
    this.slide(PLACES.away, () => {
      this.group.setVisible(false);
      onEnd();
    });
  }

  private slide(x: number, onComplete: () => void): void {
    this.state.tweens.add({ targets: this.group, x, ...SLIDE, onComplete });
  }
}
