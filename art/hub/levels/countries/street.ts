// What stands in the streets of great cities.
import { lit } from '../../../kit/colour.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './toy.ts';

/** A round letter box, always the same one, in the colour told. */
export const letterBox: Draw<[colour: string]> = (width, height, colour) => {
  const body = across(lit(colour, 0.03), [0.3, lit(colour, 0.1)], [0.6, colour], lit(colour, -0.14));
  const box = layers(
    rect([-22, -9, 44, 9], 1.5, across('#5a5470', '#2f2a45')),
    rect([-20, -80, 40, 72], 0, body),
    path('M-24 -78C-24 -92 -14 -98 0 -98C14 -98 24 -92 24 -78Q0 -70 -24 -78Z', body),
    path('M-24 -78Q0 -70 24 -78V-73Q0 -65 -24 -73Z', lit(colour, -0.12)),
    rect([-13, -64, 26, 6], 2, '#2a1a3a'),
    rect([-14, -66, 28, 2.6], 1.2, lit(colour, 0.12)),
    rect([-14, -52, 28, 38], 2, { fill: 'none', stroke: lit(colour, -0.16), strokeWidth: 1.8 }),
    rect([-8, -47, 16, 12], 1, downward('#fff', '#dfe6f2')),
    path('M-8 -47L0 -40L8 -47', { stroke: '#8f9ab5', strokeWidth: 1.4 }),
  );
  return layers(backdrop(width, height, 'meadow', 3), toy(width / 2, height * 0.93, height * 0.84, box));
};
