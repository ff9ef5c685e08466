// What each screen shows and plays.
import type { Needs } from '../kit/page.ts';

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['preloader'] },
  MainMenu: { sheets: ['menu', 'frames'] },
  Game: { sheets: ['sky', 'flight', 'bosses', 'frames'] },
};
