// A second tap means what the first one did. Where a tap has made room for another thing, that one answers only a
// moment later: else two quick taps on a payout would pay it all in again.
import type { Finger, Touchable } from './touch.ts';

type Spot = Pick<Finger, 'x' | 'y'>;

/** The second of two quick taps comes down no farther from the first, in pixels of the window. */
const NEAR = 40;

export class LastTap {
  private thing = '';
  /** On the canvas. */
  private spot: Spot = { x: 0, y: 0 };
  private at = Number.NEGATIVE_INFINITY;
  private readonly waits = new WeakMap<Touchable, number>();

  /** So many milliseconds the thing waits where another one was tapped. */
  warn(thing: Touchable, waits: number): void {
    this.waits.set(thing, waits);
  }

  remember({ name }: Touchable, { x, y }: Spot): void {
    this.thing = name;
    this.spot = { x, y };
    this.renew();
  }

  /** What the tap has done shows only now. */
  renew(): void {
    this.at = performance.now();
  }

  /** It was no tap: the finger pulls something. */
  forget(): void {
    this.at = Number.NEGATIVE_INFINITY;
  }

  /** Whether a touch there is meant for the thing, and not for what lay there before. */
  isFor(thing: Touchable, { x, y }: Spot): boolean {
    const isSecond =
      performance.now() - this.at < (this.waits.get(thing) ?? 0) &&
      Math.hypot(x - this.spot.x, y - this.spot.y) < NEAR * globalThis.devicePixelRatio;
    return !isSecond || thing.name === this.thing || !this.fellOn(thing);
  }

  /** Neighbours were there before: they may be tapped as quickly as anybody likes. */
  private fellOn(thing: Touchable): boolean {
    const { input, cameras } = thing.scene;
    return input.manager.hitTest({ ...this.spot } as Finger, [thing], cameras.main, []).length > 0;
  }
}
