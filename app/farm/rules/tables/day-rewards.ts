// The daily rewards of a month, in the order in which they are taken.
import { HOUR } from '../time-display.ts';
import type { Rarity, UnitKind } from './unit-kinds.ts';

export interface DayReward {
  id: number;
  type: 'diamond' | 'time' | 'seed' | 'coin' | 'unit';
  /** Gems, milliseconds of production, a factor for seeds or coins, or cards of a kind. */
  value: number;
  /** 1 once it was taken this month. */
  receive: number;
  unit: UnitKind | '';
}

const weeks: [gems: number, hours: number, seeds: number, coins: number, cards: number][] = [
  [5, 4, 1.4, 2, 1],
  [10, 8, 1.6, 4, 6],
  [25, 12, 1.8, 8, 16],
  [75, 24, 2, 16, 26],
  [125, 36, 2.2, 32, 31],
];

const rows = weeks.flatMap(([gems, hours, seeds, coins, cards]): [DayReward['type'], number][] => [
  ['diamond', gems],
  ['time', hours * HOUR],
  ['seed', seeds],
  ['coin', coins],
  ['unit', cards],
]);

export const DayRewardTable = rows.map(([type, value], id) => ({ id, type, value }));

/** Every fifth reward brings cards of one kind: how rare that kind is, by the reward's number. */
export const CardRarityTable: Readonly<Record<string, Rarity>> = {
  5: 'common',
  10: 'common',
  15: 'uncommon',
  20: 'rare',
  25: 'legendary',
};
