// One piece of pasta, large.
import { at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const dough = () => downward('#ffe08a', '#efb548');
const crease = { stroke: '#c98a2a', strokeWidth: 4 } as const;

const shapes = {
  penne: () =>
    at(
      0,
      0,
      layers(
        path('M-86 -24H62L90 24H-58Z', dough()),
        [-12, 0, 12].map((y) => path(`M${-64 + y * 0.6} ${y}H${62 + y * 0.6}`, crease)),
        path('M62 -24C80 -20 96 8 90 24C72 22 58 -6 62 -24Z', '#b8741a'),
      ),
      { turn: -18 },
    ),
  bow: () =>
    layers(
      path(
        'M-88 -44L-78 -32L-88 -20L-78 -8L-88 4L-78 16L-88 28L-78 40L-84 48C-50 40 -30 16 -8 12H8C30 16 50 40 84 48L78 40L88 28L78 16L88 4L78 -8L88 -20L78 -32L88 -44C54 -38 30 -12 8 -12H-8C-30 -12 -54 -38 -88 -44Z',
        dough(),
      ),
      path(
        'M-40 -14C-24 -8 -20 -4 -8 -4M-40 16C-24 8 -20 6 -8 4M40 -14C24 -8 20 -4 8 -4M40 16C24 8 20 6 8 4M0 -11V11',
        crease,
      ),
    ),
  elbow: () =>
    layers(
      path('M-64 40A64 64 0 0 1 64 40', { stroke: '#f7c95e', strokeWidth: 44, strokeLinecap: 'butt' }),
      [50, 64, 78].map((r) => path(`M${-r} 34A${r} ${r} 0 0 1 ${r} 34`, { ...crease, strokeWidth: 3 })),
      [-64, 64].map((x) => layers(ellipse(x, 40, 22, 10, '#ffe08a'), ellipse(x, 41, 14, 6, '#b8741a'))),
    ),
  spiral: () =>
    at(
      0,
      0,
      layers(
        Array.from({ length: 7 }, (_, i) =>
          layers(
            ellipse(-72 + i * 24, 0, 15, 30, dough(), 24),
            path(`M${-78 + i * 24} 22Q${-72 + i * 24} 0 ${-62 + i * 24} -24`, crease),
          ),
        ),
      ),
      { turn: -14 },
    ),
};

export const pasta = (shape: keyof typeof shapes) => glossy(shapes[shape]());
