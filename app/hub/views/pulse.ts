// A button that asks to be tapped: it breathes three times, again and again.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

const EVERY = 3000;
const FIRST_AFTER = 1000;

/** Goes to another scale and back, so many milliseconds each way. */
export function pulse(
  state: State,
  button: Phaser.GameObjects.Image | Phaser.GameObjects.Text,
  { to, each }: { to: number; each: number },
): void {
  const from = button.scale;
  state.time.addEvent({
    delay: EVERY,
    startAt: EVERY - FIRST_AFTER,
    loop: true,
    callback: () =>
      state.tweens.add({
        targets: button,
        scale: { from, to },
        duration: each,
        ease: 'Sine.easeInOut',
        yoyo: true,
        repeat: 2,
      }),
  });
}
