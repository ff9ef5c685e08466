// Turns the show's buttons on and off.
import type Phaser from 'phaser';

type Part = Phaser.GameObjects.Image | Phaser.GameObjects.Text;

const SHADE = 0x9a94b4;

/** Turns a button on while the round waits for the player; at all other times the button is off, and darker. */
export function setEnabled(on: boolean, button: Phaser.GameObjects.Image, ...captions: Part[]): void {
  if (on) button.setInteractive();
  else button.disableInteractive();
  light(on, button, ...captions);
}

/** Shows a button bright, or darker if it does nothing now. */
export function light(on: boolean, ...parts: Part[]): void {
  for (const part of parts) part.setTint(on ? 0xffffff : SHADE);
}
