// The social network or games portal that a page is played in: who the player and their friends are, and what
// the network does for its games. Calls for what it doesn't offer have no effect.
import type { PageArguments } from '../../rules/page-arguments.ts';
import type { Ads } from '../ads/ads.ts';

/** A member of the network. */
export interface Person {
  id: string;
  first_name: string;
  last_name: string;
  /** Address of a small picture. */
  photo: string;
  /** Address of a large picture. */
  portrait: string;
}

export interface People {
  me(): Promise<Person>;
  /** Ids of the friends who play this game too. */
  playingFriends(): Promise<string[]>;
  /** Returns people by their ids, without those that the network doesn't know. */
  people(ids: readonly string[]): Promise<Person[]>;
  /** Returns at most so many friends; ten by default. */
  friendsToInvite(most?: number): Promise<Person[]>;
}

/** Something that the player posts for friends. */
export interface Post {
  text: string;
  /** In the form that the network takes: an address, the name of a picture that it keeps, or a data URL. */
  picture: string;
  /** The words on the post's button. */
  title?: string;
  /** A mark by which the network counts the players who come through this post. */
  mark?: string;
}

export interface Network extends People {
  /** Arguments that the network opened the page with. */
  readonly launch: PageArguments;
  /** Null if the network has no ads: the page then shows the phone's own. */
  readonly ads: Ads | null;
  /** Height that the network's banner covers at the foot of the window, in window pixels. */
  readonly bannerHeight: number;

  /**
   * Opens the network's dialog to invite friends, or only `friend`. Resolves when the dialog is
   * closed, as far as the network reports that.
   */
  invite(text: string, friend?: string): Promise<void>;
  /** Sends friends a message. Resolves with the ids of those who got it, rejects when the player cancels. */
  tell(friends: readonly string[], text: string): Promise<string[]>;
  post(post: Post): Promise<void>;
  /** Asks the player's permission to send them messages. Resolves when they give it. */
  allowMessages(): Promise<void>;

  /** Returns what the network keeps for the player, as it was given to `keep`. */
  load(): Promise<unknown>;
  keep(data: unknown): void;

  /** Listens for the network covering the game with something of its own. */
  onPause(listener: () => void): void;
  /** Tells the network how much of the game has loaded, in percent. */
  loading(percent: number): void;
  /** Tells the network that the game can be played. */
  begin(): Promise<void>;
  goFullscreen(): void;
  suggestShortcut(): void;
  addToFavourites(): void;
  showLeaderboard(score: number): void;
  vibrate(kind: 'light' | 'medium' | 'heavy'): void;
  /** Tells the network that the player has something to be glad about. */
  celebrate(): void;
}

const NOBODY: Person = { id: '', first_name: '', last_name: '', photo: '', portrait: '' };

/** No network: the page is played on its own. */
export const noNetwork: Network = {
  launch: {},
  ads: null,
  bannerHeight: 0,
  me: async () => NOBODY,
  playingFriends: async () => [],
  people: async () => [],
  friendsToInvite: async () => [],
  async invite() {},
  tell: async (friends) => [...friends],
  async post() {},
  allowMessages: () => Promise.reject(new Error('Nobody sends messages here')),
  load: async () => null,
  keep() {},
  onPause() {},
  loading() {},
  async begin() {},
  goFullscreen() {},
  suggestShortcut() {},
  addToFavourites() {},
  showLeaderboard() {},
  vibrate() {},
  celebrate() {},
};
