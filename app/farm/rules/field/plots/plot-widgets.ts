// Production: each planted plot runs in cycles, whose coins wait on the plot until they are collected.
import { type Amount, amountOf, exact, NOTHING } from '../../amount.ts';
import { Module } from '../../module.ts';
import { unplanted } from '../../plots.ts';
import { BaseProfitTable, CycleTimeTable } from '../../tables/plots.ts';
import type { UnitKind } from '../../tables/unit-kinds.ts';
import { HOUR } from '../../time-display.ts';

export interface Widget {
  /** True if the next cycle begins by itself. */
  autoCollect: boolean;
  /** Coins of one cycle at the first level, before anything multiplies them. */
  baseProfit: Amount;
  /** Coins that wait on the plot. */
  coins: Amount;
  /** True once the plot is so fast that its bar never stops. */
  infinity: boolean;
  /** The factor that its kind's cards gave when the plot was planted. */
  multiplier: number;
  plotNumber: number;
  plotType: UnitKind;
  /** In percent; 101 once the cycle is over and waits for a tap. */
  progress: number;
  /** One cycle, in milliseconds. */
  time: number;
  timeProgress: number;
}

export const newWidget = (plotNumber: number, plotType: UnitKind, multiplier: number): Widget => ({
  autoCollect: false,
  baseProfit: BaseProfitTable[plotNumber]!,
  coins: NOTHING,
  infinity: false,
  multiplier,
  plotNumber,
  plotType,
  progress: 0,
  time: CycleTimeTable[plotNumber]!,
  timeProgress: 0,
});

const OVER = 100;
const WAITS_FOR_TAP = 101;
const FASTEST = 10;
const ENDLESS_BELOW = 200;
const USUAL_FPS = 60;
const AWAY_AT_MOST = 36 * HOUR;

const seconds = (milliseconds: number): bigint => BigInt(Math.floor(milliseconds / 1000));

export class PlotWidgets extends Module {
  readonly state = {
    ...this.game.saved.farm.plots.plotWidgets,
    active: true,
    overallProfitPerSec: NOTHING as Amount,
  };

  private get view() {
    return this.game.stage.farm.plots.plotWidgets;
  }

  private get planted(): Widget[] {
    return this.state.widgets.filter((widget): widget is Widget => Boolean(widget.plotType));
  }

  addWidget(plotNumber: number, plotType: UnitKind): void {
    const card = this.game.unit.unitLists.state.units[plotNumber]?.find(({ type }) => type === plotType);
    const widget = newWidget(plotNumber, plotType, card?.multiplier ?? 1);
    this.state.widgets[plotNumber] = widget;
    this.view.addWidget(widget);
    this.draw();
  }

  addExistingWidgets(): void {
    for (const widget of this.planted) this.view.addWidget(widget);
    this.draw();
  }

  cleanWidgets(): void {
    this.state.widgets = unplanted();
    this.view.cleanWidgets();
  }

  showWidgets(): void {
    this.state.active = true;
    this.view.showWidgets();
  }

  hideWidgets(): void {
    this.state.active = false;
    this.view.hideWidgets();
  }

  // ---- the cycles

  /** Moves all cycles on by a frame. */
  updateGlobalProfitableLoop(): void {
    const step = Math.round(1000 / (this.game.ports.fps() || USUAL_FPS));
    for (const widget of this.planted) this.advance(widget, step);
    this.draw();
  }

  private advance(widget: Widget, step: number): void {
    if (widget.timeProgress < widget.time) {
      widget.timeProgress = Math.min(widget.timeProgress + step, widget.time);
    }
    if (widget.progress < OVER) widget.progress = Math.round((100 * widget.timeProgress) / widget.time);
    if (widget.progress !== OVER) return;
    this.earn(widget, this.profit(widget));
    if (widget.autoCollect) restart(widget);
    else widget.progress = WAITS_FOR_TAP;
  }

  collectProfit(plotNumber: number): void {
    const widget = this.state.widgets[plotNumber]!;
    if (!widget.plotType) return;
    const { coins } = widget;
    widget.coins = NOTHING;
    if (!widget.autoCollect) restart(widget);
    this.draw();
    this.game.ui.uiIndicators.addCoins(coins);
  }

  applyAutoCollect(plotNumber: number): void {
    const widget = this.state.widgets[plotNumber]!;
    if (!widget.plotType) return;
    widget.autoCollect = true;
    if (widget.progress === WAITS_FOR_TAP) restart(widget);
  }

  /** Halves the cycle's time. A running cycle that has already taken longer ends within a moment. */
  applySpeedUp(plotNumber: number): void {
    const widget = this.state.widgets[plotNumber]!;
    if (!widget.plotType) return;
    widget.time = Math.max(widget.time - Math.floor(widget.time / 2), FASTEST);
    if (widget.timeProgress > widget.time) widget.timeProgress = widget.time - 100;
    if (widget.time < ENDLESS_BELOW) widget.infinity = true;
  }

  applySpeedUpAll(): void {
    for (const { plotNumber } of this.planted) this.applySpeedUp(plotNumber);
  }

  // ---- the profit of a second, and of longer spans at once

  startRecountGlobalTimer(): void {
    this.game.ports.timers.every('profit', 1000, () => this.recountProfitPerSec());
  }

  recountProfitPerSec(): void {
    const sum = this.planted.reduce((all, widget) => all + this.rate(widget), 0n);
    this.state.overallProfitPerSec = amountOf(sum);
    this.game.ui.uiIndicators.setProfitPerSec(this.state.overallProfitPerSec);
  }

  /** Pays every plot what it earns in `duration` milliseconds. */
  rewindTime(duration: number): void {
    for (const widget of this.planted) this.earn(widget, this.rate(widget) * seconds(duration));
  }

  /** Pays for the time away. Only automated plots earned, first in the rain that was left, then without. */
  recountOfflineProfit(duration: number): void {
    const away = Math.min(duration, AWAY_AT_MOST);
    const wet = Math.min(away, this.game.ui.uiClouds.state.time);
    const factor = BigInt(this.game.popup.popupOfflines.getOfflineMultiplier());
    for (const widget of this.planted) {
      if (!widget.autoCollect) continue;
      const earned = this.rate(widget, true) * seconds(wet) + this.rate(widget) * seconds(away - wet);
      this.earn(widget, earned * factor);
    }
  }

  recountOfflineProfitAfterMultiply(): void {
    for (const widget of this.planted) this.earn(widget, exact(widget.coins));
  }

  private profit({ plotNumber }: Widget, forceRain = false): bigint {
    return this.game.multiplier.calculateProfitForWidget(plotNumber, forceRain);
  }

  private rate(widget: Widget, forceRain = false): bigint {
    return (this.profit(widget, forceRain) * 1000n) / BigInt(widget.time);
  }

  private earn(widget: Widget, coins: bigint): void {
    widget.coins = amountOf(exact(widget.coins) + coins);
  }

  private draw(): void {
    this.view.updateData(this.state.widgets);
  }
}

function restart(widget: Widget): void {
  widget.progress = 0;
  widget.timeProgress = 0;
}
