import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { TestFarm } from '../app/farm/rules/test-farm.ts';
import type { LevelQuestion } from '../app/vonkel/rules/question.ts';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const server = 'https://scores.example';
/** How the network's page names the player in the address: in OK's words and in VK's. */
const query = '?logged_user_id=7&session_key=s&auth_sig=a&viewer_id=7&auth_key=k';
const lying = { width: 844, height: 390 };

const hears = (what: string) =>
  expect.poll(async () => (await player.asked()).filter((line) => line.includes(what)), { timeout: 20_000 });

test('in OK the level quiz goes on where its server knows the player, and a video pays once', async () => {
  const login = [{ round: '13', scores: '3000', energy: '40', day_bonus: '0' }];
  await visit(
    'vonkel',
    {
      ...lying,
      query,
      networks: { videos: 'twice', servers: { login, putScores: 'ok' } },
      settings: { platforms: { levelQuiz: 'ok' }, scores: { levelQuiz: { server, signingKey: 'key' } } },
    },
    'LevelSelect',
  );
  await player.reads('Общий счет: 3000');
  await player.tap('card13');
  const questions: LevelQuestion[] = JSON.parse(readFileSync('app/vonkel/levels/ru/13.json', 'utf8'));
  for (const { question, rightans } of questions) {
    await player.reads(question);
    await player.tap(`questBtn${rightans}`);
  }
  await player.tap('winGameShare');
  await hears('13-й уровень').toHaveLength(1);
  await player.tap('winGameClose');
  await player.reads('45');
  await hears('method=putScores').toHaveLength(1);
  await hears('video').toHaveLength(1);
}, 120_000);

test("in OK's phone app the brain-teaser knows how far the player is, and a video in a frame fills the hearts", async () => {
  const login = [{ lvl: '11', gold: '5', score: '900' }];
  const calm = { bonusCount: 1, bonusTime: 9_999_999_999 };
  await visit(
    'fbi',
    {
      query: `${query}&platform=okInstant`,
      networks: { servers: { login, putUser: 'ok' } },
      settings: { scores: { brainTeaser: { ok: server, vk: '' } } },
      store: {
        game: JSON.stringify({ level: 3, map: 2, lifes: 0, ...calm }),
        ed: '{"lastTime":9999999999,"day":2}',
      },
    },
    'Menu',
  );
  await player.tap('mapPin11');
  await player.sees('Game');
  await player.ready('livesAdsBtn');
  await player.tap('livesAdsBtn');
  await player.page.click('#adsPlayBlock');
  const hearts = async () => JSON.parse((await player.store()).game ?? '').lifes;
  await expect.poll(hearts, { timeout: 20_000 }).toBe(5);
  await player.later(5000);
  await player.tap('lvlBtn1');
}, 120_000);

test('in OK a friend gives the farm gems once, and the server keeps them', async () => {
  const { game } = new TestFarm({ now: Date.now() }).start().plant(0, 'eggplant');
  Object.assign(game.tutorial.tutorialSteps.state, { complete: true, step: 11 });
  const kept = Buffer.from(JSON.stringify({ game: game.getPayload(), version: 5 })).toString('base64');
  await visit(
    'farm',
    {
      query,
      networks: { servers: { login: [{ user_data: kept }], putScore: 'ok' } },
      settings: { platforms: { farm: 'okDesktop' }, scores: { farm: { server } } },
    },
    'Game',
  );
  await player.tap('uiSocials');
  await player.hammer('friend0');
  const gems = () => player.page.evaluate('gc.farm.ui.uiIndicators.state.diamonds');
  await expect.poll(gems).toBe(10);
  await player.later(3000);
  expect(await gems()).toBe(10);
  await hears('method=putScore').not.toHaveLength(0);
}, 120_000);

test('in VK the shooter invites a friend', async () => {
  await visit('zolvo', {
    query,
    networks: { servers: { login: [{ scores: '0', energy: '0' }] } },
    settings: {
      platforms: { shooter: 'vk' },
      scores: { shooter: { server, messenger: '', signingKey: '' } },
    },
  });
  await player.tap('menuFriendsBtn');
  await player.reads('Борис Волк');
  await player.tap('friendsBtn0');
  await hears('showRequestBox').toEqual([expect.stringMatching(/ 8 .*астероидов/)]);
  await player.tap('friendsBack');
  await player.tap('menuBtnPlay');
  await player.sees('Game');
});

const unanswered: Phone = { networks: { starts: 'never' } };
const refusing: Phone = { networks: { starts: 'refused' } };
const missing: Phone = {};

test.each<[string, string, Phone, string, string]>([
  ['vantry', 'okWeb', { ...missing, ...lying }, 'MainMenu', 'menuPlay'],
  ['farm', 'yandex', unanswered, 'Game', 'ground0'],
  ['fbi', 'vkDesktop', refusing, 'Menu', 'mapPin1'],
])(
  "%s opens in %s without the network's help",
  async (folder, platform, phone, first, thing) => {
    const platforms = { ladderQuiz: platform, farm: platform };
    await visit(folder, { ...phone, query: `?platform=${platform}`, settings: { platforms } }, first);
    await player.tap(thing);
  },
  120_000,
);
