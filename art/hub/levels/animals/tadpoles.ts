// Tadpoles on their way to becoming frogs.
import { at, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { eye, moulded, wholeCard } from './specimen.ts';

const skin = () => downward('#8fbf4a', '#55832f');
const hind =
  'M60 60C70 72 80 74 84 66C88 74 82 84 88 92M88 92L80 95M88 92L96 94M60 44C70 32 80 30 84 38C88 30 82 20 88 12M88 12L80 9M88 12L96 10';
const front =
  'M34 68C32 78 36 84 30 92M30 92L22 91M30 92L34 98M34 36C32 26 36 20 30 12M30 12L22 13M30 12L34 6';
const left =
  'M34 68C32 78 36 84 30 92M30 92L22 91M30 92L34 98M60 60C70 72 80 74 84 66C88 74 82 84 88 92M88 92L80 95M88 92L96 94';

const legs = { hind, front, all: hind + front, left };

const tadpoleWith = (legLines: string) =>
  layers(
    moulded(
      path(legLines, { stroke: '#6b9a3a', strokeWidth: 6 }),
      path('M56 42C76 40 92 60 118 50C100 42 84 66 56 62Z', {
        fill: '#a9cf6a',
        stroke: '#a9cf6a',
        strokeWidth: 6,
      }),
      path('M56 44C80 44 92 58 112 51C96 48 84 60 56 60Z', '#6b9a3a'),
      ellipse(38, 52, 28, 21, skin()),
    ),
    ellipse(40, 44, 18, 7, { fill: '#d9f0a0', fillOpacity: 0.5 }),
    [41, 63].map((y) => eye(24, y)),
    path('M13 46Q9 52 13 58', { stroke: '#35561f', strokeWidth: 2 }),
  );

const lilyPad = (x: number, y: number, radius: number, turn: number) =>
  at(
    x,
    y,
    layers(
      path(
        d`M0 0L${radius} ${-radius * 0.24}A${radius} ${radius} 0 1 0 ${radius} ${radius * 0.24}Z`,
        downward('#7fcf5a', '#3f9a4a'),
      ),
      path(
        d`M0 0H${-radius * 0.8}M0 0L${-radius * 0.4} ${-radius * 0.7}M0 0L${-radius * 0.4} ${radius * 0.7}`,
        {
          stroke: '#b6ec86',
          strokeWidth: 2,
          strokeOpacity: 0.7,
        },
      ),
    ),
    { turn },
  );

/** A tadpole in its pond, seen from above, on the way to the left. */
export const tadpole = wholeCard((which: keyof typeof legs) =>
  layers(
    rect([0, 0, 250, 176], 0, downward('#8fdcc4', '#2f9a96')),
    path('M20 40q24 -9 48 0t48 0M120 164q24 -9 48 0t48 0M150 22q20 -8 40 0t40 0', {
      stroke: '#fff',
      strokeWidth: 3,
      strokeOpacity: 0.4,
    }),
    lilyPad(14, 158, 40, -40),
    lilyPad(238, 20, 34, 150),
    lilyPad(232, 168, 24, 200),
    at(58, 20, tadpoleWith(legs[which]), { scale: 1.32 }),
  ),
);
