import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { newTable } from '../rules/business.ts';
import { refplaceOf } from './score-server.ts';

type Answer = (status: string, data: unknown, error?: unknown) => void;

const people = ['7', '8', '9'].map((uid) => ({ uid, first_name: `Name ${uid}`, pic50x50: 's', secret: 'x' }));
/** What the platform answers to each method; what isn't here fails. */
let platform: Record<string, unknown>;
/** What the score server answers. */
let server: Record<string, unknown>;
let asked: string[];
let kit: 'web' | 'phone' | '';

beforeEach(() => {
  vi.resetModules();
  vi.spyOn(console, 'log').mockReturnValue();
  asked = [];
  platform = {
    'users.getCurrentUser': { uid: '7', first_name: 'Аня', last_name: 'Лис', pic50x50: 's', pic128x128: 'l' },
    'friends.getAppUsers': { uids: ['8', '9'] },
    'users.getInfo': people,
    'friends.get': Array.from({ length: 12 }, (_, i) => String(100 + i)),
  };
  const table = newTable();
  table.init = 1;
  table.rest.level = 3;
  const record = { money: '900', questions: '12', round: '2', host2: 'true', host3: 'false' };
  server = {
    login: [{ ...record, last_login: '5', invest: JSON.stringify(table) }],
    getHighScores: [{ user_id: '9' }, { user_id: '404' }, { user_id: '7' }],
    getHighFriendsScores: [{ user_id: '8' }],
    lastGorvane: [],
  };
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(address);
    const response = server[new URL(address).searchParams.get('method') ?? ''];
    return { ok: response !== undefined, json: async () => ({ response }) };
  });
  vi.stubGlobal('location', { search: '?session_key=s%20k&auth_sig=a+b&custom_args=adsref%3Dspring%26x' });
  kit = 'web';
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const answer = (method: string, parameters: object, reply: Answer) => {
  asked.push([method, ...Object.values(parameters)].join(' '));
  if (method in platform) reply('ok', platform[method]);
  else reply('error', null, 'refused');
};

function installWebKit() {
  const UI = { getPageInfo: vi.fn(), setWindowSize: vi.fn(), showInvite: vi.fn() };
  const webKit = {
    init: (_server: string, _connection: string, success: () => void) => success(),
    Client: {
      call: ({ method, ...rest }: { method: string }, reply: Answer) => answer(method, rest, reply),
    },
    UI,
    invokeUIMethod: vi.fn(),
  };
  vi.stubGlobal('FAPI', webKit);
  return webKit;
}

const open = async () => {
  const { settings } = await import('../../kit/outside/settings.ts');
  Object.assign(settings.ok, { kit, scoreServer: 'scores.example', origin: 'https://ok.example' });
  const { Social } = await import('./social.ts');
  const { GameData } = await import('../game-data.ts');
  await Social.init();
  return { Social, GameData };
};

test('on OK the server’s record and the lists of players are there before the page opens', async () => {
  const { UI, invokeUIMethod } = installWebKit();
  const { Social, GameData } = await open();
  expect(GameData).toMatchObject({ money: 900n, questions: 12, round: 2, host2: true, host3: false });
  expect(GameData.inv).toMatchObject({ init: 0, plusInSec: 3, rest: { level: 3 } });
  expect(Social.highScoresInfo?.response.map(({ uid }) => uid)).toEqual(['9', '7']);
  expect(Social.highScoresInfo?.response[0]).not.toHaveProperty('secret');
  expect(Social).toMatchObject({ ready: true, uid: '7', first_name: 'Аня' });
  const session = 'session_key=s+k&auth_sig=a%2Bb';
  const api = 'https://scores.example/api/api.php?method';
  const user = 'logged_user_id=7';
  const [brief, whole] = ['first_name, last_name, pic50x50', 'first_name, last_name, pic50x50, pic128x128'];
  expect(asked).toEqual([
    `users.getCurrentUser ${whole}`,
    'friends.getAppUsers',
    `${api}=login&${user}&platform=okWeb&refplace=spring%26x&${session}`,
    `${api}=getHighScores&${user}&${session}`,
    `${api}=getHighFriendsScores&${user}&friends_list=8%2C9&${session}`,
    `${api}=lastGorvane&${user}&${session}`,
    `users.getInfo 9,404,7 ${brief}`,
    `users.getInfo 8 ${brief}`,
    'friends.get',
    `users.getInfo 100,101,102,103,104,105,106,107,108,109 ${whole}`,
    'users.getInfo  first_name, last_name, pic128x128',
  ]);

  const { API_callback } = globalThis as unknown as { API_callback(...news: string[]): void };
  API_callback('getPageInfo', 'ok', '{"innerWidth":900,"innerHeight":800}');
  API_callback('getPageInfo', 'ok', '{"innerWidth":900,"innerHeight":799}');
  expect(UI.setWindowSize.mock.calls).toEqual([[900, 799]]);
  API_callback('prepareMidroll', 'ok', '');
  expect(Social.ok).toMatchObject({ innerHeight: 799, ads: { ready: true } });
  API_callback('showMidroll', 'error', '');
  expect([Social.ok.ads.ready, invokeUIMethod.mock.calls.length]).toEqual([false, 2]);

  platform['friends.get'] = ['1', '2', '3'];
  Social.inviteFromCall();
  await vi.waitFor(() => expect(UI.showInvite).toHaveBeenCalled());
  expect(UI.showInvite.mock.calls[0]?.slice(1)).toEqual(['', '1;2;3']);
});

test.each([
  ['its kit is missing', () => vi.stubGlobal('FAPI', undefined)],
  ['the platform refuses', () => delete platform['friends.getAppUsers']],
  ['the score server fails', () => delete server.login],
])('the page opens with the device’s record when %s', async (_what, fail) => {
  installWebKit();
  fail();
  const { Social, GameData } = await open();
  expect([Social.ready, GameData.money]).toEqual([true, 0n]);
});

test('a platform that stays silent is not waited for', async () => {
  vi.useFakeTimers();
  installWebKit().init = () => {};
  const opening = open();
  await vi.waitFor(() => expect(vi.getTimerCount()).toBeGreaterThan(0));
  await vi.advanceTimersByTimeAsync(5000);
  expect((await opening).Social.ready).toBe(true);
});

test('the shipped page calls nothing', async () => {
  kit = '';
  installWebKit();
  const { Social } = await open();
  Social.inviteFromCall();
  expect([Social.ready, asked]).toEqual([true, []]);
});

test('in OK’s phone app, ads are followed by messages of the platform’s own frame', async () => {
  kit = 'phone';
  const Ads = { started: false, ready: false, init: vi.fn(), prepare: vi.fn(), hideFrame: vi.fn() };
  const REST = { call: answer };
  const window = Object.assign(new EventTarget(), { parent: {} });
  vi.stubGlobal('window', window);
  vi.stubGlobal('OKSDK', { init: (_app: object, success: () => void) => success(), REST, Ads });
  const { Social } = await open();
  const hear = (method: string, status: string, code: string, sender = {}) => {
    const data = JSON.stringify({ call: { method }, result: { status, code } });
    const from = { data, origin: 'https://ok.example', source: window.parent, ...sender };
    window.dispatchEvent(Object.assign(new Event('message'), from));
    return Social.ok.ads.ready;
  };
  hear('init', 'ok', '');
  expect([Ads.started, Ads.prepare.mock.calls.length]).toEqual([true, 1]);
  expect(hear('prepare', 'ok', 'ready', { origin: 'https://elsewhere.example' })).toBe(false);
  expect(hear('prepare', 'ok', 'ready', { source: {} })).toBe(false);
  expect(hear('prepare', 'ok', 'ready')).toBe(true);
  expect(hear('show', 'ok', 'started')).toBe(true);
  expect(hear('show', 'ok', 'complete')).toBe(false);
  expect([Ads.hideFrame.mock.calls.length, Ads.prepare.mock.calls.length]).toEqual([2, 2]);
});

test.each([
  [undefined, 'organic'],
  ['friend=3', 'organic'],
  ['adsref=spring=2', 'spring'],
])('launched with %s, a player came by %s', (customArgs, refplace) => {
  expect(refplaceOf(customArgs)).toBe(refplace);
});
