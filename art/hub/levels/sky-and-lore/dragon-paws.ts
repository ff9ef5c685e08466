// A dragon's paw with any number of claws reaches out of the clouds and holds a pearl.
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
        across('#ffd84a', '#f0a51e', '#c97a12'),
      ),
      path('M-8 -20Q0 -16 8 -20M-9 -32Q0 -28 9 -32', { stroke: '#a8660f', strokeWidth: 2.4 }),
    ),
    { turn },
  );

const paw = before<number>(
  heights,
  (size, claws) => {
    const spread = 34 + claws * 24;
    const arm = 'M30 62C26 80 28 96 24 112H76C72 96 74 80 70 62Z';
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
        circle(50, 60, 24, downward('#ffd84a', '#e0941a')),
        circle(50, 59, 17, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffffff', [0.5, '#ffe3f1'], '#a9b4ee')),
        ellipse(44, 52, 5, 3.4, '#fff', -30),
      ),
      { canvas: [-24, -14, 148, 128] },
    );
  },
  { size: 0.76, foot: 0.89 },
);

export const dragonPaw: Draw<[claws: number]> = (width, height, claws) =>
  layers(
    paw(width, height, claws),
    cloud(width * 0.2, height * 0.85, width * 0.42, 3),
    cloud(width * 0.42, height * 0.87, width * 0.4, 6),
  );
