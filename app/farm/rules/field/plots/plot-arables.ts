// The grounds of the nine plots: each has a price until something is planted on it.
import { type Amount, exact } from '../../amount.ts';
import { Module } from '../../module.ts';
import { FarmPanel } from '../../popup/farm-panel.ts';

export interface Arable {
  /** True if the player has enough coins for this ground. */
  available: boolean;
  planted: boolean;
  price: Amount;
}

/** The seventh plot: opening it is a task of its own. */
const SEVENTH = 6;

export class PlotArables extends Module {
  readonly state = {
    ...this.game.saved.farm.plots.plotArables,
    /** True while the grounds show their prices and take taps. */
    active: true,
  };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'planting',
    hide: () => this.game.popup.popupPlantings.hidePlanting(),
  });

  get planted(): number {
    return this.state.arables.filter(({ planted }) => planted).length;
  }

  checkAvailable(): void {
    const coins = exact(this.game.ui.uiIndicators.state.coins);
    for (const arable of this.state.arables) arable.available = coins >= exact(arable.price);
    this.draw();
  }

  plantOnArable(plotNumber: number): void {
    const arable = this.state.arables[plotNumber]!;
    arable.planted = true;
    this.draw();
    if (plotNumber === SEVENTH) this.game.task.taskAims.eventDispatch('tutorial', 1);
    this.game.ui.uiIndicators.spendCoins(arable.price);
  }

  /** Called when the farm is sold. Without coins only the first plot is available: it costs nothing. */
  cleanArables(): void {
    for (const [plot, arable] of this.state.arables.entries()) {
      arable.planted = false;
      arable.available = plot === 0;
    }
  }

  enableAllArables(): void {
    this.state.active = true;
    this.draw();
  }

  disableAllArables(): void {
    this.state.active = false;
    this.draw();
  }

  actionShowPlanting(plotNumber: number): void {
    const { available, planted } = this.state.arables[plotNumber]!;
    if (!this.state.active || !available || planted) return;
    this.panel.open(() => this.game.popup.popupPlantings.showPlanting(plotNumber));
  }

  /** Closes the choice of plants once the player has chosen. */
  leavePlanting(): void {
    this.panel.close({ sound: null });
  }

  private draw(): void {
    this.game.stage.farm.plots.plotArables.updateData(this.state);
  }
}
