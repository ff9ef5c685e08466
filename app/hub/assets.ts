// The pictures, sounds and question banks that each hub screen loads.
import type { Needs } from '../kit/page/page.ts';
import type { LooseFile } from '../kit/page/pictures.ts';
import { bindQuestions, type Questions } from '../kit/questions/questions.ts';
import { POOLS } from '../kit/questions/trivia-draw.ts';
import { LAST_TALL_STORY } from './rules/modes.ts';
import * as save from './save.ts';
import { GlobalSettings } from './session.ts';

/** Number of islands that pass by while the page loads: `ostr1` to `ostr15`. */
export const ISLANDS = 15;

const PET_SOUNDS = ['soundCat2', 'soundDog', 'soundCow', 'soundDonkey'];
const BAR = ['bar', 'barPlate'];
const TRIVIA = [...BAR, 'wayOn', 'triviaGround', 'trivia', 'host'];

/** Pictures around the question in every quiz mode: plate, frames and marks, popups, pets. */
const QUIZ_SHEETS = [...BAR, 'popups', 'pets', 'quizGround', 'quiz', 'dark'];
const QUIZ_SOUNDS = ['soundWin', 'soundLose', ...PET_SOUNDS];

const questions =
  (...fields: readonly (keyof Questions)[]) =>
  () =>
    bindQuestions(GlobalSettings.userLang, ...fields);

const CARDS = [...QUIZ_SHEETS, 'quizCards'];
const TEXT_LEVELS: Needs = {
  get sheets() {
    return [...CARDS, textBackground(GlobalSettings.nextBackground)];
  },
  sounds: QUIZ_SOUNDS,
  data: questions('db2'),
};

/** What each screen loads before it opens. A quiz also loads the pictures of its first question. */
export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['ostr1'] },
  MainMenu: { sheets: [...BAR, 'menu', 'popups', 'menuChest', 'cards'] },
  Sunduk: {
    pays: true,
    sheets: [...BAR, 'wayOn', 'ostr1', 'chests', 'chestLight', 'pets'],
    sounds: ['uiReplen', 'winner', ...PET_SOUNDS],
  },
  Game: {
    get sheets() {
      return [...CARDS, levelPicture(Math.max(1, save.count('currentRound')))];
    },
    sounds: QUIZ_SOUNDS,
    data: questions('db'),
  },
  Game2: TEXT_LEVELS,
  Game3: TEXT_LEVELS,
  GameTrue: {
    get sheets() {
      const level = Math.max(1, save.count('currentRound_true'));
      // Beyond the last story, the next one is chosen at random and isn't known yet.
      return [...QUIZ_SHEETS, 'verdict', ...(level > LAST_TALL_STORY ? [] : [tallStory(level)])];
    },
    sounds: QUIZ_SOUNDS,
    data: questions('db_true'),
  },
  Trivia: {
    sheets: TRIVIA,
    sounds: ['tsShow', 'bbDesks', 'trivia_right', 'trivia_wrong'],
    data: questions(...POOLS),
  },
  // `TRIVIA` stays loaded during the payout, so that the next game opens without waiting.
  TriviaWin: { pays: true, sheets: [...TRIVIA, 'payout', 'payoutLight'] },
};

/** In English, level 1 shows the pictures of this level. */
const FIRST_IN_ENGLISH = 86;

/** The file with a level's four pictures, the right answer's first. */
export function levelPicture(level: number): LooseFile {
  const shown = level === 1 && GlobalSettings.userLang !== 'ru' ? FIRST_IN_ENGLISH : level;
  return { key: `kart${shown}`, file: `source/${shown}.jpg`, cutBy: 'source/kartinka.json' };
}

export const textBackground = (number: number): LooseFile => ({
  key: `fon${number}`,
  file: `source/fon/${number}.jpg`,
  cutBy: 'source/fon/fon.json',
});

export const tallStory = (level: number): LooseFile => ({
  key: String(level),
  file: `pic/${level}.jpg`,
  cutBy: { density: 1.5, boxes: [[0, 0, 570, 402]] },
});
