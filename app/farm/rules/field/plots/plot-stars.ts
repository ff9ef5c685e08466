// The stars that burst over a plot.
import { Module } from '../../module.ts';

export class PlotStars extends Module {
  blowUp(plotNumber: number): void {
    this.game.stage.farm.plots.plotStars.blowUp(plotNumber);
  }
}
