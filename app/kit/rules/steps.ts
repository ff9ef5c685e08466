// Play moves in even steps, sixty a second, however fast the screen draws.

/** In seconds. */
export const STEP = 1 / 60;

export const steps = (milliseconds: number): number => Math.round(milliseconds / (STEP * 1000));

/** After a longer halt the game goes on where it was, rather than catching up. */
const MOST_AT_ONCE = steps(250);

export class StepClock {
  /** Which part of the next step has passed: what flies is drawn that much ahead. */
  ahead = 0;

  /** How many steps are due now that this time has passed. */
  due(milliseconds: number): number {
    const passed = this.ahead + milliseconds / (STEP * 1000);
    const whole = Math.floor(passed);
    this.ahead = passed - whole;
    return Math.min(whole, MOST_AT_ONCE);
  }
}

/** Rings once when its time is over. */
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

  /** Takes a step, and tells whether it was the last. */
  rings(): boolean {
    if (!this.runs) return false;
    this.left -= 1;
    return !this.runs;
  }
}
