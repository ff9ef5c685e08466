// A dragon's paw with any number of claws reaches out of the clouds and holds a pearl.

import { thing } from '../../../kit/package-art.ts';
import { cloud } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, clipped, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { heights } from '../places/outdoors.ts';
import { before, modelled } from './modelled.ts';

const toe = (turn: number) =>
  at(
    50,
    58,
    layers(
      path('M-7 -44C-6 -60 -2 -66 8 -70C4 -60 8 -52 7 -42Z', across('#fffbe8', '#f0d79a')),
      path(
        'M-9 -6C-13 -24 -12 -40 -7 -46Q0 -51 7 -46C12 -40 13 -24 9 -6Z',
        across('#7fdc86', '#3fae5e', '#2a7f4a'),
      ),
      path('M-8 -24Q0 -20 8 -24M-9 -35Q0 -31 9 -35', { stroke: '#1b5f38', strokeWidth: 2.4 }),
    ),
    { turn },
  );

const paw = before<number>(
  heights,
  (size, claws) => {
    const spread = 34 + claws * 24;
    const arm = 'M22 56C22 78 30 90 26 114H74C70 90 78 78 78 56Q50 30 22 56Z';
    const scales = Array.from({ length: 20 }, (_, i) => {
      const [x, y] = [22 + (i % 5) * 14 + (Math.floor(i / 5) % 2) * 7, 76 + Math.floor(i / 5) * 11];
      return `M${x - 7} ${y}a7 7 0 0 0 14 0`;
    });
    return modelled(
      size,
      layers(
        path(arm, across('#4fc06a', '#2f9a52', '#1f7040')),
        clipped(path(arm, '#000'), path(scales.join(''), { stroke: '#1b5f38', strokeWidth: 2.4 })),
        Array.from({ length: claws }, (_, i) => toe(-spread / 2 + (i * spread) / (claws - 1))),
        ellipse(50, 58, 27, 22, downward('#c8f0a0', '#8ccf6a')),
        circle(50, 57, 14, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffffff', [0.5, '#ffe3f1'], '#a9b4ee')),
        ellipse(45, 51, 4.4, 3, '#fff', -30),
      ),
      { canvas: [-24, -14, 148, 128] },
    );
  },
  { size: 0.72, foot: 0.88, middle: 0.67 },
);

export const dragonPaw: Draw<[claws: number]> = (width, height, claws) =>
  layers(
    paw(width, height, claws),
    at(width * 0.02, height * 0.2, thing('dragon-face', height * 0.56, { outline: 2.2 })),
    cloud(width * 0.42, height * 0.84, width * 0.38, 3),
    cloud(width * 0.64, height * 0.86, width * 0.36, 6),
  );
