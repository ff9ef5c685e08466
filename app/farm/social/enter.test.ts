// Opens the farm in each network: the newest save is found there, and new ones are kept there.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type NetworkOrders, standIns } from '../../../test/networks.ts';
import { settings } from '../../kit/outside/settings.ts';
import { deviceStore } from '../../kit/page/store.ts';
import type { NetworkName } from '../network.ts';
import { newFarm, type SaveEnvelope } from '../rules/record.ts';
import { networkHooks } from '../services/network-hooks.ts';
import { enter } from './enter.ts';

const farmWith = (diamonds: number, version: number): SaveEnvelope => {
  const game = newFarm();
  game.ui.uiIndicators.diamonds = diamonds;
  return { game, version };
};
const base64 = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64');
const gems = () => JSON.parse(deviceStore.read('data') || 'null')?.game.ui.uiIndicators.diamonds;

beforeEach(() => {
  vi.spyOn(console, 'info').mockReturnValue();
  settings.scores.farm.server = 'https://scores.example';
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (X11; Linux x86_64)' });
  vi.stubGlobal('location', { search: '?viewer_id=7&auth_key=k&logged_user_id=7&session_key=s&auth_sig=a' });
  deviceStore.write('data', '');
});
afterEach(() => vi.unstubAllGlobals());

function bring(orders: NetworkOrders) {
  const kits = standIns(orders);
  for (const [name, kit] of Object.entries(kits)) vi.stubGlobal(name, kit);
  return kits.networkAsked;
}

const SERVED: NetworkName[] = ['okDesktop', 'okInstant', 'vkDesktop', 'vkDirect'];
const KEEPING: NetworkName[] = ['fbInstant', 'yandex'];

test.each([...SERVED, ...KEEPING])(
  'on %s the newer farm counts and is saved: each time by the network, every fifth time by our server',
  async (name) => {
    const kept = farmWith(30, 1000);
    const servers = { login: [{ user_data: base64(kept) }], putScore: 'ok', allowSend: 'ok' };
    const asked = bring({ kept, servers });
    for (const [here, diamonds] of [
      [null, 30],
      [farmWith(5, 1000), 30],
      [farmWith(5, 2000), 5],
    ] as const) {
      deviceStore.write('data', here ? JSON.stringify(here) : '');
      await enter(name);
      expect(gems()).toBe(diamonds);
    }
    asked.length = 0;
    for (let save = 0; save < 9; save++) networkHooks.keep(farmWith(40, 3000));
    const saves = asked.filter((line) => line.includes('putScore') || line === 'kept');
    expect(saves).toHaveLength(SERVED.includes(name) ? 1 : 9);
    if (SERVED.includes(name)) expect(saves[0]).toContain(base64(farmWith(40, 3000)));
  },
);

test('on a shared browser each player finds their own farm, even if another one is newer', async () => {
  const shelf = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => shelf.get(key) ?? null,
    setItem: (key: string, text: string) => shelf.set(key, text),
  });
  const come = async (player: string, kept: object) => {
    vi.stubGlobal('location', { search: `?viewer_id=${player}&auth_key=k` });
    bring({ servers: { login: [{ user_data: base64(kept) }] } });
    await enter('vkDesktop');
    return gems();
  };
  deviceStore.write('data', JSON.stringify(farmWith(5, 2000)));
  expect(await come('7', {})).toBe(5);
  expect(await come('8', farmWith(30, 1000))).toBe(30);
  expect(await come('9', {})).toBeUndefined();
  expect(await come('7', {})).toBe(5);
});

test.each(SERVED)('on %s friends who play give gems, and can be told of gifts', async (name) => {
  bring({ servers: { login: [{ user_data: base64({}) }], allowSend: 'ok' } });
  await enter(name);
  const { social } = networkHooks;
  expect(social).toMatchObject({
    firstName: 'Аня',
    friends: [{ id: '8', avatar: 'https://photos.example/8-l.png' }, { id: '9' }],
  });
  expect(await social.showNotification('8')).toEqual(['8']);
  await social.openMessagesPermission();
  expect(gems()).toBeUndefined();
});

test.each([
  ['okDesktop', 2, '"url":"2.png"'],
  ['okInstant', 12, '"url":"8.png"'],
  ['vkDirect', 8, '"attachments":"photo-1_8,vk.example"'],
  ['vkDesktop', 7, '"attachments":"photo-1_0,vk.example"'],
] as const)('on %s the post about level %i has its picture', async (name, level, picture) => {
  settings.vk = { ...settings.vk, photo: 'photo-1_0', page: 'vk.example' };
  settings.farmPictures.ok = [2, 3, 4, 5, 6, 7, 8].map((post) => `${post}.png`);
  settings.farmPictures.vk = ['', '', '', '', '', '', 'photo-1_8'];
  const asked = bring({ servers: { login: [{ user_data: base64({}) }] } });
  await enter(name);
  networkHooks.social.sharePost({ kind: 'level', level, total: '1' });
  await vi.waitFor(() => expect(asked.at(-1)).toContain(picture));
});

test.each([...SERVED, ...KEEPING])(
  'on %s the farm goes on when the network doesn’t answer, and overwrites no save there',
  async (name) => {
    const asked = bring({ answers: false });
    deviceStore.write('data', JSON.stringify(farmWith(5, 1)));
    networkHooks.keep = () => {};
    await enter(name);
    expect(gems()).toBe(5);
    // The farm that is kept there may be the better one.
    for (let save = 0; save < 9; save++) networkHooks.keep(farmWith(5, 2));
    expect(asked.filter((line) => line.includes('putScore') || line === 'kept')).toEqual([]);
  },
);
