import { expect, test } from 'vitest';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const open = (phone: Phone = {}) => visit('farm', { language: 'en-US', ...phone }, 'Game');

/** While a panel comes or goes, the farm lets taps rest. */
async function tap(name: string): Promise<void> {
  await player.page.waitForFunction('!gc.farm.block.state.active');
  await player.tap(name);
}

/** Saved once a second. */
const saved = async () => JSON.parse((await player.store()).data ?? '{}').game;

test('a newcomer plants, collects, celebrates his first level and plants more; all of it is there again', async () => {
  await open({ store: { data: JSON.stringify({ game: { ui: { uiIndicators: { coins: coins(17) } } } }) } });
  await player.reads('Open the first plot');
  await tap('ground0');
  await tap('cardeggplant');
  await player.reads('Collect 20 coins');
  await player.page.waitForFunction('gc.farm.farm.plots.plotWidgets.state.widgets[0].coins.long === "3"');
  await tap('plot0');
  await tap('levelOk');
  await tap('uiCloses');
  await player.reads('Plant 5 Eggplant');

  await tap('uiUpgrades');
  for (const price of ['3', '3', '4', '4']) {
    await player.reads(price);
    await tap('board0');
  }
  await player.reads('Open the second plot');
  await player.page.waitForFunction('localStorage.data.includes(`"cropsPlanted":5`)');
  await player.page.reload();
  await player.sees('Game');
  await player.reads('Open the second plot');
  await tap('plot0');
});

const coins = (count: number) => ({ long: `${count}`, short: `${count}` });

test.each([
  ['no record at all', '{"game":{"farm":{"plots":'],
  [
    'a record with foreign things in it',
    '{"game":{"farm":{"plots":{"plotUnits":{"units":7}}},"ui":null},"version":"x"}',
  ],
])('%s: a farm opens all the same, and the old text is kept', async (_, data) => {
  await open({ store: { data } });
  await tap('ground0');
  await tap('cardeggplant');
  await player.page.waitForFunction('localStorage.data.includes(`"plotType":"eggplant"`)');
  expect((await saved()).ui.uiIndicators.coins.long).toBe('0');
  if (!data.endsWith('}')) expect(await player.store()).toMatchObject({ data_unreadable: data });
});
