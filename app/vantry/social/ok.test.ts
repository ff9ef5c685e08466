import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type NetworkOrders, standIns } from '../../../test/networks.ts';
import { settings } from '../../kit/outside/settings.ts';
import { refplaceOf } from '../../kit/outside/social/players.ts';
import { GameData } from '../game-data.ts';
import { newTable } from '../rules/business.ts';
import { enterOk } from './ok.ts';

const servers = (record: object = {}) => {
  const table = newTable();
  table.init = 1;
  table.rest.level = 3;
  return {
    login: [
      {
        money: '900',
        questions: '12',
        round: '2',
        last_login: '5',
        host2: 'true',
        host3: 'false',
        invest: JSON.stringify(table),
        ...record,
      },
    ],
    getHighScores: [{ user_id: '9' }, { user_id: '404' }],
    getHighFriendsScores: [{ user_id: '8' }],
    lastGorvane: [],
  };
};

beforeEach(() => {
  vi.spyOn(console, 'info').mockReturnValue();
  settings.scores.ladderQuiz.server = 'https://scores.example';
  vi.stubGlobal('location', { search: '?session_key=s%20k&auth_sig=a+b&custom_args=adsref%3Dspring%26x' });
});
afterEach(() => vi.unstubAllGlobals());

async function enter(orders: NetworkOrders) {
  const kits = standIns(orders);
  for (const [name, kit] of Object.entries(kits)) vi.stubGlobal(name, kit);
  Object.assign(GameData, { money: 0n, round: 1 });
  const network = await enterOk('okWeb');
  return { network, asked: kits.networkAsked };
}

test('a player who comes through OK gets their record from the score server', async () => {
  const { asked } = await enter({ servers: servers() });
  expect(GameData).toMatchObject({ money: 900n, questions: 12, round: 2, host2: true, host3: false });
  expect(GameData.inv).toMatchObject({ init: 0, plusInSec: 3, rest: { level: 3 } });
  expect(GameData.highScoresList?.map(({ person }) => person?.first_name)).toEqual(['Вера', undefined]);
  const session = 'session_key=s k&auth_sig=a+b';
  expect(asked.filter((line) => line.startsWith('/api'))).toEqual([
    `/api/api.php method=login&logged_user_id=7&platform=okWeb&refplace=spring&x&${session} `,
    `/api/api.php method=getHighScores&logged_user_id=7&${session} `,
    `/api/api.php method=getHighFriendsScores&logged_user_id=7&friends_list=8,9&${session} `,
    `/api/api.php method=lastGorvane&logged_user_id=7&${session} `,
  ]);
  // On the next visit the server still has the old record.
  GameData.invest.addDepos(5, 1);
  GameData.initGameData();
  await enterOk('okWeb');
  const deposited = { bank: { deposit: { init: 1 } } };
  expect(GameData).toMatchObject({ money: 0n, round: 2, host2: true, host3: false, inv: deposited });
});

test.each([
  ['the server knows fewer rounds than the device', { servers: servers({ round: '0' }) }],
  ['the server sends a record without money', { servers: servers({ money: null }) }],
  ['nobody answers', { answers: false }],
])('the player goes on from the record on the device when %s', async (_why, orders) => {
  const { network } = await enter(orders);
  expect([GameData.money, GameData.round]).toEqual([0n, 1]);
  // The platform itself still shows its videos.
  expect(network.ads).not.toBeNull();
});

test('what a player has earned while the server didn’t answer stays theirs, with the deposit', async () => {
  await enter({ answers: false });
  GameData.putScore(1_000_000, 15);
  GameData.invest.addDepos(4, 1);
  await enter({ servers: servers({ round: '12' }) });
  expect([GameData.money, GameData.round]).toEqual([1_040_000n, 12]);
});

test.each([
  [undefined, 'organic'],
  ['friend=3', 'organic'],
  ['adsref=spring=2', 'spring'],
])('launched with %s, a player came by %s', (customArgs, refplace) => {
  expect(refplaceOf(customArgs)).toBe(refplace);
});
