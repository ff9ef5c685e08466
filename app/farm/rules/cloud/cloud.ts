// Two clouds close over the farm like a curtain while it is sold, and open again.
import { Module, shell } from '../module.ts';

export class Cloud extends Module {
  readonly cloudLefts = shell(this.game, 'CloudLeft', ({ cloud }) => cloud.cloudLefts);
  readonly cloudRights = shell(this.game, 'CloudRight', ({ cloud }) => cloud.cloudRights);

  showCloud(): void {
    this.turn(true);
    this.game.audio.playSound('cloudShow');
  }

  hideCloud(): void {
    this.turn(false);
    this.game.audio.playSound('cloudHide');
  }

  /** Closes or opens the clouds without a sound. */
  turn(closed: boolean): void {
    this.cloudLefts.turn(closed);
    this.cloudRights.turn(closed);
  }
}
