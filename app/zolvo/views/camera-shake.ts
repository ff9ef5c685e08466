// Shakes the camera for a moment at a large explosion. Panels and buttons keep their places.
import type { State } from '../../kit/screen/state.ts';

/** How far the camera moves, in window pixels, and for how many milliseconds. */
const REACH = { x: 3, y: 5 };
const LASTS = 260;
const SWINGS = 3;

/** An easing that swings around the end, less and less far. */
const swinging = (time: number) => 1 - (1 - time) ** 2 * Math.cos(2 * Math.PI * SWINGS * time);

export function shakeCamera({ tweens, cameras }: State): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  tweens.add({
    targets: cameras.main,
    scrollX: { from: REACH.x, to: 0 },
    scrollY: { from: REACH.y, to: 0 },
    ease: swinging,
    duration: LASTS,
  });
}

/** Ends the shaking at once, for panels that open over the flight. */
export function stopShake({ tweens, cameras }: State): void {
  tweens.killTweensOf(cameras.main);
  cameras.main.setScroll(0, 0);
}
