// The icon of the chests.
import { shown } from '../module.ts';

export class UiChests extends shown('', ({ ui }) => ui.uiChests) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.chest.open();
  }
}
