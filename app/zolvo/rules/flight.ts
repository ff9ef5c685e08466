// One flight, from the first wave until the ship is lost.
import { oneOf, type Random, whole } from '../../kit/rules/chance.ts';
import { StepTimer } from '../../kit/rules/steps.ts';
import { Asteroid, largestIn, SMALLEST } from './asteroids.ts';
import { type Area, Pool, type Spot } from './bodies.ts';
import { BOOSTER_GUNS, Booster, Crystal, FREEZE, FUEL, REPAIR, SHIELD, SPEED } from './boosters.ts';
import { Boss, nextBoss } from './bosses.ts';
import { checkCollide } from './collisions.ts';
import { GUNS, Gun, type GunKind } from './guns.ts';
import { ShipBody, type ShipGrades, type ShipNumber, shipStats } from './ships.ts';

export interface FlightPlan {
  ship: ShipNumber;
  grades: ShipGrades;
  area: Area;
  random: Random;
}

/** The events that a flight reports to its screen. */
export interface FlightEvents {
  waveStarts(): void;
  explodes(what: 'asteroid' | 'boss' | 'ship', x: number, y: number, scale: number): void;
  boosterTaken(kind: number): void;
  crystalTaken(crystal: Crystal): void;
  /** The ship is lost. From now on, the flight earns nothing more. */
  shipLost(): void;
  /** The ship's explosion is over, and the field is clear. */
  ends(): void;
}

const SHOT_SPEED = -2000;
const ASTEROIDS_A_WAVE = 80;
const LAUNCH_EVERY = 400;
const DROP_EVERY = 3000;
const BOSS_AFTER = 3000;
const RESULT_AFTER = 2000;
const WARNING_CHECKED_EVERY = 500;
const GUN_LASTS = 34_000;
const BOOSTER_LASTS = 5000;

const BASE_SPEED = 200;
const BOOSTER_SPEED = 100;
/** Fuel that is burnt in each step. */
const FUEL_BURNT = 0.1;
const FUEL_IS_LOW = 10;
const REPAIRED = 50;
const WHOLE = 100;
/** Score for each hit. */
const HIT = 7;

export class Flight {
  readonly ship = new ShipBody();
  readonly guns = [new Gun(SHOT_SPEED), new Gun(SHOT_SPEED)] as const;
  readonly asteroids = new Pool(() => new Asteroid());
  readonly boosters = new Pool(() => new Booster());
  readonly crystals = new Pool(() => new Crystal());
  readonly boss: Boss;
  gun: GunKind = 'big_blaster';
  /** True while the guns fire. They fire by themselves; only a keyboard can hold them back. */
  isFire = true;

  armor: number;
  fuel: number;
  readonly maxFuel: number;
  /** Fuel in per cent of the tank. */
  fuelPer = 100;
  readonly shipFireBonus: number;
  private readonly speedShipAcc: number;

  wave = 1;
  asteroidsInWave = 0;
  /** Number of the boss that fights now or comes next, from 1. */
  bossType = 1;
  /** True while a boss fights. A beaten boss stays on the field for one more step. */
  bossTime = false;

  score = 0;
  asteroidsDestroyed = 0;
  /** Coins from the crystals that were caught. */
  points = 0;
  secInGame = 0;

  isDead = false;
  isOver = false;
  isPauseGlobal = false;
  /** True while the panels glow red. */
  warns = false;
  /** True if the ship has touched something since the last check. */
  warnCollide = false;

  private readonly astTimer = new StepTimer();
  private readonly boostersTimer = new StepTimer();
  private readonly bossTimer = new StepTimer();
  private readonly inGameTimer = new StepTimer();
  private readonly warningTimer = new StepTimer();
  private readonly resultTimer = new StepTimer();
  private readonly gunTimer = new StepTimer();
  private readonly freezeTimer = new StepTimer();
  private readonly speedTimer = new StepTimer();
  private readonly shieldTimer = new StepTimer();
  private readonly random: Random;
  readonly area: Area;

  constructor(
    { ship, grades, area, random }: FlightPlan,
    readonly events: FlightEvents,
  ) {
    const stats = shipStats(ship, grades);
    this.armor = stats.armor;
    this.fuel = stats.maxFuel;
    this.maxFuel = stats.maxFuel;
    this.shipFireBonus = stats.shipFireBonus;
    this.speedShipAcc = stats.speedShipAcc;
    this.area = { ...area };
    this.random = random;
    this.boss = new Boss(random);
    this.ship.launch(area);
    this.initWeapon('big_blaster');
    this.inGameTimer.set(1000);
    this.warningTimer.set(WARNING_CHECKED_EVERY);
    this.startLevel();
  }

  /** Plays a sixtieth of a second. The ship flies towards `aim`, the finger. */
  step(aim: Spot): void {
    if (this.isOver) return;
    this.runClocks();
    if (this.boss.alive) this.boss.step(this.area);
    if (this.isPauseGlobal) return;
    this.fly(aim);
    checkCollide(this);
    this.recalcFuel();
  }

  /** Holds what flies and falls, or lets it go on. The clocks of the flight and its boosters never stop. */
  isPauseGame(isPause: boolean): void {
    this.isPauseGlobal = isPause;
    this.boss.hold(isPause);
  }

  /** Takes a new screen size. Of all that flies, only the ship and the boss change their own size. */
  resize(area: Area): void {
    Object.assign(this.area, area);
    this.ship.rescale(area.ratio);
    this.boss.rescale(area.ratio);
  }

  /** The ship's nominal speed. It changes nothing: `steer` lets all ships follow the finger equally fast. */
  get speed(): number {
    return BASE_SPEED + this.speedShipAcc + (this.speedsUp ? BOOSTER_SPEED : 0);
  }

  get speedsUp(): boolean {
    return this.speedTimer.runs;
  }

  get shield(): boolean {
    return this.shieldTimer.runs;
  }

  /** True in the shield's last second. */
  get shieldFades(): boolean {
    return this.shieldTimer.seconds >= BOOSTER_LASTS / 1000 - 1;
  }

  /** Whole seconds since a booster mounted its gun. Null without such a gun. */
  get gunSeconds(): number | null {
    return this.gunTimer.runs ? this.gunTimer.seconds : null;
  }

  startLevel(): void {
    this.asteroidsInWave = 0;
    this.asteroids.clear();
    this.boosters.clear();
    this.astTimer.set(LAUNCH_EVERY);
    this.boostersTimer.set(DROP_EVERY);
    this.events.waveStarts();
  }

  launchAsteroid(): void {
    this.asteroidsInWave += 1;
    this.asteroids.take()?.launch(whole(this.random, largestIn(this.wave), SMALLEST), this.area, this.random);
    if (this.asteroidsInWave < this.wave * ASTEROIDS_A_WAVE) this.astTimer.set(LAUNCH_EVERY);
    else this.bossTimer.set(BOSS_AFTER);
  }

  startBoss(): void {
    this.boss.enter(this.bossType, this.wave, this.area);
    this.bossTime = true;
  }

  /** The beaten boss goes, and the next wave comes. */
  endBoss(): void {
    this.boss.leave();
    this.bossType = nextBoss(this.bossType);
    this.wave += 1;
    this.startLevel();
  }

  initWeapon(kind: GunKind): void {
    const { pictures, every } = GUNS[kind];
    const picture = oneOf(this.random, pictures);
    this.gun = kind;
    for (const gun of this.guns) gun.load(GUNS[kind], picture, every);
  }

  /** Hit points that each hit takes. */
  get damage(): number {
    return GUNS[this.gun].damage * this.shipFireBonus;
  }

  recalcScores(): void {
    this.score += HIT;
  }

  burst(asteroid: Asteroid): void {
    const { worth, crystal, explosion } = asteroid.remains;
    const { x, y } = asteroid;
    asteroid.alive = false;
    this.asteroidsDestroyed += 1;
    this.events.explodes('asteroid', x, y, explosion * this.area.ratio);
    this.crystals.take()?.drop(x, y, worth, crystal, this.area);
  }

  beatBoss(): void {
    this.bossTime = false;
    this.events.explodes('boss', this.boss.x, this.boss.y, this.area.ratio);
  }

  takeBooster({ kind }: Booster): void {
    const gun = BOOSTER_GUNS[kind];
    if (gun) {
      this.initWeapon(gun);
      this.gunTimer.set(GUN_LASTS);
    }
    if (kind === FREEZE) this.freeze();
    if (kind === REPAIR) this.armor = this.armor < WHOLE - REPAIRED ? this.armor + REPAIRED : WHOLE;
    if (kind === SPEED) this.speedTimer.set(BOOSTER_LASTS);
    if (kind === FUEL) this.fuel = Math.min(this.fuel + this.maxFuel / 10, this.maxFuel);
    if (kind === SHIELD) this.shieldTimer.set(BOOSTER_LASTS);
    this.ship.feel('gift');
    this.events.boosterTaken(kind);
  }

  takeCrystal(crystal: Crystal): void {
    this.points += crystal.worth;
    this.ship.feel('gift');
    this.events.crystalTaken(crystal);
  }

  /**
   * Takes armour from the ship. A ship without armour is lost at the next blow, shield or not.
   * A `mortal` blow loses the ship as soon as it takes the last armour.
   */
  takeBlow(armor: number, mortal = false): void {
    const wasBare = this.armor <= 0;
    if (!wasBare && !this.shield) {
      this.armor -= armor;
      this.ship.feel('blow');
    }
    if (wasBare || (mortal && this.armor <= 0)) this.playerDead();
  }

  guiWarningChange(warns: boolean): void {
    this.warns = warns || this.fuelPer <= FUEL_IS_LOW;
  }

  private playerDead(): void {
    if (this.isDead) return;
    this.isDead = true;
    this.fuel = 1;
    this.armor = 0;
    this.ship.alive = false;
    // Its last shots would earn points and coins that come too late to be paid.
    for (const gun of this.guns) gun.shots.clear();
    this.resultTimer.set(RESULT_AFTER);
    this.events.explodes('ship', this.ship.x, this.ship.y, 1);
    this.events.shipLost();
  }

  private runClocks(): void {
    if (!this.isDead && this.inGameTimer.rings()) {
      this.secInGame += 1;
      this.inGameTimer.set(1000);
    }
    if (this.warningTimer.rings()) {
      if (!this.warnCollide) this.guiWarningChange(false);
      this.warnCollide = false;
      this.warningTimer.set(WARNING_CHECKED_EVERY);
    }
    if (this.gunTimer.rings()) this.initWeapon('big_blaster');
    if (this.freezeTimer.rings()) this.thaw();
    this.speedTimer.rings();
    this.shieldTimer.rings();
    if (this.bossTimer.rings() && !this.isDead) this.startBoss();
    if (this.resultTimer.rings()) this.end();
  }

  private fly(aim: Spot): void {
    if (this.astTimer.rings()) this.launchAsteroid();
    if (this.boostersTimer.rings()) {
      this.boosters.take()?.drop(this.area, this.random);
      this.boostersTimer.set(DROP_EVERY);
    }
    for (const asteroid of this.asteroids.all) if (asteroid.alive) asteroid.move();
    for (const booster of this.boosters.all) if (booster.alive) booster.move();
    for (const crystal of this.crystals.all) if (crystal.alive) crystal.move();
    for (const gun of this.guns) gun.step(this.area);
    this.boss.gun.step(this.area);
    if (this.bossTime && this.boss.firesNow) this.boss.fire();
    if (this.isDead) return;
    this.ship.steer(aim, this.area);
    if (this.isFire) this.fire();
  }

  private fire(): void {
    const { x, y, scale } = this.ship;
    const { barrels } = GUNS[this.gun];
    for (let i = 0; i < barrels.length; i++) {
      this.guns[i]!.fire(x + barrels[i]!.x * scale, y + barrels[i]!.y * scale, scale);
    }
  }

  private freeze(): void {
    for (const asteroid of this.asteroids.all) {
      asteroid.vx = 0;
      asteroid.vy = 0;
    }
    this.freezeTimer.set(BOOSTER_LASTS);
  }

  /** Lets the frozen asteroids fall again. Those that came meanwhile were never frozen. */
  private thaw(): void {
    for (const asteroid of this.asteroids.all) {
      if (asteroid.alive && asteroid.frozen) asteroid.fall(this.area, this.random);
    }
  }

  private recalcFuel(): void {
    if (this.fuel <= 0) {
      this.playerDead();
      return;
    }
    this.fuelPer = (this.fuel * 100) / this.maxFuel;
    this.fuel -= FUEL_BURNT;
  }

  private end(): void {
    this.isPauseGlobal = true;
    this.isOver = true;
    this.bossTime = false;
    this.boss.leave();
    for (const pool of [this.asteroids, this.boosters, this.crystals, ...this.guns.map(({ shots }) => shots)])
      pool.clear();
    this.events.ends();
  }
}
