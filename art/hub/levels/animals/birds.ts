import { limbPath } from '../../../kit/shapes.ts';
import { clipped, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { before, eye, moulded, part } from './specimen.ts';

interface Bird {
  back: string;
  belly: string;
  wing: string;
  /** Over the head down to the eye. */
  cap?: string;
  cheek?: string;
  /** Length and half the thickness. */
  beak: readonly [number, number];
  beakColour: string;
  tail: number;
  /** How plump it is. */
  girth: number;
  bars?: string;
}

const birds = {
  woodpecker: {
    back: '#2b2738',
    belly: '#f6ecdf',
    wing: '#2b2738',
    cap: '#e8343c',
    cheek: '#ffffff',
    beak: [22, 4],
    beakColour: '#4a4358',
    tail: 26,
    girth: 14,
    bars: '#ffffff',
  },
  crow: {
    back: '#3a3a52',
    belly: '#3a3a52',
    wing: '#2a2a40',
    beak: [19, 6.4],
    beakColour: '#23233a',
    tail: 26,
    girth: 16,
  },
  kingfisher: {
    back: '#1f8fe0',
    belly: '#ff8f3a',
    wing: '#1577c4',
    cheek: '#ffffff',
    beak: [28, 4.6],
    beakColour: '#2b2738',
    tail: 12,
    girth: 14,
  },
  bullfinch: {
    back: '#8d97a8',
    belly: '#ff5b4d',
    wing: '#2f3040',
    cap: '#26263a',
    beak: [8, 6],
    beakColour: '#26263a',
    tail: 22,
    girth: 19,
  },
  tit: {
    back: '#7fae4a',
    belly: '#ffdb3a',
    wing: '#6f8fb8',
    cap: '#26263a',
    cheek: '#ffffff',
    beak: [8, 3.4],
    beakColour: '#26263a',
    tail: 22,
    girth: 16,
  },
  sparrow: {
    back: '#a8714a',
    belly: '#efe0cc',
    wing: '#8a5534',
    cap: '#8d7f70',
    cheek: '#f6ecdf',
    beak: [9, 4.6],
    beakColour: '#4a3a38',
    tail: 20,
    girth: 16,
    bars: '#d9b48a',
  },
  hummingbird: {
    back: '#2fae6a',
    belly: '#e9f5ee',
    wing: '#5f8fd0',
    beak: [34, 2.2],
    beakColour: '#2b2738',
    tail: 16,
    girth: 11,
  },
  cuckoo: {
    back: '#8d99ae',
    belly: '#eef1f5',
    wing: '#77839a',
    beak: [11, 3.6],
    beakColour: '#5a5038',
    tail: 34,
    girth: 13,
    bars: '#eef1f5',
  },
} satisfies Record<string, Bird>;

function bird(name: keyof typeof birds): string {
  const { back, belly, wing, cap, cheek, beak, beakColour, tail, girth, bars }: Bird = birds[name];
  const [length, thick] = beak;
  const body = limbPath([42, 46], girth, [60, 62], girth * 0.86);
  const head = limbPath([36, 28], 14.5, [42, 42], girth * 0.8);
  const tip = [68 + tail * 0.8, 72 + tail * 0.62] as const;
  return layers(
    moulded(path('M-40 90Q40 82 140 92V99Q40 90 -40 98Z', downward('#a8714a', '#6d4330'))),
    moulded(
      path(d`M60 62L${tip[0] + 5} ${tip[1] - 5}L${tip[0] - 5} ${tip[1] + 5}Z`, {
        fill: wing,
        stroke: wing,
        strokeWidth: 5,
      }),
      path('M46 74V88M56 76V88', { stroke: '#d98a4a', strokeWidth: 3.6 }),
      path(d`M26 ${28 - thick}L${22 - length} 30L26 ${28 + thick}Z`, {
        fill: beakColour,
        stroke: beakColour,
        strokeWidth: 2,
      }),
      path(body, back) + path(head, back),
    ),
    clipped(
      path(body, '#000') + path(head, '#000'),
      layers(
        ellipse(36, 62, girth * 1.15, 28, belly, -30),
        cheek && ellipse(32, 33, 11, 8, cheek),
        cap && path('M14 26Q36 26 54 32V4H14Z', cap),
      ),
    ),
    part(path(d`M48 44C62 42 74 56 ${76 + tail * 0.2} ${74 + tail * 0.2}C60 76 46 66 48 44Z`, wing)),
    bars && path('M54 52L64 50M56 60L70 58M62 68L74 66', { stroke: bars, strokeWidth: 3 }),
    eye(31, 26, 5.4),
  );
}

export const onABranch = before('forest', bird, { size: 0.92, foot: 0.97, middle: 0.53 });
