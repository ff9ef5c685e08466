// Birds high above, dark against the evening.
import { cloud, sky, sun, veil } from '../../../kit/scenery/sky.ts';
import { at, layers, mirrored, path } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

/** The right half of each bird, flying upwards, 100 units between the wing tips; its middle is x = 0. */
const birds = {
  swift: 'M0 -16C5 -16 6 -11 6 -8C22 -16 42 -10 58 12C40 0 24 -1 7 5C6 12 5 16 4 20L9 32L0 26Z',
  eagle:
    'M0 -22C5 -22 7 -18 6 -12C20 -20 40 -20 50 -16L64 -20L56 -12L68 -12L58 -6L69 -3L58 0L66 6L54 5C40 8 20 8 7 10C7 16 10 22 14 32L0 36Z',
  crane:
    'M0 -58L2.4 -48L2.6 -18C4 -14 5 -12 6 -10C24 -16 46 -14 56 -8L66 -8L60 -3L68 0L58 2L62 8L52 5C36 8 20 8 6 10L3 18L2.6 50L0 50Z',
  gull: 'M0 -18C5 -18 6 -12 6 -9C20 -22 44 -20 72 2C50 -6 34 -6 22 0C14 4 10 6 6 8L9 24L0 26Z',
};

export const flyingOver = wholeCard((name: keyof typeof birds) => {
  const half = path(birds[name], '#2b2450');
  const spine = path(name === 'crane' ? 'M0 -56V48' : 'M0 -14V26', { stroke: '#2b2450', strokeWidth: 1.2 });
  return layers(
    sky(250, 176, [0, '#6f8be8'], [0.55, '#ffb59e'], [1, '#ffe6a8']),
    sun(206, 150, 12, { reach: 260, rays: 0.25 }),
    cloud(-14, 104, 96, 3, { top: '#ffe3d6', foot: '#f2a3a8' }),
    cloud(176, 10, 80, 6, { top: '#ffe3d6', foot: '#e7a0b8' }),
    veil(20, 40, 90, '#ffd9cc', 0.5),
    at(125, 90, half + mirrored(0, half) + spine, { scale: 1.32, turn: -24 }),
  );
});
