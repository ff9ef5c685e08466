// Raw stuff and spices in a heap.
import { tone } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { softPath } from '../../../kit/shapes.ts';
import {
  at,
  circle,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polygon,
  rect,
} from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** Points strewn over a mound, the lower ones in front. */
function strewn(count: number, seed: number, { width = 66, height = 62 } = {}): Point[] {
  const random = chance(seed);
  return Array.from({ length: count }, (): Point => {
    const up = random() ** 1.5;
    return [random.between(-1, 1) * width * (1 - up * 0.85), 58 - up * height];
  }).sort(([, a], [, b]) => a - b);
}

const mound = (colour: string, peak = -34) =>
  path(
    d`M-80 62C-60 56 -34 ${peak} 0 ${peak}S60 56 80 62C40 72 -40 72 -80 62Z`,
    downward(tone(colour, 0.06), tone(colour, -0.08)),
  );

const grains = (colour: string, seed: number) => {
  const random = chance(seed);
  return strewn(90, seed, { width: 70, height: 82 }).map(([x, y]) =>
    circle(x, y, random.between(0.8, 1.9), random() > 0.5 ? tone(colour, 0.1) : tone(colour, -0.14)),
  );
};

const lumps = (colour: string, count: number, size: number, seed: number) => {
  const random = chance(seed);
  return strewn(count, seed).map(([x, y]) => {
    const corners = Array.from({ length: 6 }, (_, i): Point => {
      const reach = size * random.between(0.75, 1.15);
      return [x + reach * Math.cos(i * 1.05), y + reach * 0.8 * Math.sin(i * 1.05)];
    });
    const [one, two, three] = corners as [Point, Point, Point];
    return layers(
      path(polygon(corners), { fill: tone(colour, -0.04), stroke: '#17141f', strokeWidth: 1.5 }),
      path(polygon([[x, y - size * 0.1], corners[4]!, corners[5]!, one]), tone(colour, 0.16)),
      path(polygon([[x, y - size * 0.1], two, three]), tone(colour, -0.1)),
    );
  });
};

/** A stick of rolled bark, lying. */
const roll = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    layers(
      path('M-50 -9H50V9H-50Z', downward('#c4763a', '#8a4520')),
      path('M-46 -2H46', { stroke: '#6e3416', strokeWidth: 2 }),
      ellipse(50, 0, 6, 9.5, '#e0a468'),
      path('M50 -5a3 5 0 0 1 0 9a2 3 0 0 1 0 -6', { stroke: '#6e3416', strokeWidth: 2 }),
    ),
    { turn },
  );

const aniseStar = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    layers(
      Array.from({ length: 8 }, (_, i) =>
        at(
          0,
          0,
          layers(
            path('M0 0C9 -10 9 -26 0 -36C-9 -26 -9 -10 0 0Z', '#9a4f22'),
            path('M0 -8V-30', { stroke: '#5e2a10', strokeWidth: 1.5 }),
            ellipse(0, -19, 3.6, 6, '#f0b060'),
          ),
          { turn: i * 45 },
        ),
      ),
      circle(0, 0, 5, '#5e2a10'),
    ),
    { scale },
  );

const clove = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    layers(
      path('M-4 -12L-2.5 34C-2 37 2 37 2.5 34L4 -12Z', '#7a3b1c'),
      path('M-11 -20L-4 -12H4L11 -20L6 -10L4 -4H-4L-6 -10Z', '#94501f'),
      circle(0, -18, 7, '#c47a3c'),
    ),
    { turn, scale: 1.5 },
  );

const heaps = {
  sand: () => layers(mound('#f0c66a'), grains('#f0c66a', 3)),
  clay: () =>
    layers(
      path(
        'M-70 60C-78 34 -56 18 -48 -4C-40 -30 -8 -36 14 -28C40 -22 48 0 58 16C74 34 76 52 68 60C30 72 -30 72 -70 60Z',
        downward('#d07a4c', '#9a4a2e'),
      ),
      path('M-44 8C-24 -2 -14 12 6 4M-30 36C-6 26 20 40 44 26M6 -18C18 -16 26 -8 30 2', {
        stroke: '#8a3f28',
        strokeWidth: 4,
      }),
    ),
  coal: () => layers(lumps('#3c3a4a', 26, 17, 5)),
  salt: () =>
    layers(
      mound('#eef3fb', -30),
      strewn(60, 7, { width: 70, height: 80 }).map(([x, y], i) =>
        at(x, y, rect([-2.6, -2.6, 5.2, 5.2], 0.8, i % 3 ? '#ffffff' : '#b4c3dc'), { turn: i * 37 }),
      ),
    ),
  saffron: () =>
    layers(
      mound('#b8241c', 10),
      strewn(64, 9, { width: 72, height: 50 }).map(([x, y], i) =>
        at(
          x,
          y,
          path(
            softPath(
              [
                [-13, 3],
                [-4, -3],
                [6, 2],
                [14, -3],
              ],
              { open: true },
            ),
            { stroke: i % 3 ? '#d8321f' : '#f08a24', strokeWidth: 3 },
          ),
          { turn: i * 47 },
        ),
      ),
    ),
  cinnamon: () => layers(roll(-4, 44, 4), roll(6, 22, -8), roll(-2, 0, 6)),
  anise: () => layers(aniseStar(-38, 34, 0.95), aniseStar(38, 36, 0.9), aniseStar(0, 8, 1.1)),
  pepper: () =>
    layers(
      mound('#3c3230', 8),
      strewn(46, 12, { width: 66, height: 52 }).map(([x, y]) =>
        layers(
          circle(x, y, 8.5, { fill: '#4d3b36', stroke: '#1c1413', strokeWidth: 2 }),
          path(d`M${x - 4} ${y + 1}q4 -5 8 0M${x - 2} ${y - 4}q3 3 5 0`, {
            stroke: '#8a7468',
            strokeWidth: 1.4,
          }),
        ),
      ),
    ),
  vanilla: () =>
    layers(
      [-16, -5, 6, 17].map((turn, i) =>
        path(
          softPath(
            [
              [-84, 30 + i * 8],
              [-30, 20 + i * 9],
              [30, 24 + turn],
              [86, 4 + turn],
            ],
            { open: true },
          ),
          { stroke: i % 2 ? '#4a2a1c' : '#633821', strokeWidth: 9 },
        ),
      ),
      path('M-8 12L2 52', { stroke: '#e8c890', strokeWidth: 7 }),
    ),
  cloves: () => layers(clove(-44, 34, 64), clove(40, 22, -34), clove(-2, 8, 8)),
  cocoa: () =>
    layers(
      strewn(24, 21, { width: 66, height: 50 }).map(([x, y], i) =>
        at(
          x,
          y - 2,
          layers(
            path('M-20 1C-16 -11 4 -14 20 -3C17 9 -11 14 -20 1Z', {
              fill: i % 2 ? '#a5603a' : '#8f4c2c',
              stroke: '#4a2415',
              strokeWidth: 2,
            }),
            path('M-13 1Q0 -2 13 -2M-9 6Q1 5 9 2', { stroke: '#6f3820', strokeWidth: 1.3 }),
            ellipse(-3, -6, 8, 2, { fill: '#fff', fillOpacity: 0.35 }, -6),
          ),
          { turn: i * 53 },
        ),
      ),
    ),
  nutmeg: () =>
    layers(
      ellipse(-30, 26, 28, 34, '#a86a3c', 20),
      path('M-44 10C-38 20 -42 34 -36 46M-26 4C-22 18 -26 36 -20 50', {
        stroke: '#7a4520',
        strokeWidth: 2.5,
      }),
      ellipse(32, 34, 27, 29, '#7a4520'),
      ellipse(32, 33, 23, 25, '#e8c08a'),
      path('M14 30C22 22 26 38 34 28S46 24 50 34M18 42C26 36 32 50 44 42M28 16C32 22 38 18 42 22', {
        stroke: '#8a4a26',
        strokeWidth: 3.4,
      }),
    ),
};

export type Heap = keyof typeof heaps;
export const heap = (name: Heap) => at(0, 9, glossy(heaps[name](), { shadow: false }), { scale: 0.86 });

/** Goods by their name: a heap that is drawn here, or a drawing from the package. */
export const goods = (name: string): string =>
  name in heaps ? heap(name as Heap) : at(-60, -60, thing(name, 124));
