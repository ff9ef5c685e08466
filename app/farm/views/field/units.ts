// All that is planted, each on its plot.
import type Phaser from 'phaser';
import type { Stage } from '../../rules/stage.ts';
import { PlotSlots } from '../pieces/PlotSlots.ts';
import type { Screen } from '../screen.ts';
import { PACES, PlotUnit } from './PlotUnit.ts';

type Units = Stage['farm']['plots']['plotUnits'];

export function plotUnits(screen: Screen, farm: Phaser.GameObjects.Container): Units {
  const group = screen.add.container();
  farm.add(group);
  const units = new PlotSlots<PlotUnit>(group);
  return {
    plantUnit: (unit) => units.put(unit.plotNumber, new PlotUnit(screen, unit)),
    cleanUnits: () => units.clear(),
    emitUnit: (plot) => units.get(plot)?.emitUnit(),
    toggleUnit: (plot) => units.get(plot)?.toggleUnit(),
    harvestUnit: (plot) => units.get(plot)?.harvestUnit(),
    reuseUnits: () => units.all.forEach((unit) => void unit.reuseUnit()),
    speedUpCalmTweens: () => units.all.forEach((unit) => void unit.setPace(PACES.harvest)),
    speedDownCalmTweens: () => units.all.forEach((unit) => void unit.setPace(PACES.after)),
    showUnits() {
      group.setVisible(true);
      for (const unit of units.all) unit.toggle();
    },
    hideUnits: () => void group.setVisible(false),
  };
}
