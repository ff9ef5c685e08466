// Keys that fly to the icon of the chests.
import { withShowAndHide } from '../module.ts';

export class KeyPickers extends withShowAndHide('', ({ picker }) => picker.keyPickers) {
  readonly state = { active: true };

  launch(): void {
    this.view.launch();
  }

  actionArrive(): void {
    this.game.audio.playSound('pickersKeyArrive');
  }
}
