// Chopsticks and a bowl of rice, 100 high at most.
import { lit } from '../../../kit/colour.ts';
import { across, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';

const red = '#d8433a';

function rice(): string {
  const grains = [-24, -14, -4, 6, 16, 26, -18, -6, 8, 20].map((x, i) =>
    ellipse(x, -50 - (i > 5 ? 8 : 0) - (5 - Math.abs(x) / 6), 3.4, 1.8, '#dfe6f0', (i * 47) % 180),
  );
  return layers(
    path('M-36 -44C-34 -66 -16 -70 0 -70C16 -70 34 -66 36 -44Z', downward('#ffffff', '#eef2f8')),
    grains,
    path(
      'M-42 -46C-40 -20 -26 -4 0 -4C26 -4 40 -20 42 -46Q0 -38 -42 -46Z',
      across('#5fb0e8', '#2f7fc9', '#1f5a9f'),
    ),
    path('M-41 -40Q0 -31 41 -40', { stroke: '#fff', strokeWidth: 2.4 }),
    [-22, 0, 22].map((x) =>
      circle(x, -22 + Math.abs(x) * -0.1, 5, { fill: 'none', stroke: '#fff', strokeWidth: 2 }),
    ),
    path('M-13 -5H13L11 1H-11Z', '#1f5a9f'),
  );
}

/** Two sticks that lie from the origin to the right. */
const sticks = (length: number, gap = 5) =>
  layers(
    [0, gap].map((y) =>
      layers(
        path(
          d`M0 ${y - 2.2}L${length} ${y - 1}V${y + 1}L0 ${y + 2.2}Z`,
          downward(lit(red, 0.08), lit(red, -0.08)),
        ),
        rect([4, y - 2, 10, 4], 0, '#ffc22a'),
      ),
    ),
  );

export const chopsticks = {
  upright: () => layers(at(-5, -103, sticks(50, -9), { turn: 90 }), rice()),
  onRest: () =>
    layers(
      at(-14, -2, rice(), { scale: 0.94 }),
      at(-62, -1, sticks(112), { turn: -3 }),
      rect([-44, -1, 13, 7], 3, downward('#fff', '#c9d3e6')),
    ),
  inSleeve: () =>
    layers(
      at(-14, -2, rice(), { scale: 0.94 }),
      at(-60, -1, sticks(118), { turn: -3 }),
      at(-18, -6, rect([0, -4, 80, 13], 1.5, downward('#fffaf0', '#ecdcc0')), { turn: -3 }),
      at(20, -8, path('M0 4.6C6 -3 12 -3 18 4.6', { stroke: red, strokeWidth: 2 }), { turn: -3 }),
    ),
  across: () => layers(rice(), at(-62, -55, sticks(122), { turn: 3 })),
};
