// Lets games move in even steps, sixty a second, however fast the screen draws.

/** Length of a step, in seconds. */
export const STEP = 1 / 60;

export const steps = (milliseconds: number): number => Math.round(milliseconds / (STEP * 1000));

/** Most steps due at once: after a longer halt the game goes on where it was, without catching up. */
const MOST_AT_ONCE = steps(250);

export class StepClock {
  /** The part of the next step that has passed, from 0 to 1. Flying things are drawn that much ahead. */
  ahead = 0;

  /** Takes the milliseconds since the last call, and returns how many steps are due. */
  due(milliseconds: number): number {
    const passed = this.ahead + milliseconds / (STEP * 1000);
    const whole = Math.floor(passed);
    this.ahead = passed - whole;
    return Math.min(whole, MOST_AT_ONCE);
  }
}

/** A timer that counts steps. Call `rings` at each step. */
export class StepTimer {
  private left = 0;
  private all = 0;

  set(milliseconds: number): void {
    this.all = steps(milliseconds);
    this.left = this.all;
  }

  get runs(): boolean {
    return this.left > 0;
  }

  /** Whole seconds since it was set. */
  get seconds(): number {
    return Math.floor((this.all - this.left) * STEP);
  }

  /** Takes a step, and returns whether it was the last one. */
  rings(): boolean {
    if (!this.runs) return false;
    this.left -= 1;
    return !this.runs;
  }
}
