// What each hub screen shows and plays.
import type { Needs } from '../kit/page.ts';

/** The islands that pass by while the page loads, `ostr1` to `ostr15`. */
export const ISLANDS = 15;

const PET_SOUNDS = ['soundCat2', 'soundDog', 'soundCow', 'soundDonkey'];
const TRIVIA = ['bar', 'triviaGround', 'trivia', 'host'];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['ostr1'] },
  MainMenu: { sheets: ['bar', 'menu', 'popups', 'menuChest', 'cards'] },
  Sunduk: {
    sheets: ['bar', 'ostr1', 'chests', 'chestLight', 'pets'],
    sounds: ['uiReplen', 'winner', ...PET_SOUNDS],
  },
  Trivia: {
    sheets: TRIVIA,
    sounds: ['tsShow', 'bbDesks', 'trivia_right', 'trivia_wrong'],
  },
  // What the next game shows stays: only the first one has to wait for its pictures.
  TriviaWin: { sheets: [...TRIVIA, 'payout', 'payoutLight'] },
  Soon: { sheets: ['menu', 'popups', 'cards'] },
};
