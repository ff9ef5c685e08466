// The icon of the plots' upgrades.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';

export class UiUpgrades extends withShowAndHide('Upgrade', ({ ui }) => ui.uiUpgrades) {
  readonly state = { active: true };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'upgrades',
    hud: 'AllDefaultUiExceptIndicatorsAndLevels',
    blackout: false,
    hide: () => this.clearField(),
  });

  /** Opens the upgrades. Production goes on behind them. */
  actionShowUpgrades(): void {
    const { ads, farm, popup } = this.game;
    const { plotArables, plotUnits, plotUpgrades, plotWidgets } = farm.plots;
    this.panel.open(() => {
      farm.nests.birdOut();
      plotWidgets.hideWidgets();
      plotUnits.hideUnits();
      plotArables.disableAllArables();
      plotUpgrades.showUpgrades();
      popup.popupCreatures.showCreature();
      popup.popupUpgrades.showUpgrade();
    });
    ads.launchInterstitial();
  }

  actionHideUpgrades(): void {
    this.panel.close();
  }

  private clearField(): void {
    const { farm, popup } = this.game;
    const { plotArables, plotUnits, plotUpgrades, plotWidgets } = farm.plots;
    popup.popupUpgrades.hideUpgrade();
    popup.popupCreatures.hideCreature();
    farm.nests.birdIn();
    plotUpgrades.hideUpgrades();
    plotArables.enableAllArables();
    plotUnits.showUnits();
    plotWidgets.showWidgets();
  }
}
