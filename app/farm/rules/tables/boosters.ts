// The boosters that the shop sells for gems.
import type { Decor } from '../field/decors.ts';
import { DAY, HOUR } from '../time-display.ts';

export type BoosterType =
  'multiplyFountain' | 'harvestTractor' | 'hour4Profit' | 'day7Profit' | 'hour24Profit';

export interface Booster {
  id: number;
  type: BoosterType;
  /** In gems. */
  price: number;
  /** The decor that changes its look for good; null for the golden harvester. */
  decor: Decor | null;
  /** Milliseconds of production that every plot gets at once. */
  production: number;
}

export const BoosterTable: readonly Booster[] = [
  { id: 0, type: 'multiplyFountain', price: 550, decor: 'decorFountain', production: 0 },
  { id: 1, type: 'harvestTractor', price: 350, decor: null, production: 0 },
  { id: 2, type: 'hour4Profit', price: 100, decor: 'decorMailbox', production: 4 * HOUR },
  { id: 3, type: 'day7Profit', price: 1200, decor: 'decorLorry', production: 7 * DAY },
  // This one isn't on sale.
  { id: 4, type: 'hour24Profit', price: 300, decor: 'decorHandcart', production: DAY },
];

export const ON_SALE = 4;
