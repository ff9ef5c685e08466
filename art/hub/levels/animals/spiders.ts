// Spiders as different people draw them.

import { circle, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { eye, moulded, part } from './specimen.ts';

interface Sketch {
  /** How many of the four pairs of legs grow from the belly and not from the front part. */
  onBelly: number;
  feelers?: boolean;
}

const sketches = {
  right: { onBelly: 0 },
  halved: { onBelly: 2 },
  belly: { onBelly: 4 },
  feelers: { onBelly: 0, feelers: true },
} satisfies Record<string, Sketch>;

/** The left ones of the six round the two large eyes. */
const smallEyes = [
  [45.4, 25.4],
  [38.4, 28],
  [37.6, 42.6],
] as const;

/** A spider in an exercise book, drawn by somebody who has seen one, or not. */
export const sketchedSpider = seenIn('book', (which: keyof typeof sketches) => {
  const { onBelly, feelers }: Sketch = sketches[which];
  const lines = [0, 1, 2, 3].map((pair) => {
    const share = pair / 3;
    const lower = pair >= 4 - onBelly;
    const root = lower ? 56 + 20 * share : 32 + 10 * share;
    const knee = lower ? 32 + 42 * share : 8 + 40 * share;
    const foot = lower ? 52 + 46 * share : 28 + 56 * share;
    const bow = Math.sin(Math.PI * share);
    return [1, -1]
      .map(
        (side) =>
          d`M${50 + side * 8} ${root}L${50 + side * (29 + 7 * bow)} ${knee}L${50 + side * (42 + 9 * bow)} ${foot}`,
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
    [42, 58].map((x) => eye(x, 34, 5.6, '#e0a02a', { look: [0, 0] })),
    smallEyes.flatMap(([x, y]) =>
      [x, 100 - x].map((x) => layers(circle(x, y, 2.2, '#fff'), circle(x, y + 0.3, 1.3, '#1d1030'))),
    ),
    path('M45 44Q50 48 55 44', { stroke: '#1d1030', strokeWidth: 1.8 }),
  );
});
