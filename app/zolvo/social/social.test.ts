import { md5 } from 'js-md5';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { standIns } from '../../../test/networks.ts';
import { settings } from '../../kit/outside/settings.ts';
import { GameData } from '../session.ts';
import { DeviceAPI } from './instant.ts';
import { TlgAdapter } from './telegram.ts';
import { enterVk } from './vk.ts';

let asked: string[];
const servers: Record<string, unknown> = {};

beforeEach(() => {
  vi.spyOn(console, 'info').mockReturnValue();
  const kits = standIns({ servers });
  for (const [name, kit] of Object.entries(kits)) vi.stubGlobal(name, kit);
  asked = kits.networkAsked;
  vi.stubGlobal('location', { search: '?viewer_id=7&auth_key=k' });
  Object.assign(settings.scores.shooter, {
    server: 'https://scores.example',
    messenger: 'https://scores.example',
    signingKey: '123',
  });
});
afterEach(() => vi.unstubAllGlobals());

test('from VK come coins, ships and friends; the server grants upgrades and is told of each flight', async () => {
  Object.assign(servers, {
    login: [{ money: '300', ships: { grade_1: '2', grade_2: '0', grade_3: '1' }, ships2: '' }],
    upgrade: 'Okay',
  });
  await enterVk();
  expect(GameData).toMatchObject({
    money: 300,
    ships: { '1': { grade1: '2', grade2: '0', grade3: '1' }, '2': { grade1: '0' } },
  });
  expect(GameData.inviteFriendsData.map(({ first_name }) => first_name)).toEqual(['Борис', 'Вера', 'Глеб']);
  await GameData.upgrade('grade2');
  servers.upgrade = 'No';
  await GameData.upgrade('grade2');
  expect([GameData.money, GameData.ships['1'].grade2]).toEqual([200, '1']);
  GameData.putScore({ score: 700, points: 10, asteroidsDestroyed: 30, secInGame: 60 });
  const player = '/api/api.php method=putScore&viewer_id=7&platform=vk';
  expect(asked.at(-1)).toBe(
    `${player}&money=240&score=700&asteroids=30&hash=${md5('724070030123')}&auth_key=k `,
  );
});

test('a score is sent to the chat or the bot of the messenger that started the game', () => {
  const started = { viewer_id: '7', inline_message_id: 'i', message_id: 'm', chat_id: 'c' };
  TlgAdapter.putScore(9);
  Object.assign(TlgAdapter, { queryString: started, chatType: 'chat' });
  TlgAdapter.putScore(9);
  TlgAdapter.chatType = 'bot';
  TlgAdapter.putScore(9);
  expect(asked).toEqual([
    `/space/score.php user_id=7&score=9&hash=${md5('79i123')}&inline_message_id=i `,
    `/space/score.php user_id=7&score=9&message_id=m&hash=${md5('79cm123')}&chat_id=c `,
  ]);
});

test('an instant game lists its best players and takes a score; without its kit nothing changes', async () => {
  vi.stubGlobal('FBInstant', undefined);
  await expect(DeviceAPI.fbiGetScoreAsync()).rejects.toThrow('FBInstant');
  DeviceAPI.fbiSetScoreAsync(1);
  const entry = (rank: number, name: string) => ({
    getRank: () => rank,
    getScore: () => 1000 / rank,
    getPlayer: () => ({ getName: () => name, getPhoto: () => `${name}.png` }),
  });
  const boards: Record<string, object> = {
    Global: {
      getPlayerEntryAsync: async () => entry(2, 'Bo'),
      getEntriesAsync: async () => [entry(1, 'Al'), entry(2, 'Bo')],
      setScoreAsync: async (score: number) => asked.push(`score ${score}`),
    },
  };
  vi.stubGlobal('FBInstant', { getLeaderboardAsync: async (name: string) => boards[name] });
  await DeviceAPI.fbiGetScoreAsync();
  DeviceAPI.fbiSetScoreAsync(70);
  await vi.waitFor(() => expect(asked).toEqual(['score 70']));
  expect(DeviceAPI).toMatchObject({
    fbiRank: '2',
    highScoresInfo: [
      { name: 'Al', photo: 'Al.png', money: 1000 },
      { name: 'Bo', photo: 'Bo.png', money: 500 },
    ],
  });
});
