// Animals' tracks in fresh snow.
import { blurred } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { glintPath } from '../../../kit/shapes.ts';
import { at, d, downward, ellipse, group, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

/** Prints are drawn about their middle, pointing upwards, some 40 units long. */
const claw = (x: number, y: number) => d`M${x - 1.6} ${y}L${x} ${y - 6}L${x + 1.6} ${y}Z`;
const toes = (places: readonly Point[], rx: number, ry: number) =>
  places.map(([x, y]) => ellipse(x, y, rx, ry, 'currentColor', x * 1.4));

const prints = {
  paw: () =>
    layers(
      path('M0 -2C9 -2 15 8 14 14C12 20 5 16 0 16C-5 16 -12 20 -14 14C-15 8 -9 -2 0 -2Z', 'currentColor'),
      toes(
        [
          [-14, -6],
          [-5.5, -15],
          [5.5, -15],
          [14, -6],
        ],
        4.6,
        6.6,
      ),
      path(
        [
          [-15, -14],
          [-6, -23],
          [6, -23],
          [15, -14],
        ]
          .map(([x, y]) => claw(x!, y!))
          .join(''),
        'currentColor',
      ),
    ),
  hoof: () =>
    path(
      'M-2 -20C-13 -12 -15 6 -11 17C-7 20 -3 18 -2 14ZM2 -20C13 -12 15 6 11 17C7 20 3 18 2 14Z',
      'currentColor',
    ),
  bird: () => path('M0 4V-22M0 4L-15 -13M0 4L15 -13M0 4V20', { stroke: 'currentColor', strokeWidth: 5 }),
  longFoot: () => ellipse(0, 0, 7.4, 19, 'currentColor'),
  shortFoot: () => ellipse(0, 0, 6, 9, 'currentColor'),
};

/** Where each print lies when the trail leads upwards. */
type Step = readonly [print: keyof typeof prints, x: number, y: number];
const trails: Record<string, readonly Step[]> = {
  hare: [
    ['longFoot', -19, -86],
    ['longFoot', 19, -92],
    ['shortFoot', 3, -46],
    ['shortFoot', -5, -18],
    ['longFoot', -19, 44],
    ['longFoot', 19, 38],
    ['shortFoot', 3, 84],
    ['shortFoot', -5, 112],
  ],
  wolf: [
    ['paw', 22, -78],
    ['paw', -22, 0],
    ['paw', 22, 78],
  ],
  deer: [
    ['hoof', 18, -78],
    ['hoof', -18, 0],
    ['hoof', 18, 78],
  ],
  crow: [
    ['bird', 22, -78],
    ['bird', -22, 0],
    ['bird', 22, 78],
  ],
};

export const snowTrack = wholeCard((whose: string) => {
  const random = chance(whose.length);
  const drifts = Array.from({ length: 7 }, () =>
    ellipse(
      random() * 250,
      random() * 176,
      random.between(40, 80),
      random.between(10, 22),
      random.pick(['#fff', '#a9cbea']),
    ),
  );
  const glints = Array.from({ length: 9 }, () =>
    glintPath(random() * 250, random() * 176, random.between(3, 7)),
  );
  const trail = (colour: string) =>
    at(
      125,
      58,
      layers(trails[whose]!.map(([print, x, y]) => at(x, y, prints[print](), { scale: 1.55 }))).replaceAll(
        'currentColor',
        colour,
      ),
      { turn: 78, scale: 0.86 },
    );
  return layers(
    rect([0, 0, 250, 176], 0, downward('#eaf6ff', '#c4dff4')),
    group({ opacity: 0.6 }, blurred(layers(drifts), 9, [0, 0, 250, 176])),
    path(glints.join(''), '#fff'),
    at(0, 3, trail('#ffffff')),
    trail('#4f7fb4'),
    at(0, 2, group({ opacity: 0.75 }, trail('#7fabd6'))),
  );
});
