// What the drawings of this folder share: a square of 100 units for a single thing, or a whole card.
import { finished } from '../../../kit/finish.ts';
import { flatThing } from '../../../kit/package-art.ts';
import { farHabitat, type Habitat } from '../../../kit/scenery/habitats.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, layers, mirrored } from '../../../kit/svg.ts';

type Drawings = Parameters<typeof layers>;

/** Drawings may reach a little beyond their square. */
const box = [-22, -14, 144, 128] as const;

/** The house finish round one part of a thing that is 100 units large. */
export const moulded = (...drawings: Drawings): string => finished(layers(...drawings), { size: 100, box });

/** The same without its own shadow, for what touches another part. */
export const part = (...drawings: Drawings): string =>
  finished(layers(...drawings), { size: 100, box, shadow: false });

/** The same for what is drawn on a whole card. */
export const cardPart = (...drawings: Drawings): string =>
  finished(layers(...drawings), { size: 140, box: [0, 0, 250, 176], shadow: false });

/** A wide-awake eye that looks to the left. */
export const eye = (x: number, y: number, radius = 5): string =>
  layers(
    circle(x, y, radius, '#fff'),
    circle(x - radius * 0.14, y, radius * 0.68, '#1d1030'),
    circle(x - radius * 0.36, y - radius * 0.32, radius * 0.25, '#fff'),
  );

/** Things drawn in 100 units, each before the same kind of place. */
export const before =
  <Shown>(place: Habitat, drawing: (shown: Shown) => string, staging: Staging = {}): Draw<[Shown]> =>
  (width, height, shown) =>
    staged(width, height, place, (size) => at(0, 0, drawing(shown), { scale: size / 100 }), {
      seed: 2,
      ...staging,
    });

/** For drawings that fill the whole card: they count on 250 by 176 units. */
export const wholeCard =
  <Shown>(drawing: (shown: Shown) => string): Draw<[Shown]> =>
  (width, _height, shown) =>
    at(0, 0, drawing(shown), { scale: width / 250 });

/** A place out of focus, for a whole card. */
export const farOff = (place: Habitat, seed = 2): string => farHabitat(250, 176, place, seed);

/** A package drawing with some of its colours exchanged. */
export function repaintedThing(name: string, size: number, paints: Record<string, string>): string {
  let drawing = flatThing(name, size);
  for (const [from, to] of Object.entries(paints)) drawing = drawing.replaceAll(from, to);
  return finished(drawing, { size });
}

/** A package drawing that looks the other way; the light still falls from the left. */
export const mirroredThing = (name: string, size: number): string =>
  finished(mirrored(size, flatThing(name, size)), { size });

/** A package drawing turned about its middle; the light still falls from above. */
export const turnedThing = (name: string, size: number, turn: number): string =>
  finished(at(size / 2, size / 2, at(-size / 2, -size / 2, flatThing(name, size)), { turn }), { size });
