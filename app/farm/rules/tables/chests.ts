// The chests: the odds of their cards, and what they cost.
import { HOUR } from '../time-display.ts';
import type { Rarity } from './unit-kinds.ts';

export type ChestType = 'common' | 'gold';

/** The rarity that a roll from 1 to 100 brings: the first row whose `upTo` isn't below the roll. */
export const ChestOddsTable: Readonly<Record<ChestType, readonly [upTo: number, rare: Rarity][]>> = {
  common: [
    [45, 'common'],
    [80, 'uncommon'],
    [96, 'rare'],
    [100, 'legendary'],
  ],
  gold: [
    [3, 'common'],
    [16, 'uncommon'],
    [48, 'rare'],
    [100, 'legendary'],
  ],
};

/** How long until the next chest is free, in milliseconds; the common one costs a video. */
export const FREE_AGAIN: Readonly<Record<ChestType, number>> = { common: 24 * HOUR, gold: 72 * HOUR };

/** Price of the first common chest, in coins. Each bought one doubles the price for good. */
export const FIRST_COINS_PRICE = 7165444096n;

/** Price of a golden chest, in gems. */
export const DIAMONDS_PRICE = 150;
