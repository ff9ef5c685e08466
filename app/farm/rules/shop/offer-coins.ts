import { shown } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import type { UpgradeOffer } from './upgrade-offers.ts';

export class OfferCoins extends shown('OfferCoin', ({ shop }) => shop.offers.offerCoins) {
  readonly state = {
    ...this.game.saved.shop.offers.offerCoins,
    active: true,
    availableOffers: [] as UpgradeOffer[],
    offerCoinsList: [] as UpgradeOffer[],
  };

  plantUnit(_plotNumber: number, _plotType: UnitKind): void {}
}
