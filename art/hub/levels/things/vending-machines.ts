// A machine with a slot for coins, and its goods behind glass.
import { flatThing } from '../../../kit/package-art.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

export const vending = (goods: string): string =>
  glossy(
    layers(
      [-66, 52].map((x) => rect([x, 70, 14, 8], 2, '#2c2f3a')),
      rect([-80, -78, 160, 150], 12, downward('#ff7a5c', '#d8402f')),
      rect([-70, -69, 108, 108], 6, '#dff4ff'),
      [0, 1, 2, 3].map((i) => at(-66 + (i % 2) * 52, -67 + Math.floor(i / 2) * 53, flatThing(goods, 47))),
      path('M-70 -16H38M-70 37H38', { stroke: '#8b96ab', strokeWidth: 5 }),
      rect([50, -60, 18, 30], 4, '#2c2f3a'),
      rect([57, -54, 4, 18], 1, '#ffd23f'),
      rect([50, -18, 18, 10], 3, '#ffe27a'),
      rect([-58, 46, 84, 17], 5, '#5a1f2a'),
    ),
  );
