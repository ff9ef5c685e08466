// Validates those parts of a saved farm that need more than a default: each function makes a stored value sound.
import { count, enumOf, isRecord, shaped } from '../../kit/rules/shape.ts';
import { type Amount, formatBigNumber, NOTHING } from './amount.ts';
import type { PlantedUnit } from './field/plots/plot-units.ts';
import { newUpgrade, type Upgrade } from './field/plots/plot-upgrades.ts';
import { newWidget, type Widget } from './field/plots/plot-widgets.ts';
import type { Unplanted } from './plots.ts';
import type { FriendGift } from './social/social-rewards.ts';
import { isCoinKind, isCountKind } from './tables/tasks.ts';
import { type UnitKind, UnitKindGrid } from './tables/unit-kinds.ts';
import type { Aim, TaskTarget } from './task/aim.ts';

/** An amount. Its short text stays as it is stored, even if the digits say otherwise. */
export const amount =
  (usual: Amount = NOTHING) =>
  (stored: unknown): Amount =>
    amountIn(stored, /^\d+$/) ?? usual;

/** The price of a plot's level. It may hold a fraction, but never be 0: levels could be bought for ever. */
const price =
  (usual: Amount) =>
  (stored: unknown): Amount =>
    amountIn(stored, /^(?=.*[1-9])\d+(\.\d+)?$/) ?? usual;

function amountIn(stored: unknown, digits: RegExp): Amount | null {
  if (!isRecord(stored) || typeof stored.long !== 'string' || !digits.test(stored.long)) return null;
  const { long, short } = stored;
  return typeof short === 'string' ? { long, short } : formatBigNumber(long);
}

/** A whole number from 0 to `most`. */
export const upTo =
  (most: number, usual = 0) =>
  (stored: unknown): number =>
    Math.min(count(usual)(stored), most);

export const wholeNumbers =
  (...usual: number[]) =>
  (stored: unknown): number[] =>
    Array.isArray(stored) ? stored.filter((value) => Number.isSafeInteger(value) && value >= 0) : [...usual];

const ALL_KINDS: readonly string[] = UnitKindGrid.flat();
const isKind = (value: unknown, kinds = ALL_KINDS): value is UnitKind => kinds.includes(value as string);

export const kindOrNone = (stored: unknown): UnitKind | '' => (isKind(stored) ? stored : '');
export const placeOrNone = (stored: unknown): number | '' =>
  Number.isSafeInteger(stored) ? (stored as number) : '';

/** Kinds of the month's card rewards, by the reward's number. Null if one is damaged: all are drawn anew. */
export function kindsByPlace(stored: unknown): Record<string, UnitKind> | null {
  return isRecord(stored) && Object.values(stored).every((kind) => isKind(kind))
    ? (stored as Record<string, UnitKind>)
    : null;
}

// ---- plots

/** Returns the kind that is stored for this plot, or null if it can't grow there. */
const kindOn = (plot: number, stored: unknown): UnitKind | null =>
  isRecord(stored) && isKind(stored.plotType, UnitKindGrid[plot] as readonly string[])
    ? stored.plotType
    : null;

export const unitOn =
  (plot: number) =>
  (stored: unknown): PlantedUnit | Unplanted => {
    const plotType = kindOn(plot, stored);
    return plotType ? { ...shaped({ gather: count() }, stored), plotNumber: plot, plotType } : {};
  };

export const widgetOn =
  (plot: number) =>
  (stored: unknown): Widget | Unplanted => {
    const plotType = kindOn(plot, stored);
    if (!plotType) return {};
    const usual = newWidget(plot, plotType, 1);
    const shape = {
      ...usual,
      baseProfit: amount(usual.baseProfit),
      coins: amount(),
      multiplier: count(1),
      time: (stored: unknown) => count()(stored) || usual.time,
    };
    return { ...shaped(shape, stored), plotNumber: plot };
  };

export const upgradeOn =
  (plot: number) =>
  (stored: unknown): Upgrade | Unplanted => {
    const plotType = kindOn(plot, stored);
    if (!plotType) return {};
    const usual = newUpgrade(plot, plotType);
    const shape = {
      ...usual,
      countedPrice: amount(),
      cropsForPlanted: count(1),
      cropsPlanted: count(1),
      currentPrice: price(usual.currentPrice),
      nextPrice: price(NOTHING),
    };
    return { ...shaped(shape, stored), plotNumber: plot };
  };

// ---- friends

const FRIEND = { diamondsReward: count(10), id: '', received: false, timeoutString: '' };

export const friends = (stored: unknown): FriendGift[] =>
  Array.isArray(stored) ? stored.filter(isRecord).map((friend) => shaped(FRIEND, friend)) : [];

// ---- tasks

export function aim(stored: unknown): Aim {
  const { status, task, timeout, timeoutString } = shaped(AIM, stored);
  if (status === 'wait' || !task) return { status: 'wait', task: {}, timeout, timeoutString };
  return { status, task, timeout, timeoutString };
}

const AIM = {
  status: enumOf('wait', 'active', 'complete'),
  task: taskIn,
  timeout: count(),
  timeoutString: '',
};

function taskIn(stored: unknown): TaskTarget | null {
  const type = isRecord(stored) && stored.type;
  const usual = { progressPercent: 0, unit: kindOrNone, rewardGems: 0, rewardBadges: 0 };
  if (isCoinKind(type))
    return shaped({ ...usual, type: () => type, value: amount(), progress: amount() }, stored);
  if (isCountKind(type))
    return shaped({ ...usual, type: () => type, value: count(1), progress: count() }, stored);
  return null;
}
