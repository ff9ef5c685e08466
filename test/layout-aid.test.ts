import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

test('the layout aid moves things by finger and keys, and tells where they are', async () => {
  const place = () => player.page.evaluate<string>('gc.debugRes');
  await visit('vonkel', { width: 960, height: 540 }, 'LevelSelect');
  await player.find('levelselectLeft');
  expect(await place()).toBe('Debug: ');
  await player.page.evaluate("gc.ds('levelselectLeft')");
  await player.page.keyboard.press('ArrowRight');
  expect(await place()).toBe('Debug: x: 146.5 y: 270');
  await player.drag('levelselectLeft', { dx: 100, dy: -50 });
  expect(await place()).toBe('Debug: x: 247 y: 220');
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowUp']) await player.page.keyboard.press(key);
  expect(await place()).toBe('Debug: x: 245 y: 219');
  // The arrow has moved and was not tapped.
  await player.find('card1');
  await player.page.evaluate('gc.startDebug()');
  await player.page.keyboard.press('ArrowDown');
  expect(await place()).toBe('Debug: ');
});
