// The close button of whatever panel is open. Others read here whether one is.
import { seen } from '../module.ts';

export class UiCloses extends seen(({ ui }) => ui.uiCloses) {
  readonly state = {
    active: true,
    /** Closes the panel. */
    closeDispatcher: null as (() => void) | null,
    /** Nearer to the corner, beside a panel of full height. */
    thin: false,
  };

  showClose(close: () => void): void {
    Object.assign(this.state, { active: true, thin: false, closeDispatcher: close });
    this.view.showClose();
  }

  showCloseThin(close: () => void): void {
    Object.assign(this.state, { active: true, thin: true, closeDispatcher: close });
    this.view.showCloseThin();
  }

  /** The stored way to close stays stored. */
  hideClose(): void {
    this.state.active = false;
    this.view.hideClose();
  }

  /** Closes the panel once. One that opens another in its place must wait until this is over. */
  executeDispatcher(): void {
    this.state.closeDispatcher?.();
    this.clearDispatcher();
  }

  clearDispatcher(): void {
    this.state.closeDispatcher = null;
  }

  actionClose(): void {
    this.executeDispatcher();
    this.game.tutorial.tutorialSteps.checkLevelUp();
    this.game.ads.commercialBreak();
    this.game.popup.popupBubbles.callByEvent('tapClose');
  }
}
