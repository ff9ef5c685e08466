// The button that leads on to the next screen or question: words on a green plate.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { WAY_ON } from './lettering.ts';

export interface WayOnWords {
  words: string;
  /** The middle of the words, or their upper left corner if `hangs` is set. */
  x: number;
  y: number;
  hangs?: boolean;
  /** How far right of the words the plate's middle lies. If set, the plate has an arrow beside the words. */
  aside?: number;
}

/** Words wider than this lie on the wide plate. */
const SHORT = 200;
/** How much lower than the words the plate stands: it has a lip at its lower edge. */
const LIP = 3;

export function wayOn(
  state: State,
  { words, x, y, hangs, aside = 0 }: WayOnWords,
  name: string,
  go: () => void,
): Phaser.GameObjects.Container {
  const text = state.write(0, 0, words, WAY_ON).setOrigin(0.5);
  const [dx, dy] = hangs ? [text.width / 2, text.height / 2] : [0, 0];
  const look = aside ? 'arrow' : text.width > SHORT ? 'wide' : 'narrow';
  const plate = state.add.image(0, LIP, 'wayOn', look);
  const button = state.add.container(x + dx + aside, y + dy, [plate, text.setX(-aside)]);
  return tap(button.setSize(plate.width, plate.height), name, go, { margin: 6 });
}
