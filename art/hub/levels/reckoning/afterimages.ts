// A disc that hangs on a white wall, or only seems to.
import { blurred } from '../../../kit/finish.ts';
import { circle, layers, rect } from '../../../kit/svg.ts';

export const disc = (colour: string): string =>
  layers(
    rect([-125, -88, 250, 176], 0, '#fbfaf6'),
    blurred(circle(0, 0, 56, { fill: colour, fillOpacity: 0.85 }), 4, [-60, -60, 120, 120]),
  );
