// What somebody has put into the puppy's bowl.
import { colours } from '../../../kit/colour.ts';
import { dogHead } from '../../../kit/dog.ts';
import { thing } from '../../../kit/package-art.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { farOff, moulded, part, wholeCard } from './specimen.ts';

const bone =
  'M-12 -3.4H12C11 -9 19 -10 19 -4.6C24 -3 24 3 19 4.6C19 10 11 9 12 3.4H-12C-11 9 -19 10 -19 4.6C-24 3 -24 -3 -19 -4.6C-19 -10 -11 -9 -12 -3.4Z';

export const dogBowl = wholeCard((food: string) =>
  layers(
    farOff('meadow', 3),
    contactShadow(178, 164, 120, 0.35),
    dogHead({ x: 68, y: 86, scale: 0.96, tilt: 6 }, { look: [1, 0.5], mouth: 0.5 }),
    at(128, 74, part(ellipse(50, 40, 47, 12, '#a8222c'))),
    at(134, 18, thing(food, 88)),
    at(
      128,
      74,
      moulded(path('M3 40C16 54 84 54 97 40L104 82C94 92 6 92 -4 82Z', downward(colours.red, '#d22f35'))),
    ),
    at(178, 144, path(bone, '#fff6e2')),
  ),
);
