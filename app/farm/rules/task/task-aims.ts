import type { Amount } from '../amount.ts';
import { shown } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

const COIN_KINDS = ['earnCoins', 'spendCoins'] as const;
const COUNT_KINDS = [
  'goToMarket',
  'makeItRain',
  'buyBySeeds',
  'spendDiamonds',
  'earnDiamonds',
  'earnSeeds',
  'levelUp',
  'getDayReward',
  'sendGift',
  'petTheDog',
  'petTheCat',
  'upgradeUnit',
  'tutorial',
] as const;

export type CoinKind = (typeof COIN_KINDS)[number];
export type CountKind = (typeof COUNT_KINDS)[number];
export type TaskKind = CoinKind | CountKind;

export const isCoinKind = (kind: unknown): kind is CoinKind => COIN_KINDS.includes(kind as CoinKind);
export const isCountKind = (kind: unknown): kind is CountKind => COUNT_KINDS.includes(kind as CountKind);

/** What the player did, and how much of it. */
export type TaskEvent =
  | [kind: CoinKind, coins: Amount]
  | [kind: Exclude<CountKind, 'upgradeUnit'>, count: number]
  | [kind: 'upgradeUnit', levels: number, unit: UnitKind];

interface Target<Kind, Measure> {
  type: Kind;
  value: Measure;
  progress: Measure;
  progressPercent: number;
  /** To be upgraded. */
  unit: UnitKind | '';
  rewardGems: number;
  /** Level points. */
  rewardBadges: number;
}

export type TaskTarget = Target<CoinKind, Amount> | Target<CountKind, number>;

export interface Aim {
  status: 'wait' | 'active' | 'complete';
  /** Nothing while it waits. */
  task: TaskTarget | { type?: undefined };
  timeout: number;
  timeoutString: string;
}

export class TaskAims extends shown('TaskAim', ({ task }) => task.taskAims) {
  readonly state = { ...this.game.saved.task.taskAims, active: true };

  eventDispatch(..._event: TaskEvent): void {}

  prepareAims(): void {}

  decreaseTimeouts(_milliseconds: number): void {}
}
