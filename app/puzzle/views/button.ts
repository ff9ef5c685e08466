// A button: a plate with words on it, as wide as the words need.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { lettering } from './lettering.ts';

/** The style of the words on each plate. */
const PLATES = {
  btnMain: { stroke: '#1f6a12' },
  btnMain2: { stroke: '#af5e02' },
} as const;

/** A picture, and one of its frames. */
type Sign = readonly [key: string, frame: string];

interface ButtonLook {
  plate?: keyof typeof PLATES;
  fontSize?: number;
  width?: number;
  height?: number;
  /** Small pictures to the left of the words, and to their right. */
  before?: Sign;
  after?: Sign;
}

const BESIDE_WORDS = 40;
const SIGN = 34;

/** The button's position is that of its middle. */
export function button(
  state: State,
  name: string,
  words: string,
  onTap: () => void,
  { plate = 'btnMain', fontSize = 31, width, height = 52, before, after }: ButtonLook = {},
): Phaser.GameObjects.Container {
  const { add } = state;
  const middle = ((before ? SIGN : 0) - (after ? SIGN : 0)) / 2;
  const title = state
    .write(
      middle,
      -4,
      words,
      lettering('title3', fontSize, { ...PLATES[plate], strokeThickness: fontSize / 5 }),
    )
    .setOrigin(0.5);
  const wide = width ?? Math.max(100, title.width + BESIDE_WORDS);
  const side = (title.width + SIGN) / 2;
  const whole = add.container(0, 0, [
    add.nineslice(0, 0, 'ui01', plate, wide, height),
    title,
    ...(before ? [add.image(middle - side, -4, ...before)] : []),
    ...(after ? [add.image(middle + side, -4, ...after)] : []),
  ]);
  return tap(whole.setSize(wide, height), name, () => {
    state.page.sounds.play('click');
    onTap();
  });
}
