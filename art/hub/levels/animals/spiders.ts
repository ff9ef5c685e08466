// Spiders as different people draw them.
import { circle, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { before, moulded, part } from './specimen.ts';

interface Sketch {
  legs: number;
  /** Where the legs grow from: the front part or the belly. */
  from?: 'front' | 'belly';
  feelers?: boolean;
}

const sketches = {
  right: { legs: 8 },
  six: { legs: 6 },
  ten: { legs: 10 },
  feelers: { legs: 8, feelers: true },
} satisfies Record<string, Sketch>;

/** The left ones of the six round the two large eyes. */
const smallEyes = [
  [45.4, 25.4],
  [38.4, 28],
  [37.6, 42.6],
] as const;

export const sketchedSpider = before('forest', (which: keyof typeof sketches) => {
  const { legs, feelers }: Sketch = sketches[which];
  const pairs = legs / 2;
  const lines = Array.from({ length: pairs }, (_, i) => {
    const share = i / (pairs - 1);
    const [kneeY, footY] = [10 + 44 * share, 30 + 64 * share];
    const reach = 40 + 8 * Math.sin(Math.PI * share);
    return [1, -1]
      .map(
        (side) =>
          d`M${50 + side * 8} ${36 + 8 * share}L${50 + side * (26 + 6 * Math.sin(Math.PI * share))} ${kneeY}L${50 + side * reach} ${footY}`,
      )
      .join('');
  });
  const fur = downward('#7d6aa8', '#4a3b73');
  return layers(
    moulded(path(lines.join(''), { stroke: '#5d4c8a', strokeWidth: 5 })),
    feelers &&
      moulded(
        path('M44 22Q38 6 26 0M56 22Q62 6 74 0', { stroke: '#5d4c8a', strokeWidth: 3 }),
        circle(26, 0, 3.4, '#ff9326'),
        circle(74, 0, 3.4, '#ff9326'),
      ),
    moulded(ellipse(50, 68, 21, 23, fur)),
    part(ellipse(50, 36, 16, 15, fur)),
    path('M50 54V82M40 60L60 76M60 60L40 76', { stroke: '#b9a6e6', strokeWidth: 3 }),
    [42, 58].map((x) =>
      layers(circle(x, 34, 6, '#fff'), circle(x, 35, 3.6, '#1d1030'), circle(x - 1.4, 33, 1.2, '#fff')),
    ),
    smallEyes.flatMap(([x, y]) =>
      [x, 100 - x].map((x) => layers(circle(x, y, 2.2, '#fff'), circle(x, y + 0.3, 1.3, '#1d1030'))),
    ),
    path('M45 44Q50 48 55 44', { stroke: '#1d1030', strokeWidth: 1.8 }),
  );
});
