// What a Danish door may meet on New Year's Eve.
import { thing } from '../../../kit/package-art.ts';
import { at, circle, layers, outward, path } from '../../../kit/svg.ts';
import { doorstep } from './grounds.ts';
import { before, modelled } from './modelled.ts';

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

const own: Record<string, () => string> = { plate, snowball };

/** Three of a kind, the nearest in the middle. */
export const atTheDoor = before<string>(
  doorstep,
  (size, name) => {
    const side = size * 0.62;
    const one = own[name] ? modelled(side, own[name]()) : thing(name, side);
    return layers(
      [
        [-0.16, 0.28],
        [0.54, 0.28],
        [0.19, 0.38],
      ].map(([x = 0, y = 0]) => at(size * x, size * y, one)),
    );
  },
  { size: 0.8 },
);
