// Lines of words that look at home on their plate.
import type Phaser from 'phaser';

/** Signs that turn a line to run from the right. */
const DIRECTION = /[\u2067\u2069]/g;

/** Wraps a text into as few lines as the width allows, and these about equally long: no last word stands alone. */
export function evenLines(text: Phaser.GameObjects.Text, width: number): Phaser.GameObjects.Text {
  const { style } = text;
  if (!style.wordWrapWidth) return text;
  const wrapped = (room: number) => {
    style.wordWrapWidth = room;
    return text.getWrappedText().map((line) => line.replace(DIRECTION, '').trim());
  };
  const widest = wrapped(width);
  // Too narrow a line would break a long word, which then reads otherwise.
  const isAsGood = (lines: string[]) =>
    lines.length === widest.length && lines.join(' ') === widest.join(' ');
  let [tooNarrow, enough] = [widest.length > 1 ? width / 2 : width, width];
  while (enough - tooNarrow > 2) {
    const between = (tooNarrow + enough) / 2;
    if (isAsGood(wrapped(between))) enough = between;
    else tooNarrow = between;
  }
  return text.setWordWrapWidth(enough, style.wordWrapUseAdvanced);
}
