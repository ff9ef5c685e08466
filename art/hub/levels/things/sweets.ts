// Sweets: those of the package, and some that it lacks.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const puffs = [
  [-30, -16, 24],
  [30, -14, 24],
  [-18, -40, 24],
  [20, -42, 25],
  [0, -54, 20],
  [-14, 4, 22],
  [16, 4, 22],
  [0, -24, 32],
] as const;

const candyfloss = () =>
  layers(
    path('M-7 4L-2 72C-1 75 2 75 3 72L8 4Z', downward('#fffaf0', '#e0cdb4')),
    puffs.map(([x, y, r]) => circle(x, y, r, downward('#ffc2dc', '#ff8fbd'))),
    path(
      'M-34 -30C-20 -46 -2 -40 4 -28M6 -54C22 -60 36 -46 34 -32M-22 0C-10 10 8 8 14 -4M-6 -12C4 -20 20 -18 26 -8',
      {
        stroke: '#f06ba2',
        strokeWidth: 3,
        strokeOpacity: 0.6,
      },
    ),
    ellipse(-18, -48, 9, 5, { fill: '#fff', fillOpacity: 0.7 }, -30),
  );

export const sweet = (name: string): string =>
  glossy(name === 'candyfloss' ? candyfloss() : at(-66, -68, flatThing(name, 132)));
