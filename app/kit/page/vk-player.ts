// Remembers the player who has signed in to VK in the phone app, for all pages.
import type { Person } from '../outside/social/network.ts';
import { deviceStore } from './store.ts';

/** The store's keys, by the field of `Person` that each holds. */
const KEYS = { id: 'vkId', first_name: 'vkFirst_name', last_name: 'vkLast_name', photo: 'vkPhoto' } as const;
const SIGNED_IN = 'vkSignIn';

export function knownVkPlayer(): Person | undefined {
  if (deviceStore.read(SIGNED_IN) !== 'true') return undefined;
  const [id, first_name, last_name, photo] = Object.values(KEYS).map((key) => deviceStore.read(key) ?? '');
  return { id: id!, first_name: first_name!, last_name: last_name!, photo: photo!, portrait: photo! };
}

export function keepVkPlayer(player: Person): void {
  for (const [part, key] of Object.entries(KEYS)) deviceStore.write(key, player[part as keyof typeof KEYS]);
  deviceStore.write(SIGNED_IN, 'true');
}

/** Empties the keys. An empty one counts as missing. */
export function forgetVkPlayer(): void {
  for (const key of [SIGNED_IN, ...Object.values(KEYS)]) deviceStore.write(key, '');
}
