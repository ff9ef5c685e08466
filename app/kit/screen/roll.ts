// How a list moves: with the finger, by itself when it was thrown, and back when it is beyond its ends.

/** Time in which a thrown list loses two thirds of its speed, in milliseconds. */
const SLOWING = 325;
/** A third of the time in which a list comes most of the way back from beyond an end, in milliseconds. */
const SPRING = 70;
/** Speed below which a list stops, in pixels a millisecond. */
const STANDS = 0.02;
/** Highest speed of a list, in pixels a millisecond. */
const FASTEST = 4;
/** Time before the finger lifts in which its moves count as a throw, in milliseconds. */
const THROW = 100;

export class Roll {
  /** How far the list has been pulled: 0 shows its beginning. */
  position = 0;
  /** The positions where the list rests at its two ends. */
  ends = { first: 0, last: 0 };
  /** Whether the list moves by itself. */
  isFree = false;
  private speed = 0;
  private start = 0;
  /** The finger's moves since `stop`: when, and how far it had pulled the list by then. */
  private way: { at: number; pulled: number }[] = [];

  /** `overflow`: how far a finger can pull the list beyond its ends at most. */
  constructor(private readonly overflow: number) {}

  /** Stops the list, because a finger has come down on it or the code moves it. */
  stop(): void {
    this.isFree = false;
    this.speed = 0;
    const { end, beyond } = this.measure(this.position);
    this.start = end + (beyond * this.overflow) / Math.max(1, this.overflow - Math.abs(beyond));
    this.way = [];
  }

  /** Moves the list with the finger, which has pulled it this far since `stop`. `at` is in milliseconds. */
  pull(pulled: number, at: number): void {
    this.way.push({ at, pulled });
    const { end, beyond } = this.measure(this.start + pulled);
    // Beyond an end the list follows the finger less and less.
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

  /** Moves the list by itself, for so many milliseconds. */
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

  /** Returns the nearest position where the list may rest, and how far `position` is beyond that. */
  private measure(position: number): { end: number; beyond: number } {
    const end = Math.max(this.ends.first, Math.min(this.ends.last, position));
    return { end, beyond: position - end };
  }
}
