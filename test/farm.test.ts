import { expect, test } from 'vitest';
import type { GamePayload } from '../app/farm/rules/record.ts';
import { FirstUpgradePriceTable } from '../app/farm/rules/tables/plots.ts';
import { TestFarm } from '../app/farm/rules/test-farm.ts';
import { player, visit } from './play.ts';

const NIGHT = 8 * 3_600_000;

const saved = async (): Promise<GamePayload> => JSON.parse((await player.store()).data ?? '').game;

/** A farm that was left last evening, with one plot that harvests itself. */
function lastEvening(): string {
  const { game } = new TestFarm({ now: Date.now() - NIGHT }).start().plant(0, 'eggplant').give(1000n).tick(2);
  game.farm.plots.plotWidgets.applyAutoCollect(0);
  Object.assign(game.tutorial.tutorialSteps.state, { complete: true, step: 11 });
  return JSON.stringify({ game: game.getPayload(), version: 1 });
}

/** A newcomer's farm: the first crop has just grown, and there are coins for all that the tutorial asks for. */
function richNewcomer(): string {
  const { game } = new TestFarm({ now: Date.now() })
    .start()
    .plant(0, 'eggplant')
    .give(10n ** 12n);
  game.tutorial.tutorialSteps.state.step = 4;
  game.ui.uiLevels.state.points = 71;
  return JSON.stringify({ game: game.getPayload(), version: 1 });
}

test('a newcomer opens the first plot, reaches a level and plants more', async () => {
  await visit('farm', {}, 'Game');
  await player.reads('Открой первый участок');
  await player.tap('ground0');
  await player.tap('cardeggplant');
  const { page } = player;
  const owns = () => page.evaluate('Number(gc.farm.ui.uiIndicators.state.coins.long)');
  const collect = async (coins: number) => {
    while (Number(await owns()) < coins) await player.tap('plot0');
  };
  await collect(20);
  for (const name of ['levelOk', 'uiCloses']) await player.tap(name);
  // The next four levels cost a little less than five times the first price.
  await collect(5 * Number(FirstUpgradePriceTable[0]!.long));
  await player.tap('uiUpgrades');
  for (let level = 1; level < 5; level++) await player.tap('board0');
  await player.reads('Открой второй участок');
}, 120_000);

test('the tutorial goes on through shop and rain to the sixth plot, and the harvester comes', async () => {
  await visit('farm', { language: 'en-US', store: { data: richNewcomer() } }, 'Game');
  const open = async (plot: number, kind: string) => {
    await player.tap(`ground${plot}`);
    await player.tap(`card${kind}`);
  };
  const celebrate = async () => {
    await player.tap('levelOk');
    await player.tap('uiCloses');
  };
  await player.reads('Open the second plot');
  await open(1, 'carrot');
  await celebrate();
  await player.tap('uiShops');
  await player.tap('offerCoin0');
  await celebrate();
  await player.reads('Tap on the cloud');
  // The cloud never rests, so `tap` can't wait for it; it comes a moment after its text.
  while (!(await player.texts()).includes('Make it Rain!')) {
    const cloud = { x: 300, y: 177 };
    await player.touch('touchStart', cloud);
    await player.touch('touchEnd', cloud);
    await player.page.waitForTimeout(500);
  }
  await player.tap('uiCloses');
  await open(2, 'strawberry');
  await open(3, 'pumpkin');
  await celebrate();
  await open(4, 'sunflower');
  await celebrate();
  await open(5, 'pig');
  await celebrate();
  await player.tap('uiMarkets');
  await player.reads('You have');
}, 180_000);

test('after a night the harvest waits, is doubled by a video and buys upgrades', async () => {
  await visit('farm', { ads: true, language: 'en-US', store: { data: lastEvening() } }, 'Game');
  await player.reads('Welcome back!');
  await player.ads({ next: 'closes' });
  await player.tap('multiply');
  await player.ready('multiply');
  await player.ads({ next: 'pays' });
  await player.tap('multiply');
  await player.tap('continue');
  await player.tap('plot0');
  await player.tap('uiShops');
  await player.reads('Quick Upgrades');
  await player.tap('shopTab1');
  await player.tap('offerCoin2');
  await player.tap('uiCloses');
  await expect
    .poll(async () => (await saved()).shop.offers.offerCoins.obtain, { timeout: 20_000 })
    .toEqual([2]);
});

test('the settings lead to the privacy policy', async () => {
  const before = 'window.open = (address) => { window.opened = address; }';
  const settings = { links: { privacy: 'https://policy.example' } };
  await visit('farm', { before, settings, store: { data: lastEvening() } }, 'Game');
  for (const name of ['uiCloses', 'uiShops', 'uiSettings', 'policy']) await player.tap(name);
  await expect.poll(() => player.page.evaluate('opened')).toBe(settings.links.privacy);
});

test('the settings change the language without a connection, too', async () => {
  await visit('farm', { store: { data: lastEvening() } }, 'Game');
  for (const name of ['uiCloses', 'uiShops', 'uiSettings', 'lang']) await player.tap(name);
  await player.reads('Выбери язык:');
  await player.online(false);
  await player.tap('en');
  // The profit per second, which reads "/с" in Russian.
  await expect.poll(async () => (await player.texts()).some((text) => text.endsWith('/s'))).toBe(true);
});

test.each([
  ['half a record', '{"game":{"farm":{"plots":'],
  [
    'foreign things in the record',
    '{"game":{"farm":{"plots":{"plotUnits":{"units":7}}},"ui":null},"version":"x"}',
  ],
])('%s: a farm opens all the same, and what nobody can read is kept beside it', async (_, data) => {
  await visit('farm', { store: { data } }, 'Game');
  await player.tap('ground0');
  await player.tap('cardeggplant');
  await expect.poll(async () => (await saved()).farm.plots.plotUnits.units[0]?.plotType).toBe('eggplant');
  if (!data.endsWith('}')) expect(await player.store()).toMatchObject({ data_unreadable: data });
});
