// An astronaut's overshoe, and where it may have ended up.
import { at, circle, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { type CardDraw, peeking } from '../neighbours.ts';
import type { View } from '../places/place.ts';
import { moonscape, museum, outerSpace, place } from './grounds.ts';
import { modelled } from './modelled.ts';

const UPPER = 'M22 8H62L63 42C66 54 84 54 94 66C100 74 99 82 97 86H10C8 70 18 60 22 44Z';

const boot = () =>
  layers(
    path(
      'M7 82H98Q102 84 100 95H92V90H84V95H76V90H68V95H60V90H52V95H44V90H36V95H28V90H20V95H8Q4 90 7 82Z',
      downward('#5f9fe0', '#2f62a8'),
    ),
    path(UPPER, downward('#ffffff', '#c9cfdd')),
    clipped(
      path(UPPER, '#000'),
      layers(
        path('M70 50Q60 66 64 90H104V50Z', { fill: '#8f98ad', fillOpacity: 0.55 }),
        path('M10 30H70M8 60Q36 74 62 52', { stroke: '#8f98ad', strokeWidth: 7 }),
      ),
    ),
    rect([36, 24, 12, 12], 2, '#e0453a'),
    circle(46, 63, 4, '#e0453a'),
  );

/** Each ground, and how high above its foot the boot stands or floats. */
const places = {
  moon: { ground: moonscape, foot: 0.9 },
  museum: { ground: museum, foot: 0.86 },
  sea: { ground: place('water'), foot: 0.95 },
  space: { ground: outerSpace, foot: 0.88, turn: -24 },
} satisfies Record<string, { ground: View; foot: number; turn?: number }>;

/** The overshoe in its place, with an animal that has moved into it. */
export const bootLeftIn: CardDraw<keyof typeof places> = (width, height, name, seat) => {
  const { ground, foot, turn = 0 }: { ground: View; foot: number; turn?: number } = places[name];
  const side = height * 0.63;
  return layers(
    ground(width, height),
    at(
      width / 2 - side / 2,
      height * foot - side,
      at(
        side / 2,
        side / 2,
        at(
          -side / 2,
          -side / 2,
          layers(
            modelled(side, boot()),
            peeking(seat + 4, side * 0.42, side * 0.1, height * 0.27, {
              mood: 'glad',
              change: { mouth: 0.4 },
            }),
          ),
        ),
        { turn },
      ),
    ),
  );
};
