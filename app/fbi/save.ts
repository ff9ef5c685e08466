// The brain-teaser's records in the store, each with its defaults.
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore } from '../kit/page/store.ts';
import { count, places } from '../kit/rules/shape.ts';
import { newFriends } from './rules/friends.ts';
import { LAST_LEVEL, MAPS } from './rules/progress.ts';

/** A whole number from `least` to `most`, whatever is stored; `usual` where no number is. */
const within = (least: number, most: number, usual: number) => (stored: unknown) =>
  Math.max(least, Math.min(most, count(usual)(stored)));

export const game = recordUnder('game', {
  /** The highest open level; one above the last level once all are solved. */
  level: within(1, LAST_LEVEL + 1, 1),
  /** The level whose first solve adds its score to the total. */
  levelScore: count(LAST_LEVEL),
  /** The level being played; 0 is the lesson. */
  currentLevel: within(0, LAST_LEVEL, 1),
  map: within(1, MAPS, 1),
  lifes: count(5),
  coins: count(100),
  score: count(),
  /** Piggy banks cracked so far. */
  bonusCount: count(),
  /** Unix time in seconds from which the next piggy bank may come. */
  bonusTime: count(),
});

export const settings = recordUnder('settings', {
  music: 0,
  sounds: 1,
  // The next three are 1 for every new player. Only a stored record can hold a 0: nothing here writes one.
  /** 0: `Boot` reports the lesson's first step. */
  privacy: 1,
  /** 0 until the farmer has sent a new player to the first level. */
  training: 1,
  /** 0 until the lesson, level 0, is solved. */
  trainingContinue: 1,
  /** A language code; "null" until the first visit has taken the device's. */
  lang: 'null',
  /** 1: the farmer says no farewell. Nothing here writes it. */
  alreadyRate: 0,
  rateLevel: { finish: 0, rate: 0 },
  alreadyRollback: 0,
});

/** Counters for our analytics. `livesSpend`, all hearts ever lost, is also the price of new hearts in coins. */
export const analytics = recordUnder('analytics', {
  coinsSpend: count(),
  livesSpend: count(),
  adsToPlay: count(),
  backToPlay: count(),
  piggyDouble: count(),
  profit: count(),
  bankAds: count(),
});

/** The daily reward: when the last one was taken, in Unix seconds, and which of the six comes next. */
export const ed = recordUnder('ed', { lastTime: count(), day: within(1, 6, 1) });

/** The made-up friends. */
export const fr = recordUnder(
  'fr',
  places(newFriends().length, (i) => newFriends()[i]!),
);

/** The number of this player's order in `levelOrder`; NaN when none is stored. Nothing here writes it. */
export const stackIndex = (): number => Number(deviceStore.read('stackIndex') ?? Number.NaN);
