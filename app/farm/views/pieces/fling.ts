// Throws small pictures into the air, which fall and vanish.
import type Phaser from 'phaser';
import type { Layer } from './visitor.ts';

type Range = readonly [least: number, most: number];

export interface Throw {
  /** Both speeds are in pixels a second; a negative `speedY` goes up. */
  speedX: Range;
  speedY: Range;
  /** The speed that is added downwards each second, in pixels a second. */
  gravity: number;
  scale: Range;
  /** In milliseconds. */
  lasts: number;
  /** How opaque the picture is in the end; by default it doesn't fade. */
  alpha?: number;
}

const within = ([least, most]: Range): number => least + Math.random() * (most - least);

export function fling(
  layer: Layer,
  x: number,
  y: number,
  [key, frame]: readonly [key: string, frame: string],
  { speedX, speedY, gravity, scale, lasts, alpha = 1 }: Throw,
): Phaser.GameObjects.Image {
  const { add, tweens } = layer.scene;
  const thing = add.image(x, y, key, frame).setScale(within(scale));
  layer.add(thing);
  const [across, up] = [within(speedX), within(speedY)];
  tweens.add({
    targets: thing,
    alpha,
    duration: lasts,
    onUpdate: ({ progress }) => {
      const seconds = (progress * lasts) / 1000;
      thing.setPosition(x + across * seconds, y + up * seconds + (gravity * seconds ** 2) / 2);
    },
    onComplete: () => thing.destroy(),
  });
  return thing;
}

export function burst(amount: number, ...thrown: Parameters<typeof fling>): void {
  for (let i = 0; i < amount; i++) fling(...thrown);
}
