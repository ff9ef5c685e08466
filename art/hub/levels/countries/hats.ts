// Hats about the middle of their lower edge, up to 100 high, tried on by a penguin.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { lit } from '../../../kit/colour.ts';
import { partway, softPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, downward, ellipse, layers, type Point, path } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
import { toy } from './toy.ts';

function sombrero(): string {
  const straw = '#f2c14e';
  return layers(
    path(
      'M-66 -34C-62 -4 -30 2 0 2C30 2 62 -4 66 -34C58 -20 30 -16 0 -16C-30 -16 -58 -20 -66 -34Z',
      downward(lit(straw, -0.08), lit(straw, -0.16)),
    ),
    ellipse(0, -24, 64, 18, across(lit(straw, 0.06), straw, lit(straw, -0.1))),
    path('M-58 -25C-50 -10 -24 -8 0 -8C24 -8 50 -10 58 -25', { stroke: '#d8433a', strokeWidth: 4 }),
    path(
      'M-27 -26C-24 -60 -14 -84 0 -84C14 -84 24 -60 27 -26Q0 -16 -27 -26Z',
      across(lit(straw, 0.08), straw, lit(straw, -0.12)),
    ),
    path('M-27.6 -30Q0 -20 27.6 -30L25.6 -43Q0 -34 -25.6 -43Z', '#d8433a'),
    [-18, -9, 0, 9, 18].map((x) => circle(x, -31 + Math.abs(x) * -0.14, 2.6, '#fff3b0')),
    path('M-20.5 -60Q0 -53 20.5 -60', { stroke: '#3f9f5a', strokeWidth: 3.5 }),
  );
}

function beret(): string {
  const felt = '#e0483f';
  return layers(
    path('M2 -52Q4 -62 10 -64', { stroke: lit(felt, -0.12), strokeWidth: 5 }),
    path(
      'M-40 -10C-62 -18 -60 -42 -34 -50C-8 -58 30 -56 48 -42C64 -30 56 -12 38 -9Q0 -2 -40 -10Z',
      across(lit(felt, 0.06), felt, lit(felt, -0.12)),
    ),
    path('M-34 -12Q0 -4 33 -11L32 -5Q0 3 -33 -6Z', downward(lit(felt, -0.16), lit(felt, -0.22))),
    path('M-30 -42Q-4 -50 22 -46', { stroke: '#fff', strokeOpacity: 0.4, strokeWidth: 5 }),
  );
}

/** Fur hat with flaps for the ears. */
function ushanka(): string {
  const [cloth, fur] = ['#8a4a44', '#c9a583'];
  const fluffy = (points: readonly Point[], radius: number, colour: string) => [
    path(softPath(points), colour),
    points.flatMap((point, i) => {
      const next = points[(i + 1) % points.length]!;
      return [0, 0.33, 0.67].map((share) => circle(...partway(point, next, share), radius, colour));
    }),
  ];
  const flap = (side: 1 | -1): Point[] =>
    [
      [40, -56],
      [54, -44],
      [57, -26],
      [53, -8],
      [43, 2],
      [36, -10],
      [35, -32],
    ].map(([x = 0, y = 0]) => [side * x, y]);
  const front: Point[] = [
    [-34, -58],
    [-14, -64],
    [14, -64],
    [34, -58],
    [38, -40],
    [22, -28],
    [-22, -28],
    [-38, -40],
  ];
  const shade = lit(fur, -0.1);
  return layers(
    path(
      'M-42 -46C-42 -84 -22 -94 0 -94C22 -94 42 -84 42 -46Z',
      across(lit(cloth, 0.08), cloth, lit(cloth, -0.08)),
    ),
    path('M0 -94V-60', { stroke: lit(cloth, -0.1), strokeWidth: 2 }),
    ...fluffy(flap(-1), 4, shade),
    ...fluffy(flap(1), 4, shade),
    ...fluffy(front, 5, fur),
    path(
      'M-26 -56q3 5 0 9M-10 -58q3 5 0 9M8 -58q3 5 0 9M24 -56q3 5 0 9M-18 -42q3 5 0 9M0 -43q3 5 0 9M17 -42q3 5 0 9M-48 -36q3 5 0 9M-46 -18q3 5 0 9M46 -36q3 5 0 9M45 -18q3 5 0 9',
      {
        stroke: lit(fur, -0.2),
        strokeWidth: 2.2,
      },
    ),
  );
}

function bowler(): string {
  const felt = '#4a4468';
  return layers(
    path(
      'M-34 -14C-36 -56 -24 -68 0 -68C24 -68 36 -56 34 -14Z',
      across(lit(felt, 0.12), felt, lit(felt, -0.06)),
    ),
    path('M-34.6 -26H34.6L34 -13H-34Z', across('#7a70a8', '#5a5088')),
    path(
      'M-58 -20C-50 -10 -28 -12 0 -12C28 -12 50 -10 58 -20C58 -4 32 2 0 2C-32 2 -58 -4 -58 -20Z',
      across(lit(felt, 0.14), felt, lit(felt, -0.05)),
    ),
  );
}

const hats = { sombrero, beret, ushanka, bowler };

/** Where the lower edge of each hat sits on a brow, as a share of the picture's height. */
const brim = { sombrero: 0.6, beret: 0.56, ushanka: 0.72, bowler: 0.57 } satisfies Record<
  keyof typeof hats,
  number
>;

export const triedOn: Draw<[hat: keyof typeof hats]> = (width, height, hat) => {
  const size = height * 0.7;
  return layers(
    indoors('shop', 3)(width, height),
    at(width / 2, height * 1.36, smallAnimal('penguin', 'glad', { wave: 0.4, look: [0, -0.9] }, 1.4), {
      scale: height * 0.0062,
    }),
    toy(width / 2, height * brim[hat], size, hats[hat](), { shadow: false }),
  );
};
