// The button that leads from the card collection back to the chests.
import { withShowAndHide } from '../module.ts';

export class UnitCloses extends withShowAndHide('', ({ unit }) => unit.unitCloses) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.unit.closeFromChest();
  }
}
