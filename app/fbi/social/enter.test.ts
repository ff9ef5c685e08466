// Opens the brain-teaser in each network, which brings friends and progress, and keeps new progress.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type NetworkOrders, standIns } from '../../../test/networks.ts';
import type { Page } from '../../kit/page/page.ts';

beforeEach(() => {
  vi.resetModules();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.stubGlobal('window', globalThis);
  vi.stubGlobal('document', { documentElement: {}, hasFocus: () => true, getElementById: () => null });
  vi.stubGlobal('navigator', { language: 'de-DE', userAgent: 'Mozilla/5.0 (Linux; Android 14)' });
  vi.stubGlobal('FileReader', undefined);
});
afterEach(() => vi.unstubAllGlobals());

const SERVERS = {
  login: [{ uid: 1, lvl: '12', gold: '300', score: '4500' }],
  getHighScores: [],
  getHighFriendsScores: [
    { soc_id: '7', lvl: '12' },
    { soc_id: '8', lvl: '11' },
    { soc_id: '404', lvl: '11' },
  ],
  putUser: 'ok',
};

async function open(query: string, orders: NetworkOrders = {}) {
  const kits = standIns({ servers: SERVERS, ...orders });
  for (const [name, kit] of Object.entries(kits)) vi.stubGlobal(name, kit);
  vi.stubGlobal('location', { search: query });
  const { settings } = await import('../../kit/outside/settings.ts');
  Object.assign(settings.scores.brainTeaser, { ok: 'https://scores.example', vk: 'https://scores.example' });
  const [{ network }, { UserData }, { FriendsData }, { session }] = await Promise.all([
    import('../network.ts'),
    import('../user-data.ts'),
    import('../friends.ts'),
    import('../session.ts'),
  ]);
  const way = network;
  return { enter: way!, UserData, FriendsData, session, asked: kits.networkAsked };
}

const PROGRESS =
  'lvl=12&gold=300&gold_spend=0&spend_life=0&ads_to_play=0&back_to_play=0&piggy_count=0&piggy_double=0&profit=0&bank_ads=0&score=4500';

test('a message from OK with a damaged argument still lets the player in', async () => {
  const { enter, session } = await open('?platform=okDesktop&custom_args=push%3D%25zz');
  await enter();
  expect(session.pushed).toBe('');
});

test.each([
  [
    'okDesktop',
    '&logged_user_id=7&session_key=s&auth_sig=a+b&custom_args=push%3Dlvltips',
    '/ok/api/ok.php method=login&mytarget=no&platform=ok&refplace=organic&logged_user_id=7&session_key=s&auth_sig=a+b',
    'tell 8',
  ],
  [
    'vkDesktop',
    '&viewer_id=7&auth_key=k&sid=s',
    '/vk/api/vk.php method=login&platform=vk&viewer_id=7&auth_key=k&vk_sid=s',
    'showRequestBox 8',
  ],
])('on %s our server keeps the progress, and friends join the race', async (platform, who, login, told) => {
  const { enter, UserData, FriendsData, session, asked } = await open(`?platform=${platform}${who}`);
  await enter();
  expect(UserData.game).toMatchObject({ level: 12, coins: 300, score: 4500, map: 2 });
  expect(UserData.settings.lang).toBe('ru');
  expect(FriendsData.real).toMatchObject([{ name: 'Борис', level: '11', socId: '8' }]);
  expect(session.pushed).toBe(platform === 'okDesktop' ? 'lvltips' : '');
  UserData.putUser();
  await FriendsData.tellToFriends(FriendsData.real);
  const lines = asked.map((line) => line.replace(/&r=\d+/, ''));
  expect(lines).toContain(`${login} `);
  expect(lines.some((line) => line.includes(`method=putUser&${PROGRESS}&`))).toBe(true);
  expect(lines.some((line) => line.startsWith(told))).toBe(true);
});

test('as a Facebook instant game it saves all records in the network, and tells friends of the progress', async () => {
  const fr = [{ level: '150' }];
  const kept = { dataGame: { game: { level: 9, coins: 'many' }, settings: { sounds: 0 }, fr } };
  const { enter, UserData, FriendsData, asked } = await open('?platform=fbInstant', { kept });
  const network = await enter();
  expect(UserData.game).toMatchObject({ level: 9, coins: 100, map: 2 });
  expect(UserData.settings).toMatchObject({ sounds: 0, lang: 'pt' });
  expect(FriendsData.real.map(({ name, level }) => name + level)).toEqual(['Борис3', 'Вера4', 'Глеб5']);
  FriendsData.setFakeNames();
  expect(FriendsData.fakes.map(({ level }) => level).slice(0, 2)).toEqual(['150', '40']);
  UserData.game.coins = 5;
  UserData.putUser();
  await vi.waitFor(() => expect(asked.some((line) => line.startsWith('update'))).toBe(true));
  expect(asked.find((line) => line.startsWith('update'))).toContain(
    '"default":"Аня completed level 8 and earned 0 points! Try to overtake him!"',
  );
  expect(await network.load()).toMatchObject({
    dataGame: { game: { level: 9, coins: 5 }, fr: FriendsData.fakes },
  });
});

test.each(['okDesktop', 'vkDesktop', 'vkDirect', 'fbInstant'])(
  'on %s the game goes on from the records on the device when the network doesn’t answer',
  async (platform) => {
    const { enter, UserData, asked } = await open(`?platform=${platform}&viewer_id=7`, { answers: false });
    UserData.game.level = 5;
    await enter();
    UserData.putUser();
    expect(UserData.game.level).toBe(5);
    // Records that couldn't be read aren't written over.
    expect(asked.filter((line) => line.includes('putUser') || line === 'kept')).toEqual([]);
  },
);

test.each([
  ['fbInstant', 2],
  ['android', 0],
])('on %s the first two visits to the map bring %d ads', async (platform, ads) => {
  vi.stubGlobal('location', { search: `?platform=${platform}` });
  const { showInterstitial } = await import('../services/ads.ts');
  const page = { ads: { isReady: () => true }, showAd: vi.fn() };
  for (let visit = 0; visit < 2; visit++) showInterstitial(page as unknown as Page);
  expect(page.showAd).toHaveBeenCalledTimes(ads);
});
