// Players of the phone app who sign in with VK. Who has done so is known again, and the cat rescue knows him, too.
import { attempt } from '../../kit/outside/attempt.ts';
import type { Person } from '../../kit/outside/social/network.ts';
import { signInToVk, type VkPhone } from '../../kit/outside/social/vk-phone.ts';
import { deviceStore } from '../../kit/page/store.ts';
import type { GameData } from '../save.ts';
import { bringPlayers } from './enter.ts';

/** The keys of a signed-in player, by what each holds. */
const KEYS = { id: 'vkId', first_name: 'vkFirst_name', last_name: 'vkLast_name', photo: 'vkPhoto' } as const;
const SIGNED_IN = 'vkSignIn';
const DUEL_NEWS = { won: 'Я победил себя со счетом', lost: 'Тебе повезло! Ты победил меня со счетом' };

export const isSignedIn = (): boolean => deviceStore.read(SIGNED_IN) === 'true';

/** Broken when the player thinks better of it, or VK can't be reached. */
export async function signIn(gameData: GameData): Promise<VkPhone> {
  const network = await signInToVk(isSignedIn() ? kept() : undefined);
  const me = await network.me();
  for (const [part, key] of Object.entries(KEYS)) deviceStore.write(key, me[part as keyof typeof KEYS]);
  deviceStore.write(SIGNED_IN, 'true');
  await bringPlayers(gameData, network, { id: me.id, platform: 'vk', session_key: '', auth_sig: '' });
  gameData.tellFriend = ({ id }, hasWon, counts) =>
    attempt(() => network.invite(`${DUEL_NEWS[hasWon ? 'won' : 'lost']} ${counts}`, id));
  return network;
}

/** An empty key is none. */
export async function signOut(gameData: GameData, network: VkPhone): Promise<void> {
  await network.signOut();
  for (const key of [SIGNED_IN, ...Object.values(KEYS)]) deviceStore.write(key, '');
  Object.assign(gameData, { keeper: null, userData: null, inviteFriendsData: [], tellFriend: null });
}

function kept(): Person {
  const [id, first_name, last_name, photo] = Object.values(KEYS).map((key) => deviceStore.read(key) ?? '');
  return { id: id!, first_name: first_name!, last_name: last_name!, photo: photo!, portrait: photo! };
}
