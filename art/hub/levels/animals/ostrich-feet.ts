// An ostrich's foot, as large as a boot, with any number of toes.
import { tone } from '../../../kit/colour.ts';
import { limbPath } from '../../../kit/shapes.ts';
import { downward, layers, type Point, path } from '../../../kit/svg.ts';
import { before, moulded } from './specimen.ts';

/** Where the toes end; the last ones lie in front. */
const toesOf = {
  1: [[90, 88]],
  2: [
    [96, 78],
    [22, 92],
  ],
  3: [
    [97, 76],
    [8, 82],
    [56, 94],
  ],
  4: [
    [97, 72],
    [3, 74],
    [78, 93],
    [28, 94],
  ],
} satisfies Record<number, Point[]>;

const colour = '#d9a58e';
const leg = 9;
const ankle: Point = [50, 66];
const [root, tip] = [11, 9];

function claw([x, y]: Point): string {
  const out = Math.sign(x - ankle[0]) * 2;
  return `M${x - out * 4} ${y - 10}Q${x + out * 8} ${y - 10} ${x + out * 11} ${y + 10}Q${x + out * 3} ${y + 6} ${x - out * 4} ${y + 8}Z`;
}

export const ostrichFoot = before(
  'savanna',
  (count: keyof typeof toesOf) => {
    const toes: readonly Point[] = toesOf[count];
    const skin = downward(tone(colour, 0.06), tone(colour, -0.07));
    const scales = Array.from(
      { length: 6 },
      (_, i) => `M${50 - leg * 0.7} ${22 + i * 7}q${leg * 0.7} 4 ${leg * 1.4} 0`,
    );
    return layers(
      moulded(
        toes.map((toe) => layers(path(claw(toe), '#6b4a44'), path(limbPath(ankle, root, toe, tip), skin))),
        path(limbPath([50, -6], leg, ankle, leg), skin),
      ),
      path(scales.join(''), { stroke: tone(colour, -0.2), strokeWidth: 1.8, strokeOpacity: 0.7 }),
    );
  },
  { size: 0.88, foot: 0.96 },
);
