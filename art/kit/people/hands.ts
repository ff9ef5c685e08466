// Hands as ready shapes: the wrist at the origin, fingers to the right, thumb up; a palm is about 20 wide.
import { tone } from '../colour.ts';
import { limbPath } from '../shapes.ts';
import { type Box, ellipse, layers, path, rect } from '../svg.ts';

/** From knuckle to tip, each with its radius. */
type Finger = readonly [x1: number, y1: number, radius1: number, x2: number, y2: number, radius2: number];

interface Hand {
  behind?: readonly Finger[];
  fist?: Box;
  /** Hides the joints of the fingers behind it. */
  palm?: readonly [x: number, y: number, rx: number, ry: number];
  lines?: string;
  before?: Finger;
}

const hands = {
  relaxed: {
    behind: [
      [13, 5, 4.8, 25, 8, 4.2],
      [14, 0, 5, 29, 2, 4.4],
      [13, -5, 5, 27, -4, 4.4],
      [5, -7, 4.8, 15, -14, 4.2],
    ],
    palm: [10, 0, 12, 10.5],
  },
  open: {
    behind: [
      [16, -7, 4.6, 31, -15, 4.2],
      [18, -2.5, 4.8, 36, -5, 4.3],
      [18, 3, 4.7, 35, 5, 4.2],
      [15, 8, 4.3, 29, 14, 3.8],
      [6, -8, 5, 15, -21, 4.3],
    ],
    palm: [11, 0, 13, 12],
    lines: 'M8 -4Q13 2 11 8',
  },
  flat: {
    behind: [
      [12, 5, 5, 33, 8, 4],
      [14, 1, 5.2, 37, 2, 4.3],
      [14, -4, 5.2, 35, -5, 4.2],
      [5, -8, 4.8, 17, -16, 4.2],
    ],
    palm: [10, 0, 13, 10.5],
  },
  fist: { fist: [2, -13, 25, 26], lines: 'M17 -6H26M17 0H27M17 6H26', before: [8, -10, 4.8, 20, -10, 4.6] },
  thumb: {
    behind: [[9, -8, 6, 11, -27, 5.2]],
    fist: [1, -12, 26, 26],
    palm: [9, -9, 5, 4],
    lines: 'M16 -5H26M16 1H27M16 7H25',
  },
  point: {
    behind: [[15, -7, 5, 41, -8, 4.4]],
    fist: [2, -12, 23, 25],
    palm: [12, -7, 7, 5],
    lines: 'M16 0H25M16 6H24',
    before: [8, -3, 4.6, 18, -1, 4.2],
  },
} satisfies Record<string, Hand>;

export type HandShape = keyof typeof hands;

/** A hand. For one that is drawn large, `fine` below 1 makes the lines thinner. */
export function hand(shape: HandShape, skin: string, fine = 1): string {
  const { behind = [], fist, palm, lines, before }: Hand = hands[shape];
  const crease = tone(skin, -0.2, 1.25, -8);
  const edged = { fill: skin, stroke: crease, strokeWidth: 1.5 * fine };
  const finger = ([x1, y1, radius1, x2, y2, radius2]: Finger) =>
    path(limbPath([x1, y1], radius1, [x2, y2], radius2), edged);
  return layers(
    finger([-6, 0, 8, 4, 0, 8]),
    behind.map(finger),
    fist && rect(fist, 11, edged),
    palm && ellipse(...palm, skin),
    lines && path(lines, { stroke: crease, strokeWidth: 1.7 * fine }),
    before && finger(before),
  );
}
