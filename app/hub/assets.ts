// What each hub screen shows and plays.
import type { Needs } from '../kit/page.ts';

/** The islands that pass by while the page loads, `ostr1` to `ostr15`. */
export const ISLANDS = 15;

const PET_SOUNDS = ['soundCat2', 'soundDog', 'soundCow', 'soundDonkey'];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['ostr1'] },
  MainMenu: { sheets: ['bar', 'menu', 'menuChest', 'cards'] },
  Sunduk: {
    sheets: ['bar', 'ostr1', 'chests', 'chestLight', 'pets'],
    sounds: ['uiReplen', 'winner', ...PET_SOUNDS],
  },
  Trivia: {
    sheets: ['bar', 'trivia', 'host'],
    sounds: ['tsShow', 'bbDesks', 'trivia_right', 'trivia_wrong'],
  },
  // What the next game shows stays: no game waits for its pictures but the first.
  TriviaWin: { sheets: ['bar', 'trivia', 'host', 'payout'] },
  Soon: { sheets: ['menu', 'cards'] },
};
