// Effects over the whole studio: darkness that trembles while an answer is judged, cameras that flash in the
// hall, and money that falls for the top prize.
import Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { moneyRain } from './money.ts';

/** People sit on both sides of the stage. */
const SEATS = { width: 330, top: 176, height: 150 };
const anySeat = {
  getRandomPoint(seat: Phaser.Types.Math.Vector2Like) {
    const aside = Math.random() * SEATS.width;
    seat.x = Math.random() < 0.5 ? aside : 960 - aside;
    seat.y = SEATS.top + Math.random() * SEATS.height;
  },
};
const FLASHES = {
  emitting: false,
  lifespan: { min: 140, max: 260 },
  scale: { min: 0.3, max: 0.85 },
  rotate: { min: -20, max: 20 },
  alpha: { start: 1, end: 0, ease: 'Quad.easeIn' },
  blendMode: Phaser.BlendModes.ADD,
  emitZone: { type: 'random' as const, source: anySeat },
};
/** How long the hall cheers, and the time between two flashes, in milliseconds. */
const CHEER = { lasts: 2000, each: 55, eachWhenSafe: 18 };

export class StudioLights {
  private blackout: Phaser.GameObjects.Image | null = null;
  private readonly flashes: Phaser.GameObjects.Particles.ParticleEmitter;

  /** Create the lights before the rest of the studio, which then lies in front of the hall's flashes. */
  constructor(private readonly state: State) {
    this.flashes = state.add.particles(0, 0, 'flash', FLASHES);
    state.scaleToCover(state.add.container(0, 0, this.flashes));
  }

  cheer(safe: boolean): void {
    this.flashes.setFrequency(safe ? CHEER.eachWhenSafe : CHEER.each).start(0, CHEER.lasts);
  }

  tremble(on: boolean): void {
    this.blackout?.destroy();
    this.blackout = null;
    if (!on) return;
    this.blackout = this.state.add.image(0, 0, 'blackout').setOrigin(0);
    this.state.tweens.add({
      targets: this.blackout,
      alpha: 0,
      duration: 200,
      ease: 'Sine.easeInOut',
      yoyo: true,
      repeat: -1,
    });
    this.state.scaleToCover(this.blackout);
  }

  rainMoney(): void {
    this.state.scaleToCover(moneyRain(this.state));
  }
}
