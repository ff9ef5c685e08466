// What each screen shows and plays. Popups and full screens bring their own, and so does each kind that is planted.
import type { Needs } from '../kit/page/page.ts';

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['loading', 'loadingBar'] },
  Game: { sheets: ['land', 'farm', 'moving', 'plots', 'signs'] },
};
