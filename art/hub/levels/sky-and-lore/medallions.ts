// A round red lantern with a golden rim and an animal on it.
import { at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { night } from './grounds.ts';
import { before, modelled } from './modelled.ts';
import { somebody } from './somebody.ts';

const lantern = () =>
  layers(
    path('M50 94V112M44 96V108M56 96V108', { stroke: '#ffc22a', strokeWidth: 3.4 }),
    circle(50, 50, 48, outward({ x: 0.4, y: 0.3, radius: 0.8 }, '#ff6a4e', '#e02a30', '#b3142c')),
    circle(50, 50, 39, { fill: '#fff3d6', stroke: '#ffc22a', strokeWidth: 4 }),
    rect([32, -4, 36, 8], 3, downward('#ffe27a', '#d98212')) +
      rect([32, 94, 36, 8], 3, downward('#ffe27a', '#d98212')),
  );

export const onLantern = before<string>(
  night,
  (size, animal) =>
    layers(
      modelled(size, lantern(), { canvas: [0, -6, 100, 120] }),
      at(size * 0.17, size * 0.15, somebody(animal, size * 0.66)),
    ),
  { size: 0.8, foot: 0.89 },
);
