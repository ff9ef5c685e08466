// Greys out a button that the player can't pay for.
import type Phaser from 'phaser';
import type { Layer } from './visitor.ts';

export function greyOut(button: Layer): void {
  for (const part of button.list) (part as Phaser.GameObjects.Image).setTint(0xbfbfbf);
}
