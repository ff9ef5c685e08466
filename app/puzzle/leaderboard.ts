// Fetches the lists of other players: the player's friends, and the best of all.
import type { Network } from '../kit/outside/social/network.ts';
import { type Known, meet, type Standing } from '../kit/outside/social/players.ts';
import { askGame } from './game-server.ts';

/** Somebody on these lists. A person without a `level` doesn't play yet, and can be invited. */
export type ListedPlayer = Known<Standing & { level?: number }>;

interface Line {
  user_id: string | number;
  level: string | number;
}

const MOST_INVITED = 100;

const withNames = (network: Network, lines: readonly Line[]): Promise<ListedPlayer[]> =>
  meet(
    network,
    lines.map(({ user_id, level }) => ({ soc_id: String(user_id), level: Number(level) })),
  );

/** The player and the friends who play, then friends who can be invited. */
export async function friendsOf(network: Network): Promise<ListedPlayer[]> {
  const friendsList = [...(await network.playingFriends()), network.launch.viewer_id].filter(Boolean);
  const records = await askGame<Line[]>('php/dataFriends', {
    friendsArray: friendsList.join(','),
    event: 'getData',
  });
  const players = await withNames(network, records);
  const known = players.map(({ soc_id }) => soc_id);
  const others = (await network.friendsToInvite(MOST_INVITED)).filter(({ id }) => !known.includes(id));
  return [...players, ...others.map((person) => ({ soc_id: person.id, person }))];
}

/** The best players, in the server's order. */
export const bestOf = async (network: Network, time_first: number): Promise<ListedPlayer[]> =>
  withNames(network, await askGame<Line[]>('php/dataTop100', { event: 'getData', time_first }));
