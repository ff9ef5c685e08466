// The list of the best players of an instant game. No button of the menu opens this list.
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { lettersOf, portrait } from '../../kit/screen/people.ts';
import { ScrollList } from '../../kit/screen/ScrollList.ts';
import type { ScoreLine } from '../social/instant.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';
import { CYAN, letters } from './lettering.ts';

const ROW = 70;
const WINDOW = { x: 28, y: 120, width: 320, height: 450 };

export class ScoresFrame extends Frame {
  constructor(panel: Panel, texts: Lang, players: readonly ScoreLine[], back: () => void) {
    super(panel, 'scoresFrame', texts.scoresFrame);
    const { state } = panel;
    const list = new ScrollList(state, WINDOW);
    players.forEach(({ name, photo, money }, i) => {
      const row = state.add.container(0, 0, [
        state.add.image(0, 0, `scores${Math.min(i + 1, 4)}`).setOrigin(0),
        portrait(state, 10, 10, photo, 50),
        fitLine(state.write(70, 29, lettersOf(name), letters(18)).setOrigin(0, 0.5), 130),
        fitLine(state.write(302, 29, String(money), letters(26, CYAN)).setOrigin(1, 0.5), 90),
      ]);
      list.add(row, ROW);
    });
    panel.add(list.group);
    this.backButton('scoresBack', texts.scoresBack, back);
  }
}
