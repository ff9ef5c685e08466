// The bank: a player who lacks the coins for new hearts gets some for watching a video.
import type Phaser from 'phaser';
import type { AdEvent } from '../../kit/outside/ads/ads.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { pop, pulse } from '../../kit/screen/motions.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { canPayByVideo, watchVideo } from '../services/ads.ts';
import { Lang } from '../texts/texts.ts';
import { UserData } from '../user-data.ts';
import { DARK, letters } from '../views/lettering.ts';
import { showView } from '../views/show-view.ts';
import { TopBar } from '../views/TopBar.ts';
import { Veil } from '../views/Veil.ts';

const COINS = 25;
/** Room for the words on the paper below the chest, in design pixels. */
const WORDS = { width: 352, height: 72 };
/** Milliseconds from one counted coin to the next. */
const COUNTS_EACH = 40;
/** Milliseconds until all coins are counted and the last one has rung. */
const BEFORE_THE_LEVEL = COINS * COUNTS_EACH + 500;

export class Bank extends State {
  private topBar!: TopBar;
  private words!: Phaser.GameObjects.Text;
  private backBtn!: Phaser.GameObjects.Image;
  private watchBtn!: Phaser.GameObjects.Container;

  create(): void {
    const { add } = this;
    const { bankTitle, bankWatch } = Lang.str;
    const leave = () => this.page.go('Menu');
    showView(this, 2);
    this.topBar = new TopBar(this, UserData.game, { back: leave, coins: () => {} });
    this.words = this.write(270, 576, '', letters(30, { color: DARK, wrap: WORDS.width })).setOrigin(0.5);
    this.watchBtn = add.container(384, 720, [
      add.image(0, 0, 'lvlBtn').setScale(1.1),
      fitWords(this.write(0, -6, bankWatch, letters(32)).setOrigin(0.5), { width: 140, height: 60 }),
    ]);
    tap(this.watchBtn.setSize(178, 94), 'bankWatch', () => void this.watch());
    this.backBtn = tap(add.image(156, 720, 'livesBackBtn'), 'livesBackBtn', leave);
    const panel = add.container(0, 0, [
      add.image(50, 190, 'bankDesk').setOrigin(0),
      fitWords(this.write(270, 246, bankTitle, letters(40)).setOrigin(0.5), { width: 330, height: 60 }),
      this.words,
      this.backBtn,
      this.watchBtn,
    ]);
    this.scaleToFit(panel);
    this.offer();
    new Veil(this, 'gmFade', 1).lift();
    // The next video is ready only a moment after the last one: offer it then.
    const hear = ({ kind, type }: AdEvent) =>
      kind === 'rewarded' && type === 'loaded' && !this.watchBtn.visible && this.offer();
    this.onLeave(this.page.ads.listen(hear));
  }

  /** Offers a video. When none is ready, points the player to new levels, whose chests hold coins, too. */
  private offer(): void {
    const canWatch = canPayByVideo(this.page);
    const { bankVideo, bankNone } = Lang.str;
    this.words.setFontSize(30).setText(canWatch ? bankVideo.replace('$', String(COINS)) : bankNone);
    fitWords(this.words, WORDS);
    this.watchBtn.setVisible(canWatch);
    this.backBtn.setX(canWatch ? 156 : 270);
    if (!canWatch) return;
    this.watchBtn.setInteractive();
    pop(this.watchBtn, { onEnd: () => pulse(this.watchBtn, { each: 500, peak: 1.05 }) });
  }

  /** Gives the coins for a video. With enough of them for new hearts, the player goes on with the level. */
  private async watch(): Promise<void> {
    this.watchBtn.disableInteractive();
    if (await watchVideo(this.page)) {
      UserData.incrementAnalyticsParam('bankAds');
      UserData.addCoins(COINS);
      // A video may pay only after the player has left.
      if (!this.isHere) return;
      this.page.sounds.play('audioUiReplen');
      this.topBar.countCoins(COINS, COUNTS_EACH);
      if (UserData.game.coins >= UserData.analytics.livesSpend) {
        void this.page.prepare('Game');
        this.later(BEFORE_THE_LEVEL, () => this.page.go('Game'));
        return;
      }
    }
    if (this.scene.isActive()) this.offer();
  }
}
