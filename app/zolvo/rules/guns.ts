// Guns: five kinds for the ship, one for each boss.
import { steps } from '../../kit/rules/steps.ts';
import { type Area, Body, Pool, type Spot } from './bodies.ts';

export interface Shell {
  /** Pictures of the shots. Each time the gun is mounted, one of them is chosen. */
  pictures: readonly string[];
  size: readonly [width: number, height: number];
}

export interface ShipGun extends Shell {
  /** Milliseconds between two shots. */
  every: number;
  /** Hit points that each hit takes. */
  damage: number;
  /** Where shots appear, seen from the ship's middle, in the ship's own pixels. */
  barrels: readonly Spot[];
}

export type GunKind = 'big_blaster' | 'rocket_DSX' | 'cluster_bomb' | 'ray_tiled' | 'rocket_BX';

const NOSE: readonly Spot[] = [{ x: 0, y: -44 }];
const wings = (x: number): readonly Spot[] => [
  { x: -x, y: -14 },
  { x, y: -14 },
];
const coloured = (kind: string, ...colours: string[]) => colours.map((colour) => `${kind}_${colour}`);

export const GUNS: Record<GunKind, ShipGun> = {
  big_blaster: {
    pictures: coloured('big_blaster', 'blue', 'green', 'orange', 'pink', 'red', 'violet'),
    size: [13, 36],
    every: 100,
    damage: 0.5,
    barrels: NOSE,
  },
  rocket_DSX: {
    pictures: coloured('rocket_DSX', 'blue', 'orange', 'pink', 'red'),
    size: [17, 30],
    every: 100,
    damage: 3,
    barrels: NOSE,
  },
  cluster_bomb: {
    pictures: coloured('cluster_bomb', 'blue', 'green', 'orange', 'red'),
    size: [16, 16],
    every: 100,
    damage: 1,
    barrels: NOSE,
  },
  ray_tiled: { pictures: ['ray_tiled'], size: [28, 45], every: 15, damage: 0.25, barrels: wings(30) },
  rocket_BX: {
    pictures: ['rocket_BX', ...coloured('rocket_BX', 'blue', 'green', 'orange')],
    size: [18, 31],
    every: 100,
    damage: 2,
    barrels: wings(17),
  },
};

const SHOTS = 30;

export class Shot extends Body {
  picture = '';
}

/** A barrel with thirty shots, which come back to it once they have hit something or left the screen. */
export class Gun {
  readonly shots = new Pool(() => new Shot(), SHOTS);
  private shell: Shell = GUNS.big_blaster;
  private picture = '';
  private every = 0;
  private wait = 0;

  /** `speed` in pixels a second, downwards. */
  constructor(private readonly speed: number) {}

  load(shell: Shell, picture: string, every: number): void {
    this.shots.clear();
    this.shell = shell;
    this.picture = picture;
    this.every = steps(every);
    this.wait = 0;
  }

  fire(x: number, y: number, scale: number): void {
    if (this.wait > 0) return;
    const shot = this.shots.take();
    if (!shot) return;
    this.wait = this.every;
    shot.place(x, y, this.shell.size, scale);
    shot.picture = this.picture;
    shot.vy = this.speed;
  }

  step(area: Area): void {
    if (this.wait > 0) this.wait -= 1;
    for (const shot of this.shots.all) {
      if (!shot.alive) continue;
      shot.move();
      if (!shot.isWithin(area)) shot.alive = false;
    }
  }
}
