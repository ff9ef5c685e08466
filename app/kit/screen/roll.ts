// How a list moves: with the finger, on by itself once it is thrown, and back from beyond its ends.

/** A thrown list loses two thirds of its speed in this time, in milliseconds. */
const SLOWING = 325;
/** Pulled beyond an end, it has come most of the way back after three times this time. */
const SPRING = 70;
/** In pixels a millisecond: slower than this it stands. */
const STANDS = 0.02;
const FASTEST = 4;
/** Only what the finger did last is a throw, in milliseconds. */
const THROW = 100;

export class Roll {
  /** How far on the list is: 0 shows its beginning. */
  position = 0;
  /** Where it comes to rest at its ends. */
  ends = { first: 0, last: 0 };
  /** Whether it moves by itself. */
  isFree = false;
  private speed = 0;
  private start = 0;
  private way: { at: number; pulled: number }[] = [];

  /** How far beyond its ends a finger can pull it at most. */
  constructor(private readonly overflow: number) {}

  /** A finger has come down on it, or code has: it stands. */
  stop(): void {
    this.isFree = false;
    this.speed = 0;
    const { end, beyond } = this.measure(this.position);
    this.start = end + (beyond * this.overflow) / Math.max(1, this.overflow - Math.abs(beyond));
    this.way = [];
  }

  /** The finger has pulled it so far on since then; `at` is a time in milliseconds. */
  pull(pulled: number, at: number): void {
    this.way.push({ at, pulled });
    const { end, beyond } = this.measure(this.start + pulled);
    // Beyond an end it follows the finger less and less.
    this.position = end + (beyond && (beyond * this.overflow) / (Math.abs(beyond) + this.overflow));
  }

  letGo(at: number): void {
    const [from, ...rest] = this.way.filter((spot) => at - spot.at < THROW);
    const to = rest.at(-1);
    if (from && to) this.speed = (to.pulled - from.pulled) / Math.max(1, at - from.at);
    this.speed = Math.min(FASTEST, Math.max(-FASTEST, this.speed));
    this.isFree = true;
    this.settle();
  }

  /** So many milliseconds have passed. */
  step(passed: number): void {
    const { end, beyond } = this.measure(this.position);
    if (beyond === 0) {
      const left = Math.exp(-passed / SLOWING);
      this.position += this.speed * SLOWING * (1 - left);
      this.speed *= left;
    } else {
      // A spring that comes to rest without swinging.
      const left = Math.exp(-passed / SPRING);
      const pull = this.speed + beyond / SPRING;
      this.position = end + (beyond + pull * passed) * left;
      this.speed = (this.speed - (pull * passed) / SPRING) * left;
    }
    this.settle();
  }

  private settle(): void {
    const { end, beyond } = this.measure(this.position);
    const isHome = Math.abs(beyond) < 0.5 && Math.abs(this.speed) < STANDS;
    if (!isHome && (beyond === 0 || this.overflow > 0)) return;
    this.position = end;
    this.isFree = false;
  }

  /** The nearest place where it may rest, and how far beyond that it is. */
  private measure(position: number): { end: number; beyond: number } {
    const end = Math.max(this.ends.first, Math.min(this.ends.last, position));
    return { end, beyond: position - end };
  }
}
