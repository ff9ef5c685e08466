// One daily task: what it asks for, and how far the player has come.
import { oneOf, type Random, whole } from '../../../kit/rules/chance.ts';
import { type Amount, amountOf, exact, NOTHING } from '../amount.ts';
import {
  type CoinKind,
  type CountKind,
  isCoinKind,
  TASK_KINDS,
  type TaskKind,
  TaskKindTable,
} from '../tables/tasks.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

interface Target<Kind, Measure> {
  type: Kind;
  value: Measure;
  /** Never more than `value`. */
  progress: Measure;
  progressPercent: number;
  /** The kind to be upgraded; empty for other tasks. */
  unit: UnitKind | '';
  rewardGems: number;
  /** Level points. */
  rewardBadges: number;
}

type CoinTarget = Target<CoinKind, Amount>;
export type TaskTarget = CoinTarget | Target<CountKind, number>;

export interface Aim {
  status: 'wait' | 'active' | 'complete';
  /** Empty while `status` is "wait". */
  task: TaskTarget | { type?: undefined };
  /** Milliseconds until there is a new task. */
  timeout: number;
  timeoutString: string;
}

/** What the player did, and how much of it. */
export type TaskEvent =
  | [kind: CoinKind, coins: Amount]
  | [kind: Exclude<CountKind, 'upgradeUnit'>, count: number]
  | [kind: 'upgradeUnit', levels: number, unit: UnitKind];

const isCoinTarget = (task: TaskTarget): task is CoinTarget => isCoinKind(task.type);

export const concerns = ({ status, task }: Aim, [kind, , unit]: TaskEvent): boolean =>
  status === 'active' && task.type === kind && (!unit || task.unit === unit);

export function advance(task: TaskTarget, much: Amount | number): void {
  if (isCoinTarget(task)) {
    const [progress, value] = [exact(task.progress) + exact(much as Amount), exact(task.value)];
    const isDone = progress >= value;
    task.progress = isDone ? task.value : amountOf(progress);
    task.progressPercent = isDone ? 100 : Number((100n * progress) / value);
  } else {
    task.progress = Math.min(task.progress + (much as number), task.value);
    task.progressPercent = Math.floor((100 * task.progress) / task.value);
  }
}

// ---- a new task

interface Day {
  random: Random;
  /** Kinds of task that may not be drawn now. */
  barred: readonly (TaskKind | undefined)[];
  profitPerSec: Amount;
  /** The plants and animals that the player has cards of. */
  kinds: readonly UnitKind[];
}

/** Draws a task. From slot to slot tasks ask for more, and pay more. */
export function newTask(slot: number, { random, barred, profitPerSec, kinds }: Day): TaskTarget {
  const type = oneOf(
    random,
    TASK_KINDS.filter((kind) => !barred.includes(kind)),
  );
  const target = TaskKindTable[type][slot]!;
  const usual = {
    progressPercent: 0,
    unit: '' as const,
    rewardGems: 5 * (slot + 1),
    rewardBadges: 50 * (slot + 1),
  };
  switch (type) {
    case 'earnCoins':
    case 'spendCoins': {
      const coins = (exact(profitPerSec) || 1n) * BigInt(target / 1000);
      return { ...usual, type, value: amountOf(coins), progress: NOTHING };
    }
    case 'upgradeUnit': {
      const levels = whole(random, 10 * (slot + 1), 20 * (slot + 1));
      return { ...usual, type, value: levels, progress: 0, unit: oneOf(random, kinds) };
    }
    default:
      return { ...usual, type, value: target, progress: 0 };
  }
}
