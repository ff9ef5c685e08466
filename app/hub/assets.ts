// What each hub screen shows and plays.
import type { Needs } from '../kit/page.ts';

/** The islands that pass by while the page loads, `ostr1` to `ostr15`. */
export const ISLANDS = 15;

const PET_SOUNDS = ['soundCat2', 'soundDog', 'soundCow', 'soundDonkey'];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['ostr1'] },
  MainMenu: { sheets: ['bar', 'menu', 'popups', 'menuChest', 'cards'] },
  Sunduk: {
    sheets: ['bar', 'ostr1', 'chests', 'chestLight', 'pets'],
    sounds: ['uiReplen', 'winner', ...PET_SOUNDS],
  },
  Soon: { sheets: ['menu', 'popups', 'cards'] },
};
