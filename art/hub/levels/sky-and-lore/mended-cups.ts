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

const repairs = {
  gold: () =>
    path(CRACKS, { stroke: '#a8660f', strokeWidth: 6 }) +
    path(CRACKS, { stroke: '#ffd23a', strokeWidth: 3.8 }),
  tape: () =>
    layers(
      path(CRACKS, { stroke: '#2b2038', strokeWidth: 2 }),
      patches.map(([x, y, turn]) =>
        at(
          x,
          y,
          rect([-13, -5, 26, 10], 1, {
            fill: '#fff6d8',
            fillOpacity: 0.8,
            stroke: '#d9c27a',
            strokeWidth: 1,
          }),
          { turn: turn + 90 },
        ),
      ),
    ),
  staples: () =>
    layers(
      path(CRACKS, { stroke: '#2b2038', strokeWidth: 2 }),
      patches.map(([x, y, turn]) =>
        at(x, y, path('M-8 4V-2H8V4', { stroke: '#dfe5f0', strokeWidth: 3.4 }), { turn: turn + 90 }),
      ),
    ),
  plasters: () =>
    layers(
      path(CRACKS, { stroke: '#2b2038', strokeWidth: 2 }),
      patches.map(([x, y, turn]) =>
        at(x, y, layers(rect([-14, -5.5, 28, 11], 5.5, '#f7b98a'), rect([-5, -5.5, 10, 11], 1, '#ffe0c4')), {
          turn: turn + 90,
        }),
      ),
    ),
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
