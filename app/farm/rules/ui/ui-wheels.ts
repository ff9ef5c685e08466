// The icon of the wheel of fortune.
import { shown } from '../module.ts';

export class UiWheels extends shown('', ({ ui }) => ui.uiWheels) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.wheel.open();
  }
}
