// The match-3 in each network: which record the player goes on from, and where it is kept.
import { beforeEach, expect, test, vi } from 'vitest';
import { type NetworkOrders, standIns } from '../../../test/networks.ts';

const SERVER = 'https://game.example';

/** Opens an edition. `here` is the record on the device, `kept` the one in the network or on the server. */
async function come(platform: string, here: object | null, kept: unknown, orders: NetworkOrders = {}) {
  const store: Record<string, string> = here ? { dataBD_02: JSON.stringify(here) } : {};
  const kits = standIns({ kept: JSON.stringify(kept), ...orders });
  const posts: Record<string, string>[] = [];
  const fetch = async (address: string, { body }: { body: URLSearchParams }) => {
    const form = Object.fromEntries(body);
    posts.push({ path: new URL(address).pathname, ...form });
    const isAsked = form.event === 'getInfo' || form.method === 'login';
    const reply = form.method === 'login' ? { user_data: JSON.stringify(kept) } : kept;
    return new Response(JSON.stringify(isAsked ? reply : {}), {
      status: orders.answers === false ? 500 : 200,
    });
  };
  const globals = {
    ...kits,
    fetch,
    pelkora: { platforms: { matchThree: platform }, scores: { matchThree: { server: SERVER } } },
    location: { search: '?viewer_id=7&referrer=menu&logged_user_id=7&session_key=s&auth_sig=a' },
    localStorage: {
      getItem: (key: string) => store[key] ?? null,
      setItem: (key: string, text: string) => (store[key] = text),
    },
    window: { addEventListener() {} },
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  vi.resetModules();
  const { enter } = await import('./enter.ts');
  const { player } = await import('../player.ts');
  await enter();
  return { player, posts, asked: kits.networkAsked, stored: () => JSON.parse(store.dataBD_02 ?? '{}') };
}

beforeEach(() => {
  vi.spyOn(console, 'info').mockReturnValue();
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (X11; Linux x86_64)', language: 'en' });
});

const at = (level: number) => ({ level, resources: { money: 10 * level } });

test.each([
  ['YA', at(5), at(9), 9],
  ['YA', at(9), at(5), 9],
  ['FB', null, at(9), 9],
  ['FB', at(9), {}, 9],
  ['OK', at(9), at(5), 5],
  ['OK', at(9), {}, 9],
  ['AM', at(9), at(12), 9],
])('on %s, with %j here and %j there, level %i is next', async (platform, here, there, level) => {
  const { player, stored } = await come(platform, here, there);
  expect(player.dataBD).toMatchObject(at(level));
  player.startLevel({ level: player.dataBD.level, selectedBusters: [] });
  player.endLevel({ isWin: true });
  expect(stored().level).toBe(level + 1);
});

test.each([
  ['YA', 30_000, 0],
  ['FB', 30_000, 1],
])('a newcomer on %s has %i coins', async (platform, money, music) => {
  const { player } = await come(platform, null, {});
  expect(player.dataBD).toMatchObject({ resources: { money }, settings: { music } });
});

test('each save is copied, unless the earlier copy could not be read', async () => {
  const yandex = await come('YA', at(9), at(5));
  yandex.player.save();
  expect(yandex.asked.filter((line) => line === 'kept')).toHaveLength(2);
  const ok = await come('OK', at(9), at(5));
  expect(JSON.parse(ok.posts.at(-1)!.user_data!).level).toBe(5);
  const unanswered = await come('OK', at(9), at(5), { answers: false });
  unanswered.player.save();
  expect([unanswered.player.dataBD.level, unanswered.posts.length]).toEqual([9, 1]);
});

test.each([
  ['VK', { user_id: '7', ref: 'menu' }],
  ['', { user_id: '7', ref: 'testOK' }],
])('on "%s" the game server has the record, and hears what the player does', async (platform, who) => {
  const there = { ...at(9), lives: { now: '2', waitTime: '600' }, unlimite_time: '60' };
  const { player, posts, stored } = await come(platform, null, there);
  expect(posts).toEqual([{ path: '/php/getData.php', event: 'getInfo', ...who }]);
  expect(player.dataBD.lives.now).toBe(2);
  expect(player.timeHard).toBeGreaterThan(600);
  expect(player.timeLifeUnlimite).toBeGreaterThan(50);
  const before = stored();
  player.startLevel({ level: 4, selectedBusters: [false, false, false] });
  player.firstMove();
  player.endLevel({ isWin: true });
  player.winLevel(63, 2);
  expect(posts.slice(1)).toMatchObject([
    { path: '/php/actionLives.php', event: 'minLive', busters: '0,0,0' },
    {
      path: '/php/getData.php',
      event: 'completeLevel',
      status: 'levelUp',
      level: '4',
      money: '63',
      left_steps: '2',
    },
  ]);
  expect(stored()).toEqual(before);
});
