// The level quiz inside VK and OK, with the player's progress and friends from there.
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { Network } from '../../kit/outside/social/network.ts';
import { openOkWeb } from '../../kit/outside/social/ok-web.ts';
import { meetPlayers, welcome } from '../../kit/outside/social/players.ts';
import { openVk } from '../../kit/outside/social/vk.ts';
import { communityPicture } from '../../kit/outside/social/vk-people.ts';
import type { GameData } from '../save.ts';
import { type Identity, openScoreServer } from './score-server.ts';

export async function enterVk(gameData: GameData): Promise<Network> {
  const network = await openVk({ version: '5.63' });
  const { viewer_id: id = '', auth_key: session_key = '' } = network.launch;
  await bringPlayers(gameData, network, { id, platform: 'vk', session_key, auth_sig: '' });
  return network;
}

export async function enterOk(gameData: GameData): Promise<Network> {
  const network = await openOkWeb({ choosesNobody: true });
  const { logged_user_id: id = '', session_key = '', auth_sig = '' } = network.launch;
  await bringPlayers(gameData, network, { id, platform: 'ok', session_key, auth_sig });
  return network;
}

/** The button under a post on OK, and the mark by which OK counts the players who come through it. */
const OK_BUTTON = { title: 'Давайте играть вместе!', mark: 'share1' };

/** Loads progress and friends. If the server doesn't answer, the record on the device counts. */
export async function bringPlayers(gameData: GameData, network: Network, player: Identity): Promise<void> {
  gameData.switchPlayer(player.id);
  const server = openScoreServer(player);
  const picture = player.platform === 'ok' ? settings.ok.picture : communityPicture();
  gameData.share = (text) => attempt(() => network.post({ text, picture, ...OK_BUTTON }));
  gameData.invite = (text, friend) => attempt(() => network.invite(text, friend));
  await welcome(
    meetPlayers(network, () => server),
    ({ me, record, best, bestFriends, friendsToInvite }) => {
      const { round: level, scores, energy, day_bonus } = record;
      gameData.take({ level, scores, energy });
      Object.assign(gameData, {
        keeper: server,
        userData: me,
        dayBonus: Number(day_bonus),
        highScoresUsers: best,
        highFriendsScoresUsers: bestFriends,
        inviteFriendsData: friendsToInvite,
      });
    },
  );
}
