// The parts of the nine plots: their grounds, what grows there, their levels and their production.
import { Module } from '../../module.ts';
import { PlotArables } from './plot-arables.ts';
import { PlotStars } from './plot-stars.ts';
import { PlotUnits } from './plot-units.ts';
import { PlotUpgrades } from './plot-upgrades.ts';
import { PlotWidgets } from './plot-widgets.ts';

export class Plots extends Module {
  readonly plotArables = new PlotArables(this.game);
  readonly plotStars = new PlotStars(this.game);
  readonly plotUnits = new PlotUnits(this.game);
  readonly plotUpgrades = new PlotUpgrades(this.game);
  readonly plotWidgets = new PlotWidgets(this.game);
}
