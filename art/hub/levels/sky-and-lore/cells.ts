// Cells of the body under a strong microscope.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { chance } from '../../../kit/random.ts';
import { softPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, clipped, ellipse, layers, outward, type Point, path, rect } from '../../../kit/svg.ts';
import { modelled } from './modelled.ts';

const nucleus = (x: number, y: number, radius: number) =>
  layers(
    circle(x, y, radius, outward({ x: 0.4, y: 0.35 }, '#9a6ae8', '#5f34b0')),
    circle(x - radius * 0.2, y - radius * 0.1, radius * 0.3, '#43208a'),
  );

const wobbly = (radius: number, depth: number, count: number, seed: number) => {
  const random = chance(seed);
  return softPath(
    Array.from({ length: count }, (_, i): Point => {
      const angle = (i / count) * 2 * Math.PI;
      const reach = radius * (1 - (i % 2) * depth) * random.between(0.96, 1.04);
      return [50 + reach * Math.cos(angle), 50 + reach * Math.sin(angle)];
    }),
  );
};

const cells = {
  red: () =>
    layers(
      ellipse(
        50,
        50,
        47,
        44,
        outward({ x: 0.42, y: 0.4, radius: 0.6 }, '#d8303a', [0.45, '#e0404a'], [0.7, '#ff7a74'], '#d62a38'),
      ),
      ellipse(50, 50, 20, 17, outward({ x: 0.6, y: 0.65 }, '#e0525a', '#b81c30')),
    ),
  neuron: () =>
    layers(
      path(
        'M50 50L10 12M50 50L50 2M50 50L88 10M50 50L4 58M50 50L22 94M24 26L20 6M24 26L4 30M72 28L94 30M27 54L10 74M50 24L36 8',
        { stroke: '#4aa8d8', strokeWidth: 8 },
      ),
      path('M50 50Q84 58 92 92', { stroke: '#4aa8d8', strokeWidth: 10 }),
      path(wobbly(28, 0.12, 10, 3), outward({ x: 0.4, y: 0.35 }, '#9fe0fa', '#4aa8d8')),
      nucleus(62, 30, 8),
    ),
  white: () =>
    layers(
      path(wobbly(47, 0.08, 26, 5), outward({ x: 0.4, y: 0.35 }, '#ffffff', '#cfe0f2')),
      circle(34, 22, 10, '#7a4ad0') +
        circle(52, 17, 10, '#7a4ad0') +
        circle(69, 25, 10, '#7a4ad0') +
        path('M34 22L52 17L69 25', { stroke: '#7a4ad0', strokeWidth: 7 }),
    ),
  liver: () =>
    layers(
      path('M26 6L74 4L98 34L92 78L58 98L16 88L2 48Z', {
        fill: outward({ x: 0.4, y: 0.35 }, '#f0b8a0', '#c86a58'),
        stroke: '#c86a58',
        strokeWidth: 5,
      }),
      nucleus(70, 24, 12),
      [
        [24, 36],
        [74, 28],
        [76, 66],
        [30, 72],
      ].map(([x, y]) => circle(x!, y!, 4, '#a84a44')),
    ),
};

const complexions = {
  red: '#e0404a',
  neuron: '#7fc8ec',
  white: '#e6eef8',
  liver: '#e09a84',
} satisfies Record<keyof typeof cells, string>;

export const cell: Draw<[kind: keyof typeof cells]> = (w, h, kind) => {
  const side = h * 0.68;
  return layers(
    rect([0, 0, w, h], 0, '#17122e'),
    clipped(
      circle(w / 2, h / 2, h * 0.62, '#000'),
      layers(
        circle(w / 2, h / 2, h * 0.62, outward({}, '#fff6f0', '#f7d9d4', '#e0a8b0')),
        [
          [0.22, 0.2],
          [0.8, 0.24],
          [0.18, 0.78],
          [0.84, 0.8],
        ].map(([x, y]) => circle(w * x!, h * y!, h * 0.1, { fill: '#e88a8f', fillOpacity: 0.35 })),
      ),
    ),
    at(w / 2 - side / 2, h * 0.16, modelled(side, cells[kind](), { outline: 2, canvas: [-4, -4, 108, 108] })),
    at(
      w / 2,
      h * 0.16 + side * 0.52,
      thingFace({ lid: complexions[kind], mood: 'glad', change: { mouth: 0.4 } }),
      {
        scale: side * 0.0058,
      },
    ),
  );
};
