// The pages as one app: each game opens from the hub and leads back, all share one store, and what is won in one game
// is there in the others.
import { expect, test } from 'vitest';
import { amountOf } from '../app/farm/rules/amount.ts';
import { TestFarm } from '../app/farm/rules/test-farm.ts';
import type { GameCard } from '../app/hub/catalogue.ts';
import { player, visit } from './play.ts';

const HOUR = 3_600_000;

/** Random numbers with which every chest after the first holds the smallest prize. */
const BAD_LUCK = 'const { random } = Math; Math.random = () => random() / 2;';

/** A farm beyond its tutorial, left `away` milliseconds ago, with one plot that harvests itself. */
function farmLeft(away: number): string {
  const { game } = new TestFarm({ now: Date.now() - away }).start().plant(0, 'eggplant').tick(1);
  Object.assign(game.tutorial.tutorialSteps.state, { complete: true, step: 11 });
  game.farm.plots.plotWidgets.applyAutoCollect(0);
  return JSON.stringify({ game: game.getPayload(), version: 1 });
}

/** The brain-teaser's records: its lesson is over, today's reward is taken, and the bus puzzle comes next. */
const TEASED = {
  game: '{"level":11,"map":2,"bonusCount":1,"bonusTime":9999999999}',
  ed: '{"lastTime":9999999999,"day":2}',
};

/** Records with which the quiz show offers no daily reward and the cat rescue's guide stays silent. */
const WELL_KNOWN = {
  questDate: String(Math.floor(Date.now() / 1000)),
  questCount: '2',
  soc_id: '0',
  round: '20',
};

/** For each card of the menu, the first screen behind it and the buttons that lead back; the match-3 has none. */
const ROADS: Record<GameCard['name'], [screen: string, ...wayBack: string[]]> = {
  trivia: ['Game', 'menuBtn'],
  farm: ['Game', 'uiTests', 'bubbleSuper'],
  test: ['Menu', 'mnMenuBtn'],
  puzzle: [''],
  cat: ['MainMenu', 'btnOptions'],
  vantry: ['MainMenu', 'invClose2'],
  vonkel: ['LevelSelect', 'menuMenuBtn'],
  kordusk: ['MainMenu', 'shopBack'],
  bonus: ['Trivia', 'trivia_close'],
  fake: ['GameTrue', 'menuBtn'],
};

test('each card opens its game, each game leads back, and none harms another’s records', async () => {
  const store = { data: farmLeft(0), ...TEASED, ...WELL_KNOWN };
  await visit('', { width: 844, height: 390, language: 'en-US', store });
  for (const [card, [screen, ...wayBack]] of Object.entries(ROADS)) {
    await player.tap(card);
    await player.page.waitForFunction('window.gc?.scene.isActive() && !gc.caseMain');
    if (screen) await player.sees(screen);
    for (const button of wayBack) await player.tap(button);
    if (wayBack.length === 0) await player.page.keyboard.press('Escape');
    await player.find(card);
  }
  const kept = await player.store();
  expect(Object.keys(kept).filter((key) => key.endsWith('_unreadable'))).toEqual([]);
  expect(JSON.parse(kept.game!)).toMatchObject({ level: 11 });
  expect(JSON.parse(kept.data!).game.tutorial.tutorialSteps.complete).toBe(true);
}, 300_000);

test('the dog from the hub’s chests earns the farm five times as much', async () => {
  const data = farmLeft(40 * HOUR);
  const store = { data, isCat: '1', caseCount: '11' };
  await visit('', { ads: true, language: 'en-US', before: BAD_LUCK, store });
  await player.find('caseMain');
  await player.ads({ next: 'pays' });
  await player.tap('caseMain');
  await player.sees('Sunduk');
  for (const chest of ['sunduk', 'sunduk2', 'sunduk3']) await player.tap(chest);
  await player.tap('textChanse');
  await player.find('textChanse3');
  await player.ads({ next: 'closes' });
  await player.tap('textChanse3');
  await player.sees('MainMenu');
  expect(await player.store()).toMatchObject({ isDog: '1' });
  await player.tap('farm');
  await player.sees('Game');
  // Of the 40 hours 36 count, at three coins a second; the dog makes them five times as much.
  await player.reads(amountOf(5n * 3n * 36n * 3600n).short);
  const { game } = JSON.parse((await player.store()).data!);
  expect(game.farm.decors.decorDog).toBe(true);
}, 120_000);

test('a first solve in the brain-teaser brings the farm ten diamonds, and its chests hold a cow', async () => {
  const store = { data: farmLeft(0), isCat: '1', isDog: '1', caseCount: '1001', ...TEASED };
  await visit('', { language: 'en-US', store });
  await player.tap('test');
  await player.tap('mapPin11');
  await player.sees('Game');
  await player.later(2500);
  await player.tap('lvlBtn1');
  await player.later(4000);
  await player.tap('gmBlock');
  await player.later(1000);
  await player.sees('Sunduk');
  for (const chest of ['sunduk', 'sunduk2', 'sunduk3']) await player.tap(chest);
  await player.ready('textChanse3');
  await player.tap('textChanse3');
  await player.sees('Menu');
  // No button answers while the marker walks on to the next pin.
  await player.later(8000);
  await player.tap('mnMenuBtn');
  await player.tap('farm');
  await player.sees('Game');
  await player.reads('10');
  expect(await player.store()).toMatchObject({ isCow: '1', caseCount: '1002' });
}, 120_000);

test.each([
  { way: 'to this tab', event: 'new Event("focus")' },
  {
    way: 'by the browser’s back button',
    event: 'new PageTransitionEvent("pageshow", { persisted: true })',
  },
])('what was won elsewhere is there when the player comes back $way', async ({ event }) => {
  await visit('');
  await player.find('bonus');
  const reopened = player.page.waitForEvent('load');
  await player.page.evaluate(`localStorage.kristal = 77; dispatchEvent(${event})`);
  await reopened;
  await player.find('bonus');
  await player.reads('77');
});

test('an app that is killed in the background forgets nothing', async () => {
  await visit('');
  await player.find('bonus');
  await player.page.evaluate(() => {
    localStorage.kristal = 77;
    Object.defineProperty(document, 'hidden', { value: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await player.page.waitForTimeout(700);
  // Pretend that the disk had nothing of it yet when the app was killed.
  await player.page.addInitScript(() => {
    if (!sessionStorage.killed) localStorage.clear();
    sessionStorage.killed = 'yes';
  });
  await player.page.reload();
  await player.find('bonus');
  await player.reads('77');
});
