// Lights that one could hold up to the wall of a cave.
import { circle, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { paintedCave } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const stoneLamp = () =>
  layers(
    path('M2 60Q50 76 98 60C98 84 78 96 50 96C22 96 2 84 2 60Z', downward('#b9aeb8', '#7d7282')),
    ellipse(50, 60, 48, 13, '#cfc5cc'),
    ellipse(50, 61, 39, 9, outward({}, '#ffe08a', '#e0a84a')),
    path('M64 60Q60 52 62 46', { stroke: '#3b2148', strokeWidth: 5 }),
    path(
      'M62 4C72 20 80 28 78 42A16 16 0 0 1 46 42C44 28 56 20 62 4Z',
      outward({ y: 0.72, radius: 0.62 }, '#fffde0', '#ffe04a', '#ff7a1e'),
    ),
    path('M14 74l8 6M30 84l9 3M68 86l9 -4', { stroke: '#675c6e', strokeWidth: 2.6 }),
  );

const lantern = () =>
  layers(
    path('M24 30C20 4 80 4 76 30', { stroke: '#5a5168', strokeWidth: 4 }),
    path('M34 26H66L62 14H38Z', downward('#4fae8a', '#2f7a60')),
    path(
      'M34 28H66C76 44 74 60 66 70H34C26 60 24 44 34 28Z',
      outward({ y: 0.6 }, '#fffbe0', '#ffe9a0', '#cfe3ea'),
    ),
    path(
      'M50 40C56 48 58 52 56 60A7 7 0 0 1 44 60C42 52 44 48 50 40Z',
      outward({ y: 0.7 }, '#ffffff', '#ffc22a', '#ff7a1e'),
    ),
    path('M28 70H72L78 96H22Z', downward('#4fae8a', '#2f7a60')),
    circle(78, 82, 5, '#ffc83a'),
    path('M24 30V72M76 30V72', { stroke: '#5a5168', strokeWidth: 3.4 }),
  );

export const caveLamp = thingOrOwn(paintedCave, { stoneLamp, lantern }, { size: 0.66 });
