import type { Amount } from '../amount.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export type UpgradeOfferType =
  'automation' | 'speedUp' | 'multiplyUnit' | 'multiplyAll' | 'upgradeSeed' | 'cutPrice' | 'deliverBox';

export interface UpgradeOffer {
  id: number;
  plotNumber: number | null;
  /** What grows there. */
  plotType: UnitKind | null;
  type: UpgradeOfferType;
  value: number | null;
  price: Amount;
  available: boolean;
}
