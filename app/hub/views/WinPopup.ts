// The answer was right: what there is to know about it, and on to the next question.
import { fitWords } from '../../kit/screen/fit-words.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { COUNTER, EXPLANATION, VERDICT } from './lettering.ts';
import { openPopup } from './Popup.ts';

const WIDTH = 460;
const LONG = { x: 280, y: -50, style: EXPLANATION, room: { width: 280, height: 146, closerFrom: 116 } };
const SHORT = { x: 293, y: -63, style: VERDICT, room: { width: 300, height: 110 } };

export interface WinWords {
  title: string;
  body: string;
  /** A word or two, written large. */
  short?: boolean;
}

/** The panel hangs round the popup's upper edge. */
export const openWin = (
  state: State,
  { title, body, short }: WinWords,
  nextPicture: string,
  goOn: () => void,
): Panel =>
  openPopup(state, { width: WIDTH }, (panel) => {
    const { x, y, style, room } = short ? SHORT : LONG;
    const words = state.write(x, y, body, { ...style, wordWrap: { width: room.width } }).setOrigin(0.5);
    panel.add(
      state.add.image(0, -200, 'win').setOrigin(0),
      state.write(WIDTH / 2, -174, title, COUNTER).setOrigin(0.5),
      fitWords(words, room),
      tap(state.add.image(160, 25, nextPicture).setOrigin(0), 'btnNext', goOn),
    );
  });
