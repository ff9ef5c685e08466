// Tadpoles on their way to becoming frogs.
import { circle, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { before, moulded } from './specimen.ts';

const skin = () => downward('#8fbf4a', '#55832f');
const hind =
  'M60 60C70 72 80 74 84 66C88 74 82 84 88 92M88 92L80 95M88 92L96 94M60 44C70 32 80 30 84 38C88 30 82 20 88 12M88 12L80 9M88 12L96 10';
const front =
  'M34 68C32 78 36 84 30 92M30 92L22 91M30 92L34 98M34 36C32 26 36 20 30 12M30 12L22 13M30 12L34 6';
const left =
  'M34 68C32 78 36 84 30 92M30 92L22 91M30 92L34 98M60 60C70 72 80 74 84 66C88 74 82 84 88 92M88 92L80 95M88 92L96 94';

const legs = { hind, front, all: hind + front, left };

/** Swimming to the left, seen from above. */
export const tadpole = before(
  'water',
  (which: keyof typeof legs) =>
    layers(
      moulded(
        path(legs[which], { stroke: '#6b9a3a', strokeWidth: 6 }),
        path('M56 42C76 40 92 60 118 50C100 42 84 66 56 62Z', {
          fill: '#a9cf6a',
          stroke: '#a9cf6a',
          strokeWidth: 6,
        }),
        path('M56 44C80 44 92 58 112 51C96 48 84 60 56 60Z', '#6b9a3a'),
        ellipse(38, 52, 28, 21, skin()),
      ),
      ellipse(40, 44, 18, 7, { fill: '#d9f0a0', fillOpacity: 0.5 }),
      [41, 63].map((y) =>
        layers(circle(24, y, 5, '#fff'), circle(22.6, y, 3.2, '#1d1030'), circle(21.6, y - 1.2, 1, '#fff')),
      ),
      path('M13 46Q9 52 13 58', { stroke: '#35561f', strokeWidth: 2 }),
    ),
  { middle: 0.46, foot: 0.9, size: 0.8 },
);
