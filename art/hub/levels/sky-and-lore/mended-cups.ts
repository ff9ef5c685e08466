// A broken cup, and ways to put it together again.
import { across, at, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { museum } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const BOWL = 'M6 26H94C94 62 76 86 62 88H38C24 86 6 62 6 26Z';
const CRACKS = 'M30 26L38 44L26 56L36 72L32 88M38 44L58 50L66 38L62 26M58 50L64 66L56 78L60 90M64 66L88 58';

const patches: readonly [x: number, y: number, turn: number][] = [
  [34, 36, 65],
  [31, 64, 55],
  [50, 47, 20],
  [62, 58, 65],
  [76, 62, -18],
];

const open = () => path(CRACKS, { stroke: '#2b2038', strokeWidth: 2 });
const filled = (edge: string, metal: string) =>
  path(CRACKS, { stroke: edge, strokeWidth: 6 }) + path(CRACKS, { stroke: metal, strokeWidth: 3.8 });
const acrossCracks = (piece: string) => patches.map(([x, y, turn]) => at(x, y, piece, { turn: turn + 90 }));

const repairs = {
  gold: () => filled('#a8660f', '#ffd23a'),
  tin: () => filled('#5a6478', '#c9d2e0'),
  paper: () =>
    layers(
      open(),
      acrossCracks(rect([-15, -6, 30, 12], 1, { fill: '#fff9e8', stroke: '#cdb98a', strokeWidth: 1.2 })),
    ),
  staples: () => layers(open(), acrossCracks(path('M-8 4V-2H8V4', { stroke: '#dfe5f0', strokeWidth: 3.4 }))),
};

export const mendedCup = before<keyof typeof repairs>(
  museum,
  (size, repair) =>
    modelled(
      size,
      layers(
        path('M36 86H64L68 96H32Z', across('#3f7a8f', '#28566b')),
        path(BOWL, across('#5fb0c4', '#3f8fa8', '#28627c')),
        clipped(path(BOWL, '#000'), repairs[repair]()),
        ellipse(50, 26, 44, 9, downward('#1f4a5c', '#3a7a90')),
        ellipse(50, 26, 44, 9, { stroke: '#9fdbe8', strokeWidth: 3 }),
      ),
      { canvas: [4, 14, 92, 84] },
    ),
  { size: 0.86, foot: 0.87 },
);
