// What lies behind a whole screen.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

/** It covers the screen, from the upper left corner on. */
export function showGround(state: State, picture: string): Phaser.GameObjects.Image {
  const ground = state.add.image(0, 0, picture).setOrigin(0);
  state.place(ground, () => ground.setScale(state.page.scale.scaleRatioMax));
  return ground;
}
