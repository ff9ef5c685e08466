// Fishes that the icon package lacks, from the reef to the deep.
import { thing } from '../../../kit/package-art.ts';
import { around, at, circle, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { before, eye, moulded, part, wholeCard } from './specimen.ts';

const fishes = {
  clownfish: () => {
    const body =
      'M4 52C14 30 42 24 62 34C70 38 76 44 80 48C86 38 94 32 100 32C98 44 98 58 100 70C92 70 86 64 80 56C74 66 60 76 44 76C24 76 10 66 4 52Z';
    return layers(
      moulded(
        path('M28 34C34 18 54 16 64 32ZM40 74C42 88 54 90 60 72Z', '#f07a1e'),
        path(body, downward('#ff9a2e', '#ee6a16')),
      ),
      clipped(
        path(body, '#000'),
        layers(
          path('M30 18C22 38 26 66 32 86', { stroke: '#2b2338', strokeWidth: 15 }),
          path('M30 18C22 38 26 66 32 86', { stroke: '#fff', strokeWidth: 11 }),
          path('M58 18C52 38 54 66 58 86', { stroke: '#2b2338', strokeWidth: 14 }),
          path('M58 18C52 38 54 66 58 86', { stroke: '#fff', strokeWidth: 10 }),
          path('M82 34C80 44 80 60 82 72', { stroke: '#fff', strokeWidth: 6 }),
        ),
      ),
      part(path('M42 56C50 50 58 54 58 62C52 68 44 66 42 56Z', '#ff9a2e')),
      eye(16, 46),
    );
  },
  seaDevil: () => {
    const body =
      'M6 62C4 40 26 24 48 26C66 28 76 40 82 50L100 40C98 54 98 66 100 78L82 68C74 82 58 90 42 88C22 86 8 78 6 62Z';
    const jaws = 'M6 62C18 56 34 58 44 66C36 76 20 82 11 76C8 72 6 68 6 62Z';
    return layers(
      moulded(
        path('M40 28C36 8 20 0 8 10', { stroke: '#8d7fb0', strokeWidth: 3.4 }),
        path(body, downward('#7a6a9e', '#453a68')),
      ),
      path(jaws, '#2a1230'),
      path(
        'M10 60L13 69L17 59L21 69L25 58L29 69L33 60L37 70L40 63M12 77L16 68L20 78L24 69L28 77L32 69L36 74',
        { fill: '#fff', stroke: '#fff', strokeWidth: 1 },
      ),
      part(path('M52 60C62 52 72 58 70 68C62 74 54 70 52 60Z', '#8d7fb0')),
      circle(8, 12, 20, around([8, 12], 20, [0, '#fff9b0', 0.95], [0.35, '#e8ff7a', 0.6], [1, '#e8ff7a', 0])),
      circle(8, 12, 5, '#fffde0'),
      eye(34, 44, 5.4),
    );
  },
  swordfish: () => {
    const body = 'M26 56C36 44 58 42 74 48L92 34C90 46 90 62 94 76L74 60C58 66 38 66 26 58L-12 54Z';
    return layers(
      moulded(
        path(
          'M42 46C44 32 52 24 58 22C58 34 60 42 64 46ZM48 62C50 72 46 78 42 82C40 74 40 66 42 60Z',
          '#3f6fae',
        ),
        path(body, downward('#5f93d6', '#e4eef8')),
      ),
      eye(34, 52, 4),
    );
  },
  piranha: () => {
    const body =
      'M8 54C12 32 34 20 54 26C68 30 76 40 80 48L98 34C94 46 94 64 98 78L80 64C74 78 58 86 40 84C22 82 10 72 8 54Z';
    return layers(
      moulded(
        path('M40 26C46 12 58 12 64 32Z', '#4a5a7a'),
        path(body, downward('#7f93b8', [0.5, '#7f93b8'], '#f0553a')),
      ),
      path('M9 62Q20 62 30 70Q22 78 15 74Z', '#4a1626'),
      path('M11 62L14 70L18 63L22 71L26 66M15 74L18 67L22 76L26 70', {
        fill: '#fff',
        stroke: '#fff',
        strokeWidth: 1.2,
      }),
      eye(28, 46, 5),
    );
  },
};

type Fish = keyof typeof fishes;
const fish = (name: string) => (name in fishes ? fishes[name as Fish]() : thing(name, 100));

export const atTheReef = before('water', fish, { size: 0.8, foot: 0.86 });

/** Far from shore and reef, where light hardly reaches. */
export const deepWater = (surface: string, foot: string): string =>
  layers(
    rect([0, 0, 250, 176], 0, downward(surface, foot)),
    [
      [30, 30, 2],
      [212, 44, 3],
      [60, 140, 2.4],
      [190, 130, 2],
      [226, 92, 2],
      [22, 90, 1.6],
    ].map(([x, y, r]) => circle(x!, y!, r!, { fill: '#9fe0ff', fillOpacity: 0.5 })),
  );

export const inTheDeep = wholeCard((name: string) =>
  layers(
    deepWater('#14408a', '#060c2c'),
    ellipse(125, 190, 170, 30, '#0b1640'),
    at(58, 18, fish(name), { scale: 1.36 }),
  ),
);
