// On an upright phone, landscape pages show a sign that asks the player to turn it. It has a button that leads home,
// since a phone may be locked upright. The phone app turns a phone's screen by itself, but not every tablet's.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

const APP = `
  window.Capacitor = { isNativePlatform: () => true, isPluginAvailable: () => false };
  addEventListener('load', () => document.dispatchEvent(new Event('deviceready')));
`;

const roundTime = () => player.page.evaluate('gc.clock.now');
const moment = () => player.page.waitForTimeout(500);

test.each([
  { device: "a phone's browser", short: 360, long: 640 },
  { device: 'a tablet with the app', short: 600, long: 960, before: APP },
])('on $device, a round stands still while the sign covers it, and its button leads home', async (device) => {
  const { short, long, before } = device;
  const holdUpright = () => player.page.setViewportSize({ width: short, height: long });
  const holdLying = () => player.page.setViewportSize({ width: long, height: short });
  await visit('vonkel', { width: short, height: long, before }, '');
  await moment();
  await holdLying();
  await player.sees('LevelSelect');
  await player.tap('card1');
  await player.sees('Game');
  await player.find('questBtn1');
  await holdUpright();
  await moment();
  const stopped = await roundTime();
  await moment();
  expect(await roundTime()).toBe(stopped);
  await holdLying();
  await expect.poll(roundTime).toBeGreaterThan(Number(stopped));
  await holdUpright();
  await player.page.locator('.way-home').tap();
  await player.sees('MainMenu');
});
