// The clock of a round: runs actions after a delay, or as soon as no other action waits, and plays coroutines.
// A function that a coroutine yields has to call `resume`: unlike in a screen's scripts, it isn't polled.

export interface Alarm {
  at: number;
  ring: () => void;
  /** True for an alarm set aside: `whenQuiet` doesn't wait for it, and `clear` doesn't cancel it. */
  aside: boolean;
}

/**
 * Actions with waits between them, written as a generator function. It yields what it waits for: a time in
 * milliseconds, or a function that calls its argument `resume` when the wait is over. If the clock is cleared
 * while a coroutine waits for it, the coroutine never goes on.
 */
export type Coroutine<Result = void> = Generator<number | ((resume: () => void) => void), Result, void>;

export class Clock {
  private now = 0;
  /** In the order in which they ring. */
  private alarms: Alarm[] = [];
  private lull: (() => void)[] = [];

  after(delay: number, ring: () => void, { aside = false } = {}): Alarm {
    const alarm = { at: this.now + delay, ring, aside };
    const later = this.alarms.findIndex(({ at }) => at > alarm.at);
    this.alarms.splice(later < 0 ? this.alarms.length : later, 0, alarm);
    return alarm;
  }

  play(coroutine: Coroutine): void {
    const { done, value: wait } = coroutine.next();
    if (done) return;
    const resume = () => this.play(coroutine);
    if (typeof wait === 'number') this.after(wait, resume);
    else wait(resume);
  }

  /** Calls `go` once an alarm has rung and only those set aside are left. Several calls keep their order. */
  whenQuiet(go: () => void): void {
    this.lull.push(go);
  }

  /** Milliseconds until an alarm rings. */
  left(alarm: Alarm): number {
    return alarm.at - this.now;
  }

  cancel(alarm: Alarm): void {
    this.alarms = this.alarms.filter((other) => other !== alarm);
  }

  /** Cancels everything but the alarms set aside. */
  clear(): void {
    this.alarms = this.alarms.filter(({ aside }) => aside);
    this.lull = [];
  }

  /** Lets time pass. Each alarm rings at its own moment, however long a frame took. */
  advance(milliseconds: number): void {
    const end = this.now + milliseconds;
    for (let next = this.alarms[0]; next && next.at <= end; next = this.alarms[0]) {
      this.alarms.shift();
      this.now = next.at;
      next.ring();
      if (this.alarms.every(({ aside }) => aside)) for (const go of this.lull.splice(0)) go();
    }
    this.now = end;
  }
}
