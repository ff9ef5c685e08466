// The brain-teaser's records in the store, each with its defaults.
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore } from '../kit/page/store.ts';
import { count, places } from '../kit/rules/shape.ts';
import { newFriends } from './rules/friends.ts';
import { LAST_LEVEL, MAPS } from './rules/progress.ts';

/** A whole number within these bounds, whatever is stored. */
const within = (least: number, most: number, usual: number) => (stored: unknown) =>
  Math.max(least, Math.min(most, count(usual)(stored)));

export const game = recordUnder('game', {
  /** The highest open level; one above the last once all are solved. */
  level: within(1, LAST_LEVEL + 1, 1),
  /** The level whose first solve adds its score to the total. */
  levelScore: count(LAST_LEVEL),
  /** The level being played; 0 is the lesson. */
  currentLevel: within(0, LAST_LEVEL, 1),
  map: within(1, MAPS, 1),
  lifes: count(5),
  coins: count(100),
  score: count(),
  /** Piggy banks cracked so far, and from when on the next one may come, in seconds. */
  bonusCount: count(),
  bonusTime: count(),
});

export const settings = recordUnder('settings', {
  music: 0,
  sounds: 1,
  /** 0 while the lesson's first step has not been reported. */
  privacy: 1,
  /** 0 while the menu still owes its lesson, and the first level its own. */
  training: 1,
  trainingContinue: 1,
  /** "null" until the first visit has taken the device's. */
  lang: 'null',
  alreadyRate: 0,
  rateLevel: { finish: 0, rate: 0 },
  alreadyRollback: 0,
});

/** Counters for the makers. The price of new hearts is the number ever lost. */
export const analytics = recordUnder('analytics', {
  coinsSpend: count(),
  livesSpend: count(),
  adsToPlay: count(),
  backToPlay: count(),
  piggyDouble: count(),
  profit: count(),
  bankAds: count(),
});

/** The daily reward: when the last one was taken, in seconds, and which of the six comes next. */
export const ed = recordUnder('ed', { lastTime: count(), day: within(1, 6, 1) });

/** The made-up friends. */
export const fr = recordUnder(
  'fr',
  places(newFriends().length, (i) => newFriends()[i]!),
);

/** Which order of levels this player has; nothing here ever writes it. */
export const stackIndex = (): number => Number(deviceStore.read('stackIndex') ?? Number.NaN);
