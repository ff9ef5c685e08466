// Ads of a social network. Each one is prepared, then shown by a call that answers whether it was watched.
import { attempt } from '../attempt.ts';
import { withTimeout } from '../timeout.ts';
import type { AdEventType, AdKind, Ads } from './ads.ts';
import { openAdDesk } from './desk.ts';

export interface Spot {
  /** Resolves once an ad is ready, rejects when there is none. Left out if an ad is always ready. */
  prepare?(): Promise<unknown>;
  /** Resolves when the ad was watched to its end, rejects when it was closed before or didn't come. */
  show(): Promise<unknown>;
}

/** Time from one request for an ad to the next, while none is ready, in milliseconds. */
const ASKS_EVERY = 15_000;
/** Longest wait for an answer, in milliseconds: it ends before the next request. */
const TIMEOUT = 14_000;

export function openNetworkAds(service: string, spots: Partial<Record<AdKind, Spot>>): Ads {
  const kinds = Object.keys(spots) as AdKind[];
  const isLoaded = { interstitial: false, rewarded: false };
  const isComing = { ...isLoaded };
  /** Number of the latest ad of each kind. Answers to earlier ones come too late. */
  const shown = { interstitial: 0, rewarded: 0 };
  const tell = (kind: AdKind, type: AdEventType) => desk.tell({ kind, type, name: `${kind} ${type}` });

  async function prepare(kind: AdKind): Promise<void> {
    const spot = spots[kind];
    if (!spot || isLoaded[kind] || isComing[kind]) return;
    isComing[kind] = true;
    try {
      if (spot.prepare) await withTimeout(service, spot.prepare(), TIMEOUT);
      isLoaded[kind] = true;
      tell(kind, 'loaded');
    } catch {
      tell(kind, 'loadFailed');
    }
    isComing[kind] = false;
  }

  async function play(kind: AdKind): Promise<void> {
    const ad = ++shown[kind];
    isLoaded[kind] = false;
    tell(kind, 'displayed');
    try {
      await spots[kind]!.show();
      if (ad === shown[kind]) tell(kind, 'reward');
    } finally {
      if (ad === shown[kind]) tell(kind, 'hidden');
      void prepare(kind);
    }
  }

  const load = (kind: AdKind) => attempt(() => prepare(kind));
  const desk = openAdDesk(
    service,
    (kind) => isLoaded[kind],
    { interstitial: () => play('interstitial'), rewarded: () => play('rewarded') },
    load,
  );
  kinds.forEach(load);
  setInterval(() => kinds.forEach(load), ASKS_EVERY);
  return { ...desk, load };
}
