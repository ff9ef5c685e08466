// What a Danish door may meet on New Year's Eve.
import { circle, layers, outward, path } from '../../../kit/svg.ts';
import { doorstep } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const plate = () =>
  layers(
    circle(50, 50, 48, outward({ x: 0.4, y: 0.35, radius: 0.75 }, '#ffffff', '#e6ecf7')),
    circle(50, 50, 42, { stroke: '#2f6fe0', strokeWidth: 4 }),
    circle(50, 50, 29, { stroke: '#c3cfe6', strokeWidth: 2.4 }),
    path('M50 38q8 -12 12 0q12 4 0 12q-4 12 -12 4q-12 0 -8 -10q-2 -10 8 -6Z', '#2f6fe0'),
  );

const snowball = () =>
  layers(
    circle(50, 52, 46, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffffff', '#eef6ff', '#a9c9ee')),
    path('M30 66q8 5 15 2M62 34q8 1 12 8M58 78q8 -1 12 -6', { stroke: '#b5d0ee', strokeWidth: 4 }),
  );

export const atTheDoor = thingOrOwn(doorstep, { plate, snowball }, { size: 0.64 });
