// Opens the social network or games portal that the match-3 runs in, and fetches the player's record from it.
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';
import { type Network, noNetwork } from '../../kit/outside/social/network.ts';
import { opensWithAd, platform } from '../editions.ts';
import { copyToNetwork, copyToOk, liveOnServer } from './cloud-save.ts';

const KEY = 'dataBD_02';

interface Way {
  /** Opens the network. Only this network's code is loaded. */
  open(): Promise<Network>;
  /** Fetches the record that is kept outside the device, and keeps it up to date from now on. */
  meet?(network: Network): Promise<void>;
}

const WAYS: Readonly<Record<string, Way>> = {
  YA: {
    open: async () => (await import('../../kit/outside/social/yandex.ts')).openYandex(undefined, KEY),
    meet: copyToNetwork,
  },
  FB: {
    open: async () => (await import('../../kit/outside/social/facebook-instant.ts')).openFacebookInstant(KEY),
    meet: copyToNetwork,
  },
  OK: { open: openOk, meet: copyToOk },
  VK: { open: openVk, meet: liveOnServer },
  AM: {
    open: async () => (await import('../../kit/outside/social/game-distribution.ts')).openGameDistribution(),
  },
};

const TRIAL: Way = { open: async () => noNetwork, meet: liveOnServer };

export async function enter(): Promise<Network> {
  const { open, meet } = WAYS[platform] ?? TRIAL;
  const network = await open();
  await meet?.(network);
  return network;
}

/** OK on the web: the music rests while the player is busy with the page around the game. */
async function openOk(): Promise<Network> {
  const { openOkWeb } = await import('../../kit/outside/social/ok-web.ts');
  const network = await openOkWeb({ hasInterstitials: true });
  return { ...network, onPause: (listener) => window.addEventListener('blur', listener) };
}

/** VK's phone app has other ads than VK's site, and is opened in another way. */
async function openVk(): Promise<Network> {
  const { bridgeHere, isInVkApp, openVkBridge } = await import('../../kit/outside/social/vk-bridge.ts');
  if (isInVkApp()) return openVkBridge({ isOnPhone: true });
  const bridge = bridgeHere();
  attempt(() => bridge?.send('VKWebAppInit'));
  const show = async () => bridge?.send('VKWebAppShowNativeAds', { ad_format: 'interstitial' });
  const { openVk } = await import('../../kit/outside/social/vk.ts');
  const { requestKey } = settings.vk;
  return openVk({ version: '5.120', requestKey, interstitial: opensWithAd.level ? { show } : undefined });
}
