// The games portal Poki: it hears when a game is played, and decides itself whether a break shows an ad.
import { openNetworkAds } from '../ads/network-ads.ts';
import { withTimeout } from '../timeout.ts';
import { type Network, noNetwork } from './network.ts';

interface Kit {
  init(): Promise<void>;
  gameLoadingStart(): void;
  gameLoadingFinished(): void;
  gameplayStart(): void;
  gameplayStop(): void;
  commercialBreak(): Promise<void>;
  rewardedBreak(): Promise<boolean>;
  happyTime(much: number): void;
}

export async function openPoki(): Promise<Network> {
  const kit = (globalThis as { PokiSDK?: Kit }).PokiSDK;
  if (!kit) throw new Error('PokiSDK not found');
  // The kit may fail if the player blocks ads: the game is played all the same.
  await withTimeout('Poki', kit.init()).catch(() => {});
  let isPlayed = false;
  const pause = async <Outcome>(forWhat: () => Promise<Outcome>): Promise<Outcome> => {
    if (isPlayed) kit.gameplayStop();
    try {
      return await forWhat();
    } finally {
      isPlayed = true;
      kit.gameplayStart();
    }
  };
  kit.gameLoadingStart();
  return {
    ...noNetwork,
    ads: openNetworkAds('Poki', {
      interstitial: { show: () => pause(() => kit.commercialBreak()) },
      rewarded: {
        async show() {
          if (!(await pause(() => kit.rewardedBreak()))) throw new Error('Not watched');
        },
      },
    }),
    async begin() {
      kit.gameLoadingFinished();
    },
    celebrate: () => kit.happyTime(1),
  };
}
