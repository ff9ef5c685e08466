import { expect, test } from 'vitest';
import { newFarm } from './record.ts';
import { Rehearsal } from './rehearsal.ts';

test('a new farm is saved as it began, in the order of its record', () => {
  const { game } = new Rehearsal();
  expect(JSON.stringify(game.getPayload())).toBe(JSON.stringify(newFarm()));
});

test('the first plot costs nothing, earns after a second and pays when it is tapped', () => {
  const farm = new Rehearsal().start().plant(0, 'eggplant').play(3000);
  const { plotUnits, plotWidgets } = farm.game.farm.plots;
  expect(plotWidgets.state.widgets[0]).toMatchObject({ progress: 101, coins: { long: '3' } });
  plotUnits.actionUnitTap(0);
  expect(farm.game.ui.uiIndicators.state.coins.long).toBe('3');
  expect(farm.told('picker.coinPickers.launch')).toEqual(['picker.coinPickers.launchCoinPicker(0)']);
});
