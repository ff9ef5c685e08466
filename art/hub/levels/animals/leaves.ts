// Leaves, each drawn from the right half of its outline.

import { tone } from '../../../kit/colour.ts';
import { softPath } from '../../../kit/shapes.ts';
import { clipped, d, downward, layers, type Point, path, polygon } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded } from './specimen.ts';

interface Leaf {
  colour: string;
  /** From the tip down to the stem, measured from the middle rib. */
  half: readonly Point[];
  pointed?: boolean;
  /** Where veins leave the rib, and where they end. */
  veins: readonly (readonly [from: number, x: number, y: number])[];
  stem?: number;
}

const feathered = (top: number, foot: number, reach: number, count = 5): [number, number, number][] =>
  Array.from({ length: count }, (_, i) => {
    const from = top + ((foot - top) * (i + 1)) / (count + 0.4);
    return [from, reach, from - reach * 0.8];
  });

const leaves = {
  oak: {
    colour: '#6fae3a',
    half: [
      [0, 2],
      [9, 6],
      [10, 14],
      [7, 19],
      [19, 20],
      [24, 28],
      [14, 35],
      [25, 38],
      [30, 48],
      [16, 54],
      [24, 58],
      [25, 67],
      [11, 70],
      [13, 78],
      [3, 84],
    ],
    veins: [
      [30, 20, 24],
      [48, 26, 42],
      [64, 21, 60],
    ],
  },
  maple: {
    colour: '#f0782e',
    pointed: true,
    half: [
      [0, 0],
      [6, 14],
      [13, 11],
      [11, 34],
      [22, 22],
      [25, 30],
      [44, 26],
      [38, 38],
      [48, 44],
      [28, 56],
      [30, 64],
      [4, 66],
    ],
    veins: [
      [64, 38, 30],
      [64, 26, 60],
    ],
    stem: 98,
  },
  birch: {
    colour: '#8cc63f',
    pointed: true,
    half: [
      [0, 4],
      [6, 14],
      [9, 17],
      [14, 26],
      [18, 30],
      [22, 40],
      [26, 45],
      [29, 55],
      [30, 61],
      [27, 69],
      [24, 72],
      [14, 77],
      [0, 80],
    ],
    veins: feathered(14, 78, 30),
  },
  willow: {
    colour: '#9fc35a',
    half: [
      [0, 0],
      [7, 16],
      [10, 36],
      [10, 54],
      [6, 74],
      [0, 86],
    ],
    veins: feathered(10, 84, 12, 7),
  },
  ginkgo: {
    colour: '#93c23e',
    half: [
      [0, 26],
      [3, 14],
      [18, 10],
      [34, 18],
      [46, 34],
      [40, 42],
      [24, 50],
      [10, 62],
      [3, 74],
    ],
    veins: [
      [74, 8, 18],
      [74, 20, 14],
      [74, 32, 20],
      [74, 42, 32],
    ],
    stem: 100,
  },
  /** The tulip tree's leaf, which looks as if its tip had been cut off. */
  tulipTree: {
    colour: '#e0b53a',
    pointed: true,
    half: [
      [0, 18],
      [20, 6],
      [24, 20],
      [24, 32],
      [42, 36],
      [38, 50],
      [34, 66],
      [18, 74],
      [2, 74],
    ],
    veins: [
      [44, 20, 14],
      [70, 38, 42],
    ],
    stem: 100,
  },
} satisfies Record<string, Leaf>;
type LeafName = keyof typeof leaves;

/** A leaf in 100 units, its tip upwards. */
function leaf(name: LeafName): string {
  const { colour, half, pointed, veins, stem = 97 }: Leaf = leaves[name];
  const right = half.map(([x, y]): Point => [50 + x, y]);
  const left = half.map(([x, y]): Point => [50 - x, y]).toReversed();
  const line = (pointed ? polygon : softPath)([...right, ...left]);
  const foot = half.at(-1)![1];
  const ribs = veins.map(([from, x, y]) => d`M50 ${from}L${50 + x} ${y}M50 ${from}L${50 - x} ${y}`);
  const rib = { stroke: tone(colour, 0.16), strokeOpacity: 0.85 };
  return layers(
    moulded(
      path(d`M50 ${foot - 4}Q49 ${foot + 8} 53 ${stem}`, { stroke: tone(colour, -0.12), strokeWidth: 4 }),
      path(line, {
        fill: downward(tone(colour, 0.05), tone(colour, -0.06)),
        stroke: colour,
        strokeWidth: pointed ? 2.4 : 0,
      }),
    ),
    clipped(
      path(line, '#000'),
      layers(
        path(ribs.join(''), { ...rib, strokeWidth: 1.6 }),
        path(d`M50 ${half[0]![1] + 4}V${foot}`, { ...rib, strokeWidth: 2.6 }),
      ),
    ),
  );
}

export const leafStudy = seenIn('woods', leaf, { hangs: true });
