// The panel that opens over the menu: a desk with a close button.
import type Phaser from 'phaser';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';

export interface DeskForm {
  picture: string;
  /** Frame of the close button, without ".png". It is also the button's name. */
  close: string;
  /** Place of the close button. */
  x: number;
  y: number;
  sheets?: readonly string[];
}

export function openDesk(
  state: State,
  { picture, close, x, y, sheets = ['panels'] }: DeskForm,
  furnish: (panel: Panel) => void,
  onClose: () => void,
): Panel {
  return new Panel(state, {
    sheets,
    onClose,
    build(panel) {
      const cross = tap(asset(state, x, y, close), close, () => panel.close(), { on: 'press', margin: 12 });
      panel.add(state.add.image(480, 270, picture), cross);
      furnish(panel);
    },
  });
}

/** Adds one of the many small pictures that share the key `gameAssets`. */
export const asset = (state: State, x: number, y: number, frame: string): Phaser.GameObjects.Image =>
  state.add.image(x, y, 'gameAssets', `${frame}.png`);
