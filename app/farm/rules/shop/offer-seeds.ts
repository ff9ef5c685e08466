// The shop's tab with upgrades for seeds.
import { withShowAndHide } from '../module.ts';
import { SeedUpgradeTable } from '../tables/upgrade-offers.ts';
import { type UpgradeOffer, UpgradeOffers } from './upgrade-offers.ts';

export class OfferSeeds extends withShowAndHide('OfferSeed', ({ shop }) => shop.offers.offerSeeds) {
  readonly state = {
    ...this.game.saved.shop.offers.offerSeeds,
    active: true,
    availableOffers: [] as UpgradeOffer[],
  };
  private readonly offers = new UpgradeOffers(this.game, {
    table: SeedUpgradeTable,
    state: this.state,
    balance: () => this.game.ui.uiIndicators.state.seeds,
    pay: (price) => {
      this.game.ui.uiIndicators.spendSeeds(price);
      this.game.task.taskAims.eventDispatch('buyBySeeds', 1);
      this.game.audio.playSound('shopSpendSeeds');
    },
    redraw: () => {
      this.clearOfferSeed();
      this.fillOfferSeed();
    },
    bought: 'shopBuySeedOffer',
  });

  prepareOfferSeed(): void {
    this.offers.prepare();
  }

  /** Chooses the offers anew without drawing them, and tells whether any can be paid. */
  canBuy(): boolean {
    return this.offers.choose();
  }

  fillOfferSeed(): void {
    this.offers.choose();
    this.view.fillOfferSeed(this.state.availableOffers);
  }

  clearOfferSeed(): void {
    this.view.clearOfferSeed();
  }

  cleanOffers(): void {
    this.offers.clean();
  }

  actionBuyOffer(id: number): void {
    this.offers.buy(id);
  }
}
