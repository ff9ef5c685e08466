// A secret agent's find under the magnifying glass.
import { type AnimalName, animalPicture } from '../../../kit/animals/herd.ts';
import { at, circle, clipped, layers, outward, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

/** An animal that feels caught. */
const suspect = (name: AnimalName) =>
  at(-62, -62, animalPicture(124, 118, name, 'scared', { look: [0.8, 0.3] }));

export const inLens = (name: AnimalName): string =>
  at(
    -10,
    -4,
    layers(
      toy(layers(path('M50 42L92 76', { stroke: '#c27a3a', strokeWidth: 18 }), circle(0, 0, 72, '#ffc61f'))),
      circle(0, 0, 62, outward({}, '#fffdf4', [1, '#bfe8f7'])),
      clipped(circle(0, 0, 62, '#000'), suspect(name)),
      path('M-50 -22A54 54 0 0 1 -22 -50', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 7 }),
    ),
  );
