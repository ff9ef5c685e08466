// The phone trembles in the hand, unless its player has switched that off.
import { Module } from '../module.ts';
import type { VibrationKind } from '../ports.ts';

export class Vibro extends Module {
  readonly state = { ...this.game.saved.vibro };

  toggleVibro(): void {
    this.state.vibroEnable = !this.state.vibroEnable;
  }

  vibrate(kind: VibrationKind): void {
    if (this.state.vibroEnable) this.game.ports.vibrate(kind);
  }
}
