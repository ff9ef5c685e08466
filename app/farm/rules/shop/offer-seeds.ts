import { shown } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import type { UpgradeOffer } from './upgrade-offers.ts';

export class OfferSeeds extends shown('OfferSeed', ({ shop }) => shop.offers.offerSeeds) {
  readonly state = {
    ...this.game.saved.shop.offers.offerSeeds,
    active: true,
    availableOffers: [] as UpgradeOffer[],
    offerSeedsList: [] as UpgradeOffer[],
  };

  plantUnit(_plotNumber: number, _plotType: UnitKind): void {}
}
