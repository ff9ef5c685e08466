// What the hub's screens hand to one another while the page lives; it starts afresh with every page load.
import { settings } from '../kit/outside/settings.ts';
import { whole } from '../kit/rules/chance.ts';
import type { Language } from '../kit/rules/language.ts';

const BACKGROUNDS = 111;

/** Any of the text levels' backgrounds. */
export const anyBackground = (): number => whole(Math.random, 1, BACKGROUNDS);

export const GlobalSettings = {
  /** Where the page runs; only "vk" changes anything. */
  platform: settings.platforms.hub as 'web' | 'vk',
  userLang: 'en' as Language,
  /** An ad is believed loaded. Showing a rewarded one doesn't clear its flag, a failed load does. */
  interstitialLoaded: false,
  rewardedVideoLoaded: false,
  /** Questions played since the last chest: of the picture quiz, and of real-or-fake. */
  roundCase: 0,
  roundCases: 0,
  /** Taps on the main menu's chest. */
  menuCase: 0,
  /** 1 once a chest screen has been shown. */
  statusCase: 0,
  /** Where the chest screen returns to: "maingame", "truefalse", or the menu. */
  stateSunduk: '' as '' | 'maingame' | 'truefalse',
  /** Energy won in the bonus trivia, waiting to be paid. */
  winTrivia: 0,
  /** Energy that was paid on the way out: the next screen's top bar welcomes it. */
  freshEnergy: 0,
  /** The player's A/B group. */
  ab: 0 as 0 | 1,
  /** What the next text level stands on. */
  nextBackground: anyBackground(),
  /** 1 asks the picture quiz for its rating request. */
  rateGame: 0 as 0 | 1,
};

/** The phones that this build is for: "and" shows AppLovin MAX's ads and asks for ratings, "ios" shows IronSource's. */
export const Settings = { mobOs: 'and' as 'and' | 'ios' };
