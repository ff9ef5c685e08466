/*
 * Drives a test farm the way a player would: open a panel, tap its offer, end the video, then
 * compare coins, levels and recorded calls. Each test starts from its own `farmed()` farm, whose
 * single eggplant plot makes the expected sums easy to work out. Two tests close the panel while
 * the video still runs. The last one keeps the ad over the page, since a reward has to be in the
 * record before the player can see it.
 */
import { expect, test } from 'vitest';
import type { Game } from '../game.ts';
import { TestFarm } from '../test-farm.ts';
import { HOUR } from '../time-display.ts';

/** The tutorial is over, and one plot earns three coins a second. */
function farmed({ ad = true } = {}) {
  const farm = new TestFarm({ ad }).start();
  farm.game.tutorial.tutorialSteps.state.complete = true;
  return farm.plant(0, 'eggplant');
}

/**
 * Coins waiting on a plot, as a plain number. For a bare plot the empty `plotType` comes back
 * instead, so a comparison fails there rather than throwing.
 */
const coinsOn = (farm: TestFarm, plot = 0) => {
  const widget = farm.game.farm.plots.plotWidgets.state.widgets[plot]!;
  return widget.plotType && Number(widget.coins.long);
};

test('rain: each video brings four hours, as long as less than eight are left', () => {
  const farm = farmed();
  const { popup, task, ui } = farm.game;
  const rain = () => {
    ui.uiClouds.actionIconTap();
    // With eight hours or more left, the tap opens no panel and the round ends without a video.
    // That is why the third call below leaves the time at eight hours.
    if (!popup.popupClouds.state.active) return;
    popup.popupClouds.actionView();
    farm.endVideo(true);
  };
  rain();
  farm.wait(0);
  expect(ui.uiClouds.state).toMatchObject({ isRaining: true, time: 4 * HOUR, displayTime: '4h 0m 0s' });
  farm.game.farm.plots.plotWidgets.recountProfitPerSec();
  expect(ui.uiIndicators.state.profitPerSec.long).toBe('6');
  rain();
  rain();
  expect(ui.uiClouds.state.time).toBe(8 * HOUR);
  // One second brings the time just under the limit, so another video counts: 8 h less 1 s, plus 4
  // h, is 12 h less 1 s.
  farm.tick(1);
  rain();
  expect([ui.uiClouds.state.time, task.taskAims.state.aims.length]).toEqual([12 * HOUR - 1000, 3]);
  expect(farm.callsTo('popup.popupClouds.setToRain')).toHaveLength(2);

  // When the rain ends during an absence, the rest of the time away is dry.
  farm.game.farm.plots.plotWidgets.applyAutoCollect(0);
  ui.uiClouds.state.time = HOUR;
  // The tick uses up one second of the hour, so 3599 s of rain remain for an absence of 10800 s.
  // At 6 coins they bring 21594, and the dry 7201 s at 3 coins bring 21603.
  const back = farm.tick(1).return(3 * HOUR);
  expect([coinsOn(back), back.game.ui.uiClouds.state.isRaining]).toEqual([6 * 3599 + 3 * 7201, false]);
});

test('half an hour of production, even if the panel was closed before the video ended', () => {
  const farm = farmed();
  const { popup, ui } = farm.game;
  ui.uiGotimes.actionTap();
  popup.popupGotimes.actionTap();
  farm.endVideo(true);
  expect([coinsOn(farm), popup.popupGotimes.state.active]).toEqual([3 * 1800, false]);
  ui.uiGotimes.actionTap();
  popup.popupGotimes.actionTap();
  // The shop is open by the time this video ends. The plot must still gain 3 * 1800 = 5400 coins,
  // and the reward must not close what the player has opened since.
  ui.uiCloses.actionClose();
  ui.uiShops.actionIconTap();
  farm.endVideo(true);
  expect([coinsOn(farm), ui.uiCloses.state.active]).toEqual([6 * 1800, true]);
});

test('ten levels for a player who can’t pay for one: on the tapped plot, and back to the upgrades', () => {
  const farm = farmed();
  const { farm: field, popup, ui } = farm.game;
  const levelOf = (plot: number) => {
    const upgrade = field.plots.plotUpgrades.state.upgrades[plot]!;
    return upgrade.plotType && upgrade.cropsPlanted;
  };
  farm.plant(1, 'carrot');
  ui.uiUpgrades.actionShowUpgrades();
  field.plots.plotUpgrades.actionUpgradeTap(1);
  expect([popup.popupFreeups.state, popup.popupUpgrades.state.active]).toEqual([
    { active: true, forPlot: 1 },
    false,
  ]);
  popup.popupFreeups.actionTap();
  farm.endVideo(true);
  farm.tick(2);
  expect([levelOf(1), popup.popupFreeups.state.forPlot, popup.popupUpgrades.state.active]).toEqual([
    11,
    null,
    true,
  ]);
  // The board bounces once when the levels come, and ten times to celebrate them.
  expect(farm.callsTo('farm.plots.plotUpgrades.toggleUp(1)')).toHaveLength(11);

  // The same plot again, but now the player closes everything before the video ends. The levels
  // still belong to plot 1, 11 + 10 = 21, and the upgrades must not reopen.
  field.plots.plotUpgrades.actionUpgradeTap(1);
  popup.popupFreeups.actionTap();
  ui.uiCloses.actionClose();
  farm.wait(0);
  ui.uiCloses.actionClose();
  expect(popup.popupUpgrades.state.active).toBe(false);
  farm.endVideo(true);
  expect([levelOf(0), levelOf(1), popup.popupUpgrades.state.active]).toEqual([1, 21, false]);
});

interface Watched {
  tap(game: Game): void;
  /** Whether the reward is in the record, before the video is closed. */
  has(saved: ReturnType<Game['getPayload']>): unknown;
  show: string;
}

test.each<Watched>([
  {
    tap({ ui, wheel }) {
      ui.uiWheels.actionTap();
      wheel.wheelRolls.actionTapAds();
    },
    has: ({ wheel }) => wheel.wheelRolls.currentPrize === 'key',
    show: 'wheel.wheelRolls.spinRoll',
  },
  {
    tap({ chest, ui }) {
      ui.uiChests.actionTap();
      chest.chestDesks.actionTapGet('common');
    },
    has: ({ chest }) => chest.chestDesks.keys === 1,
    show: 'chest.chestOpens.show',
  },
  {
    tap({ farm, popup }) {
      farm.kennel.state.income = { long: '7', short: '7' };
      farm.kennel.actionOpenKennel();
      popup.popupKennels.actionMultiply();
    },
    // The kennel is empty: the same coins can't be doubled again.
    has: ({ farm, ui }) => ui.uiIndicators.coins.long === '14' && farm.kennel.income.long === '0',
    show: 'popup.popupKennels.hideButtons',
  },
  {
    tap({ bird }) {
      bird.open();
      bird.birdHouses.actionTap();
    },
    has: ({ bird }) => bird.birdHouses.rewards.length === 1,
    show: 'bird.birdHouses.show(1',
  },
])('what a video pays is kept while it still covers the farm: $show waits', ({ tap, has, show }) => {
  const farm = farmed();
  tap(farm.game);
  // Anything handed to `whenSeen` now has to wait. The five seconds that follow show that no timer
  // brings it early, and that the block on taps has ended by itself.
  farm.isCovered = true;
  farm.endVideo(true);
  farm.tick(5);
  expect([has(farm.game.getPayload()), farm.callsTo(show), farm.game.block.state.active]).toEqual([
    true,
    [],
    false,
  ]);
  expect(farm.closeVideo().callsTo(show)).toHaveLength(1);
});
