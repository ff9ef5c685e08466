// The first screen: the studio's sign, then the title, with a start button once the island has loaded.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { waitToRetry } from '../../kit/outside/fetch.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { comicDue, TITLE } from '../assets.ts';
import { opensWithAd, platform } from '../editions.ts';
import { player } from '../player.ts';
import { languageGame, mobileMode, texts } from '../session.ts';
import { applySoundSettings } from '../sound-settings.ts';
import { lettering } from '../views/lettering.ts';

const FADES = { studio: 1200, button: 300 };
/** The least scale of the title's picture on a screen of the design's size. It always covers the screen. */
const SHARE = 0.8;

export class Preloader extends State {
  private progress: Phaser.GameObjects.Text | undefined;

  create(): void {
    applySoundSettings(this.page);
    const studio = this.add.image(0, 0, 'sprite_LogoTrelk').setAlpha(0);
    this.place(studio, () =>
      studio.setPosition(this.page.scale.realWidth / 2, this.page.scale.realHeight / 2),
    );
    const title = this.page.pictures.loadWithRetry('Preloader', [TITLE, 'start']);
    const island = title.then(() => this.fetchIsland());
    this.tweens.add({
      targets: studio,
      alpha: 1,
      duration: FADES.studio,
      onComplete: () => void title.then(() => this.showTitle(studio, island)),
    });
  }

  override showLoading(percent: number): void {
    if (percent < 100) this.progress?.setText(`${percent}%`);
  }

  private showTitle(studio: Phaser.GameObjects.Image, island: Promise<void>): void {
    studio.destroy();
    player.recordStepLearning(false);
    if (opensWithAd.title) void this.page.showAd('interstitial');
    if (platform === 'MOB') attempt(async () => (await import('../phone-edition.ts')).greet(this.page));
    const title = this.add.image(0, 0, 'sprite_Zastavka');
    const progress = this.write(0, 0, texts.loading, lettering('title', 24)).setOrigin(0.5);
    this.progress = progress;
    this.place(title, () => {
      const { realWidth, realHeight, scaleRatio } = this.page.scale;
      const covers = Math.max(realWidth / title.width, realHeight / title.height);
      title.setPosition(realWidth / 2, realHeight / 2).setScale(Math.max(SHARE * scaleRatio, covers));
      progress.setPosition(realWidth / 2, realHeight * 0.93);
    });
    void island.then(() => {
      this.progress = undefined;
      progress.destroy();
      player.recordStepLearning(false);
      attempt(this.page.network.begin);
      this.offerStart(title);
    });
  }

  /** Loads the island, and tries again for as long as there is no connection. */
  private async fetchIsland(): Promise<void> {
    player.recordStepLearning(false);
    while (!(await this.page.prepare('Island', (percent) => this.showLoading(percent)))) await waitToRetry();
    await this.page.reloadIfOutdated();
  }

  /** Shows the start button. A tap on the title beside it starts, too. */
  private offerStart(title: Phaser.GameObjects.Image): void {
    const frame = languageGame === 'ru' ? 'btnPlayGame' : 'btnPlayGame_EN';
    const button = this.add.image(0, 0, 'ui01', frame).setAlpha(0);
    this.place(button, () => {
      const { realWidth, realHeight, scaleRatio } = this.page.scale;
      button.setPosition(realWidth / 2, (realHeight * 7) / 8).setScale(mobileMode ? 1.25 * scaleRatio : 1);
    });
    const start = () => {
      player.recordStepLearning(false);
      this.page.go('Island');
    };
    this.tweens.add({
      targets: button,
      alpha: 1,
      duration: FADES.button,
      onComplete: () => {
        tap(title, 'title', start, { pressed: 1 });
        tap(button, 'btnPlayGame', () => {
          this.page.sounds.play('click');
          start();
          if (opensWithAd.island) void this.page.showAd('interstitial');
        });
        void this.page.pictures.load('Island', comicDue());
      },
    });
  }
}
