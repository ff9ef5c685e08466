// A corked bottle that leans, and the water in it.
import { at, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const LEAN = 52;
const bottle =
  'M-13 -78H13V-46C13 -34 34 -32 34 -8V60Q34 72 22 72H-22Q-34 72 -34 60V-8C-34 -32 -13 -34 -13 -46Z';

/** `surface` is the water's slope in the world, in degrees: real water has none. */
export function leaningBottle(surface: number): string {
  const drawing = layers(
    path(bottle, downward('#eef9ff', '#cfe9f7')),
    clipped(
      path(bottle, '#000'),
      at(0, 14, layers(rect([-130, 0, 260, 160], 0, '#3fa9ee'), rect([-130, 0, 260, 5], 0, '#a9dcfa')), {
        turn: surface - LEAN,
      }),
    ),
    rect([-11, -88, 22, 16], 4, '#b87a42'),
    path('M-24 0V54', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.7 }),
  );
  return at(2, -2, glossy(drawing, { box: [-40, -92, 80, 170] }), { turn: LEAN });
}
