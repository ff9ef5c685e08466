// Wheels from the first to the latest.
import { at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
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
  wire: () =>
    layers(
      circle(0, 0, 62, { stroke: '#353a48', strokeWidth: 9 }),
      circle(0, 0, 55, { stroke: '#dfe5ef', strokeWidth: 4 }),
      spokes(18, () => path('M3 -8L-2 -54', { stroke: '#c6cedb', strokeWidth: 2 })),
      circle(0, 0, 9, '#8b96ab'),
    ),
  tyre: () =>
    layers(
      circle(0, 0, 67, '#353a48'),
      spokes(36, () => rect([-2, -67, 4, 8], 0, '#20232e')),
      circle(0, 0, 46, '#4b5163'),
      circle(0, 0, 42, outward({}, '#f4f7fb', '#a9b4c8')),
      spokes(5, () => path('M-10 -36H10L5 -18H-5Z', '#4b5163')),
      circle(0, 0, 11, '#dfe5ef'),
      spokes(5, () => circle(0, -15, 2.4, '#4b5163')),
    ),
};

export const wheel = (name: keyof typeof wheels) => glossy(wheels[name]());
