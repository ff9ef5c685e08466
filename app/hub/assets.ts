// What each hub screen shows and plays.
import type { Needs } from '../kit/page/page.ts';
import type { LooseFile } from '../kit/page/pictures.ts';

/** The islands that pass by while the page loads, `ostr1` to `ostr15`. */
export const ISLANDS = 15;

const PET_SOUNDS = ['soundCat2', 'soundDog', 'soundCow', 'soundDonkey'];
const TRIVIA = ['bar', 'triviaGround', 'trivia', 'host'];

/** Round every question: its plate, frames and marks, the popups, the pets. */
const QUIZ_SHEETS = ['bar', 'popups', 'pets', 'quizGround', 'quiz', 'dark'];
const QUIZ_SOUNDS = ['soundWin', 'soundLose', ...PET_SOUNDS];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['ostr1'] },
  MainMenu: { sheets: ['bar', 'menu', 'popups', 'menuChest', 'cards'] },
  Sunduk: {
    sheets: ['bar', 'ostr1', 'chests', 'chestLight', 'pets'],
    sounds: ['uiReplen', 'winner', ...PET_SOUNDS],
  },
  Game: { sheets: [...QUIZ_SHEETS, 'quizCards'], sounds: QUIZ_SOUNDS },
  Game2: { sheets: [...QUIZ_SHEETS, 'quizCards'], sounds: QUIZ_SOUNDS },
  Game3: { sheets: [...QUIZ_SHEETS, 'quizCards'], sounds: QUIZ_SOUNDS },
  GameTrue: { sheets: [...QUIZ_SHEETS, 'verdict'], sounds: QUIZ_SOUNDS },
  Trivia: {
    sheets: TRIVIA,
    sounds: ['tsShow', 'bbDesks', 'trivia_right', 'trivia_wrong'],
  },
  // What the next game shows stays: only the first one has to wait for its pictures.
  TriviaWin: { sheets: [...TRIVIA, 'payout', 'payoutLight'] },
  Soon: { sheets: ['menu', 'popups', 'cards'] },
};

/** Comes with its question: four pictures, the right answer's first. */
export const levelPicture = (level: number): LooseFile => ({
  key: `kart${level}`,
  file: `source/${level}.jpg`,
  cutBy: 'source/kartinka.json',
});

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
