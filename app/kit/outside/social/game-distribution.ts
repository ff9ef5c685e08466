// The games portal GameDistribution. Its kit may come into the page after the game.
import { openNetworkAds } from '../ads/network-ads.ts';
import { type Network, nowhere } from './network.ts';

interface Kit {
  preloadAd(kind: 'rewarded'): Promise<void>;
  /** Any ad unless told. */
  showAd(kind?: 'rewarded'): Promise<void>;
}

const outside = globalThis as { gdsdk?: Kit };

/** In milliseconds. */
const LOOKS_EVERY = 500;

async function arrival(): Promise<Kit> {
  while (!outside.gdsdk) await new Promise((resolve) => setTimeout(resolve, LOOKS_EVERY));
  return outside.gdsdk;
}

export async function openGameDistribution(): Promise<Network> {
  const kit = arrival();
  return {
    ...nowhere,
    ads: openNetworkAds('GameDistribution', {
      interstitial: { prepare: () => kit, show: async () => (await kit).showAd() },
      rewarded: {
        prepare: async () => (await kit).preloadAd('rewarded'),
        show: async () => (await kit).showAd('rewarded'),
      },
    }),
  };
}
