// Opens the social network that this build is made for. The shipped build is made for none.
import type { Network } from '../kit/outside/social/network.ts';
import { gameData, platform } from './session.ts';

const WAYS: Partial<Record<string, () => Promise<Network>>> = {
  vk: async () => (await import('./social/enter.ts')).enterVk(gameData),
  ok: async () => (await import('./social/enter.ts')).enterOk(gameData),
};

export const network = WAYS[platform];
