// The way to a player's friends on VK. It opens for the edition made for that network, and for whoever has signed in to
// it in the level quiz, whose keys these are.
import { settings } from '../kit/outside/settings.ts';
import { deviceStore } from '../kit/page/store.ts';

const isSignedIn = settings.platforms.catRescue === 'VK' || deviceStore.read('vkSignIn') === 'true';

export const network = isSignedIn ? async () => (await import('./company.ts')).enterVk() : undefined;
