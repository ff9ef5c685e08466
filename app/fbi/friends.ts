// The friends on the map, under their names in the player's language.

import { settings } from '../kit/outside/settings.ts';
import type { Invitation } from '../kit/outside/shell/shell.ts';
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

  /** What the phone's own share sheet sends to a friend. */
  invitation: (): Invitation => ({ text: Lang.str.shMsg, link: settings.links.share }),
};
