// Catches taps anywhere on the screen, except on things that take taps themselves.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { type TapChoice, tap } from '../../kit/screen/tap.ts';

/** Larger than any screen, wherever the middle of the area is. */
const EVERYWHERE = 8000;

export const tapAnywhere = (
  state: State,
  name: string,
  act: () => void,
  choice?: TapChoice,
): Phaser.GameObjects.Container =>
  tap(state.add.container(0, 0).setSize(EVERYWHERE, EVERYWHERE), name, act, { pressed: 1, ...choice });
