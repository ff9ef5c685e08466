// A layer over everything that swallows taps for a moment.
import { Module } from '../module.ts';

export class Block extends Module {
  readonly state = { active: true };

  showOverlap(): void {
    this.state.active = true;
    this.game.stage.block.showOverlap();
  }

  /** Each call lifts the layer after its own time: the earliest ends the block, whoever began it. */
  showOverlapDelay(milliseconds = 300): void {
    this.showOverlap();
    this.hideOverlapWithDelay(milliseconds);
  }

  hideOverlap(): void {
    this.state.active = false;
    this.game.stage.block.hideOverlap();
  }

  hideOverlapWithDelay(milliseconds: number): void {
    this.game.ports.timers.after(milliseconds, () => this.hideOverlap());
  }
}
