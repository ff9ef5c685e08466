// The social network or games portal that a page is played in: who the player is, who his friends are, and what it
// does for its games. What one of them doesn't offer does nothing there.
import type { PageArguments } from '../../rules/page-arguments.ts';
import type { Ads } from '../ads/ads.ts';

/** Somebody in the network. */
export interface Person {
  id: string;
  first_name: string;
  last_name: string;
  /** Addresses of a small and of a large picture. */
  photo: string;
  portrait: string;
}

export interface People {
  me(): Promise<Person>;
  /** Ids of the friends who play this game, too. */
  playingFriends(): Promise<string[]>;
  /** Whoever the network doesn't know is left out. */
  people(ids: readonly string[]): Promise<Person[]>;
  /** So many at most; ten unless told. */
  friendsToInvite(most?: number): Promise<Person[]>;
}

/** What a player posts for his friends. */
export interface Post {
  text: string;
  /** As the network takes it: an address, the name of a picture that it keeps, or the picture itself as a data URL. */
  picture: string;
  /** What the button under it says. */
  title?: string;
  /** Counts who came by it. */
  mark?: string;
}

export interface Network extends People {
  /** What it opened the page with. */
  readonly launch: PageArguments;
  /** None: the phone's own ads are shown. */
  readonly ads: Ads | null;
  /** What its own banner covers at the foot of the window, in window pixels. */
  readonly bannerHeight: number;

  /** Opens its dialog to invite friends, or this one; kept once that is closed, as far as the network tells. */
  invite(text: string, friend?: string): Promise<void>;
  /** Sends friends a message. Kept with the ids of those who got it; broken when the player thinks better of it. */
  tell(friends: readonly string[], text: string): Promise<string[]>;
  post(post: Post): Promise<void>;
  /** Asks the player's leave for messages; kept when he gives it. */
  allowMessages(): Promise<void>;

  /** What it keeps for the player, as it was given. */
  load(): Promise<unknown>;
  keep(data: unknown): void;

  /** The network covers the game with something of its own. */
  onPause(listener: () => void): void;
  /** How many of a hundred parts of the game are here. */
  loading(percent: number): void;
  /** The game can be played. */
  begin(): Promise<void>;
  goFullscreen(): void;
  suggestShortcut(): void;
  addToFavourites(): void;
  showLeaderboard(score: number): void;
  vibrate(kind: 'light' | 'medium' | 'heavy'): void;
  /** Something to be glad about. */
  celebrate(): void;
}

const NOBODY: Person = { id: '', first_name: '', last_name: '', photo: '', portrait: '' };

/** No network: the page is played on its own. */
export const nowhere: Network = {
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
