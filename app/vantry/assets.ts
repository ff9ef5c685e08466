// The pictures, sounds and questions that each screen loads. Of the three hosts, only the chosen one loads.
import type { Needs } from '../kit/page/page.ts';
import { setQustionsDb } from './questions.ts';
import { GlobalSettings } from './session.ts';

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['preloader', 'preloaderLight', 'throughout'] },
  MainMenu: {
    get sheets() {
      return ['throughout', 'menu', 'menuLight', `${GlobalSettings.host}Happy`];
    },
  },
  Game: {
    get sheets() {
      return ['throughout', 'round', 'roundScenes', 'cheers', 'darkness', GlobalSettings.host];
    },
    sounds: ['audience', 'call', 'correctAnswer', 'millionWinning', 'selectAnswer', 'wrongAnswer'],
    data: setQustionsDb,
  },
  // The end screens lie over the round; they load during the host's last words.
  winner: {
    get sheets() {
      return ['ends', `${GlobalSettings.host}Happy`];
    },
  },
  loser: {
    get sheets() {
      return ['ends', `${GlobalSettings.host}Sad`];
    },
  },
};
