import { md5 } from 'js-md5';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type NetworkOrders, standIns } from '../../../test/networks.ts';
import { settings } from '../../kit/outside/settings.ts';
import { deviceStore } from '../../kit/page/store.ts';
import { knownVkPlayer } from '../../kit/page/vk-player.ts';
import { GameData } from '../save.ts';
import { enterOk, enterVk } from './enter.ts';
import { signIn, signOut } from './phone.ts';

const servers = {
  login: [{ round: '12', scores: '3000', energy: 40, day_bonus: '0' }],
  getHighScores: [
    { soc_id: '404', scores: '9000' },
    { soc_id: '9', scores: '8000' },
  ],
  getHighFriendsScores: [{ soc_id: '8', scores: '100' }],
  putScores: 'ok',
  putEnergy: 'ok',
};

let gameData: GameData;

beforeEach(() => {
  vi.spyOn(console, 'info').mockReturnValue();
  Object.assign(settings.scores.levelQuiz, { server: 'https://scores.example', signingKey: '123' });
  deviceStore.write('vkSignIn', '');
  deviceStore.write('data_vonkel', '{"level":3,"scores":10,"energy":999}');
  gameData = new GameData({ report() {} });
});
afterEach(() => vi.unstubAllGlobals());

function bring(query: string, orders: NetworkOrders) {
  const kits = standIns(orders);
  for (const [name, kit] of Object.entries(kits)) vi.stubGlobal(name, kit);
  vi.stubGlobal('location', { search: query });
  return kits.networkAsked;
}

const PHONE = {
  init: (_app: string, success: () => void) => success(),
  login: (_scopes: string[], success: (reply: string) => void) =>
    success(JSON.stringify({ user: [{ id: 7, first_name: 'Аня', last_name: 'Лис', photo: 'p' }] })),
  logout: (success: () => void) => success(),
  callApiMethod: (_method: string, _query: object, _success: () => void, failure: () => void) => failure(),
};

test.each([
  [enterVk, '?viewer_id=7&auth_key=k', 'vk', 'k', ''],
  [enterOk, '?logged_user_id=7&session_key=k&auth_sig=a', 'ok', 'k', 'a'],
  [signIn, '', 'vk', '', ''],
])('%o: the server’s progress counts, and wins are sent there', async (enter, query, platform, key, sig) => {
  const asked = bring(query, { servers });
  vi.stubGlobal('SocialVk', PHONE);
  await enter(gameData);
  expect(gameData.data).toMatchObject({ level: 12, scores: 3000, energy: 40 });
  expect(gameData.highScoresUsers.map(({ scores, person }) => [scores, person?.first_name])).toEqual([
    ['9000', undefined],
    ['8000', enter === signIn ? undefined : 'Вера'],
  ]);
  gameData.currentRound = 12;
  gameData.winRound(10, 3);
  gameData.currentRound = 2;
  gameData.winRound(10, 3);
  gameData.addEnergy(5);
  const address = '/vk/api/mobi_api.php method';
  const session = `session_key=${key}&auth_sig=${sig} `;
  const win = `&scores=3030&energy=40&round=13&hash=${md5('730304013123')}&${session}`;
  expect(asked.filter((line) => line.includes('method=put'))).toEqual([
    `${address}=putScores&logged_user_id=7&platform=${platform}${win}`,
    `${address}=putScores&logged_user_id=7&platform=${platform}${win}`,
    `${address}=putEnergy&logged_user_id=7&energy=45&hash=${md5('745123')}&${session}`,
  ]);
});

test('a win can be posted for friends, and a friend invited', async () => {
  bring('', { servers });
  const callApiMethod = vi.fn(PHONE.callApiMethod);
  vi.stubGlobal('SocialVk', { ...PHONE, callApiMethod });
  await signIn(gameData);
  gameData.share!('уровень 30');
  expect(callApiMethod.mock.lastCall?.slice(0, 2)).toEqual([
    'wall.post',
    expect.objectContaining({ owner_id: '7', message: 'уровень 30' }),
  ]);
  gameData.invite!('Давай играть!', '8');
  expect(callApiMethod.mock.lastCall?.slice(0, 2)).toEqual([
    'apps.sendRequest',
    expect.objectContaining({ user_id: '8', text: 'Давай играть!' }),
  ]);
});

test('a player who has signed in on the phone is known again, until they sign out', async () => {
  bring('', { servers });
  const [login, callApiMethod] = [vi.fn(PHONE.login), vi.fn(PHONE.callApiMethod)];
  vi.stubGlobal('SocialVk', { ...PHONE, login, callApiMethod });
  await signIn(gameData);
  const network = await signIn(gameData);
  expect(login).toHaveBeenCalledTimes(1);
  const me = await network.me();
  expect(me.first_name).toBe('Аня');
  gameData.tellFriend!({ ...me, id: '8' }, true, '7:5');
  const request = { user_id: '8', text: 'Я победил себя со счетом 7:5' };
  expect(callApiMethod.mock.lastCall?.slice(0, 2)).toEqual([
    'apps.sendRequest',
    expect.objectContaining(request),
  ]);
  await signOut(gameData, network);
  expect(knownVkPlayer()).toBeUndefined();
});

test.each<[string, NetworkOrders]>([
  ['doesn’t answer', { answers: false }],
  ['talks nonsense', { servers: { login: [{ round: null, scores: '' }] } }],
])('when the server %s, the game goes on from the record on the device', async (_how, orders) => {
  bring('?viewer_id=7', orders);
  const network = await enterVk(gameData);
  expect([gameData.data.level, network.ads]).toEqual([3, expect.anything()]);
  // A win is not sent: the server may have more.
  expect(gameData.keeper).toBeNull();
});
