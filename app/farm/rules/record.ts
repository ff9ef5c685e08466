// What the farm keeps between two visits, as it stands under the key "data". The hub and the brain-teaser write
// into it, too: paths, names and forms stay as they are.
import { type Amount, NOTHING } from './amount.ts';
import type { Arable } from './field/plots/plot-arables.ts';
import type { PlantedUnit } from './field/plots/plot-units.ts';
import type { Upgrade } from './field/plots/plot-upgrades.ts';
import type { Widget } from './field/plots/plot-widgets.ts';
import { nine, type Unplanted, unplanted } from './plots.ts';
import type { FriendGift, Gift } from './social/social-rewards.ts';
import { ArablePriceTable } from './tables/plots.ts';
import { CARDS_IN_ROW, type UnitKind } from './tables/unit-kinds.ts';
import type { Aim } from './task/task-aims.ts';

/** The farm of a new player. Each branch ends in a module's saved fields, in the order in which they are written. */
export const newFarm = () => ({
  audio: { musicEnable: true, soundEnable: true },
  bird: {
    birdHouses: {
      rewards: [] as number[],
      timer: 0,
      unit: '' as UnitKind | '',
      unitIndex: '' as number | '',
    },
  },
  chest: { chestDesks: { coinsBuy: 0, keys: 0, timerCommon: 0, timerGold: 0 } },
  day: {
    dayRewards: {
      currentMonth: 0,
      rewardsReceived: Array<number>(31).fill(0),
      units: null as Record<string, UnitKind> | null,
    },
  },
  farm: {
    decors: {
      decorCat: true,
      decorDog: false,
      decorFountain: false,
      decorHandcart: false,
      decorLorry: false,
      decorMailbox: false,
    },
    harvester: { gold: false },
    kennel: { availableOfflineTime: 0, income: NOTHING as Amount, level: 0, plus: 0, price: 0, time: 0 },
    plots: {
      plotArables: {
        arables: ArablePriceTable.map((price): Arable => ({ available: false, planted: false, price })),
      },
      plotUnits: { units: unplanted() as (PlantedUnit | Unplanted)[] },
      plotUpgrades: { cutPrices: nine(() => 0), upgrades: unplanted() as (Upgrade | Unplanted)[] },
      plotWidgets: { widgets: unplanted() as (Widget | Unplanted)[] },
    },
  },
  multiplier: {
    blanketMultipliers: [3],
    commonMultipliers: [] as number[],
    widgetsMultipliers: nine((): number[] => []),
  },
  popup: {
    popupMarkets: { enable: false, enableTimestamp: 0 },
    popupOfflines: { multiplyTimestamp: 0, offlineMultipliers: [] as number[], offlineTimestamp: 0 },
    popupSeeds: { bonus: 2, total: NOTHING as Amount },
  },
  shop: {
    offers: {
      offerCoins: { buy: [] as boolean[], obtain: [] as number[] },
      offerSeeds: { buy: [] as boolean[], obtain: [] as number[] },
    },
  },
  social: {
    socialRewards: {
      blanks: Array.from(
        { length: 3 },
        (): Gift => ({ diamondsReward: 3, received: false, timeoutString: '' }),
      ),
      friends: [] as FriendGift[],
      timeout: 0,
    },
  },
  task: {
    taskAims: {
      aims: Array.from(
        { length: 3 },
        (): Aim => ({ status: 'wait', task: {}, timeout: 0, timeoutString: '' }),
      ),
    },
    taskLands: { unblock: false },
    taskMegas: { tasksList: nine(() => 0), time: 0 },
  },
  tutorial: { tutorialSteps: { complete: false, session: 0, step: 0 } },
  ui: {
    uiClouds: { multiplier: 2, time: 0 },
    uiIndicators: {
      coins: NOTHING as Amount,
      coinsTotal: NOTHING as Amount,
      diamonds: 0,
      profitPerSec: NOTHING as Amount,
      seeds: NOTHING as Amount,
    },
    uiLevels: { levelUp: false, points: 0 },
  },
  unit: {
    unitLists: { progress: nine(() => Array.from({ length: CARDS_IN_ROW }, (_, slot) => (slot ? 0 : 1))) },
  },
  vibro: { vibroEnable: true },
  wheel: { wheelRolls: { attempts: 3, jackpot: 100, timer: 0 } },
});

export type GamePayload = ReturnType<typeof newFarm>;

export interface SaveEnvelope {
  game: GamePayload;
  /** When it was saved, in milliseconds since 1970. */
  version: number;
}

/** The saved fields of the modules that stand at the record's own paths. */
export function payloadOf<Branch extends object>(branch: Branch, node: object): Branch {
  const from = 'state' in node ? (node.state as object) : node;
  const read = (key: string): unknown => from[key as keyof typeof from];
  return Object.fromEntries(
    Object.entries(branch).map(([key, value]) => [
      key,
      from === node ? payloadOf(value as object, read(key) as object) : read(key),
    ]),
  ) as Branch;
}
