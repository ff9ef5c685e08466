// What lies in the chests.
import { HOUR } from '../time-display.ts';

export type ChestType = 'common' | 'gold';

/** The plots whose kinds a roll from 1 to 100 draws from: up to `roll`, where the row before ends. */
export const ChestOddsTable: Readonly<
  Record<ChestType, readonly { roll: number; rows: readonly number[] }[]>
> = {
  common: [
    { roll: 45, rows: [0, 1, 2] },
    { roll: 80, rows: [3, 4, 5] },
    { roll: 96, rows: [6, 7] },
    { roll: 100, rows: [8] },
  ],
  gold: [
    { roll: 3, rows: [0, 1, 2] },
    { roll: 16, rows: [3, 4, 5] },
    { roll: 48, rows: [6, 7] },
    { roll: 100, rows: [8] },
  ],
};

/** How long until the next one is free. */
export const FREE_AGAIN: Readonly<Record<ChestType, number>> = { common: 24 * HOUR, gold: 72 * HOUR };

/** Of a common chest, in coins; each that is bought doubles it for good. */
export const FIRST_COINS_PRICE = 7165444096n;

/** Of a golden one, in gems. */
export const DIAMONDS_PRICE = 150;
