// The icon that leads back to the hub.
import { withShowAndHide } from '../module.ts';

export class UiTests extends withShowAndHide('', ({ ui }) => ui.uiTests) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.popup.popupBubbles.callByEvent('test');
  }
}
