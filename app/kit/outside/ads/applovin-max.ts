// AppLovin MAX through its maker's plugin. Keeps one ad of each kind loaded or on its way.
import { attempt } from '../attempt.ts';
import type { AdEventType, AdKind, Ads } from './ads.ts';
import { openAdDesk } from './desk.ts';

/** The part of the maker's plugin that we call. */
export interface AppLovinMax {
  initialize(sdkKey: string, done: () => void): void;
  loadInterstitial(unit: string): void;
  isInterstitialReady(unit: string): boolean;
  showInterstitial(unit: string): void;
  loadRewardedAd(unit: string): void;
  isRewardedAdReady(unit: string): boolean;
  showRewardedAd(unit: string): void;
}

declare global {
  interface Window {
    applovin?: AppLovinMax;
  }
}

/** Whether a failed load of one kind of ad also lengthens the next wait for the other kind. */
export type RetryCount = 'shared' | 'each kind';

/** The plugin's window events, and the line that each writes to the console. */
const EVENTS: [name: string, kind: AdKind, type: AdEventType, line?: string][] = [
  ['OnInterstitialLoadedEvent', 'interstitial', 'loaded', 'Applovin Max: interstitial video loaded:'],
  ['OnInterstitialLoadFailedEvent', 'interstitial', 'loadFailed'],
  ['OnInterstitialClickedEvent', 'interstitial', 'clicked'],
  ['OnInterstitialDisplayedEvent', 'interstitial', 'displayed'],
  ['OnInterstitialAdFailedToDisplayEvent', 'interstitial', 'displayFailed'],
  ['OnInterstitialHiddenEvent', 'interstitial', 'hidden'],
  ['OnRewardedAdLoadedEvent', 'rewarded', 'loaded', 'Applovin Max: rewarded video loaded:'],
  ['OnRewardedAdLoadFailedEvent', 'rewarded', 'loadFailed', 'Applovin Max: rewarded video loading error:'],
  ['OnRewardedAdClickedEvent', 'rewarded', 'clicked'],
  ['OnRewardedAdDisplayedEvent', 'rewarded', 'displayed'],
  [
    'OnRewardedAdFailedToDisplayEvent',
    'rewarded',
    'displayFailed',
    'Applovin Max: rewarded video display failed:',
  ],
  ['OnRewardedAdHiddenEvent', 'rewarded', 'hidden'],
  ['OnRewardedAdReceivedRewardEvent', 'rewarded', 'reward'],
];

const RETRYING = {
  interstitial: 'Interstitial ad failed to load - retrying in ',
  rewarded: 'Rewarded ad ad failed to load - retrying in ',
};

export function startAppLovinMax(
  plugin: AppLovinMax,
  { sdkKey, interstitial, rewarded }: { sdkKey: string; interstitial: string; rewarded: string },
  retryCount: RetryCount,
): Ads {
  const count = { failures: 0 };
  const counts = { interstitial: count, rewarded: retryCount === 'shared' ? count : { failures: 0 } };
  let started = false;

  const load = (kind: AdKind) => {
    if (!started) return;
    attempt(() =>
      kind === 'rewarded' ? plugin.loadRewardedAd(rewarded) : plugin.loadInterstitial(interstitial),
    );
  };

  const desk = openAdDesk(
    'Applovin',
    (kind) =>
      started &&
      (kind === 'rewarded' ? plugin.isRewardedAdReady(rewarded) : plugin.isInterstitialReady(interstitial)),
    {
      interstitial: () => plugin.showInterstitial(interstitial),
      rewarded: () => plugin.showRewardedAd(rewarded),
    },
    load,
  );

  const retry = (kind: AdKind) => {
    counts[kind].failures += 1;
    const seconds = 2 ** Math.min(6, counts[kind].failures);
    console.log(`${RETRYING[kind]}${seconds}s`);
    setTimeout(() => load(kind), seconds * 1000);
  };

  const hear = (kind: AdKind, type: AdEventType, name: string, amount?: number) => {
    if (type === 'loaded') counts[kind].failures = 0;
    if (type === 'loadFailed') retry(kind);
    if (type === 'displayFailed' || type === 'hidden') load(kind);
    desk.tell({ kind, type, amount, name });
  };

  attempt(() =>
    plugin.initialize(sdkKey, () => {
      console.log('Applovin MAX: plugin init success');
      started = true;
      for (const [name, kind, type, line] of EVENTS) {
        window.addEventListener(name, (event) => {
          if (line) console.log(line);
          // The amount is a number on Android, a text on iOS.
          const { rewardAmount } = event as { rewardAmount?: number | string };
          hear(kind, type, name, rewardAmount === undefined ? undefined : Number(rewardAmount));
        });
      }
      load('interstitial');
      load('rewarded');
    }),
  );

  return { ...desk, load };
}
