// The time that is left: a bar in its trough, and a clock that gets uneasy towards the end, and can ring.
import type Phaser from 'phaser';
import { Bar } from '../../kit/screen/bar.ts';
import { pulse, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import type { TimeBar } from '../rules/time-bar.ts';

/** In this many last seconds, the clock beats once a second. */
const HURRY = 5;
const BEAT = { peak: 1.2, each: 125, beats: 1 };
const RINGS = { swells: { peak: 1.5, each: 350, beats: 1 }, shakes: { by: 7, times: 7 } };

export class TimeTrough {
  private readonly bar: Bar;
  private readonly clock: Phaser.GameObjects.Image;
  private secondsLeft = Number.POSITIVE_INFINITY;

  /** `x` and `y` are the upper left corner. The keys of the pictures begin with `screen`. */
  constructor(
    state: State,
    board: Phaser.GameObjects.Container,
    { x, y, screen }: { x: number; y: number; screen: 'game' | 'pvp' },
  ) {
    const { add } = state;
    this.bar = new Bar(add.image(x + 16, y + 15, `${screen}TimerProgress`).setOrigin(0));
    this.clock = add.image(x + 8, y + 23, `${screen}Timer`);
    board.add([add.image(x, y, `${screen}TimerDesk`).setOrigin(0), this.bar.picture, this.clock]);
  }

  show({ fill, timeRemain }: TimeBar): void {
    this.bar.length = this.bar.full * fill;
    const seconds = Math.ceil(timeRemain);
    if (seconds < this.secondsLeft && seconds > 0 && seconds <= HURRY) pulse(this.clock, BEAT);
    this.secondsLeft = seconds;
  }

  /** Lets the clock of a level shake and turn red, and stay so. */
  ring(): void {
    pulse(this.clock.setFrame('rings'), RINGS.swells);
    shake(this.clock, RINGS.shakes);
  }
}
