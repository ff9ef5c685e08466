// The player's fifty levels: how many points each needs, and what reaching it brings.
import { HOUR } from '../time-display.ts';

/** Kinds of rewards. The first seven name what opens on the farm with that level; they all bring gems. */
export type RewardKind =
  | 'farm'
  | 'plant'
  | 'shop'
  | 'cloud'
  | 'day'
  | 'kennel'
  | 'market'
  | 'diamonds'
  /** Coins and seeds are multiplied by the reward. */
  | 'coins'
  | 'seeds'
  /** Milliseconds of production. */
  | 'time';

export interface LevelReward {
  level: number;
  /** Points from which on the level is reached. */
  xp: number;
  type: RewardKind;
  reward: number;
}

const rows: [xp: number, type: RewardKind, reward: number][] = [
  [0, 'farm', 15],
  [70, 'plant', 15],
  [160, 'shop', 15],
  [240, 'cloud', 15],
  [320, 'day', 15],
  [410, 'kennel', 15],
  [510, 'market', 15],
  [630, 'diamonds', 40],
  [760, 'coins', 1.2],
  [880, 'seeds', 1.1],
  [1000, 'time', HOUR],
  [1200, 'diamonds', 80],
  [1400, 'coins', 1.4],
  [1700, 'seeds', 1.2],
  [2000, 'time', 2 * HOUR],
  [2300, 'diamonds', 100],
  [2600, 'coins', 1.6],
  [3000, 'seeds', 1.3],
  [3500, 'time', 3 * HOUR],
  [4000, 'diamonds', 100],
  [4600, 'coins', 1.8],
  [5200, 'seeds', 1.4],
  [5800, 'time', 4 * HOUR],
  [6500, 'diamonds', 120],
  [7200, 'coins', 2],
  [8000, 'seeds', 1.5],
  [9000, 'time', 5 * HOUR],
  [10000, 'diamonds', 150],
  [12000, 'coins', 2.2],
  [14000, 'seeds', 1.6],
  [16000, 'time', 6 * HOUR],
  [18000, 'diamonds', 180],
  [21000, 'coins', 2.4],
  [24000, 'seeds', 1.7],
  [27000, 'time', 7 * HOUR],
  [30000, 'diamonds', 210],
  [34000, 'coins', 2.6],
  [39000, 'seeds', 1.8],
  [44000, 'time', 8 * HOUR],
  [50000, 'diamonds', 240],
  [57000, 'coins', 2.8],
  [64000, 'seeds', 1.9],
  [73000, 'time', 9 * HOUR],
  [82000, 'diamonds', 270],
  [93000, 'coins', 3],
  [105000, 'seeds', 1.2],
  [119000, 'time', 10 * HOUR],
  [134000, 'diamonds', 300],
  [152000, 'coins', 3.5],
  [172000, 'seeds', 1.3],
];

export const LevelRewardTable: readonly LevelReward[] = rows.map(([xp, type, reward], place) => ({
  level: place + 1,
  xp,
  type,
  reward,
}));

/** With so many points the bar of the last level is full. */
const MOST_POINTS = 999999999;

/** Returns the level for so many points, and the way to the next in percent; null beyond `MOST_POINTS`. */
export function levelOf(points: number): { level: number; progress: number } | null {
  const row = LevelRewardTable.filter(({ xp }) => xp <= points).at(-1);
  if (!row || points > MOST_POINTS) return null;
  const end = (LevelRewardTable[row.level]?.xp ?? MOST_POINTS + 1) - 1;
  return { level: row.level, progress: Math.round((100 * (points - row.xp)) / (end - row.xp)) };
}
