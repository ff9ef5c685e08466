import { describe, expect, test } from 'vitest';
import { BoosterTable } from '../tables/boosters.ts';
import { KennelLevelTable } from '../tables/kennel.ts';
import { LevelRewardTable } from '../tables/levels.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import { TestFarm } from '../test-farm.ts';

/** A new player who does what the tutorial asks. */
class Newcomer extends TestFarm {
  get step(): number {
    return this.game.tutorial.tutorialSteps.state.step;
  }

  /** Icons that the tutorial has shown, and not hidden since. */
  get seen(): string[] {
    const told = this.calls.flatMap(
      (line) => line.match(/^(?:ui|farm)\.(\w+)\.icon(Show|Hide)\(\)$/)?.slice(1) ?? [],
    );
    const last = new Map(
      told.flatMap((name, place) => (place % 2 ? [] : [[name, told[place + 1]] as const])),
    );
    return [...last].flatMap(([name, shown]) => (shown === 'Show' ? [name] : []));
  }

  /** Collects from the plots until the player owns `coins`. */
  collect(coins: number): this {
    while (Number(this.game.ui.uiIndicators.state.coins.long) < coins) {
      this.play(200);
      for (const plot of [0, 1, 2, 3, 4, 5]) this.game.farm.plots.plotUnits.actionUnitTap(plot);
    }
    return this.play(100);
  }

  open(plotNumber: number, plotType: UnitKind): this {
    return this.plant(plotNumber, plotType).play(100);
  }

  /** Taps OK at a new level, waits for its reward and closes the list of levels. */
  celebrate(): this {
    this.play(2000);
    expect(this.game.popup.popupLevels.state.active).toBe(true);
    this.game.popup.popupLevels.actionTapOk();
    this.play(5000);
    expect(this.callsTo('ui.uiCloses.icon').at(-1)).not.toBe('ui.uiCloses.iconHide()');
    this.game.ui.uiCloses.actionClose();
    return this.play(1000);
  }

  close(): this {
    this.game.ui.uiCloses.actionClose();
    return this.play(500);
  }
}

const bubble = (player: TestFarm) => player.callsTo('tutorial.tutorialSteps.showTutorialStep').at(-1);

function untilUpgrades(): Newcomer {
  return new Newcomer().start().play(600).open(0, 'corn').collect(20).celebrate();
}

describe('ten steps', () => {
  test('lead from the first plot to the sixth, and bring the farm into view piece by piece', () => {
    const player = new Newcomer().start();
    expect([player.step, player.seen, bubble(player)]).toEqual([
      1,
      [],
      'tutorial.tutorialSteps.showTutorialStep(1,)',
    ]);
    player.play(600).open(0, 'corn');
    expect(player.step).toBe(2);
    player.collect(20);
    expect(player.step).toBe(3);
    player.celebrate();
    expect([player.game.ui.uiLevels.state.points, player.seen, bubble(player)]).toEqual([
      71,
      ['uiUpgrades'],
      'tutorial.tutorialSteps.showTutorialStep(3,"corn")',
    ]);

    player.game.ui.uiUpgrades.actionShowUpgrades();
    for (let crop = 0; crop < 4; crop++) player.play(300).game.farm.plots.plotUpgrades.actionUpgradeTap(0);
    player.play(100);
    expect([player.step, player.game.popup.popupUpgrades.state.active]).toEqual([4, false]);
    player.open(1, 'carrot');
    expect(player.step).toBe(5);
    player.collect(200).celebrate();
    expect([player.step, player.game.ui.uiLevels.state.points]).toEqual([6, 161]);

    player.game.farm.plots.plotWidgets.applyAutoCollect(0);
    player.play(1500).celebrate();
    expect([player.step, player.game.ui.uiLevels.state.points]).toEqual([7, 241]);
    player.game.ui.uiClouds.actionIconTap();
    player.play(100);
    player.game.ui.uiCloses.actionClose();
    player.play(100);
    expect(player.step).toBe(8);

    player.open(3, 'pumpkin').play(200);
    // The step's new level is about to be celebrated: nothing else may open now.
    expect(player.game.block.state.active).toBe(true);
    player.celebrate();
    player.open(4, 'duck').celebrate();
    expect([player.step, player.game.ui.uiLevels.state.points]).toEqual([10, 411]);
    const { time } = KennelLevelTable[0]!;
    expect(player.game.farm.kennel.state).toMatchObject({ time, availableOfflineTime: time });
    player.open(5, 'pig').celebrate();
    expect(player.game.tutorial.tutorialSteps.state).toMatchObject({ step: 11, complete: true });
    expect(player.game.ui.uiLevels.state).toMatchObject({ points: 510, level: 7 });
    expect(player.seen).toHaveLength(14);
    expect(player.game.level.levelBars.state.barsList).toHaveLength(50);
    expect(player.callsTo('analytics.trackEvent("tutorialStep"')).toHaveLength(11);
    expect(player.callsTo('native.logFacebookEvent')).toHaveLength(1);
  });

  test('several that are done pass in one frame', () => {
    const player = new Newcomer().start().give(500n).play(600);
    player.open(0, 'corn');
    expect(player.step).toBe(3);
  });

  test('go on where they were left, with the reward that was not collected', () => {
    const player = new Newcomer().start().play(600).open(0, 'corn').collect(20);
    expect(player.game.ui.uiLevels.state.points).toBe(70);
    const again = player.return(60_000);
    expect(again.game.ui.uiLevels.state).toMatchObject({ points: 71, levelUp: false });
    expect(again.game.ui.uiIndicators.state.diamonds).toBe(LevelRewardTable[1]!.reward);
    expect(bubble(again)).toBe('tutorial.tutorialSteps.showTutorialStep(3,"corn")');
  });

  test('keep their last points for a player who leaves as soon as the sixth plot is open', () => {
    const player = new Newcomer();
    Object.assign(player.game.tutorial.tutorialSteps.state, { step: 10, session: 1 });
    player.game.ui.uiLevels.state.points = 411;
    player.start().play(600).open(5, 'pig');
    expect([player.step, player.game.ui.uiLevels.state.points]).toEqual([11, 411]);
    const again = player.return(0).play(400);
    expect(again.game.tutorial.tutorialSteps.state.complete).toBe(true);
    expect(again.game.ui.uiLevels.state).toMatchObject({ points: 510, levelUp: true });
    expect(again.return(0).play(400).game.ui.uiLevels.state.points).toBe(510);
  });

  test.each([
    // Step 3 gives its points at once: only a damaged record lacks them.
    { step: 3, points: 0, made: 71 },
    { step: 7, points: 161, made: 241 },
  ])('give missing points to a player who comes back at step $step', ({ step, points, made }) => {
    const player = new Newcomer();
    Object.assign(player.game.tutorial.tutorialSteps.state, { step, session: 1 });
    player.game.ui.uiLevels.state.points = points;
    expect(bubble(player.start())).toBeUndefined();
    player.celebrate();
    expect([player.game.ui.uiLevels.state.points, bubble(player)]).toEqual([
      made,
      `tutorial.tutorialSteps.showTutorialStep(${step},)`,
    ]);
  });

  test('in the phones’ stores bring one request for a rating, and no ad before their end', () => {
    const player = new Newcomer();
    const { ads, popup, ports, tutorial, ui } = player.game;
    ports.isForStores = true;
    Object.assign(tutorial.tutorialSteps.state, { step: 7, session: 1 });
    ui.uiLevels.state.points = 161;
    player.start().celebrate();
    for (const _ of [1, 2]) popup.popupBubbles.actionTapSuper();
    player.play(1000);
    expect([popup.popupBubbles.state.active, player.callsTo('native.rating')]).toEqual([
      false,
      ['native.rating()'],
    ]);
    const interrupted = () => {
      player.wait(180_000);
      ads.launchInterstitial();
      return player.callsTo('interstitial').length;
    };
    expect(interrupted()).toBe(0);
    tutorial.tutorialSteps.state.complete = true;
    expect(interrupted()).toBe(1);
  });

  test('celebrate every level, even if the next plots were opened before', () => {
    const player = new Newcomer();
    Object.assign(player.game.tutorial.tutorialSteps.state, { step: 7, session: 1 });
    player.game.ui.uiLevels.state.points = 241;
    player.start().play(600).open(3, 'pumpkin').open(4, 'duck');
    player.game.ui.uiClouds.actionIconTap();
    player.play(100).close();
    expect(player.step).toBe(10);
    player.celebrate().celebrate();
    expect([player.game.ui.uiLevels.state, bubble(player)]).toMatchObject([
      { level: 6, points: 411, levelUp: false },
      'tutorial.tutorialSteps.showTutorialStep(10,)',
    ]);
  });

  test('keep silent during a harvest with the golden harvester', () => {
    const player = new Newcomer().start().play(600);
    player.open(0, 'corn').game.ui.uiIndicators.state.diamonds = BoosterTable[1]!.price;
    const seen = () => player.callsTo('tutorial.tutorialSteps.icon').at(-1);
    expect(seen()).toBe('tutorial.tutorialSteps.iconShow()');
    player.game.shop.offers.offerUps.actionBuyOffer(1);
    player.play(600);
    expect(seen()).toBe('tutorial.tutorialSteps.iconHide()');
  });

  test('let a player who can’t pay for upgrades leave them', () => {
    const player = untilUpgrades();
    player.game.ui.uiUpgrades.actionShowUpgrades();
    player.play(100);
    expect(player.seen).not.toContain('uiCloses');
    player.close();
    player.game.ui.uiIndicators.state.coins = { long: '5', short: '5' };
    player.game.ui.uiUpgrades.actionShowUpgrades();
    player.play(100);
    expect(player.seen).toContain('uiCloses');
    player.close();
    expect(player.callsTo('tutorial.tutorialTaps.showTutorialTap').at(-1)).toBe(
      'tutorial.tutorialTaps.showTutorialTap(3)',
    );
  });
});

test('a player who knows the farm is not disturbed', () => {
  const farm = new TestFarm();
  farm.game.tutorial.tutorialSteps.state.complete = true;
  farm.start().play(1000);
  expect(farm.callsTo('tutorial.tutorialSteps.show')).toEqual([]);
  expect(farm.game.getPayload().tutorial.tutorialSteps.session).toBe(1);
});
