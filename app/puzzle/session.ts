// Language and layout, decided once for the whole visit, and how much the device can show.
import { languageOf } from '../kit/rules/language.ts';
import { isRussian } from './editions.ts';
import { FrameRate } from './rules/frame-rate.ts';
import { textsOf } from './texts.ts';

export const languageGame = isRussian
  ? 'ru'
  : languageOf(navigator.language, ['ru', 'be', 'uk', 'az', 'uz', 'kk']);
export const texts = textsOf(languageGame);

/** Picks the game's language from a pair of words, Russian first. */
export const inLanguage = ([russian, english]: readonly [string, string]): string =>
  languageGame === 'ru' ? russian : english;

/** A window whose shorter side has fewer pixels gets the phone layout. */
const PHONE_HEIGHT = 540;

/** True for the phone layout: a level's panel stands at the side, and windows fill more of the screen. */
export const mobileMode = Math.min(innerWidth, innerHeight) < PHONE_HEIGHT;

/** `modeSpeedMatch`: a chain goes on to any tile that others of its colour lead to. */
export const testers = { modeSpeedMatch: false };

/** Tells whether the device is too slow for effects that only adorn. */
export const frameRate = new FrameRate();
