// The boards on which levels of the plots are bought. They are drawn when they first open.
import type { Upgrade } from '../../../rules/field/plots/plot-upgrades.ts';
import type { Stage } from '../../../rules/stage.ts';
import { bring } from '../../pieces/bring.ts';
import { PlotSlots } from '../../pieces/PlotSlots.ts';
import type { Layer } from '../../pieces/visitor.ts';
import type { Screen } from '../../screen.ts';
import { UpgradeBoard } from './UpgradeBoard.ts';

const SHEETS = ['improving', 'portraits'];

export function plotUpgrades(screen: Screen, farm: Layer): Stage['farm']['plots']['plotUpgrades'] {
  const group = screen.add.container().setVisible(false);
  farm.add(group);
  const boards = new PlotSlots<UpgradeBoard>(group);
  let upgrades: readonly Upgrade[] = [];
  let isOpen = false;
  const appear = () => {
    if (!isOpen) return;
    group.setVisible(true);
    draw();
    for (const board of boards.all) board.toggle();
  };
  const draw = () => {
    if (!group.visible) return;
    for (const upgrade of upgrades) {
      if (!boards.get(upgrade.plotNumber)) boards.put(upgrade.plotNumber, new UpgradeBoard(screen, upgrade));
      boards.get(upgrade.plotNumber)!.updateData(upgrade);
    }
  };
  return {
    addUpgrade() {},
    cleanUpgrades: () => boards.clear(),
    showUpgrades() {
      isOpen = true;
      void bring(group, SHEETS).then(appear);
    },
    hideUpgrades() {
      isOpen = false;
      group.setVisible(false);
    },
    toggleUp: (plot) => boards.get(plot)?.toggleUp(),
    updateData(all) {
      upgrades = all.filter((upgrade): upgrade is Upgrade => Boolean(upgrade.plotType));
      draw();
    },
  };
}
