// Six bosses in turn. Each sways in the upper part of the screen and fires straight down.
import { type Random, whole } from '../../kit/rules/chance.ts';
import { STEP, steps } from '../../kit/rules/steps.ts';
import { type Area, Body } from './bodies.ts';
import { Gun, type Shell } from './guns.ts';

interface BossKind {
  size: readonly [width: number, height: number];
  shell: Shell;
}

const KINDS: readonly BossKind[] = [
  { size: [119, 192], shell: { pictures: ['small_blaster_green'], size: [8, 23] } },
  { size: [125, 153], shell: { pictures: ['flame'], size: [4, 31] } },
  { size: [142, 176], shell: { pictures: ['rocket_DSX_red'], size: [17, 30] } },
  { size: [128, 178], shell: { pictures: ['long_bullet_purple'], size: [4, 49] } },
  { size: [157, 189], shell: { pictures: ['cluster_bomb_green'], size: [16, 16] } },
  { size: [113, 191], shell: { pictures: ['rocket_DSX_blue'], size: [16, 30] } },
];

/** The boss that follows. After the sixth comes the first again. */
export const nextBoss = (bossType: number): number => (bossType % KINDS.length) + 1;

/** The height where a boss hangs, and how far down it dips. Both are window pixels on every screen. */
const HIGH = 124;
const LOW = 300;
const COMES_FROM = -100;
const ENTRY = steps(1000);
const ACROSS = steps(2000);
const UP_OR_DOWN = steps(1000);

const SHOT_SPEED = 300;
const FIRES_EVERY = steps(500);
/** The gun's own limit between two shots, in milliseconds. It never counts, since `FIRES_EVERY` is longer. */
const BARREL = 300;
const MUZZLE = 50;

/** A movement from one place to another that starts and ends gently. */
class Way {
  held = false;
  private from = 0;
  private to = 0;
  private steps = 1;
  private gone = 0;

  start(from: number, to: number, steps: number): void {
    Object.assign(this, { from, to, steps, gone: 0, held: false });
  }

  get ended(): boolean {
    return this.gone >= this.steps;
  }

  step(): number {
    if (!this.held) this.gone += 1;
    return this.from + ((this.to - this.from) * (1 - Math.cos((Math.PI * this.gone) / this.steps))) / 2;
  }
}

export class Boss extends Body {
  protected override readonly solid = 0.8;
  readonly gun = new Gun(SHOT_SPEED);
  type = 1;
  hp = 0;
  private fullHp = 1;
  private age = 0;
  private direct: 'R' | 'L' = 'L';
  private readonly sideways = new Way();
  private readonly upOrDown = new Way();

  constructor(private readonly random: Random) {
    super();
  }

  enter(type: number, wave: number, area: Area): void {
    const { size, shell } = KINDS[type - 1]!;
    this.type = type;
    this.fullHp = 50 * wave;
    this.hp = this.fullHp;
    this.age = 0;
    this.direct = 'L';
    this.place(area.width / 2, COMES_FROM, size, area.ratio);
    this.sideways.start(this.x, this.x, ENTRY);
    this.upOrDown.start(COMES_FROM, HIGH, ENTRY);
    this.gun.load(shell, shell.pictures[0]!, BARREL);
  }

  /** True while the boss comes in. Meanwhile it neither fires nor takes harm. */
  get entering(): boolean {
    return this.age < ENTRY;
  }

  /** From 0 (unharmed) to 1 (beaten). */
  get harm(): number {
    return 1 - this.hp / this.fullHp;
  }

  leave(): void {
    this.alive = false;
    this.gun.shots.clear();
  }

  /** Holds the boss still, or lets it go on. A boss that is coming in doesn't stop. */
  hold(held: boolean): void {
    if (this.entering) return;
    this.sideways.held = held;
    this.upOrDown.held = held;
  }

  step(area: Area): void {
    const { x, y } = this;
    this.age += 1;
    this.fade();
    this.x = this.sideways.step();
    this.y = this.upOrDown.step();
    this.vx = (this.x - x) / STEP;
    this.vy = (this.y - y) / STEP;
    if (this.sideways.ended) this.turn(area);
    if (this.upOrDown.ended) this.bob();
  }

  get firesNow(): boolean {
    return this.age > ENTRY && (this.age - ENTRY) % FIRES_EVERY === 0;
  }

  fire(): void {
    this.gun.fire(this.x, this.y + MUZZLE, this.scale);
  }

  private turn({ width }: Area): void {
    this.direct = this.direct === 'R' ? 'L' : 'R';
    const edge = this.direct === 'R' ? width : 0;
    this.sideways.start(this.x, this.x + (edge - this.x) * this.random(), ACROSS);
  }

  private bob(): void {
    this.upOrDown.start(this.y, this.y > HIGH ? HIGH : whole(this.random, HIGH, LOW), UP_OR_DOWN);
  }
}
