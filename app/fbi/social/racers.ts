// Brings friends from OK and VK into the race, and the player's progress from our score server.
import { attempt } from '../../kit/outside/attempt.ts';
import type { Network } from '../../kit/outside/social/network.ts';
import { meetPlayers, welcome } from '../../kit/outside/social/players.ts';
import { FriendsData, type SocialFeatures } from '../friends.ts';
import { isVk } from '../rules/platform.ts';
import { system } from '../services/system.ts';
import { UserData } from '../user-data.ts';
import { INVITATION, news, REQUEST } from './messages.ts';
import { racerOf } from './racer.ts';
import { openScoreServer } from './score-server.ts';

export async function bringRacers(network: Network): Promise<void> {
  const home = isVk(system.platform) ? 'vk' : 'ok';
  const server = openScoreServer(home, network.launch);
  const social = socialFeaturesOf(network, news[home]);
  FriendsData.social = social;
  await welcome(
    meetPlayers(network, () => server),
    ({ me, record, bestFriends }) => {
      UserData.switchPlayer(me.id);
      const { lvl: level, gold: coins, score } = record;
      // A device that is ahead of the server keeps its progress: it was won while the server didn't answer.
      if (Number(level) >= UserData.game.level) UserData.take({ game: { level, coins, score } });
      social.putUser = () =>
        attempt(() => server.putUser({ ...UserData.progress(), score: UserData.game.score }));
      social.face = me.photo;
      if (home === 'ok') tellCounter(me.id);
      // A friend whom the network doesn't know has no name to show, and is left out.
      FriendsData.real = bestFriends.flatMap(({ person, lvl }) =>
        person && person.id !== me.id ? [racerOf(person, lvl)] : [],
      );
    },
  );
}

/** Tells the visit counter that OK's page may bring, `gtag`, who the player is. */
function tellCounter(user_id: string): void {
  const { gtag } = globalThis as { gtag?: (order: 'set', who: { user_id: string }) => void };
  attempt(() => gtag?.('set', { user_id }));
}

const socialFeaturesOf = (network: Network, post: (typeof news)['ok']): SocialFeatures => ({
  face: '',
  friends: async () => FriendsData.real,
  invite: () => network.invite(INVITATION),
  async request(friends) {
    const ids = friends.flatMap(({ socId }) => socId ?? []);
    if (ids.length > 0) await network.tell(ids, REQUEST);
    else if (isVk(system.platform)) attempt(() => network.post(post()));
  },
  tellAboutGame: () => network.post(post()),
  /** Does nothing until the server's record was read, so that an unread one isn't written over. */
  putUser() {},
});
