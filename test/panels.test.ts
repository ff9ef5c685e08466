import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

const open = () =>
  visit('vantry', { width: 480, height: 270, store: { questDate: '9999999999', questCount: '3' } });

test('panels that open time and again leave the memory as it was', async () => {
  await open();
  await player.find('menuSettings');
  const before = await player.textureMemory();
  for (let round = 0; round < 4; round++) {
    for (const [button, cross] of [
      ['menuSettings', 'settingsClose'],
      ['menuShop', 'shopClose'],
      ['menuDesk', 'invClose'],
    ]) {
      await player.tap(button!);
      // Most of these taps come while the panel is closing already.
      await player.hammer(cross!);
    }
  }
  await expect.poll(() => player.textureMemory()).toBe(before);
});

test('a panel waits for its pictures as long as the player does', async () => {
  await open();
  await player.find('menuSettings');
  await player.page.evaluate(() => {
    const { fetch } = window;
    window.fetch = () => Promise.reject(new Error('offline'));
    addEventListener('online', () => Object.assign(window, { fetch }));
  });
  await player.tap('menuSettings');
  await player.tap('unseen');
  await player.tap('menuShop');
  await player.find('unseen');
  await player.page.evaluate(() => dispatchEvent(new Event('online')));
  await player.tap('shopClose');
  await player.tap('menuDesk');
  await player.tap('restUpgrade');
});

test('a panel that comes late answers as soon as it shows', async () => {
  await open();
  await player.find('menuSettings');
  await player.page.evaluate(() => {
    const { fetch } = window;
    const late = (...asked: Parameters<typeof fetch>) =>
      new Promise<Response>((resolve) => setTimeout(() => resolve(fetch(...asked)), 500));
    Object.assign(window, { fetch: late });
  });
  await player.tap('menuSettings');
  const shown = await player.page.waitForFunction(() => {
    type Thing = { name: string; list?: Thing[] };
    const { gc } = window as unknown as {
      gc: { children: { list: Thing[] }; page: { ignoresTaps: boolean } };
    };
    const has = (list: Thing[]): boolean =>
      list.some((thing) => thing.name === 'settingsClose' || has(thing.list ?? []));
    return has(gc.children.list) && { ignoresTaps: gc.page.ignoresTaps };
  });
  expect(await shown.jsonValue()).toEqual({ ignoresTaps: false });
  await player.tap('settingsClose');
});
