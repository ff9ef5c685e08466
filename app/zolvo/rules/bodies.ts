// The bodies that fly: their place, their speed, and whether two of them touch.
import { STEP, steps } from '../../kit/rules/steps.ts';

export interface Spot {
  x: number;
  y: number;
}

/** The screen that the ship flies in, in window pixels. */
export interface Area {
  width: number;
  height: number;
  /** The scale of everything that appears from now on. */
  ratio: number;
}

/** Why a body lights up: a shot has hit it, a blow has hurt it, or it has taken a gift. */
export type Flash = 'none' | 'shot' | 'blow' | 'gift';

/** How long a flash lasts, and how soon the same one can follow: four times a second under steady fire. */
const FLASH = steps(80);
const NEXT_FLASH = steps(250);

export class Body implements Spot {
  alive = false;
  /** The body's middle. */
  x = 0;
  y = 0;
  /** Pixels a second. */
  vx = 0;
  vy = 0;
  /** The body's size on the screen, with its scale. */
  width = 0;
  height = 0;
  scale = 1;
  /** The flash that shows at this moment. */
  flash: Flash = 'none';
  private felt: Flash = 'none';
  private sinceFlash = 0;
  /** The part of the body's height that can be hit, from the top; 1 is all of it. */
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

  /** Changes the body's scale after a change of the screen. */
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

  /** The lowest point where the body can be hit. */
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

  /** Returns a body that isn't flying, or null if `most` bodies are flying. */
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
