import { Module } from '../module.ts';

/** A hand shows how to swipe or tap. */
export class TutorialUps extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.tutorial.tutorialUps;
  }

  showTutorialUp(step: number): void {
    this.state.active = true;
    this.view.showTutorialUp(step);
  }

  hideTutorialUp(): void {
    this.state.active = false;
    this.view.hideTutorialUp();
  }

  iconShow(): void {
    this.view.iconShow();
  }

  iconHide(): void {
    this.view.iconHide();
  }
}
