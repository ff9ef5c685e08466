import { Module } from '../../module.ts';

export class PlotStars extends Module {
  /** Lets stars burst over a plot. */
  blowUp(plotNumber: number): void {
    this.game.stage.farm.plots.plotStars.blowUp(plotNumber);
  }
}
