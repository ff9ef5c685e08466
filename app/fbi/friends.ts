// The friends on the map: made-up ones, named in the player's language, and real ones in a social network.
import type { AnalyticsParameters } from '../kit/outside/analytics/analytics.ts';
import { settings } from '../kit/outside/settings.ts';
import type { Shell } from '../kit/outside/shell/shell.ts';
import { type Friend, moveFriends, newFriends } from './rules/friends.ts';
import * as save from './save.ts';
import { Lang } from './texts/texts.ts';

/** What a social network does for this game. */
export interface SocialFeatures {
  /** Address of the player's own picture. */
  face: string;
  /** Fetches the friends with the levels that they have reached. */
  friends(): Promise<Friend[]>;
  invite(): Promise<void>;
  /** Tells friends that they were overtaken; rejects when the player cancels the network's dialog. */
  request(friends: readonly Friend[]): Promise<void>;
  tellAboutGame(): Promise<void>;
  /** Saves the player's progress in the network or on its score server. */
  putUser(): void;
  /** Called when the player has finished the lesson. */
  welcome?(): void;
  report?(event: string, parameters?: AnalyticsParameters): void;
}

/** VK's bridge: a page may have it without being made for VK. */
const vkBridge = () => (globalThis as { vkBridge?: { send(method: string): Promise<unknown> } }).vkBridge;

export const FriendsData = {
  /** Null outside a social network. */
  social: null as SocialFeatures | null,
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

  /** Fetches the real friends. The map shows them the next time it opens. */
  async updateFriends(): Promise<void> {
    if (FriendsData.social) FriendsData.real = await FriendsData.social.friends();
  },

  moveFakeFriends(): void {
    moveFriends(FriendsData.fakes, Math.random);
    save.fr.keep(FriendsData.fakes);
  },

  /** Tells friends that they were overtaken. Outside a network it resolves at once. */
  async tellToFriends(friends: readonly Friend[]): Promise<void> {
    await FriendsData.social?.request(friends);
  },

  async tellAboutGame(shell: Shell): Promise<void> {
    await (FriendsData.social?.tellAboutGame() ?? FriendsData.inviteFriends(shell));
  },

  /** Whether `inviteFriends` can do anything: not every browser can share. */
  canInvite: (shell: Shell): boolean => Boolean(FriendsData.social ?? vkBridge()) || shell.canShare,

  /** Opens the network's invitation; outside a network VK's through its bridge, else the device's share sheet. */
  async inviteFriends(shell: Shell): Promise<void> {
    if (FriendsData.social) return FriendsData.social.invite();
    const bridge = vkBridge();
    if (bridge) {
      await bridge.send('VKWebAppShowInviteBox');
      return;
    }
    const server = settings.tracking.brainTeaser;
    const picture = server && `${server}/api/share_img/${Lang.code}.png`;
    if (shell.canShare) shell.share({ text: Lang.str.shMsg, link: settings.links.share, picture });
  },
};
