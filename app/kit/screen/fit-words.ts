// Long words on small plates.
import type Phaser from 'phaser';
import { evenLines } from './even-lines.ts';

export interface Room {
  width: number;
  height: number;
  /** From this height on, the lines stand closer together. */
  closerFrom?: number;
}

const CLOSER = -6;
const SMALLEST = 9;

/** How large a text is written, in pixels. */
export const sizeOf = ({ style }: Phaser.GameObjects.Text): number =>
  Number.parseInt(String(style.fontSize), 10);

/** Moves the lines of a text together, and then writes it smaller, until it fits; at last evens them out. */
export function fitWords(
  text: Phaser.GameObjects.Text,
  { width, height, closerFrom = Number.POSITIVE_INFINITY }: Room,
): Phaser.GameObjects.Text {
  if (text.height >= closerFrom) text.setLineSpacing(CLOSER);
  let size = sizeOf(text);
  while ((text.width > width || text.height > height) && size > SMALLEST) text.setFontSize(--size);
  return evenLines(text, width);
}
