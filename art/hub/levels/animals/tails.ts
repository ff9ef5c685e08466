// The tail of an animal that hides behind a bush.
import { eyes } from '../../../kit/animals/face.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { bush, tuft } from '../../../kit/scenery/plants.ts';
import { at, clipped, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { farOff, moulded, wholeCard } from './specimen.ts';

/** The tails, drawn in 100 units, with the root at (50, 100). */
const tails = {
  beaver: () => {
    const blade = 'M43 70C30 58 24 36 32 20C38 6 62 6 68 20C76 36 70 58 57 70L59 100H41Z';
    const scales = [14, 23, 32, 41, 50, 59].map((y) => `M20 ${y}Q50 ${y + 9} 80 ${y}`).join('');
    const ribs = [34, 42, 50, 58, 66].map(
      (x) => `M${x} 4Q${x + (x - 50) * 0.3} 40 ${50 + (x - 50) * 0.5} 70`,
    );
    const lines = { stroke: '#463a3c', strokeWidth: 1.8, strokeOpacity: 0.7 };
    return layers(
      path(blade, downward('#8a7673', '#63524f')),
      clipped(path(blade, '#000'), path(scales + ribs.join(''), lines)),
      path('M41 100L42 74Q50 66 58 74L59 100Z', '#a06a3c'),
    );
  },
  fox: () => {
    const brush = 'M44 100C44 84 18 76 18 50C18 26 46 24 52 -2C66 6 86 26 82 54C78 78 58 82 58 100Z';
    return layers(
      path(brush, downward('#ff9040', '#ec6a1c')),
      clipped(
        path(brush, '#000'),
        path('M10 30L32 24L38 33L48 21L56 32L66 18L74 26L90 16V-10H10Z', '#fff6e8'),
      ),
    );
  },
  squirrel: () => {
    const plume =
      'M46 100C20 92 14 60 22 36C28 12 52 0 68 10C82 20 80 40 66 44C62 34 54 36 52 46C50 60 64 80 60 100Z';
    return layers(
      path(plume, downward('#c96a35', '#a04c22')),
      path('M50 92C32 80 26 56 34 36C40 22 52 14 62 18', {
        stroke: '#e59458',
        strokeWidth: 5,
        strokeOpacity: 0.8,
      }),
    );
  },
  horse: () => {
    const hair =
      'M30 100C20 62 18 14 50 4C78 -4 94 16 122 8C118 18 112 23 104 26C112 29 120 29 128 26C118 42 102 46 90 43C96 50 102 53 110 54C92 64 70 56 60 42C52 60 54 82 56 100Z';
    const strands =
      'M38 98C30 64 30 30 50 20C70 12 84 26 108 20M47 96C42 70 44 46 54 34C68 26 84 36 104 36M62 38C74 46 84 50 96 52';
    return layers(
      path(hair, downward('#6a4a38', '#3f2b24')),
      path(strands, { stroke: '#96705a', strokeWidth: 2.6, strokeOpacity: 0.8 }),
    );
  },
};

/** The eyes of the hiding animal in the dark of the bush. */
const hidingEyes = (x: number, y: number) =>
  layers(
    ellipse(x, y, 25, 12, '#1f4a2c'),
    at(x, y, eyes({ x: 22, y: 0, iris: '#ffb52e', lid: '#1f4a2c' }, posed('scared', { look: [0.9, -0.5] })), {
      scale: 0.46,
    }),
  );

export const behindTheBush = wholeCard((name: keyof typeof tails) =>
  layers(
    farOff('meadow', 2),
    at(60, 8, moulded(tails[name]()), { scale: 1.3 }),
    bush(58, 196, 150, '#3f9d3c', { height: 0.62, seed: 3 }),
    bush(194, 198, 160, '#3f9d3c', { height: 0.6, seed: 8 }),
    bush(124, 206, 170, '#58b944', { height: 0.56, seed: 5 }),
    hidingEyes(62, 138),
    tuft(20, 158, 30, '#2f8a36', 2),
    tuft(228, 158, 34, '#2f8a36', 6),
  ),
);
