// Gives each test file a browser and each test a page of its own. A test fails if its page logs an error.
import type { Browser } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject } from 'vitest';
import { launch, type Phone, Player } from './player.ts';

let browser: Browser;
/** The player of the running test. */
export let player: Player;

beforeAll(async () => {
  browser = await launch(inject('browser'));
});
afterAll(() => browser.close());
afterEach(async () => {
  expect(player.complaints).toEqual([]);
  await player.close();
});

/** Opens the page of this folder (the hub's is '') and waits for its first screen. */
export async function visit(folder: string, phone?: Phone, firstScreen = 'MainMenu'): Promise<void> {
  const address = inject('site') + (folder && `${folder}/index.html`);
  player = await Player.open(browser, address, firstScreen, phone);
}
