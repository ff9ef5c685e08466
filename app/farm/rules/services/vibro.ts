// Makes the phone vibrate, unless the player has switched that off.
import { Module } from '../module.ts';

/** Length of each kind of vibration, in milliseconds. */
const PULSES = { light: 30, medium: 60, heavy: 100 };

export class Vibro extends Module {
  readonly state = { ...this.game.saved.vibro };

  toggleVibro(): void {
    this.state.vibroEnable = !this.state.vibroEnable;
  }

  vibrate(kind: keyof typeof PULSES): void {
    if (this.state.vibroEnable) this.game.ports.vibrate(PULSES[kind], kind);
  }
}
