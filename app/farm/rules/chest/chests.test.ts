import { expect, test } from 'vitest';
import { amountOf } from '../amount.ts';
import { recount } from '../tables/cards.ts';
import { type ChestType, DIAMONDS_PRICE, FIRST_COINS_PRICE, FREE_AGAIN } from '../tables/chests.ts';
import { TestFarm } from '../test-farm.ts';
import { toDisplayTimeShortDH } from '../time-display.ts';
import type { CardReveal } from './chest-opens.ts';

function atTheChests({ ad = false } = {}) {
  const farm = new TestFarm({ ad }).start();
  farm.game.ui.uiChests.actionTap();
  return farm;
}

/** The card that was drawn last. */
const reveal = (farm: TestFarm): CardReveal =>
  JSON.parse(`[${/\((.*)\)$/.exec(farm.callsTo('chest.chestOpens.show').at(-1)!)![1]}]`)[0];

test.each([
  [0, '0/1', 'block'],
  [5, '4/5', 'green'],
  [6, '0/10', 'bronze'],
  [990, '499/500', 'platinum'],
  [10990, '0/989011', 'platinum'],
  [2000000, '989011/989011', 'platinum'],
])('%i cards: %s of %s', (cards, part, status) => {
  expect(recount(cards)).toMatchObject({ part, status });
});

test('each grade of a card multiplies by more than the one before', () => {
  const multipliers = [0, 1, 6, 16, 31, 61, 990, 10990].map((cards) => recount(cards).multiplier);
  expect(multipliers).toEqual([...new Set(multipliers)].sort((a, b) => a - b));
});

test('a common chest opens for a video, else for a key, else for coins: twice as many each time', () => {
  const farm = atTheChests({ ad: true });
  const { chestDesks, chestOpens } = farm.game.chest;
  chestDesks.keysAdd(1);
  chestDesks.actionTapGet('common');
  expect(chestDesks.state).toMatchObject({ active: true, keys: 1, timerCommon: 0 });
  farm.endVideo(true);
  expect(chestDesks.state).toMatchObject({ active: false, keys: 1, timerCommon: FREE_AGAIN.common });
  chestOpens.actionButtonTap('common');
  expect([chestDesks.state.keys, chestOpens.state.active]).toEqual([0, true]);
  farm.give(3n * FIRST_COINS_PRICE);
  chestOpens.actionButtonTap('common');
  expect(reveal(farm)).toMatchObject({ coinsEnable: true, coinsPrice: amountOf(2n * FIRST_COINS_PRICE) });
  chestOpens.actionButtonTap('common');
  expect(reveal(farm)).toMatchObject({ coinsEnable: false, coinsPrice: amountOf(4n * FIRST_COINS_PRICE) });
  chestOpens.actionButtonTap('common');
  expect([chestDesks.state.active, farm.game.ui.uiIndicators.state.coins.long]).toEqual([true, '0']);
});

test('a golden chest is free every few days, and costs gems in between', () => {
  const { gold } = FREE_AGAIN;
  const farm = atTheChests();
  const { chest, ui } = farm.game;
  chest.chestDesks.actionTapGet('gold');
  farm.tick(1);
  expect(farm.callsTo('chest.chestDesks.updateTime').at(-1)).toContain(toDisplayTimeShortDH(gold - 1000));
  ui.uiIndicators.state.diamonds = 2 * DIAMONDS_PRICE - 1;
  chest.chestOpens.actionButtonTap('gold');
  chest.chestOpens.actionButtonTap('gold');
  expect([ui.uiIndicators.state.diamonds, chest.chestDesks.state.active]).toEqual([DIAMONDS_PRICE - 1, true]);
  // It is also free for a player who comes back within the last second.
  for (const away of [gold, gold - 1500]) {
    expect(farm.return(away).tick(1).game.chest.chestDesks.state.timerGold).toBe(0);
  }
});

test.each<[ChestType, number[]]>([
  ['common', [45, 80, 96, 100]],
  ['gold', [3, 16, 48, 100]],
])('a %s chest: common up to a roll of %j, then uncommon, rare, legendary', (chest, [...upTo]) => {
  const farm = atTheChests();
  const rareAt = (roll: number) => {
    farm.game.chest.chestDesks.keysAdd(1);
    farm.game.chest.chestDesks.state.timerGold = 0;
    farm.deal((roll - 1) / 100).game.chest.chestOpens.actionButtonTap(chest);
    return reveal(farm).rare;
  };
  const rares = ['common', 'uncommon', 'rare', 'legendary'];
  expect(upTo.map(rareAt)).toEqual(rares);
  expect(upTo.slice(0, 3).map((roll) => rareAt(roll + 1))).toEqual(rares.slice(1));
});

test('a card unlocks its kind or raises its status; a plot takes the multiplier when it is planted', () => {
  const farm = atTheChests();
  const { chest, popup, ui, unit } = farm.game;
  const draw = () => {
    // Draws a common card: the second plot's last kind.
    chest.chestDesks.keysAdd(1);
    farm.deal(0, 0.5, 0.9).game.chest.chestOpens.actionButtonTap('common');
    return reveal(farm);
  };
  const refilled = () => farm.callsTo('popup.popupPlantings.fillUnitsGroups').length;
  const before = refilled();
  expect(draw()).toMatchObject({ type: 'watermelon', unblock: true, status: 'green', part: '0/5' });
  expect([draw().unblock, refilled()]).toEqual([false, before + 1]);
  unit.unitLists.addCardsByType('watermelon', 3);
  expect([draw().part, refilled()]).toEqual(['4/5', before + 2]);
  expect(farm.callsTo('sound.playSound("chestOpenUp")')).toHaveLength(2);
  expect(unit.unitLists.state.progress[1]).toEqual([1, 0, 0, 0, 6, 0]);

  farm.plant(1, 'watermelon');
  const { multiplier } = recount(6);
  expect(farm.game.farm.plots.plotWidgets.state.widgets[1]).toMatchObject({ multiplier });

  chest.chestOpens.actionShowClose();
  chest.chestCloses.actionTap();
  expect(farm.callsTo('ui.uiUnits.iconShow').at(-1)).toBe('ui.uiUnits.iconShow(true)');
  ui.uiUnits.actionTap();
  expect([chest.chestDesks.state.active, unit.unitLists.state.active]).toEqual([false, true]);
  const counts = { green: 10, bronze: 1, silver: 0, gold: 0, platinum: 0 };
  expect(farm.callsTo('unit.unitHeaders.show')).toEqual([`unit.unitHeaders.show(${JSON.stringify(counts)})`]);
  unit.unitCloses.actionTap();
  expect(farm.callsTo('ui.uiUnits.show').at(-1)).toBe('ui.uiUnits.show(false)');
  ui.uiCloses.actionClose();
  expect([chest.chestDesks.state.active, popup.popupBlackouts.state.active]).toEqual([false, false]);
});

test('a player who left the chests before the video ended gets a key instead', () => {
  const farm = atTheChests({ ad: true });
  const { chest, ui } = farm.game;
  chest.chestDesks.actionTapGet('common');
  ui.uiCloses.actionClose();
  farm.endVideo(true);
  expect(chest.chestDesks.state).toMatchObject({ keys: 1, timerCommon: FREE_AGAIN.common });
  expect(chest.chestOpens.state.active).toBe(false);

  // The chest still opens if the player only reads the odds.
  chest.chestDesks.state.timerCommon = 0;
  ui.uiChests.actionTap();
  chest.chestDesks.actionTapGet('common');
  chest.chestDesks.actionTapInfo('gold');
  farm.endVideo(true);
  expect([chest.chestOpens.state.active, chest.chestHints.state.active]).toEqual([true, false]);
});

test('when its video is gone, a chest tells its other price before it is tapped', () => {
  const farm = atTheChests({ ad: true });
  farm.ad = false;
  farm.tick(1);
  expect(farm.callsTo('chest.chestDesks.show').map((told) => told.endsWith('true)'))).toEqual([true, false]);
});
