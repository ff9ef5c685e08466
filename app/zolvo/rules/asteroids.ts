// The fifteen kinds of asteroids: 1 is the largest and toughest, 15 the smallest and fastest.
import { type Random, whole } from '../../kit/rules/chance.ts';
import { STEP } from '../../kit/rules/steps.ts';
import { type Area, Body } from './bodies.ts';

interface Kind {
  size: readonly [width: number, height: number];
  /** The asteroid cracks once more each time its hit points fall below the next of these. */
  cracks: readonly number[];
}

const KINDS: readonly Kind[] = [
  { size: [119, 98], cracks: [14, 12, 10, 8, 6] },
  { size: [104, 86], cracks: [13, 10, 6] },
  { size: [98, 72], cracks: [12, 9, 5] },
  { size: [70, 58], cracks: [11, 8, 4] },
  { size: [89, 37], cracks: [10, 7, 3] },
  { size: [63, 48], cracks: [8, 4] },
  { size: [56, 49], cracks: [7, 3] },
  { size: [56, 49], cracks: [6, 3] },
  { size: [49, 45], cracks: [5, 2] },
  { size: [50, 45], cracks: [4, 2] },
  // Both cracks of this kind come at once.
  { size: [47, 28], cracks: [2, 2] },
  { size: [33, 36], cracks: [4, 2] },
  { size: [36, 32], cracks: [3, 2] },
  { size: [22, 20], cracks: [2] },
  { size: [12, 19], cracks: [1] },
];

export const SMALLEST = KINDS.length;

/** The lowest, and so largest, kind that comes in a wave. From the fifth wave on, all kinds come. */
export const largestIn = (wave: number): number => Math.max(1, 16 - 3 * wave);

/** What is left of an asteroid when it bursts. */
export interface Remains {
  /** The coins that the crystal is worth, and the crystal's scale. */
  worth: number;
  crystal: number;
  /** The explosion's scale. */
  explosion: number;
}

const LARGE: Remains = { worth: 3, crystal: 1.5, explosion: 1 };
const MEDIUM: Remains = { worth: 2, crystal: 1.2, explosion: 0.6 };
const SMALL: Remains = { worth: 1, crystal: 1, explosion: 0.3 };

const LAUNCHED_AT = -50;
const MOST_SPIN = 200;

export class Asteroid extends Body {
  protected override readonly solid = 0.7;
  kind = SMALLEST;
  hp = 0;
  /** The number of cracks that show; 0 while the asteroid is whole. */
  crack = 0;
  /** In degrees, and in degrees a second. The spin turns only the picture. */
  angle = 0;
  spin = 0;

  launch(kind: number, area: Area, random: Random): void {
    this.kind = kind;
    this.hp = 16 - kind;
    this.crack = 0;
    this.place(whole(random, 0, area.width), LAUNCHED_AT, KINDS[kind - 1]!.size, area.ratio);
    this.fall(area, random);
    this.angle = 0;
    this.spin = whole(random, -MOST_SPIN, MOST_SPIN);
  }

  /** Makes the asteroid fall: down, and a little towards the middle. */
  fall({ width, ratio }: Area, random: Random): void {
    this.vy = (10 * this.kind + 40) * ratio;
    this.vx = this.kind * random() * 2 * ratio * (this.x < width / 2 ? 1 : -1);
  }

  get frozen(): boolean {
    return this.vy === 0;
  }

  override move(): void {
    super.move();
    this.angle += this.spin * STEP;
  }

  /** Shows the harm done so far. Only shots call this, so harm from touching the ship shows later. */
  showCracks(): void {
    this.crack = KINDS[this.kind - 1]!.cracks.filter((hp) => this.hp < hp).length;
  }

  get remains(): Remains {
    if (this.kind <= 5) return LARGE;
    return this.kind <= 10 ? MEDIUM : SMALL;
  }
}
