// Hands that say something without a word, each out of the same sleeve.
import { across, at, type Box, layers, rect } from '../../../kit/svg.ts';
import { bodyPart, skin } from '../sky-and-lore/somebody.ts';
import { toy } from './stage.ts';

const SIZE = 132;
/** The box of a hand without its arm, which runs out of the card. */
export const handBox: Box = [-SIZE / 2, -SIZE / 2, SIZE, SIZE];

/** Where the drawings' wrists end, and which way the arm goes on: 0 is down, 90 to the left. */
const wrists: Record<string, readonly [x: number, y: number, turn: number]> = {
  'raised-fist': [-2, 52, 0],
  'ok-hand': [10, 52, -8],
  'thumbs-up': [-46, 28, 90],
  'call-me-hand': [-49, 12, 86],
  'pinched-fingers': [-32, 48, 36],
};
const upright = [-2, 54, 0] as const;

export const sleeve = () =>
  toy(
    layers(
      rect([-26, 6, 52, 110], 4, across('#ff7a6a', '#ff5147', '#c92a3c')),
      rect([-30, 0, 60, 17], 7, across('#fff6e6', '#f2d9c0')),
    ),
    { box: [-32, -2, 64, 122], shadow: false },
  );

export function hand(name: string): string {
  const [x, y, turn] = wrists[name] ?? upright;
  return layers(at(-SIZE / 2, -SIZE / 2, bodyPart(name, SIZE, skin)), at(x, y, sleeve(), { turn }));
}

/** The hand to throw in rock, paper, scissors, or all three by turns. */
export const thrown = (names: readonly string[]): string =>
  layers(
    names.map((name, i) =>
      at((i - (names.length - 1) / 2) * 62, 0, hand(name), { scale: names.length === 1 ? 1 : 0.5 }),
    ),
  );
