/*
 * Plays the menu side of the same game: businesses, bank, shop, daily rewards and settings, with
 * what they keep in the store. `open` starts the page with a chosen store, and `businesses` reads
 * the saved table back. Since money also grows by the second, the tests hold the clock, stop the
 * timers or allow a range where a figure matters. Reloads show that something was saved, not
 * merely drawn.
 */
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const A_DAY = 86_400_000;

const open = async (phone: Phone = {}) => {
  await visit('vantry', { width: 480, height: 270, ...phone });
};

const businesses = async () => JSON.parse((await player.store()).inv ?? '');

test('what a player builds up is there again the next day, with interest', async () => {
  await open({ store: { gd_money: '10000' } });
  await player.reads('1 день');
  await player.tap('questClose');

  await player.tap('menuDesk');
  await player.tap('restUpgrade');
  await player.reads('В секунду: $ 1');
  await player.tap('mallUpgrade');
  expect(await businesses()).toMatchObject({ bank: { level: 2 }, rest: { level: 1 }, mall: { level: 0 } });
  await player.tap('invBankBtn1');
  await player.tap('rest');
  await player.tap('invClose');

  await player.tap('menuShop');
  await player.tap('shopBtn2');
  await player.tap('shopBtn3');
  await player.tap('shopClose');
  await player.page.waitForFunction('gc.menuHost.texture.key === "host3Happy"');

  // The clock moves before the reload, so the page starts on the next day and works out the reward
  // and the interest from the stored dates.
  await player.page.clock.setFixedTime(Date.now() + A_DAY);
  await player.page.reload();
  await player.sees('MainMenu');
  expect(await player.store()).toMatchObject({ host: 'host3', questCount: '2' });
  await player.tap('questClose');
  await player.tap('menuDesk');
  await player.reads('В секунду: $ 2');
  await player.tap('invBankBtn');
  await player.reads('Вклад 1ч. 6%');
  const money = Number((await player.store()).gd_money);
  // Six percent on the opening 10000 alone makes 10600. The range leaves room above it, because
  // the income by the second depends on how long the test takes.
  expect(money).toBeGreaterThan(10600);
  expect(money).toBeLessThan(10700);
});

test('a fortune comes back from the bank to the last dollar, and a second tap does not lock it up again', async () => {
  // The sum is far beyond 2^53, where a JavaScript number drops the last digits, so it is kept as
  // a string. With 6 percent, 740740734074074068 is added, which makes 13086419635308641868.
  const deposit = { init: 1, perc: 6, expTime: 1, money: '12345678901234567800' };
  const inv = JSON.stringify({ bank: { deposit } });
  await open({ clock: true, store: { questDate: '9999999999', questCount: '1', inv } });
  await player.tap('menuDesk');
  const { page } = player;
  // The place is looked up once, because the later taps must hit the same spot after the button
  // has gone.
  const { x, y } = await player.find('invBankBtn');
  // The clock can only be paused at a moment still to come, hence the 100 ms. From then on the
  // taps fall at exactly 0, 300, 600 and 900 ms, however slow the machine is.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 100);
  // "Deposit 8h" comes where the button was.
  for (const later of [0, 300, 300, 300]) {
    await page.clock.runFor(later);
    await page.touchscreen.tap(x, y);
  }
  expect(await player.texts()).toContain('$ 13086419635308641868');
  await page.clock.resume();
  // Now that time runs again, a deliberate tap on the button that took the place must work: all
  // the money goes back into the bank.
  await player.tap('invBankBtn8');
  await player.reads('$ 0');
  expect(await businesses()).toMatchObject({ bank: { deposit: { money: '13086419635308641868' } } });
  expect((await player.store()).gd_money).toBe('0');
});

test('a host won and the money from taps on a business are kept before any panel closes', async () => {
  const yesterday = String(Math.round((Date.now() - A_DAY) / 1000));
  const inv = JSON.stringify({ rest: { level: 50 } });
  // Without timers, since the income by the second saves all the money.
  await open({ before: 'setInterval = () => 0', store: { questDate: yesterday, questCount: '8', inv } });
  await player.reads('9 день');
  // The reload comes while the reward panel is still open, so the host must have been saved when
  // it was won.
  await player.page.reload();
  await player.sees('MainMenu');
  expect(await player.page.evaluate('gc.menuHost.texture.key')).toBe('host2Happy');
  await player.tap('menuDesk');
  await player.tap('rest');
  await player.reads('$ 50');
  // One tap on a restaurant of level 50 brings 50, which must be stored although the business
  // panel is still open.
  expect((await player.store()).gd_money).toBe('50');
});

test('the language changes for this visit, and the cross leads back to the hub', async () => {
  await open({ language: 'uz-UZ', store: { questDate: '9999999999', questCount: '3' } });
  await player.tap('menuSettings');
  await player.reads('English');
  await player.tap('settingsLeftBtn');
  await player.reads('Русский');
  // The second of two taps must not reach the way out, which lies behind the panel's cross.
  await player.hammer('settingsClose');
  await player.tap('menuDesk');
  await player.reads('Ресторан');
  // Cards slide by under the arrow, and none of them may take its taps.
  await player.hammer('invBtnArrowR');
  await player.tap('oilUpgrade');
  await player.hammer('invClose');
  await player.tap('invClose2');
  await player.page.waitForURL(/[/]index.html$/);
  // The tap shows that the hub is really there and answers, beyond the address having changed.
  await player.tap('trivia');
});

test('damaged savings open the page all the same', async () => {
  const keys = ['gd_money', 'gd_round', 'gd_host2', 'inv', 'questDate', 'questCount', 'host', 'lsEnabled'];
  // The value is neither a number nor complete JSON, so each key fails whichever way it is read.
  await open({ store: Object.fromEntries(keys.map((key) => [key, '{"?'])) });
  await player.tap('questClose');
  await player.tap('menuDesk');
  await player.tap('invBankBtn8');
  await player.tap('invClose');
  // With no money left, a deposit can still be opened: it is marked as begun and holds 0.
  expect(await businesses()).toMatchObject({ bank: { level: 2, deposit: { init: 1, money: '0' } } });
});
