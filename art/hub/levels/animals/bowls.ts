// The puppy's bowl, and what somebody has put into it.
import { animal } from '../../../kit/animals/herd.ts';
import { colours } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const bone =
  'M-12 -3.4H12C11 -9 19 -10 19 -4.6C24 -3 24 3 19 4.6C19 10 11 9 12 3.4H-12C-11 9 -19 10 -19 4.6C-24 3 -24 -3 -19 -4.6C-19 -10 -11 -9 -12 -3.4Z';

/** The puppy behind its bowl. It would eat any of the four foods. */
export const dogBowl: Draw<[food: string]> = (width, height, food) => {
  const [x, foot] = [width * 0.7, height * 0.97];
  return layers(
    farHabitat(width, height, 'meadow', 3),
    contactShadow(width * 0.29, foot - 4, 110, 0.35),
    at(
      width * 0.29,
      foot - 2,
      animal('dog', 'calm', {
        look: [1, 0.5],
        turn: 0.34,
        tilt: 6,
        mouth: 0.8,
        smile: 1,
        brows: 0.9,
        tail: 1,
      }),
      {
        scale: 0.88,
      },
    ),
    contactShadow(x, foot, 130, 0.35),
    cardPart(ellipse(x, foot - 42, 53, 12, '#a8222c')),
    at(x - 46, foot - 118, thing(food, 92, { shadow: false })),
    cardPart(
      path(
        `M${x - 54} ${foot - 42}C${x - 40} ${foot - 26} ${x + 40} ${foot - 26} ${x + 54} ${foot - 42}L${x + 62} ${foot - 2}Q${x} ${foot + 10} ${x - 62} ${foot - 2}Z`,
        downward(colours.red, '#d22f35'),
      ),
    ),
    at(x, foot - 15, path(bone, '#fff6e2')),
  );
};
