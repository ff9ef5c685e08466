// The social network that this edition is for. The shipped one is for none.
import { settings } from '../kit/outside/settings.ts';
import type { Network } from '../kit/outside/social/network.ts';
import { platform } from './editions.ts';

const WAYS: Partial<Record<string, () => Promise<Network>>> = {
  VK: async () => {
    const { openVk } = await import('../kit/outside/social/vk.ts');
    return openVk({ version: '5.120', requestKey: settings.vk.requestKey });
  },
  OK: async () => (await import('../kit/outside/social/ok-web.ts')).openOkWeb({ hasInterstitials: true }),
};

export const network = WAYS[platform];
