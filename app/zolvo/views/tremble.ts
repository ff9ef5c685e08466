// What flies trembles for a moment at a large burst; panels and buttons keep their places.
import type { State } from '../../kit/screen/state.ts';

/** In window pixels and milliseconds. */
const REACH = { x: 3, y: 5 };
const LASTS = 260;
const SWINGS = 3;

/** Swings round the end, less and less far. */
const swinging = (time: number) => 1 - (1 - time) ** 2 * Math.cos(2 * Math.PI * SWINGS * time);

export function tremble({ tweens, cameras }: State): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  tweens.add({
    targets: cameras.main,
    scrollX: { from: REACH.x, to: 0 },
    scrollY: { from: REACH.y, to: 0 },
    ease: swinging,
    duration: LASTS,
  });
}

/** For panels that open over what flies. */
export function calm({ tweens, cameras }: State): void {
  tweens.killTweensOf(cameras.main);
  cameras.main.setScroll(0, 0);
}
