// What all screens share while the page is open: the player's save, the language and the questions.
import { settings } from '../kit/outside/settings.ts';
import type { Page } from '../kit/page/page.ts';
import type { TriviaQuestion } from '../kit/questions/banks.ts';
import { languageOf } from '../kit/rules/language.ts';
import { pageGlobals } from '../kit/screen/state.ts';
import { prepareDb, prepareDbPvp } from './levels.ts';
import type { LevelQuestion } from './rules/question.ts';
import { GameData } from './save.ts';
import { textsOf } from './texts.ts';

/** "mobile" is a phone app with IronSource's ads. */
export const platform = settings.platforms.levelQuiz as 'web' | 'vk' | 'ok' | 'mobile';

export const language = languageOf(navigator.language);
const db = prepareDb(language);

export const Lang = textsOf(language);
export const gameData = new GameData({
  report: (...event) => pageGlobals.gc?.page.analytics.report(...event),
});

/** The questions of the level being played, and those of all duels, loaded before their screens open. */
export const questions = {
  level: [] as readonly LevelQuestion[],
  dbPvp: [] as readonly TriviaQuestion[],
};

export async function fetchLevel(): Promise<void> {
  questions.level = await db[gameData.currentRound - 1]!();
}

export async function fetchDuels(): Promise<void> {
  questions.dbPvp = await prepareDbPvp(language);
}

/** Energy for a video that OK shows between two levels. */
const PAID = 5;

/** Shows an ad between two levels. Only OK's videos pay energy, and only when they are watched. */
export async function showAdBetween(page: Page): Promise<void> {
  if (platform !== 'ok') void page.showAd('interstitial');
  else if ((await page.showAd('rewarded')) === 'paid') gameData.addEnergy(PAID);
}
