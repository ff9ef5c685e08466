// The parts of the nine plots, each over the ones before it.
import type { Stage } from '../../../rules/stage.ts';
import type { Group } from '../../pieces/Group.ts';
import type { Screen } from '../../screen.ts';
import { plotArables } from './plot-arables.ts';
import { plotStars } from './plot-stars.ts';
import { plotUnits } from './plot-units.ts';
import { plotUpgrades } from './plot-upgrades.ts';
import { plotWidgets } from './plot-widgets.ts';

export const plots = (screen: Screen, farm: Group): Stage['farm']['plots'] => ({
  plotArables: plotArables(screen, farm),
  plotUnits: plotUnits(screen, farm),
  plotUpgrades: plotUpgrades(screen, farm),
  plotWidgets: plotWidgets(screen, farm),
  plotStars: plotStars(screen, farm),
});
