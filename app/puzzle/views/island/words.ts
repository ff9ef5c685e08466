// The two kinds of writing in the windows: dark on paper, and white with a rim.
import type Phaser from 'phaser';
import { evenLines } from '../../../kit/screen/even-lines.ts';
import type { State } from '../../../kit/screen/state.ts';
import { lettering } from '../lettering.ts';

type Style = Phaser.Types.GameObjects.Text.TextStyle;

/** Dark words on paper, centred at (x, y), in as many lines as they need. */
export const onPaper = (state: State, x: number, y: number, words: string, fontSize: number, width = 420) =>
  evenLines(
    state
      .write(x, y, words, lettering('money', fontSize, { align: 'center', wordWrap: { width } }))
      .setOrigin(0.5),
    width,
  );

/** White words or numbers with a rim, centred at (x, y). */
export const rimmed = (
  state: State,
  x: number,
  y: number,
  words: string | number,
  fontSize: number,
  { rim = '#5a2a0e', ...changes }: Style & { rim?: string } = {},
) =>
  state
    .write(
      x,
      y,
      String(words),
      lettering('title', fontSize, { stroke: rim, strokeThickness: Math.ceil(fontSize / 5), ...changes }),
    )
    .setOrigin(0.5);
