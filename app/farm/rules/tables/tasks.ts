// The daily tasks: what they may ask for, and how much of it the easy, the medium and the hard one ask.
import { HOUR } from '../time-display.ts';

/** Tasks in coins ask for what the farm earns in so many milliseconds. */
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
  /** How many levels are asked for is drawn at random instead. */
  upgradeUnit: ONCE,
} as const;

/** "tutorial" asks for the seventh plot. It comes only until the player first looks at the tasks. */
export type TaskKind = keyof typeof TaskKindTable | 'tutorial';
export type CoinKind = 'earnCoins' | 'spendCoins';
export type CountKind = Exclude<TaskKind, CoinKind>;

export const TASK_KINDS = Object.keys(TaskKindTable) as (keyof typeof TaskKindTable)[];

export const isCoinKind = (kind: unknown): kind is CoinKind => kind === 'earnCoins' || kind === 'spendCoins';
export const isCountKind = (kind: unknown): kind is CountKind =>
  kind === 'tutorial' || TASK_KINDS.some((known) => known === kind && !isCoinKind(known));
