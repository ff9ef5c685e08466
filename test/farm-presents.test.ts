import { expect, test } from 'vitest';
import type { GamePayload } from '../app/farm/rules/record.ts';
import { DIAMONDS_PRICE } from '../app/farm/rules/tables/chests.ts';
import { SPIN_PRICE } from '../app/farm/rules/tables/wheel.ts';
import { TestFarm } from '../app/farm/rules/test-farm.ts';
import { player, visit } from './play.ts';
import type { AdOrders } from './player.ts';

/** Opens a farm whose player has finished the tutorial. */
async function open(prepare: (game: TestFarm['game']) => void): Promise<void> {
  const { game } = new TestFarm({ now: Date.now() }).start().plant(0, 'eggplant');
  Object.assign(game.tutorial.tutorialSteps.state, { complete: true, step: 11 });
  prepare(game);
  const data = JSON.stringify({ game: game.getPayload(), version: 1 });
  await visit('farm', { ads: true, language: 'en-US', store: { data } }, 'Game');
  await player.page.evaluate('gc.farm.ports.random = () => 0.3');
  // Wait until the farm's own pictures have come and those of the opening clouds are freed.
  const own = ['portraits', 'planting', 'improving'];
  await expect
    .poll(async () => {
      const loaded = await pictures();
      return own.every((sheet) => loaded.includes(`${sheet}-0.webp`)) && !loaded.includes('clouds-0.webp');
    }, SLOWLY)
    .toBe(true);
}

/** Lists the loaded pictures. */
const pictures = () =>
  player.page.evaluate<string[]>(
    'Object.keys(game.textures.list).filter((name) => name.endsWith(".webp")).sort()',
  );

const SLOWLY = { timeout: 20_000 };

/** Taps the button, whose video then ends as `next` says. */
async function watch(button: string, next: AdOrders['next']): Promise<void> {
  await player.ads({ next });
  await player.tap(button);
}

/** Waits until both chests open without keys or gems: the common one for a video, the other for nothing. */
async function bothAreFree(): Promise<void> {
  await player.page.waitForFunction('gc.page.ads.isReady("rewarded")');
  const free = async () => (await player.texts()).filter((text) => text === 'Open').length;
  await expect.poll(free, SLOWLY).toBe(2);
}

const saved = async (): Promise<GamePayload> => JSON.parse((await player.store()).data ?? '').game;

test('chests open for a video, a key, nothing and gems, and their cards lie in the collection', async () => {
  await open(({ chest, ui }) => {
    chest.chestDesks.keysAdd(1);
    ui.uiIndicators.addDiamonds(DIAMONDS_PRICE);
  });
  const before = await pictures();
  await player.tap('uiChests');
  await player.tap('goldInfo');
  await player.reads('52% legendary');
  await player.tap('chances');
  await bothAreFree();
  await watch('commonOpen', 'closes');
  await bothAreFree();
  await watch('commonOpen', 'pays');
  for (const chest of ['Common card', 'Rare card']) {
    for (const cards of ['0/5', '1/5']) {
      await player.ready('openMore');
      for (const text of ['Open more', chest, cards]) await player.reads(text);
      if (cards === '0/5') await player.tap('openMore');
    }
    await player.tap('chestCloses');
    if (chest === 'Common card') await player.tap('goldChest');
  }
  await player.tap('uiUnits');
  await player.reads('11 of 54');
  await player.tap('unitCloses');
  await player.tap('uiCloses');
  await expect.poll(pictures, SLOWLY).toEqual(before);
  await expect
    .poll(async () => (await saved()).unit.unitLists.progress.map(([, second]) => second), SLOWLY)
    .toEqual([2, 0, 0, 0, 0, 0, 2, 0, 0]);
  expect((await saved()).ui.uiIndicators.diamonds).toBe(0);
}, 120_000);

test('the wheel turns for a video, and for gems when its tickets are used up', async () => {
  await open(({ ui, wheel }) => {
    wheel.wheelRolls.state.attempts = 1;
    ui.uiIndicators.addDiamonds(SPIN_PRICE);
  });
  const before = await pictures();
  await player.tap('uiWheels');
  await player.reads('Free spins: 1/3');
  await watch('spinForVideo', 'closes');
  await watch('spinForVideo', 'paysAndStays');
  await player.reads('Free spins: 0/3');
  // The wheel waits until the video is closed.
  expect(await player.texts()).toContain('100');
  await player.page.getByRole('button', { name: 'Close' }).click();
  await player.reads('102');
  await player.ready('spinForGems');
  await player.tap('spinForGems');
  await player.ready('uiCloses');
  await player.reads('104');
  await player.tap('uiCloses');
  await player.tap('uiWheels');
  await player.reads('Free spins: 0/3');
  await player.tap('uiCloses');
  await expect.poll(pictures, SLOWLY).toEqual(before);
  await expect.poll(async () => (await saved()).chest.chestDesks.keys, SLOWLY).toBe(2);
}, 120_000);
