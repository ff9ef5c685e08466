// What the player tapped last. Protects what appears under a tap from the second of two quick taps: the new thing
// answers only a moment later. Otherwise two quick taps on a payout would pay the money in again.
import { shake } from './motions.ts';
import type { Finger, Spot, Touchable } from './touch.ts';

/** How far apart two taps on the same spot can be, in pixels of the window. */
const NEAR = 40;
/** How far a thing shakes when its way is barred, in pixels of the window. */
const SHAKES = 7;

export class LastTap {
  private thing: Touchable | null = null;
  /** Place of the last tap, in canvas pixels. */
  private spot: Spot = { x: 0, y: 0 };
  private at = Number.NEGATIVE_INFINITY;
  private readonly waits = new WeakMap<Touchable, number>();

  /** Sets how many milliseconds the thing waits after a tap on another thing in the same spot. */
  warn(thing: Touchable, waits: number): void {
    this.waits.set(thing, waits);
  }

  remember(thing: Touchable, { x, y }: Spot): void {
    this.thing = thing;
    this.spot = { x, y };
    this.renew();
  }

  /** Call this when the effect of the last tap shows only now: the wait begins again. */
  renew(): void {
    this.at = performance.now();
  }

  /** Call this when the last touch was no tap, because the finger pulls something, or has no part in what follows. */
  forget(): void {
    this.at = Number.NEGATIVE_INFINITY;
  }

  /** Shakes what was tapped, if it is still there: the way that it opens can't be gone now. */
  refuse(): void {
    const { thing, at } = this;
    if (at === Number.NEGATIVE_INFINITY || !thing?.scene) return;
    const panelScale = thing.parentContainer?.getWorldTransformMatrix().scaleX ?? 1;
    const scale = panelScale * thing.scene.cameras.main.zoomX;
    shake(thing, { by: (SHAKES * globalThis.devicePixelRatio) / scale });
  }

  /** Whether a touch on this spot is meant for the thing, and not for what lay there before. */
  isFor(thing: Touchable, { x, y }: Spot): boolean {
    const isSecond =
      performance.now() - this.at < (this.waits.get(thing) ?? 0) &&
      Math.hypot(x - this.spot.x, y - this.spot.y) < NEAR * globalThis.devicePixelRatio;
    return !isSecond || thing.name === this.thing?.name || !this.fellOn(thing);
  }

  /** Whether the last tap fell where this thing lies. Neighbours of the tapped thing needn't wait. */
  private fellOn(thing: Touchable): boolean {
    const { input, cameras } = thing.scene;
    return input.manager.hitTest({ ...this.spot } as Finger, [thing], cameras.main, []).length > 0;
  }
}
