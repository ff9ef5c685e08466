// The tutorial: ten steps, each of which asks for one thing and brings one more part of the farm into view.
// No event tells that a step is done: the tutorial looks at the farm at each frame.
import { exact } from '../amount.ts';
import { batchOf, priceFrom } from '../field/plots/level-prices.ts';
import { type Seen, withIconShowAndHide } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import { CROPS_ASKED, LAST_GIFT, LAST_STEP, STEPS, type Step } from './steps.ts';

const PLANTS_MORE = 3;
const OPENS_SECOND = 4;
const LOOKS_AT_RAIN = 7;
const OPENS_SIXTH = 10;

export class TutorialSteps extends withIconShowAndHide(({ tutorial }) => tutorial.tutorialSteps) {
  readonly state = {
    ...this.game.saved.tutorial.tutorialSteps,
    active: true,
    checkerEnabled: false,
    /** 1 once the rain's panel was opened. */
    doSomething: 0,
  };

  /** Called whenever the screen starts, also when it starts again. */
  startTutorial(): void {
    this.state.session += 1;
    if (this.state.complete) return;
    if (this.state.step >= LAST_STEP) {
      this.finish();
      return;
    }
    if (!this.state.step) {
      this.state.step = 1;
      this.report();
    }
    this.prepareComponents();
    this.makeUpForPoints();
    this.game.ports.timers.after(500, () => {
      this.state.checkerEnabled = true;
    });
  }

  /** Gives the points that are missing when the page was left before the step could show itself. */
  private makeUpForPoints(): void {
    const { level, ui } = this.game;
    const { uiCloses, uiLevels } = ui;
    // The list of levels opens next, and the player needs the close button to leave it.
    if (this.isBelowLevel) uiCloses.iconShow();
    // The last missing point comes with the level's reward. If only that one is missing, both are given here.
    else if (this.missingPoints) level.levelBars.payLevelUp();
    if (this.missingPoints) uiLevels.addPoints(Math.max(1, this.missingPoints - 1));
  }

  /** Level points that are missing until the step shows itself. */
  private get missingPoints(): number {
    const { points = 0 } = STEPS[this.state.step] ?? {};
    return Math.max(points - this.game.ui.uiLevels.state.points, 0);
  }

  /** True while the step's new level isn't reached yet. */
  private get isBelowLevel(): boolean {
    return this.missingPoints > 1;
  }

  /** Called when a panel was closed. A level reached behind it may have to be celebrated before the step. */
  checkLevelUp(): void {
    if (this.missingPoints) this.game.ui.uiLevels.checkLevelUpAfterTaskPopup();
  }

  /** Called at each frame. Steps that are done follow each other at once. */
  updateTutorialChecker(): void {
    if (this.state.complete || !this.state.checkerEnabled) return;
    for (let step = STEPS[this.state.step]; step; step = STEPS[this.state.step]) {
      this.showWhatFits(step);
      if (!step.done(this.game)) return;
      this.goToNextStep();
    }
  }

  hideTutorialStep(): void {
    this.state.active = false;
    this.view.hideTutorialStep();
  }

  // ---- what the steps show

  /** The step at which each icon comes into view. */
  private get introduced(): readonly [step: number, icon: Seen][] {
    const { farm, ui } = this.game;
    return [
      [3, ui.uiUpgrades],
      [4, ui.uiCloses],
      [4, ui.uiSocials],
      [6, ui.uiShops],
      [7, ui.uiClouds],
      [8, ui.uiChests],
      [9, ui.uiEverydays],
      [10, farm.kennel],
      [10, farm.nests],
      [11, ui.uiGotimes],
      [11, ui.uiTasks],
      [11, ui.uiWheels],
      [11, ui.uiTests],
      [11, ui.uiMarkets],
    ];
  }

  private prepareComponents(): void {
    for (const [step, icon] of this.introduced) if (step > this.state.step) icon.iconHide();
    // A new level is celebrated before the step explains itself.
    if (!this.isBelowLevel) this.explain();
  }

  private explain(): void {
    const { step } = this.state;
    const { hint, namesUnit } = STEPS[step]!;
    const { tutorialTaps, tutorialUps } = this.game.tutorial;
    this.state.active = true;
    this.view.showTutorialStep(step, namesUnit ? this.firstUnit : undefined);
    if (hint === 'ground') tutorialTaps.showTutorialTap(step);
    if (hint === 'icon') this.markIcon();
    if (hint === 'hand') tutorialUps.showTutorialUp(step);
  }

  /** Marks the icon to be tapped, once it has slid in. */
  private markIcon(): void {
    const { step } = this.state;
    this.game.ports.timers.after(300, () => {
      if (step === this.state.step) this.game.tutorial.tutorialTaps.showTutorialTap(step);
    });
  }

  private get firstUnit(): UnitKind | undefined {
    return this.game.farm.plots.plotWidgets.state.widgets[0]!.plotType;
  }

  private showWhatFits({ hint, plot }: Step): void {
    const { farm, popup, tutorial, ui } = this.game;
    if (this.missingPoints) return;
    const open = ui.uiCloses.state.active;
    if (!open && !this.state.active) {
      this.prepareComponents();
      if (this.state.step === LOOKS_AT_RAIN) popup.popupBubbles.callByEvent('rating');
    }
    if (popup.popupClouds.state.active) this.state.doSomething = 1;
    // Whatever comes over the farm moves the HUD away, and so does the harvest.
    const covered = !ui.uiUpgrades.state.active;
    const planting = this.state.step === PLANTS_MORE && this.guideThroughUpgrades();
    see(this, !covered || planting);
    if (hint === 'hand') see(tutorial.tutorialUps, !covered);
    const payable = plot === undefined || farm.plots.plotArables.state.arables[plot]!.available;
    if (tutorial.tutorialTaps.state.active) see(tutorial.tutorialTaps, payable && !covered);
  }

  /** While the upgrades are open, a hand replaces the mark on their icon. Returns whether they are open. */
  private guideThroughUpgrades(): boolean {
    const { popup, tutorial, ui } = this.game;
    const { tutorialTaps, tutorialUps } = tutorial;
    const open = popup.popupUpgrades.state.active;
    if (open && tutorialTaps.state.active) {
      tutorialTaps.hideTutorialTap();
      tutorialUps.showTutorialUp(PLANTS_MORE);
    }
    if (!open && !ui.uiCloses.state.active && tutorialUps.state.active) {
      tutorialUps.hideTutorialUp();
      this.markIcon();
    }
    // Another panel may open over the upgrades: the hand doesn't point at that.
    see(tutorialUps, open);
    // The close button is hidden, unless a video is offered or the player must first collect more coins.
    if (popup.popupFreeups.state.active || (open && !this.canPayCrops())) ui.uiCloses.iconShow();
    return open;
  }

  private canPayCrops(): boolean {
    const upgrade = this.game.farm.plots.plotUpgrades.state.upgrades[0]!;
    if (!upgrade.plotType) return false;
    const { price } = batchOf(priceFrom(upgrade.currentPrice.long), CROPS_ASKED - upgrade.cropsPlanted);
    return exact(this.game.ui.uiIndicators.state.coins) >= price;
  }

  // ---- from step to step

  private goToNextStep(): void {
    const { tutorial } = this.game;
    this.state.step += 1;
    const { step } = this.state;
    this.hideTutorialStep();
    tutorial.tutorialTaps.hideTutorialTap();
    tutorial.tutorialUps.hideTutorialUp();
    for (const [from, icon] of this.introduced) if (from === step) icon.iconShow();
    this.turnTo(step);
    const { gives, after } = STEPS[step] ?? {};
    if (step === LAST_STEP) this.finish();
    else if (gives) this.give(gives, after);
    else this.explain();
    this.report();
  }

  /** Gives level points. They bring a new level, and until it is celebrated nothing else may open. */
  private give(points: number, after?: number): void {
    const add = () => this.game.ui.uiLevels.addPoints(points);
    if (after) this.soon(after, add);
    else add();
  }

  /** Ends the tutorial together with its last points: a player who leaves before that gets them on return. */
  private finish(): void {
    this.soon(LAST_GIFT.after, () => {
      this.state.complete = true;
      this.game.level.levelBars.addCurrentBar();
      this.game.ui.uiLevels.addPoints(LAST_GIFT.gives);
    });
  }

  /** Acts after so many milliseconds. Taps are ignored until then. */
  private soon(milliseconds: number, act: () => void): void {
    this.game.ports.timers.after(milliseconds, act);
    this.game.block.showOverlapDelay(milliseconds);
  }

  /** What some steps do besides showing themselves. */
  private turnTo(step: number): void {
    const { farm, ports, ui } = this.game;
    switch (step) {
      case PLANTS_MORE:
        // The list of levels opens next, and the player needs the close button to leave it.
        ui.uiCloses.iconShow();
        ports.social.suggestDesktopIcon();
        break;
      case OPENS_SECOND:
        ui.uiCloses.executeDispatcher();
        ports.social.addToFavorites();
        break;
      case LOOKS_AT_RAIN:
        ports.timers.after(1000, () => ui.uiCloses.executeDispatcher());
        break;
      case OPENS_SIXTH:
        farm.kennel.activateKennel();
        break;
      case LAST_STEP:
        ui.uiTasks.enableNotification();
    }
  }

  private report(): void {
    const { analytics, native } = this.game;
    const { step } = this.state;
    analytics.trackEvent('tutorialStep', { step });
    native.reportMetricaEvent('tutorial', { step });
    if (step !== LAST_STEP) return;
    native.logFacebookEvent('fb_mobile_tutorial_completion');
    native.logFirebaseEvent('tutorialComplete', { step });
    native.reportMetricaEvent('tutorialComplete');
  }
}

const see = (piece: Seen, on: boolean): void => (on ? piece.iconShow() : piece.iconHide());
