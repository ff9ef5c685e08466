// Banknotes in the air. Both layers count in design pixels, since they are scaled with the screen.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

const AT_MOST = 20;

/** Notes fall from above the middle of the stage, one after the other. */
export function moneyRain(state: State): Phaser.GameObjects.Container {
  const notes = state.add.particles(480, -200, 'preloadMoney', {
    frequency: 500,
    lifespan: 5000,
    maxAliveParticles: AT_MOST,
    speedX: { min: -150, max: 150 },
    speedY: 0,
    gravityY: 100,
    // The first notes are in sight at once.
    advance: 2500,
    rotate: { start: -30, end: 300 },
  });
  return state.add.container(0, 0, notes);
}

/** Single notes that a finger throws. */
export class ThrownMoney {
  private readonly notes: Phaser.GameObjects.Particles.ParticleEmitter;

  constructor(private readonly state: State) {
    this.notes = state.add.particles(0, 0, 'preloadMoney', {
      emitting: false,
      lifespan: 2000,
      maxAliveParticles: AT_MOST,
      speedX: { min: -150, max: 150 },
      speedY: 0,
      gravityY: 200,
      rotate: { start: 0, end: 180 },
    });
  }

  throwFrom({ x, y }: Phaser.Input.Pointer): void {
    const { scaleRatio } = this.state.page.scale;
    this.notes.setScale(scaleRatio).emitParticleAt(x / scaleRatio, y / scaleRatio);
  }

  destroy(): void {
    this.notes.destroy();
  }
}
