// The three hosts, each with their own manner: seated in the round, standing in the menu and at the end.
import { tone } from '../kit/colour.ts';
import { type CastName, cast, type Person } from '../kit/people/cast.ts';
import { person, personSize } from '../kit/people/person.ts';
import { inBetween, type Pose, type PoseChange, posed } from '../kit/people/poses.ts';
import { belowWaist, trousers, wholePerson, wholePersonSize } from '../kit/people/whole-person.ts';
import { limbPath } from '../kit/shapes.ts';
import { numbered } from '../kit/sheet.ts';
import { at, downward, ellipse, layers, outward, path } from '../kit/svg.ts';

export type HostNumber = 1 | 2 | 3;

const names = { 1: 'max', 2: 'lola', 3: 'otto' } as const satisfies Record<HostNumber, CastName>;
export const hostLook = (host: HostNumber): Person => cast[names[host]];

// ---- the figures

/** A host in the chair, down to the knees. */
export function seated(width: number, height: number, host: HostNumber, pose: Pose): string {
  const scale = 0.81;
  const look = hostLook(host);
  return at(
    width / 2 - (personSize.width / 2) * scale,
    height - 404 * scale,
    layers(lap(look), person(look, pose)),
    { scale },
  );
}

/** A host on their feet, with a shadow on the stage. */
export function standing(width: number, height: number, host: HostNumber, pose: Pose): string {
  const scale = height / wholePersonSize.height;
  const look = hostLook(host);
  const shadow = ellipse(150, 474, 96, 14, outward({}, [0, '#0a1238', 0.55], [1, '#0a1238', 0]));
  const figure = layers(shadow, wholePerson(look, pose));
  return at(width / 2 - (personSize.width / 2) * scale, 0, figure, { scale });
}

function lap(look: Person): string {
  const cloth = trousers(look);
  const thigh = (side: 1 | -1) => {
    const knee = [150 + side * 45, 371] as const;
    const shin = path(limbPath(knee, 25, [150 + side * 41, 440], 20), tone(cloth, -0.05));
    return belowWaist(
      layers(
        shin,
        path(
          limbPath([150 + side * 26, 336], 27, knee, 30),
          downward(tone(cloth, 0.03), tone(cloth, 0.1), tone(cloth, -0.03)),
        ),
      ),
    );
  };
  return layers(thigh(-1), thigh(1));
}

// ---- manners

/** The poses that make up one host's films. */
interface Manner {
  calm: Pose;
  /** A greeting that swings from one pose to the other. */
  hello: [Pose, Pose];
  explain: [Pose, Pose];
  /** The host points down to the question. */
  ask: [Pose, Pose];
  /** The host leans forward and asks whether the player is sure. */
  doubt: [Pose, Pose];
  joy: [Pose, Pose];
  applause: [Pose, Pose];
  praise: Pose;
  shock: Pose;
  shake: [Pose, Pose];
  sorry: Pose;
  aside: Pose;
  /** Where the hands are after a lost round. */
  sorrow: PoseChange;
}

const both = (pose: PoseChange, change: PoseChange): [Pose, Pose] => [
  posed(pose),
  posed({ ...pose, ...change }),
];
const onKnee = {
  left: { x: 104, y: 300, hand: 'relaxed', bend: 0 },
  right: { x: 196, y: 300, hand: 'relaxed', bend: 0 },
} as const;
const hanging: PoseChange = { left: { x: 82, y: 334 }, right: { x: 218, y: 334 } };
const clap = (look: PoseChange): [Pose, Pose] => [
  posed({
    ...look,
    left: { x: 104, y: 230, hand: 'flat', angle: -80, at: 'front' },
    right: { x: 196, y: 230, hand: 'flat', angle: -100, at: 'front' },
  }),
  posed({
    ...look,
    bob: 2,
    tilt: -(look.tilt ?? 3),
    left: { x: 130, y: 236, hand: 'flat', angle: -62, at: 'front' },
    right: { x: 170, y: 236, hand: 'flat', angle: -118, at: 'front' },
  }),
];
const denial: PoseChange = {
  bob: 3,
  nod: 0.2,
  brows: [0.4, 0.4],
  slant: [-0.8, -0.8],
  eyes: [0, 0],
  mouth: 12,
  smile: -4,
  blush: 0.2,
};
const headShake = (hands: PoseChange, far = 1): [Pose, Pose] => [
  posed({ ...denial, ...hands, tilt: -6 * far, turn: -0.4 * far }),
  posed({ ...denial, ...hands, tilt: 6 * far, turn: 0.4 * far }),
];

const manners: Record<HostNumber, Manner> = {
  // The showman: all his gestures are large.
  1: {
    calm: posed({ ...onKnee, tilt: -2, brows: [0.2, 0.3], smile: 9 }),
    hello: both(
      {
        tilt: -5,
        turn: 0.2,
        brows: [0.7, 0.7],
        mouth: 22,
        smile: 12,
        open: 0.62,
        blush: 0.5,
        left: { x: 112, y: 292, hand: 'fist', bend: -10 },
        right: { x: 266, y: 160, hand: 'open', angle: -62, at: 'front' },
      },
      { tilt: -1, open: 0.4, right: { x: 244, y: 154, hand: 'open', angle: -112, at: 'front' } },
    ),
    explain: both(
      {
        tilt: 4,
        turn: -0.15,
        brows: [0.4, 0.7],
        mouth: 18,
        smile: 8,
        open: 0.45,
        left: { x: 46, y: 256, hand: 'flat' },
        right: { x: 254, y: 256, hand: 'flat' },
      },
      {
        tilt: -3,
        turn: 0.15,
        mouth: 16,
        open: 0.16,
        left: { x: 62, y: 246, hand: 'flat' },
        right: { x: 238, y: 246, hand: 'flat' },
      },
    ),
    ask: both(
      {
        tilt: 5,
        turn: 0.2,
        nod: 0.25,
        brows: [0.9, 0.1],
        gaze: [0.3, 0.7],
        mouth: 15,
        smile: 6,
        open: 0.3,
        left: { x: 108, y: 296, hand: 'fist' },
        right: { x: 248, y: 302, hand: 'point', bend: -14, at: 'front' },
      },
      {
        tilt: 1,
        gaze: [0, 0],
        open: 0.12,
        brows: [1, 0.6],
        right: { x: 244, y: 311, hand: 'point', bend: -8, at: 'front' },
      },
    ),
    doubt: both(
      {
        bob: 9,
        lean: -2,
        tilt: -8,
        turn: -0.2,
        nod: 0.1,
        brows: [1.1, -0.1],
        slant: [0, 0.4],
        mouth: 13,
        smile: 4,
        open: 0.2,
        left: { x: 108, y: 292, hand: 'fist' },
        right: { x: 178, y: 230, hand: 'point', angle: -88, at: 'front' },
      },
      { tilt: -4, open: 0, smile: 7, brows: [0.6, 0.9], slant: [0, 0] },
    ),
    joy: both(
      {
        bob: -7,
        tilt: 4,
        brows: [1, 1],
        eyes: [0, 0],
        mouth: 24,
        smile: 13,
        open: 0.9,
        blush: 0.55,
        left: { x: 44, y: 142, hand: 'fist', at: 'front' },
        right: { x: 256, y: 142, hand: 'fist', at: 'front' },
      },
      {
        bob: 3,
        tilt: -4,
        open: 0.6,
        left: { x: 54, y: 172, hand: 'fist', at: 'front' },
        right: { x: 246, y: 172, hand: 'fist', at: 'front' },
      },
    ),
    applause: clap({ tilt: 4, brows: [0.8, 0.8], mouth: 22, smile: 12, open: 0.6, blush: 0.5 }),
    praise: posed('thumb'),
    shock: posed('shock'),
    shake: headShake(onKnee),
    sorry: posed('sorry'),
    aside: posed({ ...onKnee, tilt: 3, turn: 0.3, gaze: [0.9, -0.1], brows: [0.5, 0.6], smile: 8 }),
    sorrow: hanging,
  },
  // The hostess: warm, with a hand on her heart.
  2: {
    calm: posed({
      tilt: 3,
      turn: -0.1,
      brows: [0.2, 0.2],
      smile: 8,
      left: { x: 128, y: 292, hand: 'relaxed', bend: 10 },
      right: { x: 178, y: 298, hand: 'relaxed', bend: -10 },
    }),
    hello: both(
      {
        tilt: 5,
        turn: 0.1,
        brows: [0.5, 0.5],
        mouth: 20,
        smile: 11,
        open: 0.45,
        blush: 0.5,
        left: { x: 138, y: 250, hand: 'flat', angle: -14, at: 'front' },
        right: { x: 248, y: 190, hand: 'open', angle: -70, at: 'front' },
      },
      { tilt: 1, open: 0.25, right: { x: 236, y: 186, hand: 'open', angle: -104, at: 'front' } },
    ),
    explain: both(
      {
        tilt: -4,
        turn: 0.15,
        brows: [0.4, 0.4],
        mouth: 16,
        smile: 8,
        open: 0.38,
        left: { x: 128, y: 290, hand: 'relaxed' },
        right: { x: 248, y: 244, hand: 'flat' },
      },
      {
        tilt: 4,
        turn: -0.15,
        open: 0.14,
        left: { x: 52, y: 244, hand: 'flat' },
        right: { x: 172, y: 290, hand: 'relaxed' },
      },
    ),
    ask: both(
      {
        tilt: 4,
        turn: 0.15,
        nod: 0.25,
        brows: [0.7, 0.7],
        gaze: [0.2, 0.7],
        mouth: 15,
        smile: 7,
        open: 0.28,
        left: { x: 52, y: 302, hand: 'flat', bend: 14, at: 'front' },
        right: { x: 248, y: 302, hand: 'flat', bend: -14, at: 'front' },
      },
      {
        tilt: -2,
        gaze: [0, 0],
        open: 0.1,
        brows: [0.9, 0.9],
        left: { x: 56, y: 311, hand: 'flat', bend: 8, at: 'front' },
        right: { x: 244, y: 311, hand: 'flat', bend: -8, at: 'front' },
      },
    ),
    doubt: both(
      {
        bob: 8,
        lean: 2,
        tilt: 8,
        turn: 0.2,
        brows: [0.2, 1.1],
        mouth: 13,
        smile: 5,
        open: 0.2,
        left: { x: 118, y: 292, hand: 'relaxed' },
        right: { x: 178, y: 228, hand: 'relaxed', angle: -96, at: 'front' },
      },
      { tilt: 5, open: 0, smile: 8, brows: [0.7, 0.7] },
    ),
    joy: both(
      {
        bob: -5,
        tilt: -5,
        brows: [0.9, 0.9],
        eyes: [0, 0],
        mouth: 22,
        smile: 13,
        open: 0.75,
        blush: 0.6,
        left: { x: 46, y: 158, hand: 'open', angle: -104, at: 'front' },
        right: { x: 254, y: 158, hand: 'open', angle: -76, at: 'front' },
      },
      {
        bob: 4,
        tilt: 5,
        open: 0.5,
        left: { x: 52, y: 178, hand: 'open', angle: -84, at: 'front' },
        right: { x: 248, y: 178, hand: 'open', angle: -96, at: 'front' },
      },
    ),
    applause: clap({ tilt: -4, brows: [0.7, 0.7], mouth: 20, smile: 12, open: 0.45, blush: 0.55 }),
    praise: posed({
      tilt: 6,
      turn: 0.1,
      brows: [0.6, 0.6],
      mouth: 20,
      smile: 12,
      open: 0.2,
      blush: 0.6,
      left: { x: 138, y: 250, hand: 'flat', angle: -14, at: 'front' },
      right: { x: 240, y: 260, hand: 'flat' },
    }),
    shock: posed({
      bob: -3,
      tilt: 4,
      brows: [1.3, 1.3],
      eyes: [1.1, 1.1],
      mouth: 13,
      smile: 2,
      open: 0.55,
      round: 1,
      teeth: false,
      left: { x: 120, y: 290, hand: 'relaxed' },
      right: { x: 216, y: 178, hand: 'flat', angle: -106, at: 'front' },
    }),
    shake: headShake(
      {
        left: { x: 138, y: 250, hand: 'flat', angle: -14, at: 'front' },
        right: { x: 176, y: 294, hand: 'relaxed' },
      },
      0.85,
    ),
    sorry: posed({
      bob: 4,
      tilt: -8,
      nod: 0.3,
      brows: [0.4, 0.4],
      slant: [-1, -1],
      eyes: [0.85, 0.85],
      gaze: [0, 0.4],
      mouth: 12,
      smile: -4,
      left: { x: 138, y: 250, hand: 'flat', angle: -14, at: 'front' },
      right: { x: 246, y: 262, hand: 'open', bend: 20 },
    }),
    aside: posed({
      tilt: -3,
      turn: -0.35,
      gaze: [-0.9, 0],
      brows: [0.4, 0.4],
      smile: 9,
      left: { x: 128, y: 292, hand: 'relaxed', bend: 10 },
      right: { x: 178, y: 298, hand: 'relaxed', bend: -10 },
    }),
    sorrow: { ...hanging, left: { x: 138, y: 250, hand: 'flat', angle: -14, at: 'front' } },
  },
  // The professor: one raised finger says it all.
  3: {
    calm: posed({
      tilt: -1,
      brows: [0.1, 0.1],
      smile: 7,
      left: { x: 110, y: 296, hand: 'fist', bend: -6 },
      right: { x: 190, y: 296, hand: 'fist', bend: 6 },
    }),
    hello: both(
      {
        bob: 8,
        tilt: 3,
        nod: 0.4,
        brows: [0.3, 0.3],
        eyes: [0, 0],
        mouth: 17,
        smile: 11,
        blush: 0.45,
        left: { x: 136, y: 262, hand: 'flat', angle: -8, at: 'front' },
        right: { x: 250, y: 268, hand: 'flat' },
      },
      {
        bob: 0,
        tilt: -2,
        nod: 0,
        eyes: [1, 1],
        brows: [0.7, 0.7],
        smile: 10,
        open: 0.3,
        right: { x: 254, y: 240, hand: 'flat' },
      },
    ),
    explain: both(
      {
        tilt: 5,
        turn: 0.2,
        brows: [0.8, 0.3],
        mouth: 15,
        smile: 7,
        open: 0.32,
        left: { x: 110, y: 296, hand: 'fist' },
        right: { x: 242, y: 178, hand: 'point', angle: -80, at: 'front' },
      },
      {
        tilt: 0,
        turn: 0.05,
        open: 0.12,
        brows: [0.5, 0.5],
        right: { x: 238, y: 190, hand: 'point', angle: -96, at: 'front' },
      },
    ),
    ask: both(
      {
        tilt: -4,
        turn: -0.2,
        nod: 0.25,
        brows: [0.2, 0.8],
        gaze: [-0.3, 0.7],
        mouth: 14,
        smile: 6,
        open: 0.26,
        left: { x: 52, y: 302, hand: 'point', bend: 14, at: 'front' },
        right: { x: 190, y: 296, hand: 'fist' },
      },
      {
        tilt: 0,
        gaze: [0, 0],
        open: 0.1,
        brows: [0.7, 0.7],
        left: { x: 56, y: 311, hand: 'point', bend: 8, at: 'front' },
      },
    ),
    doubt: both(
      {
        bob: 8,
        tilt: 5,
        turn: 0.1,
        nod: 0.2,
        brows: [0.9, 0.2],
        gaze: [0, -0.2],
        mouth: 11,
        smile: 3,
        open: 0.16,
        left: { x: 122, y: 290, hand: 'fist', bend: -20 },
        right: { x: 208, y: 152, hand: 'point', angle: -146, at: 'front' },
      },
      { tilt: 2, open: 0, smile: 6, brows: [1.1, 0.9] },
    ),
    joy: both(
      {
        bob: -4,
        tilt: -4,
        brows: [1, 1],
        eyes: [0, 0],
        mouth: 19,
        smile: 12,
        open: 0.55,
        blush: 0.5,
        left: { x: 110, y: 296, hand: 'fist' },
        right: { x: 256, y: 148, hand: 'fist', at: 'front' },
      },
      { bob: 3, tilt: 3, open: 0.35, right: { x: 246, y: 186, hand: 'fist', at: 'front' } },
    ),
    applause: clap({ tilt: 3, nod: 0.1, brows: [0.6, 0.6], mouth: 18, smile: 11, open: 0.25, blush: 0.45 }),
    praise: posed({
      tilt: 4,
      brows: [0.6, 0.9],
      eyes: [1, 0],
      mouth: 18,
      smile: 11,
      open: 0.2,
      left: { x: 108, y: 296, hand: 'fist' },
      right: { x: 246, y: 214, hand: 'thumb', angle: 176, at: 'front' },
    }),
    shock: posed({
      bob: -2,
      brows: [1.3, 1.3],
      eyes: [1.1, 1.1],
      mouth: 11,
      open: 0.4,
      round: 1,
      teeth: false,
      left: { x: 110, y: 290, hand: 'fist' },
      right: { x: 208, y: 152, hand: 'point', angle: -146, at: 'front' },
    }),
    shake: headShake(
      { left: { x: 110, y: 296, hand: 'fist' }, right: { x: 190, y: 296, hand: 'fist' } },
      0.8,
    ),
    sorry: posed({
      bob: 5,
      tilt: 6,
      nod: 0.4,
      brows: [0.4, 0.4],
      slant: [-0.9, -0.9],
      eyes: [0.85, 0.85],
      gaze: [0, 0.5],
      mouth: 11,
      smile: -3,
      left: { x: 58, y: 266, hand: 'open', bend: -20 },
      right: { x: 190, y: 296, hand: 'fist' },
    }),
    aside: posed({
      tilt: 2,
      turn: 0.3,
      gaze: [0.9, 0],
      brows: [0.7, 0.2],
      smile: 6,
      left: { x: 110, y: 296, hand: 'fist', bend: -6 },
      right: { x: 190, y: 296, hand: 'fist', bend: 6 },
    }),
    sorrow: {
      left: { x: 134, y: 302, hand: 'relaxed', at: 'front' },
      right: { x: 168, y: 306, hand: 'relaxed', at: 'front' },
    },
  },
};

// ---- films

/** A pose, and for how many frames it stays; 24 frames take a second. */
type Beat = readonly [frames: number, pose: Pose];

/**
 * Swings to and fro between two poses, through the middle: `count` poses in all, each for `frames` frames.
 */
function swing([one, other]: [Pose, Pose], count: number, frames: number): Beat[] {
  const way = [one, inBetween(one, other, 0.5), other, inBetween(one, other, 0.5)];
  return Array.from({ length: count }, (_, i) => [frames, way[i % 4]!]);
}

/** Switches between two poses without a middle one, for mouths and hands in a hurry. */
const switching = ([one, other]: [Pose, Pose], count: number, frames: number): Beat[] =>
  Array.from({ length: count }, (_, i) => [frames, i % 2 ? other : one]);

/** A blink and a small bow on the way into a pose or out of it, which hide that the arms jump. */
const dip = (pose: Pose): Pose => ({ ...pose, bob: pose.bob + 5, nod: pose.nod + 0.1, eyes: [0, 0] });

/** The seven films of the round, in the order of their frame numbers; each ends calm. */
function roundFilms(m: Manner): Beat[] {
  const rising = dip(m.hello[0]);
  const asking = dip(m.ask[0]);
  const leaning = dip(m.doubt[0]);
  const glad = dip(m.praise);
  const sinking = dip(m.sorry);
  const blink: Pose = { ...m.calm, eyes: [0, 0], smile: Math.min(8, m.calm.smile) };
  const hello = swing(m.hello, 13, 3);
  const films: Beat[][] = [
    [[2, rising], ...hello, ...switching(m.explain, 4, 7), [3, rising], [7, m.calm]], // 0-78: greets
    [[2, asking], ...switching(m.ask, 4, 7), [3, asking], [7, m.calm]], // 79-118: puts a question
    [[2, leaning], ...switching(m.doubt, 3, 8), [2, leaning], [7, m.calm]], // 119-153: asks back
    [...swing(m.joy, 8, 2), ...switching(m.applause, 5, 3), [7, m.praise], [2, glad], [5, m.calm]], // 154-198
    [[6, m.shock], ...swing(m.shake, 8, 3), [11, m.sorry], [3, sinking], [6, m.calm]], // 199-248: is sorry
    // Between his acts, the host rests in the first of these frames.
    [
      [1, m.calm],
      [2, blink],
      [1, m.calm],
    ], // 259-262
    [
      [5, m.aside],
      [1, m.calm],
    ], // 263-268
  ];
  return films.flat();
}

/** The film of a happy host, which runs in a loop: applause, a wave and a leap. */
function happyFilm(m: Manner): Beat[] {
  const turning = dip(m.hello[0]);
  return [
    ...switching(m.applause, 10, 3),
    [2, turning],
    ...swing(m.hello, 10, 3),
    ...swing(m.joy, 5, 3),
    [3, inBetween(m.joy[0], m.applause[1], 0.5)],
  ];
}

const plea: PoseChange = {
  bob: 5,
  tilt: 6,
  nod: 0.2,
  brows: [0.5, 0.5],
  slant: [-1, -1],
  mouth: 12,
  smile: -5,
  blush: 0.2,
};
const gloom: PoseChange = {
  bob: 12,
  tilt: -6,
  nod: 0.5,
  brows: [0.1, 0.1],
  slant: [-1, -1],
  eyes: [0, 0],
  mouth: 12,
  smile: -6,
  blush: 0.15,
};

const shrug = posed({
  ...plea,
  bob: -3,
  brows: [0.9, 0.9],
  left: { x: 50, y: 240, hand: 'open', bend: -14 },
  right: { x: 250, y: 240, hand: 'open', bend: 14 },
});

/** The film of a sad host: a look at the player, a shrug, a shake of the head, a sigh. */
function sadFilm({ sorrow }: Manner): Beat[] {
  const look = posed({ ...plea, ...sorrow });
  const shake = headShake(sorrow, 0.85);
  const sunk = posed({ ...gloom, ...sorrow });
  const sigh: Pose = { ...sunk, bob: sunk.bob - 4, nod: sunk.nod - 0.12, open: 0.12, round: 1 };
  return [
    [3, inBetween(sunk, look, 0.5)],
    [8, look],
    [2, dip(look)],
    [14, shrug],
    [2, dip(look)],
    [5, look],
    [3, inBetween(look, shake[0], 0.5)],
    ...swing(shake, 5, 4),
    [3, inBetween(shake[0], sunk, 0.6)],
    [7, sunk],
    [7, sigh],
    [6, sunk],
  ];
}

function film(names: string[], host: HostNumber, beats: Beat[]) {
  const poses = beats.flatMap(([frames, pose]) => Array.from({ length: frames }, () => pose));
  if (poses.length !== names.length)
    throw new Error(`${names[0]}: ${poses.length} frames for ${names.length} names`);
  return names.map((name, i) => [name, host, poses[i]!] as const);
}

const roundNames = [...numbered('host', 0, 248), ...numbered('host', 259, 268)];
export const inTheRound = (host: HostNumber) => film(roundNames, host, roundFilms(manners[host]));
export const happy = (host: HostNumber) =>
  film(numbered('endHostHappy', 0, 79), host, happyFilm(manners[host]));
export const sad = (host: HostNumber) => film(numbered('endHostSad', 0, 79), host, sadFilm(manners[host]));
