// The farm girl speaks: does the player want to leave for the hub?
import { shown } from '../module.ts';
import { Panel } from './panel.ts';

export class PopupBubbles extends shown('Bubble', ({ popup }) => popup.popupBubbles) {
  /** `type`: what she speaks of. */
  readonly state = { active: true, type: '' };
  private readonly panel = new Panel(this.game, {
    sound: 'bubble',
    closeButton: 'none',
    hide: () => {
      this.game.popup.popupGirls.hideGirl();
      this.hideBubble();
    },
  });

  callByEvent(_event: 'test'): void {
    this.state.type = 'goOpenTest';
    this.view.goOpenTest();
    this.panel.open(() => {
      this.showBubble();
      this.game.popup.popupGirls.showGirl();
    });
  }

  actionTapClose(): void {
    if (this.state.active) this.panel.close();
  }

  actionTapSuper(): void {
    if (!this.state.active) return;
    this.panel.close();
    this.game.audio.playSound('bubbleSuper');
    this.game.ports.goToTest();
  }
}
