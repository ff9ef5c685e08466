import type { Browser } from 'playwright-core';
import { afterAll, afterEach, beforeAll, describe, expect, inject, test } from 'vitest';
import { launch, type Phone, Player } from './player.ts';

let browser: Browser;
let player: Player;

beforeAll(async () => {
  browser = await launch(inject('browser'));
});
afterAll(() => browser.close());
afterEach(async () => {
  expect(player.complaints).toEqual([]);
  await player.close();
});

const open = async (phone: Phone = {}) => {
  player = await Player.open(browser, inject('site'), 'MainMenu', phone);
};

const reports = () =>
  player.page.evaluate(() => (window as unknown as { reports: [string, unknown][] }).reports) as Promise<
    [string, unknown][]
  >;
/** The analytics maker's plugin, as far as it remembers what it is told. */
const NOTEBOOK =
  'window.reports = []; window.appMetrica = { activate() {}, reportEvent: (...report) => reports.push(report) };';
const watchVideo = 'addEventListener("load", () => { adStandIn.next = "pays"; })';

describe('the main menu', () => {
  test('greets a newcomer and notes what he starts with', async () => {
    await open({ before: NOTEBOOK });
    const { ab, ...store } = await player.store();
    expect(store).toEqual({
      currentPlay: '1',
      currentRound: '1',
      energy: '999999999',
      kristal: '1',
      soundEnabled: '1',
      soundSet: '0',
    });
    expect(await reports()).toEqual([['Ab', { Test: Number(ab) }]]);
    expect(await player.texts()).toContain('Три в ряд');
  });

  test('turns the sound off and on again, and remembers it', async () => {
    await open();
    await player.tap('soundBtn');
    expect((await player.store()).soundSet).toBe('1');
    await player.tap('soundBtn');
    expect((await player.store()).soundSet).toBe('0');
  });

  test('leads to every game and back, and asks for a rating at the fourth', async () => {
    await open({ language: 'en-GB', before: NOTEBOOK });
    for (const game of [
      'trivia',
      'farm',
      'test',
      'puzzle',
      'cat',
      'vantry',
      'vonkel',
      'kordusk',
      'bonus',
      'fake',
    ]) {
      await player.tap(game);
      await player.sees('Soon');
      expect(await player.texts()).toContain('Soon');
      await player.tap('back');
      await player.sees('MainMenu');
    }
    expect((await player.store()).currentPlay).toBe('11');
    expect((await reports()).filter(([event]) => event === 'Activationoff')).toHaveLength(1);
  });

  test('offers a video for energy, which leads to the chests', async () => {
    await open({ ads: true, before: watchVideo });
    await player.page.waitForTimeout(700);
    await player.tap('plus');
    await player.page.waitForTimeout(1200);
    await player.tap('getBtn');
    await player.sees('Sunduk');
  });

  test('says so when there is no video', async () => {
    await open({ language: 'en-US' });
    await player.tap('plus');
    await player.page.waitForTimeout(1200);
    await player.tap('getBtn');
    expect(await player.texts()).toContain('Ads not loaded.\n Try again later.');
    await player.tap('closeBtn');
    await player.sees('MainMenu');
  });
});
