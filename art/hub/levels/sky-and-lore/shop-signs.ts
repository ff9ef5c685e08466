// Signs that told those who could not read what a shop sells.
import { thing } from '../../../kit/package-art.ts';
import { at, circle, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { oldStreet } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const board = () =>
  layers(
    path('M-30 2H106M-30 -6V16M-30 14C-8 16 4 12 12 2M100 2q10 -2 9 8q-8 4 -9 -3', {
      stroke: '#3c3550',
      strokeWidth: 5,
    }),
    path('M30 2V18M70 2V18', { stroke: '#5d5476', strokeWidth: 3 }),
    ellipse(50, 56, 47, 42, downward('#c98a4a', '#8f5228')),
    ellipse(50, 56, 40, 35, downward('#fff3d4', '#f1d9a8')),
    [22, 78].map((x) => circle(x, 25, 2.6, '#ffd35a')),
  );

export const shopSign = before<string>(
  oldStreet,
  (size, name) =>
    layers(
      modelled(size, board(), { canvas: [-34, -8, 148, 108] }),
      at(size * 0.24, size * 0.3, thing(name, size * 0.52, { outline: 2, shadow: false })),
    ),
  { size: 0.84, foot: 0.92 },
);
