// A house number in the digits of Cairo.
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const digits = {
  five: 'M0 -40C22 -14 32 2 30 18A30 26 0 0 1 -30 18C-32 2 -22 -14 0 -40Z',
  zero: 'M0 -8L10 2L0 12L-10 2Z',
  seven: 'M-32 -38L0 42L32 -38',
  one: 'M-5 -40Q8 0 5 42',
};

export const housePlate = (digit: keyof typeof digits): string =>
  layers(
    toy(rect([-74, -66, 148, 132], 16, downward('#3f78d8', '#2450a8'))),
    rect([-65, -57, 130, 114], 10, { stroke: '#fff', strokeWidth: 4 }),
    path(digits[digit], { stroke: '#fff', strokeWidth: 13, ...(digit === 'zero' && { fill: '#fff' }) }),
  );
