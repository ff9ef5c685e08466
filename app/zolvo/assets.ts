// What each screen shows and plays.
import type { Needs } from '../kit/page/page.ts';
import { Settings } from './session.ts';

export const NEEDS: Record<string, Needs> = {
  Authorization: { sheets: ['preloader', 'dormant'] },
  Preloader: { sheets: ['preloader'] },
  MainMenu: { sheets: ['menu', 'menuSky', 'menuRocks', 'menuMist'] },
  Game: {
    sheets: ['sky', 'flight', 'hud', 'blasts', 'bosses', 'frames', 'frameSigns'],
    /** Only for those who want to hear them. */
    get sounds() {
      const { music, sfx } = Settings.sound;
      return [...(music ? ['music'] : []), ...(sfx ? ['explode'] : [])];
    },
  },
};
