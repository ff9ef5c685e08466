// The friends on the map, under their names in the player's language.

import { settings } from '../kit/outside/settings.ts';
import type { Shell } from '../kit/outside/shell/shell.ts';
import { moveFriends, newFriends } from './rules/friends.ts';
import * as save from './save.ts';
import { Lang } from './texts/texts.ts';

export const FriendsData = {
  fr: newFriends(),

  setFakeNames(): void {
    FriendsData.fr = save.fr.load();
    FriendsData.fr.forEach((friend, i) => {
      friend.name = Lang.str.frNames[i] ?? friend.name;
    });
    save.fr.keep(FriendsData.fr);
  },

  moveFakeFriends(): void {
    moveFriends(FriendsData.fr, Math.random);
    save.fr.keep(FriendsData.fr);
  },

  /** Through the phone's own share sheet, where it has one. */
  inviteFriends(shell: Shell): void {
    const server = settings.tracking.brainTeaser;
    const picture = server && `${server}/api/share_img/${Lang.code}.png`;
    if (shell.canShare) shell.share({ text: Lang.str.shMsg, link: settings.links.share, picture });
  },
};
