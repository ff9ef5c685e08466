// The hub's home screen: top bar, a chest to win, and the games.
import type Phaser from 'phaser';
import { settings } from '../../kit/outside/settings.ts';
import { film } from '../../kit/screen/film.ts';
import { tap } from '../../kit/screen/tap.ts';
import { app } from '../app.ts';
import { CATALOGUE, type GameCard } from '../catalogue.ts';
import { startLevelState } from '../rules/levels.ts';
import { campaignDigit, catalogueAddress } from '../rules/outside-catalogue.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { showBackground } from '../views/background.ts';
import { dimCard, showCard } from '../views/catalogue.ts';
import { openEnergyOffer } from '../views/energy-popup.ts';
import { OR } from '../views/lettering.ts';
import { LOCKED } from '../views/tints.ts';
import { HubState } from './HubState.ts';

/** After more taps than this in one page load, the menu's chest no longer shows. */
const CHEST_TAPS = 5;
/** The player is asked for a rating when `currentPlay` reaches this: once for each device. */
const RATING_LAUNCH = 5;

export class MainMenu extends HubState {
  protected readonly firstEnergy = save.ENERGY.inMenu;
  caseMain!: Phaser.GameObjects.Sprite;
  private panel!: Phaser.GameObjects.Container;
  /** How much of the tapped game has loaded, written on its card. */
  private progress!: Phaser.GameObjects.Text;
  private tapped: Phaser.GameObjects.Container | null = null;

  create(): void {
    if (app.isReady('rewarded')) GlobalSettings.rewardedVideoLoaded = true;
    if (app.isReady('interstitial')) GlobalSettings.interstitialLoaded = true;
    Object.assign(GlobalSettings, { stateSunduk: '', roundCase: 0, roundCases: 0 });

    showBackground(this, 'bg_menu');
    this.panel = this.add.container();
    this.hang(this.panel);
    this.showTopBar(this.panel, () => this.giveEnergy2());
    this.showChest();
    GlobalSettings.ab = save.abGroup(() => this.drawGroup());
    this.showExtras();
    for (const card of CATALOGUE) {
      const shown = showCard(this, card, GlobalSettings.userLang, () => this.play(card, shown));
      this.panel.add(shown);
    }
    this.tapped = null;
    this.progress = this.write(270, 215, '', OR).setOrigin(0.5);
    this.panel.add(this.progress);
    // The quiz loads ahead, since most players go on with it.
    void this.page.prepare(startLevelState(save.count('currentRound')));
  }

  override showLoading(percent: number): void {
    this.progress.setText(`${percent}%`);
    if (this.tapped) this.progress.setPosition(this.tapped.x, this.tapped.y);
  }

  /** If a game can't load, its card can be tapped again. For chests opened by a video, loading goes on. */
  override onLoadFailed(): boolean {
    if (!this.tapped) return false;
    this.progress.setText('');
    dimCard(this.tapped, false);
    this.tapped = null;
    return true;
  }

  /** Every video watched on the menu leads to the chests, the one from the energy popup too. */
  override takeReward(service: string): void {
    app.appMetricaReportEvent(service, { rewardvideo: 'RewardMain' });
    this.page.go('Sunduk');
  }

  private showChest(): void {
    this.caseMain = film(this, 430, 50, 'caseMain', { to: 44 }).setOrigin(0).setScale(0.44).setTint(LOCKED);
    this.caseMain.setVisible(GlobalSettings.menuCase <= CHEST_TAPS);
    this.panel.add(this.caseMain);
    const priceUpdateTimer = this.time.addEvent({
      delay: 100,
      loop: true,
      callback: () => {
        if (!GlobalSettings.rewardedVideoLoaded) return;
        priceUpdateTimer.remove();
        this.caseMain.clearTint();
        tap(this.caseMain, 'caseMain', () => {
          GlobalSettings.menuCase += 1;
          void this.watchVideo(this.caseMain);
        });
      },
    });
  }

  private drawGroup(): 0 | 1 {
    const group = Math.random() < 0.5 ? 0 : 1;
    app.appMetricaReportEvent('Ab', { Test: group });
    return group;
  }

  /**
   * Shows Russian players a button to the community and, when it is due, one to an outside catalogue.
   * Without the catalogue's button, a badge shows instead.
   */
  private showExtras(): void {
    const russian = GlobalSettings.userLang === 'ru';
    const { community, gamesPortal: portal } = settings.links;
    if (russian && community) {
      const button = this.add.image(50, 100, 'socBtn');
      this.panel.add(tap(button, 'socBtn', () => this.page.shell.openSystemBrowser(community)));
    }
    const digit = campaignDigit(
      GlobalSettings.ab,
      save.count('currentPlay'),
      GlobalSettings.interstitialLoaded,
    );
    if (russian && portal.address && digit) {
      const button = this.add.image(10, 150, 'yndBtn').setOrigin(0);
      const open = () => {
        this.page.shell.openInAppBrowser(catalogueAddress(portal, digit));
        app.appMetricaReportEvent(`OpenYandexGames${digit}`);
        this.input.resetPointers();
      };
      this.panel.add(tap(button, 'yndBtn', open));
    } else {
      this.panel.add(this.add.image(60, 190, this.worded('10_ru', '10_en')).setOrigin(0).setScale(0.8));
    }
  }

  private play(card: GameCard, shown: Phaser.GameObjects.Container): void {
    this.tapped = shown;
    dimCard(shown, true);
    this.plusPlay();
    this.open(card);
  }

  private plusPlay(): void {
    const launches = save.count('currentPlay') + 1;
    save.keep('currentPlay', launches);
    if (launches !== RATING_LAUNCH) return;
    app.appMetricaReportEvent('Activationoff');
    if (this.page.shell.canRate) this.page.shell.showRating();
  }

  private giveEnergy2(): void {
    if (!(this.energy >= 0)) return;
    openEnergyOffer(this, this.texts, {
      darkens: true,
      heading: this.texts.needEnergy,
      x: 225,
      noAdsY: 170,
      get: () => this.showVideo(),
      close: () => this.page.go('MainMenu'),
    });
  }
}
