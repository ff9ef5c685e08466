import { withShowAndHide } from '../module.ts';

/** Leads from a drawn card back to the chests. */
export class ChestCloses extends withShowAndHide('', ({ chest }) => chest.chestCloses) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.chest.chestDesks.closeChest();
  }
}
