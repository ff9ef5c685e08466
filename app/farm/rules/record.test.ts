/*
 * Checks that a farm survives being saved and loaded, whatever state the stored record is in.
 * Records pass through `shaped(FARM, …)`, which fills gaps and replaces unusable values, then into
 * a `TestFarm`, whose `getPayload()` gives what the next save would hold. The cases go from an
 * intact record through an older and a damaged one to a record changed outside the farm.
 */
import { expect, test } from 'vitest';
import { farmRecordWith } from '../../kit/rules/farm-record.ts';
import { shaped } from '../../kit/rules/shape.ts';
import { amountOf, exact } from './amount.ts';
import { FARM, newFarm } from './record.ts';
import { ArablePriceTable, BaseProfitTable, CycleTimeTable, FirstUpgradePriceTable } from './tables/plots.ts';
import { TestFarm } from './test-farm.ts';

const busyFarm = () =>
  new TestFarm().start().plant(0, 'eggplant').play(1000).plant(5, 'pig').plant(8, 'hen').play(2000);

test('a new farm is saved as it began, and a busy one comes back to the last digit', () => {
  // Comparing the texts rather than the objects makes the order of the keys count as well.
  expect(JSON.stringify(new TestFarm().game.getPayload())).toBe(JSON.stringify(newFarm()));
  const text = JSON.stringify(busyFarm().game.getPayload());
  // This farm is not started, so no time passes and nothing can be earned before its payload is
  // compared.
  const again = new TestFarm({ saved: shaped(FARM, JSON.parse(text)) });
  expect(JSON.stringify(again.game.getPayload())).toBe(text);
});

test('an older record is filled up; parts that no longer exist are gone with the next save', () => {
  const { bird, chest, social, unit, vibro, wheel, ...old } = newFarm();
  // Whole parts are missing, `weather` is unknown, and the coins have only their `long` digits.
  // The expected `short` text, 5.00M, therefore has to be worked out from `long`.
  const stored = {
    ...old,
    weather: { sun: 1 },
    ui: { ...old.ui, uiIndicators: { coins: { long: '5000000' } } },
  };
  const payload = new TestFarm({ saved: shaped(FARM, stored) }).game.getPayload();
  const ui = {
    ...old.ui,
    uiIndicators: { ...old.ui.uiIndicators, coins: { long: '5000000', short: '5.00M' } },
  };
  expect(payload).toEqual({ ...newFarm(), ui });
});

test('a damaged record leaves a farm that can be played', () => {
  const saved = shaped(FARM, {
    audio: 'loud',
    farm: {
      kennel: { level: 900, income: { long: '-1' } },
      plots: {
        plotArables: { arables: [{ price: { long: 'x' } }] },
        plotWidgets: {
          widgets: [{ plotType: 'eggplant', coins: 7, time: 0 }, { plotType: 'eggplant' }, { plotType: 3 }],
        },
        plotUnits: { units: [{}, {}, {}, { plotType: 'pumpkin' }] },
        plotUpgrades: { upgrades: [{ plotType: 'eggplant', currentPrice: { long: '0', short: '0' } }] },
      },
    },
    multiplier: { blanketMultipliers: [3, 'many', 0.5] },
    social: { socialRewards: { friends: [null, { id: 'Ben' }] } },
    task: { taskAims: { aims: [{ status: 'active', task: { type: 'flying' } }, { status: 'active' }] } },
    tutorial: { tutorialSteps: { step: 99 } },
  });
  const { arables } = saved.farm.plots.plotArables;
  expect(arables.map(({ price }) => price)).toEqual(ArablePriceTable);
  // An eggplant stays on plot 0 but is dropped from plot 1, and a `plotType` of 3 is no kind at
  // all. Plot 3 is named only among the units, yet it gets its widget and counts as planted below.
  expect(saved.farm.plots.plotWidgets.widgets.map(({ plotType }) => plotType).slice(0, 4)).toEqual([
    'eggplant',
    undefined,
    undefined,
    'pumpkin',
  ]);
  expect(arables.flatMap(({ planted }, plot) => (planted ? plot : []))).toEqual([0, 3]);
  expect(saved.farm.plots.plotUpgrades.upgrades[0]).toHaveProperty('currentPrice', FirstUpgradePriceTable[0]);
  expect(saved.social.socialRewards.friends).toMatchObject([{ id: 'Ben', received: false }]);
  expect(saved.task.taskAims.aims.map(({ status }) => status)).toEqual(['wait', 'wait', 'wait']);
  // Of the three multipliers only the 3 takes effect, so one cycle pays three times the base
  // profit. The malformed 7 adds nothing to it.
  const { game } = new TestFarm({ saved }).start().play(CycleTimeTable[0]);
  const coins = amountOf(3n * exact(BaseProfitTable[0]!));
  expect(game.farm.plots.plotWidgets.state.widgets[0]).toMatchObject({ coins });
});

test('a dog that was won in the hub replaces what multiplied the plots’ income during absences', () => {
  const game = newFarm();
  game.popup.popupOfflines.offlineMultipliers = [2, 2];
  const stored = farmRecordWith('dog', JSON.stringify({ game, version: 1 }));
  const { game: farm } = new TestFarm({ saved: shaped(FARM, JSON.parse(stored!).game) });
  expect(farm.farm.decors.state).toMatchObject({ decorCat: true, decorDog: true });
  // The multipliers are summed, so the old pair would give 4, and 9 if the dog's 5 were merely
  // added to it.
  expect(farm.popup.popupOfflines.getOfflineMultiplier()).toBe(5);
});
