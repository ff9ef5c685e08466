// X-ray pictures of the hands of a whale, a human, a bat and a horse.
import { circle, d, downward, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

interface Limb {
  flesh: string;
  /** The upper and the two lower bones of the arm. */
  arm: readonly (readonly [Point, Point])[];
  /** Joints of each finger, from the wrist to the tip. */
  fingers: readonly (readonly Point[])[];
  thick?: number;
}

const limbs = {
  whale: {
    flesh: 'M8 60C40 40 92 34 140 46C190 58 226 92 244 132C214 140 170 138 132 128C92 120 40 128 8 116Z',
    arm: [
      [
        [14, 88],
        [50, 86],
      ],
      [
        [60, 76],
        [96, 74],
      ],
      [
        [60, 98],
        [94, 100],
      ],
    ],
    fingers: [
      [
        [110, 66],
        [128, 64],
        [144, 68],
        [158, 74],
      ],
      [
        [112, 76],
        [134, 78],
        [154, 84],
        [172, 92],
        [188, 100],
        [204, 110],
        [218, 120],
      ],
      [
        [112, 88],
        [134, 92],
        [152, 100],
        [170, 108],
        [186, 116],
        [200, 124],
      ],
      [
        [110, 100],
        [128, 106],
        [144, 112],
        [158, 118],
      ],
      [
        [106, 110],
        [120, 116],
        [132, 122],
      ],
    ],
    thick: 8,
  },
  human: {
    flesh:
      'M6 70L92 66C112 62 128 48 140 34C150 24 164 34 156 46L142 64L208 44C222 40 226 54 214 58L176 70L226 68C240 68 240 82 226 82L178 84L218 94C230 98 226 110 214 106L172 98L200 116C210 124 200 134 190 128C168 116 140 118 120 114C100 110 50 112 6 112Z',
    arm: [
      [
        [10, 84],
        [88, 80],
      ],
      [
        [10, 98],
        [88, 98],
      ],
    ],
    fingers: [
      [
        [106, 76],
        [128, 58],
        [144, 42],
        [152, 34],
      ],
      [
        [112, 82],
        [146, 70],
        [178, 58],
        [198, 52],
        [212, 48],
      ],
      [
        [114, 88],
        [150, 80],
        [186, 76],
        [208, 75],
        [226, 75],
      ],
      [
        [112, 96],
        [148, 92],
        [180, 94],
        [200, 98],
        [214, 101],
      ],
      [
        [108, 104],
        [140, 104],
        [166, 110],
        [184, 118],
        [194, 124],
      ],
    ],
    thick: 6,
  },
  bat: {
    flesh:
      'M6 152C24 120 40 100 62 84C70 64 78 40 92 14C140 16 200 28 244 50C236 70 226 84 222 100C206 108 200 120 196 134C176 134 164 144 154 160C110 150 60 150 6 160Z',
    arm: [
      [
        [12, 150],
        [36, 112],
      ],
      [
        [40, 104],
        [80, 40],
      ],
    ],
    fingers: [
      [
        [86, 32],
        [90, 20],
        [86, 12],
      ],
      [
        [90, 36],
        [150, 32],
        [236, 50],
      ],
      [
        [90, 40],
        [150, 62],
        [218, 98],
      ],
      [
        [88, 44],
        [138, 88],
        [192, 132],
      ],
      [
        [84, 48],
        [112, 102],
        [150, 156],
      ],
    ],
    thick: 4.4,
  },
  horse: {
    flesh:
      'M4 62C40 66 70 68 98 72L172 74C184 72 194 66 206 62L240 74V114L204 112C194 106 184 102 172 102L98 106C70 110 40 118 4 126Z',
    arm: [
      [
        [12, 92],
        [84, 90],
      ],
    ],
    fingers: [
      [
        [104, 88],
        [172, 88],
        [200, 88],
        [216, 90],
        [232, 92],
      ],
    ],
    thick: 13,
  },
} satisfies Record<string, Limb>;

/** A bone, thicker at its ends. */
function bone([x1, y1]: Point, [x2, y2]: Point, thick: number): string {
  const gap = 0.08;
  const [ax, ay, bx, by] = [
    x1 + (x2 - x1) * gap,
    y1 + (y2 - y1) * gap,
    x2 - (x2 - x1) * gap,
    y2 - (y2 - y1) * gap,
  ];
  const knob = thick * 0.68;
  return layers(
    path(d`M${ax} ${ay}L${bx} ${by}`, { stroke: '#eaf6ff', strokeWidth: thick }),
    circle(ax, ay, knob, '#eaf6ff'),
    circle(bx, by, knob, '#eaf6ff'),
  );
}

export const xRay = wholeCard((whose: keyof typeof limbs) => {
  const { flesh, arm, fingers, thick = 6 }: Limb = limbs[whose];
  return layers(
    rect([0, 0, 250, 176], 0, downward('#12244f', '#0a1638')),
    path(flesh, {
      fill: '#5f8fd0',
      fillOpacity: 0.13,
      stroke: '#9cc4f5',
      strokeOpacity: 0.16,
      strokeWidth: 2,
    }),
    arm.map(([from, to]) => bone(from, to, thick * 1.15)),
    fingers.flatMap((joints) => joints.slice(1).map((to, i) => bone(joints[i]!, to, thick * (1 - i * 0.06)))),
    path('M14 14H34M14 14V34M236 142H216M236 142V122', {
      stroke: '#9cc4f5',
      strokeWidth: 3,
      strokeOpacity: 0.8,
    }),
  );
});
