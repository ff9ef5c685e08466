// Signs players in with VK, in the phone app. The cat rescue then knows them, too.
import { attempt } from '../../kit/outside/attempt.ts';
import { signInToVk, type VkPhone } from '../../kit/outside/social/vk-phone.ts';
import { forgetVkPlayer, keepVkPlayer, knownVkPlayer } from '../../kit/page/vk-player.ts';
import type { GameData } from '../save.ts';
import { bringPlayers } from './enter.ts';

const DUEL_NEWS = { won: 'Я победил себя со счетом', lost: 'Тебе повезло! Ты победил меня со счетом' };

/** Signs the player in. Rejects if the player cancels, or if VK can't be reached. */
export async function signIn(gameData: GameData): Promise<VkPhone> {
  const network = await signInToVk(knownVkPlayer());
  const me = await network.me();
  keepVkPlayer(me);
  await bringPlayers(gameData, network, { id: me.id, platform: 'vk', session_key: '', auth_sig: '' });
  gameData.saveData();
  gameData.tellFriend = ({ id }, hasWon, counts) =>
    attempt(() => network.invite(`${DUEL_NEWS[hasWon ? 'won' : 'lost']} ${counts}`, id));
  return network;
}

export async function signOut(gameData: GameData, network: VkPhone): Promise<void> {
  await network.signOut();
  forgetVkPlayer();
  Object.assign(gameData, {
    keeper: null,
    userData: null,
    inviteFriendsData: [],
    tellFriend: null,
    share: null,
    invite: null,
  });
}
