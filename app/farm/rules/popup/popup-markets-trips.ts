// The trip to the market and back: the harvest is paid in seeds, and the farm begins anew with them.
import { type Amount, NOTHING } from '../amount.ts';
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';

export class PopupMarketsTrips extends withShowAndHide(
  'MarketsTrip',
  ({ popup }) => popup.popupMarketsTrips,
) {
  readonly state = { active: true, seeds: NOTHING as Amount };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'marketTrip',
    closeButton: 'none',
    hide: () => this.hideMarketsTrip(),
  });

  /** Opens after a moment, since the last units are still on their way into the cart. */
  showMarketsTripPopupWithDelay(): void {
    const { popup, ports } = this.game;
    ports.timers.after(1000, () => {
      popup.popupHarvests.hideHarvest();
      this.panel.open(() => {
        this.state.seeds = popup.popupMarkets.state.seeds;
        this.view.updateMarketsTrip(this.state);
        this.view.showGo();
        this.showMarketsTrip();
      });
    });
  }

  /** Sends the harvester off. From here until the seeds are counted, nothing takes taps. */
  actionGo(): void {
    const { audio, farm, ports } = this.game;
    if (!this.state.active) return;
    this.panel.giveWay('until lifted');
    farm.harvester.rideOut();
    audio.playSound('marketTripClose');
    ports.timers.after(1500, () => this.goToMarket());
  }

  private goToMarket(): void {
    const { audio, cloud, ports } = this.game;
    cloud.showCloud();
    audio.fadeOutSound('marketHarvestMusic');
    ports.timers.after(500, () => this.sell());
    ports.timers.after(1000, () => this.comeFromMarket());
  }

  /** Pays the seeds and takes the farm in one step: the page may be left at any moment. */
  private sell(): void {
    const { popup, task, ui } = this.game;
    ui.uiIndicators.addSeeds(this.state.seeds);
    if (popup.popupMarkets.state.softSell) this.keepTheFarm();
    else this.sellTheFarm();
    this.prepareTheFarm();
    task.taskAims.eventDispatch('goToMarket', 1);
  }

  private keepTheFarm(): void {
    const { plotUnits } = this.game.farm.plots;
    plotUnits.restoreGathers();
    plotUnits.reuseUnits();
    plotUnits.speedDownCalmTweens();
  }

  /** Clears the farm. Seeds, gems, levels, cards, the kennel's size and all decors stay. */
  private sellTheFarm(): void {
    const { farm, multiplier, popup, shop, ui } = this.game;
    const { plotArables, plotUnits, plotUpgrades, plotWidgets } = farm.plots;
    farm.kennel.cleanKennel();
    plotArables.cleanArables();
    plotUnits.cleanUnits();
    plotUpgrades.cleanUpgrades();
    plotWidgets.cleanWidgets();
    multiplier.cleanCommonAndWidgetsMultipliers();
    popup.popupSeeds.cleanSeeds();
    shop.offers.offerCoins.cleanOffers();
    shop.offers.offerSeeds.cleanOffers();
    ui.uiIndicators.cleanIndicators();
  }

  private prepareTheFarm(): void {
    const { farm, popup, ui } = this.game;
    farm.plots.plotArables.enableAllArables();
    farm.plots.plotWidgets.showWidgets();
    popup.popupMarkets.disableMarket();
    ui.showOnlyDefaultUiIncludeIndicatorsAndLevels();
  }

  private comeFromMarket(): void {
    const { audio, cloud, farm, picker, popup } = this.game;
    cloud.hideCloud();
    farm.harvester.rideInFor('seeds');
    picker.showSeedPickers();
    popup.popupCollectSeeds.collect();
    audio.playMusic('gameStart');
  }
}
