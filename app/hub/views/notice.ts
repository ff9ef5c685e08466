// A popup with a kitten, a message and one button to go on.
import { fitWords } from '../../kit/screen/fit-words.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { HEADING, MESSAGE, POPUP_BUTTON } from './lettering.ts';
import { openPopup, type PopupPlace } from './popup.ts';

const WIDTH = 450;
/** The paper beside the photo, without its margins. */
const PAPER = { width: 260, height: 100 };

export interface NoticeWords {
  title: string;
  body: string;
  button: string;
}

export interface NoticeActs {
  go: () => void;
  close: () => void;
}

export const openNotice = (
  state: State,
  words: NoticeWords,
  acts: NoticeActs,
  place: Omit<PopupPlace, 'width'> = {},
): Panel => openPopup(state, { width: WIDTH, ...place }, (panel) => draw(panel, words, acts));

function draw(panel: Panel, { title, body, button }: NoticeWords, { go, close }: NoticeActs): void {
  const { state } = panel;
  const goButton = tap(state.add.image(175, 210, 'getBtn').setOrigin(0), 'getBtn', go, { margin: 12 });
  const cross = state.add.image(400, 15, 'closeBtn').setOrigin(0);
  const message = state.write(290, 130, body, { ...MESSAGE, wordWrap: PAPER }).setOrigin(0.5);
  panel.add(
    state.add.image(0, 0, 'islandForm').setOrigin(0),
    goButton,
    tap(cross, 'closeBtn', close, { on: 'press', margin: 12 }),
    state.write(goButton.x + goButton.width / 2, 216, button, POPUP_BUTTON).setOrigin(0.5, 0),
    state.write(WIDTH / 2, 21, title, HEADING).setOrigin(0.5, 0),
    fitWords(message, PAPER),
  );
}
