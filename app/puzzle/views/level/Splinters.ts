// The particles that fly when a tile breaks: puffs of colour, splinters, sparks and blasts.
import Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { type Burst, LOOKS, PUFFS } from '../looks.ts';

type Emitter = Phaser.GameObjects.Particles.ParticleEmitter;
type Config = Phaser.Types.GameObjects.Particles.ParticleEmitterConfig;

const CHIPS: Config = {
  rotate: { min: 0, max: 360 },
  gravityY: 420,
  alpha: { start: 1, end: 0, ease: 'Quad.easeIn' },
};

/** Particles start all over the tile, not in one spot. */
const ALL_OVER: Config = { emitZone: { type: 'random', source: new Phaser.Geom.Circle(0, 0, 14) } };

const BURSTS: Record<Burst | 'piecematched' | 'explode1', { count: number; config: Config }> = {
  piecematched: {
    count: 6,
    config: {
      speed: { min: 30, max: 120 },
      lifespan: { min: 250, max: 500 },
      scale: { start: 0.6, end: 0 },
      alpha: { start: 0.9, end: 0.4 },
    },
  },
  explode1: {
    count: 9,
    config: {
      speed: { min: 30, max: 210 },
      lifespan: { min: 200, max: 420 },
      scale: { start: 1.4, end: 0 },
      color: [0xffffff, 0xffe27a, 0xff9a2e, 0xe5482a],
    },
  },
  lightDestroy: {
    count: 6,
    config: { ...CHIPS, speed: { min: 50, max: 150 }, lifespan: 600, scale: { min: 0.4, max: 0.7 } },
  },
  middleDestroy: {
    count: 9,
    config: { ...CHIPS, speed: { min: 60, max: 190 }, lifespan: 700, scale: { min: 0.45, max: 0.8 } },
  },
  largeDestroy: {
    count: 12,
    config: { ...CHIPS, speed: { min: 70, max: 230 }, lifespan: 800, scale: { min: 0.5, max: 0.9 } },
  },
  sparks: {
    count: 14,
    config: {
      speed: { min: 80, max: 240 },
      lifespan: { min: 200, max: 500 },
      scale: { start: 0.5, end: 0 },
      color: [0xffffff, 0xfff27a, 0x59d4ff],
    },
  },
};

export class Splinters {
  readonly root: Phaser.GameObjects.Container;
  /** One emitter for each kind of particles, made when it is first needed. */
  private readonly emitters = new Map<string, Emitter>();

  constructor(private readonly state: State) {
    this.root = state.add.container(0, 0);
  }

  /** Shows a piece that dissolves in its colour. */
  puff(colour: number, x: number, y: number): void {
    const { count, config } = BURSTS.piecematched;
    const puff = () => ({ ...config, color: [0xffffff, PUFFS[colour] ?? 0xffffff] });
    this.emitter(`puff${colour}`, puff).emitParticleAt(x, y, count);
  }

  blast(x: number, y: number): void {
    const { count, config } = BURSTS.explode1;
    this.emitter('blast', () => config).emitParticleAt(x, y, count);
  }

  /** Throws splinters of what an obstacle, a wall or a floor cover is made of. */
  chips(cid: number, x: number, y: number): void {
    const { splinters } = LOOKS[cid]!;
    if (!splinters) return;
    const { burst, of, most = Number.POSITIVE_INFINITY } = splinters;
    const { count, config } = BURSTS[burst];
    const chips = () => ({ ...config, ...(of && { frame: [...of] }) });
    this.emitter(`chips${cid}`, chips).emitParticleAt(x, y, Math.min(count, most));
  }

  private emitter(key: string, config: () => Config): Emitter {
    const known = this.emitters.get(key);
    if (known) return known;
    const emitter = this.state.add.particles(0, 0, 'tiles01', {
      ...ALL_OVER,
      frame: 'particle',
      ...config(),
      emitting: false,
    });
    this.root.add(emitter);
    this.emitters.set(key, emitter);
    return emitter;
  }
}
