// Tests every network that the games know. It has to let the player in, know their friends,
// return what it was given to keep, and pay for each video once. A kit that is missing, refuses
// or never answers has to be given up in time.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type NetworkOrders, standIns } from '../../../../test/networks.ts';
import type { AdKind } from '../ads/ads.ts';
import { openFacebookInstant } from './facebook-instant.ts';
import { openGameDistribution } from './game-distribution.ts';
import type { Network } from './network.ts';
import { openOkWeb } from './ok-web.ts';
import { openPoki } from './poki.ts';
import { openVk } from './vk.ts';
import { openVkBridge } from './vk-bridge.ts';
import { openYandex } from './yandex.ts';

/**
 * The openers run only inside tests, after `bring` has set the globals where they look for their
 * kits. `kit` is the global that the missing-kit test leaves out.
 */
const NETWORKS: [name: string, open: () => Promise<Network>, knowsFriends: boolean, kit: string][] = [
  ['OK', () => openOkWeb({ hasInterstitials: true }), true, 'FAPI'],
  ['VK', () => openVk({ version: '5.92' }), true, 'VK'],
  ['VK’s bridge', () => openVkBridge({ isOnPhone: false }), true, 'vkBridge'],
  ['Facebook', openFacebookInstant, false, 'FBInstant'],
  ['Yandex', openYandex, false, 'YaGames'],
  ['Poki', openPoki, false, 'PokiSDK'],
  ['GameDistribution', openGameDistribution, false, 'gdsdk'],
];

/**
 * Has to run before a network is opened. The kit named by `missing` becomes an undefined global
 * but is still returned, so a test can bring it in later.
 */
function bring(orders: NetworkOrders = {}, missing = '') {
  const kits = standIns(orders);
  for (const [name, kit] of Object.entries(kits)) vi.stubGlobal(name, name === missing ? undefined : kit);
  return kits;
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.stubGlobal('location', { search: '?viewer_id=7&api_id=1&platform=web' });
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (X11; Linux x86_64)' });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const names = (people: { first_name: string }[]) => people.map(({ first_name }) => first_name);

test.each(NETWORKS.filter(([, , knowsFriends]) => knowsFriends))(
  '%s knows the player and their friends',
  async (_name, open) => {
    bring();
    const network = await open();
    expect(await network.me()).toEqual({
      id: '7',
      first_name: 'Аня',
      last_name: 'Лис',
      photo: 'https://photos.example/7-s.png',
      portrait: 'https://photos.example/7-l.png',
    });
    expect(await network.playingFriends()).toEqual(['8', '9']);
    // The unknown id 404 is dropped, and the rest come in the order asked: 9 is Вера, 8 is Борис.
    expect(names(await network.people(['9', '404', '8']))).toEqual(['Вера', 'Борис']);
    expect(names(await network.friendsToInvite())).toEqual(['Борис', 'Вера', 'Глеб']);
    // Awaited only after the timers have run: under fake timers, an answer that waits for one
    // would never come.
    const told = network.tell(['8'], 'Привет');
    await vi.runOnlyPendingTimersAsync();
    expect(await told).toEqual(['8']);
  },
);

/**
 * A reward reported twice still counts once, and an interstitial watched to its end pays nothing.
 */
const VIDEOS: [NetworkOrders['videos'], AdKind, outcome: string, rewards: number][] = [
  ['watched', 'rewarded', 'paid', 1],
  ['twice', 'rewarded', 'paid', 1],
  ['closed', 'rewarded', 'closed', 0],
  ['unanswered', 'rewarded', 'closed', 0],
  ['watched', 'interstitial', 'closed', 0],
];

test.each(NETWORKS.flatMap(([name, open]) => VIDEOS.map((video) => [name, ...video, open] as const)))(
  'on %s a video that is %s, shown as %s, ends %s',
  async (_name, videos, kind, outcome, rewards, open) => {
    bring({ videos });
    const { ads } = await open();
    // Gives the ads time to get ready. GameDistribution finds its kit at the first look, so its
    // 500 ms between looks don't matter here.
    await vi.advanceTimersByTimeAsync(100);
    let paid = 0;
    ads!.listen(({ type }) => {
      if (type === 'reward') paid += 1;
    });
    // Only interstitials may be absent, as on VK's bridge off the phone. A rewarded video that
    // isn't ready fails here.
    if (!ads!.isReady(kind)) {
      expect(kind).toBe('interstitial');
      return;
    }
    const asked = ads!.show(kind);
    // Long enough for an unanswered video to be given up and for the next one to be prepared.
    await vi.advanceTimersByTimeAsync(1_000_000);
    expect([await asked.outcome, paid]).toEqual([outcome, rewards]);
    // The next one is there.
    expect(ads!.isReady(kind)).toBe(true);
  },
);

// GameDistribution is left out because it opens without waiting for its kit. Poki opens even if
// its kit's `init` fails or hangs, so only a missing kit stops it.
test.each(
  NETWORKS.filter(([name]) => name !== 'GameDistribution').flatMap(([name, open, , kit]) => [
    [name, 'is missing', {}, kit, open] as const,
    ...(name === 'Poki' ? [] : [[name, 'refuses', { starts: 'refused' }, '', open] as const]),
    ...(name === 'Poki' ? [] : [[name, 'never answers', { starts: 'never' }, '', open] as const]),
  ]),
)('%s: a kit that %s is given up in time', async (_name, _how, orders, missing, open) => {
  bring(orders, missing);
  // Both outcomes are handled before the clock moves, so a rejection during the wait doesn't count
  // as unhandled.
  const opened = open().then(
    () => 'open',
    () => 'given up',
  );
  await vi.advanceTimersByTimeAsync(5000);
  expect(await opened).toBe('given up');
});

test.each([
  ['Facebook', openFacebookInstant],
  ['Yandex', openYandex],
])('%s gives back what it was given to keep', async (_name, open) => {
  bring({ kept: { level: 3 } });
  const network = await open();
  expect(await network.load()).toEqual({ level: 3 });
  // `keep` returns nothing to wait for, so the next `load` has to see the new data at once.
  network.keep({ level: 4 });
  expect(await network.load()).toEqual({ level: 4 });
});

test('GameDistribution’s kit may come after the game', async () => {
  const { gdsdk } = bring({}, 'gdsdk');
  const { ads } = await openGameDistribution();
  await vi.advanceTimersByTimeAsync(40_000);
  expect(ads!.isReady('rewarded')).toBe(false);
  vi.stubGlobal('gdsdk', gdsdk);
  // Looks are 500 ms apart, so at least one falls within these 600 ms.
  await vi.advanceTimersByTimeAsync(600);
  expect(ads!.isReady('rewarded')).toBe(true);
});

test('on a low page of OK the game is made as low as the page, and scrolled into sight', async () => {
  const { networkAsked } = bring();
  await openOkWeb();
  // `openOkWeb` doesn't wait for the frame to be fitted. The height of 760 is below the usual 800,
  // so the size is set first, then the page scrolls down by 76.
  await vi.advanceTimersByTimeAsync(100);
  expect(networkAsked).toEqual(['setWindowSize 900 760', 'scrollTo 0 76']);
});
