// Cloths waved before a bull.
import { tone } from '../../../kit/colour.ts';
import { across, at, layers, path } from '../../../kit/svg.ts';
import { cardPart, farOff, mirroredThing, wholeCard } from './specimen.ts';

const SWUNG =
  'M124 26H222C214 60 236 84 246 118C226 112 216 130 196 122C178 116 170 134 150 124C144 96 132 60 124 26Z';

export const clothForTheBull = wholeCard((colour: string) => {
  const [light, dark] = [tone(colour, 0.04), tone(colour, -0.1, 1, -6)];
  return layers(
    farOff('meadow', 2),
    at(2, 62, mirroredThing('ox', 112)),
    cardPart(
      path('M112 25H236', { stroke: '#a8714a', strokeWidth: 7 }),
      path(SWUNG, across(light, dark, light, dark, light)),
    ),
    path('M140 150Q176 166 214 150M236 40Q248 52 246 70', { stroke: '#fff', strokeWidth: 4 }),
  );
});
