// Fits texts of several lines into the room on their plates.
import type Phaser from 'phaser';
import { evenLines } from './even-lines.ts';

export interface Room {
  width: number;
  height: number;
  /** In a text of this height or more, the lines stand closer together. */
  closerFrom?: number;
}

/** Change of the space between lines, in pixels. */
const CLOSER = -6;
/** Smallest size of letters, in pixels. */
const SMALLEST = 9;

/** Size of a text's letters, in pixels. */
export const sizeOf = ({ style }: Phaser.GameObjects.Text): number =>
  Number.parseInt(String(style.fontSize), 10);

/** Moves a text's lines together, then makes its letters smaller until it fits, and evens the lines out. */
export function fitWords(
  text: Phaser.GameObjects.Text,
  { width, height, closerFrom = Number.POSITIVE_INFINITY }: Room,
): Phaser.GameObjects.Text {
  if (text.height >= closerFrom) text.setLineSpacing(CLOSER);
  let size = sizeOf(text);
  while ((text.width > width || text.height > height) && size > SMALLEST) text.setFontSize(--size);
  return evenLines(text, width);
}
