// The other actors of a round: the villain in his tower, the things he throws, the statue's coins, and the
// catcher, the cat on the hill who takes the rescued kittens in.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Cat } from '../rules/cat.ts';
import { type Flyer, WINDOWS, type Window } from '../rules/flight.ts';
import type { Round } from '../rules/round.ts';
import type { Coin } from '../rules/statue.ts';
import type { Gift, Thrown } from '../rules/throws.ts';
import type { VillainPose } from '../rules/waves.ts';
import type { Land } from './Land.ts';
import { Shades } from './Shades.ts';

const VILLAIN: Record<VillainPose, { from: number; to: number; once?: true }> = {
  out: { from: 0, to: 12, once: true },
  hold: { from: 13, to: 28 },
  throw: { from: 29, to: 44, once: true },
  in: { from: 45, to: 59, once: true },
};
/** The villain throws up his arms and laughs. */
const GLOATS = { from: 38, to: 44, once: true };
const CATCHER = { up: { from: 0, to: 14 }, catch: { from: 23, to: 32 } };
const GIFTS: Record<Gift, string> = {
  sneaker: 'boostSneaker',
  magnet: 'boostMagnet',
  coin: 'boostCoin',
  bomb: 'bombAtlas',
  time: 'boostTime',
};
const COATS = ['kittenAtlas', 'creamKittenAtlas'] as const;
/** A kitten is afraid when its y is past `below` and the cloth is further than `away` to the side. */
const FEAR = { below: 230, away: 90 };
const MOODS = {
  kittenFly: { to: 15, rate: 30 },
  kittenFear: { to: 7, rate: 30 },
  kittenBounce: { to: 15, rate: 30 },
  kittenDie: { to: 13, rate: 23, once: true },
};
type Mood = keyof typeof MOODS;
const SPARKS = { few: 6, many: 14 };
/** Where the catcher holds her basket. */
const BASKET = { x: 1156, y: 268 };

export class Cast {
  private readonly villain: Phaser.GameObjects.Sprite;
  private readonly catcher: Phaser.GameObjects.Sprite;
  private readonly sparkles: Phaser.GameObjects.Particles.ParticleEmitter;
  private readonly flyers = new Map<Flyer, Phaser.GameObjects.Sprite>();
  private readonly coins = new Map<Coin, Phaser.GameObjects.Image>();
  private readonly shades: Shades;
  private villainPose: VillainPose = 'in';
  private thrown = 0;

  constructor(
    private readonly state: State,
    land: Land,
    /** Holds everything that flies, above land and counters. */
    private readonly air: Phaser.GameObjects.Container,
  ) {
    this.villain = state.add.sprite(70, 0, 'evilcatAtlas', 'evilcatThrow0000').setOrigin(0).setVisible(false);
    this.catcher = state.add.sprite(1080, 130, 'pussyAtlas', 'pussyCatch0000').setOrigin(0);
    this.sparkles = state.add.particles(0, 0, 'sparkle', {
      emitting: false,
      lifespan: { min: 350, max: 700 },
      speed: { min: 60, max: 190 },
      scale: { start: 1.1, end: 0 },
      rotate: { min: 0, max: 180 },
      gravityY: 160,
    });
    land.inTower.add(this.villain);
    land.world.addAt(this.catcher, land.world.list.length - 1);
    this.shades = new Shades(state, land);
    air.add(this.sparkles);
  }

  moveVillain(pose: VillainPose, window: Window): void {
    this.villainPose = pose;
    this.villain.setY(WINDOWS[window]).setVisible(true);
    play(this.villain, { name: 'evilcatThrow', rate: 30, ...VILLAIN[pose] });
  }

  /** Lets the villain laugh, unless he has something else to do. */
  gloat(): void {
    if (this.villainPose === 'hold') play(this.villain, { name: 'evilcatThrow', rate: 30, ...GLOATS });
  }

  moveCatcher(pose: 'stand' | 'up' | 'catch'): void {
    if (pose === 'stand') this.catcher.stop().setFrame('pussyCatch0000');
    else play(this.catcher, { name: 'pussyCatch', rate: 23, once: true, ...CATCHER[pose] });
  }

  add(flyer: Flyer): void {
    const sprite = this.state.add.sprite(0, 0, this.pictureOf(flyer.kind));
    if (flyer.kind === 'bomb') play(sprite, { name: 'bomb', to: 3, rate: 15 });
    this.air.addAt(sprite, 0);
    this.flyers.set(flyer, sprite);
  }

  /** Flattens a kitten for a moment as it hits the cloth. */
  squash(kitten: Flyer): void {
    const sprite = this.flyers.get(kitten)?.setScale(1.3, 0.68);
    this.state.tweens.add({ targets: sprite, scaleX: 1, scaleY: 1, duration: 330, ease: 'Back.easeOut' });
  }

  show(round: Round, ahead: number): void {
    const { flyers, statue, cat } = round;
    this.shades.show(round, ahead);
    for (const flyer of flyers) this.place(flyer, cat, ahead);
    for (const [flyer, sprite] of this.flyers) {
      if (flyer.state !== 'gone') continue;
      this.flyers.delete(flyer);
      if (flyer.kind === 'kitten' && !flyer.isDown) {
        this.dropIn(sprite);
        continue;
      }
      if (flyer.kind !== 'kitten' && cat.touches(flyer)) this.sparkle(sprite, SPARKS.few);
      sprite.destroy();
    }
    for (const coin of statue.coins) this.placeCoin(coin, ahead);
    for (const [coin, image] of this.coins) {
      if (statue.coins.includes(coin)) continue;
      if (cat.touches(coin)) this.sparkle(image, SPARKS.few);
      this.coins.delete(coin);
      image.destroy();
    }
  }

  /** Drops a rescued kitten into the catcher's basket. */
  private dropIn(kitten: Phaser.GameObjects.Sprite): void {
    const onComplete = () => {
      this.sparkle(kitten, SPARKS.many);
      kitten.destroy();
    };
    this.state.tweens.add({ targets: kitten, ...BASKET, scale: 0.75, duration: 160, onComplete });
  }

  private place(flyer: Flyer, cat: Cat, ahead: number): void {
    const { x, y, vx, vy, width, height } = flyer;
    const sprite = this.flyers.get(flyer);
    if (!sprite) return;
    const flies = flyer.state === 'flies' ? ahead : 0;
    // A flattened sprite moves down, so that it still touches the cloth.
    const flat = ((1 - sprite.scaleY) * height) / 2;
    sprite.setPosition(x + width / 2 + vx * flies, y + height / 2 + flat + vy * flies);
    if (flyer.kind !== 'kitten') return;
    const mood = moodOf(flyer, cat);
    if (mood !== sprite.name) play(sprite.setName(mood), { name: mood, ...MOODS[mood] });
  }

  private placeCoin(coin: Coin, ahead: number): void {
    let image = this.coins.get(coin);
    if (!image) {
      image = this.state.add.image(0, 0, 'coin2');
      this.coins.set(coin, image);
      this.air.addAt(image, 0);
    }
    const { x, y, vx, vy, width } = coin;
    image.setPosition(x + width / 2 + vx * ahead, y + width / 2 + vy * ahead).setAngle(vy / 8);
  }

  private sparkle({ x, y }: Phaser.GameObjects.Image, count: number): void {
    this.sparkles.explode(count, x, y);
  }

  private pictureOf(kind: Thrown): string {
    return kind === 'kitten' ? COATS[this.thrown++ % COATS.length]! : GIFTS[kind];
  }
}

function moodOf({ state, vy, x, y, width }: Flyer, { cloth }: Cat): Mood {
  if (state === 'dies') return 'kittenDie';
  if (vy < 0) return 'kittenBounce';
  const away = Math.abs(x + width / 2 - (cloth.x + cloth.width / 2));
  return y > FEAR.below && away > FEAR.away ? 'kittenFear' : 'kittenFly';
}
