// A gold medal for each kind of contest.
import { gold } from '../../../kit/colour.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { silhouette } from '../../../kit/silhouette.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const stamped = '#a8621a';

/** Emblems about the origin, within 34 of it. */
const emblems = {
  chess: () =>
    at(
      -31,
      -32,
      silhouette(
        clayThing('chess-knight', 62, '#000000', { shadow: false, outline: 0 }),
        stamped,
        [0, 0, 62, 62],
      ),
    ),
  palette: () =>
    layers(
      path(
        'M-6 -30C20 -36 38 -18 36 4C34 14 18 8 12 14C6 22 14 30 0 32C-24 34 -38 16 -36 -4C-34 -18 -22 -28 -6 -30Z',
        stamped,
      ),
      [
        [-20, 4],
        [-14, -14],
        [6, -19],
        [22, -6],
        [-8, 18],
      ].map(([x = 0, y = 0]) => circle(x, y, 5, gold[0])),
    ),
  rope: () =>
    layers(
      path('M-40 6C-20 -4 20 12 40 2', { stroke: stamped, strokeWidth: 7 }),
      [-1, 1].map((side) =>
        path(
          `M${side * 30} -20a6 6 0 1 0 0.1 0ZM${side * 30} -6L${side * 36} 10L${side * 26} 28M${side * 36} 10L${side * 42} 26M${side * 30} -4L${side * 14} 4`,
          { stroke: stamped, strokeWidth: 6 },
        ),
      ),
      path('M0 2V16', { stroke: stamped, strokeWidth: 4 }),
    ),
  croquet: () =>
    layers(
      path('M14 -34L-8 18', { stroke: stamped, strokeWidth: 6 }),
      at(-10, 22, rect([-18, -8, 36, 16], 4, stamped), { turn: 23 }),
      circle(22, 26, 9, stamped),
      path('M-34 30V4A10 10 0 0 1 -14 0', { stroke: stamped, strokeWidth: 4.5 }),
    ),
};

export const medal = (emblem: keyof typeof emblems): string =>
  glossy(
    layers(
      path('M-46 -80H-14L8 -26H-20Z', '#2f7fd6'),
      path('M46 -80H14L-8 -26H20Z', '#5cb8ff'),
      circle(0, 20, 55, downward(gold[0], gold[2])),
      circle(0, 20, 46, downward(gold[1], gold[0])),
      at(0, 20, layers(emblems[emblem]())),
    ),
  );
