// The sign of waiting: three dots beat in the middle of the screen. What comes soon needs none.
//
//   const dots = waitingDots(this);
//   await whatThePlayerWaitsFor;
//   dots.destroy();
import Phaser from 'phaser';
import { pop, pulse, stop } from './motions.ts';
import type { State } from './state.ts';

/** What comes within so many milliseconds is there before anybody misses it. */
const UNNOTICED = 300;
/** Above all that a screen sets in order by depth. */
const ON_TOP = 1_000_000;

export function waitingDots(state: State): Phaser.GameObjects.Container {
  // Their rims show them on snow, too.
  const dots = [-36, 0, 36].map((x) => state.add.circle(x, 0, 11, 0xffffff).setStrokeStyle(4, 0x2b2350));
  dots.forEach((dot, i) => {
    pop(dot, { delay: UNNOTICED, onEnd: () => pulse(dot, { peak: 0.5, delay: i * 150 }) });
  });
  const sign = state.add.container(0, 0, dots).setDepth(ON_TOP).setScrollFactor(0, 0, true);
  state.place(sign, () => {
    const { realHeight, realWidth, scaleRatio } = state.page.scale;
    sign.setPosition(realWidth / 2, realHeight / 2).setScale(scaleRatio);
  });
  return sign.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
    if (!withState) dots.forEach(stop);
  });
}
