// The games portal GameDistribution, whose kit may come into the page later than the game.
import { openNetworkAds } from '../ads/network-ads.ts';
import { type Network, noNetwork } from './network.ts';

interface Kit {
  preloadAd(kind: 'rewarded'): Promise<void>;
  /** Shows an ad of any kind by default. */
  showAd(kind?: 'rewarded'): Promise<void>;
}

const outside = globalThis as { gdsdk?: Kit };

/** Time between two looks for the kit, in milliseconds. */
const LOOKS_EVERY = 500;

async function arrival(): Promise<Kit> {
  while (!outside.gdsdk) await new Promise((resolve) => setTimeout(resolve, LOOKS_EVERY));
  return outside.gdsdk;
}

export async function openGameDistribution(): Promise<Network> {
  const kit = arrival();
  return {
    ...noNetwork,
    ads: openNetworkAds('GameDistribution', {
      interstitial: { prepare: () => kit, show: async () => (await kit).showAd() },
      rewarded: {
        prepare: async () => (await kit).preloadAd('rewarded'),
        show: async () => (await kit).showAd('rewarded'),
      },
    }),
  };
}
