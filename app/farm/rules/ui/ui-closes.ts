// The close button of the open panel. `state.active` tells other modules whether a panel is open.
import { withIconShowAndHide } from '../module.ts';

export class UiCloses extends withIconShowAndHide(({ ui }) => ui.uiCloses) {
  readonly state = {
    active: true,
    /** Closes the panel. */
    closeDispatcher: null as (() => void) | null,
    /** True while the button stands nearer to the corner, beside a panel of full height. */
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

  /** Hides only the button: `closeDispatcher` is kept. */
  hideClose(): void {
    this.state.active = false;
    this.view.hideClose();
  }

  /** Closes the panel, once. Another panel may open only after this, or it loses its own way out. */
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
