// The sign of waiting: three dots that beat in the middle of the screen. A short wait shows none.
//
//   const pictures = await withDots(this, fetchPictures());
import Phaser from 'phaser';
import { pop, pulse, stop } from './motions.ts';
import type { State } from './state.ts';

/** Longest wait that nobody notices, in milliseconds: the dots appear only after it. */
export const UNNOTICED = 300;
/** A depth above all that screens use. */
const ON_TOP = 1_000_000;

/** Waits for something, and shows the player the dots meanwhile. */
export async function withDots<Result>(state: State, coming: Promise<Result>): Promise<Result> {
  const dots = waitingDots(state);
  try {
    return await coming;
  } finally {
    dots.destroy();
  }
}

/** Shows the dots. The caller has to destroy them. */
export function waitingDots(state: State): Phaser.GameObjects.Container {
  const { add } = state;
  const plate = add.rectangle(0, 0, 140, 52, 0x2b2350, 0.8).setRounded(26);
  const dots = [-36, 0, 36].map((x) => add.circle(x, 0, 10, 0xffffff));
  const all = add.container(0, 0, [plate, ...dots]);
  pop(all, { delay: UNNOTICED });
  dots.forEach((dot, i) => {
    pulse(dot, { peak: 0.5, delay: i * 150 });
  });
  const sign = add.container(0, 0, all).setDepth(ON_TOP).setScrollFactor(0, 0, true);
  state.place(sign, () => {
    const { realHeight, realWidth, scaleRatio } = state.page.scale;
    sign.setPosition(realWidth / 2, realHeight / 2).setScale(scaleRatio);
  });
  return sign.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
    if (!withState) for (const thing of [all, ...dots]) stop(thing);
  });
}
