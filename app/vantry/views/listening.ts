// Turns buttons on while the round waits for the player; at all other times they are off, and darker.
import type Phaser from 'phaser';

const SHADE = 0x9a94b4;

export function listenTo(on: boolean, button: Phaser.GameObjects.Image, caption?: Phaser.GameObjects.Text) {
  if (on) button.setInteractive();
  else button.disableInteractive();
  for (const part of [button, caption]) part?.setTint(on ? 0xffffff : SHADE);
}
