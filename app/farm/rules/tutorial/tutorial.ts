// The tutorial: its steps, and the two signs that show the way.
import { Module } from '../module.ts';
import { TutorialSteps } from './tutorial-steps.ts';
import { TutorialTaps } from './tutorial-taps.ts';
import { TutorialUps } from './tutorial-ups.ts';

export class Tutorial extends Module {
  readonly tutorialSteps = new TutorialSteps(this.game);
  readonly tutorialTaps = new TutorialTaps(this.game);
  readonly tutorialUps = new TutorialUps(this.game);
}
