// Mushrooms of the northern woods.

import { downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded, part } from './specimen.ts';

const stout = 'M38 52C36 66 26 80 30 92C36 99 64 99 70 92C74 80 64 66 62 52Z';
const slim = 'M42 44C42 64 40 82 38 95C44 99 56 99 62 95C60 82 58 64 58 44Z';
const dome = 'M4 54C4 26 26 10 50 10C74 10 96 26 96 54C84 62 16 62 4 54Z';

const mushrooms = {
  chanterelle: () => {
    const funnel =
      'M2 26C14 14 30 24 44 18C62 10 84 12 98 24C94 42 70 50 62 66C58 80 60 92 56 97C50 100 42 98 40 94C40 80 40 70 34 60C24 46 6 44 2 26Z';
    const folds =
      'M14 34C28 44 40 54 46 92M32 32C42 46 48 62 50 94M54 30C54 48 54 64 53 92M72 32C64 46 58 60 56 84M88 32C76 44 66 52 60 68';
    return layers(
      moulded(path(funnel, downward('#ffc23a', '#f29a24'))),
      path(folds, { stroke: '#c9701a', strokeWidth: 2.2, strokeOpacity: 0.75 }),
      path('M6 25C20 18 32 28 46 22C62 15 80 16 94 25C80 32 62 27 46 32C30 36 16 34 6 25Z', {
        fill: '#ffdf7a',
        fillOpacity: 0.9,
      }),
    );
  },
  cep: () =>
    layers(
      moulded(path(stout, downward('#fff3dc', '#e3c79c'))),
      part(path(dome, downward('#b4713c', '#7d4726'))),
      path('M10 56Q50 66 90 56', { stroke: '#f2dfae', strokeWidth: 4 }),
      ellipse(34, 26, 13, 5, { fill: '#fff', fillOpacity: 0.45 }, -24),
    ),
  milkcap: () =>
    layers(
      moulded(path(slim, downward('#ffd0a0', '#e79a5c'))),
      part(
        path(
          'M4 40C22 30 36 40 50 42C64 40 78 30 96 40C96 52 78 60 50 60C22 60 4 52 4 40Z',
          downward('#ff9d52', '#dc6a2c'),
        ),
      ),
      [0.9, 0.62, 0.34].map((share) =>
        ellipse(50, 42, 40 * share, 7 * share, { stroke: '#c9571e', strokeWidth: 2.2, strokeOpacity: 0.8 }),
      ),
    ),
  birchBolete: () =>
    layers(
      moulded(
        path('M42 44C41 64 36 82 34 94C42 99 58 99 66 94C64 82 59 64 58 44Z', downward('#ffffff', '#ded6cc')),
      ),
      [
        [46, 62],
        [54, 70],
        [44, 78],
        [56, 84],
        [48, 88],
        [52, 58],
      ].map(([x, y]) => ellipse(x!, y!, 2.6, 1.5, '#5a5058')),
      part(
        path('M14 48C14 24 32 14 50 14C68 14 86 24 86 48C76 54 24 54 14 48Z', downward('#a98a6c', '#6f5442')),
      ),
    ),
};

export const mushroom = seenIn('woods', (name: keyof typeof mushrooms) => mushrooms[name]());
