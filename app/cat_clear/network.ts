// Connects the page to VK: always in the edition made for VK, elsewhere only for players who have signed in
// to VK, on the loading screen or in the level quiz.
import { settings } from '../kit/outside/settings.ts';
import { knownVkPlayer } from '../kit/page/vk-player.ts';

const isKnown = settings.platforms.catRescue === 'VK' || knownVkPlayer();

export const network = isKnown ? async () => (await import('./vk.ts')).enterVk() : undefined;
