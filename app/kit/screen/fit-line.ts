// Fits texts of one line into the room on their plates.
import type Phaser from 'phaser';

/** Makes a line smaller if it is longer than its room. */
export const fitLine = (text: Phaser.GameObjects.Text, room: number): Phaser.GameObjects.Text =>
  text.setScale(Math.min(1, room / Math.max(1, text.width)));
