// The wheel of fortune turns three times for videos; each attempt comes back after eight hours. When none is
// left, it turns for gems.
import { oneOf } from '../../../kit/rules/chance.ts';
import { countDown, SECOND, timeLeft } from '../countdown.ts';
import { withShowAndHide } from '../module.ts';
import { PLOTS } from '../plots.ts';
import { RewardedOffer } from '../popup/rewarded-offer.ts';
import { PRIZES, type Prize, SPIN_PRICE } from '../tables/wheel.ts';
import { HOUR, MINUTE } from '../time-display.ts';

const MOST_ATTEMPTS = 3;
const NEXT_ATTEMPT = 8 * HOUR;
/** What each spin adds to the jackpot. No prize pays it out. */
const JACKPOT_STEP = 2;

export class WheelRolls extends withShowAndHide('', ({ wheel }) => wheel.wheelRolls) {
  /** `currentPrize`: drawn, but not paid yet. */
  readonly state = { ...this.game.saved.wheel.wheelRolls, active: true };
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromWheelRolls',
    sound: 'wheelButtonTap',
    block: 1000,
    showButton: (animated) => this.view.showButton(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => {
      this.changeAttempts(-1);
      this.state.timer ||= NEXT_ATTEMPT;
      this.drawPrize();
    },
    show: () => this.spinRoll(),
  });

  init(): void {
    countDown(this.game.ports.timers, 'wheel', this.state, 'timer', {
      over: () => {
        this.changeAttempts(1);
        if (this.state.attempts < MOST_ATTEMPTS) this.state.timer = NEXT_ATTEMPT;
      },
      second: () => this.drawTime(),
    });
    // The page may have been left while the wheel turned.
    this.payUnseen();
  }

  timerDecrease(milliseconds: number): void {
    if (this.state.attempts === MOST_ATTEMPTS) return;
    this.changeAttempts(Math.floor(milliseconds / NEXT_ATTEMPT));
    // If the rest of the time away ends the countdown, one more attempt is back within a second.
    const left = Math.max(this.state.timer - (milliseconds % NEXT_ATTEMPT), SECOND);
    this.state.timer = this.state.attempts === MOST_ATTEMPTS ? 0 : left;
    this.drawTime();
  }

  open(): void {
    const { attempts, jackpot } = this.state;
    if (attempts) this.video.offer();
    else this.view.showButtonD(this.canPay);
    this.view.updateAttempts(attempts);
    this.view.updateJackpot(jackpot);
    this.show();
  }

  close(): void {
    this.video.withdraw();
    this.hide();
  }

  actionTapAds(): void {
    this.video.tap();
  }

  actionTapDiamond(): void {
    if (!this.canPay || this.state.currentPrize) return;
    this.game.ui.uiIndicators.spendDiamonds(SPIN_PRICE);
    this.drawPrize();
    this.spinRoll();
  }

  actionSpinIsOver(): void {
    const { audio, block, ports } = this.game;
    audio.playSound('wheelPrize');
    this.takePrize();
    ports.timers.after(1000, () => {
      block.hideOverlap();
      if (!this.state.active) return;
      this.close();
      this.open();
    });
  }

  private get canPay(): boolean {
    return this.game.ui.uiIndicators.state.diamonds >= SPIN_PRICE;
  }

  private drawPrize(): void {
    this.state.currentPrize = oneOf(this.game.ports.random, PRIZES);
    this.state.jackpot += JACKPOT_STEP;
  }

  private spinRoll(): void {
    const { active, currentPrize, jackpot } = this.state;
    if (active && currentPrize) {
      this.game.block.showOverlap();
      this.view.hideButtons();
      this.view.updateJackpot(jackpot);
      this.view.spinRoll(currentPrize);
    } else {
      // The player left the wheel before the video ended.
      this.payUnseen();
    }
  }

  private takePrize(): void {
    if (this.state.currentPrize) this.prizes[this.state.currentPrize]();
    this.state.currentPrize = null;
  }

  private readonly prizes: Readonly<Record<Prize, () => void>> = {
    time: () => this.game.farm.plots.plotWidgets.rewindTime(15 * MINUTE),
    key: () => this.game.chest.chestDesks.keysAdd(1),
    diamond: () => this.game.ui.uiIndicators.addDiamonds(5),
    coin: () => this.game.ui.uiIndicators.multiplyCoinsByFloatFactor(2),
    moretime: () => this.game.farm.plots.plotWidgets.rewindTime(30 * MINUTE),
  };

  /** Pays `currentPrize` without turning the wheel. The prize flies in once nothing lies over the farm. */
  private payUnseen(): void {
    const { audio, popup, ports } = this.game;
    const { currentPrize } = this.state;
    if (!currentPrize) return;
    this.takePrize();
    ports.timers.every('wheelPrize', SECOND, () => {
      if (!popup.isFarmSeen) return;
      ports.timers.stop('wheelPrize');
      audio.playSound('wheelPrize');
      this.arrivals[currentPrize]();
    });
  }

  private readonly arrivals: Readonly<Record<Prize, () => void>> = {
    time: () => this.burstOverPlots(),
    key: () => this.game.picker.keyPickers.launch(),
    diamond: () => this.game.picker.diamondPickers.launchDiamondPickerForLevelBar(),
    coin: () => this.game.picker.coinPickers.launchCoinPickerForLevelBar(),
    moretime: () => this.burstOverPlots(),
  };

  private burstOverPlots(): void {
    const { plotArables, plotStars } = this.game.farm.plots;
    for (const plot of PLOTS) if (plotArables.state.arables[plot]!.planted) plotStars.blowUp(plot);
  }

  private changeAttempts(by: number): void {
    this.state.attempts = Math.min(Math.max(this.state.attempts + by, 0), MOST_ATTEMPTS);
    this.view.updateAttempts(this.state.attempts);
  }

  private drawTime(): void {
    this.view.updateTime(timeLeft(this.state.timer));
  }
}
