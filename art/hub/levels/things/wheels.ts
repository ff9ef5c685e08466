// Early wheels: made of planks, with spokes, of stone, and sawn off a trunk.
import { at, circle, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const spokes = (count: number, draw: () => string) =>
  Array.from({ length: count }, (_, i) => at(0, 0, draw(), { turn: (i * 360) / count }));

const wheels = {
  solid: () =>
    layers(
      circle(0, 0, 66, downward('#c98a4e', '#94592c')),
      path('M-22 -62V62M22 -62V62', { stroke: '#5e3418', strokeWidth: 4 }),
      path(
        'M-46 -30C-40 -10 -44 14 -40 34M-8 -58C-4 -34 -10 -30 -6 -20M6 24C10 40 4 48 8 60M42 -36C38 -10 46 8 40 38',
        { stroke: '#7a4822', strokeWidth: 2.4 },
      ),
      path('M-54 -30H54M-54 34H54', { stroke: '#7a4822', strokeWidth: 9 }),
      circle(0, 0, 13, '#3b2018'),
      circle(0, 0, 8, '#8a5a34'),
    ),
  spoked: () =>
    layers(
      circle(0, 0, 59, { stroke: '#a5642f', strokeWidth: 15 }),
      circle(0, 0, 66, { stroke: '#6b7384', strokeWidth: 4 }),
      spokes(10, () => path('M-4 -14L-5 -54H5L4 -14Z', '#c98a4e')),
      circle(0, 0, 17, downward('#b87a42', '#7a4822')),
      circle(0, 0, 7, '#3b2018'),
    ),
  stone: () =>
    layers(
      circle(0, 0, 67, downward('#d3d0d8', '#8f8a9a')),
      path('M-40 -34l9 5M-12 -50l7 8M30 -42l-6 8M48 -8l-9 3M36 32l-8 -5M4 50l-2 -9M-34 40l8 -6M-52 4l10 1', {
        stroke: '#6f6a7c',
        strokeWidth: 3.4,
      }),
      path('M-60 -14L-44 -20L-38 -8M20 62L26 48L40 46', { stroke: '#7d788a', strokeWidth: 2.4 }),
      circle(0, 0, 16, '#6f6a7c'),
      circle(1, 2, 13, '#3a3646'),
    ),
  /** A wheel sawn off a trunk, bark and all. */
  slice: () =>
    layers(
      circle(0, 0, 67, '#6e4227'),
      circle(0, 0, 59, outward({}, '#f0c283', '#dba662')),
      [52, 44, 36, 28, 21].map((r, i) =>
        ellipse(i % 2 ? 1 : -1, 0, r, r - 1.6, { fill: 'none', stroke: '#b57a40', strokeWidth: 2 }),
      ),
      path('M14 -6L58 -20L16 2Z', '#7a4822'),
      circle(0, 0, 14, '#3b2018'),
    ),
};

export const wheel = (name: keyof typeof wheels) => glossy(wheels[name]());
