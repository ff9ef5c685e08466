// Words and sums of any length on plates of one size.
import type Phaser from 'phaser';

/** A line that is too long for its room grows smaller. */
export const fitLine = (text: Phaser.GameObjects.Text, room: number): Phaser.GameObjects.Text =>
  text.setScale(Math.min(1, room / Math.max(1, text.width)));
