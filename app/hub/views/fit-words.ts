// Long words on small plates.
import type Phaser from 'phaser';

export interface Room {
  width: number;
  height: number;
  /** From this height on, the lines stand closer together. */
  closerFrom?: number;
}

const CLOSER = -6;
const SMALLEST = 9;

/** Moves the lines of a text together, and then writes it smaller, until it fits; at last evens them out. */
export function fitWords(
  text: Phaser.GameObjects.Text,
  { width, height, closerFrom = Number.POSITIVE_INFINITY }: Room,
): Phaser.GameObjects.Text {
  if (text.height >= closerFrom) text.setLineSpacing(CLOSER);
  let size = Number.parseInt(String(text.style.fontSize), 10);
  while ((text.width > width || text.height > height) && size > SMALLEST) text.setFontSize(--size);
  return evenLines(text, width);
}

/** Wraps a text into as few lines as the width allows, and these about equally long: no last word stands alone. */
export function evenLines(text: Phaser.GameObjects.Text, width: number): Phaser.GameObjects.Text {
  const { style } = text;
  if (!style.wordWrapWidth) return text;
  const wrapped = (room: number) => {
    style.wordWrapWidth = room;
    return text.getWrappedText().map((line) => line.trim());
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
