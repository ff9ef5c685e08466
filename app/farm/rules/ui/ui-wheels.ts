// The icon of the wheel of fortune.
import { withShowAndHide } from '../module.ts';

export class UiWheels extends withShowAndHide('', ({ ui }) => ui.uiWheels) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.wheel.open();
  }
}
