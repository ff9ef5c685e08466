// The choice of what to plant on a plot: those of its kinds that the player has cards of.
import { Module } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export class PopupPlantings extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.popup.popupPlantings;
  }

  fillUnitsGroups(): void {
    this.view.fillUnitsGroups(this.game.unit.unitLists.state.units);
  }

  clearUnitsGroups(): void {
    this.view.clearUnitsGroups();
  }

  /** Call this when there are new cards. */
  refillUnitsGroups(): void {
    this.clearUnitsGroups();
    this.fillUnitsGroups();
  }

  showPlanting(plotNumber: number): void {
    this.state.active = true;
    this.view.showPlanting(plotNumber);
  }

  hidePlanting(): void {
    this.state.active = false;
    this.view.hidePlanting();
  }

  actionPlantingUnit({ plotNumber, plotType }: { plotNumber: number; plotType: UnitKind }): void {
    const { audio, farm, popup } = this.game;
    const { plotArables, plotStars, plotUnits, plotUpgrades, plotWidgets } = farm.plots;
    plotArables.leavePlanting();
    plotArables.plantOnArable(plotNumber);
    plotUnits.plantUnit(plotNumber, plotType);
    plotStars.blowUp(plotNumber);
    plotWidgets.addWidget(plotNumber, plotType);
    plotUpgrades.addUpgrade(plotNumber, plotType);
    popup.popupMarkets.callHarvester();
    audio.playSound('plantingUnit');
  }
}
