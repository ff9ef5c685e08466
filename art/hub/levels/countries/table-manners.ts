// Chopsticks and a bowl of rice, 100 high at most.
import { lit } from '../../../kit/colour.ts';
import { across, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';

const red = '#e0403a';

function rice(): string {
  const grains = [-24, -14, -4, 6, 16, 26, -18, -6, 8, 20].map((x, i) =>
    ellipse(x, -54 - (i > 5 ? 8 : 0) - (5 - Math.abs(x) / 6), 3.6, 2, '#d3dcea', (i * 47) % 180),
  );
  return layers(
    path('M-40 -48C-38 -70 -18 -74 0 -74C18 -74 38 -70 40 -48Z', downward('#ffffff', '#eef2f8')),
    grains,
    path(
      'M-48 -50C-46 -22 -30 -4 0 -4C30 -4 46 -22 48 -50Q0 -40 -48 -50Z',
      across('#5fb0e8', '#2f7fc9', '#1f5a9f'),
    ),
    path('M-47 -44Q0 -34 47 -44', { stroke: '#fff', strokeWidth: 2.6 }),
    [-24, 0, 24].map((x) =>
      circle(x, -23 + Math.abs(x) * -0.1, 5.6, { fill: 'none', stroke: '#fff', strokeWidth: 2.4 }),
    ),
    path('M-15 -5H15L13 1H-13Z', '#1f5a9f'),
  );
}

/** Two lacquered sticks that lie from the origin to the right, their thin ends first. */
const sticks = (length: number, gap = 8) =>
  layers(
    [0, gap].map((y) =>
      layers(
        path(
          d`M0 ${y - 1.6}L${length} ${y - 3.4}V${y + 3.4}L0 ${y + 1.6}Z`,
          downward(lit(red, 0.1), red, lit(red, -0.1)),
        ),
        rect([length - 20, y - 3.3, 5, 6.6], 0, '#ffd23b'),
        rect([length - 11, y - 3.4, 3, 6.8], 0, '#ffd23b'),
      ),
    ),
  );

/** The bowl makes room for what lies before it. */
const servedBehind = (...things: string[]) => layers(at(0, -16, rice(), { scale: 0.84 }), ...things);

export const chopsticks = {
  upright: () => layers(at(-6, -50, sticks(50, 12), { turn: -90 }), rice()),
  onRest: () =>
    servedBehind(
      at(-66, -5, sticks(132), { turn: -2 }),
      path('M-50 6C-52 -4 -46 -8 -42 -3H-30C-26 -8 -20 -4 -22 6Z', downward('#ffffff', '#c3d3ea')),
      circle(-36, 1, 2.6, '#2f7fc9'),
    ),
  inSleeve: () =>
    servedBehind(
      at(-66, -6, sticks(132), { turn: -2 }),
      at(
        -44,
        -12,
        layers(
          rect([0, -1, 92, 20], 2, downward('#fffdf6', '#f0dfc0')),
          rect([36, -1, 13, 20], 0, red),
          path('M42.500 9C30 -3 26 19 42.500 9C59 -3 55 21 42.500 9Z', { stroke: '#ffd23b', strokeWidth: 3 }),
        ),
        { turn: -2 },
      ),
    ),
  across: () => layers(rice(), at(-60, -57, sticks(126), { turn: 2 })),
};
