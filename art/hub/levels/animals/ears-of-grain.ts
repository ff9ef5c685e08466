// Ears of grain on their stalks.

import { chance } from '../../../kit/random.ts';
import { at, d, downward, ellipse, layers, type Point, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded } from './specimen.ts';

const stalk = (line: string, colour = '#c9a23c') => path(line, { stroke: colour, strokeWidth: 3.4 });
const grain = (
  x: number,
  y: number,
  turn: number,
  rx: number,
  ry: number,
  colours: readonly [string, string],
) =>
  at(x, y, ellipse(0, 0, rx, ry, { fill: downward(...colours), stroke: '#a8701a', strokeWidth: 1.2 }), {
    turn,
  });
const gold = ['#ffd971', '#e0a02e'] as const;

const ears = {
  /** Whiskers twice as long as the ear. */
  barley: () => {
    const rows = Array.from({ length: 8 }, (_, i) => 26 + i * 6.4);
    const awns = rows.flatMap((y, i) =>
      [1, -1].map((side) => d`M${50 + side * 6} ${y}L${50 + side * (17 + i * 1.6)} ${y - 34 + i}`),
    );
    return layers(
      path(awns.join(''), { stroke: '#d9a838', strokeWidth: 1.8 }),
      moulded(
        stalk('M50 70V100'),
        rows.flatMap((y) => [grain(44.6, y, -24, 4.6, 7, gold), grain(55.4, y, 24, 4.6, 7, gold)]).join(''),
      ),
    );
  },
  wheat: () => {
    const rows = Array.from({ length: 6 }, (_, i) => 14 + i * 9.4);
    return moulded(
      stalk('M50 66V100'),
      grain(50, 7, 0, 5.4, 8, gold),
      rows
        .flatMap((y) => [
          grain(41, y + 3, -30, 6.4, 9.4, gold),
          grain(59, y + 3, 30, 6.4, 9.4, gold),
          grain(50, y, 0, 5, 8, gold),
        ])
        .join(''),
    );
  },
  /** Each grain hangs on a thread of its own. */
  oats: () => {
    const places: Point[] = [
      [26, 30],
      [74, 30],
      [18, 46],
      [82, 46],
      [30, 56],
      [70, 56],
      [40, 20],
      [60, 20],
      [42, 44],
      [58, 44],
      [50, 8],
    ];
    const threads = places.map(([x, y]) => d`M50 ${Math.min(70, y + 16)}Q${(50 + x) / 2} ${y - 6} ${x} ${y}`);
    return moulded(
      stalk('M50 10V100'),
      path(threads.join(''), { stroke: '#c9a23c', strokeWidth: 2 }),
      places.map(([x, y]) => grain(x, y + 6, (x - 50) * 0.3, 4.6, 9, ['#f7e3a0', '#d2ab52'])).join(''),
    );
  },
  millet: () => {
    const random = chance(4);
    const beads = Array.from({ length: 74 }, (_, i) => {
      const share = i / 74;
      const reach = 15 * Math.sin(Math.PI * (0.12 + share * 0.84));
      return ellipse(
        50 + random.between(-reach, reach) + 10 * share ** 2,
        8 + 58 * share,
        3.3,
        3.3,
        random.pick(['#ffcf5a', '#e8a832', '#f5bd44']),
      );
    });
    return moulded(
      stalk('M50 30Q52 70 50 100'),
      path('M46 6C36 22 36 44 50 66C60 72 68 66 66 54C66 36 58 16 46 6Z', '#e8a832'),
      ...beads,
    );
  },
};

export const earOfGrain = seenIn('garden', (name: keyof typeof ears) => ears[name](), {
  scale: 1.36,
  box: [6, 0, 88, 100],
});
