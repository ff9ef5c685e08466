// A secret agent's find under the magnifying glass.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, layers, outward, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const inLens = (name: string): string =>
  at(
    -10,
    -4,
    layers(
      toy(layers(path('M50 42L92 76', { stroke: '#c27a3a', strokeWidth: 18 }), circle(0, 0, 72, '#ffc61f'))),
      circle(0, 0, 62, outward({}, '#fffdf4', [1, '#bfe8f7'])),
      at(-47, -47, toy(flatThing(name, 94), { box: [0, 0, 94, 94], outline: 2 })),
      path('M-50 -22A54 54 0 0 1 -22 -50', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 7 }),
    ),
  );
