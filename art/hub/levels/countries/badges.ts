// Plants that nations pin to their coats, shown beside a sheep.
import { animalPicture } from '../../../kit/animals/herd.ts';
import { flatThing } from '../../../kit/package-art.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, layers, path } from '../../../kit/svg.ts';
import { toy } from './toy.ts';

/**
 * Puts one plant badge beside a sheep in a far meadow. Each badge is a function without arguments
 * that returns its drawing with the foot near (0, 0), so pinnedOn can stand any of them on the
 * same spot. Package pictures get there by a shift of 50 left and 100 up for a size of 100, while
 * the leek is drawn here by hand. Nothing is drawn until pinnedOn calls the chosen function.
 */
const ready = (name: string) => () => at(-50, -100, flatThing(name, 100));

/**
 * The leek is drawn around its own middle and then lifted by 57, so the root tips at 56 land at -1
 * and the longest leaves at -52 reach -109. That keeps it about as big as the package badges.
 */
function leek(): string {
  // Leaves differ only in outline and two shades. They are painted wide outer pair first, then the
  // upright inner pair, and the white stalk afterwards covers their lower ends.
  const blade = (line: string, from: string, to: string) => path(line, across(from, to));
  return at(
    0,
    -57,
    layers(
      path('M-5 44C-8 50 -12 50 -14 54M0 46V56M5 44C8 50 12 50 14 54M-3 45L-6 55M3 45L6 55', {
        stroke: '#d9c79a',
        strokeWidth: 2.4,
      }),
      blade('M-3 4C-10 -18 -24 -30 -40 -36C-30 -16 -20 2 -8 14Z', '#2f8a3c', '#4fae48'),
      blade('M3 4C10 -18 24 -30 40 -36C30 -16 20 2 8 14Z', '#3f9a42', '#2a7a38'),
      blade('M-7 8C-12 -18 -18 -38 -24 -52C-8 -40 2 -18 3 8Z', '#5fbf4e', '#3f9a42'),
      blade('M7 8C12 -18 16 -38 24 -52C8 -40 -4 -18 -4 8Z', '#74cc58', '#3f9a42'),
      path('M-9 8C-10 20 -10 30 -11 36C-12 48 12 48 11 36C10 30 10 20 9 8C4 -2 -4 -2 -9 8Z', {
        fill: across('#ffffff', '#f3f6dc', '#cfdcae'),
      }),
      path('M-9 8C-4 -2 4 -2 9 8L9.6 20Q0 12 -9.6 20Z', across('#b6e08a', '#94cc6a', '#6fae4e')),
      path('M-4 18V38M3 16V39', { stroke: '#b9cc94', strokeWidth: 1.4 }),
    ),
  );
}

/**
 * The keys double as the type of the badge argument, so a new entry here can be used in a level at
 * once.
 */
const badges = {
  leek,
  rose: ready('rose'),
  shamrock: ready('shamrock'),
  'maple-leaf': ready('maple-leaf'),
};

/**
 * Everything scales with the picture. At 400 by 300 the sheep starts at x -40 in a box 344 by 306,
 * and the badge is set at (276, 285) with size 210. The badge comes last because it overlaps the
 * sheep's box and must lie on top.
 */
export const pinnedOn: Draw<[badge: keyof typeof badges]> = (width, height, badge) =>
  layers(
    farHabitat(width, height, 'meadow', 5),
    at(width * -0.1, height * 0.02, animalPicture(width * 0.86, height * 1.02, 'sheep', 'glad', { wave: 0 })),
    toy(width * 0.69, height * 0.95, height * 0.7, badges[badge]()),
  );
