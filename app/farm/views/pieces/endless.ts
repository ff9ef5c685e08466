// Endless motions of a thing around the place where it stands. Hand them to its `Group`: there they can rest.
import type Phaser from 'phaser';
import type { Motion } from '../../../kit/screen/motions.ts';

type Thing = Phaser.GameObjects.Image | Phaser.GameObjects.Container;

interface Hop {
  height?: number;
  up?: number;
  /** Milliseconds of the way down, on which the thing bounces. */
  down?: number;
  rest?: number;
}

/** Lets a thing hop now and then, so that it is noticed. */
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

/** Turns a thing for ever, once in so many milliseconds. A negative number turns it anticlockwise. */
export const turn = (thing: Thing, milliseconds: number): Motion =>
  thing.scene.tweens.add({
    targets: thing,
    angle: thing.angle + 360 * Math.sign(milliseconds),
    duration: Math.abs(milliseconds),
    repeat: -1,
  });

/** Lets a thing float down by `by` and up again. Each way takes so many milliseconds. */
export const float = (thing: Thing, by: number, milliseconds: number): Motion =>
  thing.scene.tweens.add({ targets: thing, y: thing.y + by, duration: milliseconds, repeat: -1, yoyo: true });
