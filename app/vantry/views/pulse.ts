// A beat that draws the eye: twice a little larger and back.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

export function pulse(state: State, thing: Phaser.GameObjects.Image | Phaser.GameObjects.Container): void {
  state.tweens.add({
    targets: thing,
    scale: { from: 1, to: 1.1 },
    duration: 200,
    ease: 'Sine.easeInOut',
    yoyo: true,
    repeat: 1,
  });
}
