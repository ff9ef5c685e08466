// Whom the farm is played among: a social network or a games portal. In the app there is none, and nothing happens.
import type { Contest } from './contest.ts';

/** A friend who plays, too. */
export interface Neighbour {
  /** As the network knows him. */
  id: string;
  /** Address of his picture. */
  avatar: string;
}

export interface Company {
  /** The player's own; empty where nobody tells. */
  readonly firstName: string;
  readonly friends: readonly Neighbour[];
  /** What there is to be seen of it on the farm. */
  readonly invites: boolean;
  /** Nobody may be invited at all. */
  readonly forbidsInvites: boolean;
  readonly hasLeaderboard: boolean;
  readonly sharesLevels: boolean;
  readonly sharesHarvests: boolean;
  /** The farm girl may ask the player's leave for messages. */
  readonly sendsMessages: boolean;
  /** A gift is paid once somebody has heard of it. */
  readonly tellsOfGifts: boolean;
  /** Ads come whenever a panel closes, and at no other time. */
  readonly breaksAtPanels: boolean;
  readonly contest: Contest | null;

  launchFullscreen(): void;
  suggestDesktopIcon(): void;
  addToFavorites(): void;
  happyTime(much: number): void;
  showLeaderBoardBox(points: number): void;
  showInvite(): void;
  /** Kept with the ids of those who heard of it; an empty id is whoever the player chooses. */
  showNotification(friend: string): Promise<readonly string[]>;
  /** Kept when the player agrees. */
  openMessagesPermission(): Promise<void>;
  sharePost(news: News): void;
}

export type News =
  | { kind: 'level'; level: number; total: string }
  /** The harvest's seeds. */
  | { kind: 'market'; seeds: string };

export const ALONE: Company = {
  ...{ firstName: '', friends: [], invites: false, forbidsInvites: false, hasLeaderboard: false },
  ...{ sharesLevels: false, sharesHarvests: false, sendsMessages: false },
  ...{ tellsOfGifts: false, breaksAtPanels: false, contest: null },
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
