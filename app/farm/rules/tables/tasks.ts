// The daily tasks: what may be asked, and how much of it of an easy, a medium and a hard one.
import { HOUR } from '../time-display.ts';

/** Asked in coins: as many as the farm makes in so long, in milliseconds. */
const COINS = [8 * HOUR, 12 * HOUR, 24 * HOUR] as const;
const ONCE = [1, 1, 1] as const;

export const TaskKindTable = {
  goToMarket: [2, 3, 4],
  makeItRain: [1, 2, 3],
  buyBySeeds: [3, 5, 7],
  spendDiamonds: [5, 7, 10],
  earnDiamonds: [2, 3, 4],
  earnCoins: COINS,
  spendCoins: COINS,
  earnSeeds: [5, 20, 40],
  levelUp: ONCE,
  getDayReward: ONCE,
  sendGift: ONCE,
  petTheDog: ONCE,
  petTheCat: ONCE,
  /** Drawn anew each time. */
  upgradeUnit: ONCE,
} as const;

/** "tutorial" asks for the seventh plot, before the tasks were ever looked at. */
export type TaskKind = keyof typeof TaskKindTable | 'tutorial';
export type CoinKind = 'earnCoins' | 'spendCoins';
export type CountKind = Exclude<TaskKind, CoinKind>;

export const TASK_KINDS = Object.keys(TaskKindTable) as (keyof typeof TaskKindTable)[];

export const isCoinKind = (kind: unknown): kind is CoinKind => kind === 'earnCoins' || kind === 'spendCoins';
export const isCountKind = (kind: unknown): kind is CountKind =>
  kind === 'tutorial' || TASK_KINDS.some((known) => known === kind && !isCoinKind(known));
