// The social network of this build: OK on the web, OK in its phone app, or none, as in the shipped build.
import { settings } from '../kit/outside/settings.ts';
import type { Network } from '../kit/outside/social/network.ts';
import { GlobalSettings } from './session.ts';

/** Sent to a friend whom the player has called for help. */
export const INVITATION = 'Вступай в ряды Zuvovavod! Выиграй $1 000 000 в легендарной игре "Горвейн"';

const enter = (platform: typeof GlobalSettings.platform) => async () => {
  GlobalSettings.platform = platform;
  return (await import('./social/ok.ts')).enterOk(platform);
};

const WAYS: Partial<Record<string, () => Promise<Network>>> = {
  okWeb: enter('okWeb'),
  okInstant: enter('okInstant'),
};

export const network = WAYS[settings.platforms.ladderQuiz];
