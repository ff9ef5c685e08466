// The leaderboard, an open book: friends on the left page, with those to invite, and the best on the right.
import type Phaser from 'phaser';
import type { Person } from '../../../kit/outside/social/network.ts';
import { fitLine } from '../../../kit/screen/fit-line.ts';
import { Panel } from '../../../kit/screen/panel.ts';
import { nameOf, portrait } from '../../../kit/screen/people.ts';
import { ScrollList } from '../../../kit/screen/ScrollList.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { GameData } from '../../save.ts';
import { INVITE, inInk } from '../lettering.ts';
import type { MenuTexts } from './texts.ts';

type Players = Pick<GameData, 'highFriendsScoresUsers' | 'highScoresUsers' | 'inviteFriendsData'>;

const PAGE = { y: 152, width: 256, height: 262 };
const ROW = 70;
const NAME = { x: 62, room: 186 };

export function openLeaders(
  state: State,
  texts: MenuTexts,
  players: Players,
  invite: (friend: Person) => void,
): Panel {
  return new Panel(state, {
    sheets: ['leaders'],
    build(panel) {
      const friends = new ScrollList(state, { x: 194, ...PAGE });
      for (const line of players.highFriendsScoresUsers) friends.add(player(state, line), ROW);
      const playing = players.highFriendsScoresUsers.map(({ soc_id }) => String(soc_id));
      for (const friend of players.inviteFriendsData) {
        if (playing.includes(friend.id)) continue;
        friends.add(
          guest(state, friend, texts.leaderInvite, () => invite(friend)),
          ROW,
        );
      }
      const best = new ScrollList(state, { x: 516, ...PAGE });
      for (const line of players.highScoresUsers) best.add(player(state, line), ROW);
      panel.add(
        state.add.image(129, 59, 'leaderDesk').setOrigin(0),
        state.write(320, 114, texts.leaderTitleF, inInk(38)).setOrigin(0.5),
        state.write(642, 114, texts.leaderTitle, inInk(38)).setOrigin(0.5),
        friends.group,
        best.group,
        tap(state.add.image(812, 72, 'leaderClose'), 'leaderClose', () => panel.close(), { margin: 10 }),
      );
    },
  });
}

const photoAndName = (state: State, person: Person | undefined, y: number) => [
  portrait(state, 0, 6, person?.photo ?? '', 50, { isRound: true }),
  fitLine(state.write(NAME.x, y, person ? nameOf(person) : '', inInk(20)), NAME.room),
];

const player = (
  state: State,
  { person, scores }: Players['highScoresUsers'][number],
): Phaser.GameObjects.Container =>
  state.add.container(0, 0, [
    ...photoAndName(state, person, 4),
    state.write(NAME.x, 29, String(scores), inInk(22)),
  ]);

function guest(
  state: State,
  friend: Person,
  caption: string,
  invite: () => void,
): Phaser.GameObjects.Container {
  const button = state.add.image(126, 46, 'inviteBtn').setScale(0.62);
  return state.add.container(0, 0, [
    ...photoAndName(state, friend, 0),
    tap(button, `invite${friend.id}`, invite, { margin: 18 }),
    fitLine(state.write(126, 44, caption, INVITE).setOrigin(0.5), 112),
  ]);
}
