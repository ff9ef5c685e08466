// The icon of the chests.
import { withShowAndHide } from '../module.ts';

export class UiChests extends withShowAndHide('', ({ ui }) => ui.uiChests) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.chest.open();
  }
}
