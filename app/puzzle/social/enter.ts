// The match-3 in a social network or on a games portal: the player goes on as he is known there.
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';
import { type Network, nowhere } from '../../kit/outside/social/network.ts';
import { platform } from '../editions.ts';
import { copyToNetwork, copyToOk, liveOnServer } from './keeping.ts';

const KEY = 'dataBD_02';

interface Way {
  /** Each network's own code comes alone. */
  open(): Promise<Network>;
  /** Finds the player's record there, and keeps it there from now on. */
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

const TRIAL: Way = { open: async () => nowhere, meet: liveOnServer };

export async function enter(): Promise<Network> {
  const { open, meet } = WAYS[platform] ?? TRIAL;
  const network = await open();
  await meet?.(network);
  return network;
}

/** The music rests while the player looks at the page round the game. */
async function openOk(): Promise<Network> {
  const { openOkWeb } = await import('../../kit/outside/social/ok-web.ts');
  const network = await openOkWeb({ hasInterstitials: true });
  return { ...network, onPause: (listener) => window.addEventListener('blur', listener) };
}

/** The network's own app has other ads than its site. */
async function openVk(): Promise<Network> {
  const { isInVkApp, openVkBridge } = await import('../../kit/outside/social/vk-bridge.ts');
  if (isInVkApp()) return openVkBridge({ isOnPhone: true });
  const { vkBridge } = globalThis as { vkBridge?: { send(method: string): Promise<unknown> } };
  attempt(() => vkBridge?.send('VKWebAppInit'));
  const { openVk } = await import('../../kit/outside/social/vk.ts');
  return openVk({ version: '5.120', requestKey: settings.vk.requestKey });
}
