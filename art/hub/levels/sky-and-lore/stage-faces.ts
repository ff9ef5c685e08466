// An actor's face, painted white, with stripes in the colour of the part.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { across, at, downward, layers, path } from '../../../kit/svg.ts';
import { theatre } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

export const stageFace = before<string>(
  theatre,
  (size, colour) =>
    modelled(
      size,
      layers(
        path(
          'M50 -8C10 -10 -10 18 -6 60C-4 78 6 84 14 78V40H86V78C94 84 104 78 106 60C110 18 90 -10 50 -8Z',
          downward('#3a3048', '#17121f'),
        ),
        path('M40 -8H60L56 -20H44Z', '#17121f') + path('M36 -8H64', { stroke: '#d8303a', strokeWidth: 5 }),
        path(
          'M50 10C22 10 14 34 16 56C18 80 34 100 50 100C66 100 82 80 84 56C86 34 78 10 50 10Z',
          across('#ffffff', '#fbf6f2', '#dccfd2'),
        ),
        bothSides(
          layers(
            path('M46 46C42 30 32 22 20 26C30 30 36 38 40 48Z', colour),
            path('M24 60C20 50 18 42 20 34C26 44 30 52 40 58Q30 62 24 60Z', colour),
            path('M43 66C34 64 26 68 22 78C30 74 36 74 44 72Z', colour),
            path('M46 84C40 84 34 88 34 94C40 92 44 92 48 90Z', colour),
          ),
        ),
        at(
          50,
          55,
          thingFace({ lid: '#fff6f2', mood: 'cross', brow: '#17121f', iris: '#5a3a2c', blush: false, x: 22 }),
          {
            scale: 0.66,
          },
        ),
        path('M36 80Q50 72 64 80Q50 86 36 80Z', '#c8202e'),
      ),
      { canvas: [-8, -22, 116, 124] },
    ),
  { size: 0.74, foot: 0.9 },
);
