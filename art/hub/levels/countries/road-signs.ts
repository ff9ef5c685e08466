// Signs at the roadside.
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { flatIcon } from '../../../kit/package-art.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import {
  across,
  at,
  circle,
  clipped,
  downward,
  layers,
  type Point,
  path,
  polygon,
  rect,
} from '../../../kit/svg.ts';

const yellow = '#ffcb1f';
const ink = '#33234a';

/** The package's camel has two humps: one large hump covers both. */
const dromedary = (size: number, colour: string) =>
  at(
    size * 0.08,
    size * 0.08,
    layers(
      flatIcon('camel', size, colour),
      at(0, 0, path('M44 190C70 70 140 18 196 18S312 70 336 190Z', colour), { scale: size / 512 }),
    ),
    { scale: 0.86 },
  );

/** A yellow diamond on a post that warns of an animal: a dromedary, or any by its game-icons name. */
export const animalsAhead: Draw<[animal: string]> = (width, height, animal) => {
  const plate = (side: number, colour: string) =>
    at(width / 2, height * 0.45, rect([-side / 2, -side / 2, side, side], side * 0.1, colour), { turn: 45 });
  const shape = height * 0.43;
  return layers(
    backdrop(width, height, 'meadow', 2),
    finished(
      layers(
        rect([width / 2 - 4, height * 0.4, 8, height * 0.7], 2, across('#c9d3e2', '#7f8aa5')),
        plate(height * 0.585, downward(lit(yellow, 0.06), yellow)),
        plate(height * 0.53, ink),
        plate(height * 0.5, downward(lit(yellow, 0.06), yellow)),
      ),
      { size: 120, box: [0, 0, width, height], outline: 2.2 },
    ),
    at(
      width / 2 - shape / 2,
      height * 0.45 - shape / 2,
      animal === 'dromedary' ? dromedary(shape, ink) : flatIcon(animal, shape, ink),
    ),
  );
};

const shapes = {
  octagon: Array.from({ length: 8 }, (_, i): Point => {
    const angle = ((i + 0.5) * Math.PI) / 4;
    return [52 * Math.cos(angle), 52 * Math.sin(angle)];
  }),
  triangle: [
    [0, -50],
    [54, 42],
    [-54, 42],
  ],
  square: [
    [-44, -44],
    [44, -44],
    [44, 44],
    [-44, 44],
  ],
  circle: Array.from({ length: 40 }, (_, i): Point => {
    const angle = (i * Math.PI) / 20;
    return [50 * Math.cos(angle), 50 * Math.sin(angle)];
  }),
} satisfies Record<string, Point[]>;

/** A sign after a snowstorm: only its shape is left. */
export const snowedUp: Draw<[shape: keyof typeof shapes]> = (width, height, shape) => {
  const [x, y, scale] = [width / 2, height * 0.47, height * 0.0076];
  const outline = polygon(shapes[shape]);
  const drifts = 'M-70 30C-40 14 -30 34 -6 22C16 12 30 30 70 8V70H-70Z';
  const plate = layers(
    path(outline, { fill: '#c3d3ea', stroke: '#c3d3ea', strokeWidth: 8 }),
    path(outline, { fill: downward('#ffffff', '#e3f1fc'), stroke: '#ffffff', strokeWidth: 5 }),
    clipped(
      path(outline, '#000'),
      layers(
        path(drifts, { fill: '#bfdcf2', fillOpacity: 0.7 }),
        [-30, -8, 16, 34].map((px, i) =>
          circle(px, -20 + (i % 3) * 17, 4 + (i % 2) * 3, { fill: '#d3e8f7', fillOpacity: 0.8 }),
        ),
      ),
    ),
  );
  return layers(
    backdrop(width, height, 'ice', 1),
    finished(
      layers(rect([x - 4, y, 8, height * 0.7], 2, across('#c9d3e2', '#7f8aa5')), at(x, y, plate, { scale })),
      { size: 120, box: [0, 0, width, height], outline: 2.2 },
    ),
  );
};
