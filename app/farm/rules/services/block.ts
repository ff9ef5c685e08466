// A layer over everything that swallows taps for a moment.
import { Module } from '../module.ts';

export class Block extends Module {
  readonly state = { active: true };
  /** Number of the latest block: only the end of this block lifts the layer. */
  private latest = 0;

  showOverlap(): void {
    this.latest++;
    this.state.active = true;
    this.game.stage.block.showOverlap();
  }

  showOverlapDelay(milliseconds = 300): void {
    this.showOverlap();
    this.hideOverlapWithDelay(milliseconds);
  }

  hideOverlap(): void {
    this.state.active = false;
    this.game.stage.block.hideOverlap();
  }

  hideOverlapWithDelay(milliseconds: number): void {
    const { latest } = this;
    this.game.ports.timers.after(milliseconds, () => {
      if (latest === this.latest) this.hideOverlap();
    });
  }
}
