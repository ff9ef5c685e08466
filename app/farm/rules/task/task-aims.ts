import type { Amount } from '../amount.ts';
import { shown } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

type CoinKind = 'earnCoins' | 'spendCoins';
type CountKind =
  | 'goToMarket'
  | 'makeItRain'
  | 'buyBySeeds'
  | 'spendDiamonds'
  | 'earnDiamonds'
  | 'earnSeeds'
  | 'levelUp'
  | 'getDayReward'
  | 'sendGift'
  | 'petTheDog'
  | 'petTheCat'
  | 'tutorial';
export type TaskKind = CoinKind | CountKind | 'upgradeUnit';

/** What the player did, and how much of it. */
export type TaskEvent =
  | [kind: CoinKind, coins: Amount]
  | [kind: CountKind, count: number]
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

export type TaskTarget = Target<CoinKind, Amount> | Target<Exclude<TaskKind, CoinKind>, number>;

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
