// The list of friends to invite, if a social network knows any.
import type { Person } from '../../kit/outside/social/network.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { nameOf, portrait } from '../../kit/screen/people.ts';
import { ScrollList } from '../../kit/screen/ScrollList.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';
import { letters } from './lettering.ts';

const ROW = 100;
const WINDOW = { x: 20, y: 120, width: 320, height: 450 };

export class FriendsFrame extends Frame {
  constructor(
    panel: Panel,
    texts: Lang,
    friends: readonly Person[],
    acts: { invite: (id: string, message: string) => void; back: () => void },
  ) {
    super(panel, 'friendsFrame', texts.friendsFrame, 18);
    const { state } = panel;
    const list = new ScrollList(state, WINDOW);
    friends.forEach((friend, i) => {
      const { id, photo } = friend;
      const button = state.add.image(105, 45, 'friendsBtn').setOrigin(0);
      const row = state.add.container(0, 0, [
        state.add.image(0, 0, 'friendsAva').setOrigin(0),
        portrait(state, 12, 12, photo, 65),
        fitLine(state.write(105, 26, nameOf(friend), letters(18)).setOrigin(0, 0.5), 190),
        tap(button, `friendsBtn${i}`, () => acts.invite(id, texts.friendsMsg)),
        fitLine(state.write(165, 61, texts.friendsInvite, letters(14)).setOrigin(0.5), 104),
      ]);
      list.add(row, ROW);
    });
    panel.add(list.group);
    this.backButton('friendsBack', texts.friendsBack, acts.back);
  }
}
