// What each screen shows and plays. Of the three hosts only the chosen one is loaded.
import type { Needs } from '../kit/page.ts';
import { GlobalSettings } from './session.ts';

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['preloader', 'preloaderLight', 'throughout'] },
  MainMenu: {
    get sheets() {
      return ['throughout', 'menu', 'menuLight', 'panels', 'business', `${GlobalSettings.host}Happy`];
    },
  },
  Game: {
    get sheets() {
      const { host } = GlobalSettings;
      const round = ['throughout', 'round', 'roundScenes', 'blackout', 'ends'];
      return [...round, host, `${host}Happy`, `${host}Sad`];
    },
    sounds: ['audience', 'call', 'correctAnswer', 'millionWinning', 'selectAnswer', 'wrongAnswer'],
  },
};
