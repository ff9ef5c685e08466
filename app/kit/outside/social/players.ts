// Meets the other players: friends and the best, as the network and our score server know them.
import { withTimeout } from '../timeout.ts';
import type { Network, Person } from './network.ts';

/** A line of the score server's lists. */
export interface Standing {
  /** The player's id in the network. */
  soc_id: string;
}

export interface ScoreServer<PlayerRecord, Line extends Standing = Standing> {
  login(): Promise<PlayerRecord>;
  getHighScores(): Promise<Line[]>;
  /** `friends_list` holds the friends' ids, joined by commas. */
  getHighFriendsScores(friends_list: string): Promise<Line[]>;
}

/** A line with its person, if the network knows them. */
export type Known<Line> = Line & { person?: Person };

export interface Players<PlayerRecord, Line extends Standing = Standing> {
  me: Person;
  /** What the server has kept for the player. */
  record: PlayerRecord;
  best: Known<Line>[];
  bestFriends: Known<Line>[];
  friendsToInvite: Person[];
}

/**
 * Asks the network and the score server for the player's record, and for the other players. Lists that don't
 * come are empty. Without the record this fails, and the player goes on with the one on the device.
 */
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

/** Returns the campaign that sent the player, from the arguments that OK passes on. */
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

/** Longest wait for the player's data from elsewhere, in milliseconds. Then the page opens without it. */
const TIMEOUT = 8000;

/** Hands `guest` to `take` if it comes in time. Later it would replace what has been played meanwhile. */
export async function welcome<Guest>(guest: Promise<Guest>, take: (guest: Guest) => void): Promise<void> {
  try {
    take(await withTimeout('The other players', guest, TIMEOUT));
  } catch (reason) {
    console.info('Not available here:', reason);
  }
}
