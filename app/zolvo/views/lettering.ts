// How the game writes.
import type Phaser from 'phaser';

type Style = Phaser.Types.GameObjects.Text.TextStyle;

export const WHITE = '#FFFFFF';
export const CYAN = '#01C2CA';
export const ORANGE = '#f6810d';

export const letters = (size: number, color = WHITE): Style => ({
  fontFamily: 'Conv_Neuropol_Medium',
  fontSize: size,
  color,
  align: 'center',
});

/** A line that is too long for its place grows smaller. */
export function fitLine(text: Phaser.GameObjects.Text, room: number): Phaser.GameObjects.Text {
  return text.setScale(Math.min(1, room / Math.max(1, text.width)));
}
