import { Module } from '../module.ts';

export class TutorialSteps extends Module {
  readonly state = {
    ...this.game.saved.tutorial.tutorialSteps,
    active: true,
    checkerEnabled: false,
    doSomething: 0,
  };

  startTutorial(): void {}

  updateTutorialChecker(): void {}

  hideTutorialStep(): void {
    this.state.active = false;
    this.game.stage.tutorial.tutorialSteps.hideTutorialStep();
  }
}
