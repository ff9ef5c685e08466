// Ten steps lead a new player in: each asks for one thing, and brings one more part of the farm into view.
// They hear of nothing; each frame they look at how the farm stands.
import { exact } from '../amount.ts';
import { batchOf, priceFrom } from '../field/plots/level-prices.ts';
import { type Seen, seen } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import { CROPS_ASKED, LAST_GIFT, LAST_STEP, STEPS, type Step } from './steps.ts';

const PLANTS_MORE = 3;
const OPENS_SECOND = 4;
const LOOKS_AT_RAIN = 7;
const OPENS_SIXTH = 10;

export class TutorialSteps extends seen(({ tutorial }) => tutorial.tutorialSteps) {
  readonly state = {
    ...this.game.saved.tutorial.tutorialSteps,
    active: true,
    checkerEnabled: false,
    /** 1 once the rain's panel was opened. */
    doSomething: 0,
  };

  /** Also when the screen starts again. */
  startTutorial(): void {
    this.state.session += 1;
    if (this.state.step >= LAST_STEP) this.state.complete = true;
    if (this.state.complete) return;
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

  /** The page was left before the reward of this step's level was taken, or even before its points were given. */
  private makeUpForPoints(): void {
    const { uiCloses, uiLevels } = this.game.ui;
    // The list of levels, which opens now, must be left.
    if (this.isBelowLevel) uiCloses.iconShow();
    // The last point comes with the reward.
    if (this.missingPoints) uiLevels.addPoints(Math.max(1, this.missingPoints - 1));
  }

  /** Until the step shows itself. */
  private get missingPoints(): number {
    const { points = 0 } = STEPS[this.state.step] ?? {};
    return Math.max(points - this.game.ui.uiLevels.state.points, 0);
  }

  /** The level that the step brings is still to be reached. */
  private get isBelowLevel(): boolean {
    return this.missingPoints > 1;
  }

  /** A panel was closed. The step may wait for the reward of a level that was reached behind it. */
  checkLevelUp(): void {
    if (this.missingPoints) this.game.ui.uiLevels.checkLevelUpAfterTaskPopup();
  }

  /** A step that is done makes way for the next at once, which may be done as well. */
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

  // What is to be seen

  /** When each icon comes into view. */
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
    // A level is celebrated first.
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

  /** Once it has slid in. */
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
    const { farm, popup, tutorial, ui, unit } = this.game;
    if (this.missingPoints) return;
    const open = ui.uiCloses.state.active;
    if (!open && !this.state.active) this.prepareComponents();
    if (popup.popupClouds.state.active) this.state.doSomething = 1;
    const covered =
      open ||
      popup.popupBubbles.state.active ||
      popup.popupKennels.state.active ||
      unit.unitCloses.state.active;
    const planting = this.state.step === PLANTS_MORE && this.guideThroughUpgrades();
    see(this, !covered || planting);
    if (hint === 'hand') see(tutorial.tutorialUps, !covered);
    const payable = plot === undefined || farm.plots.plotArables.state.arables[plot]!.available;
    if (tutorial.tutorialTaps.state.active) see(tutorial.tutorialTaps, payable && !covered);
  }

  /** Among the upgrades a hand takes over from the tap. Tells whether they are open. */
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
    // The way out is hidden, but for those who must first collect more coins.
    if (popup.popupFreeups.state.active || (open && !this.canPayCrops())) ui.uiCloses.iconShow();
    return open;
  }

  private canPayCrops(): boolean {
    const upgrade = this.game.farm.plots.plotUpgrades.state.upgrades[0]!;
    if (!upgrade.plotType) return false;
    const { price } = batchOf(priceFrom(upgrade.currentPrice.long), CROPS_ASKED - upgrade.cropsPlanted);
    return exact(this.game.ui.uiIndicators.state.coins) >= price;
  }

  // From step to step

  private goToNextStep(): void {
    const { tutorial } = this.game;
    this.state.step += 1;
    const { step } = this.state;
    this.hideTutorialStep();
    tutorial.tutorialTaps.hideTutorialTap();
    tutorial.tutorialUps.hideTutorialUp();
    for (const [from, icon] of this.introduced) if (from === step) icon.iconShow();
    this.turnTo(step);
    const { gives, after } = STEPS[step] ?? LAST_GIFT;
    if (gives) this.give(gives, after);
    else this.explain();
    this.report();
  }

  /** The level that they reach is celebrated, and nothing else may open until then. */
  private give(points: number, after?: number): void {
    const { block, ports, ui } = this.game;
    if (!after) {
      ui.uiLevels.addPoints(points);
      return;
    }
    ports.timers.after(after, () => ui.uiLevels.addPoints(points));
    block.showOverlapDelay(after);
  }

  /** What a step does besides. */
  private turnTo(step: number): void {
    const { farm, level, ports, ui } = this.game;
    switch (step) {
      case PLANTS_MORE:
        // The list of levels, which opens now, must be left.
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
        this.state.complete = true;
        level.levelBars.addCurrentBar();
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
