// The pictures and sounds that each screen loads.
import type { Needs } from '../kit/page/page.ts';
import { Settings } from './session.ts';

export const NEEDS: Record<string, Needs> = {
  Authorization: { sheets: ['preloader', 'dormant'] },
  Preloader: { sheets: ['preloader'] },
  MainMenu: { sheets: ['menu', 'menuSky', 'menuRocks', 'menuMist'] },
  Game: {
    sheets: ['sky', 'flight', 'hud', 'blasts', 'bosses', 'frames', 'frameSigns'],
    /** Sounds load only if they are switched on. */
    get sounds() {
      const { music, sfx } = Settings.sound;
      return [...(music ? ['music'] : []), ...(sfx ? ['explode'] : [])];
    },
  },
};
