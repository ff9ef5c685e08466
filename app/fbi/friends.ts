// The friends on the map: made-up ones under their names in the player's language, and real ones where the page is
// played in a social network.
import type { AnalyticsParameters } from '../kit/outside/analytics/analytics.ts';
import { settings } from '../kit/outside/settings.ts';
import type { Shell } from '../kit/outside/shell/shell.ts';
import { type Friend, moveFriends, newFriends } from './rules/friends.ts';
import * as save from './save.ts';
import { Lang } from './texts/texts.ts';

/** What a social network does for this game. */
export interface Company {
  /** Address of the player's own picture. */
  face: string;
  /** As they stand now. */
  friends(): Promise<Friend[]>;
  invite(): Promise<void>;
  /** Tells friends that they were overtaken; broken when the player thinks better of it. */
  request(friends: readonly Friend[]): Promise<void>;
  tellAboutGame(): Promise<void>;
  /** Keeps the player's progress. */
  putUser(): void;
  /** The first lesson is over. */
  welcome?(): void;
  report?(event: string, parameters?: AnalyticsParameters): void;
}

export const FriendsData = {
  /** There only in a network. */
  company: null as Company | null,
  fakes: newFriends(),
  real: [] as Friend[],

  get fr(): Friend[] {
    return [...FriendsData.fakes, ...FriendsData.real];
  },

  setFakeNames(): void {
    FriendsData.fakes = save.fr.load();
    FriendsData.fakes.forEach((friend, i) => {
      friend.name = Lang.str.frNames[i] ?? friend.name;
    });
    save.fr.keep(FriendsData.fakes);
  },

  /** The map shows them when it is next opened. */
  async updateFriends(): Promise<void> {
    if (FriendsData.company) FriendsData.real = await FriendsData.company.friends();
  },

  moveFakeFriends(): void {
    moveFriends(FriendsData.fakes, Math.random);
    save.fr.keep(FriendsData.fakes);
  },

  /** Kept when they have heard it; without a network nobody has to. */
  async tellToFriends(friends: readonly Friend[]): Promise<void> {
    await FriendsData.company?.request(friends);
  },

  async tellAboutGame(shell: Shell): Promise<void> {
    await (FriendsData.company?.tellAboutGame() ?? FriendsData.inviteFriends(shell));
  },

  /** Not every browser can share. */
  canInvite: (shell: Shell): boolean => FriendsData.company !== null || shell.canShare,

  /** Through the network, or the phone's own share sheet where it has one. */
  async inviteFriends(shell: Shell): Promise<void> {
    if (FriendsData.company) return FriendsData.company.invite();
    const server = settings.tracking.brainTeaser;
    const picture = server && `${server}/api/share_img/${Lang.code}.png`;
    if (shell.canShare) shell.share({ text: Lang.str.shMsg, link: settings.links.share, picture });
  },
};
