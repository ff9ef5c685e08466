import { withIconShowAndHide } from '../module.ts';

/** A ball pulses over what is to be tapped. */
export class TutorialTaps extends withIconShowAndHide(({ tutorial }) => tutorial.tutorialTaps) {
  readonly state = { active: true };

  showTutorialTap(step: number): void {
    this.state.active = true;
    this.view.showTutorialTap(step);
  }

  hideTutorialTap(): void {
    this.state.active = false;
    this.view.hideTutorialTap();
  }
}
