// The player's five hearts. When the last is lost, the board shrinks away, and the scarecrow offers new ones.
import { loseHeart, SCARECROW } from '../../rules/hearts.ts';
import { HEARTS } from '../../rules/progress.ts';
import { canPayByVideo, watchVideo } from '../../services/ads.ts';
import { report } from '../../services/reports.ts';
import { system } from '../../services/system.ts';
import { UserData } from '../../user-data.ts';
import { ScarecrowPanel } from '../../views/ScarecrowPanel.ts';
import type { LevelScreen } from './screen.ts';

export interface HeartsActs {
  /** Clears the board away for the scarecrow; `comeBack` brings it back. */
  shrinkAway: (onGone: () => void) => void;
  comeBack: () => void;
  showTips: () => void;
  leave: (state: 'Menu' | 'Bank') => void;
}

/** Milliseconds until the scarecrow comes: the farmer's verdict is still on the screen. */
const BEFORE_THE_PANEL = 2000;
const HEART_EACH = 200;

export class Hearts {
  /** How many hearts were lost in this level. */
  spent = 0;
  private panel: ScarecrowPanel | null = null;

  constructor(
    private readonly screen: LevelScreen,
    private readonly acts: HeartsActs,
  ) {}

  lose(): void {
    const { game } = UserData;
    UserData.incrementAnalyticsParam('livesSpend');
    this.spent += 1;
    const isOut = loseHeart(game);
    this.screen.topBar.showLives(game.lifes);
    UserData.saveData();
    if (!isOut) return;
    this.screen.block(true);
    this.screen.later(BEFORE_THE_PANEL, () => this.callScarecrow());
  }

  callScarecrow(): void {
    const { screen, acts } = this;
    const { page, texts, topBar } = screen;
    const price = UserData.analytics.livesSpend;
    const isAwaited = () => Boolean(topBar.scene) && screen.isPlayed;
    const coming = page.pictures.loadWithRetry(this, ['lives'], isAwaited);
    acts.shrinkAway(async () => {
      // While the panel's pictures are on their way, the back button can be tapped.
      screen.block(false);
      screen.showLoading(0);
      if (!(await coming)) return;
      screen.hideLoading();
      screen.block(true);
      this.panel = new ScarecrowPanel(screen, {
        title: [texts.livesTitle, texts.livesTitle2],
        back: texts.livesBack,
        // On VK's site only coins buy hearts.
        byVideo: canPayByVideo(page) && system.platform !== 'vkWeb' ? texts.livesAds : null,
        byCoins: `${texts.livesCoins} ${price} ${texts.livesCoins2}`.trim(),
        onReady: () => screen.block(false),
        goBack: () => this.goBack(),
        watch: () => void this.watch(),
        pay: () => this.pay(price),
        tapScarecrow: () => this.askScarecrow(),
      });
    });
  }

  private goBack(): void {
    const ads = canPayByVideo(this.screen.page) ? 'load' : 'unload';
    report('scarecrow', { back: { ads, coins: UserData.game.coins } });
    if (UserData.game.lifes === 0) UserData.rollback();
    this.acts.leave('Menu');
  }

  private async watch(): Promise<void> {
    report('scarecrow', { profit: 'ads' });
    report('monetization', { ads: 'lives' });
    const isPaid = await watchVideo(this.screen.page);
    // By now the player may have left, or come back: then the hearts go to the level on the screen.
    if (isPaid) this.screen.hearts.refill();
    else if (this.panel?.isHere) this.panel.offerCoins();
  }

  private pay(price: number): void {
    report('scarecrow', { profit: 'buy' });
    if (UserData.spendCoins(price)) {
      this.screen.topBar.countCoins(-price, 25);
      this.refill();
    } else {
      this.acts.leave('Bank');
    }
  }

  /** In his own puzzle, a tap on the scarecrow gives hearts for nothing. Then he guards the field there. */
  private askScarecrow(): void {
    const { puzzle, solution } = this.screen;
    if (puzzle !== SCARECROW) return;
    this.refill();
    this.screen.later(3500, () => solution.showScare?.());
  }

  /** Gives all hearts at once, but shows them one by one; then the panel goes, and the board comes back. */
  refill(): void {
    const { screen, acts, panel } = this;
    UserData.resume();
    if (!panel?.isHere) {
      // A video has paid late. The map shows the new hearts by itself.
      if (screen.isHere) screen.topBar.showLives(HEARTS);
      return;
    }
    panel.rest();
    for (let heart = 1; heart <= HEARTS; heart++) {
      screen.later(heart * HEART_EACH, () => screen.topBar.showLives(heart));
    }
    screen.later(1500, () => panel.leave(() => screen.page.pictures.free(this)));
    screen.later(2600, acts.comeBack);
    screen.later(3000, acts.showTips);
  }
}
