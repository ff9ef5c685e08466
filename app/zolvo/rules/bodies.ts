// What flies: its place, its speed, and whether it touches another.
import { STEP, steps } from '../../kit/rules/steps.ts';

export interface Spot {
  x: number;
  y: number;
}

/** What the ship flies in, in window pixels. */
export interface Area {
  width: number;
  height: number;
  /** What appears from now on is this much larger than drawn. */
  ratio: number;
}

/** What a body has just met: a shot, something that hurts, or something that it keeps. */
export type Flash = 'none' | 'shot' | 'blow' | 'gift';

/** A flash is short, and under steady fire it comes four times a second. */
const FLASH = steps(80);
const NEXT_FLASH = steps(250);

export class Body implements Spot {
  alive = false;
  /** Its middle. */
  x = 0;
  y = 0;
  /** Pixels a second. */
  vx = 0;
  vy = 0;
  /** As the player sees it. */
  width = 0;
  height = 0;
  scale = 1;
  /** What it lights up with, for a moment. */
  flash: Flash = 'none';
  private felt: Flash = 'none';
  private sinceFlash = 0;
  /** The part of its height, from the top, that can be hit. */
  protected readonly solid: number = 1;

  place(x: number, y: number, [width, height]: readonly [number, number], scale: number): this {
    this.alive = true;
    this.x = x;
    this.y = y;
    this.vx = 0;
    this.vy = 0;
    this.width = width * scale;
    this.height = height * scale;
    this.scale = scale;
    this.flash = 'none';
    this.felt = 'none';
    return this;
  }

  /** On another screen. */
  rescale(scale: number): void {
    this.width *= scale / this.scale;
    this.height *= scale / this.scale;
    this.scale = scale;
  }

  move(): void {
    this.x += this.vx * STEP;
    this.y += this.vy * STEP;
    this.fade();
  }

  feel(flash: Flash): void {
    if (flash === this.felt && this.sinceFlash < NEXT_FLASH) return;
    this.flash = flash;
    this.felt = flash;
    this.sinceFlash = 0;
  }

  protected fade(): void {
    this.sinceFlash += 1;
    if (this.sinceFlash > FLASH) this.flash = 'none';
  }

  get top(): number {
    return this.y - this.height / 2;
  }

  /** Where it stops being hit. */
  get foot(): number {
    return this.top + this.height * this.solid;
  }

  touches(other: Body): boolean {
    return (
      Math.abs(this.x - other.x) * 2 < this.width + other.width &&
      this.top < other.foot &&
      other.top < this.foot
    );
  }

  isWithin({ width, height }: Area): boolean {
    return (
      this.x + this.width / 2 > 0 &&
      this.x - this.width / 2 < width &&
      this.top + this.height > 0 &&
      this.top < height
    );
  }
}

/** Bodies that are used again and again, so that a long flight leaves nothing to clean up. */
export class Pool<B extends Body> {
  readonly all: B[] = [];

  constructor(
    private readonly make: () => B,
    private readonly most = Number.POSITIVE_INFINITY,
  ) {}

  /** One that isn't flying; none once all are. */
  take(): B | null {
    for (const body of this.all) if (!body.alive) return body;
    if (this.all.length >= this.most) return null;
    const body = this.make();
    this.all.push(body);
    return body;
  }

  clear(): void {
    for (const body of this.all) body.alive = false;
  }
}
