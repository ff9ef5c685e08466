// The friends in the race along the map: ten made-up ones, who move on by chance when the player does, and
// real ones from a social network.
import type { Random } from '../../kit/rules/chance.ts';

export interface Friend {
  type: 'fake' | 'real';
  name: string;
  lastName: string;
  /** Portraits for the map (small) and the panel (large): frame names, or addresses for a real friend. */
  imgSmall: string;
  imgBig: string;
  /** The level that the friend has reached, as a text. */
  level: string;
  /** A real friend's id in the network. */
  socId?: string;
}

const PORTRAITS = ['0', '1', '2', '3', '0', '1', '4', '5', '4', '5'];
const NAMES = ['Liam', 'Jacob', 'William', 'David', 'Ethan', 'James', 'Emma', 'Olivia', 'Ava', 'Mia'];

/** The made-up friends of a new player. The first one is far ahead of all others. */
export const newFriends = (): Friend[] =>
  PORTRAITS.map((portrait, i) => ({
    type: 'fake',
    name: NAMES[i]!,
    lastName: '',
    imgSmall: portrait,
    imgBig: portrait,
    level: i === 0 ? '140' : '40',
  }));

export function moveFriends(friends: Friend[], random: Random): void {
  for (const friend of friends) if (random() < 0.5) friend.level = String(Number(friend.level) + 1);
}

export const friendsAt = (friends: readonly Friend[], level: number): Friend[] =>
  friends.filter((friend) => Number(friend.level) === level);
