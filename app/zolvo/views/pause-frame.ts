// The panel of a pause: the player flies on, or goes home.
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Lang } from '../texts.ts';
import { letters } from './lettering.ts';
import { openPlate } from './plate.ts';

const ROWS = [
  { key: 'pauseStart', y: 120, text: 'pauseResume', leads: 'on' },
  { key: 'pauseMenu', y: 204, text: 'pauseMenu', leads: 'home' },
  { key: 'pauseExit', y: 288, text: 'pauseExit', leads: 'home' },
] as const;
const ROOM = 190;

export const openPause = (state: State, texts: Lang, lead: Record<'on' | 'home', () => void>): Panel =>
  openPlate(state, texts.pauseFrame, (panel) => {
    for (const { key, y, text, leads } of ROWS) {
      const caption = state.write(146, y + 40, texts[text], letters(20)).setOrigin(0, 0.5);
      panel.add(
        tap(state.add.image(60, y, key).setOrigin(0), key, lead[leads]),
        tap(fitLine(caption, ROOM), `${key}Txt`, lead[leads], { margin: 12 }),
      );
    }
  });
