// Bottles with liquids that may have played blood in an old film.
import { lit } from '../../../kit/colour.ts';
import { across, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';
import { before, modelled } from './modelled.ts';

const liquids = { syrup: '#5c3120', tomato: '#f0502f', cherry: '#b01236', ink: '#2b3f9c' };

const filmStrip: View = (w, h) => {
  const hole = h * 0.06;
  const holes = Array.from({ length: 12 }, (_, i) =>
    [0.025, 0.975 - hole / h].map((y) => rect([(i + 0.28) * (w / 12), h * y, hole, hole], 2, '#f3f1f6')),
  );
  return layers(
    rect([0, 0, w, h], 0, '#2a2732'),
    rect([0, h * 0.11, w, h * 0.78], 0, outward({ radius: 0.75 }, '#e6e4ea', '#8f8b98')),
    holes.flat(),
  );
};

export const propBottle = before<keyof typeof liquids>(
  filmStrip,
  (size, name) => {
    const colour = liquids[name];
    return modelled(
      size,
      layers(
        path(
          'M40 8H60V28C60 36 76 40 76 56V92Q76 98 70 98H30Q24 98 24 92V56C24 40 40 36 40 28Z',
          across('#f3fbff', '#dff0f8', '#a9c3d4'),
        ),
        path(
          'M28 56C28 48 34 44 40 40H60C66 44 72 48 72 56V90Q72 94 68 94H32Q28 94 28 90Z',
          across(lit(colour, 0.05), colour, lit(colour, -0.07)),
        ),
        ellipse(50, 41, 11, 2.6, lit(colour, 0.08)),
        rect([38, 0, 24, 11], 3, across('#c98a4a', '#8f5228')),
        path('M33 58V84', { stroke: '#fff', strokeOpacity: 0.7, strokeWidth: 4 }),
        path('M24 66H76V84H24Z', { fill: '#fff6e2', fillOpacity: 0.95 }),
        path('M50 68.500C56 75 56 81 50 81C44 81 44 75 50 68.500Z', colour),
      ),
    );
  },
  { size: 0.74, foot: 0.87 },
);
