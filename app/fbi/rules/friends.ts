// The race along the pins: ten made-up friends, who get on by chance whenever the player does, and those whom a social
// network brings.
import type { Random } from '../../kit/rules/chance.ts';

export interface Friend {
  type: 'fake' | 'real';
  name: string;
  lastName: string;
  /** The small portrait on the map and the large one in the panel: a frame's name, of a real friend the address. */
  imgSmall: string;
  imgBig: string;
  /** The level that he has reached, as a text. */
  level: string;
  /** Of a real friend: how the network knows him. */
  socId?: string;
}

const PORTRAITS = ['0', '1', '2', '3', '0', '1', '4', '5', '4', '5'];
const NAMES = ['Liam', 'Jacob', 'William', 'David', 'Ethan', 'James', 'Emma', 'Olivia', 'Ava', 'Mia'];

/** The first one is far ahead of everybody. */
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
