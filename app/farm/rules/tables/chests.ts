// What lies in the chests, and what they cost.
import { HOUR } from '../time-display.ts';
import type { Rarity } from './unit-kinds.ts';

export type ChestType = 'common' | 'gold';

/** How rare the card is that a roll from 1 to 100 brings: each up to its own number. */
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

/** How long until the next one is free. */
export const FREE_AGAIN: Readonly<Record<ChestType, number>> = { common: 24 * HOUR, gold: 72 * HOUR };

/** Of a common chest, in coins; each that is bought doubles it for good. */
export const FIRST_COINS_PRICE = 7165444096n;

/** Of a golden one, in gems. */
export const DIAMONDS_PRICE = 150;
