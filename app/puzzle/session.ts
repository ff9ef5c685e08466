// What lasts as long as the visit.
import { languageOf } from '../kit/rules/language.ts';
import { isRussian } from './editions.ts';
import { Pace } from './rules/pace.ts';
import { textsOf } from './texts.ts';

export const languageGame = isRussian
  ? 'ru'
  : languageOf(navigator.language, ['ru', 'be', 'uk', 'az', 'uz', 'kk']);
export const texts = textsOf(languageGame);

/** Of words that stand in pairs, Russian first. */
export const inLanguage = ([russian, english]: readonly [string, string]): string =>
  languageGame === 'ru' ? russian : english;

/** Lower windows than that show a phone's layout, in pixels of the window. */
const PHONE_HEIGHT = 540;

/** Decided once: panels stand at the side, and windows fill more of the screen. */
export const mobileMode = Math.min(innerWidth, innerHeight) < PHONE_HEIGHT;

/** How much the device can show. */
export const pace = new Pace();
