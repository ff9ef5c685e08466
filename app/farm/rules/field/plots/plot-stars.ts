import { Module } from '../../module.ts';

export class PlotStars extends Module {
  /** Stars burst over a plot that was just planted. */
  blowUp(plotNumber: number): void {
    this.game.stage.farm.plots.plotStars.blowUp(plotNumber);
  }
}
