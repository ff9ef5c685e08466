// What a social network or games portal offers the farm. In the app there is neither, and `noSocialFeatures`
// does nothing.
import type { Contest } from './contest.ts';

/** A friend of the player who plays the farm, too. */
export interface Neighbour {
  /** The friend's id in the network. */
  id: string;
  /** Address of the friend's picture. */
  avatar: string;
}

export interface SocialFeatures {
  /** The player's first name; empty where the network doesn't tell. */
  readonly firstName: string;
  readonly friends: readonly Neighbour[];
  /** True if the network sends invitations itself; otherwise the phone's share sheet does. */
  readonly invites: boolean;
  /** True if invitations are forbidden: the farm then doesn't speak of them. */
  readonly forbidsInvites: boolean;
  readonly hasLeaderboard: boolean;
  readonly sharesLevels: boolean;
  readonly sharesHarvests: boolean;
  /** True if the farm girl may ask the player for permission to send messages. */
  readonly sendsMessages: boolean;
  /** True if a gift is paid only once a friend was told of it. */
  readonly tellsOfGifts: boolean;
  /** True if ads come whenever a panel closes, and at no other time. */
  readonly breaksAtPanels: boolean;
  readonly contest: Contest | null;

  launchFullscreen(): void;
  suggestDesktopIcon(): void;
  addToFavorites(): void;
  happyTime(much: number): void;
  showLeaderBoardBox(points: number): void;
  showInvite(): void;
  /** Resolves to the ids of the friends who were told. With an empty id the player chooses the friend. */
  showNotification(friend: string): Promise<readonly string[]>;
  /** Resolves when the player agrees. */
  openMessagesPermission(): Promise<void>;
  sharePost(news: News): void;
}

export type News =
  | { kind: 'level'; level: number; total: string }
  /** `seeds`: a short text such as "1.33k". */
  | { kind: 'market'; seeds: string };

export const noSocialFeatures: SocialFeatures = {
  firstName: '',
  friends: [],
  invites: false,
  forbidsInvites: false,
  hasLeaderboard: false,
  sharesLevels: false,
  sharesHarvests: false,
  sendsMessages: false,
  tellsOfGifts: false,
  breaksAtPanels: false,
  contest: null,
  launchFullscreen() {},
  suggestDesktopIcon() {},
  addToFavorites() {},
  happyTime() {},
  showLeaderBoardBox() {},
  showInvite() {},
  showNotification: async () => [],
  openMessagesPermission: async () => {},
  sharePost() {},
};
