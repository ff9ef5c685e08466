// Flowers in the grass.
import { finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, circle, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded, part } from './specimen.ts';

const blossoms = {
  crocus: () => {
    const petal = 'M50 66C34 60 30 30 40 10C50 20 56 40 50 66Z';
    return layers(
      moulded(
        path('M50 60V96M50 98C40 84 34 70 24 62M50 98C60 84 66 70 78 60', {
          stroke: '#5fae46',
          strokeWidth: 4.6,
        }),
      ),
      part(
        at(50, 66, at(-50, -66, path(petal, '#8a55d8')), { turn: -28 }),
        `<g transform="translate(100 0) scale(-1 1)">${at(50, 66, at(-50, -66, path(petal, '#8a55d8')), { turn: -28 })}</g>`,
      ),
      part(
        path('M46 44C44 30 42 20 38 12M50 44V8M54 44C56 30 58 20 62 12', {
          stroke: '#f2522a',
          strokeWidth: 4,
        }),
      ),
      part(
        path(
          'M50 68C36 64 28 50 30 30C40 34 48 44 50 54C52 44 60 34 70 30C72 50 64 64 50 68Z',
          downward('#b98af5', '#7d48cc'),
        ),
      ),
    );
  },
  /** A camellia, the garden sister of the tea bush: their flowers look alike. */
  camellia: () => {
    const ring = (count: number, reach: number, size: number, colour: string, turn = 0) =>
      Array.from({ length: count }, (_, i) =>
        at(50, 48, ellipse(0, -reach, size, size * 0.9, colour), { turn: (i / count) * 360 + turn }),
      );
    return layers(
      moulded(
        path(
          'M18 76C6 66 4 50 8 42C24 46 34 58 36 72ZM82 76C94 66 96 50 92 42C76 46 66 58 64 72ZM50 96C38 92 34 80 36 72H64C66 80 62 92 50 96Z',
          downward('#4fa84a', '#2f7d3c'),
        ),
      ),
      moulded(ring(7, 24, 16, '#f7638f')),
      ring(6, 15, 13, '#fb86a8', 20),
      ring(5, 7, 10, '#ffa9c0', 50),
      circle(50, 48, 8, '#ffd24a'),
      Array.from({ length: 7 }, (_, i) =>
        circle(50 + 5 * Math.cos(i * 0.9), 48 + 5 * Math.sin(i * 0.9), 1.5, '#e8962a'),
      ),
    );
  },
};

/** A stalk with leaves, behind every flower: some drawings of the package have none. */
const stalk = () =>
  finished(
    layers(
      path('M50 50V98', { stroke: '#5fae46', strokeWidth: 5 }),
      path(
        'M50 99C34 98 20 88 16 74C34 76 46 84 50 96C54 84 66 76 84 74C80 88 66 98 50 99Z',
        downward('#7fd84a', '#2f963a'),
      ),
    ),
    { size: 100, light: 0.2, shade: 0.15, shadow: false },
  );

const blossom = (name: string) =>
  name in blossoms ? blossoms[name as keyof typeof blossoms]() : thing(name, 100, { shadow: false });

export const inTheGrass = seenIn(
  'garden',
  (name: string) => layers(stalk(), at(10, -2, blossom(name), { scale: 0.8 })),
  { scale: 1.32, box: [0, 0, 100, 100] },
);
