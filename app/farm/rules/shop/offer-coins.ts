// The shop's tab with upgrades for coins.
import { withShowAndHide } from '../module.ts';
import { CoinUpgradeTable } from '../tables/upgrade-offers.ts';
import { type UpgradeOffer, UpgradeOffers } from './upgrade-offers.ts';

export class OfferCoins extends withShowAndHide('OfferCoin', ({ shop }) => shop.offers.offerCoins) {
  readonly state = {
    ...this.game.saved.shop.offers.offerCoins,
    active: true,
    availableOffers: [] as UpgradeOffer[],
  };
  private readonly offers = new UpgradeOffers(this.game, {
    table: CoinUpgradeTable,
    state: this.state,
    balance: () => this.game.ui.uiIndicators.state.coins,
    pay: (price) => {
      this.game.ui.uiIndicators.spendCoins(price);
      this.game.audio.playSound('shopSpendCoins');
    },
    redraw: () => {
      this.clearOfferCoin();
      this.fillOfferCoin();
    },
    bought: 'shopBuyCoinOffer',
  });

  prepareOfferCoin(): void {
    this.offers.prepare();
  }

  /** Chooses the offers anew without drawing them, and tells whether any can be paid. */
  canBuy(): boolean {
    return this.offers.choose();
  }

  fillOfferCoin(): void {
    this.offers.choose();
    this.view.fillOfferCoin(this.state.availableOffers);
  }

  clearOfferCoin(): void {
    this.view.clearOfferCoin();
  }

  cleanOffers(): void {
    this.offers.clean();
  }

  actionBuyOffer(id: number): void {
    this.offers.buy(id);
  }
}
