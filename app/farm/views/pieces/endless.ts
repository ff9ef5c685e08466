// What moves for ever, from where it stands. Each can rest: hand it to the group that it lies in.
import type Phaser from 'phaser';
import type { Motion } from '../../../kit/screen/motions.ts';

type Thing = Phaser.GameObjects.Image | Phaser.GameObjects.Container;

interface Hop {
  height?: number;
  up?: number;
  /** It bounces when it comes down. */
  down?: number;
  rest?: number;
}

/** Hops now and then, to be noticed. */
export function hop(thing: Thing, { height = 5, up = 50, down = 250, rest = 1000 }: Hop = {}): Motion {
  const { y } = thing;
  return thing.scene.tweens.chain({
    targets: thing,
    loop: -1,
    tweens: [
      { y: y - height, duration: up, delay: rest },
      { y, duration: down, ease: 'Bounce.easeOut' },
    ],
  });
}

/** Turns round and round, once in so many milliseconds; against the clock if they are negative. */
export const turn = (thing: Thing, milliseconds: number): Motion =>
  thing.scene.tweens.add({
    targets: thing,
    angle: thing.angle + 360 * Math.sign(milliseconds),
    duration: Math.abs(milliseconds),
    repeat: -1,
  });

/** Floats down by so much and up again. */
export const float = (thing: Thing, by: number, milliseconds: number): Motion =>
  thing.scene.tweens.add({ targets: thing, y: thing.y + by, duration: milliseconds, repeat: -1, yoyo: true });
