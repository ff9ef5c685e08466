// Plants on the windowsill of a glasshouse.

import { thingFace } from '../../../kit/animals/on-things.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, downward, ellipse, layers, mirrored, path, rect } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded, part } from './specimen.ts';

const cane = (x: number, top: number) => {
  const joints = Array.from({ length: 5 }, (_, i) => top + ((78 - top) * (i + 0.5)) / 5);
  return layers(
    part(rect([x - 4.5, top, 9, 78 - top], 3, downward('#b4dc5a', '#6ba53a'))),
    path(joints.map((y) => `M${x - 5} ${y}h10`).join(''), { stroke: '#4c7d28', strokeWidth: 2.4 }),
  );
};
const blades = (x: number, y: number, side: 1 | -1) =>
  path(
    `M${x} ${y}q${side * 10} -12 ${side * 26} -8q${-side * 10} 10 ${-side * 26} 8M${x} ${y}q${side * 12} 2 ${side * 22} 12q${-side * 16} 0 ${-side * 22} -12Z`,
    '#7cc83f',
  );

const plants = {
  bamboo: () =>
    layers(
      moulded(blades(34, 24, -1), blades(50, 12, 1), blades(64, 34, 1), blades(50, 46, -1)),
      cane(36, 14),
      cane(64, 22),
      cane(50, -2),
    ),
  flytrap: () => {
    const lobe = 'M0 0C-12 2 -23 -7 -22 -18C-15 -19 -3 -12 0 0Z';
    const teeth = 'M-21 -17L-24 -25M-15 -17L-16 -26M-9 -13L-8 -22M-4 -8L-1 -16';
    const half = layers(
      path(teeth, { stroke: '#c9ee7a', strokeWidth: 2.4 }),
      path(lobe, { fill: '#f0506a', stroke: '#7cc83f', strokeWidth: 3 }),
    );
    const trap = (x: number, y: number, turn: number) => at(x, y, layers(half, mirrored(0, half)), { turn });
    return moulded(
      path('M50 76Q48 50 50 26M50 76Q36 64 18 56M50 76Q64 64 82 56', { stroke: '#6cb83f', strokeWidth: 5 }),
      trap(16, 56, -22),
      trap(84, 56, 22),
      trap(50, 28, 0),
    );
  },
  cactus: () => at(17, 4, thing('cactus', 66, { shadow: false })),
  sunflower: () => at(14, -2, thing('sunflower', 72, { shadow: false })),
  palm: () => at(12, -4, thing('palm-tree', 76, { shadow: false })),
};

/** A plant in its pot, which has a face and looks up at the plant. */
export const potted = seenIn(
  'kitchen',
  (name: keyof typeof plants) =>
    layers(
      ellipse(50, 72, 26, 5, '#5f3b2b'),
      plants[name](),
      moulded(
        path('M22 74H78L71 104H29Z', downward('#f08a52', '#c45a34')),
        path('M20 66Q50 74 80 66L79 77Q50 85 21 77Z', '#ff9f66'),
      ),
      at(50, 91, thingFace({ lid: '#e07a48', change: { look: [0, -1], mouth: 0.3, smile: 1 }, line: 4.6 }), {
        scale: 0.36,
      }),
    ),
  { guest: 'nobody', scale: 1.28, box: [0, -6, 100, 112] },
);
