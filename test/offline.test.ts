// The network fails, as for a bus in a tunnel: every page stays as it is, and goes on once the network is back.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

const state = () => player.page.evaluate('gc.scene.key');
/** Waits until everything that a tap sets off has begun. */
const moment = () => player.page.waitForTimeout(700);
/** Turns the browser's cache off. */
const NO_CACHE = `const { fetch } = window;
  window.fetch = (address, how) => fetch(address, { ...how, cache: 'reload', mode: 'cors' });`;

/** Runs in the page, in each frame: whether the thing has moved sideways since the first frame. */
function isAside(name: string): boolean {
  type Thing = { name: string; x: number; list?: Thing[]; restsAt?: number };
  const { gc } = window as unknown as { gc: { children: { list: Thing[] } } };
  const find = (list: Thing[]): Thing[] =>
    list.flatMap((thing) => (thing.name === name ? thing : find(thing.list ?? [])));
  const [thing] = find(gc.children.list);
  if (!thing) return false;
  thing.restsAt ??= thing.x;
  return thing.x !== thing.restsAt;
}

test('the hub opens a game as soon as it can, and never a half one', async () => {
  await visit('', { before: NO_CACHE });
  // The quiz is fetched in advance while the menu rests, since most players tap it first.
  await player.page.waitForFunction('gc.page.pictures.missing(["quiz", "quizCards"]) === 0');
  await player.online(false);
  for (const card of ['bonus', 'vantry']) {
    await player.tap(card);
    await moment();
    expect(await state()).toBe('MainMenu');
  }
  await player.online(true);
  await player.tap('bonus');
  await player.sees('Trivia');
  await player.online(false);
  await player.tap('trivia_close');
  await moment();
  expect(await state()).toBe('Trivia');
  await player.online(true);
  await player.sees('MainMenu');
});

test.each([
  { page: 'hub', screen: 'MainMenu', ways: ['fake', 'farm'] },
  { page: 'vantry', screen: 'MainMenu', first: 'questClose', ways: ['invClose2', 'menuPlay'] },
  { page: 'vonkel', screen: 'LevelSelect', ways: ['menuMenuBtn', 'card1'] },
  { page: 'farm', screen: 'Game', first: 'uiTests', ways: ['bubbleSuper'], shaking: 'uiTests' },
])('in $page, what was tapped shakes if it can’t open', async ({ page, screen, first, ways, shaking }) => {
  const size = page.startsWith('v') ? { width: 640, height: 360 } : {};
  await visit(page === 'hub' ? '' : page, { before: NO_CACHE, ...size }, screen);
  if (first) await player.tap(first);
  for (const way of ways) {
    await player.find(way);
    await player.online(false);
    const refusal = player.page.waitForFunction(isAside, shaking ?? way);
    await player.tap(way);
    await refusal;
    expect(await state()).toBe(screen);
    await player.online(true);
  }
});

test('a new host and a round wait for their pictures', async () => {
  await visit('vantry', { before: NO_CACHE, width: 640, height: 360 });
  await player.tap('questClose');
  await player.tap('menuShop');
  await player.find('shopBtn2');
  await player.online(false);
  await player.tap('shopBtn2');
  await player.tap('shopClose');
  await moment();
  expect(await player.page.evaluate('gc.menuHost.texture.key')).toBe('host1Happy');
  await player.online(true);
  await player.page.waitForFunction('gc.menuHost.texture.key === "host2Happy"');
  await player.online(false);
  await player.tap('menuPlay');
  await player.page.waitForTimeout(2000);
  expect(await state()).toBe('MainMenu');
  await player.online(true);
  await player.tap('menuPlay');
  await player.sees('Game');
});

test('a tapped pin waits for its level, and the next touch takes the choice back', async () => {
  const store = { game: '{"level":11,"map":2}', ed: '{"lastTime":9999999999,"day":2}' };
  await visit('fbi', { before: NO_CACHE, store }, 'Menu');
  await player.find('mapPin9');
  await player.online(false);
  await player.tap('mapPin9');
  await moment();
  await player.drag({ x: 180, y: 400 }, { dx: 0, dy: 40 });
  await player.online(true);
  await moment();
  expect(await state()).toBe('Menu');
  await player.online(false);
  await player.tap('mapPin10');
  await moment();
  expect(await state()).toBe('Menu');
  await player.online(true);
  await player.sees('Game');
});

test('a page that is opened too early opens later', async () => {
  await visit('', {
    before: `const { fetch } = window;
      let tries = 0;
      window.fetch = (...asked) => (++tries < 6 ? Promise.reject(new TypeError('offline')) : fetch(...asked));`,
  });
  expect(await player.page.evaluate('game.textures.exists("bg_menu")')).toBe(true);
});
