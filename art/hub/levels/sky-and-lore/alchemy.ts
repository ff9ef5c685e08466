// The signs that alchemists wrote for their metals, struck into brass.
import { circle, downward, layers, outward, path } from '../../../kit/svg.ts';
import { parchment } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const signs = {
  mars: 'M60 44A18 18 0 1 1 54 38.500M57 41L76 22M60 22H76V38',
  venus: 'M50 20A17 17 0 1 1 49.9 20M50 54V84M36 69H64',
  saturn: 'M40 20V74M28 32H56M40 50C50 38 66 42 66 56C66 68 56 70 58 80Q62 84 68 80',
  moon: 'M60 20A30 30 0 1 0 60 80A38 38 0 0 1 60 20Z',
};

export const metalSign = before<keyof typeof signs>(
  parchment,
  (size, name) =>
    modelled(
      size,
      layers(
        circle(50, 50, 50, downward('#ffe08a', '#d9952e', '#9a5c18')),
        circle(50, 50, 42, outward({ x: 0.4, y: 0.3, radius: 0.8 }, '#f7c65a', '#c9822a')),
        path(signs[name], { stroke: '#ffe9a8', strokeWidth: 11 }),
        path(signs[name], { stroke: '#5a2f14', strokeWidth: 7 }),
      ),
    ),
  { size: 0.78, foot: 0.9 },
);
