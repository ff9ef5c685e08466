// A shield with a golden beast on it, and an animal that looks over its upper edge.
import { lit } from '../../../kit/colour.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { at, between, clipped, layers, path } from '../../../kit/svg.ts';
import { type CardDraw, peeking } from '../neighbours.ts';
import { tournament } from './grounds.ts';
import { modelled } from './modelled.ts';

const SHIELD = 'M6 6Q50 -4 94 6V46C94 76 72 92 50 102C28 92 6 76 6 46Z';

/** Blue and red by turns, in a golden rim. */
const field = () =>
  layers(
    path(SHIELD, between([0, 0], [100, 100], '#ffe27a', '#c97a12')),
    at(
      5,
      5,
      clipped(
        path(SHIELD, '#000'),
        layers(
          path('M0 0H100V110H0Z', between([0, 0], [100, 100], lit('#3050c8', 0.06), '#24389a')),
          path('M50 0H100V50H0V110H50Z', between([0, 0], [100, 100], '#f0505a', '#b3263f')),
        ),
      ),
      { scale: 0.9 },
    ),
  );

export const coatOfArms: CardDraw<string> = (width, height, beast, seat) => {
  const side = height * 0.68;
  const [left, top] = [width / 2 - side / 2, height * 0.31];
  const size = side * 0.68;
  return layers(
    tournament(width, height),
    at(left, top, modelled(side, field(), { canvas: [4, -2, 92, 106] })),
    at(
      width / 2 - size / 2,
      top + side * 0.12,
      clayThing(beast, size, '#ffd95a', { shadow: false, outline: 2 }),
    ),
    // `seat + 4` picks the second four `neighbours`, whose ears are short enough for the picture.
    peeking(seat + 4, width / 2, top + side * 0.035, height * 0.29, { mood: 'glad', change: { tilt: 0 } }),
  );
};
