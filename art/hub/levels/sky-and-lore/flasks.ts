// An alchemist's flask over the fire.
import { lit } from '../../../kit/colour.ts';
import { across, circle, clipped, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { labyrinth } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const GLASS = 'M42 4H58V34C80 40 86 56 86 66C86 86 70 98 50 98C30 98 14 86 14 66C14 56 20 40 42 34Z';

export const flask = before<string>(
  labyrinth,
  (size, liquid) =>
    modelled(
      size,
      layers(
        path(GLASS, across('#f3fbff', '#d9edf7', '#a3c0d4')),
        clipped(
          path(
            'M44 36V40C24 44 18 56 18 66C18 84 32 94 50 94C68 94 82 84 82 66C82 56 76 44 56 40V36Z',
            '#000',
          ),
          layers(
            rect([0, 56, 100, 50], 0, across(lit(liquid, 0.05), liquid, lit(liquid, -0.07))),
            ellipse(50, 56, 34, 5, lit(liquid, 0.09)),
            [
              [36, 76, 4],
              [52, 68, 3],
              [64, 80, 5],
              [46, 86, 3],
            ].map(([x, y, r]) => circle(x!, y!, r!, { fill: '#fff', fillOpacity: 0.5 })),
          ),
        ),
        rect([38, 0, 24, 8], 3, '#cfe3ee'),
        path('M26 60Q26 50 38 44', { stroke: '#fff', strokeOpacity: 0.9, strokeWidth: 5 }),
      ),
    ),
  { size: 0.78 },
);
