// Welcomes the player back: plots, kennel and countdowns catch up on the time away, and a panel shows the
// coins that wait on the plots.
import { type Amount, amountOf, exact, NOTHING } from '../amount.ts';
import { withShowAndHide } from '../module.ts';
import { HOUR, MINUTE } from '../time-display.ts';
import { doubleUp } from './count-up.ts';
import { FarmPanel } from './farm-panel.ts';
import { RewardedOffer } from './rewarded-offer.ts';

const WELCOME_AFTER = 15 * MINUTE;
const DOUBLED_ONCE_IN = 4 * HOUR;

export class PopupOfflines extends withShowAndHide('Offline', ({ popup }) => popup.popupOfflines) {
  readonly state = {
    ...this.game.saved.popup.popupOfflines,
    active: true,
    /** Coins that wait on all plots. */
    amountIncome: NOTHING as Amount,
    offlineTime: 0,
  };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'offline',
    above: ['Key'],
    hide: () => this.leave(),
  });
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromOffline',
    sound: 'offlineMultiply',
    showButton: (animated) => this.view.showMultiply(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => this.multiplyAmountIncome(),
    show: () => this.countUp(),
  });

  /** Call this before anything is drawn and before any countdown starts. */
  recountGameByOfflineTime(): void {
    const { bird, chest, farm, ports, social, task, ui, wheel } = this.game;
    const { offlineTimestamp } = this.state;
    // A clock that was set back counts as time away, too.
    const away = offlineTimestamp && Math.abs(ports.now() - offlineTimestamp);
    this.state.offlineTime = away;
    const remember = () => {
      this.state.offlineTimestamp = ports.now();
    };
    if (away) {
      bird.birdHouses.timerDecrease(away);
      chest.chestDesks.timerCommonDecrease(away);
      chest.chestDesks.timerGoldDecrease(away);
      farm.plots.plotWidgets.recountOfflineProfit(away);
      farm.kennel.recountOfflineProfit(away);
      social.socialRewards.decreaseTimeout(away);
      task.taskAims.decreaseTimeouts(away);
      task.taskMegas.decreaseTime(away);
      ui.uiClouds.decreaseTime(away);
      wheel.wheelRolls.timerDecrease(away);
      // At once: a farm that is left again within a second would count the time away twice.
      remember();
    }
    ports.timers.every('offlineTimestamp', 1000, remember);
  }

  /** Multiplies what the plots earn while the player is away, but not the kennel's income. */
  getOfflineMultiplier(): number {
    return this.state.offlineMultipliers.reduce((sum, value) => sum + value, 0) || 1;
  }

  openOffline(): void {
    const { complete } = this.game.tutorial.tutorialSteps.state;
    if (complete && this.state.offlineTime >= WELCOME_AFTER) this.panel.open(() => this.welcome());
  }

  actionContinue(): void {
    this.panel.close({ sound: 'offlineContinue' });
  }

  actionMultiply(): void {
    this.video.tap();
  }

  private welcome(): void {
    const { ports } = this.game;
    this.sumUp();
    ports.timers.every('offlineIncome', 1000, () => this.sumUp());
    if (ports.now() - this.state.multiplyTimestamp < DOUBLED_ONCE_IN) this.view.showContinue(false);
    else this.video.offer();
    this.showOffline();
  }

  private sumUp(): void {
    const { widgets } = this.game.farm.plots.plotWidgets.state;
    const waiting = widgets.reduce((sum, widget) => sum + (widget.plotType ? exact(widget.coins) : 0n), 0n);
    this.show(amountOf(waiting));
  }

  private show(income: Amount): void {
    this.state.amountIncome = income;
    this.view.updateOffline(this.state);
  }

  private multiplyAmountIncome(): void {
    const { farm, ports } = this.game;
    this.state.multiplyTimestamp = ports.now();
    farm.plots.plotWidgets.recountOfflineProfitAfterMultiply();
    ports.timers.stop('offlineIncome');
  }

  private countUp(): void {
    const { block, ports } = this.game;
    if (!this.state.active) return;
    block.showOverlapDelay(1000);
    this.view.hideMultiply();
    doubleUp(ports.timers, 'offlineDoubling', this.state.amountIncome, {
      show: (amount) => this.show(amount),
      end: () => this.view.showContinue(true),
    });
  }

  private leave(): void {
    const { timers } = this.game.ports;
    this.video.withdraw();
    timers.stop('offlineIncome');
    timers.stop('offlineDoubling');
    this.hideOffline();
  }
}
