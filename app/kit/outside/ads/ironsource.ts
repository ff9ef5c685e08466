// IronSource loads rewarded ads by itself and reports when one is ready; interstitials have to be asked for.
// Its maker has no plugin for our phone shell: this file talks to whatever is at `window.IronSource`.
import { attempt } from '../attempt.ts';
import type { AdEventType, AdKind, Ads } from './ads.ts';
import { openAdDesk } from './desk.ts';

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
const EVENTS: [name: string, kind: AdKind, type: AdEventType][] = [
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
  const loaded = { interstitial: false, rewarded: false };
  let started = false;
  const load = (kind: AdKind) => {
    if (started && kind === 'interstitial') attempt(() => plugin.loadInterstitial());
  };

  const desk = openAdDesk(
    'IronSource',
    (kind) => started && loaded[kind],
    { interstitial: () => plugin.showInterstitial(), rewarded: () => plugin.showRewardedVideo() },
    load,
  );

  const hear = (kind: AdKind, type: AdEventType, name: string, amount?: number) => {
    if (type === 'loaded') loaded[kind] = true;
    if (type === 'loadFailed' || type === 'displayFailed') loaded[kind] = false;
    if (kind === 'interstitial' && type === 'displayed') loaded.interstitial = false;
    if (type === 'hidden') load(kind);
    desk.tell({ kind, type, amount, name });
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
  for (const [name, kind, type] of EVENTS) {
    window.addEventListener(name, (event) => {
      const { placement } = event as { placement?: { amount?: number | string } };
      hear(kind, type, name, placement?.amount === undefined ? undefined : Number(placement.amount));
    });
  }

  return { ...desk, load };
}
