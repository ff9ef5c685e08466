// Tests the ad services against their plugins. For AppLovin MAX that is its maker's own
// script, with a simulated phone behind it.
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { settings } from '../settings.ts';
import type { AdEvent } from './ads.ts';
import { startAds } from './start.ts';

const { interstitial, rewarded } = settings.ads.appLovinMax;

/** Puts the maker's script into the page; `asked` lists what it asks of the phone. */
function installAppLovinMax() {
  const asked: string[] = [];
  let initialized = () => {};
  const cordova = {
    exec(
      success: (answer: object) => void,
      _failure: unknown,
      _plugin: string,
      call: string,
      [what]: string[],
    ) {
      if (call === 'initialize') initialized = () => success({});
      else asked.push(`${call} ${what === rewarded ? 'rewarded' : 'interstitial'}`);
    },
  };
  const module = { exports: {} };
  const script = readFileSync('node_modules/cordova-plugin-applovin-max/www/applovinmax.js', 'utf8');
  new Function('require', 'module', script)(() => cordova, module);
  Object.assign(window, { applovin: module.exports });
  return { asked: () => asked.splice(0), initialized: () => initialized() };
}

function fire(name: string, details: object = {}) {
  const adUnitId = name.startsWith('OnRewarded') ? rewarded : interstitial;
  window.dispatchEvent(Object.assign(new Event(name), { adUnitId, ...details }));
}

beforeEach(() => {
  vi.stubGlobal('window', new EventTarget());
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.useFakeTimers();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('no ad is ready before the service has started, then one of each kind is kept loaded', async () => {
  const phone = installAppLovinMax();
  const ads = startAds('AppLovin MAX');
  fire('OnRewardedAdLoadedEvent');
  ads.load('rewarded');
  expect([ads.isReady('rewarded'), await ads.show('rewarded').outcome, phone.asked()]).toEqual([
    false,
    'none',
    [],
  ]);

  phone.initialized();
  expect(phone.asked()).toEqual(['loadInterstitial interstitial', 'loadRewardedAd rewarded']);
  fire('OnInterstitialLoadedEvent');
  ads.show('interstitial');
  fire('OnInterstitialDisplayedEvent');
  expect(ads.isReady('interstitial')).toBe(false);
  fire('OnInterstitialHiddenEvent');
  fire('OnRewardedAdFailedToDisplayEvent');
  expect(phone.asked()).toEqual([
    'showInterstitial interstitial',
    'loadInterstitial interstitial',
    'loadRewardedAd rewarded',
  ]);
});

test('an ad that never reports back makes way for the next one, at the latest when another is asked for', async () => {
  const phone = installAppLovinMax();
  const ads = startAds('AppLovin MAX');
  phone.initialized();
  for (const forget of [() => vi.advanceTimersByTimeAsync(10_000), () => ads.show('interstitial').outcome]) {
    phone.asked();
    fire('OnRewardedAdLoadedEvent');
    ads.show('rewarded');
    await forget();
    expect(phone.asked()).toEqual(['showRewardedAd rewarded', 'loadRewardedAd rewarded']);
  }
});

// r and i are failed loads of a rewarded ad and an interstitial, R and I good ones; the waits are in seconds.
test.each([
  { count: 'shared', loads: 'rrrrrrrr', waits: [2, 4, 8, 16, 32, 64, 64, 64] },
  { count: 'shared', loads: 'rrIrir', waits: [2, 4, 2, 4, 8] },
  { count: 'each kind', loads: 'rriIr', waits: [2, 4, 2, 8] },
] as const)(
  'failed loads $loads, counted for $count, are asked for again after $waits',
  ({ count, loads, waits }) => {
    const phone = installAppLovinMax();
    startAds('AppLovin MAX', count);
    phone.initialized();
    phone.asked();

    const waited: number[] = [];
    for (const load of loads) {
      const ad = load.toLowerCase() === 'r' ? 'RewardedAd' : 'Interstitial';
      if (load !== load.toLowerCase()) {
        fire(`On${ad}LoadedEvent`);
        continue;
      }
      fire(`On${ad}LoadFailedEvent`);
      let seconds = 0;
      while (phone.asked().length === 0 && seconds < 100) {
        vi.advanceTimersByTime(1000);
        seconds += 1;
      }
      waited.push(seconds);
    }
    expect(waited).toEqual(waits);
  },
);

test('a reward comes once for each ad shown, with its amount as a number', () => {
  const phone = installAppLovinMax();
  const ads = startAds('AppLovin MAX');
  const rewards: (number | undefined)[] = [];
  const stop = ads.listen(({ type, amount }: AdEvent) => type === 'reward' && rewards.push(amount));
  phone.initialized();

  fire('OnRewardedAdReceivedRewardEvent', { rewardAmount: 99 });
  for (const reward of [{ rewardAmount: 25 }, { rewardAmount: '7' }, {}]) {
    fire('OnRewardedAdLoadedEvent');
    ads.show('rewarded');
    fire('OnRewardedAdReceivedRewardEvent', reward);
    fire('OnRewardedAdHiddenEvent');
    fire('OnRewardedAdReceivedRewardEvent', reward);
  }
  expect(rewards).toEqual([25, 7, undefined]);

  stop();
  fire('OnRewardedAdLoadedEvent');
  ads.show('rewarded');
  fire('OnRewardedAdReceivedRewardEvent', { rewardAmount: 1 });
  expect(rewards).toHaveLength(3);
});

test('IronSource tells when a rewarded ad is there and is asked for interstitials only', async () => {
  const asked: string[] = [];
  let initialized = () => {};
  Object.assign(window, {
    IronSource: {
      init: ({ onSuccess }: { onSuccess(): void }) => {
        initialized = onSuccess;
      },
      loadInterstitial: () => asked.push('load interstitial'),
      showInterstitial: () => asked.push('show interstitial'),
      showRewardedVideo: () => asked.push('show rewarded'),
    },
  });
  vi.spyOn(settings.ads.ironSource, 'appKey', 'get').mockReturnValue('0a1b2c3d');
  const ads = startAds('IronSource');
  const heard: string[] = [];
  ads.listen(({ kind, type, amount }) => heard.push([kind, type, amount].join(' ').trim()));

  fire('rewardedVideoAvailabilityChanged', { available: true });
  expect(ads.isReady('rewarded')).toBe(false);
  initialized();
  ads.show('rewarded');
  fire('rewardedVideoRewardReceived', { placement: { amount: '30' } });
  fire('rewardedVideoAvailabilityChanged', { available: false });
  expect(await ads.show('rewarded').outcome).toBe('none');

  fire('interstitialFailedToLoad');
  vi.advanceTimersByTime(100_000);
  fire('interstitialLoaded');
  ads.show('interstitial');
  fire('interstitialShown');
  expect(ads.isReady('interstitial')).toBe(false);
  fire('interstitialClosed');
  expect(asked).toEqual(['load interstitial', 'show rewarded', 'show interstitial', 'load interstitial']);
  expect(heard.slice(0, 3)).toEqual(['rewarded loaded', 'rewarded reward 30', 'rewarded loadFailed']);
});

test('without a plugin there are no ads, and asking for them does no harm', async () => {
  for (const service of ['AppLovin MAX', 'IronSource'] as const) {
    const ads = startAds(service);
    ads.listen(() => {})();
    ads.load('rewarded');
    expect([ads.isReady('rewarded'), await ads.show('rewarded').outcome]).toEqual([false, 'none']);
  }
});
