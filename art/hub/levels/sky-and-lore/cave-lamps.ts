// A stone lamp with a burning wick, and beside it a sign for the fuel that it may have burnt.
import { lit } from '../../../kit/colour.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { paintedCave } from './grounds.ts';
import { modelled } from './modelled.ts';
import { somebody } from './somebody.ts';

const fuels = {
  fat: { pool: '#fff1d6', from: 'cut-of-meat' },
  wax: { pool: '#ffc83a', from: 'bee' },
  resin: { pool: '#c9661c', from: 'evergreen-tree' },
  oil: { pool: '#b9c43a', from: 'olive' },
};

const stoneLamp = (pool: string) =>
  layers(
    path('M2 60Q50 76 98 60C98 84 78 96 50 96C22 96 2 84 2 60Z', downward('#b9aeb8', '#7d7282')),
    ellipse(50, 60, 48, 13, '#cfc5cc'),
    ellipse(50, 61, 39, 9, outward({}, lit(pool, 0.06), pool)),
    path('M64 60Q60 52 62 46', { stroke: '#3b2148', strokeWidth: 5 }),
    path(
      'M62 4C72 20 80 28 78 42A16 16 0 0 1 46 42C44 28 56 20 62 4Z',
      outward({ y: 0.72, radius: 0.62 }, '#fffde0', '#ffe04a', '#ff7a1e'),
    ),
    path('M14 74l8 6M30 84l9 3M68 86l9 -4', { stroke: '#675c6e', strokeWidth: 2.6 }),
  );

export const caveLamp: Draw<[fuel: keyof typeof fuels]> = (width, height, fuel) => {
  const { pool, from } = fuels[fuel];
  const [lamp, source] = [height * 0.6, height * 0.4];
  return layers(
    paintedCave(width, height),
    at(width * 0.17, height * 0.93 - lamp, modelled(lamp, stoneLamp(pool))),
    at(width * 0.62, height * 0.93 - source, somebody(from, source)),
  );
};
