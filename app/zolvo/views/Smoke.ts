// The smoke of a boss: the more the boss is harmed, the thicker the smoke.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import type { Boss } from '../rules/bosses.ts';

/** Where a boss smokes from this `harm` on. `x` and `y` are parts of its size, from its middle. */
const WOUNDS = [
  { harm: 0.25, x: -0.26, y: -0.14 },
  { harm: 0.5, x: 0.26, y: -0.08 },
  { harm: 0.75, x: 0.03, y: -0.3 },
];
/** Milliseconds between two puffs from the same wound. */
const PUFF_EVERY = 90;
/** A puff leaves as fire, then cools down and thins out while it rises. */
const PUFF = {
  emitting: false,
  lifespan: { min: 800, max: 1200 },
  speedX: { min: -14, max: 14 },
  speedY: { min: -95, max: -60 },
  rotate: { min: 0, max: 360 },
  scale: { start: 0.5, end: 1.5 },
  alpha: { start: 1, end: 0, ease: 'Quad.easeIn' },
  color: [0xfff0a0, 0xffa040, 0xe0c8e8, 0xcabce6, 0xb8a8dc],
};

export class Smoke {
  readonly puffs: Phaser.GameObjects.Particles.ParticleEmitter;

  constructor(
    state: State,
    private readonly boss: Boss,
  ) {
    this.puffs = state.add.particles(0, 0, 'smoke', {
      ...PUFF,
      emitCallback: (puff: Phaser.GameObjects.Particles.Particle) => this.leave(puff),
    });
  }

  show(paused: boolean): void {
    const { puffs, boss } = this;
    const { length } = this.wounds;
    puffs.setActive(!paused).setVisible(!paused).setScale(boss.scale);
    puffs.emitting = boss.alive && length > 0;
    puffs.frequency = PUFF_EVERY / length;
  }

  private get wounds() {
    return WOUNDS.filter(({ harm }) => this.boss.harm >= harm);
  }

  private leave(puff: Phaser.GameObjects.Particles.Particle): void {
    const { x, y, width, height, scale } = this.boss;
    const { wounds } = this;
    const wound = wounds[Math.floor(Math.random() * wounds.length)]!;
    puff.x = (x + wound.x * width) / scale;
    puff.y = (y + wound.y * height) / scale;
  }
}
