// The sun turns until the next screen is there.
import Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

/** What comes sooner needs no sign. */
const UNNOTICED = 300;
const FRAMES = 12;

export function showWaiting(state: State): Phaser.GameObjects.Container {
  const veil = state.add.rectangle(0, 0, 1, 1, 0, 0.6).setOrigin(0);
  const sun = state.add.image(0, 0, 'loadingico', 'loadingico-idle_0.png');
  const whole = state.add.container(0, 0, [veil, sun]).setVisible(false);
  state.place(whole, () => {
    const { realWidth, realHeight } = state.page.scale;
    veil.setScale(realWidth, realHeight);
    sun.setPosition(realWidth / 2, realHeight / 2);
  });
  let frame = 0;
  const timer = state.time.addEvent({
    ...{ delay: 1000 / FRAMES, startAt: 0, loop: true },
    callback: () => {
      frame += 1;
      whole.setVisible(frame > (UNNOTICED * FRAMES) / 1000);
      sun.setFrame(`loadingico-idle_${frame % FRAMES}.png`);
    },
  });
  return whole.once(Phaser.GameObjects.Events.DESTROY, () => timer.remove());
}
