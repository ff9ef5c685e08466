import { Module } from '../module.ts';

/** A ball pulses over what is to be tapped. */
export class TutorialTaps extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.tutorial.tutorialTaps;
  }

  showTutorialTap(step: number): void {
    this.state.active = true;
    this.view.showTutorialTap(step);
  }

  hideTutorialTap(): void {
    this.state.active = false;
    this.view.hideTutorialTap();
  }

  iconShow(): void {
    this.view.iconShow();
  }

  iconHide(): void {
    this.view.iconHide();
  }
}
