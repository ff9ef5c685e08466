// An ostrich, and its foot under a magnifying glass, with one to four toes.
import { animal } from '../../../kit/animals/herd.ts';
import { tone } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { tuft } from '../../../kit/scenery/plants.ts';
import { limbPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { magnified } from './lens.ts';
import { part } from './specimen.ts';

/** The toes of a foot: each one's degrees from straight ahead, and its size. */
const toesOf = {
  1: [[0, 1.06]],
  2: [
    [-26, 1.06],
    [34, 0.86],
  ],
  3: [
    [-50, 0.9],
    [0, 1],
    [50, 0.9],
  ],
  4: [
    [-68, 0.88],
    [-23, 0.96],
    [23, 0.96],
    [68, 0.88],
  ],
} satisfies Record<number, [turn: number, size: number][]>;

const skin = '#dcae94';
const folds = { stroke: tone(skin, -0.16), strokeWidth: 2.2 };

/** A foot from the front, pointing down, its ankle on the origin. */
function foot(count: keyof typeof toesOf): string {
  const light = downward(tone(skin, 0.05), tone(skin, -0.06));
  const toe = layers(
    part(
      path(limbPath([0, 0], 7.6, [0, 41], 9.6), light),
      path('M-6 44C-6 37 6 37 6 44C6 54 3 58 0 59C-3 58 -6 54 -6 44Z', '#5d4a5c'),
    ),
    path('M-5 20q5 3 10 0M-6 29q6 3 12 0', folds),
    ellipse(-2, 45, 1.4, 3, { fill: '#fff', fillOpacity: 0.55 }),
  );
  const toes: readonly (readonly [number, number])[] = toesOf[count];
  return layers(
    toes.map(([turn, scale]) => at(0, 0, toe, { turn: -turn, scale })),
    finished(path(limbPath([0, -60], 9, [0, 0], 12), light), {
      size: 100,
      shadow: false,
      box: [-20, -80, 40, 100],
    }),
    path('M-6 -30q6 3 12 0M-6 -21q6 3 12 0M-7 -12q7 3 14 0', folds),
  );
}

export const ostrichFoot: Draw<[count: keyof typeof toesOf]> = (width, height, count) => {
  const ground = height * 0.97;
  const inside = layers(
    rect([-70, -70, 140, 140], 0, downward('#fffbe6', '#ffe3a0')),
    ellipse(0, 36, 50, 11, { fill: '#8a4a1e', fillOpacity: 0.25 }),
    at(0, -20, foot(count), { scale: 1.1 }),
  );
  return layers(
    farHabitat(width, height, 'savanna', 2),
    contactShadow(width * 0.23, ground - 4, 90, 0.35),
    at(
      width * 0.25,
      ground,
      animal('ostrich', 'calm', { look: [1, 0.4], turn: 0.3, tilt: 8, brows: 0.9, mouth: 0.4 }),
      {
        scale: 0.74,
      },
    ),
    [0.1, 0.2, 0.3, 0.4].map((x, i) =>
      tuft(width * x, height * 1.02, height * 0.3, i % 2 ? '#c99a3a' : '#e0b54a', i + 2),
    ),
    magnified(width * 0.67, height * 0.47, 57, inside),
  );
};
