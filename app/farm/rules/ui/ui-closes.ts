// The close button of whatever panel is open. Others read here whether one is.
import { Module } from '../module.ts';

export class UiCloses extends Module {
  readonly state = {
    active: true,
    /** Closes the panel. */
    closeDispatcher: null as (() => void) | null,
    /** Nearer to the corner, beside a panel of full height. */
    thin: false,
  };

  private get view() {
    return this.game.stage.ui.uiCloses;
  }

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

  iconShow(): void {
    this.view.iconShow();
  }

  iconHide(): void {
    this.view.iconHide();
  }

  actionClose(): void {
    this.executeDispatcher();
    this.game.ads.commercialBreak();
  }
}
