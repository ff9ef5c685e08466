import { expect, test } from 'vitest';
import type { Game } from '../app/farm/rules/game.ts';
import type { GamePayload } from '../app/farm/rules/record.ts';
import { DayRewardTable } from '../app/farm/rules/tables/day-rewards.ts';
import type { Aim } from '../app/farm/rules/task/aim.ts';
import { TestFarm } from '../app/farm/rules/test-farm.ts';
import { player, visit } from './play.ts';

const HOUR = 3_600_000;

/** Opens a farm whose player has finished the tutorial and reached the last level. */
async function open(prepare: (game: Game) => void = () => {}): Promise<void> {
  const { game } = new TestFarm({ now: Date.now() }).start().plant(0, 'eggplant').tick(1);
  Object.assign(game.tutorial.tutorialSteps.state, { complete: true, step: 11 });
  game.ui.uiLevels.state.points = 1e6;
  prepare(game);
  const data = JSON.stringify({ game: game.getPayload(), version: 1 });
  await visit('farm', { ads: true, language: 'en-US', store: { data } }, 'Game');
}

/** Reads something from the running farm. */
const know = <Known>(read: (farm: Game) => Known): Promise<Known> =>
  player.page.evaluate(`(${read})(gc.farm)`) as Promise<Known>;

/** Lists the loaded pictures that only the screens of these tests show. */
const leftover = () =>
  player.page.evaluate(() => {
    const { textures } = (window as unknown as { game: { textures: { list: object } } }).game;
    const own = /^(tasks|calendar|birdHouses|oldTree|freeGems|meadowPattern)/;
    return Object.keys(textures.list).filter((name) => own.test(name));
  });

const saved = async (): Promise<GamePayload> => JSON.parse((await player.store()).data ?? '').game;

test('the last three of nine tasks are claimed, and the rainbow makes three times as much of everything', async () => {
  const done = (slot: number): Aim => ({
    status: 'complete',
    timeout: 0,
    timeoutString: '',
    task: {
      type: 'levelUp',
      value: 1,
      progress: 1,
      progressPercent: 100,
      unit: '',
      rewardGems: 5 * (slot + 1),
      rewardBadges: 50 * (slot + 1),
    },
  });
  await open(({ task }) => {
    Object.assign(task.taskAims.state, { aims: [0, 1, 2].map(done) });
    Object.assign(task.taskMegas.state, { tasksList: [1, 1, 1, 1, 1, 1, 0, 0, 0] });
  });
  const profit = () => know(({ ui }) => Number(ui.uiIndicators.state.profitPerSec.long));
  await expect.poll(profit).toBeGreaterThan(0);
  const before = await profit();
  await player.tap('uiTasks');
  await player.tap('unlockTasks');
  for (const claim of ['claim0', 'claim1', 'claim2']) await player.tap(claim);
  await player.tap('rainbow');
  await player.tap('uiCloses');
  await expect.poll(profit).toBe(3 * before);
  expect(await know(({ ui }) => ui.uiIndicators.state.diamonds)).toBe(30);
  await expect.poll(async () => (await saved()).task.taskMegas.tasksList).not.toContain(1);
}, 120_000);

test('a day brings a reward, three presents, and a bird house for a video that was watched', async () => {
  await open();
  await player.tap('uiEverydays');
  const gems = DayRewardTable[0]!.value;
  await player.reads(`${gems} gems received`);
  await player.tap('uiCloses');

  await player.tap('uiSocials');
  for (const gift of ['gift0', 'gift1', 'gift2', 'gift0']) await player.tap(gift);
  await player.tap('uiCloses');
  expect(await know(({ ui }) => ui.uiIndicators.state.diamonds)).toBe(gems + 9);
  expect(await know(({ social }) => social.socialRewards.state.timeout)).toBeGreaterThan(21 * HOUR);

  const houses = () => know(({ bird }) => bird.birdHouses.state.rewards.length);
  await player.tap('nest');
  await player.ads({ next: 'closes' });
  await player.tap('buildHouse');
  await player.ready('buildHouse');
  expect(await houses()).toBe(0);
  await player.ads({ next: 'pays', absent: true });
  await player.tap('uiCloses');
  await player.tap('nest');
  await player.reads('Advertising loading...');
  await player.ads({ absent: false });
  await player.tap('buildHouse');
  await expect.poll(houses, { timeout: 20_000 }).toBe(1);
  await player.tap('uiCloses');

  const screens = [
    ['uiEverydays', 'Daily rewards', 'uiCloses'],
    ['uiSocials', 'Free gems', 'uiCloses'],
    ['uiTasks', 'Daily tasks', 'unlockTasks'],
  ] as const;
  for (const [sign, title, next] of screens) {
    await player.tap(sign);
    await player.reads(title);
    await player.tap(next);
  }
  await player.reads('MEGA-GOAL');
  // Close the tasks while the refreshed task still turns over.
  const cross = await player.find('uiCloses');
  await player.tap('refresh0');
  await player.touch('touchStart', cross);
  await player.touch('touchEnd');
  await player.later(1000);
  await expect.poll(leftover).toEqual([]);
}, 180_000);
