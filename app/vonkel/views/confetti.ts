// Scraps of coloured paper, thrown up from a point once `explode` is called.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

const SCRAPS = {
  frame: ['0', '1', '2', '3', '4'],
  quantity: 36,
  speed: { min: 120, max: 420 },
  angle: { min: 200, max: 340 },
  rotate: { min: 0, max: 360 },
  scale: { start: 1, end: 0.5 },
  gravityY: 620,
  lifespan: 1100,
  emitting: false,
};

export const confetti = (state: State, x: number, y: number): Phaser.GameObjects.Particles.ParticleEmitter =>
  state.add.particles(x, y, 'winScrap', SCRAPS);
