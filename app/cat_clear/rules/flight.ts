// How kittens, boosters, coins and bombs fly over the field, from the villain's throw until they are down.
import { STEP, steps } from '../../kit/rules/steps.ts';
import type { Thrown, ThrowPoint } from './throws.ts';

/** `x` and `y` are the upper left corner. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const touch = (a: Box, b: Box): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** The two windows of the villain's tower; 1 is the upper one. */
export type Window = 1 | 2;

export const WORLD = { width: 1393, height: 540 };
export const GROUND = 470;
/** Anything right of this point and below it has reached the basket of the catcher, the cat on the hill. */
export const CATCHER = { x: 1100, y: 150 };

const THROW_TAKES = steps(300);
const THROWN_FROM = 150;
/** The villain's y in each window; his hand is lower by `HAND`. */
export const WINDOWS: Record<Window, number> = { 1: 130, 2: 290 };
const HAND = 50;
const POINTS: Record<ThrowPoint, number> = { 1: 400, 2: 570, 3: 740, 4: 910 };
const TOP = 50;
const DRIFT = 62;
const GRAVITY = 400;
/** How long a kitten on the ground is still seen, in steps: fourteen frames, 23 a second. */
const DYING_TAKES = steps((14 / 23) * 1000);

const SIZES: Record<Thrown, { width: number; height: number }> = {
  kitten: { width: 64, height: 62 },
  sneaker: { width: 60, height: 52 },
  magnet: { width: 56, height: 56 },
  coin: { width: 48, height: 48 },
  bomb: { width: 56, height: 62 },
  time: { width: 56, height: 56 },
};

/** Lets a body fall for one step, exactly: however often it bounces, it rises as high as it fell from. */
export function fall(body: Box & { vx: number; vy: number }, gravity: number): void {
  body.x += body.vx * STEP;
  body.y += body.vy * STEP + (gravity * STEP * STEP) / 2;
  body.vy += gravity * STEP;
}

export class Flyer implements Box {
  x = THROWN_FROM;
  y: number;
  vx = 0;
  vy = 0;
  readonly width: number;
  readonly height: number;
  state: 'thrown' | 'flies' | 'dies' | 'gone' = 'thrown';
  /** True once a kitten has cried out, just above the ground. */
  cries = false;
  private readonly way: { x: number; y: number };
  private left = THROW_TAKES;

  constructor(
    readonly kind: Thrown,
    window: Window,
    point: ThrowPoint,
  ) {
    this.y = WINDOWS[window] + HAND;
    ({ width: this.width, height: this.height } = SIZES[kind]);
    this.way = { x: (POINTS[point] - this.x) / THROW_TAKES, y: (TOP - this.y) / THROW_TAKES };
  }

  /** One step of a throw or of a kitten's end; both go on while play is paused. */
  act(): void {
    if (this.state !== 'thrown' && this.state !== 'dies') return;
    this.left -= 1;
    if (this.state === 'thrown') {
      this.x += this.way.x;
      this.y += this.way.y;
    }
    if (this.left > 0) return;
    if (this.state === 'dies') this.state = 'gone';
    else Object.assign(this, { state: 'flies', y: TOP, vx: DRIFT });
  }

  fly(): void {
    if (this.state !== 'flies') return;
    fall(this, GRAVITY);
    this.x = Math.min(this.x, WORLD.width - this.width);
  }

  get falls(): boolean {
    return this.state === 'flies' && this.vy > 0;
  }

  /** The flyer's next landing on a cloth at `clothY`: `x` of its middle, and `after` how many seconds. */
  landing(clothY: number): { x: number; after: number } {
    const above = Math.max(0, clothY - this.height - this.y);
    const after = (Math.sqrt(this.vy ** 2 + 2 * GRAVITY * above) - this.vy) / GRAVITY;
    return { x: this.x + this.width / 2 + this.vx * after, after };
  }

  get isDown(): boolean {
    return this.y > GROUND;
  }

  get reachesCatcher(): boolean {
    return this.x > CATCHER.x && this.y > CATCHER.y;
  }

  /** Sends the flyer up again as fast as it came down. */
  bounce(): void {
    this.vy = -this.vy;
  }

  die(): void {
    this.state = 'dies';
    this.left = DYING_TAKES;
  }
}
