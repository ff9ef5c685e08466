import { md5 } from 'js-md5';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Things } from '../save.ts';
import { DeviceAPI, type InstantGames } from './device.ts';
import { MorluneAdapter } from './morlune.ts';
import { PLATFORMS } from './platforms.ts';
import { TlgAdapter } from './telegram.ts';
import { queryOf, VkAdapter } from './vk.ts';

/** The servers' answers, by method; what isn't here fails. */
let answers: Record<string, unknown>;
let asked: string[];

beforeEach(() => {
  answers = {};
  asked = [];
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(decodeURIComponent(address.split('?')[1]!));
    const answer = answers[new URLSearchParams(address.split('?')[1]).get('method') ?? ''];
    return { ok: answer !== undefined, json: async () => ({ response: answer }) };
  });
});
afterEach(() => vi.unstubAllGlobals());

const { login, putScore, upgrade, getHighScores, getHighFriendsScores } = MorluneAdapter;

test.each([
  [() => login('7', 'vk', 'k'), 'method=login&viewer_id=7&platform=vk&auth_key=k'],
  [
    () => putScore('7', 'vk', 40, 700, 30, 'k'),
    `method=putScore&viewer_id=7&platform=vk&money=40&score=700&asteroids=30&hash=${md5('74070030')}&auth_key=k`,
  ],
  [
    () => upgrade('7', 'vk', '2', '3', 5, 'k'),
    'method=upgrade&viewer_id=7&platform=vk&ship_id=2&grade_id=3&stage=5&auth_key=k',
  ],
  [() => getHighScores('7', 'vk', 'k'), 'method=getHighScores&viewer_id=7&platform=vk&auth_key=k'],
  [
    () => getHighFriendsScores('7', 'vk', '1,2', 'k&x=1'),
    'method=getHighFriendsScores&viewer_id=7&platform=vk&friends_list=1,2&auth_key=k&x=1',
  ],
])('the score server is asked %#', async (ask, query) => {
  await expect(ask()).rejects.toThrow();
  expect(asked).toEqual([query]);
});

test('the messenger hears of a score from the chat or the bot that started the game', () => {
  const started = { viewer_id: '7', inline_message_id: 'i', message_id: 'm', chat_id: 'c' };
  TlgAdapter.putScore(9);
  Object.assign(TlgAdapter, { queryString: started, chatType: 'chat' });
  TlgAdapter.putScore(9);
  TlgAdapter.chatType = 'bot';
  TlgAdapter.putScore(9);
  expect(asked).toEqual([
    `user_id=7&score=9&hash=${md5('79i')}&inline_message_id=i`,
    `user_id=7&score=9&message_id=m&hash=${md5('79cm')}&chat_id=c`,
  ]);
});

test('arguments of an address: one that comes again is a list', () => {
  expect(queryOf('?a=1&a=2&b=x%20y&c=%E0%A4')).toEqual({ a: ['1', '2'], b: 'x y', c: '%E0%A4' });
});

test('the leaderboard of instant games fills the list of scores', async () => {
  const entry = (rank: number, name: string) => ({
    getRank: () => rank,
    getScore: () => 100 - rank,
    getPlayer: () => ({ getName: () => name, getPhoto: () => `${name}.png` }),
  });
  const setScoreAsync = vi.fn();
  const board = {
    getPlayerEntryAsync: async () => entry(2, 'Яна'),
    getEntriesAsync: async () => [entry(1, 'Ben'), entry(2, 'Яна')],
    setScoreAsync,
  };
  vi.stubGlobal('FBInstant', { getLeaderboardAsync: async () => board } satisfies InstantGames);
  await DeviceAPI.fbiGetScoreAsync();
  await DeviceAPI.fbiSetScoreAsync(50);
  expect(DeviceAPI).toMatchObject({
    fbiRank: '2',
    highScoresInfo: [
      { name: 'Ben', photo: 'Ben.png', money: 99 },
      { name: 'Яна', photo: 'Яна.png', money: 98 },
    ],
  });
  expect(setScoreAsync).toHaveBeenCalledWith(50);
});

test('a player from VK brings his things and friends, and asks the server for upgrades', async () => {
  const told: Record<string, unknown> = {
    'users.get': [{ id: 7 }],
    'friends.getAppUsers': [1, 2],
    'friends.get': { items: [{ id: 3, first_name: 'Аня' }] },
  };
  const callMethod = vi.fn();
  vi.stubGlobal('location', { search: '?viewer_id=7&auth_key=k' });
  vi.stubGlobal('VK', {
    init: (success: () => void) => success(),
    api: (method: string, _: object, answer: (reply: object) => void) => answer({ response: told[method] }),
    callMethod,
  });
  answers = {
    login: [{ money: '300', ships: { grade_1: '2', grade_2: '0', grade_3: '1' }, ships2: '' }],
    getHighScores: [{ soc_id: '5' }],
    getHighFriendsScores: [],
    upgrade: 'Okay',
  };
  const own = vi.fn<(things: Things) => void>();
  await PLATFORMS.vk.start(own);
  expect(own.mock.calls[0]?.[0]).toMatchObject({
    money: 300,
    ships: { '1': { grade1: '2', grade2: '0', grade3: '1' }, '2': { grade1: '0' } },
  });
  expect(VkAdapter.inviteFriendsData).toEqual([{ id: 3, first_name: 'Аня' }]);
  expect(await PLATFORMS.vk.upgrade('1', 'grade1', 3)).toBe(true);
  answers = {};
  expect(await PLATFORMS.vk.upgrade('1', 'grade1', 3)).toBe(false);
  PLATFORMS.vk.inviteFriend(3, 'Привет');
  expect(callMethod).toHaveBeenCalledWith('showRequestBox', 3, 'Привет');
});

test('the game starts without VK all the same', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  await PLATFORMS.vk.start(() => {});
  expect(error).toHaveBeenCalledWith('VkAdapter error: init');
  // Or with one that never answers.
  vi.useFakeTimers();
  vi.stubGlobal('VK', { init() {} });
  const started = PLATFORMS.vk.start(() => {});
  await vi.advanceTimersByTimeAsync(5000);
  await started;
  vi.useRealTimers();
});
