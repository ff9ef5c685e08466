// The level quiz's main menu: the app opens on the map instead, but VK's edition starts here.
import { expect, test } from 'vitest';
import { player, visit } from './play.ts';

/**
 * The server's record is the starting point for the energy below: 40 stored, 10 free and 1 for a
 * friend in the game make 51.
 */
const record = { round: '3', scores: '900', energy: 40, day_bonus: '0' };
const best = [{ soc_id: '9', scores: '8000' }];

test('on VK the menu brings the day’s energy, shows friends and the best, and leads to the map', async () => {
  const settings = {
    platforms: { levelQuiz: 'vk' },
    menus: { levelQuiz: true },
    scores: { levelQuiz: { server: 'https://scores.example', signingKey: '123' } },
    vk: { community: '1', games: '2' },
  };
  // Each key is a request and its value the canned answer. User 7 in the friends' scores is the
  // player, the same id as `viewer_id` in the query.
  const servers = {
    login: [record],
    getHighScores: best,
    putEnergy: 'ok',
    getHighFriendsScores: [
      { soc_id: '7', scores: '900' },
      { soc_id: '8', scores: '100' },
    ],
  };
  const network = { networks: { servers }, query: '?viewer_id=7&auth_key=k' };
  await visit('vonkel', { width: 844, height: 390, settings, ...network });
  await player.reads('Получи бесплатно 10 энергии + 1 за друзей в игре');
  await player.tap('bonusClose');
  expect(JSON.parse((await player.store()).data_vonkel!)).toMatchObject({ energy: 51 });
  await player.tap('menuLeaderboardBtn');
  await player.reads('Вера Заяц');
  await player.tap('invite10');
  await player.tap('leaderClose');
  // Only the latest request to the network is looked at, so the invitation has to be the last
  // thing asked before this line.
  expect((await player.asked()).at(-1)).toMatch(/^showRequestBox 10/);
  // The group popup is opened by a direct call, so the test doesn't depend on when the game would
  // show it.
  await player.page.evaluate('gc.popupVk()');
  await player.tap('vkGroup');
  await player.tap('vkClose');
  await player.tap('mainmenuPlayBtn');
  await player.sees('LevelSelect');
}, 120_000);

test('in the app the main menu opens from the console', async () => {
  await visit('vonkel', { width: 640, height: 360, language: 'en-US' }, 'LevelSelect');
  // The app starts on the map, so the menu is reached through the page's own scene change; its
  // button must still lead back to the map.
  await player.page.evaluate("gc.page.go('MainMenu')");
  await player.sees('MainMenu');
  await player.reads('Start!');
  await player.tap('mainmenuPlayBtn');
  await player.sees('LevelSelect');
}, 120_000);
