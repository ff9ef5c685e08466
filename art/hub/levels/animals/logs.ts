// Cut ends of trunks, for counting the years.

import { chance } from '../../../kit/random.ts';
import { softPath } from '../../../kit/shapes.ts';
import { at, circle, downward, ellipse, layers, outward, type Point, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded, part } from './specimen.ts';

interface Log {
  radius: number;
  rings: number;
  extra?: () => string;
}

/** Cushions strewn over the shady side of the bark. */
function moss(radius: number): string {
  const random = chance(5);
  const cushions = Array.from({ length: 34 }, (_, i) => {
    const angle = 1.8 + (i / 34) * 2.3;
    const reach = radius - random.between(-3, 11) * Math.sin((i / 34) * Math.PI) ** 0.5;
    return { x: 50 + reach * Math.cos(angle), y: 53 + reach * Math.sin(angle), size: random.between(4, 6.5) };
  });
  return part(
    cushions.map(({ x, y, size }) => circle(x, y, size, '#5c9c2e')),
    cushions.map(({ x, y, size }) => circle(x - 1, y - 1.5, size * 0.5, '#93d14a')),
  );
}

const logs = {
  thin: { radius: 33, rings: 11 },
  thick: { radius: 47, rings: 5 },
  hollow: { radius: 44, rings: 6, extra: () => ellipse(52, 52, 12, 14, downward('#3b2430', '#6d4636')) },
  mossy: { radius: 41, rings: 5, extra: () => moss(41) },
} satisfies Record<string, Log>;

/** A ring about the heart of the trunk, dented the same way at every size. */
function ring(radius: number, seed: number): string {
  const random = chance(seed);
  const points = Array.from({ length: 18 }, (_, i): Point => {
    const angle = (i / 18) * 2 * Math.PI;
    const reach = radius * random.between(0.97, 1.03);
    return [50 + reach * Math.cos(angle), 100 - 47 + reach * Math.sin(angle)];
  });
  return softPath(points);
}

export const logEnd = seenIn(
  'woods',
  (name: keyof typeof logs) => {
    const { radius, rings, extra }: Log = logs[name];
    const down = 47 - radius;
    const seed = name.length;
    const wood = radius * 0.88;
    const lines = Array.from({ length: rings }, (_, i) => ring((wood * (i + 0.6)) / rings, seed));
    return at(
      0,
      down,
      layers(
        moulded(path(ring(radius, seed), downward('#9a6a44', '#6b452f'))),
        path(ring(wood, seed), outward({}, '#ffe3b0', '#f0bd7c')),
        path(lines.join(''), { stroke: '#a8682f', strokeWidth: 1.7 }),
        circle(50, 53, 1.6, '#a8682f'),
        extra?.(),
      ),
    );
  },
  { scale: 1.24, box: [3, 6, 94, 94] },
);
