// The player's cat: how it runs and turns, and where it holds the cloth, the trampoline for falling kittens.
import { STEP } from '../../kit/rules/steps.ts';
import { type Box, touch } from './flight.ts';

export type Side = 'left' | 'right';
export type Pose = 'stand' | 'run' | 'back' | 'turn';

/** Which controls are held; when both are, left wins. */
export interface Held {
  left: boolean;
  right: boolean;
}

const START = 357;
export const FEET = 504;
/** How high over its feet the cat carries the cloth. */
const CLOTH_OVER_FEET = 120;
const CLOTH_THICK = 2;
const CLOTH = 80;
const [LEFT_END, RIGHT_END] = [200, 1100];
/** How long a turn takes, in milliseconds: twelve frames, 23 a second. */
export const TURN_TAKES = (12 / 23) * 1000;
const DOUBLE_PRESS = 600;

export class Cat {
  /** The cat's right edge, which the view follows. */
  x = START;
  /** In pixels a second. */
  vx = 0;
  catDirection: Side = 'right';
  pose: Pose = 'stand';
  width = CLOTH;
  private readonly pressed: Partial<Record<Side, number>> = {};

  /** Where the cloth is. A wider cloth grows equally to both sides. */
  get cloth(): Box {
    const x = this.x - (CLOTH + this.width) / 2;
    return { x, y: FEET - CLOTH_OVER_FEET, width: this.width, height: CLOTH_THICK };
  }

  touches(body: Box): boolean {
    return touch(this.cloth, body);
  }

  /**
   * Runs for one step: at full `speed` the way the cat faces, at half of it backwards. A new `clothWidth`
   * takes effect when the cat stands still.
   */
  move({ left, right }: Held, speed: number, clothWidth: number): void {
    const side = left ? 'left' : right ? 'right' : null;
    const turns = this.pose === 'turn';
    const forward = side === this.catDirection;
    if (!turns) this.pose = !side ? 'stand' : forward ? 'run' : 'back';
    if (this.pose === 'stand') this.width = clothWidth;
    this.vx = this.mayGo(side) ? (side === 'left' ? -1 : 1) * (forward ? speed : speed / 2) : 0;
    this.x += this.vx * STEP;
  }

  halt(): void {
    this.vx = 0;
    if (this.pose !== 'turn') this.pose = 'stand';
  }

  /** Whether this press turns the cat: it is the second of two quick presses on the side behind the cat. */
  turnsAt(side: Side, now: number): boolean {
    const since = now - (this.pressed[side] ?? Number.NEGATIVE_INFINITY);
    this.pressed[side] = now;
    return since > 0 && since < DOUBLE_PRESS && side !== this.catDirection;
  }

  turn(): void {
    this.catDirection = this.catDirection === 'left' ? 'right' : 'left';
    this.pose = 'turn';
  }

  private mayGo(side: Side | null): boolean {
    if (!side) return false;
    return side === 'left' ? this.cloth.x > LEFT_END : this.cloth.x < RIGHT_END;
  }
}
