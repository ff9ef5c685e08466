// The plates along the edges of the screen: lives with the wait for the next one, coins, and stars.
import Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { MOST_LIVES } from '../../rules/story/player-record.ts';
import { convertTimeInDay, toClock } from '../../rules/story/time-texts.ts';
import type { Goods } from '../../rules/story/trades.ts';
import { texts } from '../../session.ts';
import { keepAt } from '../corner.ts';
import { rimmed } from './words.ts';

type Container = Phaser.GameObjects.Container;

export interface Lives {
  now: number;
  /** Seconds until the next life. */
  wait: number;
  /** Seconds for which levels still need no life. */
  unlimited: number;
}

export interface Purse {
  readonly coins: number;
  /** Returns false when there are too few coins. */
  buy(goods: Goods): boolean;
}

const RIM = { rim: '#0b3f49' };

export function livesPlate(state: State, lives: () => Lives): Container {
  const { add } = state;
  const heart = add.image(27, 27, 'main', 'iconHard');
  const count = rimmed(state, 27, 23, '', 21, { rim: '#8a1030' });
  const wait = rimmed(state, 96, 25, '', 21, RIM);
  const plate = add.container(0, 0, [add.image(87, 27, 'main', 'backPanel'), heart, count, wait]);
  const write = () => {
    const { now, wait: seconds, unlimited } = lives();
    const days = convertTimeInDay(unlimited);
    heart.setFrame(unlimited > 0 ? 'iconLifeUnlimite' : 'iconHard');
    count.setText(unlimited > 0 ? '' : String(now));
    if (days) wait.setText(texts.days(days));
    else if (unlimited > 0) wait.setText(toClock(unlimited));
    else wait.setText(now < MOST_LIVES ? toClock(seconds) : texts.allLives);
    wait.setScale(Math.min(1, 84 / wait.width));
  };
  write();
  const timer = state.time.addEvent({ delay: 1000, loop: true, callback: write });
  plate.once(Phaser.GameObjects.Events.DESTROY, () => timer.remove());
  return keepAt(state, plate.setSize(152, 54), ({ width, height }) => ({ x: 1.05 * width, y: 1.1 * height }));
}

/** A number on a plate, kept equal to `count`. */
function counter(state: State, x: number, count: () => number): Phaser.GameObjects.Text {
  const figure = rimmed(state, x, 25, '', 21, RIM);
  const write = () => {
    const text = String(count());
    if (text !== figure.text) figure.setText(text).setScale(Math.min(1, 76 / figure.width));
  };
  const { UPDATE } = Phaser.Scenes.Events;
  write();
  state.events.on(UPDATE, write);
  figure.once(Phaser.GameObjects.Events.DESTROY, () => state.events.off(UPDATE, write));
  return figure;
}

const coins = (state: State, purse: Pick<Purse, 'coins'>): Container =>
  state.add
    .container(0, 0, [
      state.add.image(87, 27, 'main', 'backPanel'),
      state.add.image(27, 27, 'main', 'iconMoney').setScale(0.9),
      counter(state, 98, () => purse.coins),
    ])
    .setSize(152, 54);

/** The player's coins, to the right of the lives. */
export const moneyPlate = (state: State, purse: Pick<Purse, 'coins'>): Container =>
  keepAt(state, coins(state, purse), ({ width, height }) => ({ x: 2.1 * width, y: 1.05 * height }));

/** The player's coins in the corner, while a window sells something. */
export const coinPlate = (state: State, purse: Pick<Purse, 'coins'>): Container =>
  keepAt(state, coins(state, purse), ({ width, height }) => ({ x: 1.05 * width, y: 1.05 * height }));

export function starPlate(state: State, count: () => number, onTap: () => void): Container {
  const { add } = state;
  const star = tap(add.image(23, 25, 'main', 'iconStar'), 'stars', onTap, { margin: 8 });
  const plate = add
    .container(0, 0, [add.image(59, 26, 'main', 'backPanelRect'), star, counter(state, 72, count)])
    .setSize(112, 50);
  return keepAt(state, plate, ({ width, height }, screen) => ({
    x: screen.width - width / 1.6 - width / 60,
    y: 1.05 * height,
  }));
}
