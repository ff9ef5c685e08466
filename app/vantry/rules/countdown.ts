// The countdown of a question: 31 frames, a second each.
import type { Alarm, Clock } from '../../kit/rules/clock.ts';

const LAST_FRAME = 30;
const SECOND = 1000;

export class Countdown {
  private frame = 0;
  private next: Alarm | null = null;
  /** Milliseconds left of the running second while the countdown is paused; else null. */
  private rest: number | null = null;

  constructor(
    private readonly clock: Clock,
    private readonly show: (frame: number) => void,
    private readonly onEnd: () => void,
  ) {}

  /** True from start to end, also while the countdown is paused. */
  get running(): boolean {
    return this.next !== null || this.rest !== null;
  }

  start(): void {
    this.reset();
    this.wait(SECOND);
  }

  pause(): void {
    if (this.next) this.rest = this.clock.left(this.next);
    this.silence();
  }

  resume(): void {
    if (this.rest !== null) this.wait(this.rest);
    this.rest = null;
  }

  /** Ends the countdown, and leaves its current frame on the screen. */
  freeze(): void {
    this.silence();
    this.rest = null;
  }

  reset(): void {
    this.freeze();
    this.frame = 0;
    this.show(0);
  }

  private wait(milliseconds: number): void {
    this.next = this.clock.after(milliseconds, () => this.tick(), { aside: true });
  }

  private tick(): void {
    this.next = null;
    if (this.frame === LAST_FRAME) {
      this.onEnd();
      return;
    }
    this.frame += 1;
    this.show(this.frame);
    this.wait(SECOND);
  }

  private silence(): void {
    if (this.next) this.clock.cancel(this.next);
    this.next = null;
  }
}
