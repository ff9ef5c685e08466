// What goes on over the whole stage: darkness that trembles while an answer is judged, and money for the top prize.
import type Phaser from 'phaser';
import type { State } from '../../kit/state.ts';
import { moneyRain } from './money.ts';

export class StudioLights {
  private blackout: Phaser.GameObjects.Image | null = null;
  private money: Phaser.GameObjects.Container | null = null;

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
    this.place();
  }

  rainMoney(): void {
    this.money = moneyRain(this.state);
    this.place();
  }

  place(): void {
    for (const layer of [this.blackout, this.money]) if (layer) this.state.scaleToCover(layer);
  }
}
