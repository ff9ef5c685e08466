// Bars that fill.
import type Phaser from 'phaser';

/** An empty one is invisible: it can't be drawn without a width. */
export function stretch(bar: Phaser.GameObjects.Image, width: number): void {
  const whole = Math.round(width);
  bar.setVisible(whole > 0);
  if (whole > 0) bar.setDisplaySize(whole, bar.displayHeight);
}
