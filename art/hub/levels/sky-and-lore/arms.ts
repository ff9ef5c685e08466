// A shield with a beast on it.
import { lit } from '../../../kit/colour.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { at, between, clipped, layers, path } from '../../../kit/svg.ts';
import { tournament } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const SHIELD = 'M6 6Q50 -4 94 6V46C94 76 72 92 50 102C28 92 6 76 6 46Z';

export const coatOfArms = before<string>(
  tournament,
  (size, beast) =>
    layers(
      modelled(
        size,
        layers(
          path(SHIELD, between([0, 0], [100, 100], '#ffe27a', '#c97a12')),
          clipped(
            path(SHIELD, '#000'),
            at(5, 5, path(SHIELD, between([0, 0], [100, 100], lit('#3050c8', 0.05), '#24389a')), {
              scale: 0.9,
            }),
          ),
        ),
        { canvas: [4, -2, 92, 106] },
      ),
      at(size * 0.19, size * 0.14, clayThing(beast, size * 0.62, '#f3f1f8', { shadow: false, outline: 2 })),
    ),
  { size: 0.82, foot: 0.92 },
);
