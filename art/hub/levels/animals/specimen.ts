// What the drawings of this folder share: a square of 100 units for a single thing, or a whole card.
import { singleEye } from '../../../kit/animals/face.ts';
import { type Pose, posed } from '../../../kit/animals/pose.ts';
import { finished } from '../../../kit/finish.ts';
import { flatThing } from '../../../kit/package-art.ts';
import { farHabitat, type Habitat } from '../../../kit/scenery/habitats.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers, path } from '../../../kit/svg.ts';

type Drawings = Parameters<typeof layers>;

/** Drawings may reach a little beyond their square. */
const box = [-22, -14, 144, 128] as const;

/** The house finish round one part of a thing that is 100 units large. */
export const moulded = (...drawings: Drawings): string => finished(layers(...drawings), { size: 100, box });

/** `moulded` without a shadow, for a part that touches another part. */
export const part = (...drawings: Drawings): string =>
  finished(layers(...drawings), { size: 100, box, shadow: false });

/** `part` for a drawing that fills a whole card. */
export const cardPart = (...drawings: Drawings): string =>
  finished(layers(...drawings), { size: 140, box: [0, 0, 250, 176], shadow: false });

/** A wide-awake eye, as all animals have it, that looks to the left. */
export const eye = (x: number, y: number, radius = 5, iris = '#8a5a2c', pose: Partial<Pose> = {}): string =>
  at(x, y, singleEye({ iris, lid: iris }, posed('calm', { look: [-0.7, 0], ...pose })), {
    scale: (radius * 1.2) / 16.4,
  });

/** Three letters that rise from a sleeper. */
export const snoring = (x: number, y: number): string => {
  const letters = [
    [0, 30, 0.7],
    [14, 16, 1],
    [32, 0, 1.4],
  ].map(([dx, dy, scale]) =>
    at(x + dx!, y + dy!, path('M0 0H9L0 11H9', { stroke: '#fff', strokeWidth: 3.4 }), { scale: scale! }),
  );
  return finished(layers(letters), {
    size: 60,
    box: [x - 4, y - 4, 60, 60],
    light: 0,
    shade: 0,
    shadow: false,
  });
};

/** Shows a thing that is drawn in 100 units before a place, which is the same on all four cards. */
export const before =
  <Shown>(place: Habitat, drawing: (shown: Shown) => string, staging: Staging = {}): Draw<[Shown]> =>
  (width, height, shown) =>
    staged(width, height, place, (size) => at(0, 0, drawing(shown), { scale: size / 100 }), {
      seed: 2,
      ...staging,
    });

/** Shows a drawing that fills the whole card, on a canvas of 250 by 176 units. */
export const wholeCard =
  <Shown>(drawing: (shown: Shown) => string): Draw<[Shown]> =>
  (width, _height, shown) =>
    at(0, 0, drawing(shown), { scale: width / 250 });

/** A place out of focus, for a whole card. */
export const farOff = (place: Habitat, seed = 2): string => farHabitat(250, 176, place, seed);

/** A package drawing turned about its middle; the light still falls from above. */
export const turnedThing = (name: string, size: number, turn: number): string =>
  finished(at(size / 2, size / 2, at(-size / 2, -size / 2, flatThing(name, size)), { turn }), { size });
