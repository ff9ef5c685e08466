// The kennel collects what the farm would earn while the player is away, up to a time set by its level.
import { amountOf, exact, NOTHING } from '../amount.ts';
import { withIconShowAndHide } from '../module.ts';
import { KennelLevelTable } from '../tables/kennel.ts';

export class Kennel extends withIconShowAndHide(({ farm }) => farm.kennel) {
  /** `availableOfflineTime`: what is left of `time`. It is full again once the player takes the income. */
  readonly state = { ...this.game.saved.farm.kennel };

  get topmost(): boolean {
    return this.state.level >= KennelLevelTable.length - 1;
  }

  /** Gives the kennel the values of its level. Until the tutorial first does so, it collects nothing. */
  activateKennel(): void {
    Object.assign(this.state, KennelLevelTable[this.state.level]);
    this.renewWindow();
  }

  levelUp(): void {
    this.state.level += 1;
    this.activateKennel();
  }

  recountOfflineProfit(away: number): void {
    const seconds = Math.floor(Math.min(this.state.availableOfflineTime, away) / 1000);
    const profit = exact(this.game.ui.uiIndicators.state.profitPerSec);
    this.state.income = amountOf(exact(this.state.income) + profit * BigInt(seconds));
    this.state.availableOfflineTime -= 1000 * seconds;
    if (this.state.income.long !== '0') this.view.fill();
  }

  recountOfflineProfitAfterMultiply(): void {
    this.state.income = amountOf(2n * exact(this.state.income));
  }

  collectIncome(): void {
    const { income } = this.state;
    this.cleanKennel();
    this.game.ui.uiIndicators.addCoins(income);
  }

  cleanKennel(): void {
    this.view.empty();
    this.state.income = NOTHING;
    this.renewWindow();
  }

  actionOpenKennel(): void {
    const { popup } = this.game;
    if (popup.popupHarvests.state.active || popup.popupUpgrades.state.active) return;
    if (this.state.income.long === '0') popup.popupKennelsUps.open();
    else popup.popupKennels.open();
  }

  private renewWindow(): void {
    this.state.availableOfflineTime = this.state.time;
  }
}
