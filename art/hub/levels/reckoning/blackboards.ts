// A number in chalk on a school blackboard.
import { lettering } from '../../../kit/lettering.ts';
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const blackboard = (number: number): string =>
  layers(
    toy(rect([-112, -70, 224, 138], 8, downward('#d99a5e', '#a9653a'))),
    rect([-101, -59, 202, 116], 3, downward('#2f6b58', '#25574a')),
    path('M-88 -42Q-40 -50 20 -44M10 44Q60 50 88 42', {
      stroke: '#fff',
      strokeOpacity: 0.1,
      strokeWidth: 10,
    }),
    lettering(String(number), 0, 23, { size: 66, outline: 0, colour: '#fdfcf2', maxWidth: 184 }),
    rect([54, 62, 30, 7], 3, '#fff') + rect([26, 62, 20, 7], 3, '#ffd76a'),
  );
