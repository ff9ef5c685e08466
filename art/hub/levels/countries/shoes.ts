// Shoes of many lands, in pairs, from the side and 75 high at most. An animal looks out of the nearer one.
import { lit } from '../../../kit/colour.ts';
import { across, circle, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { type CardDraw, peeking } from '../neighbours.ts';
import { indoors } from '../places/rooms.ts';
import { toy } from './toy.ts';

interface Shoe {
  draw: () => string;
  /** The middle of its opening. */
  opening: readonly [x: number, y: number];
}

/** Carved from one piece of poplar. */
function clog(): string {
  const wood = '#ffc83a';
  return layers(
    path(
      'M-58 -40C-60 -16 -58 -4 -50 -2H-24Q-20 -8 -12 -8Q-6 -2 4 -2H36C54 -2 66 -10 68 -30C69 -40 62 -46 58 -40C50 -30 40 -36 28 -46C18 -54 4 -60 -6 -54C-10 -50 -10 -44 -16 -42C-30 -38 -40 -52 -56 -50Z',
      downward(lit(wood, 0.08), wood, lit(wood, -0.13)),
    ),
    path('M-56 -50C-42 -52 -32 -38 -16 -42C-10 -44 -10 -50 -6 -54C-20 -60 -44 -60 -56 -50Z', '#a8642a'),
    path('M8 -48C26 -44 40 -26 58 -30', { stroke: '#e0483f', strokeWidth: 4 }),
    [
      [20, -26],
      [36, -18],
    ].map(([x = 0, y = 0]) =>
      layers(
        [0, 1, 2, 3, 4].map((i) =>
          circle(x + 5 * Math.cos(i * 1.257), y + 5 * Math.sin(i * 1.257), 3.4, '#e0483f'),
        ),
        circle(x, y, 2.8, '#fff'),
      ),
    ),
    path('M-50 -12Q-46 -8 -36 -9', { stroke: lit(wood, -0.16), strokeWidth: 2 }),
  );
}

/** A short boot of felted wool in a rubber shoe. */
function valenok(): string {
  const felt = '#c3b4bd';
  return layers(
    path(
      'M-40 -70H4C6 -54 4 -44 12 -36C28 -32 56 -34 60 -14C62 -4 56 -2 50 -2H-32C-42 -4 -42 -34 -40 -70Z',
      across(lit(felt, 0.08), felt, lit(felt, -0.1)),
    ),
    path('M-41 -70H5L5 -59H-41Z', '#e0483f'),
    path('M-36 -64.500l5 3l5 -3l5 3l5 -3l5 3l5 -3l5 3', { stroke: '#fff', strokeWidth: 2.4 }),
    path('M-18 -50V-28M-28.500 -44.500L-7.500 -33.500M-7.500 -44.500L-28.500 -33.500', {
      stroke: '#fff',
      strokeWidth: 3.4,
    }),
    path(
      'M-41 -15C-10 -10 20 -16 60 -18C64 0 56 0 50 0H-32C-41 0 -42 -8 -41 -15Z',
      downward('#5a5478', '#35304c'),
    ),
    path('M22 -11Q42 -12 54 -12', { stroke: '#fff', strokeOpacity: 0.7, strokeWidth: 3 }),
  );
}

/** A board on two teeth. */
function geta(): string {
  const wood = '#e0a262';
  const tooth = (x: number) => rect([x, -26, 15, 25], 1.5, across(lit(wood, -0.04), lit(wood, -0.16)));
  return layers(
    tooth(-38) + tooth(22),
    path('M-64 -38L-50 -52H56L66 -38Z', downward(lit(wood, 0.12), lit(wood, 0.05))),
    rect([-64, -38, 130, 14], 3, downward(wood, lit(wood, -0.1))),
    path('M-46 -47H50', { stroke: lit(wood, 0.02), strokeWidth: 2 }),
    path('M40 -45Q34 -63 8 -63T-30 -45M40 -45Q30 -55 10 -54T-12 -45', { stroke: '#2f4f9a', strokeWidth: 6 }),
    path('M36 -51Q28 -62 8 -61.500T-25 -50', { stroke: '#8fb0f0', strokeWidth: 2 }),
  );
}

/** Soft leather, gathered round the toes, with beads and a fringe. */
function moccasin(): string {
  const hide = '#d08a48';
  const fringe = Array.from({ length: 12 }, (_, i) => d`M${-60 + i * 5.4} ${-34 + i * 0.3}v13`);
  const gathers = [0, 1, 2, 3, 4, 5].map((i) => d`M${14 + i * 9.5} ${-27 + i * 3.4}l${3 + i * 0.6} 7`);
  return layers(
    path(
      'M-62 -44C-64 -22 -62 -4 -54 -2H46C64 -2 72 -12 66 -24C58 -38 36 -42 18 -48C8 -52 0 -52 -6 -48Z',
      across(lit(hide, 0.08), hide, lit(hide, -0.1)),
    ),
    path('M4 -48C26 -50 54 -36 62 -22C46 -10 20 -18 8 -30Z', downward(lit(hide, 0.16), lit(hide, 0.09))),
    path(gathers.join(''), { stroke: lit(hide, -0.18), strokeWidth: 2.2 }),
    path(fringe.join(''), { stroke: lit(hide, 0.1), strokeWidth: 3 }),
    path('M-66 -52C-46 -60 -18 -58 0 -50L6 -33C-18 -40 -44 -38 -64 -32Z', lit(hide, 0.12)),
    path('M-58 -43Q-28 -50 0 -41', { stroke: '#3f9fe0', strokeWidth: 3.6, strokeDasharray: '0 6' }),
    [
      [26, -36, '#e0483f'],
      [36, -33, '#fff'],
      [31, -27, '#ffc61f'],
      [42, -25, '#3f9fe0'],
    ].map(([x, y, colour]) => circle(Number(x), Number(y), 3.6, String(colour))),
    path('M-52 -7H48', { stroke: lit(hide, -0.16), strokeWidth: 2.6 }),
  );
}

const shoes = {
  clog: { draw: clog, opening: [-32, -46] },
  valenok: { draw: valenok, opening: [-18, -68] },
  geta: { draw: geta, opening: [-32, -50] },
  moccasin: { draw: moccasin, opening: [-32, -52] },
} satisfies Record<string, Shoe>;

/** A pair of shoes on the mat behind the front door. */
export const pairOfShoes: CardDraw<keyof typeof shoes> = (width, height, name, seat) => {
  const { draw, opening }: Shoe = shoes[name];
  const size = height * 0.84;
  const [x, foot] = [width * 0.43, height * 0.95];
  return layers(
    indoors('parlour', 3)(width, height),
    path(
      d`M${width * 0.1} ${height * 0.8}H${width * 0.9}L${width * 0.98} ${height * 0.99}H${width * 0.02}Z`,
      downward('#c9505a', '#a83a48'),
    ),
    toy(x + width * 0.15, foot - height * 0.07, size * 0.94, draw()),
    toy(x, foot, size, draw()),
    peeking(seat + 8, x + (opening[0] * size) / 100, foot + (opening[1] * size) / 100, height * 0.27, {
      mood: 'glad',
      change: { look: [0.6, 0.2], mouth: 0.3 },
    }),
  );
};
