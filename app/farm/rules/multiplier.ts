// The profit of a plot's cycle: its base profit times all lasting and passing multipliers.
import { exact } from './amount.ts';
import { Module } from './module.ts';
import { nine } from './plots.ts';

const product = (factors: readonly number[]): bigint =>
  factors.reduce((all, factor) => all * BigInt(factor), 1n);

export class Multiplier extends Module {
  readonly state = { ...this.game.saved.multiplier };

  addBlanketMultiplier(value: number): void {
    this.state.blanketMultipliers.push(value);
  }

  addCommonMultiplier(value: number): void {
    this.state.commonMultipliers.push(value);
  }

  addWidgetMultiplier(plotNumber: number, value: number): void {
    this.state.widgetsMultipliers[plotNumber]!.push(value);
  }

  /** Blanket multipliers add up; all others multiply each other. */
  getBlanketMultiplier(): number {
    return this.state.blanketMultipliers.reduce((sum, value) => sum + value, 0);
  }

  cleanCommonAndWidgetsMultipliers(): void {
    this.state.commonMultipliers = [];
    this.state.widgetsMultipliers = nine(() => []);
  }

  /** Returns 0 for a bare plot. `forceRain` counts the rain's factor even when it doesn't rain. */
  calculateProfitForWidget(plotNumber: number, forceRain = false): bigint {
    const { farm, popup, task, ui } = this.game;
    const widget = farm.plots.plotWidgets.state.widgets[plotNumber]!;
    const upgrade = farm.plots.plotUpgrades.state.upgrades[plotNumber]!;
    if (!widget.plotType || !upgrade.plotType) return 0n;
    const rain = ui.uiClouds.state;
    const rainbow = task.taskMegas.state;
    const seeds = exact(popup.popupSeeds.state.total) / 100n + 1n;
    const factors = [
      this.getBlanketMultiplier() || 1,
      ...this.state.commonMultipliers,
      ...this.state.widgetsMultipliers[plotNumber]!,
      widget.multiplier || 1,
      forceRain || rain.isRaining ? rain.multiplier : 1,
      rainbow.isRainbow ? rainbow.multiplier : 1,
      upgrade.cropsPlanted,
    ];
    return exact(widget.baseProfit) * product(factors) * seeds;
  }
}
