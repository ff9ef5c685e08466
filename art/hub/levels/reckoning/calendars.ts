// A tear-off calendar that shows one number.
import { colours, tone } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const calendarLeaf = (number: number): string =>
  layers(
    toy(
      layers(
        rect([-58, -62, 116, 136], 10, '#d9dfec'),
        rect([-58, -66, 116, 134], 10, downward('#fff', '#f3f0ea')),
        path(
          'M-58 -34V-56Q-58 -66 -48 -66H48Q58 -66 58 -56V-34Z',
          downward(tone(colours.red, 0.06), colours.red),
        ),
        [-30, 30].map((x) => rect([x - 5, -77, 10, 26], 5, '#7b8299')),
      ),
    ),
    lettering(String(number), 0, 45, { size: 78, outline: 0, colour: '#3b2f55' }),
  );
