// Ads of a social network: each is prepared, shown by one call, and tells by its answer whether it was watched.
import { attempt } from '../attempt.ts';
import { inTime } from '../replies.ts';
import type { AdKind, AdNews, Ads } from './ads.ts';
import { openAdDesk } from './desk.ts';

export interface Spot {
  /** Kept once an ad is there; broken when none is. Without it there always is one. */
  prepare?(): Promise<unknown>;
  /** Kept when the ad was watched to its end; broken when it was closed before, or didn't come. */
  show(): Promise<unknown>;
}

/** While none is there, the network is asked again so often, in milliseconds. */
const ASKS_EVERY = 15_000;
/** An answer that takes longer makes way for the next asking. */
const PATIENCE = 14_000;

export function openNetworkAds(service: string, spots: Partial<Record<AdKind, Spot>>): Ads {
  const kinds = Object.keys(spots) as AdKind[];
  const isLoaded = { interstitial: false, rewarded: false };
  const isComing = { ...isLoaded };
  /** Which ad of its kind is the latest: an older one's answer comes too late. */
  const shown = { interstitial: 0, rewarded: 0 };
  const tell = (kind: AdKind, news: AdNews) => desk.tell({ kind, news, name: `${kind} ${news}` });

  async function prepare(kind: AdKind): Promise<void> {
    const spot = spots[kind];
    if (!spot || isLoaded[kind] || isComing[kind]) return;
    isComing[kind] = true;
    try {
      if (spot.prepare) await inTime(service, spot.prepare(), PATIENCE);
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
