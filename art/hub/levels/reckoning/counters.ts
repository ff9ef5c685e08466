// A clicker for counting.
import { colours, tone } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const counter = (number: number): string =>
  layers(
    toy(
      layers(
        rect([-12, -80, 24, 30], 6, downward('#ff8a7a', colours.red)),
        circle(66, 22, 15, { stroke: '#8d97b3', strokeWidth: 8 }),
        path(
          'M-64 6A64 64 0 0 1 64 6V34A44 44 0 0 1 20 78H-20A44 44 0 0 1 -64 34Z',
          downward('#f5f8ff', '#a9b4d0'),
        ),
      ),
    ),
    rect([-49, -18, 98, 62], 10, tone('#3d4468', -0.05)),
    [-46, 1].map((x) => rect([x, -15, 45, 56], 6, downward('#d9d2c4', [0.5, '#fffdf4'], '#d9d2c4'))),
    [...String(number)].map((digit, i) =>
      lettering(digit, i * 47 - 23.5, 31, { size: 50, outline: 0, colour: '#3b2f55' }),
    ),
  );
