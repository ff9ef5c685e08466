// How people stand and look. A pose tells what differs from `rest`; left and right are the viewer's.
// For an animation, glide between two poses with `inBetween`.
import type { HandShape } from './hands.ts';

export interface Pose {
  /** Degrees: the head to its side, the whole body to its side. */
  tilt: number;
  lean: number;
  /** -.4 to .4 and -.5 to .5: the face to its side, and downwards. */
  turn: number;
  nod: number;
  /** Pixels that head and shoulders sink. */
  bob: number;
  /** Left and right: height, -.2 to 1.4; slant, from -1, sorry, to 1, cross. */
  brows: Pair;
  slant: Pair;
  /** Left and right: 0 shut to 1.12 wide. Leave out the middle, it looks drunk. */
  eyes: Pair;
  /** Where the eyes look: across and down, -1 to 1. */
  gaze: Pair;
  /** 10 to 24; corners from -6, sad, to 13. */
  mouth: number;
  smile: number;
  /** 0 to 1: how far the mouth stands open, and how round. */
  open: number;
  round: number;
  teeth: boolean;
  blush: number;
  left: Arm;
  right: Arm;
}

type Pair = readonly [number, number];

export interface Arm {
  /** Where the wrist is, on the canvas of 300 by 330. The elbow finds its own place. */
  x: number;
  y: number;
  hand: HandShape;
  /** Degrees that the hand turns from the line of the forearm; or `angle`, its own direction, 0 to the right. */
  bend: number;
  angle?: number;
  /** Shows the other side of the hand. */
  turned?: boolean;
  at: 'back' | 'middle' | 'front';
}

export type PoseChange = Partial<Omit<Pose, 'left' | 'right'>> & {
  left?: Partial<Arm>;
  right?: Partial<Arm>;
};

export const poses = {
  rest: {},
  greet: {
    ...{ tilt: -4, turn: 0.25, brows: [0.5, 0.5], mouth: 21, smile: 10, open: 0.55 },
    left: { x: 112, y: 292, hand: 'fist', bend: -10 },
    right: { x: 258, y: 158, hand: 'open', bend: -6, at: 'front' },
  },
  explain: {
    ...{ tilt: 4, turn: -0.15, brows: [0.3, 0.6], mouth: 17, smile: 6, open: 0.4 },
    left: { x: 50, y: 262, hand: 'flat' },
    right: { x: 250, y: 262, hand: 'flat' },
  },
  ask: {
    ...{ tilt: 6, turn: 0.3, brows: [0.9, -0.1], slant: [0.1, 0.35], gaze: [0.5, 0.1] },
    ...{ mouth: 13, smile: 4, open: 0.12 },
    left: { x: 118, y: 288, hand: 'fist' },
    right: { x: 240, y: 176, hand: 'point', angle: -78, at: 'front' },
  },
  cheer: {
    ...{ bob: -1, tilt: -3, brows: [1, 1], eyes: [0, 0], mouth: 24, smile: 13, open: 0.85, blush: 0.55 },
    left: { x: 38, y: 148, hand: 'fist', at: 'front' },
    right: { x: 262, y: 148, hand: 'fist', at: 'front' },
  },
  thumb: {
    ...{ tilt: 5, turn: -0.2, brows: [0.5, 0.9], eyes: [1, 0], mouth: 22, smile: 12, open: 0.3, blush: 0.5 },
    left: { x: 108, y: 296, hand: 'fist' },
    right: { x: 246, y: 214, hand: 'thumb', angle: 176, at: 'front' },
  },
  sorry: {
    ...{ bob: 5, tilt: 8, nod: 0.5, brows: [0.25, 0.25], slant: [-1, -1], eyes: [0.8, 0.8], gaze: [0, 0.5] },
    ...{ mouth: 13, smile: -6, blush: 0.2 },
    left: { x: 52, y: 264, hand: 'open', bend: -20 },
    right: { x: 248, y: 264, hand: 'open', bend: 20 },
  },
  shock: {
    ...{
      bob: -3,
      brows: [1.4, 1.4],
      eyes: [1.12, 1.12],
      mouth: 15,
      smile: 2,
      open: 0.8,
      round: 1,
      teeth: false,
    },
    left: { x: 84, y: 178, hand: 'open', bend: 10, at: 'front' },
    right: { x: 216, y: 178, hand: 'open', bend: -10, at: 'front' },
  },
  think: {
    ...{
      tilt: -7,
      turn: -0.35,
      brows: [-0.1, 0.8],
      slant: [-0.4, 0],
      gaze: [-0.7, -0.8],
      mouth: 10,
      smile: -2,
    },
    left: { x: 122, y: 290, hand: 'fist', bend: -20 },
    right: { x: 177, y: 229, hand: 'point', angle: -88, at: 'front' },
  },
} satisfies Record<string, PoseChange>;

export type PoseName = keyof typeof poses;
export const everyPose = Object.keys(poses) as PoseName[];

const rest: Pose = {
  ...{ tilt: 0, lean: 0, turn: 0, nod: 0, bob: 0 },
  ...{ brows: [0, 0], slant: [0, 0], eyes: [1, 1], gaze: [0, 0] },
  ...{ mouth: 20, smile: 7, open: 0, round: 0, teeth: true, blush: 0.35 },
  left: { x: 74, y: 324, hand: 'relaxed', bend: 0, at: 'middle' },
  right: { x: 226, y: 324, hand: 'relaxed', bend: 0, at: 'middle' },
};

export function posed(pose: PoseName | PoseChange): Pose {
  const change: PoseChange = typeof pose === 'string' ? poses[pose] : pose;
  return {
    ...rest,
    ...change,
    left: { ...rest.left, ...change.left },
    right: { ...rest.right, ...change.right },
  };
}

/** The way from one pose to another, `share` 0 to 1: numbers glide, eyelids and everything else change at the half. */
export function inBetween(from: Pose, to: Pose, share: number): Pose {
  return { ...(glide(from, to, share) as Pose), eyes: (share < 0.5 ? from : to).eyes };
}

function glide(from: unknown, to: unknown, share: number): unknown {
  if (typeof from === 'number' && typeof to === 'number') return from + (to - from) * share;
  if (Array.isArray(from) && Array.isArray(to)) return from.map((value, i) => glide(value, to[i], share));
  if (isRecord(from) && isRecord(to)) {
    const keys = Object.keys(share < 0.5 ? from : to);
    return Object.fromEntries(keys.map((key) => [key, glide(from[key], to[key], share)]));
  }
  return share < 0.5 ? from : to;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
