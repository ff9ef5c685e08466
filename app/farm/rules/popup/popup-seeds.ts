// Shows what the player's seeds add to all profits, in percent.
import { amountOf, exact } from '../amount.ts';
import { withShowAndHide } from '../module.ts';

const BONUS_AT_FIRST = 2;

export class PopupSeeds extends withShowAndHide('Seed', ({ popup }) => popup.popupSeeds) {
  /** `bonus`: percent for one seed. `total`: percent for all seeds. */
  readonly state = { ...this.game.saved.popup.popupSeeds, active: true };

  open(): void {
    this.recountTotal();
    this.showSeed();
  }

  recountTotal(): void {
    const seeds = exact(this.game.ui.uiIndicators.state.seeds);
    this.state.total = amountOf(seeds * BigInt(this.state.bonus));
    this.view.updateSeed(this.state);
  }

  increaseBonusByValue(value: number): void {
    this.state.bonus += value;
    this.recountTotal();
  }

  /** Called when the farm is sold: the seeds stay, but `bonus` begins anew. */
  cleanSeeds(): void {
    this.state.bonus = BONUS_AT_FIRST;
    this.recountTotal();
  }
}
