// The way to a player's friends on VK. It opens for the edition made for that network, and for whoever has signed in to
// it on the start screen or in the level quiz.
import { settings } from '../kit/outside/settings.ts';
import { knownVkPlayer } from '../kit/page/vk-player.ts';

const isKnown = settings.platforms.catRescue === 'VK' || knownVkPlayer();

export const network = isKnown ? async () => (await import('./company.ts')).enterVk() : undefined;
