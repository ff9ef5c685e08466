// Friends to invite, where a platform knows some.
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { VkUser } from '../platforms/vk.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';
import { letters } from './lettering.ts';
import { lettersOf, portrait } from './portrait.ts';
import { ScrollList } from './ScrollList.ts';

const ROW = 100;
const WINDOW = { x: 20, y: 120, width: 320, height: 450 };

export class FriendsFrame extends Frame {
  constructor(
    panel: Panel,
    texts: Lang,
    friends: readonly VkUser[],
    acts: { invite: (id: number, message: string) => void; back: () => void },
  ) {
    super(panel, 'friendsFrame', texts.friendsFrame, 18);
    const { state } = panel;
    const rows = friends.flatMap(({ id, first_name, last_name, photo_50 }, i) => {
      const y = i * ROW;
      const name = `${lettersOf(first_name)} ${lettersOf(last_name)}`;
      const button = state.add.image(105, y + 45, 'friendsBtn').setOrigin(0);
      return [
        state.add.image(0, y, 'friendsAva').setOrigin(0),
        portrait(state, 12, y + 12, `inviteFriendsAva${i}`, photo_50, 1.3),
        fitLine(state.write(105, y + 26, name, letters(18)).setOrigin(0, 0.5), 190),
        // At the touch, before the list takes it.
        tap(button, `friendsBtn${i}`, () => acts.invite(id, texts.friendsMsg), { on: 'press' }),
        fitLine(state.write(165, y + 61, texts.friendsInvite, letters(14)).setOrigin(0.5), 104),
      ];
    });
    panel.add(new ScrollList(state, WINDOW, rows, friends.length * ROW).group);
    this.backButton('friendsBack', texts.friendsBack, acts.back);
  }
}
