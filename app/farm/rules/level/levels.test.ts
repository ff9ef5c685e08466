import { expect, test } from 'vitest';
import { exact, timesTenths } from '../amount.ts';
import { LevelRewardTable, levelOf } from '../tables/levels.ts';
import { TestFarm } from '../test-farm.ts';

function grown(points = 0) {
  const farm = new TestFarm();
  farm.game.tutorial.tutorialSteps.state.complete = true;
  farm.game.ui.uiLevels.state.points = points;
  return farm.start();
}

const rewardOf = (level: number) => LevelRewardTable[level - 1]!.reward;

test.each([
  [0, 1, 0],
  [69, 1, 100],
  [70, 2, 0],
  [115, 2, 51],
  [510, 7, 0],
  [172000, 50, 0],
  [999999999, 50, 100],
])('%i points are level %i, %i %% on the way', (points, level, progress) => {
  expect(levelOf(points)).toEqual({ level, progress });
});

test('beyond all points the last level stays', () => {
  expect([levelOf(1e9), LevelRewardTable.length]).toEqual([null, 50]);
});

test('a new level is celebrated, and the list that opens next pays for it once', () => {
  const farm = grown(629);
  const { level, popup, ui } = farm.game;
  ui.uiLevels.addPoints(1);
  expect(popup.popupLevels.state.active).toBe(true);
  expect(farm.callsTo('native.reportMetricaEvent("level"')).toEqual([
    'native.reportMetricaEvent("level",{"8":{"coins":"0","seeds":"0","diamonds":0}})',
  ]);
  popup.popupLevels.actionTapOk();
  popup.popupLevels.actionTapOk();
  farm.wait(500);
  // `levelUp` stays until the reward is paid, even if the player leaves or looks again meanwhile.
  expect([level.levelBars.state.active, ui.uiLevels.state.levelUp]).toEqual([true, true]);
  ui.uiLevels.openLevelPopup();
  farm.wait(1000);
  expect([ui.uiIndicators.state.diamonds, ui.uiLevels.state.levelUp]).toEqual([rewardOf(8), false]);
  farm.wait(3000);
  expect(farm.game.block.state.active).toBe(false);
  ui.uiCloses.actionClose();
  ui.uiLevels.actionLevelTap();
  farm.wait(5000);
  expect([level.levelBars.state.active, ui.uiIndicators.state.diamonds]).toEqual([true, rewardOf(8)]);
});

test('of two levels reached while a panel is open, one is paid at once and one when the list opens', () => {
  const farm = grown(1199);
  const { farm: field, popup, ui } = farm.game;
  farm.plant(0, 'eggplant');
  ui.uiUpgrades.actionShowUpgrades();
  ui.uiLevels.addPoints(201);
  expect([popup.popupLevels.state.active, ui.uiLevels.state.level]).toEqual([false, 13]);
  const again = farm.return(0);
  expect(again.callsTo('ui.uiLevels.showLevelUp')).toHaveLength(1);
  expect(again.game.ui.uiIndicators.state.diamonds).toBe(rewardOf(12));
  again.give(1000n);
  again.game.ui.uiLevels.actionLevelTap();
  again.wait(1000);
  expect(exact(again.game.ui.uiIndicators.state.coins)).toBe(timesTenths(1000n, rewardOf(13)));
  expect(field.plots.plotWidgets.state.widgets[0]).toMatchObject({ coins: { long: '0' } });
});

test('a level that is reached while another is celebrated takes its place, and both are paid', () => {
  const farm = grown(629).give(1000n);
  const { popup, ui } = farm.game;
  ui.uiLevels.addPoints(1);
  ui.uiLevels.addPoints(130);
  expect(farm.callsTo('popup.popupLevels.').slice(-3)).toEqual([
    'popup.popupLevels.changeLevel(8)',
    'popup.popupLevels.showLevel()',
    'popup.popupLevels.changeLevel(9)',
  ]);
  popup.popupLevels.actionTapOk();
  farm.wait(1500);
  const { coins, diamonds } = ui.uiIndicators.state;
  expect([diamonds, exact(coins)]).toEqual([rewardOf(8), timesTenths(1000n, rewardOf(9))]);
});

test('a time skip pays every plot', () => {
  const farm = grown(999).plant(0, 'eggplant');
  farm.game.ui.uiLevels.addPoints(1);
  farm.game.popup.popupLevels.actionTapOk();
  farm.tick(2);
  const coins = { long: String((3 * rewardOf(11)) / 1000) };
  expect(farm.game.farm.plots.plotWidgets.state.widgets[0]).toMatchObject({ coins });
});
