// Things that may hit a Danish door on New Year's Eve.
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

/** Three of a kind on their way, the nearest is the largest. */
export const atTheDoor = before<string>(
  doorstep,
  (size, name) => {
    const one = (side: number) =>
      at(-side / 2, -side / 2, own[name] ? modelled(side, own[name]()) : thing(name, side));
    return layers(
      path(
        `M${size * 0.34} ${size * 0.98}Q${size * 0.5} ${size * 0.8} ${size * 0.66} ${size * 0.74}M${size * 0.02} ${size * 0.72}Q${size * 0.1} ${size * 0.52} ${size * 0.24} ${size * 0.42}`,
        {
          stroke: '#fff',
          strokeOpacity: 0.8,
          strokeWidth: 4,
        },
      ),
      at(size * 0.5, size * 0.1, one(size * 0.34), { turn: 24 }),
      at(size * 0.3, size * 0.4, one(size * 0.48), { turn: -18 }),
      at(size * 0.94, size * 0.5, one(size * 0.74), { turn: 12 }),
    );
  },
  { size: 0.8 },
);
