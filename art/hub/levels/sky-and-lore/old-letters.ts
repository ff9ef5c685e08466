// Things that letters were written on before paper.
import { across, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { museum } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const scratches = (top: number, rows: number, colour: string, sign: string) =>
  path(
    Array.from(
      { length: rows * 6 },
      (_, i) => d`M${22 + (i % 6) * 10} ${top + Math.floor(i / 6) * 13}${sign}`,
    ).join(''),
    { stroke: colour, strokeWidth: 2.4 },
  );

const materials = {
  birchBark: () =>
    layers(
      path('M8 26Q50 18 92 26V78Q50 70 8 78Z', across('#f7e6cf', '#fff6e8', '#ecd2b4')),
      path('M14 34H24M70 30H88M36 66H50M12 58H20M78 62H90M52 36H60', { stroke: '#8f5a3c', strokeWidth: 3 }),
      scratches(42, 2, '#5a3424', 'v7m0 -4h4v4'),
      rect([2, 20, 12, 62], 6, across('#ffffff', '#e9dfd6', '#b9a698')),
      rect([86, 20, 12, 62], 6, across('#ffffff', '#e9dfd6', '#b9a698')),
      path('M4 30H10M5 48H12M4 66H9M88 36H94M90 58H96M88 74H93', { stroke: '#3a2c2a', strokeWidth: 3 }),
    ),
  papyrus: () =>
    layers(
      path('M14 12H86V88H14Z', across('#f0cf8a', '#f7dca0', '#dcae62')),
      path('M14 24H86M14 38H86M14 52H86M14 66H86M14 80H86M26 12V88M42 12V88M58 12V88M74 12V88', {
        stroke: '#b98a44',
        strokeOpacity: 0.5,
        strokeWidth: 2,
      }),
      scratches(28, 4, '#3a2430', 'q3 -5 5 0q-2 6 -5 5'),
      rect([8, 4, 84, 12], 6, downward('#f7dca0', '#c98f44')),
      rect([8, 84, 84, 12], 6, downward('#f7dca0', '#c98f44')),
    ),
  clay: () =>
    layers(
      path(
        'M22 8Q50 2 78 8Q90 12 90 30V74Q90 92 76 94Q50 100 24 94Q10 92 10 74V30Q10 12 22 8Z',
        across('#e0a070', '#c98254', '#9c5c38'),
      ),
      scratches(24, 5, '#6b3820', 'l6 3l-6 3Z'),
    ),
  bamboo: () =>
    layers(
      Array.from({ length: 7 }, (_, i) =>
        rect([6 + i * 12.8, 6, 11.4, 88], 3, across('#e9dc8a', '#cdbb5c', '#a3903c')),
      ),
      path('M4 28H96M4 72H96', { stroke: '#7a3a30', strokeWidth: 4 }),
      path(
        Array.from({ length: 7 * 5 }, (_, i) => {
          const [x, y] = [9 + (i % 7) * 12.8, 12 + Math.floor(i / 7) * 16];
          return d`M${x} ${y}h5.500m-2.7 -2.500v9m-2.7 -3h5.5`;
        }).join(''),
        { stroke: '#2f2430', strokeWidth: 1.6 },
      ),
    ),
};

export const oldLetter = before<keyof typeof materials>(
  museum,
  (size, kind) => modelled(size, materials[kind]()),
  {
    size: 0.76,
    foot: 0.87,
  },
);
