// The player's friends on VK: who plays, too, brings him coins at the statue and stands beside him in the ratings.
import { askServer } from '../kit/outside/score-server.ts';
import { settings } from '../kit/outside/settings.ts';
import type { Network, Person } from '../kit/outside/social/network.ts';
import { meet, welcome } from '../kit/outside/social/players.ts';
import { openVk } from '../kit/outside/social/vk.ts';
import { signInToVk } from '../kit/outside/social/vk-phone.ts';
import { deviceStore } from '../kit/page/store.ts';
import { nameOf } from '../kit/screen/people.ts';
import type { ScoreLine } from './device.ts';
import { type Company, session } from './session.ts';

export async function enterVk(): Promise<Network> {
  const network =
    settings.platforms.catRescue === 'VK' ? await openVk({ version: '5.120' }) : await signInToVk(known());
  await welcome(companyOf(network), (company) => {
    session.company = company;
  });
  return network;
}

/** As the level quiz has kept him. */
function known(): Person {
  const kept = (key: string) => deviceStore.read(key) ?? '';
  const photo = kept('vkPhoto');
  const [first_name, last_name] = [kept('vkFirst_name'), kept('vkLast_name')];
  return { id: kept('vkId'), first_name, last_name, photo, portrait: photo };
}

async function companyOf(network: Network): Promise<Company> {
  const friends = await network.playingFriends();
  const toInvite = await network.friendsToInvite().catch(() => []);
  const { photo } = await network.me();
  const best = await bestOf(network, friends).catch(() => []);
  return { friends: friends.length, toInvite, photo, best };
}

async function bestOf(network: Network, friends: readonly string[]): Promise<ScoreLine[]> {
  const { server } = settings.scores.catRescue;
  const query = { method: 'getHighFriendsScores', friends_list: friends.join(',') };
  const lines = await askServer<{ user_id: string; score: number }[]>(server, query);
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
