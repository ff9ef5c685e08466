// Things that have been money somewhere, 100 high at most.
import { lit } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { across, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';

/** A stone wheel taller than a man. */
function stone(): string {
  const grey = '#bdb4bd';
  const pits = [
    [-26, -66],
    [-34, -38],
    [24, -74],
    [33, -44],
    [8, -18],
    [-14, -16],
    [30, -26],
    [-8, -84],
  ];
  return layers(
    circle(4, -47, 47, lit(grey, -0.16)),
    circle(0, -48, 46, across(lit(grey, 0.08), grey, lit(grey, -0.06))),
    circle(0, -48, 36, { fill: 'none', stroke: lit(grey, -0.1), strokeWidth: 2 }),
    circle(0, -48, 11, '#6a5a72'),
    circle(2, -46, 8.6, '#8fd06a'),
    pits.map(([x = 0, y = 0], i) => ellipse(x, y, 3 + (i % 3), 2 + (i % 2), lit(grey, -0.12))),
  );
}

/** Small things heaped up; `one` draws a thing about its middle. */
function heap(one: string, size: number): string {
  const random = chance(8);
  return layers(
    [5, 4, 3, 2].flatMap((count, row) =>
      Array.from({ length: count }, (_, i) =>
        at((i - (count - 1) / 2) * size * 1.02, -size * (0.42 + row * 0.62), one, {
          turn: random.between(-28, 28),
        }),
      ),
    ),
  );
}

function cowries(): string {
  const shell = '#fff0d8';
  const teeth = [-8, -4, 0, 4, 8].map((x) => d`M${x} -2.4v4.8`);
  return heap(
    layers(
      ellipse(0, 0, 15, 11, {
        fill: downward('#fffaf0', shell, '#e0b890'),
        stroke: '#b98a72',
        strokeWidth: 1.6,
      }),
      ellipse(0, 0, 11, 2.4, '#a8604a'),
      path(teeth.join(''), { stroke: '#fffaf0', strokeWidth: 1.5 }),
    ),
    27,
  );
}

function cocoa(): string {
  return heap(
    layers(
      ellipse(0, 0, 15.5, 10, {
        fill: downward('#b5693a', '#8a4526', '#6a301c'),
        stroke: '#4f2418',
        strokeWidth: 1.6,
      }),
      path('M-11 1Q0 5 11 0', { stroke: '#5a2a1a', strokeWidth: 1.6 }),
      ellipse(-4, -4.4, 5, 1.8, { fill: '#fff', fillOpacity: 0.4 }, -10),
    ),
    27,
  );
}

/** Tea leaves pressed into a slab. */
function teaBrick(): string {
  const tea = '#5f5a34';
  return layers(
    path('M-50 -72L-42 -80H58L50 -72Z', lit(tea, 0.12)),
    path('M50 -72L58 -80V-10L50 -2Z', lit(tea, -0.12)),
    rect([-50, -72, 100, 70], 3, across(lit(tea, 0.06), tea, lit(tea, -0.05))),
    rect([-43, -65, 86, 56], 2, { fill: 'none', stroke: lit(tea, 0.16), strokeWidth: 2.4 }),
    path(
      'M0 -14V-36M0 -36C-22 -34 -28 -50 -26 -58C-10 -58 0 -50 0 -36ZM0 -26C20 -24 28 -40 26 -50C10 -50 0 -42 0 -26Z',
      {
        fill: lit(tea, 0.1),
        stroke: lit(tea, 0.2),
        strokeWidth: 2.2,
      },
    ),
  );
}

export const oddMoney = { stone, cowries, cocoa, teaBrick };
