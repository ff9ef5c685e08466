// What each screen shows and plays. Of the three hosts only the chosen one is loaded.
import type { Needs } from '../kit/page.ts';
import { GlobalSettings } from './session.ts';

/** `gameAssets` holds what several screens share, `money` the note that falls and flies on most of them. */
const EVERYWHERE = ['gameAssets', 'money'];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['preloadBg', 'loading', 'money'] },
  MainMenu: {
    get sheets() {
      return [...EVERYWHERE, 'menu', 'panels', `${GlobalSettings.host}Happy`];
    },
  },
  Game: {
    get sheets() {
      const { host } = GlobalSettings;
      return [...EVERYWHERE, 'round', 'call', 'end', host, `${host}Happy`, `${host}Sad`];
    },
    sounds: ['audience', 'call', 'correctAnswer', 'millionWinning', 'selectAnswer', 'wrongAnswer'],
  },
};
