// The bar that shows the time left for a level, or for a question of a duel.
import type { Alarm, Clock } from '../../kit/rules/clock.ts';

export class TimeBar {
  private alarm: Alarm | null = null;
  /** Seconds that were left when the bar was halted. */
  private rest: number;

  /** The limit is in seconds. */
  constructor(
    private readonly clock: Clock,
    private readonly limit: number,
    private readonly runsOut = () => {},
  ) {
    this.rest = limit;
  }

  /** Seconds left. */
  get timeRemain(): number {
    return this.alarm ? Math.max(0, this.clock.left(this.alarm) / 1000) : this.rest;
  }

  /** From 1 (full) to 0. */
  get fill(): number {
    return this.timeRemain / this.limit;
  }

  /** Fills the bar, and lets the time run. */
  start(): void {
    this.halt();
    this.alarm = this.clock.after(this.limit * 1000, this.runsOut);
  }

  halt(): void {
    this.rest = this.timeRemain;
    if (this.alarm) this.clock.cancel(this.alarm);
    this.alarm = null;
  }
}
