// The button that leads from the card collection back to the chests.
import { shown } from '../module.ts';

export class UnitCloses extends shown('', ({ unit }) => unit.unitCloses) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.unit.closeFromChest();
  }
}
