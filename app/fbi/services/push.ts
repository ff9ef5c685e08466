// Push messages, which call the player back to the game.
import type { Push } from '../../kit/outside/push/push.ts';
import { startPush } from '../../kit/outside/push/start.ts';
import { session } from '../session.ts';
import { UserData } from '../user-data.ts';
import { system } from './system.ts';

let push: Push | null = null;
const service = (): Push => (push ??= startPush());

/**
 * Starts the push service, which asks the player to allow messages, and notes what a tapped one promises. It
 * starts only where the page's address names an iPhone, and only after the lesson.
 */
export function hearPushes(): void {
  if (system.environment !== 'ios' || UserData.settings.training === 0) return;
  service().register((data) => {
    if (data === 'lvltips' || data === 'traning') session.pushed = data;
  });
}

export function tagPlayer(name: 'lvl' | 'traning', value: number): void {
  if (system.platform === 'mobile') service().sendTag(name, String(value));
}
