// The market. With six plots planted the harvester comes; a day later, or for a video, the farm is harvested
// and sold.
import { type Amount, amountOf, exact, NOTHING } from '../amount.ts';
import { withShowAndHide } from '../module.ts';
import { seedsFor } from '../seeds.ts';
import { DAY, toDisplayTime } from '../time-display.ts';
import { FarmPanel } from './farm-panel.ts';
import { RewardedOffer } from './rewarded-offer.ts';

const PLOTS_NEEDED = 6;

export class PopupMarkets extends withShowAndHide('Market', ({ popup }) => popup.popupMarkets) {
  readonly state = {
    /**
     * `enable`: the harvester waits at the farm. `enableTimestamp`: since when; 0 once gems or a video have
     * opened the market. `softSell`: the next harvest is sold without the farm.
     */
    ...this.game.saved.popup.popupMarkets,
    active: true,
    /** Seeds that the farm brings now. `coins`: what these add to all profits, in percent. */
    seeds: NOTHING as Amount,
    coins: NOTHING as Amount,
    /** Seeds that the farm would bring a day later, if it went on earning as now. */
    seedsTomorrow: NOTHING as Amount,
    seedsHeld: NOTHING as Amount,
    remainingDisplayTime: '0',
  };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'market',
    above: ['Key'],
    hide: () => this.leave(),
  });
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromMarket',
    sound: 'marketNow',
    showButton: (animated) => this.view.showNow(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => {
      this.state.enableTimestamp = 0;
    },
    show: () => this.actionHarvest(),
  });

  // ---- the harvester waits

  /** Called when the screen starts. */
  resume(): void {
    if (this.state.enable) this.game.farm.harvester.rideInFor('units');
    else this.callHarvester();
  }

  callHarvester(): void {
    if (this.game.farm.plots.plotArables.planted >= PLOTS_NEEDED) this.enableMarket();
  }

  /** Called when the harvest is sold. */
  disableMarket(): void {
    Object.assign(this.state, { enable: false, softSell: false });
    this.game.ui.uiMarkets.unlock(false);
  }

  private enableMarket(): void {
    if (this.state.enable) return;
    Object.assign(this.state, { enable: true, enableTimestamp: this.game.ports.now() });
    this.game.farm.harvester.rideInFor('units');
    this.game.ui.uiMarkets.unlock(true);
  }

  // ---- the market's panel

  open(): void {
    this.panel.open(() => {
      this.recountValues();
      if (this.remaining < 0) this.view.showHarvest();
      else this.wait();
      this.showMarket();
    });
  }

  actionNow(): void {
    this.video.tap();
  }

  /** Does nothing once the panel is closed: a video may end that late. */
  actionHarvest(): void {
    if (this.state.active) this.harvest();
  }

  private get remaining(): number {
    return DAY - (this.game.ports.now() - this.state.enableTimestamp);
  }

  private recountValues(): void {
    const { coinsTotal, profitPerSec, seeds: seedsHeld } = this.game.ui.uiIndicators.state;
    const seeds = seedsFor(exact(coinsTotal));
    const aDayOn = exact(coinsTotal) + (exact(profitPerSec) * BigInt(DAY)) / 1000n;
    Object.assign(this.state, {
      seeds: amountOf(seeds),
      coins: amountOf(2n * seeds),
      seedsTomorrow: amountOf(seedsFor(aDayOn)),
      seedsHeld,
    });
    this.view.updateMarket(this.state);
  }

  private wait(): void {
    this.video.offer();
    this.game.ports.timers.every('market', 1000, () => this.countDown());
    this.countDown();
  }

  private countDown(): void {
    if (this.remaining > 0) {
      this.state.remainingDisplayTime = toDisplayTime(this.remaining);
      this.view.updateMarket(this.state);
    } else {
      this.stopWaiting();
      this.view.openByTimer();
    }
  }

  private stopWaiting(): void {
    this.game.ports.timers.stop('market');
    this.video.withdraw();
  }

  private leave(): void {
    this.stopWaiting();
    this.hideMarket();
  }

  // ---- the harvest

  /** Starts a harvest at once with the golden harvester. The farm stays as it is. */
  harvestFromShop(): void {
    const { ports, ui } = this.game;
    this.recountValues();
    this.enableMarket();
    Object.assign(this.state, { enableTimestamp: 0, softSell: true });
    ports.timers.after(500, () => {
      ui.hideAllDefaultUi();
      this.harvest();
    });
  }

  /** Starts the harvest: from now on, taps on the plots fill the cart. */
  private harvest(): void {
    const { audio, farm, picker, popup } = this.game;
    const { plotArables, plotUnits, plotWidgets } = farm.plots;
    this.panel.giveWay();
    plotArables.disableAllArables();
    plotUnits.speedUpCalmTweens();
    plotWidgets.hideWidgets();
    popup.popupHarvests.showHarvest();
    picker.showUnitPickers();
    audio.playSound('marketHarvest');
    audio.playMusic('marketHarvestMusic');
  }
}
