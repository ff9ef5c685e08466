// The lettering of the cat rescue: white letters with a blue rim.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

const INK = '#16316f';
/** Shares of the given size: the font size, the baseline below `top`, and the distance between two lines. */
const [LETTERS, FOOT, LINE] = [0.92, 0.975, 1.35];

/** Writes words whose first line begins at `top`. They are centred on `x`, or begin there. */
export function write(
  state: State,
  x: number,
  top: number,
  words: string | number,
  size: number,
  anchor: 'middle' | 'left' = 'middle',
): Phaser.GameObjects.Text {
  const letters = size * LETTERS;
  const stroke = letters * 0.2;
  // Some texts centre their lines by leading blanks, which would be in the way here: `align` centres them.
  const lines = String(words).replace(/^ +/gm, '');
  const text = state.write(x, top, lines, {
    font: `900 ${letters}px Rubik`,
    color: '#ffffff',
    align: 'center',
    stroke: INK,
    strokeThickness: stroke,
  });
  text.setShadow(0, letters * 0.07, INK, 0, true, false);
  const { ascent, fontSize } = text.style.getTextMetrics();
  return text
    .setLineSpacing(size * LINE - fontSize - stroke)
    .setOrigin(anchor === 'left' ? 0 : 0.5, 0)
    .setY(top + size * FOOT - ascent - stroke / 2);
}
