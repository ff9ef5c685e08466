import { describe, expect, test } from 'vitest';
import { KennelLevelTable } from '../tables/kennel.ts';
import { TestFarm } from '../test-farm.ts';
import { HOUR, MINUTE } from '../time-display.ts';

/** The tutorial is over, one automated plot makes three coins a second, and the kennel has room for two minutes. */
function settled({ ad = false } = {}) {
  const farm = new TestFarm({ ad }).start();
  farm.game.tutorial.tutorialSteps.state.complete = true;
  farm.plant(0, 'eggplant');
  farm.game.farm.plots.plotWidgets.applyAutoCollect(0);
  farm.game.farm.kennel.activateKennel();
  farm.game.farm.kennel.state.availableOfflineTime = 2 * MINUTE;
  return farm.play(1000);
}

const welcomed = (farm: TestFarm) => farm.game.popup.popupOfflines.state.active;

describe('coming back', () => {
  test('a first start and a short absence need no welcome', () => {
    expect(welcomed(new TestFarm().start())).toBe(false);
    expect(welcomed(settled().return(15 * MINUTE - 1))).toBe(false);
    expect(welcomed(settled().return(15 * MINUTE))).toBe(true);
    // A clock that was set back counts as well.
    expect(welcomed(settled().return(-HOUR))).toBe(true);
  });

  test('a farm that is left again at once counts the time away only once', () => {
    const again = settled().return(HOUR).return(MINUTE);
    expect(again.game.popup.popupOfflines.state.offlineTime).toBe(MINUTE);
  });

  test('a video doubles what waits, once in four hours, and may bring a key', () => {
    const farm = settled().return(HOUR, { ad: true, random: () => 0.5 });
    const { popupOfflines } = farm.game.popup;
    const waiting = Number(popupOfflines.state.amountIncome.long);
    expect(waiting).toBe(3 + 3 * 3600);
    expect(farm.callsTo('popup.popupOfflines.show')).toContain('popup.popupOfflines.showMultiply(false)');
    popupOfflines.actionMultiply();
    farm.isCovered = true;
    farm.endVideo(true);
    farm.tick(2).closeVideo().wait(50);
    expect(popupOfflines.state.amountIncome.long).toBe(String(waiting + Math.floor(waiting / 10)));
    for (let step = 0; step < 9; step++) farm.wait(50);
    expect(popupOfflines.state.amountIncome.long).toBe(String(2 * waiting));
    expect(farm.callsTo('popup.popupOfflines.showContinue')).toEqual([
      'popup.popupOfflines.showContinue(true)',
    ]);
    expect(farm.game.chest.chestDesks.state.keys).toBe(1);
    popupOfflines.actionContinue();
    expect(welcomed(farm)).toBe(false);
    const offers = (away: number) =>
      farm.return(away, { ad: true }).callsTo('popup.popupOfflines.showMultiply');
    expect(offers(3 * HOUR)).toEqual([]);
    expect(offers(4 * HOUR)).toHaveLength(1);
  });

  test('a video that isn’t there yet is offered when it comes; one that was closed is offered again', () => {
    const farm = settled().return(HOUR);
    const shown = () => farm.callsTo('popup.popupOfflines.showMultiply');
    farm.tick(3);
    expect(shown()).toEqual([]);
    farm.ad = true;
    farm.tick(3);
    expect(shown()).toEqual(['popup.popupOfflines.showMultiply(true)']);
    farm.game.popup.popupOfflines.actionMultiply();
    farm.ad = false;
    farm.endVideo(false);
    expect(farm.callsTo('popup.popupOfflines.adEnded')).toHaveLength(1);
    farm.ad = true;
    farm.tick(1);
    expect(shown()).toHaveLength(2);
    farm.game.ui.uiCloses.actionClose();
    farm.endVideo(false);
    expect(farm.tick(2).callsTo('popup.popupOfflines.adEnded')).toHaveLength(1);
  });
});

describe('the kennel', () => {
  test('each level adds the minutes that the one before promised, and costs more', () => {
    const gains = KennelLevelTable.slice(1).map(
      ({ time }, level) => (time - KennelLevelTable[level]!.time) / MINUTE,
    );
    expect(gains).toEqual(KennelLevelTable.slice(0, -1).map(({ plus }) => plus));
    expect([8, 17, 200].map((level) => KennelLevelTable[level]!.price)).toEqual([90, 180, 2010]);
  });

  test('it fills up over several absences until it is collected', () => {
    const { kennel } = settled().game.farm;
    const income = (away: number) => {
      kennel.recountOfflineProfit(away);
      return [Number(kennel.state.income.long), kennel.state.availableOfflineTime];
    };
    expect([income(90500), income(60000), income(60000)]).toEqual([
      [270, 30000],
      [360, 0],
      [360, 0],
    ]);
    kennel.collectIncome();
    expect(kennel.state).toMatchObject({ income: { long: '0' }, availableOfflineTime: kennel.state.time });
  });

  test('for a video it gives twice as much, and closes by itself', () => {
    const farm = settled({ ad: true });
    const { kennel } = farm.game.farm;
    kennel.recountOfflineProfit(HOUR);
    kennel.actionOpenKennel();
    farm.game.popup.popupKennels.actionMultiply();
    farm.endVideo(true);
    for (let step = 0; step < 20; step++) farm.wait(50);
    expect(farm.game.popup.popupKennels.state).toMatchObject({ active: false, income: { long: '720' } });
    expect(farm.game.ui.uiIndicators.state.coins.long).toBe('720');
  });

  test('an empty one can be made larger; with too few gems the player is led to the shop', () => {
    const farm = settled();
    const { farm: field, popup, ui } = farm.game;
    const [first, second] = KennelLevelTable;
    ui.uiIndicators.state.diamonds = first!.price;
    field.kennel.actionOpenKennel();
    popup.popupKennelsUps.actionButtonTap();
    expect(field.kennel.state).toMatchObject({ ...second, level: 1, availableOfflineTime: second!.time });
    expect([ui.uiIndicators.state.diamonds, popup.popupKennelsUps.state.active]).toEqual([0, true]);
    popup.popupKennelsUps.actionButtonTap();
    expect([field.kennel.state.level, popup.popupKennelsUps.state.active]).toEqual([1, false]);
    field.kennel.state.level = 200;
    ui.uiIndicators.state.diamonds = 5000;
    popup.popupKennelsUps.actionButtonTap();
    expect(ui.uiIndicators.state.diamonds).toBe(5000);
  });

  test('it doesn’t open while the upgrades are open', () => {
    const { farm, popup, ui } = settled().game;
    ui.uiUpgrades.actionShowUpgrades();
    farm.kennel.actionOpenKennel();
    expect(popup.popupKennelsUps.state.active).toBe(false);
    ui.uiCloses.actionClose();
    farm.kennel.actionOpenKennel();
    expect(popup.popupKennelsUps.state.active).toBe(true);
  });
});
