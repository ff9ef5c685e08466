// The icon of an offer: half an hour of production for a video.
import { withShowAndHide } from '../module.ts';

export class UiGotimes extends withShowAndHide('', ({ ui }) => ui.uiGotimes) {
  readonly state = { active: true };

  actionTap(): void {
    this.game.popup.popupGotimes.showPopup();
  }
}
