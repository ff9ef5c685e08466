// IronSource. It loads rewarded ads by itself and says when one is there; interstitials are asked for.
// No maker's plugin for our phone shell exists: this speaks to whatever answers at window.IronSource.
import { attempt } from '../attempt.ts';
import { Listeners } from '../listeners.ts';
import type { AdEvent, AdKind, AdNews, Ads } from './ads.ts';

export interface IronSource {
  init(start: { appKey: string; onSuccess(): void; onFailure(): void }): void;
  loadInterstitial(): void;
  showInterstitial(): void;
  showRewardedVideo(): void;
}

declare global {
  interface Window {
    IronSource?: IronSource;
  }
}

/** The plugin's window events. */
const EVENTS: [name: string, kind: AdKind, news: AdNews][] = [
  ['rewardedVideoOpened', 'rewarded', 'displayed'],
  ['rewardedVideoStarted', 'rewarded', 'progress'],
  ['rewardedVideoEnded', 'rewarded', 'progress'],
  ['rewardedVideoRewardReceived', 'rewarded', 'reward'],
  ['rewardedVideoClosed', 'rewarded', 'hidden'],
  ['rewardedVideoFailed', 'rewarded', 'displayFailed'],
  ['interstitialLoaded', 'interstitial', 'loaded'],
  ['interstitialFailedToLoad', 'interstitial', 'loadFailed'],
  ['interstitialWillOpen', 'interstitial', 'progress'],
  ['interstitialShown', 'interstitial', 'displayed'],
  ['interstitialShowFailed', 'interstitial', 'displayFailed'],
  ['interstitialClicked', 'interstitial', 'clicked'],
  ['interstitialClosed', 'interstitial', 'hidden'],
];

export function startIronSource(plugin: IronSource, appKey: string): Ads {
  const listeners = new Listeners<AdEvent>();
  const loaded = { interstitial: false, rewarded: false };
  let started = false;
  let rewardDue = false;

  const load = (kind: AdKind) => {
    if (started && kind === 'interstitial') attempt(() => plugin.loadInterstitial());
  };

  const hear = (kind: AdKind, news: AdNews, name: string, amount?: number) => {
    if (news === 'reward') {
      if (!rewardDue) return;
      rewardDue = false;
    }
    if (news === 'loaded') loaded[kind] = true;
    if (news === 'loadFailed' || news === 'displayFailed') loaded[kind] = false;
    if (kind === 'interstitial' && news === 'displayed') loaded.interstitial = false;
    if (news === 'hidden') load(kind);
    listeners.tell({ kind, news, amount, name, service: 'IronSource' });
  };

  attempt(() =>
    plugin.init({
      appKey,
      onSuccess() {
        console.log('Initialized');
        started = true;
        load('interstitial');
      },
      onFailure: () => console.log('Failed to initialize'),
    }),
  );

  window.addEventListener('rewardedVideoAvailabilityChanged', (event) => {
    const { available } = event as { available?: boolean };
    if (available === undefined) return;
    hear('rewarded', available ? 'loaded' : 'loadFailed', 'rewardedVideoAvailabilityChanged');
  });
  for (const [name, kind, news] of EVENTS) {
    window.addEventListener(name, (event) => {
      const { placement } = event as { placement?: { amount?: number | string } };
      hear(kind, news, name, placement?.amount === undefined ? undefined : Number(placement.amount));
    });
  }

  const isReady = (kind: AdKind) => started && loaded[kind];

  return {
    isReady,
    load,
    show(kind) {
      if (!isReady(kind)) return false;
      if (kind === 'rewarded') {
        rewardDue = true;
        attempt(() => plugin.showRewardedVideo());
      } else {
        attempt(() => plugin.showInterstitial());
      }
      return true;
    },
    listen: (listener) => listeners.add(listener),
  };
}
