// A toreador's cloth on the washing line, and a bull who wonders about it.
import { animal } from '../../../kit/animals/herd.ts';
import { tone } from '../../../kit/colour.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const hung =
  'M126 22Q180 30 238 20C232 48 244 70 236 104C222 98 212 112 198 106C184 100 172 114 158 108C146 104 138 112 128 106C136 76 120 50 126 22Z';

export const clothForTheBull: Draw<[colour: string]> = (width, height, colour) => {
  const [light, dark] = [tone(colour, 0.04), tone(colour, -0.1, 1, -6)];
  return layers(
    farHabitat(width, height, 'meadow', 2),
    path(`M0 12Q125 30 ${width} 14`, { stroke: '#fff6e2', strokeWidth: 3.4 }),
    contactShadow(76, height * 0.95, 140, 0.35),
    at(76, height * 0.96, animal('bull', 'calm', { look: [1, -0.5], turn: 0.3, brows: 0.9, tilt: 6 }), {
      scale: 0.74,
    }),
    cardPart(path(hung, across(light, dark, light, dark, light))),
    cardPart([140, 182, 224].map((x, i) => rect([x, 14 + (i % 2) * 3, 6, 16], 2, '#e0a060'))),
  );
};
