import { withIconShowAndHide } from '../module.ts';

/** A hand shows how to swipe or tap. */
export class TutorialUps extends withIconShowAndHide(({ tutorial }) => tutorial.tutorialUps) {
  readonly state = { active: true };

  showTutorialUp(step: number): void {
    this.state.active = true;
    this.view.showTutorialUp(step);
  }

  hideTutorialUp(): void {
    this.state.active = false;
    this.view.hideTutorialUp();
  }
}
