// Shows what Leo has just done: a sketch as if from his log book, with his own words typed under it.
import Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { schedule } from '../../rules/story/typing.ts';
import { texts } from '../../session.ts';
import { GameWindow } from '../GameWindow.ts';
import { lettering } from '../lettering.ts';
import { onPaper, rimmed } from './words.ts';

const PLATE = { x: 7, y: 128, words: { x: -5, y: -6, width: 540, lineHeight: 26 } };
const COMES = 1000;
const HINT = { waits: 5200, fades: 300 };

export interface Story {
  sketch: string;
  line: string;
}

export function openSketch(state: State, { sketch, line }: Story, onGone: () => void): void {
  const { add, time, tweens } = state;
  const drawing = bringSketch(state, sketch);
  const window = new GameWindow(state, 'sketch', {
    share: 0.6,
    sheets: ['sketchFrame'],
    motion: { from: 0, comes: COMES, to: 0, goes: 1000 },
    build: (put) => {
      const plate = add
        .container(PLATE.x, PLATE.y, [add.image(0, 0, 'ui01', 'backTextSketch')])
        .setVisible(false);
      const hint = rimmed(state, 0, 192, texts.tapToGoOn, 22, { rim: '#0b3f49' }).setAlpha(0);
      put(drawing, add.image(0, 0, 'ui01', 'backSketch'), plate, hint);
      time.delayedCall(COMES, () => {
        if (!window.isOpen) return;
        plate.setVisible(true);
        type(state, plate, line);
        tweens.add({ targets: hint, alpha: 1, delay: HINT.waits, duration: HINT.fades });
      });
    },
    onGone,
  });
}

/** Loads the sketch into an empty container. The story doesn't wait for it: the sketch may appear later. */
function bringSketch(state: State, sketch: string): Phaser.GameObjects.Container {
  const { pictures } = state.page;
  const drawing = state.add.container(0, 0);
  drawing.once(Phaser.GameObjects.Events.DESTROY, () => pictures.free(drawing));
  void pictures
    .loadWithRetry(drawing, [sketch], () => Boolean(drawing.scene))
    .then((isHere) => isHere && drawing.add(state.add.image(0, 0, sketch)));
  return drawing;
}

/** Types the line. Its line breaks are found first, so that each letter appears where it stays. */
function type(state: State, plate: Phaser.GameObjects.Container, line: string): void {
  const { x, y, width, lineHeight } = PLATE.words;
  const whole = onPaper(state, 0, 0, line, 23, width);
  const lines = whole.getWrappedText();
  whole.destroy();
  const rows = lines.map((words, i) => {
    const row = state.write(0, y + (i - (lines.length - 1) / 2) * lineHeight, words, lettering('money', 23));
    return row.setPosition(x - row.width / 2, row.y - row.height / 2).setText('');
  });
  plate.add(rows);
  let place = 0;
  const letters = lines.flatMap((words, row) =>
    [...words].map((_, i) => ({ row: rows[row]!, shown: words.slice(0, i + 1) })),
  );
  for (const at of schedule(lines.join(''))) {
    const { row, shown } = letters[place++]!;
    state.time.delayedCall(at, () => row.scene && row.setText(shown));
  }
}
