import { shown } from '../module.ts';
import type { BoosterOffer } from './offer-ups.ts';
import type { UpgradeOffer } from './upgrade-offers.ts';

/** The first that another tab offers now, if it offers any. */
export type SummaryEntry =
  | { group: 'coins' | 'seeds'; offer: UpgradeOffer | undefined }
  | { group: 'ups'; offer: BoosterOffer | undefined };

export class OfferSums extends shown('OfferSum', ({ shop }) => shop.offers.offerSums) {
  readonly state = { active: true, availableOffers: [] as SummaryEntry[] };
}
