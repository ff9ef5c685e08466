// Opens the game in VK, with the player's save and friends: those who also play bring coins at the statue, and
// stand in the ratings.
import { attempt } from '../kit/outside/attempt.ts';
import { askServer, type Query } from '../kit/outside/score-server.ts';
import { settings } from '../kit/outside/settings.ts';
import type { Network, Person } from '../kit/outside/social/network.ts';
import { meet, welcome } from '../kit/outside/social/players.ts';
import { openVk } from '../kit/outside/social/vk.ts';
import { signInToVk } from '../kit/outside/social/vk-phone.ts';
import { keepVkPlayer, knownVkPlayer } from '../kit/page/vk-player.ts';
import { oneOf } from '../kit/rules/chance.ts';
import { nameOf } from '../kit/screen/people.ts';
import type { ScoreLine } from './leaderboard.ts';
import { openServerSave, shareSave } from './server-save.ts';
import { type SocialFeatures, session } from './session.ts';

/** Connects to VK. In the phone app, new players sign in first; the promise is rejected if they cancel. */
export async function enterVk(): Promise<Network> {
  const isOnVk = settings.platforms.catRescue === 'VK';
  const network = isOnVk ? await openVk({ version: '5.120' }) : await signInToVk(knownVkPlayer());
  await Promise.all([
    isOnVk
      ? welcome(openServerSave(network.launch), (data) => {
          session.data = data;
        })
      : welcome(shareSaveOf(await network.me()), session.catchUp),
    welcome(socialFeaturesOf(network), (social) => {
      session.social = social;
    }),
  ]);
  return network;
}

/** Shares the save of a player who has signed in with our server: now, and after each round. */
function shareSaveOf(player: Person): Promise<void> {
  keepVkPlayer(player);
  session.data = session.data.switchPlayer(player.id);
  session.share = async () => {
    session.copy = await shareSave(player.id, session.data);
  };
  return session.share();
}

async function socialFeaturesOf(network: Network): Promise<SocialFeatures> {
  const friends = await network.playingFriends();
  const toInvite = await network.friendsToInvite().catch(() => []);
  const { photo } = await network.me();
  const best = {
    friends: await bestOf(network, { method: 'getHighFriendsScores', friends_list: friends.join(',') }),
    world: await bestOf(network, { method: 'getHighScores' }),
  };
  return {
    friends: friends.length,
    photo,
    best,
    invite(text) {
      const friend = toInvite.length ? oneOf(Math.random, toInvite) : undefined;
      attempt(() => network.invite(text, friend?.id));
    },
  };
}

/** Fetches a list of the best players; it is empty when the server doesn't answer. */
async function bestOf(network: Network, query: Query): Promise<ScoreLine[]> {
  const { server } = settings.scores.catRescue;
  const lines = await askServer<{ user_id: string; score: number }[]>(server, query).catch(() => []);
  const known = await meet(
    network,
    lines.map(({ user_id, score }) => ({ soc_id: String(user_id), score })),
  );
  return known.map(({ person, score }) => ({
    name: person ? nameOf(person) : '',
    photo: person?.photo ?? '',
    money: Number(score),
  }));
}
