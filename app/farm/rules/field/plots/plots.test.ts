import { describe, expect, test } from 'vitest';
import { amountOf, exact } from '../../amount.ts';
import { ArablePriceTable, CycleTimeTable } from '../../tables/plots.ts';
import { TestFarm } from '../../test-farm.ts';
import { HOUR } from '../../time-display.ts';
import type { Upgrade } from './plot-upgrades.ts';
import type { Widget } from './plot-widgets.ts';

const planted = () => {
  const farm = new TestFarm().start().plant(0, 'eggplant');
  const { plotUnits, plotUpgrades, plotWidgets } = farm.game.farm.plots;
  const widget = plotWidgets.state.widgets[0] as Widget;
  const upgrade = plotUpgrades.state.upgrades[0] as Upgrade;
  return { farm, plotUnits, plotUpgrades, plotWidgets, widget, upgrade };
};

const coinsOf = (farm: TestFarm) => farm.game.ui.uiIndicators.state.coins.long;

describe('production', () => {
  test('a cycle ends, waits for its tap and begins again', () => {
    const { farm, plotUnits, widget } = planted();
    farm.play(980);
    expect(widget).toMatchObject({ progress: 98, coins: { long: '0' } });
    farm.play(5000);
    expect(widget).toMatchObject({ progress: 101, coins: { long: '3' } });
    plotUnits.actionUnitTap(0);
    expect([coinsOf(farm), widget.progress, widget.coins.long]).toEqual(['3', 0, '0']);
    plotUnits.actionUnitTap(0);
    expect(farm.callsTo('picker.coinPickers.launch')).toHaveLength(1);
  });

  test('automation goes on where a cycle waited, and piles the coins up', () => {
    const { farm, plotWidgets, widget } = planted();
    farm.play(3000);
    plotWidgets.applyAutoCollect(0);
    farm.play(3000);
    expect(widget.coins.long).toBe('12');
  });

  test('a plot speeds up to ten milliseconds, and a running cycle is soon over', () => {
    const { farm, plotWidgets, widget } = planted();
    farm.play(900);
    const times = Array.from({ length: 8 }, () => {
      plotWidgets.applySpeedUp(0);
      return [widget.time, widget.timeProgress, widget.infinity];
    });
    expect(times[0]).toEqual([500, 400, false]);
    expect(times.map(([time]) => time)).toEqual([500, 250, 125, 63, 32, 16, 10, 10]);
    expect(times.map(([, , endless]) => endless)).toEqual([false, false, ...Array(6).fill(true)]);
    plotWidgets.applyAutoCollect(0);
    farm.play(1000);
    const { length } = farm.callsTo('farm.plots.plotWidgets.updateData');
    expect(length).toBeGreaterThan(90);
    // At most one cycle ends a frame, however short it is; the profit per second doesn't depend on frames.
    expect(Number(widget.coins.long)).toBeLessThanOrEqual(50 * 3);
    expect(farm.game.ui.uiIndicators.state.profitPerSec.long).toBe('300');
  });

  test('the profit is multiplied by blanket and other multipliers, rain, seeds and the level', () => {
    const { farm, plotWidgets, upgrade, widget } = planted();
    const { multiplier, ui } = farm.game;
    upgrade.cropsPlanted = 20;
    widget.multiplier = 2;
    multiplier.addCommonMultiplier(3);
    multiplier.addWidgetMultiplier(0, 2);
    farm.game.popup.popupSeeds.state.total = { long: '250', short: '250' };
    const profit = (rain = false) => Number(multiplier.calculateProfitForWidget(0, rain));
    expect(profit()).toBe(2160);
    expect(profit(true)).toBe(2 * 2160);
    ui.uiClouds.state.isRaining = true;
    expect(profit(true)).toBe(2 * 2160);
    multiplier.addBlanketMultiplier(3);
    expect(profit()).toBe(4 * 2160);
    widget.multiplier = 0;
    expect(profit()).toBe(2 * 2160);
    multiplier.cleanCommonAndWidgetsMultipliers();
    expect([profit(), multiplier.getBlanketMultiplier()]).toEqual([2 * 360, 6]);
    plotWidgets.rewindTime(24 * HOUR);
    expect(exact(widget.coins)).toBe(86400n * 720n);
  });

  test('away from the farm only automated plots earn: 36 hours at most, the rain first', () => {
    const { farm, plotWidgets, widget } = planted();
    farm.plant(1, 'carrot');
    plotWidgets.applyAutoCollect(0);
    farm.game.ui.uiClouds.state.time = 8 * HOUR;
    farm.game.popup.popupOfflines.state.offlineMultipliers.push(5);
    plotWidgets.recountOfflineProfit(40 * HOUR);
    expect(exact(widget.coins)).toBe(BigInt(5 * 3 * 3600 * (2 * 8 + 28)));
    expect(plotWidgets.state.widgets[1]).toMatchObject({ coins: { long: '0' } });
    const before = widget.coins;
    plotWidgets.recountOfflineProfit(999);
    expect(widget.coins).toEqual(before);
  });
});

describe('grounds', () => {
  test('each is offered as soon as the player can pay for it, in any order', () => {
    const farm = new TestFarm().start();
    const { plotArables } = farm.game.farm.plots;
    const offered = () =>
      plotArables.state.arables.flatMap(({ available }, plot) => (available ? [plot] : []));
    expect(offered()).toEqual([0]);
    farm.game.ui.uiIndicators.addCoins(ArablePriceTable[1]!);
    expect(offered()).toEqual([0, 1]);
    farm.game.ui.uiIndicators.spendCoins(amountOf(1n));
    expect(offered()).toEqual([0]);
    plotArables.actionShowPlanting(1);
    expect(farm.game.popup.popupPlantings.state.active).toBe(false);
    farm.give(exact(ArablePriceTable[5]!));
    plotArables.actionShowPlanting(5);
    expect(farm.game.popup.popupPlantings.state.active).toBe(true);
    farm.game.popup.popupPlantings.actionPlantingUnit({ plotNumber: 5, plotType: 'pig' });
    expect(farm.game.popup.popupPlantings.state.active).toBe(false);
    expect(farm.game.ui.uiCloses.state).toMatchObject({ active: false, closeDispatcher: null });
    expect(exact(farm.game.ui.uiIndicators.state.coins)).toBe(exact(ArablePriceTable[1]!) - 1n);
  });

  test.each([
    { level: 6, points: 0 },
    { level: 7, points: 1 },
  ])('a lucky tap at level $level brings $points points', ({ level, points }) => {
    const farm = new TestFarm({ random: () => 0.0149 }).start().plant(0, 'corn').play(2000);
    const { uiLevels } = farm.game.ui;
    uiLevels.state.level = level;
    uiLevels.state.points = level === 7 ? 510 : 410;
    const before = uiLevels.state.points;
    farm.game.farm.plots.plotUnits.actionUnitTap(0);
    expect(uiLevels.state.points - before).toBe(points);
    expect(farm.callsTo('picker.levelPickers.launch')).toHaveLength(1);
    expect(farm.callsTo('sound.playSound')).toContain('sound.playSound("buble1")');
  });

  test('three taps gather a plot, and after the last plot the trip to the market begins', () => {
    const { farm, plotUnits } = planted();
    farm.plant(1, 'zebra').play(2000);
    farm.game.popup.popupHarvests.showHarvest();
    const tap = (plot: number, times: number) => {
      for (let tap = 0; tap < times; tap++) plotUnits.actionUnitTap(plot);
    };
    tap(0, 4);
    expect(farm.callsTo('farm.plots.plotUnits.toggleUnit')).toHaveLength(2);
    expect(farm.callsTo('farm.plots.plotUnits.harvestUnit')).toEqual(['farm.plots.plotUnits.harvestUnit(0)']);
    expect([coinsOf(farm), farm.game.block.state.active]).toEqual(['0', false]);
    tap(1, 3);
    expect(farm.game.block.state.active).toBe(true);
    expect(farm.callsTo('picker.unitPickers.launch')).toHaveLength(6);
  });
});

describe('levels of a plot', () => {
  const buy = (target: 'one' | 'ten' | 'range' | 'max', coins: bigint) => {
    const farmer = planted();
    farmer.farm.give(coins);
    farmer.farm.game.popup.popupUpgrades.actionTapToChange(target);
    farmer.plotUpgrades.showUpgrades();
    return farmer;
  };

  test('each costs a tenth more than the one before', () => {
    const { plotUpgrades, upgrade } = buy('one', 1000n);
    const prices = Array.from({ length: 5 }, () => {
      const { countedPrice, currentPrice } = upgrade;
      plotUpgrades.actionUpgradeTap(0);
      return [countedPrice.long, currentPrice.long];
    });
    expect(prices.map(([price]) => price)).toEqual(['3', '3', '4', '4', '4']);
    expect(prices.map(([, price]) => price).slice(0, 3)).toEqual(['3', '3.3', '3.63']);
    expect(upgrade.countedPrice.long).toBe('5');
  });

  test.each([
    { target: 'ten', level: 1, coins: 41, levels: 9, price: 41 },
    { target: 'ten', level: 1, coins: 40, levels: 0, price: 41 },
    { target: 'ten', level: 20, coins: 1e6, levels: 10, price: 48 },
    { target: 'ten', level: 21, coins: 1e6, levels: 9, price: 41 },
    { target: 'range', level: 24, coins: 1e6, levels: 1, price: 3 },
    { target: 'range', level: 25, coins: 1e6, levels: 25, price: 295 },
    { target: 'range', level: 10000, coins: 1e6, levels: 0, price: 0 },
    { target: 'max', level: 1, coins: 2, levels: 0, price: 0 },
    { target: 'max', level: 1, coins: 41, levels: 9, price: 41 },
  ] as const)(
    '$target at level $level for $coins coins: $levels levels',
    ({ target, level, coins, levels, price }) => {
      const { plotUpgrades, upgrade } = buy(target, BigInt(coins));
      upgrade.cropsPlanted = level;
      plotUpgrades.targetChange();
      expect([upgrade.cropsForPlanted, Number(upgrade.countedPrice.long)]).toEqual([levels, price]);
    },
  );

  test('from a billion on prices are whole', () => {
    const { plotUpgrades, upgrade } = buy('one', 10n ** 12n);
    upgrade.currentPrice = amountOf(10n ** 8n);
    plotUpgrades.targetChange();
    const steps: string[] = [];
    while (steps.length < 40) {
      steps.push(upgrade.currentPrice.long);
      plotUpgrades.actionUpgradeTap(0);
    }
    const first = steps.findIndex((price) => Number(price) >= 1e9);
    expect(Number(steps[first])).toBe(Math.round(Number(steps[first - 1]) * 1.1));
    for (const [place, price] of steps.slice(first + 1).entries()) {
      const before = BigInt(steps[first + place]!);
      expect(BigInt(price)).toBe(before + before / 10n);
    }
  });

  test('a large price that was stored with a fraction loses it', () => {
    const { plotUpgrades, upgrade } = buy('one', 0n);
    upgrade.currentPrice = { long: '1234567890.5', short: '' };
    plotUpgrades.targetChange();
    expect(upgrade.countedPrice.long).toBe('1234567890');
  });

  test('milestones on the way each bring their bonus', () => {
    const { farm, plotUpgrades, upgrade, widget } = buy('one', 0n);
    upgrade.cropsPlanted = 99;
    plotUpgrades.addDeliverBox(0, 102);
    expect(farm.callsTo('popup.popupUpnotifs')).toEqual([
      'popup.popupUpnotifs.toggle("eggplant","time")',
      'popup.popupUpnotifs.toggle("eggplant","multi2")',
    ]);
    expect([upgrade.cropsPlanted, upgrade.barPercent, widget.time, coinsOf(farm)]).toEqual([
      201,
      1,
      500,
      '0',
    ]);
    expect(farm.game.multiplier.state.widgetsMultipliers[0]).toEqual([2]);
  });

  test('at level 1099 a plot has all its bonuses: shorter cycles and a higher income', () => {
    const product = (factors: readonly number[]) => factors.reduce((all, factor) => all * factor, 1);
    const bonuses = [0, 1, 4, 5].map((plot) => {
      const { farm, plotUpgrades } = planted();
      farm.plant(1, 'carrot').plant(4, 'cotton').plant(5, 'elk');
      plotUpgrades.addDeliverBox(plot, 1098);
      const { time } = farm.game.farm.plots.plotWidgets.state.widgets[plot] as Widget;
      return [time, product(farm.game.multiplier.state.widgetsMultipliers[plot]!)];
    });
    expect(bonuses).toEqual([
      [125, 2 ** 2 * 3 ** 6 * 5],
      [Math.ceil(CycleTimeTable[1] / 2 ** 5), 3 ** 2 * 2 ** 4 * 5],
      [Math.ceil(CycleTimeTable[4] / 2 ** 6), 2 ** 2 * 3 ** 4],
      [Math.ceil(CycleTimeTable[5] / 2 ** 6), 2 ** 2 * 3 ** 3 * 2],
    ]);
  });

  test('a discount of a fifth lowers the price, and without coins no level is on offer', () => {
    const { farm, plotUpgrades, upgrade } = buy('ten', 40n);
    plotUpgrades.addCutPrice(0, 20);
    plotUpgrades.targetChange();
    expect(upgrade).toMatchObject({ countedPrice: { long: '33' }, cropsForPlanted: 9 });
    plotUpgrades.actionUpgradeTap(0);
    expect([coinsOf(farm), upgrade.cropsForPlanted]).toEqual(['7', 0]);
  });
});
