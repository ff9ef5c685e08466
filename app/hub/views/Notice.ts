// A panel with a kitten that tells something and has one button to go on.

import { fitWords } from '../../kit/screen/fit-words.ts';
import { tap } from '../../kit/screen/tap.ts';
import { COUNTER, HEADING, MESSAGE } from './lettering.ts';
import type { PopupLayer, PopupPlace } from './PopupLayer.ts';

const WIDTH = 450;

export interface NoticeWords {
  title: string;
  body: string;
  button: string;
}

export interface NoticeActs {
  go: () => void;
  close: () => void;
}

export function showNotice(
  layer: PopupLayer,
  { title, body, button }: NoticeWords,
  { go, close }: NoticeActs,
  place: Omit<PopupPlace, 'width'> = {},
): void {
  const { state } = layer;
  const goButton = tap(state.add.image(175, 210, 'getBtn').setOrigin(0), 'getBtn', go);
  const message = state.write(290, 130, body, { ...MESSAGE, wordWrap: { width: 280 } }).setOrigin(0.5);
  layer.open(
    [
      state.add.image(0, 0, 'islandForm').setOrigin(0),
      goButton,
      tap(state.add.image(400, 15, 'closeBtn').setOrigin(0), 'closeBtn', close, { on: 'press', margin: 12 }),
      state.write(goButton.x + goButton.width / 2, 216, button, COUNTER).setOrigin(0.5, 0),
      state.write(WIDTH / 2, 21, title, HEADING).setOrigin(0.5, 0),
      fitWords(message, { width: 280, height: 100 }),
    ],
    { width: WIDTH, ...place },
  );
}
