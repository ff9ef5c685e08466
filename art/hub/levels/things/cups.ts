// What tea is drunk from.
import { d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const leaves = 'M-34 -34C-20 -46 -4 -32 8 -42C20 -46 30 -38 34 -34C20 -26 -20 -26 -34 -34Z';

const cups = {
  gourd: () =>
    layers(
      path(
        'M-34 -34C-40 -14 -60 0 -56 28C-52 54 -28 62 0 62S52 54 56 28C60 0 40 -14 34 -34Z',
        downward('#a5622f', '#5e3016'),
      ),
      path('M-50 8C-30 20 30 20 50 8M-52 20C-30 32 30 32 52 20', { stroke: '#e8b060', strokeWidth: 3 }),
      ellipse(0, -36, 38, 11, '#dfe5ef'),
      ellipse(0, -36, 31, 7.5, '#4a2a1c'),
      path(leaves, '#7fae3a'),
    ),
  holder: () =>
    layers(
      path('M-33 -66H33L29 56H-29Z', '#eaf6fc'),
      path('M-32 -44H32L29 52H-29Z', downward('#d98a3a', '#a8521f')),
      ellipse(0, -44, 32, 6, '#eaa658'),
      path('M36 -8C66 -14 66 36 34 32', { stroke: '#a9b4c8', strokeWidth: 8 }),
      path('M-37 -16H37L34 58Q0 68 -34 58Z', downward('#f1f4f9', '#98a3b8')),
      [-22, 0, 22].map((x) =>
        path(d`M${x} -6C${x + 12} 8 ${x + 10} 26 ${x} 42C${x - 10} 26 ${x - 12} 8 ${x} -6Z`, '#6b7890'),
      ),
      path('M-36 -14H36M-35 52H35', { stroke: '#fff', strokeWidth: 3 }),
    ),
  bowl: () =>
    layers(
      path('M-66 -26C-62 26 -36 48 -26 50V60H26V50C36 48 62 26 66 -26Z', downward('#ffffff', '#d3e0ef')),
      path('M-62 -6C-40 10 40 10 62 -6', { stroke: '#2f6fd0', strokeWidth: 4 }),
      [-38, -13, 13, 38].map((x) => path(d`M${x} 8L${x + 8} 20L${x} 32L${x - 8} 20Z`, '#2f6fd0')),
      ellipse(0, -26, 66, 14, '#fff'),
      ellipse(0, -24, 58, 10, '#b5d36a'),
    ),
  mug: () =>
    layers(
      path('M40 -24C84 -30 84 38 38 34', { stroke: '#2f9ad6', strokeWidth: 13 }),
      path('M-46 -44H46V46Q46 60 32 60H-32Q-46 60 -46 46Z', downward('#5cc0f7', '#2585c4')),
      ellipse(0, -44, 46, 11, '#d6f0ff'),
      ellipse(0, -43, 38, 7.5, '#a8521f'),
      path('M0 36C-30 16 -18 -8 0 6C18 -8 30 16 0 36Z', '#fff'),
    ),
};

export const cup = (name: keyof typeof cups) => glossy(cups[name]());
