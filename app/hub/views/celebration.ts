// Effects around a win: turning light, falling energy, and four fireworks.
import Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';

/** Milliseconds for a full turn of the light: 66 degrees a second. */
const TURN = (360 / 66) * 1000;

export function turningLight(state: State, x: number, y: number): Phaser.GameObjects.Image {
  const light = state.add.image(x, y, 'light');
  state.tweens.add({ targets: light, angle: 360, duration: TURN, repeat: -1 });
  return light;
}

/** Lets one energy icon after the other fall from above the panel to below it. */
export function energyRain(state: State, x: number): Phaser.GameObjects.Particles.ParticleEmitter {
  return state.add.particles(x, -100, 'energy_prize', {
    frequency: 500,
    lifespan: 5000,
    speedX: { min: -150, max: 150 },
    speedY: 0,
    gravityY: 100,
    scale: { min: 1, max: 1.7 },
    rotate: { start: -30, end: 300 },
  });
}

const SALUTES = [
  { key: 'neSalBlue', x: 28, y: 106 },
  { key: 'neSalYellow', x: -27, y: 534 },
  { key: 'neSalGreen', x: 296, y: 660 },
  { key: 'neSalPink', x: 313, y: 273 },
];
const EACH = 500;
/** A firework plays its thirty frames four times. */
const SALUTE = { film: { name: 'sal', to: 29, rate: 36 }, lasts: ((4 * 30) / 36) * 1000 };

export function fireworks(state: State): Phaser.GameObjects.Container {
  const sky = state.add.container();
  for (const [i, { key, x, y }] of SALUTES.entries()) {
    state.time.delayedCall((i + 1) * EACH, () => {
      const salute = film(state, x, y, key, SALUTE.film);
      salute.setOrigin(0).setBlendMode(Phaser.BlendModes.ADD);
      state.time.delayedCall(SALUTE.lasts, () => salute.destroy());
      sky.add(salute);
    });
  }
  return sky;
}
