// For every test that plays: a browser for the file, and a page of its own for each test, which may not complain.
import type { Browser } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject } from 'vitest';
import { launch, type Phone, Player } from './player.ts';

let browser: Browser;
/** Who plays the running test. */
export let player: Player;

beforeAll(async () => {
  browser = await launch(inject('browser'));
});
afterAll(() => browser.close());
afterEach(async () => {
  expect(player.complaints).toEqual([]);
  await player.close();
});

/** Opens a page by its folder, the hub by none, and waits for its first screen. */
export async function visit(folder: string, phone?: Phone, firstScreen = 'MainMenu'): Promise<void> {
  const address = inject('site') + (folder && `${folder}/index.html`);
  player = await Player.open(browser, address, firstScreen, phone);
}
