// All that is planted, each on its plot.
import type { Stage } from '../../../rules/stage.ts';
import type { Group } from '../../pieces/Group.ts';
import { PlotSlots } from '../../pieces/PlotSlots.ts';
import type { Screen } from '../../screen.ts';
import { PACES, PlotUnit } from './PlotUnit.ts';

export function plotUnits(screen: Screen, farm: Group): Stage['farm']['plots']['plotUnits'] {
  const group = screen.add.container();
  farm.add(group);
  const units = new PlotSlots<PlotUnit>(group);
  const all = (act: (unit: PlotUnit) => void) => () => units.all.forEach(act);
  const rest = all((unit) => unit.rest(true));
  const wake = () => group.visible && units.all.forEach((unit) => void unit.rest(false));
  farm.lives({ pause: rest, resume: wake, stop: rest });
  return {
    plantUnit: (unit) => units.put(unit.plotNumber, new PlotUnit(screen, unit)),
    cleanUnits: () => units.clear(),
    emitUnit: (plot) => units.get(plot)?.emitUnit(),
    toggleUnit: (plot) => units.get(plot)?.toggleUnit(),
    harvestUnit: (plot) => units.get(plot)?.harvestUnit(),
    reuseUnits: all((unit) => unit.reuseUnit()),
    speedUpCalmTweens: all((unit) => unit.setPace(PACES.harvest)),
    speedDownCalmTweens: all((unit) => unit.setPace(PACES.afterHarvest)),
    showUnits() {
      group.setVisible(true);
      wake();
      for (const unit of units.all) unit.toggle();
    },
    hideUnits() {
      group.setVisible(false);
      rest();
    },
  };
}
