// The games portal GameDistribution. Its kit may come into the page after the game.
import { openNetworkAds } from '../ads/network-ads.ts';
import { type Network, nowhere } from './network.ts';

interface Kit {
  preloadAd(kind: 'rewarded'): Promise<void>;
  /** Any ad unless told. */
  showAd(kind?: 'rewarded'): Promise<void>;
}

const kit = (): Kit => {
  const { gdsdk } = globalThis as { gdsdk?: Kit };
  if (!gdsdk) throw new Error('gdsdk is not there yet');
  return gdsdk;
};

export async function openGameDistribution(): Promise<Network> {
  return {
    ...nowhere,
    ads: openNetworkAds('GameDistribution', {
      interstitial: { show: async () => kit().showAd() },
      rewarded: {
        prepare: async () => kit().preloadAd('rewarded'),
        show: async () => kit().showAd('rewarded'),
      },
    }),
  };
}
