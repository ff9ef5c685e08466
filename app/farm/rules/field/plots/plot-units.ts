// The units: plants and animals on the plots. A tap collects what the plot has earned, or gathers the harvest
// for the market.
import { Module } from '../../module.ts';
import { unplanted } from '../../plots.ts';
import { profitSound, type SoundKey } from '../../tables/sounds.ts';
import type { UnitKind } from '../../tables/unit-kinds.ts';

export interface PlantedUnit {
  /** Taps that this harvest still needs. */
  gather: number;
  plotNumber: number;
  plotType: UnitKind;
}

const GATHERS = 3;
/** Chance that the player finds a level point when collecting a plot's coins. */
const LEVEL_POINT_CHANCE = 0.015;
/** Until the player has this level, points found on plots don't count: they would disturb the tutorial. */
const POINTS_FROM_LEVEL = 7;

export class PlotUnits extends Module {
  readonly state = { ...this.game.saved.farm.plots.plotUnits, active: true };

  private get view() {
    return this.game.stage.farm.plots.plotUnits;
  }

  get planted(): PlantedUnit[] {
    return this.state.units.filter((unit): unit is PlantedUnit => Boolean(unit.plotType));
  }

  plantUnit(plotNumber: number, plotType: UnitKind): void {
    const unit = { gather: GATHERS, plotNumber, plotType };
    this.state.units[plotNumber] = unit;
    this.view.plantUnit(unit);
  }

  plantExistingUnits(): void {
    for (const unit of this.planted) this.view.plantUnit(unit);
  }

  restoreGathers(): void {
    for (const unit of this.planted) unit.gather = GATHERS;
  }

  cleanUnits(): void {
    this.state.units = unplanted();
    this.view.cleanUnits();
  }

  showUnits(): void {
    this.state.active = true;
    this.view.showUnits();
  }

  hideUnits(): void {
    this.state.active = false;
    this.view.hideUnits();
  }

  reuseUnits(): void {
    this.view.reuseUnits();
  }

  speedUpCalmTweens(): void {
    this.view.speedUpCalmTweens();
  }

  speedDownCalmTweens(): void {
    this.view.speedDownCalmTweens();
  }

  actionUnitTap(plotNumber: number): void {
    const widget = this.game.farm.plots.plotWidgets.state.widgets[plotNumber]!;
    const unit = this.state.units[plotNumber]!;
    if (!widget.plotType || !unit.plotType) return;
    if (this.game.popup.popupHarvests.state.active) {
      if (unit.gather > 0) this.harvestUnit(unit);
    } else if (widget.coins.long !== '0') {
      this.collect(plotNumber, profitSound(widget.plotType));
      if (this.game.ports.random() < LEVEL_POINT_CHANCE) this.findLevelPoint(plotNumber);
    }
  }

  private collect(plotNumber: number, sound: SoundKey): void {
    const { audio, farm, picker } = this.game;
    farm.plots.plotWidgets.collectProfit(plotNumber);
    this.view.toggleUnit(plotNumber);
    this.view.emitUnit(plotNumber);
    picker.coinPickers.launchCoinPicker(plotNumber);
    audio.playSound(sound);
  }

  private findLevelPoint(plotNumber: number): void {
    const { audio, picker, ui } = this.game;
    ui.uiLevels.addPoints(ui.uiLevels.state.level < POINTS_FROM_LEVEL ? 0 : 1);
    picker.levelPickers.launchLevelPicker(plotNumber);
    audio.playSound('unitsCollectLevel');
  }

  /** Two taps make a unit hop, the third gathers it. When all are gathered, the trip to the market begins. */
  private harvestUnit(unit: PlantedUnit): void {
    const { audio, block, picker, popup, vibro } = this.game;
    const { plotNumber, plotType } = unit;
    if (unit.gather > 1) {
      this.view.toggleUnit(plotNumber);
    } else {
      this.view.harvestUnit(plotNumber);
      audio.playSound('unitsHarvestUnitLast');
    }
    unit.gather -= 1;
    if (this.planted.every(({ gather }) => gather === 0)) {
      block.showOverlap();
      popup.popupMarketsTrips.showMarketsTripPopupWithDelay();
    }
    picker.unitPickers.launchUnitPicker(plotNumber, plotType);
    audio.playSound('unitsHarvestUnit');
    vibro.vibrate('medium');
  }
}
