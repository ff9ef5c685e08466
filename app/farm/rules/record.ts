// The farm's saved record, stored under the key "data". The hub and the brain-teaser write into it, too:
// its paths, names and forms must stay as they are.
import { count, places, type Shaped, shaped } from '../../kit/rules/shape.ts';
import { PLOTS } from './plots.ts';
import {
  aim,
  amount,
  friends,
  kindOrNone,
  kindsByPlace,
  placeOrNone,
  unitOn,
  upgradeOn,
  upTo,
  wholeNumbers,
  widgetOn,
} from './save-validation.ts';
import { KennelLevelTable } from './tables/kennel.ts';
import { ArablePriceTable } from './tables/plots.ts';
import { CARDS_IN_ROW } from './tables/unit-kinds.ts';
import { prizeOrNone } from './tables/wheel.ts';
import { LAST_STEP } from './tutorial/steps.ts';

const obtained = { buy: [] as boolean[], obtain: wholeNumbers() };

/** Limit for `coinsBuy`. Each bought chest doubles the price, and no farm ever earned enough for so many. */
const MOST_CHESTS = 1000;

/** A new player's farm. Each branch ends in a module's saved fields, in the order in which they are saved. */
export const FARM = {
  audio: { musicEnable: true, soundEnable: true },
  bird: { birdHouses: { rewards: wholeNumbers(), timer: count(), unit: kindOrNone, unitIndex: placeOrNone } },
  chest: {
    chestDesks: { coinsBuy: upTo(MOST_CHESTS), keys: count(), timerCommon: count(), timerGold: count() },
  },
  day: {
    dayRewards: { currentMonth: count(), rewardsReceived: places(31, () => 0), units: kindsByPlace },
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
    kennel: {
      availableOfflineTime: count(),
      income: amount(),
      level: upTo(KennelLevelTable.length - 1),
      plus: count(),
      price: count(),
      time: count(),
    },
    plots,
  },
  multiplier: {
    blanketMultipliers: wholeNumbers(3),
    commonMultipliers: wholeNumbers(),
    widgetsMultipliers: places(9, () => wholeNumbers()),
  },
  popup: {
    popupMarkets: { enable: false, enableTimestamp: 0, softSell: false },
    popupOfflines: { multiplyTimestamp: 0, offlineMultipliers: wholeNumbers(), offlineTimestamp: 0 },
    popupSeeds: { bonus: count(2), total: amount() },
  },
  shop: { offers: { offerCoins: obtained, offerSeeds: obtained } },
  social: {
    socialRewards: {
      blanks: places(3, () => ({ diamondsReward: 3, received: false, timeoutString: '' })),
      friends,
      timeout: count(),
    },
  },
  task: {
    taskAims: { aims: places(3, () => aim) },
    taskLands: { unblock: false },
    taskMegas: { tasksList: places(9, () => 0), time: count() },
  },
  tutorial: { tutorialSteps: { complete: false, session: count(), step: upTo(LAST_STEP) } },
  ui: {
    uiClouds: { multiplier: count(2), time: count() },
    uiIndicators: {
      coins: amount(),
      coinsTotal: amount(),
      diamonds: count(),
      profitPerSec: amount(),
      seeds: amount(),
    },
    uiLevels: { levelUp: false, points: count() },
  },
  unit: {
    unitLists: { progress: places(9, () => places(CARDS_IN_ROW, (slot) => count(slot ? 0 : 1))) },
  },
  vibro: { vibroEnable: true },
  wheel: {
    wheelRolls: { attempts: upTo(3, 3), currentPrize: prizeOrNone, jackpot: count(100), timer: count() },
  },
};

// ---- the plots

const PLOT_RECORDS = {
  plotArables: {
    arables: places(9, (plot) => ({
      available: false,
      planted: false,
      price: amount(ArablePriceTable[plot]),
    })),
  },
  plotUnits: { units: places(9, unitOn) },
  plotUpgrades: { cutPrices: places(9, () => count()), upgrades: places(9, upgradeOn) },
  plotWidgets: { widgets: places(9, widgetOn) },
};

/** If one of a plot's records names a kind, the plot is planted, and its missing records begin anew. */
function plots(stored: unknown): Shaped<typeof PLOT_RECORDS> {
  const found = shaped(PLOT_RECORDS, stored);
  const { arables } = found.plotArables;
  const { units } = found.plotUnits;
  const { upgrades } = found.plotUpgrades;
  const { widgets } = found.plotWidgets;
  for (const plot of PLOTS) {
    const plotType = units[plot]!.plotType ?? widgets[plot]!.plotType ?? upgrades[plot]!.plotType;
    arables[plot]!.planted = plotType !== undefined;
    units[plot] = unitOn(plot)({ ...units[plot], plotType });
    upgrades[plot] = upgradeOn(plot)({ ...upgrades[plot], plotType });
    widgets[plot] = widgetOn(plot)({ ...widgets[plot], plotType });
  }
  return found;
}

// ---- the whole record

export type GamePayload = Shaped<typeof FARM>;

export const newFarm = (): GamePayload => shaped(FARM);

export interface SaveEnvelope {
  game: GamePayload;
  /** When it was saved, in milliseconds since 1970. */
  version: number;
}

/** Reads the fields of `branch` from the modules, which stand at the same paths under `node`. */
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
