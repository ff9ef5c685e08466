// Single feathers.

import { tone } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { at, clipped, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded } from './specimen.ts';

const vane = 'M50 0C66 8 72 34 66 58C62 70 56 76 51 78C44 74 36 66 35 52C32 30 38 8 50 0Z';
const quill = (colour: string) => path('M50 6C52 40 50 70 48 100', { stroke: colour, strokeWidth: 3 });
const barbs = (colour: string) => {
  const lines = Array.from(
    { length: 13 },
    (_, i) => `M50 ${18 + i * 5}L76 ${4 + i * 5}M50 ${18 + i * 5}L26 ${6 + i * 5}`,
  );
  return clipped(
    path(vane, '#000'),
    path(lines.join(''), { stroke: colour, strokeWidth: 1.2, strokeOpacity: 0.7 }),
  );
};

const feathers = {
  goose: () =>
    layers(
      moulded(quill('#e6d3b0'), path(vane, downward('#ffffff', '#dde5f0'))),
      barbs('#b9c4d6'),
      quill('#d9c29a'),
    ),
  owl: () =>
    layers(
      moulded(quill('#e6d3b0'), path(vane, downward('#c98b55', '#8f5b38'))),
      clipped(
        path(vane, '#000'),
        path([14, 27, 40, 53, 66].map((y) => `M20 ${y}Q50 ${y + 10} 80 ${y}`).join(''), {
          stroke: '#4f3428',
          strokeWidth: 5,
        }),
      ),
      barbs('#f0c79c'),
      quill('#f2dfbe'),
    ),
  peacock: () => {
    const plume = Array.from(
      { length: 22 },
      (_, i) =>
        d`M50 ${34 + i * 2.6}q${14 + i * 0.2} -4 ${26 - i * 0.6} -18M50 ${34 + i * 2.6}q${-14 - i * 0.2} -4 ${-26 + i * 0.6} -18`,
    );
    return layers(
      moulded(
        path(plume.join(''), { stroke: '#3f9a52', strokeWidth: 3 }),
        quill('#cfe08a'),
        ellipse(50, 26, 25, 26, downward('#b7c93a', '#4f9a3a')),
      ),
      ellipse(50, 28, 18, 19, '#c9822e'),
      ellipse(50, 30, 13, 14, '#1fb5b0'),
      path('M50 24C54 18 62 22 60 31C58 39 54 41 50 41C46 41 42 39 40 31C38 22 46 18 50 24Z', '#23308f'),
    );
  },
  ostrich: () => {
    const random = chance(9);
    const curls = Array.from({ length: 40 }, (_, i) => {
      const side = i % 2 ? 1 : -1;
      const y = 8 + i * 1.7;
      const reach = (14 + 16 * Math.sin((Math.PI * (i + 6)) / 46)) * random.between(0.85, 1.1);
      return d`M50 ${y}c${side * reach * 0.5} ${-8} ${side * reach} ${-4} ${side * reach} 8`;
    });
    return layers(
      moulded(quill('#e6d3b0'), path(curls.join(''), { stroke: '#5a5166', strokeWidth: 5.5 })),
      path(curls.slice(4).join(''), { stroke: tone('#5a5166', 0.16), strokeWidth: 1.4 }),
      quill('#e6d3b0'),
    );
  },
};

export const featherStudy = seenIn(
  'stage',
  (name: keyof typeof feathers) => at(50, 50, at(-50, -50, feathers[name]()), { turn: 18 }),
  { hangs: true },
);
