// Birds' feet, as large as a boot.
import { tone } from '../../../kit/colour.ts';
import { limbPath } from '../../../kit/shapes.ts';
import { downward, layers, type Point, path } from '../../../kit/svg.ts';
import { before, moulded } from './specimen.ts';

interface Foot {
  colour: string;
  /** Half the thickness of the leg. */
  leg: number;
  /** Where the toes end, from the ankle at (50, 66); the last ones lie in front. */
  toes: readonly Point[];
  thick: readonly [root: number, tip: number];
  claws?: string;
  webbed?: boolean;
  /** Feathers above the ankle. */
  trousers?: string;
}

const feet = {
  ostrich: {
    colour: '#d9a58e',
    leg: 9,
    toes: [
      [96, 78],
      [22, 92],
    ],
    thick: [11, 9],
    claws: '#6b4a44',
  },
  duck: {
    colour: '#ff9a2e',
    leg: 5.5,
    toes: [
      [94, 80],
      [58, 94],
      [12, 88],
    ],
    thick: [5, 3.4],
    webbed: true,
  },
  eagle: {
    colour: '#ffc93a',
    leg: 8,
    toes: [
      [84, 66],
      [92, 88],
      [54, 94],
      [14, 84],
    ],
    thick: [7.4, 5.4],
    claws: '#2b2338',
    trousers: '#7a4f35',
  },
  hen: {
    colour: '#f2b24a',
    leg: 5.4,
    toes: [
      [80, 66],
      [92, 86],
      [54, 94],
      [14, 86],
    ],
    thick: [5, 3.4],
    claws: '#8a6a4a',
    trousers: '#fff3e0',
  },
} satisfies Record<string, Foot>;

const ankle: Point = [50, 66];

export const birdFoot = before(
  'savanna',
  (name: keyof typeof feet) => {
    const { colour, leg, toes, thick, claws, webbed, trousers }: Foot = feet[name];
    const skin = downward(tone(colour, 0.06), tone(colour, -0.07));
    const web = webbed && `M50 64L${toes.map(([x, y]) => `${x} ${y}`).join('L')}Z`;
    const claw = ([x, y]: Point) => {
      const size = thick[1] / 4.4;
      const out = size * (Math.sign(x - ankle[0]) || 1);
      return `M${x - out * 4} ${y - size * 5}Q${x + out * 8} ${y - size * 5} ${x + out * 11} ${y + size * 5}Q${x + out * 3} ${y + size * 3} ${x - out * 4} ${y + size * 4}Z`;
    };
    const scales = Array.from(
      { length: 6 },
      (_, i) => `M${50 - leg * 0.7} ${22 + i * 7}q${leg * 0.7} 4 ${leg * 1.4} 0`,
    );
    return layers(
      moulded(
        web && path(web, tone(colour, -0.05)),
        claws && path(toes.map(claw).join(''), claws),
        toes.map((toe) => path(limbPath(ankle, thick[0], toe, thick[1]), skin)),
        path(limbPath([50, -6], leg, ankle, leg), skin),
      ),
      path(scales.join(''), { stroke: tone(colour, -0.2), strokeWidth: 1.8, strokeOpacity: 0.7 }),
      trousers &&
        moulded(
          path(
            'M22 -10C22 10 30 20 36 34L42 24L50 38L58 24L64 34C70 20 78 10 78 -10Z',
            downward(tone(trousers, 0.04), tone(trousers, -0.06)),
          ),
        ),
    );
  },
  { size: 0.88, foot: 0.96 },
);
