// The house dog, a puppy with a patch over one eye.
import { colours, tone } from './colour.ts';
import {
  blush,
  coatPaint,
  eyes,
  type HeadPlace,
  headPart,
  inkLine,
  type Mood,
  type Stance,
  uprightBody,
} from './creatures.ts';
import { at, clipped, d, ellipse, layers, mirrored, path } from './svg.ts';

const fur = '#fff0da';
const brown = '#b5672f';

export interface DogPose extends Stance {
  head?: Partial<HeadPlace>;
  mood?: Mood;
  /** How far the tail is wagged and the ears fly up, in degrees. */
  wag?: number;
  ears?: number;
  collar?: string;
}

/** A puppy, 160 wide and 185 high, its upper left corner at the origin. By default it sits. */
export function dog(pose: DogPose = {}): string {
  const { head, mood, wag = 0, ears = 0, collar = '' } = pose;
  const tail = 'M-8 2C10 8 30 0 36 -22C39 -36 34 -46 28 -46C22 -44 24 -32 18 -24C12 -16 2 -14 -8 -14Z';
  return layers(
    at(112, 168, headPart(path(tail, coatPaint(brown))), { turn: wag }),
    uprightBody(fur, '#fff', pose),
    collar,
    dogHead({ x: 82, y: 90, scale: 1.1, ...head }, mood, ears),
  );
}

/** A barking puppy, for a loop over the time `t`: mouth and head fly up, and the ears follow. */
export function barkingDog(t: number, pose: DogPose = {}): string {
  const bark = Math.max(0, Math.sin(t * 2 * Math.PI));
  return dog({
    mood: { mouth: 0.3 + 0.7 * bark },
    head: { y: 90 - 4 * bark, tilt: -2 * bark },
    ears: 9 * Math.max(0, Math.sin(t * 2 * Math.PI - 0.8)),
    wag: 12 * Math.sin(t * 2 * Math.PI),
    ...pose,
  });
}

const face =
  'M0 -43C28 -43 45 -29 47 -6C48 8 44 15 39 25C33 37 16 43 0 43C-16 43 -33 37 -39 25C-44 15 -48 8 -47 -6C-45 -29 -28 -43 0 -43Z';
/** One ear stands up and folds over at its tip, the other one hangs. */
const raisedEar = 'M10 -37C14 -54 22 -67 34 -68C46 -68 52 -58 50 -44L47 -14Z';
const raisedTip =
  'M24 -60C32 -72 48 -72 57 -60C63 -51 66 -42 66 -32C56 -30 46 -37 40 -47C36 -54 30 -58 24 -60Z';
const hangingEar =
  'M-14 -4C-4 -18 14 -16 21 0C28 18 34 42 30 55C26 65 15 65 10 54C5 41 8 26 2 14C-2 6 -8 2 -14 -4Z';
const muzzle = 'M0 10C14 6 27 14 26 27C24 38 11 40 0 40C-11 40 -24 38 -26 27C-27 14 -14 6 0 10Z';

function dogHead({ x, y, tilt = 0, scale = 1 }: HeadPlace, mood: Mood = {}, earsUp = 0): string {
  const hanging = at(35, -33, headPart(path(hangingEar, coatPaint(brown))), { turn: -earsUp });
  const raised =
    headPart(path(raisedEar, coatPaint(tone(brown, -0.06)))) + headPart(path(raisedTip, coatPaint(brown)));
  const drawing = layers(
    at(0, 0, raised, { turn: -earsUp / 5 }),
    headPart(path(face, coatPaint(fur))),
    clipped(path(face, '#000'), ellipse(27, -4, 22, 27, brown, 18)),
    path(muzzle, '#fff'),
    blush(35, 19),
    eyes(22, 1, '#8a5a2c', mood),
    snout(mood.mouth ?? 0),
    mirrored(0, hanging),
  );
  return at(x, y, drawing, { turn: tilt, scale });
}

function snout(open: number): string {
  const depth = 29 + 14 * open;
  const throat = d`M-13 25Q-6 30 0 25Q6 30 13 25Q14 ${depth} 0 ${depth + 3}Q-14 ${depth} -13 25Z`;
  const tongue = d`M-6 ${depth - 5}Q0 ${depth - 9} 6 ${depth - 5}V${depth + 3}Q5 ${depth + 10} 0 ${depth + 10}Q-5 ${depth + 10} -6 ${depth + 3}Z`;
  return layers(
    open > 0 && path(throat, { fill: '#8d2238', stroke: colours.ink, strokeWidth: 2.4 }),
    path(tongue, { fill: '#ff7f92', stroke: colours.ink, strokeWidth: 2.2 }),
    inkLine('M0 20V25M0 25Q-6 31 -14 25M0 25Q6 31 14 25', 2.8),
    path('M-10 12Q0 7 10 12Q9 21 0 22Q-9 21 -10 12Z', colours.ink),
    ellipse(-3.4, 12.6, 3, 1.7, { fill: '#fff', fillOpacity: 0.85 }, -15),
  );
}
