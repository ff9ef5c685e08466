// The shop's first tab: the first offer of each other tab.
import { withShowAndHide } from '../module.ts';
import type { BoosterOffer } from './offer-ups.ts';
import type { UpgradeOffer } from './upgrade-offers.ts';

export type SummaryEntry =
  | { group: 'coins' | 'seeds'; offer: UpgradeOffer | undefined }
  | { group: 'ups'; offer: BoosterOffer | undefined };

export class OfferSums extends withShowAndHide('OfferSum', ({ shop }) => shop.offers.offerSums) {
  readonly state = { active: true, availableOffers: [] as SummaryEntry[] };

  /** Call this after the other tabs are filled. */
  fillOfferSum(): void {
    const { offerCoins, offerSeeds, offerUps } = this.game.shop.offers;
    this.state.availableOffers = [
      { group: 'coins', offer: offerCoins.state.availableOffers[0] },
      { group: 'seeds', offer: offerSeeds.state.availableOffers[0] },
      { group: 'ups', offer: offerUps.state.availableOffers[0] },
    ];
    this.view.fillOfferSum(this.state.availableOffers);
  }

  clearOfferSum(): void {
    this.view.clearOfferSum();
  }

  redraw(): void {
    this.clearOfferSum();
    this.fillOfferSum();
  }
}
