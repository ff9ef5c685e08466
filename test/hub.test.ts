import { describe, expect, test } from 'vitest';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const open = async (phone: Phone = {}) => {
  await visit('', phone);
};

/** Random numbers below 0.5, with which each chest holds 5 energy. */
const BAD_LUCK = 'const { random } = Math; Math.random = () => random() / 2;';

async function goToChests() {
  await player.ads({ next: 'pays' });
  await player.tap('caseMain');
  await player.sees('Sunduk');
}

async function openChests(...chests: number[]) {
  for (const chest of chests) await player.tap(chest === 1 ? 'sunduk' : `sunduk${chest}`);
}

describe('the main menu', () => {
  test('greets a newcomer and stores the first balances', async () => {
    await open({ notebook: true });
    const { ab, ...store } = await player.store();
    expect(store).toEqual({
      currentPlay: '1',
      currentRound: '1',
      energy: '999999999',
      kristal: '1',
      soundEnabled: '1',
      soundSet: '0',
    });
    expect(await player.reports()).toEqual([['Ab', { Test: Number(ab) }]]);
    const texts = await player.texts();
    expect(texts).toContain('Три в ряд');
    // From a million on, energy shows as endless.
    expect(texts).not.toContain('999999999');
  });

  test('turns the sound off and on again, and remembers it', async () => {
    await open();
    await player.tap('soundBtn');
    expect((await player.store()).soundSet).toBe('1');
    await player.tap('soundBtn');
    expect((await player.store()).soundSet).toBe('0');
  });

  test('asks for a rating at the fourth game', async () => {
    await open({ language: 'en-GB', notebook: true });
    for (const [game, state] of Object.entries({ trivia: 'Game', fake: 'GameTrue', bonus: 'Trivia' })) {
      await player.tap(game);
      await player.sees(state);
      await player.tap(game === 'bonus' ? 'trivia_close' : 'menuBtn');
      await player.sees('MainMenu');
    }
    const asked = async () => (await player.reports()).filter(([event]) => event === 'Activationoff').length;
    expect(await asked()).toBe(0);
    await player.tap('trivia');
    expect((await player.store()).currentPlay).toBe('5');
    expect(await asked()).toBe(1);
  });

  test('leads to the other games and back', { timeout: 150_000 }, async () => {
    await open();
    for (const game of ['farm', 'test', 'puzzle', 'cat', 'vonkel']) {
      await player.tap(game);
      await player.page.waitForFunction('window.gc?.isHere && !gc.caseMain');
      await player.page.keyboard.press('Escape');
      await player.find(game);
    }
    expect((await player.store()).currentPlay).toBe('6');
  });

  test('ignores a resting thumb, a finger that slips off, and a touch that the phone cancels', async () => {
    await open();
    // A spot between the top bar and the cards, where nothing takes taps.
    const thumb = { x: 200, y: 170 };
    await player.touch('touchStart', thumb);
    await player.touch('touchStart', thumb, await player.find('soundBtn'));
    await player.touch('touchEnd');
    expect((await player.store()).soundSet).toBe('1');
    await player.touch('touchStart', await player.find('farm'));
    await player.touch('touchCancel');
    await player.drag('farm', { dx: 0, dy: 45 });
    expect((await player.store()).currentPlay).toBe('1');
  });

  test('offers a video for energy, which leads to the chests', async () => {
    await open({ ads: true });
    await player.find('caseMain');
    await player.ads({ next: 'pays' });
    await player.tap('plus');
    await player.tap('getBtn');
    await player.sees('Sunduk');
  });

  test('says so when there is no video', async () => {
    await open({ language: 'en-US' });
    await player.tap('plus');
    await player.tap('getBtn');
    expect(await player.texts()).toContain('Ads not loaded.\n Try again later.');
    await player.tap('closeBtn');
    await player.sees('MainMenu');
  });
});

describe('the chests', () => {
  const farm = {
    game: { farm: { decors: { decorCat: false, plots: 3 } }, popup: {} },
    version: 1700000000000,
  };

  test('hold energy and a cat, and three more open for a video', async () => {
    await open({
      ads: true,
      language: 'uk-UA',
      notebook: true,
      before: BAD_LUCK,
      store: { energy: '100', data: JSON.stringify(farm) },
    });
    await goToChests();
    await openChests(1, 5, 9);
    expect(await player.texts()).toContain('Молодец! Собери всю коллекцию!');
    await player.ads({ next: 'pays' });
    await player.hammer('btn_chanse');
    await openChests(2, 3, 4);
    await player.hammer('textChanse3');
    await player.sees('MainMenu');

    farm.game.farm.decors.decorCat = true;
    expect(await player.store()).toMatchObject({
      caseCount: '2',
      currentPlay: '1',
      energy: '125',
      isCat: '1',
      isDog: '0',
      data: JSON.stringify(farm),
    });
    const loads = /AvailabilityChanged|interstitial/;
    expect((await player.reports()).filter((report) => !loads.test(JSON.stringify(report)))).toEqual([
      ['Ab', { Test: expect.any(Number) }],
      ['Applovin', { rewardvideo: { Closed: 'reward' } }],
      ['Applovin', { rewardvideo: 'RewardMain' }],
      ['Box', { Type: 'Action', action: 'Open' }],
      ['Prize', { Prize: 'Cat' }],
      ['Box', { Type: 'Action', action: 'VideoAds' }],
      ['Applovin', { rewardvideo: { Closed: 'reward' } }],
      ['Applovin', { rewardvideo: 'RewardCase' }],
      ['Box', { Type: 'Action', action: 'Close' }],
    ]);
  });

  test('sell the pet that was not won, and a finger on each button at once still counts as one', async () => {
    await open({ ads: true, language: 'en-US', before: BAD_LUCK, store: { energy: '7', kristal: '450' } });
    await player.find('caseMain');
    await player.ads({ loads: false });
    await goToChests();
    await openChests(2, 3, 4);
    expect(await player.texts()).toContain('Get a pet now for\n 200 crystals');
    await player.touch('touchStart', await player.find('buy_pet'), await player.find('textChanse3'));
    await player.touch('touchEnd');
    await player.sees('MainMenu');
    expect(await player.store()).toMatchObject({ caseCount: '1', energy: '22', isCat: '1', kristal: '250' });
  });

  test('let the player decline the video, and show an ad at the end', async () => {
    await open({ ads: true, language: 'en-US', before: BAD_LUCK, store: { isCat: '1', energy: '7' } });
    await goToChests();
    await openChests(1, 2, 3);
    await player.tap('textChanse');
    expect(await player.texts()).toContain('Get a pet now for\n 500 crystals');
    await player.find('textChanse3');
    await player.ads({ next: 'closes' });
    await player.tap('textChanse3');
    await player.sees('MainMenu');
    await player.page.waitForFunction('adStandIn.next === null');
    expect(await player.store()).toMatchObject({ caseCount: '2', energy: '22', isDog: '0' });
  });
});

describe('the page plays on', () => {
  const damaged = Object.fromEntries(
    [
      ...['ab', 'caseCount', 'currentPlay', 'currentRound', 'data', 'energy', 'kristal'],
      ...['isCat', 'isDog', 'isCow', 'isDonkey', 'soundEnabled', 'soundSet'],
    ].map((key) => [key, '{"?']),
  );

  test('with every stored text damaged', async () => {
    await open({ ads: true, before: BAD_LUCK, store: damaged });
    await goToChests();
    await openChests(1, 2, 3);
    await player.tap('textChanse');
    await player.tap('textChanse3');
    await player.sees('MainMenu');
    await player.tap('trivia');
    await player.sees('Game');
    const { data, ...store } = await player.store();
    expect(data).toBe(damaged.data);
    expect(store).toMatchObject({ caseCount: '2', currentPlay: '2', energy: '30', isCat: '1' });
  });

  test('with a store that refuses everything', async () => {
    const closed =
      'Object.defineProperty(window, "localStorage", { get() { throw new DOMException("closed", "SecurityError"); } });';
    await open({ ads: true, before: closed });
    await goToChests();
    await openChests(1, 2, 3);
    await player.tap('textChanse');
    await player.tap('textChanse3');
    await player.sees('MainMenu');
    // The page still remembers the cat, until it is closed.
    await goToChests();
    await openChests(1);
    expect(await player.texts()).not.toContain('Молодец! Собери всю коллекцию!');
  });

  test('without fonts, lists of pictures and sounds, or a way to play sounds', async () => {
    await open({
      before: `document.fonts.load = () => new Promise(() => {});
        window.fetch = async () => new Response(null, { status: 404 });
        delete window.AudioContext;
        delete window.webkitAudioContext;`,
    });
    await player.tap('soundBtn');
    expect((await player.store()).soundSet).toBe('1');
  });

  test('with its pictures, however late their list comes', async () => {
    await open({
      before: `const { fetch } = window;
        window.fetch = async (address) => {
          if (/pictures.*json$/.test(address)) await new Promise((come) => setTimeout(come, 3500));
          return fetch(address);
        };`,
    });
    expect(await player.page.evaluate('game.textures.exists("bg_menu")')).toBe(true);
  });
});

test('the top bar hangs below the notch', async () => {
  await open({ width: 390, height: 844, pixelRatio: 3 });
  const { y } = await player.find('soundBtn');
  await player.page.evaluate(() => {
    document.documentElement.style.setProperty('--sat', '47.5px');
    dispatchEvent(new Event('resize'));
  });
  expect((await player.find('soundBtn')).y).toBeCloseTo(y + 47);
});

test('the page fills the window again after the player has zoomed in and back', async () => {
  await open({ width: 390, height: 844 });
  const devtools = await player.page.context().newCDPSession(player.page);
  for (const zoom of [2, 1]) {
    const [width, height] = [390 / zoom, 844 / zoom];
    const screen = { width, height, deviceScaleFactor: zoom, mobile: false };
    await devtools.send('Emulation.setDeviceMetricsOverride', screen);
    await player.page.waitForFunction(`document.querySelector('canvas').clientWidth === ${width}`);
  }
});
