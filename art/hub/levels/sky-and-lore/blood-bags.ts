// A bag of blood with its group on the label.
import { lettering } from '../../../kit/lettering.ts';
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
import { before, modelled } from './modelled.ts';

export const bloodBag = before<string>(
  indoors('laboratory', 2),
  (size, group) =>
    modelled(
      size,
      layers(
        path('M42 -2H58V10H42Z', '#dfe8f2'),
        rect([14, 6, 72, 78], 12, downward('#f7fbff', '#dbe6f2')),
        path('M20 26Q50 20 80 26V68Q80 78 70 78H30Q20 78 20 68Z', downward('#f04a52', '#b3142c')),
        rect([27, 34, 46, 34], 4, '#ffffff'),
        lettering(group, 50, 59, { size: 23, outline: 0, colour: '#c81e34', maxWidth: 42 }),
        path('M38 84V94Q38 102 48 102M62 84V92', { stroke: '#d8303a', strokeWidth: 4.4 }),
      ),
      { canvas: [12, -4, 76, 108] },
    ),
  { size: 0.82, foot: 0.9 },
);
