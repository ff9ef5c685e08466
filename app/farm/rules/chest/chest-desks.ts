// The two chests. The common one opens for a video once a day, for a key or for coins; the golden one is free
// every three days, and opens for gems in between.
import { type Amount, amountOf, exact, NOTHING } from '../amount.ts';
import { countDown, leftAfter, SECOND, timeLeft } from '../countdown.ts';
import { Module } from '../module.ts';
import { type ChestType, DIAMONDS_PRICE, FIRST_COINS_PRICE, FREE_AGAIN } from '../tables/chests.ts';
import { DAY, toDisplayTimeShortDH } from '../time-display.ts';

/** Prices of the next chests, and the keys that the player has. */
export interface ChestPrices {
  coinsEnable: boolean;
  coinsPrice: Amount;
  diamondsPrice: number;
  keys: number;
}

export class ChestDesks extends Module {
  readonly state = {
    /** `coinsBuy`: how many common chests were ever bought for coins. */
    ...this.game.saved.chest.chestDesks,
    active: true,
    coinsEnable: true,
    coinsPrice: NOTHING as Amount,
    diamondsPrice: DIAMONDS_PRICE,
  };

  /** Whether a video was ready when the chests were last drawn. */
  private drawnWithVideo = false;

  private get view() {
    return this.game.stage.chest.chestDesks;
  }

  get prices(): ChestPrices {
    const { coinsEnable, coinsPrice, diamondsPrice, keys } = this.state;
    return { coinsEnable, coinsPrice, diamondsPrice, keys };
  }

  init(): void {
    const { timers } = this.game.ports;
    const watch = { over: () => this.refresh(), second: () => this.drawTimes() };
    countDown(timers, 'commonChest', this.state, 'timerCommon', watch);
    countDown(timers, 'goldChest', this.state, 'timerGold', watch);
    timers.every('chestVideo', SECOND, () => this.watchVideo());
  }

  show(): void {
    this.recountCoinsPrice();
    this.state.active = true;
    this.drawnWithVideo = this.game.ads.isRewardedLoaded();
    this.view.show(this.state, this.drawnWithVideo);
    this.drawTimes();
  }

  hide(): void {
    this.state.active = false;
    this.view.hide();
  }

  timerCommonDecrease(milliseconds: number): void {
    this.state.timerCommon = leftAfter(this.state.timerCommon, milliseconds);
  }

  timerGoldDecrease(milliseconds: number): void {
    this.state.timerGold = leftAfter(this.state.timerGold, milliseconds);
  }

  keysIncrease(): void {
    this.keysAdd(1);
  }

  keysAdd(keys: number): void {
    this.state.keys += keys;
  }

  /** Opens a chest in the cheapest way that the player has; without any, nothing happens. */
  openChest(type: ChestType): void {
    if (type === 'common') this.openCommon();
    else this.openGold();
  }

  /** Leads back to the chests from the card that was drawn. */
  closeChest(): void {
    const { chest, ui } = this.game;
    chest.chestCloses.hide();
    chest.chestOpens.hide();
    this.show();
    ui.uiUnits.iconShow();
    ui.uiCloses.iconShow();
  }

  actionTapGet(type: ChestType): void {
    this.openChest(type);
  }

  actionTapInfo(type: ChestType): void {
    this.game.chest.chestHints.open(type);
  }

  private openCommon(): void {
    const { ads, ui } = this.game;
    const { coinsEnable, coinsPrice, keys, timerCommon } = this.state;
    if (!timerCommon && ads.isRewardedLoaded()) {
      this.launchVideo();
    } else if (keys) {
      this.openWithKey();
    } else if (coinsEnable) {
      ui.uiIndicators.spendCoins(coinsPrice);
      this.state.coinsBuy += 1;
      this.recountCoinsPrice();
      this.reveal('common');
    }
  }

  private openGold(): void {
    const { uiIndicators } = this.game.ui;
    if (!this.state.timerGold) {
      this.state.timerGold = FREE_AGAIN.gold;
      this.reveal('gold');
    } else if (uiIndicators.state.diamonds >= this.state.diamondsPrice) {
      uiIndicators.spendDiamonds(this.state.diamondsPrice);
      this.reveal('gold');
    }
  }

  private launchVideo(): void {
    const { ads, block, native } = this.game;
    block.showOverlapDelay(3000);
    ads.launchRewarded(() => this.launchAdsCallback());
    native.reportMetricaEvent('ads', { rewarded: 'openFromChest' });
  }

  /** The video brings a key, which opens the chest at once if the player still looks at it. */
  private launchAdsCallback(): void {
    this.state.timerCommon = FREE_AGAIN.common;
    this.keysIncrease();
    this.game.ports.whenSeen(() => this.state.active && this.openWithKey());
  }

  private openWithKey(): void {
    this.state.keys -= 1;
    this.reveal('common');
  }

  private reveal(type: ChestType): void {
    const { audio, chest, ui, vibro } = this.game;
    // The video may have ended while the player read the odds.
    if (chest.chestHints.state.active) chest.chestHints.close();
    ui.uiCloses.iconHide();
    ui.uiUnits.iconHide();
    this.hide();
    chest.chestOpens.show(type);
    audio.playSound('chestTap');
    vibro.vibrate('medium');
  }

  private recountCoinsPrice(): void {
    const price = FIRST_COINS_PRICE << BigInt(this.state.coinsBuy);
    this.state.coinsPrice = amountOf(price);
    this.state.coinsEnable = exact(this.game.ui.uiIndicators.state.coins) >= price;
  }

  /** Draws the chests anew when a price has changed. */
  private refresh(): void {
    if (!this.state.active) return;
    this.hide();
    this.show();
  }

  /** Redraws the chests when a video comes or goes: else a button for a video would take a key or coins. */
  private watchVideo(): void {
    if (!this.state.timerCommon && this.game.ads.isRewardedLoaded() !== this.drawnWithVideo) this.refresh();
  }

  private drawTimes(): void {
    const { timerCommon, timerGold } = this.state;
    const gold = timerGold > DAY ? toDisplayTimeShortDH(timerGold) : timeLeft(timerGold);
    this.view.updateTime({ common: timeLeft(timerCommon), gold });
  }
}
