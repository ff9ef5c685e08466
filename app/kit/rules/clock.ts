// The round's own clock: actions that wait for their moment, and those that wait until nothing else waits.

export interface Alarm {
  at: number;
  ring: () => void;
  /** Runs beside the talk: the talk doesn't wait for it. */
  aside: boolean;
}

/**
 * A scene of the show. It yields what it waits for: milliseconds, or something that calls it back.
 * A scene whose clock was cleared meanwhile is never called back.
 */
export type Scene<Result = void> = Generator<number | ((goOn: () => void) => void), Result, void>;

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

  play(scene: Scene): void {
    const { done, value: wait } = scene.next();
    if (done) return;
    const goOn = () => this.play(scene);
    if (typeof wait === 'number') this.after(wait, goOn);
    else wait(goOn);
  }

  /** Runs as soon as no alarm waits any more but those aside; several run in the order in which they asked. */
  whenQuiet(go: () => void): void {
    this.lull.push(go);
  }

  /** How long until an alarm rings. */
  left(alarm: Alarm): number {
    return alarm.at - this.now;
  }

  cancel(alarm: Alarm): void {
    this.alarms = this.alarms.filter((other) => other !== alarm);
  }

  /** Forgets everything but what runs aside. */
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
