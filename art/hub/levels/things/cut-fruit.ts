// Fruit cut in half, drawn from the rind inwards.
import { tone } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { at, circle, clipped, downward, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const around = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => at(0, 0, draw(i), { turn: (i * 360) / count }));

/** A watermelon cut across, or whole. */
function watermelon(flesh: string): string {
  const random = chance(7);
  return layers(
    circle(0, 0, 66, '#2f8f3a'),
    circle(0, 0, 60, '#d9f2a6'),
    circle(0, 0, 54, outward({}, flesh, tone(flesh, -0.05))),
    around(13, () => ellipse(0, -random.between(28, 44), 3.2, 5.6, '#2a1a1c')),
    around(6, () => ellipse(0, -random.between(12, 20), 3, 5, '#2a1a1c')),
  );
}

const stripes = (colour: string) =>
  path(
    'M-44 -66C-60 -20 -60 20 -44 66M-16 -70C-24 -24 -24 24 -16 70M16 -70C24 -24 24 24 16 70M44 -66C60 -20 60 20 44 66',
    { stroke: colour, strokeWidth: 9 },
  );

const pearShape =
  'M0 -66C14 -66 16 -48 26 -32C44 -8 54 10 50 32C46 56 22 64 0 64S-46 56 -50 32C-54 10 -44 -8 -26 -32C-16 -48 -14 -66 0 -66Z';

const fruits = {
  blueMelon: () => watermelon('#4f8df5'),
  yellowMelon: () => watermelon('#ffd23f'),
  cubeMelon: () =>
    layers(
      rect([-52, -38, 84, 94], 12, '#6cc24a'),
      path('M-44 -38L-24 -58H50L32 -38Z', '#8ed85f'),
      path('M32 -34L52 -56V34L32 54Z', '#3f8f36'),
      path('M-34 -36V54M-10 -36V54M14 -36V54M-24 -42L-8 -56M2 -42L18 -56M44 -42V40', {
        stroke: '#2c7a30',
        strokeWidth: 7,
      }),
      path('M4 -52C2 -64 12 -66 14 -72', { stroke: '#7a5a2a', strokeWidth: 5 }),
    ),
  blackMelon: () =>
    layers(
      clipped(
        circle(0, 4, 62, '#000'),
        layers(circle(0, 4, 62, downward('#3a4a40', '#151d1a')), stripes('#24302a')),
      ),
      path('M0 -56C-4 -68 6 -70 8 -76', { stroke: '#7a5a2a', strokeWidth: 5 }),
    ),
  fig: () =>
    layers(
      path(pearShape, '#6a2f6e'),
      at(0, 3, path(pearShape, '#f3ecc8'), { scale: 0.9 }),
      at(0, 8, path(pearShape, '#e0566a'), { scale: 0.7 }),
      at(
        0,
        10,
        layers(
          around(22, (i) =>
            path(`M0 -${22 + (i % 2) * 6}V-${36 + (i % 3) * 3}`, { stroke: '#ffd9b0', strokeWidth: 3.4 }),
          ),
          around(13, () => circle(0, -19, 2.4, '#fff0c0')),
        ),
      ),
      ellipse(0, 12, 8, 12, '#a82f4f'),
    ),
  papaya: () =>
    layers(
      path(pearShape, '#e8a12c'),
      at(0, 2, path(pearShape, '#ff8f4a'), { scale: 0.92 }),
      path('M0 -30C14 -24 22 2 22 20C22 40 10 46 0 46S-22 40 -22 20C-22 2 -14 -24 0 -30Z', '#d9622a'),
      [1, 2, 3, 3, 4, 3, 2].flatMap((seeds, row) =>
        Array.from({ length: seeds }, (_, i) => {
          const [x, y] = [(i - (seeds - 1) / 2) * 10.6, row * 9.6 - 18 + (i % 2) * 2.4];
          return layers(circle(x, y, 5, '#26262e'), circle(x - 1.5, y - 1.5, 1.6, '#8a8a99'));
        }),
      ),
    ),
  kiwi: () =>
    layers(
      ellipse(0, 0, 64, 58, '#8a6238'),
      ellipse(0, 0, 58, 52, '#8ed03c'),
      around(30, () => path('M0 -20V-48', { stroke: '#b9e86a', strokeWidth: 2.6 })),
      around(20, (i) => ellipse(0, -25 - (i % 2) * 5, 2.4, 4.4, '#26261e')),
      ellipse(0, 0, 19, 15, '#f1f7cf'),
    ),
  pomegranate: () =>
    layers(
      path('M-10 -58L-18 -76L-6 -68L0 -78L6 -68L18 -76L10 -58Z', '#c93a3a'),
      circle(0, 4, 62, '#c93a3a'),
      circle(0, 4, 55, '#ffe9c9'),
      at(
        0,
        4,
        layers(
          around(6, (i) =>
            layers(
              [
                [-8, -44],
                [6, -45],
                [-14, -34],
                [0, -34],
                [12, -35],
                [-5, -24],
                [6, -24],
                [0, -14],
              ].map(([x = 0, y = 0], j) =>
                layers(
                  ellipse(x, y, 6.4, 7.2, (i + j) % 2 ? '#d81f46' : '#ef3f5f'),
                  circle(x - 1.8, y - 2.2, 1.7, '#ffc2cc'),
                ),
              ),
            ),
          ),
        ),
      ),
    ),
};

export type Fruit = keyof typeof fruits;
export const cutFruit = (name: Fruit) => at(0, 4, glossy(fruits[name](), { shadow: false }), { scale: 0.92 });
