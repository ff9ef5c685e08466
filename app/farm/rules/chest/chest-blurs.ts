import { withShowAndHide } from '../module.ts';

/** Dims the chests while the odds of one are shown. */
export class ChestBlurs extends withShowAndHide('', ({ chest }) => chest.chestBlurs) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.chest.chestHints.close();
  }
}
