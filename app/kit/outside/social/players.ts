// Who else plays: friends and the best, as the network and the makers' score server know them.
import { inTime } from '../replies.ts';
import type { Network, Person } from './network.ts';

/** A line of the score server's lists. */
export interface Standing {
  /** The player's id in the network. */
  soc_id: string;
}

export interface ScoreServer<PlayerRecord, Line extends Standing = Standing> {
  login(): Promise<PlayerRecord>;
  getHighScores(): Promise<Line[]>;
  /** Of friends, by their ids, joined by commas. */
  getHighFriendsScores(friends_list: string): Promise<Line[]>;
}

/** With the person, where the network knows him. */
export type Known<Line> = Line & { person?: Person };

export interface Players<PlayerRecord, Line extends Standing = Standing> {
  me: Person;
  /** What the server has kept for him. */
  record: PlayerRecord;
  best: Known<Line>[];
  bestFriends: Known<Line>[];
  friendsToInvite: Person[];
}

/** Friends and lists are welcome, but only a record that can't be had leaves the player with his device's. */
export async function meetPlayers<PlayerRecord, Line extends Standing>(
  network: Network,
  serverOf: (me: Person) => ScoreServer<PlayerRecord, Line>,
): Promise<Players<PlayerRecord, Line>> {
  const me = await network.me();
  const server = serverOf(me);
  const friends = await orNobody(network.playingFriends());
  const record = await server.login();
  const best = await orNobody(server.getHighScores());
  const bestFriends = await orNobody(server.getHighFriendsScores(friends.join(',')));
  return {
    me,
    record,
    best: await meet(network, best),
    bestFriends: await meet(network, bestFriends),
    friendsToInvite: await orNobody(network.friendsToInvite()),
  };
}

/** Which campaign sent the player, as OK passes it on. */
export const refplaceOf = (customArgs = ''): string =>
  customArgs.includes('adsref') ? (customArgs.split('=')[1] ?? '') : 'organic';

const orNobody = <Somebody>(list: Promise<Somebody[]>): Promise<Somebody[]> => list.catch(() => []);

export async function meet<Line extends Standing>(
  network: Network,
  lines: readonly Line[],
): Promise<Known<Line>[]> {
  const people = await orNobody(network.people(lines.map(({ soc_id }) => soc_id)));
  return lines.map((line) => ({ ...line, person: people.find(({ id }) => id === String(line.soc_id)) }));
}

/** What the player has elsewhere, in milliseconds: the page opens without what takes longer. */
const PATIENCE = 8000;

/** Hands over what comes in time; later it would take the place of what has been played meanwhile. */
export async function welcome<Guest>(guest: Promise<Guest>, take: (guest: Guest) => void): Promise<void> {
  try {
    take(await inTime('The other players', guest, PATIENCE));
  } catch (reason) {
    console.info('Not available here:', reason);
  }
}
