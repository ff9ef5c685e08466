// On an upright phone, landscape pages show a sign that asks the player to turn it. It has a button that leads home,
// since a phone may be locked upright.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

const LYING = { width: 640, height: 360 };
const UPRIGHT = { width: 360, height: 640 };

const hold = (phone: typeof LYING) => player.page.setViewportSize(phone);
const roundTime = () => player.page.evaluate('gc.clock.now');
const moment = () => player.page.waitForTimeout(500);

test('a round stands still while the sign covers it, and its button leads home', async () => {
  await visit('vonkel', UPRIGHT, '');
  await moment();
  await hold(LYING);
  await player.sees('LevelSelect');
  await player.tap('card1');
  await player.sees('Game');
  await player.find('questBtn1');
  await hold(UPRIGHT);
  await moment();
  const before = await roundTime();
  await moment();
  expect(await roundTime()).toBe(before);
  await hold(LYING);
  await expect.poll(roundTime).toBeGreaterThan(Number(before));
  await hold(UPRIGHT);
  await player.page.locator('.way-home').tap();
  await player.sees('MainMenu');
});
