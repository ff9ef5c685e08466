// The lists of friends and of the best players in a social network, and the island's buttons that open them.
import type Phaser from 'phaser';
import { attempt } from '../../../kit/outside/attempt.ts';
import { fitLine } from '../../../kit/screen/fit-line.ts';
import { nameOf, portrait } from '../../../kit/screen/people.ts';
import { ScrollList } from '../../../kit/screen/ScrollList.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { localMode } from '../../editions.ts';
import type { ListedPlayer } from '../../leaderboard.ts';
import { inLanguage, texts } from '../../session.ts';
import { button } from '../button.ts';
import { type Corner, keepAt } from '../corner.ts';
import { GameWindow } from '../GameWindow.ts';
import { lettering } from '../lettering.ts';

type Container = Phaser.GameObjects.Container;

const LISTS = {
  friends: {
    title: inLanguage(['Друзья', 'Friends']),
    invite: 'To invite',
    isRanked: false,
  },
  best: {
    title: inLanguage(['Лучшие рядом!', 'The best nearby!']),
    invite: inLanguage(['Пригласить', 'Invite']),
    isRanked: true,
  },
};
const INVITATION = inLanguage([
  'Я на необитаемом острове! Жду тебя, давай играть вместе!',
  'I am on a desert island! Come and play with me!',
]);

const PANE = { x: -225, y: -188, width: 450, height: 406 };
const ROW = { height: 80, photo: 50, name: 66 };
const NAME = { beside: 235, alone: 250 };
const BAR = { x: 232, width: 7, least: 30, fades: 600 };

export type Leaderboard = keyof typeof LISTS;

export function openLeaderboard(state: State, which: Leaderboard, people: readonly ListedPlayer[]): void {
  const { title, invite, isRanked } = LISTS[which];
  new GameWindow(state, which, {
    title,
    board: 'windowFriends',
    share: 0.75,
    dimmer: 0.45,
    motion: { from: 0, comes: 250, to: 0, goes: 250 },
    build: (put) => {
      const bar = scrollBar(state);
      const list = new ScrollList(state, PANE, { onScroll: () => bar.show(list) });
      people.forEach((person, i) => {
        list.add(row(state, person, isRanked ? `${i + 1}. ` : '', invite), ROW.height);
      });
      put(list.group, bar.line);
    },
  });
}

function row(state: State, { soc_id, level, person }: ListedPlayer, rank: string, invite: string): Container {
  const { add } = state;
  const name = person ? nameOf(person) : '';
  const ink = (size: number) => lettering('money', size);
  const words = state.write(ROW.name, 40, rank + name, ink(20)).setOrigin(0, 0.5);
  const parts = [
    add.nineslice(PANE.width / 2, 40, 'ui02', 'panelSteps2', PANE.width - 8, ROW.height - 8),
    portrait(state, 12, 15, person?.photo ?? '', ROW.photo, { isRound: true }),
    fitLine(words, level === undefined ? NAME.beside : NAME.alone),
  ];
  if (level !== undefined) {
    const reached = state.write(PANE.width - 18, 40, `${level} ${texts.level}`, ink(18)).setOrigin(1, 0.5);
    return add.container(0, 0, [...parts, reached]);
  }
  const ask = () => attempt(() => state.page.network.invite(INVITATION, soc_id));
  const sign = button(state, `invite${soc_id}`, invite, ask, { fontSize: 17, width: 115, height: 46 });
  return add.container(0, 0, [...parts, sign.setPosition(PANE.width - 72, 42)]);
}

/** A bar beside the list that shows while the list moves. */
function scrollBar(state: State) {
  const line = state.add.rectangle(BAR.x, 0, BAR.width, 1, 0x8a5a2e).setOrigin(0.5, 0).setAlpha(0);
  return {
    line,
    show({ position, ends }: ScrollList): void {
      if (ends.last === 0) return;
      const length = Math.max(BAR.least, PANE.height ** 2 / (PANE.height + ends.last));
      const share = Math.min(1, Math.max(0, position / ends.last));
      line.setSize(BAR.width, length).setY(PANE.y + share * (PANE.height - length));
      state.tweens.killTweensOf(line);
      state.tweens.add({ targets: line.setAlpha(0.8), alpha: 0, delay: 400, duration: BAR.fades });
    },
  };
}

const BUTTON = 80;

/** The two buttons, to the right of the notebook's, friends first. */
export function leaderboardButtons(state: State, open: (which: Leaderboard) => void): Container[] {
  const sign = (frame: string, name: Leaderboard, corner: Corner) => {
    const picture = state.add.image(BUTTON / 2, BUTTON / 2, 'main', frame).setScale(BUTTON / 92);
    const tapped = tap(picture, frame, () => {
      state.page.sounds.play('click');
      open(name);
    });
    return keepAt(state, state.add.container(0, 0, tapped).setSize(BUTTON, BUTTON), corner);
  };
  const best = sign('btnTop100', 'best', ({ width, height }, screen) => ({
    x: 3.75 * width,
    y: screen.height - height / 6,
  }));
  if (!localMode) best.add(state.add.image(10, 10, 'main', 'iconNew').setScale(0.8));
  return [
    sign('btnFriends', 'friends', ({ width, height }, screen) => ({
      x: 2.65 * width,
      y: screen.height - height / 6,
    })),
    best,
  ];
}
