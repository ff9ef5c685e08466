// The ladder of ten days, with a mark on each that has been reached.
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { LangData } from '../texts.ts';
import { HEADLINE, NAME } from './lettering.ts';
import { Panel } from './Panel.ts';

const DAYS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/** The middles of the tiles on the desk, five in a row. */
const TILE = { x: 159, step: 160.5, rows: [192, 370] };
const [MARK, LABEL] = [26, 74];

export class DailyRewards extends Panel {
  constructor(state: State, reached: number, onClose: () => void) {
    super(state, { desk: 'questDesk', close: 'questClose', x: 880, y: 52 }, onClose);
    this.group.add(fitLine(this.write(480, 78, LangData.questLabel, HEADLINE), 700));
    for (const day of DAYS) {
      const x = TILE.x + ((day - 1) % 5) * TILE.step;
      const y = TILE.rows[day > 5 ? 1 : 0]!;
      this.group.add(this.write(x, y + LABEL, `${day} ${LangData.vipDay}`, NAME));
      if (day <= reached) this.group.add(this.picture(x, y + MARK, 'questDone'));
    }
  }
}
