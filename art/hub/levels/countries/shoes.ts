// Shoes of many lands from the side, 100 high at most.
import { lit } from '../../../kit/colour.ts';
import { across, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';

/** Carved from one piece of poplar. */
function clog(): string {
  const wood = '#ffc83a';
  return layers(
    path(
      'M-58 -40C-60 -16 -58 -4 -50 -2H-24Q-20 -8 -12 -8Q-6 -2 4 -2H36C54 -2 66 -10 68 -30C69 -40 62 -46 58 -40C50 -30 40 -36 28 -46C18 -54 4 -60 -6 -54C-10 -50 -10 -44 -16 -42C-30 -38 -40 -52 -56 -50Z',
      downward(lit(wood, 0.08), wood, lit(wood, -0.13)),
    ),
    path('M-56 -50C-42 -52 -32 -38 -16 -42C-10 -44 -10 -50 -6 -54C-20 -60 -44 -60 -56 -50Z', '#a8642a'),
    path('M8 -48C26 -44 40 -26 58 -30', { stroke: '#e0483f', strokeWidth: 4 }),
    [
      [20, -26],
      [34, -20],
    ].map(([x = 0, y = 0]) =>
      layers(
        [0, 1, 2, 3, 4].map((i) =>
          circle(x + 4.6 * Math.cos(i * 1.257), y + 4.6 * Math.sin(i * 1.257), 3, '#e0483f'),
        ),
        circle(x, y, 2.4, '#fff'),
      ),
    ),
    path(d`M-50 -12Q-46 -8 -36 -9`, { stroke: lit(wood, -0.16), strokeWidth: 2 }),
  );
}

/** A boot of felted wool. */
function valenok(): string {
  const felt = '#b3a9b8';
  return layers(
    path(
      'M-32 -98H6C8 -70 6 -50 12 -40C26 -34 50 -34 54 -16C56 -4 50 -2 44 -2H-28C-38 -4 -36 -30 -34 -48Z',
      across(lit(felt, 0.08), felt, lit(felt, -0.1)),
    ),
    path('M-33 -98H7L7 -86H-33Z', lit(felt, -0.08)),
    path('M-34 -12C-10 -8 30 -8 54 -14C56 0 50 0 44 0H-28C-34 0 -35 -6 -34 -12Z', '#4a4468'),
    path('M-13 -62V-42M-23 -52H-3M-20 -59L-6 -45M-6 -59L-20 -45', { stroke: '#fff', strokeWidth: 3 }),
    path('M10 -38Q4 -34 -4 -34', { stroke: lit(felt, -0.16), strokeWidth: 2.4 }),
  );
}

/** A board on two teeth. */
function geta(): string {
  const wood = '#d99a5a';
  return layers(
    rect([-34, -24, 14, 22], 1, across(lit(wood, -0.04), lit(wood, -0.16))),
    rect([16, -24, 14, 22], 1, across(lit(wood, -0.04), lit(wood, -0.16))),
    path('M-62 -36L-48 -48H54L62 -36Z', downward(lit(wood, 0.12), lit(wood, 0.05))),
    rect([-62, -36, 124, 13], 2, downward(wood, lit(wood, -0.1))),
    path('M-34 -42C-30 -70 8 -74 36 -44M-20 -46C-6 -64 16 -62 36 -44', { stroke: '#d8433a', strokeWidth: 7 }),
    path('M-34 -42C-30 -70 8 -74 36 -44', { stroke: '#fff', strokeWidth: 1.6, strokeDasharray: '2 6' }),
    path('M36 -44V-40', { stroke: '#d8433a', strokeWidth: 7 }),
  );
}

/** Soft leather with beads and a fringe. */
function moccasin(): string {
  const hide = '#c9803f';
  return layers(
    path(
      'M-58 -52C-62 -30 -60 -4 -50 -2H40C60 -2 68 -14 62 -28C54 -42 30 -40 14 -50C2 -58 -4 -56 -10 -54Z',
      across(lit(hide, 0.1), hide, lit(hide, -0.08)),
    ),
    path('M-60 -54C-44 -60 -24 -60 -8 -56L-12 -40C-28 -44 -46 -44 -60 -38Z', lit(hide, 0.08)),
    path(Array.from({ length: 9 }, (_, i) => d`M${-57 + i * 5.4} -41v10`).join(''), {
      stroke: lit(hide, 0.12),
      strokeWidth: 2.6,
    }),
    ellipse(32, -31, 25, 9, lit(hide, 0.12), 22),
    [
      [16, -36, '#3f9fe0'],
      [25, -33, '#fff'],
      [34, -30, '#e0483f'],
      [43, -26, '#fff'],
      [51, -22, '#3f9fe0'],
    ].map(([x, y, colour]) => circle(Number(x), Number(y), 3.2, String(colour))),
    path('M-50 -6H44', { stroke: lit(hide, -0.14), strokeWidth: 2.4 }),
  );
}

export const shoes = { clog, valenok, geta, moccasin };
