// What goes on over the whole stage: darkness that trembles while an answer is judged, and money for the top prize.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { moneyRain } from './money.ts';

export class StudioLights {
  private blackout: Phaser.GameObjects.Image | null = null;

  constructor(private readonly state: State) {}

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
