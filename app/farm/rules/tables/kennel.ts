// How long the kennel goes on collecting, level by level.
import { MINUTE } from '../time-display.ts';

export interface KennelRow {
  /** How long the kennel collects, in milliseconds. */
  time: number;
  /** Minutes that the next level adds. */
  plus: number;
  /** Price of the next level, in gems. */
  price: number;
}

const FIRST_PRICES = [1, 2, 3, 5, 7, 10, 15, 20];

function row(level: number): KennelRow {
  if (level < 8) return { time: (level + 2) * MINUTE, plus: 1, price: FIRST_PRICES[level]! };
  const price = 10 * (level + 1);
  if (level < 17) return { time: 10 * (level - 7) * MINUTE, plus: 10, price };
  return { time: (100 + 30 * (level - 17)) * MINUTE, plus: 30, price };
}

export const KennelLevelTable: readonly KennelRow[] = Array.from({ length: 201 }, (_, level) => row(level));
