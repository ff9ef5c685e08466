// Harvested units that fly into the harvester's cart.
import { withShowAndHide } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export class UnitPickers extends withShowAndHide('UnitPicker', ({ picker }) => picker.unitPickers) {
  readonly state = { active: true };

  launchUnitPicker(plot: number, kind: UnitKind): void {
    this.view.launchUnitPicker(plot, kind);
  }

  /** Called when a unit lands in the harvester's cart. */
  actionArrive(): void {
    this.game.farm.harvester.fillUpHarvester();
    this.game.farm.harvester.toggleCart();
    this.game.audio.playSound('pickersUnitArrive');
  }
}
