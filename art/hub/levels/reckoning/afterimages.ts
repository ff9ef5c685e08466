// An afterimage: the blurred disc that one sees on a white wall after staring at a coloured spot.
import { blurred } from '../../../kit/finish.ts';
import { circle, layers, rect } from '../../../kit/svg.ts';

export const disc = (colour: string): string =>
  layers(
    rect([-125, -88, 250, 176], 0, '#fbfaf6'),
    blurred(circle(0, 0, 56, { fill: colour, fillOpacity: 0.85 }), 4, [-60, -60, 120, 120]),
  );
