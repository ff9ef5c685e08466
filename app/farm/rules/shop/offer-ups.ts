import { shown } from '../module.ts';

export type BoosterType =
  'multiplyFountain' | 'harvestTractor' | 'hour4Profit' | 'day7Profit' | 'hour24Profit';

export interface BoosterOffer {
  id: number;
  type: BoosterType;
  /** In gems. */
  price: number;
  available: boolean;
  /** What it leaves on the farm already stands there. */
  bonus: boolean;
  blanketMultiplier?: number;
}

export class OfferUps extends shown('OfferUp', ({ shop }) => shop.offers.offerUps) {
  readonly state = { active: true, availableOffers: [] as BoosterOffer[] };
}
