// The two large buttons of the island: the next level, and the notebook.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { type Corner, keepAt } from '../corner.ts';

type Container = Phaser.GameObjects.Container;

export interface IslandButton {
  root: Container;
  /** The point over which an arrow hangs, in pixels of the window. */
  top: () => { x: number; y: number };
}

/** `things` are drawn about the button's middle. */
function islandButton(
  state: State,
  name: string,
  [width, height]: readonly [number, number],
  things: Phaser.GameObjects.GameObject[],
  onTap: () => void,
  corner: Corner,
): IslandButton {
  const face = state.add.container(width / 2, height / 2, things).setSize(width, height);
  tap(face, name, () => {
    state.page.sounds.play('click');
    onTap();
  });
  const root = keepAt(state, state.add.container(0, 0, face).setSize(width, height), corner);
  return { root, top: () => ({ x: root.x + (width / 2) * root.scale, y: root.y }) };
}

export const startButton = (state: State, level: number, onTap: () => void): IslandButton => {
  const { add } = state;
  const number = state
    .write(-1, -9, String(level), { fontFamily: 'Main', fontSize: 23, color: '#840900' })
    .setOrigin(0.5);
  const things = [
    add.image(0, 0, 'main', 'btnStartGame').setScale(0.9),
    number,
    add.image(-64, -48, 'main', 'iconNew').setScale(0.9),
  ];
  return islandButton(state, 'startGame', [171, 99], things, onTap, ({ width, height }, screen) => ({
    x: screen.width - width / 10,
    y: screen.height - height / 10,
  }));
};

export const notebookButton = (state: State, onTap: () => void): IslandButton => {
  const picture = state.add.image(0, 0, 'main', 'btnNotebooks').setScale(0.9);
  return islandButton(state, 'notebook', [108, 99], [picture], onTap, ({ width, height }, screen) => ({
    x: 1.1 * width,
    y: screen.height - height / 10,
  }));
};
