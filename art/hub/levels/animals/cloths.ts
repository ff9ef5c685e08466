// Cloths before a bull: three hang still, one is waved.
import { tone } from '../../../kit/colour.ts';
import { across, at, layers, path } from '../../../kit/svg.ts';
import { cardPart, farOff, mirroredThing, wholeCard } from './specimen.ts';

interface Cloth {
  colour: string;
  waved?: boolean;
}

export const clothForTheBull = wholeCard(({ colour, waved }: Cloth) => {
  const [light, dark] = [tone(colour, 0.04), tone(colour, -0.1, 1, -6)];
  const folds = across(light, dark, light, dark, light);
  const still = 'M124 26H222L226 140Q210 132 196 140T166 140T138 140L120 136Z';
  const swung =
    'M124 26H222C214 60 236 84 246 118C226 112 216 130 196 122C178 116 170 134 150 124C144 96 132 60 124 26Z';
  return layers(
    farOff('savanna', 2),
    at(2, 62, mirroredThing('ox', 112)),
    cardPart(path('M112 25H236', { stroke: '#a8714a', strokeWidth: 7 }), path(waved ? swung : still, folds)),
    waved && path('M140 150Q176 166 214 150M236 40Q248 52 246 70', { stroke: '#fff', strokeWidth: 4 }),
  );
});
