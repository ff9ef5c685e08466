// Values that the hub's screens hand to one another. They start afresh with every page load.
import { settings } from '../kit/outside/settings.ts';
import { whole } from '../kit/rules/chance.ts';
import type { Language } from '../kit/rules/language.ts';

const BACKGROUNDS = 111;

/** Draws the number of a background for the text levels. */
export const anyBackground = (): number => whole(Math.random, 1, BACKGROUNDS);

export const GlobalSettings = {
  /** Where the page runs: "vk" opens VK, and "ios" is for iPhones alone. */
  platform: settings.platforms.hub as 'web' | 'vk' | 'ios',
  userLang: 'en' as Language,
  /** Whether an ad is believed to be loaded. A shown rewarded ad keeps its flag; a failed load clears it. */
  interstitialLoaded: false,
  rewardedVideoLoaded: false,
  /** Questions since the last chests: `roundCase` counts the picture quiz, `roundCases` real-or-fake. */
  roundCase: 0,
  roundCases: 0,
  /** Taps on the main menu's chest. */
  menuCase: 0,
  /** 1 once a chest screen has been shown. */
  statusCase: 0,
  /** Where the chest screen returns to: "maingame", "truefalse", or the menu. */
  stateSunduk: '' as '' | 'maingame' | 'truefalse',
  /** Energy won in the bonus trivia: already stored, but not yet counted in the top bar. */
  winTrivia: 0,
  /** Energy that was paid on the way out of a screen. The next screen's top bar shows it arriving. */
  freshEnergy: 0,
  /** The player's A/B group. */
  ab: 0 as 0 | 1,
  /** Number of the next text level's background. */
  nextBackground: anyBackground(),
  /** 1 makes the picture quiz open with a request for a rating. */
  rateGame: 0 as 0 | 1,
};

/**
 * The phones that this build is for. "and" (Android) shows AppLovin MAX's ads and asks for a rating once the
 * kitten is won; "ios" shows IronSource's and asks after the first level.
 */
export const Settings: { mobOs: 'and' | 'ios' } = {
  mobOs: GlobalSettings.platform === 'ios' ? 'ios' : 'and',
};
