// Draws all that flies: ship, boss, asteroids, boosters, crystals, shots and explosions.
import Phaser from 'phaser';
import { STEP } from '../../kit/rules/steps.ts';
import { film } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Asteroid } from '../rules/asteroids.ts';
import type { Body, Flash, Pool } from '../rules/bodies.ts';
import { BOOSTERS, type Booster, type Crystal } from '../rules/boosters.ts';
import type { Flight } from '../rules/flight.ts';
import type { Gun } from '../rules/guns.ts';
import { Smoke } from './Smoke.ts';

type Image = Phaser.GameObjects.Image;
type Layer = Phaser.GameObjects.Layer;

const numbered = (count: number, name: (number: string) => string) =>
  Array.from({ length: count }, (_, i) => name(String(i).padStart(4, '0')));
const ASTEROIDS = Array.from({ length: 16 }, (_, kind) => `asteroid${kind}`);
const CRACKS = numbered(7, (number) => `asteroid${number}.png`).slice(1);
const BOOSTER_FRAMES = numbered(BOOSTERS, (number) => `booster${number}`);

const EXPLOSIONS = {
  asteroid: { key: 'asteroidBoom', from: 1, to: 11 },
  boss: { key: 'bossBoom', name: 'bossExplode', from: 1, to: 10 },
  ship: { key: 'explosion', from: 1, to: 9 },
};
const FRAMES_A_SECOND = 12;

const { ADD, MULTIPLY } = Phaser.TintModes;
/** What a flash does to the colours of a picture. */
const FLASHES: Record<Flash, { mode: number; colour: number }> = {
  none: { mode: MULTIPLY, colour: 0xffffff },
  shot: { mode: ADD, colour: 0x484848 },
  blow: { mode: MULTIPLY, colour: 0xff5050 },
  gift: { mode: ADD, colour: 0x1c6c80 },
};
const FROST = { mode: ADD, colour: 0x003c64 };
/** A ship that leans as far as it can: its angle in degrees, and the part of its width that it loses. */
const LEAN = { angle: 10, width: 0.2 };
/** The long flames of a ship that speeds up: where its middle lies in their picture, and how they flicker. */
const THRUST = { middle: 33 / 96, flicker: 0.1, each: 160 };
/** How much of the way to their new length the flames grow or shrink in each frame. */
const GROWS_BY = 0.15;
/** A shield that is about to end flickers: milliseconds from bright to bright. */
const FLICKER = 333;
/** Glints of a caught crystal, three for each coin that it is worth. */
const GLINTS = {
  emitting: false,
  lifespan: { min: 250, max: 500 },
  speed: { min: 40, max: 150 },
  rotate: { min: 0, max: 90 },
  scale: { start: 1.3, end: 0 },
};
const GLINTS_A_COIN = 3;
/** How visible a boss is during a pause: it stays above the panel, which has to be readable. */
const HELD = 0.2;

/** A picture for each body of a pool. */
class Flock<B extends Body> {
  private readonly images: Image[] = [];

  constructor(
    private readonly layer: Layer,
    private readonly pool: Pool<B>,
    private readonly dress: (image: Image, body: B) => void,
  ) {}

  show(ahead: number): void {
    const { all } = this.pool;
    for (let i = 0; i < all.length; i++) {
      const body = all[i]!;
      const image = this.images[i] ?? this.add();
      image.visible = body.alive;
      if (!body.alive) continue;
      follow(image, body, ahead);
      this.dress(image, body);
    }
  }

  private add(): Image {
    const image = this.layer.scene.add.image(0, 0, '');
    this.layer.add(image);
    this.images.push(image);
    return image;
  }
}

function follow(image: Image, { x, y, vx, vy, scale }: Body, ahead: number): void {
  image.setPosition(x + vx * STEP * ahead, y + vy * STEP * ahead);
  if (image.scaleX !== scale) image.setScale(scale);
}

function light(image: Image, { mode, colour }: (typeof FLASHES)[Flash]): void {
  image.setTintMode(mode).setTint(colour);
}

/** Changes an image's picture. The image remembers the key, so a missing picture is asked for only once. */
function put(image: Image, key: string, frame = ''): void {
  if (image.name === key && image.state === frame) return;
  image.setName(key).setState(frame).setTexture(key, frame);
}

export class Field {
  /** The layer of the plates for pause and controls. The ship, the boss and the `Hud` stay above it. */
  readonly frames: Layer;
  private readonly flocks: { show(ahead: number): void }[];
  private readonly elements: Layer;
  private readonly ship: Image;
  private readonly thrust: Image;
  private readonly boss: Image;
  private readonly smoke: Smoke;
  private readonly shield: Phaser.GameObjects.Sprite;
  private readonly shots: Layer;
  private readonly bossShots: Layer;
  private readonly glints: Phaser.GameObjects.Particles.ParticleEmitter;
  private readonly explosions: Phaser.GameObjects.Sprite[] = [];
  /** How long the flames are, from 0 (none) to 1 (full thrust). */
  private burns = 0;

  constructor(
    private readonly state: State,
    private readonly flight: Flight,
    shipPicture: string,
  ) {
    const { add } = state;
    const falling = add.layer();
    this.bossShots = add.layer();
    this.frames = add.layer();
    this.elements = add.layer();
    this.shots = add.layer();
    this.ship = add.image(0, 0, shipPicture);
    this.thrust = add.image(0, 0, `${shipPicture}Thrust`).setOrigin(0.5, THRUST.middle);
    this.boss = add.image(0, 0, 'boss1');
    this.smoke = new Smoke(state, flight.boss);
    this.shield = film(state, 0, 0, 'shipShield', { to: 5, rate: FRAMES_A_SECOND });
    this.glints = add.particles(0, 0, 'glint', GLINTS);
    const { puffs } = this.smoke;
    this.elements.add([this.thrust, this.ship, this.boss, puffs, this.shield, this.glints]);
    const { asteroids, boosters, crystals, boss, guns } = flight;
    const shotsOf = (layer: Layer, { shots }: Gun, turned = false) =>
      new Flock(layer, shots, (image, { picture }) => put(image.setFlipY(turned), 'weapon', picture));
    this.flocks = [
      new Flock(falling, asteroids, dressAsteroid),
      new Flock(falling, boosters, dressBooster),
      new Flock(falling, crystals, (image) => put(image, 'astPoint')),
      shotsOf(this.bossShots, boss.gun, true),
      ...guns.map((gun) => shotsOf(this.shots, gun)),
    ];
  }

  show(ahead: number): void {
    const { ship, boss, shield, shieldFades, isPauseGlobal: paused } = this.flight;
    for (const flock of this.flocks) flock.show(paused ? 0 : ahead);
    this.shots.visible = !paused;
    this.bossShots.visible = !paused;
    this.ship.visible = ship.alive && !paused;
    follow(this.ship, ship, ahead);
    light(this.ship, FLASHES[ship.flash]);
    this.ship.setAngle(ship.lean * LEAN.angle).scaleX *= 1 - Math.abs(ship.lean) * LEAN.width;
    this.showThrust();
    this.shield.visible = shield && this.ship.visible;
    follow(this.shield, ship, ahead);
    this.shield.alpha = shieldFades ? 0.6 + 0.4 * this.swing(FLICKER) : 1;
    this.smoke.show(paused);
    this.boss.visible = boss.alive;
    if (!boss.alive) return;
    put(this.boss, `boss${boss.type}`);
    follow(this.boss, boss, ahead);
    light(this.boss.setAlpha(paused ? HELD : 1), FLASHES[boss.flash]);
  }

  glitter({ x, y, worth }: Crystal): void {
    this.glints.emitParticleAt(x, y, worth * GLINTS_A_COIN);
  }

  explode(what: keyof typeof EXPLOSIONS, x: number, y: number, scale: number): void {
    const { key, ...plan } = EXPLOSIONS[what];
    const spent = this.explosions.find((sprite) => !sprite.visible && sprite.texture.key === key);
    const sprite = spent?.setVisible(true).play(key) ?? this.light(key, plan);
    sprite.setPosition(x, y).setScale(scale);
  }

  /** The flames lie below the ship, and grow out from under it. */
  private showThrust(): void {
    const { thrust, flight } = this;
    this.burns += ((flight.speedsUp ? 1 : 0) - this.burns) * GROWS_BY;
    thrust.visible = this.ship.visible && this.burns > 0.1;
    if (!thrust.visible) return;
    const { x, y, angle, scaleX, scaleY } = this.ship;
    const flicker = 1 + THRUST.flicker * this.swing(THRUST.each);
    thrust
      .setPosition(x, y)
      .setAngle(angle)
      .setScale(scaleX, scaleY * this.burns * flicker);
  }

  /** Swings from 1 to -1 and back within `each` milliseconds. */
  private swing(each: number): number {
    return Math.cos((2 * Math.PI * this.state.time.now) / each);
  }

  private light(key: string, plan: { name?: string; from: number; to: number }): Phaser.GameObjects.Sprite {
    const sprite = film(this.state, 0, 0, key, { ...plan, rate: FRAMES_A_SECOND, once: true });
    sprite.on(Phaser.Animations.Events.ANIMATION_COMPLETE, () => sprite.setVisible(false));
    this.explosions.push(sprite);
    this.elements.add(sprite);
    return sprite;
  }
}

function dressAsteroid(image: Image, { kind, crack, angle, flash, frozen }: Asteroid): void {
  put(image, ASTEROIDS[kind]!, CRACKS[crack]);
  image.angle = angle;
  light(image, frozen && flash === 'none' ? FROST : FLASHES[flash]);
}

function dressBooster(image: Image, { kind }: Booster): void {
  put(image, 'boosters', BOOSTER_FRAMES[kind]);
}
