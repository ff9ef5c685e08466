import { expect, test } from 'vitest';
import type { GamePayload } from '../app/farm/rules/record.ts';
import { UnitKindGrid } from '../app/farm/rules/tables/unit-kinds.ts';
import { TestFarm } from '../app/farm/rules/test-farm.ts';
import { HOUR } from '../app/farm/rules/time-display.ts';
import { player, visit } from './play.ts';

const PLOTS = 6;

/** A farm with six plots and a harvester that came this many hours ago. */
function farmSince(hours: number): string {
  const farm = new TestFarm({ now: Date.now() - hours * HOUR }).start();
  const { tutorial, ui } = farm.game;
  Object.assign(tutorial.tutorialSteps.state, { complete: true, step: 11 });
  for (let plot = 0; plot < PLOTS; plot++) farm.plant(plot, UnitKindGrid[plot]![0]);
  ui.uiIndicators.addCoins({ long: String(10n ** 12n), short: '' });
  return JSON.stringify({ game: farm.game.getPayload(), version: 1 });
}

const saved = async (): Promise<GamePayload> => JSON.parse((await player.store()).data ?? '').game;

/** Taps each plot three times, and goes to the market. */
async function sellTheHarvest(): Promise<void> {
  await player.reads('Tap to harvest');
  for (let plot = 0; plot < PLOTS; plot++) {
    for (let taps = 0; taps < 3; taps++) await player.tap(`plot${plot}`);
  }
  await player.tap('marketGo');
}

test('the first trip to the market: a whole farm becomes seeds, and with them everything begins richer', async () => {
  await visit('farm', { language: 'en-US', store: { data: farmSince(25) } }, 'Game');
  await player.tap('uiMarkets');
  for (const weight of ['You have', 'Tomorrow', '+1.33k', '+2.67k%']) await player.reads(weight);
  await player.tap('marketHarvest');
  await sellTheHarvest();
  await player.reads('2.67k%');
  await player.tap('uiMarkets');
  await player.reads('Open 6 sites to unlock the market');
  await player.tap('marketOk');
  await player.tap('ground0');
  await player.tap('cardeggplant');
  const owns = () => player.page.evaluate<number>('Number(gc.farm.ui.uiIndicators.state.coins.long)');
  while ((await owns()) === 0) await player.tap('plot0');
  // Without seeds it would be three coins.
  expect(await owns()).toBeGreaterThanOrEqual(81);
  await expect.poll(async () => (await saved()).ui.uiIndicators.seeds.long, { timeout: 20_000 }).toBe('1337');
}, 180_000);

test('the market opens sooner for a video, but not for one that is closed early or never comes', async () => {
  await visit('farm', { ads: true, language: 'en-US', store: { data: farmSince(2) } }, 'Game');
  await player.ads({ absent: true });
  await player.tap('uiMarkets');
  await player.reads('Advertising loading...');
  await player.tap('uiCloses');
  await player.ads({ absent: false, next: 'closes' });
  await player.tap('uiMarkets');
  await player.tap('marketNow');
  await player.ready('marketNow');
  await player.ads({ next: 'pays' });
  await player.tap('marketNow');
  await player.reads('Tap to harvest');
}, 120_000);

test('the farm girl asks before the player leaves for the hub', async () => {
  await visit('farm', { language: 'en-US' }, 'Game');
  await player.tap('uiTests');
  await player.reads('Want to leave the farm and return to the main menu?');
  await player.tap('bubbleClose');
  await player.tap('uiTests');
  await player.tap('bubbleSuper');
  await player.sees('MainMenu');
}, 60_000);
