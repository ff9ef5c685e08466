// The icon that leads back to the hub.
import { shown } from '../module.ts';

export class UiTests extends shown('', ({ ui }) => ui.uiTests) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.popup.popupBubbles.callByEvent('test');
  }
}
