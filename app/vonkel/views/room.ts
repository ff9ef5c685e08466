// The surroundings of every screen: a room that covers it, a board in the middle, dark corners over both, and
// a column of buttons in the upper right corner.
import type Phaser from 'phaser';
import { sideInsets } from '../../kit/page/insets.ts';
import type { State } from '../../kit/screen/state.ts';
import { platform } from '../session.ts';

type Group = Phaser.GameObjects.Container;

/** Draws the room and returns the board, whose contents are placed in design pixels. */
export function showRoom(
  state: State,
  name: 'preloader' | 'levelselect' | 'game' | 'pvp' | 'mainmenu',
): Group {
  const { add, page } = state;
  const room = add.image(0, 0, `${name}Bg`);
  state.place(room, () => {
    const { realWidth, realHeight } = page.scale;
    // The room is higher than the design, so that tablets show the animals at its sides whole.
    const scale = Math.max(realWidth / room.width, realHeight / room.height);
    room.setPosition(realWidth / 2, realHeight / 2).setScale(scale);
  });
  const board = add.container();
  state.scaleToFit(board);
  const shade = add.image(0, 0, `${name}Shade`).setOrigin(0);
  state.place(shade, () => shade.setDisplaySize(page.scale.realWidth, page.scale.realHeight));
  return board;
}

/** Where the emblem stands on a closed book. */
export const EMBLEM = platform === 'ok' ? { x: 282, y: 100 } : { x: 280, y: 130 };

const BUTTON = 96;
const LARGEST = 1.3;
/** Wider touch area for the buttons, which are small on some phones. */
export const CORNER = { margin: 14 };

/**
 * Places a column of buttons in the upper right corner, clear of a notch.
 * The topmost button stands at (0, 0) of the column.
 */
export function showButtons(state: State, buttons: Phaser.GameObjects.GameObject[]): Group {
  const { add, page } = state;
  const column = add.container(0, 0, buttons);
  state.place(column, () => {
    const { realWidth, scaleRatio, devicePixelRatio } = page.scale;
    const scale = Math.min(scaleRatio, LARGEST);
    const margin = 0.65 * BUTTON * scale;
    const notch = sideInsets().right * devicePixelRatio;
    column.setScale(scale).setPosition(realWidth - notch - margin, margin);
  });
  return column;
}
