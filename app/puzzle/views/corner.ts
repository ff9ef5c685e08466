// Keeps plates and buttons in their place along the edges of the screen, however large the window is.
import type Phaser from 'phaser';
import { sideInsets } from '../../kit/page/insets.ts';
import type { State } from '../../kit/screen/state.ts';
import { mobileMode } from '../session.ts';

interface Size {
  width: number;
  height: number;
}

/** Returns where the thing's lower right corner stands. Both sizes are in pixels of the window. */
export type Corner = (thing: Size, screen: Size) => { x: number; y: number };

/** The part of the design size that a phone shows: the smaller it is, the larger these things. */
const SHARE = 0.65;

/** `thing` must be drawn from its upper left corner on, and have its size set. */
export function keepAt(state: State, thing: Phaser.GameObjects.Container, corner: Corner) {
  state.place(thing, () => {
    const { realWidth, realHeight, scaleRatio } = state.page.scale;
    const scale = mobileMode ? Math.min(1, scaleRatio / SHARE) : 1;
    const size = { width: thing.width * scale, height: thing.height * scale };
    const { left, right } = sideInsets();
    const { x, y } = corner(size, { width: realWidth - left - right, height: realHeight });
    thing.setScale(scale).setPosition(left + x - size.width, y - size.height);
  });
  return thing;
}
