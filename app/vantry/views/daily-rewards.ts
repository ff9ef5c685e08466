// The panel of daily rewards: ten days, with a mark on each day that has been reached.
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { LangData } from '../texts.ts';
import { asset, openDesk } from './desk.ts';
import { HEADLINE, NAME } from './lettering.ts';

const DESK = { picture: 'questDesk', close: 'questClose', x: 880, y: 52 };
const DAYS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/** The middles of the tiles on the desk, five in a row. */
const TILE = { x: 159, step: 160.5, rows: [192, 370] };
/** The mark lies in a corner of the picture, so that no face hides behind it. */
const MARK = { x: 46, y: 26 };
const LABEL = 74;
/** The glow lies round the tile together with its label. */
const GLOW = 16;
/** Today's mark is stamped on after a short delay, so that the player sees it. */
const STAMP = { from: 2.5, peak: 0.9, delay: 400 };

export const openDailyRewards = (state: State, reached: number, onClose: () => void): Panel =>
  openDesk(state, DESK, (panel) => furnish(panel, reached), onClose);

function furnish(panel: Panel, reached: number): void {
  const { state } = panel;
  panel.add(fitLine(state.write(480, 78, LangData.questLabel, HEADLINE).setOrigin(0.5), 700));
  for (const day of DAYS) {
    const x = TILE.x + ((day - 1) % 5) * TILE.step;
    const y = TILE.rows[day > 5 ? 1 : 0]!;
    panel.add(state.write(x, y + LABEL, `${day} ${LangData.vipDay}`, NAME).setOrigin(0.5));
    if (day > reached) continue;
    const isToday = day === reached;
    if (isToday) panel.add(state.add.image(x, y + GLOW, 'questToday'));
    const mark = asset(state, x + MARK.x, y + MARK.y, 'questDone');
    panel.add(mark);
    if (isToday) pop(mark, STAMP);
  }
}
