// Faces, arms and legs that make somebody of a thing; and signs that it sleeps, runs or sweats.
import { colours } from '../../kit/colour.ts';
import { blush, eyes, inkLine } from '../../kit/creatures.ts';
import { flatThing } from '../../kit/package-art.ts';
import { type CastName, cast, type Person } from '../../kit/people/cast.ts';
import { type HandShape, hand } from '../../kit/people/hands.ts';
import { head } from '../../kit/people/head.ts';
import { type PoseChange, type PoseName, posed } from '../../kit/people/poses.ts';
import { softPath } from '../../kit/shapes.ts';
import { at, circle, clipped, d, ellipse, layers, type Point, path, rect } from '../../kit/svg.ts';
import { cord } from './props.ts';
import { toy } from './telling.ts';

interface Expression {
  lids?: number;
  mouth: string;
  /** The mouth is open, and so it is filled. */
  open?: true;
  /** Lines over the eyes. */
  brows?: string;
}

const expressions = {
  happy: { mouth: 'M-12 21Q0 32 12 21' },
  laughing: { lids: 0, mouth: 'M-15 18Q0 23 15 18Q14 38 0 38Q-14 38 -15 18Z', open: true },
  eager: { mouth: 'M-13 19Q0 24 13 19Q12 35 0 35Q-12 35 -13 19Z', open: true },
  worried: { mouth: 'M-11 29Q0 20 11 29', brows: 'M-32 -17L-13 -25M32 -17L13 -25' },
  frightened: {
    mouth: 'M-11 32Q-12 20 0 20Q12 20 11 32Q0 28 -11 32Z',
    open: true,
    brows: 'M-33 -18L-14 -27M33 -18L14 -27',
  },
  cross: { lids: 0.8, mouth: 'M-11 27Q0 22 11 27', brows: 'M-34 -24L-10 -14M34 -24L10 -14' },
  astonished: { mouth: 'M0 20C9 20 9 34 0 34C-9 34 -9 20 0 20Z', open: true },
  asleep: { lids: -1, mouth: 'M0 22C5 22 5 30 0 30C-5 30 -5 22 0 22Z', open: true },
} satisfies Record<string, Expression>;

export type Feeling = keyof typeof expressions;

/** A face about the point between its eyes, as wide as its cheeks. */
export function face(
  x: number,
  y: number,
  width: number,
  feeling: Feeling = 'happy',
  { look = [0, 0] as Point, iris = '#5b8fd8' } = {},
): string {
  const { lids = 1, mouth, open, brows }: Expression = expressions[feeling];
  const drawing = layers(
    blush(33, 17),
    lids < 0 ? inkLine('M-32 -1Q-20 10 -8 -1M32 -1Q20 10 8 -1', 4.4) : eyes(20, 0, iris, { lids, look }),
    brows && inkLine(brows, 4.4),
    open ? path(mouth, { fill: '#8d2238', stroke: colours.ink, strokeWidth: 2.8 }) : inkLine(mouth, 3.8),
  );
  return at(x, y, drawing, { scale: width / 82 });
}

// ---- limbs

/** An arm or a leg: where it leaves the body, its elbow or knee, and its end. */
type Limb = readonly [x: number, y: number, bendX: number, bendY: number, endX: number, endY: number];

function bone([x, y, bendX, bendY, endX, endY]: Limb, colour: string): string {
  const joints: Point[] = [
    [x, y],
    [bendX, bendY],
    [endX, endY],
  ];
  return cord(softPath(joints, { open: true }), colour, 4);
}

/** Thin arms in white gloves. */
export function arms(colour: string, ...limbs: Limb[]): string {
  return layers(
    limbs.map((limb) => {
      const [, , bendX, bendY, x, y] = limb;
      const glove = layers(
        circle(5, -7, 4.4, { fill: '#fff', stroke: colours.ink, strokeWidth: 2.2 }),
        ellipse(6, 0, 9.5, 7.6, { fill: '#fff', stroke: colours.ink, strokeWidth: 2.2 }),
      );
      const turn = (Math.atan2(y - bendY, x - bendX) * 180) / Math.PI;
      return bone(limb, colour) + at(x, y, glove, { turn });
    }),
  );
}

/** Thin legs in shoes, which point to the right unless `toes` is -1, and tip up with a foot that kicks. */
export function legs(colour: string, shoe: string, toes: 1 | -1, ...limbs: Limb[]): string {
  const boot = layers(
    path('M-7 -9Q-9 5 -7 7H17Q18 -2 7 -4Q4 -9 3 -10Z', { fill: shoe, stroke: colours.ink, strokeWidth: 2.2 }),
    path('M-7 6.5H17', { stroke: '#fff', strokeWidth: 2.6 }),
  );
  return layers(
    limbs.map((limb) => {
      const [, , bendX, bendY, x, y] = limb;
      const shin = (Math.atan2(bendX - x, y - bendY) * 180) / Math.PI;
      const turn = Math.abs(shin) > 60 ? shin : 0;
      return bone(limb, colour) + at(x, y, `<g transform="scale(${toes} 1)">${boot}</g>`, { turn });
    }),
  );
}

// ---- people

/** The head of a person about (x, y), for windows and other things that hide the rest. */
export function lookingOut(
  x: number,
  y: number,
  size: number,
  who: CastName | Person,
  how: PoseName | PoseChange = 'rest',
): string {
  const drawing = head(typeof who === 'string' ? cast[who] : who, posed(how));
  return at(x, y, drawing, { scale: size / 140 });
}

/** A hand of somebody who is hidden, from the wrist on; `flip` shows its other side. */
export function loneHand(
  x: number,
  y: number,
  size: number,
  shape: HandShape,
  skin: string,
  { turn = 0, flip = false } = {},
): string {
  const drawing = clipped(rect([3.4, -30, 60, 60], 0, '#000'), hand(shape, skin));
  const side = `<g transform="scale(1 ${flip ? -1 : 1})">${drawing}</g>`;
  return at(x, y, toy([0, -30, 60, 60], side), { turn, scale: size / 40 });
}

// ---- signs

/** Lines behind something fast. They reach `length` to the left of (x, y), or to the right if negative. */
export function haste(x: number, y: number, length: number, spread = 46): string {
  const streaks = [-1, -0.3, 0.4, 1].map((up, i) => {
    const long = length * (i % 2 ? 1 : 0.65);
    return d`M${x - long} ${y + (up * spread) / 2}h${long * 0.8}`;
  });
  return path(streaks.join(''), { stroke: '#fff', strokeOpacity: 0.85, strokeWidth: 4 });
}

/** Warm air that rises from (x, y). */
export function steam(x: number, y: number, height: number, count = 3): string {
  const curl = (cx: number) =>
    d`M${cx} ${y}c${-height * 0.22} ${-height * 0.33} ${height * 0.22} ${-height * 0.5} 0 ${-height}`;
  const curls = Array.from({ length: count }, (_, i) => curl(x + (i - (count - 1) / 2) * height * 0.36));
  return path(curls.join(''), { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: Math.max(3, height * 0.1) });
}

export const snore = (x: number, y: number, size: number) =>
  at(x - size / 2, y - size / 2, flatThing('zzz', size));

export const sweat = (x: number, y: number, size: number) =>
  at(x - size / 2, y - size / 2, flatThing('sweat-droplets', size));
