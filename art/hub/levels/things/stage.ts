// The stage of these levels: one ground for all four pictures, the thing about its middle.
import { type Finish, finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import { staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, layers } from '../../../kit/svg.ts';

/** In the order of the ground's own colours. */
const hues = ['orange', 'blue', 'green', 'purple', 'pink', 'teal'] as const;
export type Hue = (typeof hues)[number];
const cloths = ['yellow', 'red', 'green', 'blue'] as const;
export type Cloth = (typeof cloths)[number];

/** `draw` draws about the origin, within 115 to either side and 78 up and down. */
export const onRays =
  <Shown>(hue: Hue, draw: (shown: Shown) => string): Draw<[shown: Shown]> =>
  (width, height, shown) =>
    layers(backdrop(width, height, 'rays', hues.indexOf(hue)), at(width / 2, height / 2, draw(shown)));

/** The same on a plate; the drawing's foot lies some 62 below the middle. */
export const onPlate =
  <Shown>(cloth: Cloth, draw: (shown: Shown) => string): Draw<[shown: Shown]> =>
  (width, height, shown) =>
    layers(backdrop(width, height, 'table', cloths.indexOf(cloth)), at(width / 2, height / 2, draw(shown)));

/** Drawings from the package, by name. */
export const things = (hue: Hue): Draw<[name: string]> =>
  onRays(hue, (name) => at(-66, -69, thing(name, 132)));

export const served =
  (cloth: Cloth): Draw<[name: string]> =>
  (width, height, name) =>
    staged(width, height, 'table', (size) => thing(name, size), { seed: cloths.indexOf(cloth), size: 0.78 });

export const FIELD: Box = [-118, -82, 236, 164];

/** The house finish for what is drawn about the origin. */
export const glossy = (drawing: string, finish: Partial<Finish> = {}): string =>
  finished(drawing, { size: 130, box: FIELD, outline: 2.6, ...finish });
