// A person from head to foot: what `person` draws, on legs that stand or stride.
import { tone } from '../colour.ts';
import { finished } from '../finish.ts';
import { areaRound, partway } from '../shapes.ts';
import { at, type Box, d, downward, ellipse, layers, type Point, path } from '../svg.ts';
import { type CastName, cast, type Person } from './cast.ts';
import { person, personSize } from './person.ts';
import type { Pose, PoseChange, PoseName } from './poses.ts';

/** The canvas is as wide as a person's. The soles stand on `foot`, the hair ends at `top`. */
export const wholePersonSize = { width: personSize.width, height: 494, top: 32, foot: 476 } as const;

interface Leg {
  knee: Point;
  ankle: Point;
  /** Where the shoe points: 1 is to the right. */
  toe: 1 | -1;
}

/** The left leg and the right one. */
const strides = {
  stand: [
    { knee: [116, 394], ankle: [116, 452], toe: -1 },
    { knee: [184, 394], ankle: [184, 452], toe: 1 },
  ],
  /** To the right. */
  run: [
    { knee: [102, 392], ankle: [44, 402], toe: 1 },
    { knee: [212, 378], ankle: [216, 436], toe: 1 },
  ],
  /** To the left, with something heavy. */
  pull: [
    { knee: [88, 390], ankle: [62, 450], toe: -1 },
    { knee: [184, 398], ankle: [206, 452], toe: -1 },
  ],
} satisfies Record<string, readonly [Leg, Leg]>;

export type StrideName = keyof typeof strides;

export function wholePerson(
  who: CastName | Person,
  how: PoseName | PoseChange | Pose = 'rest',
  stride: StrideName = 'stand',
): string {
  const look: Person = typeof who === 'string' ? cast[who] : who;
  const [left, right] = strides[stride];
  return layers(leg(-1, left, look), leg(1, right, look), person(look, how));
}

interface Bearing {
  stride?: StrideName;
  /** Degrees, about the waist. */
  turn?: number;
  /** What else they wear, on the person's canvas. */
  worn?: string;
}

/** The same on the ground at (x, foot), `height` high without a hat. */
export function personAt(
  x: number,
  foot: number,
  height: number,
  who: CastName | Person,
  how: PoseName | PoseChange = 'rest',
  { stride, turn, worn = '' }: Bearing = {},
): string {
  const { width, top, foot: sole } = wholePersonSize;
  const scale = height / (sole - top);
  const figure = at(-width / 2, -(top + sole) / 2, wholePerson(who, how, stride) + worn);
  const placed = at(x, foot - height / 2, figure, { scale, turn });
  // Drawn small, its own outlines are too thin for a picture of toys.
  const box = areaRound([[x, foot - height / 2]], height * 0.8);
  return finished(placed, { size: 110, box, outline: 2, light: 0, shade: 0, shadow: false });
}

// ---- legs

export const trousers = ({ trousers, outfit, trim }: Person) =>
  trousers ?? (outfit === 'hoodie' ? '#4a63b8' : tone(trim, 0.03));

function leg(side: 1 | -1, { knee, ankle, toe }: Leg, look: Person): string {
  const hip: Point = [150 + side * 34, 336];
  const area = areaRound([hip, knee, ankle], 54);
  const cloth = trousers(look);
  const on = bent(side, hip, knee, ankle);
  const trouser = `M${on(-34, 0)}L${on(27, 0)}Q${on(27.5, 32)} ${on(26, 61)}Q${on(24.5, 90)} ${on(21, 116)}Q${on(0, 124)} ${on(-22, 116)}Q${on(-25, 74)} ${on(-32, 38)}Z`;
  return layers(
    shoe(knee, ankle, toe, look),
    belowWaist(path(trouser, downward(tone(cloth, 0.04), tone(cloth, 0.08), tone(cloth, -0.02))), area),
    path(`M${on(1, 30)}Q${on(2, 74)} ${on(-1, 110)}`, {
      stroke: tone(cloth, -0.12),
      strokeOpacity: 0.6,
      strokeWidth: 2.4,
    }),
  );
}

/** Where a point of the straight leg lies once the knee bends: `out` from its middle line, `down` from the hip. */
function bent(side: 1 | -1, hip: Point, knee: Point, ankle: Point) {
  const shin = lean(knee, ankle);
  const fold = (lean(hip, knee) + shin) / 2;
  return (out: number, down: number): string => {
    const share = down / 58;
    const [x, y] = share < 1 ? partway(hip, knee, share) : partway(knee, ankle, share - 1);
    const angle = share < 1 ? fold * share : fold + (shin - fold) * Math.min(1, share - 1);
    return d`${x + side * out * Math.cos(angle)} ${y + side * out * Math.sin(angle)}`;
  };
}

/** Radians that a bone is turned from hanging straight down. */
const lean = (from: Point, to: Point) => Math.atan2(from[0] - to[0], to[1] - from[1]);

/** It stays flat on the ground unless the shin is kicked up. */
function shoe(knee: Point, ankle: Point, toe: 1 | -1, look: Person): string {
  const shin = (lean(knee, ankle) * 180) / Math.PI;
  const leather = look.lashes ? look.jacket : '#4a2f6a';
  const to = (ahead: number) => toe * ahead;
  const shape = d`M${to(-26)} 18Q${to(-30)} -8 ${to(-6)} -10Q${to(16)} -11 ${to(36)} 4Q${to(45)} 13 ${to(39)} 21Q${to(36)} 24 ${to(28)} 24H${to(-18)}Q${to(-25)} 24 ${to(-26)} 18Z`;
  const drawing = layers(
    belowWaist(path(shape, downward(tone(leather, 0.1), leather)), areaRound([[0, 0]], 54)),
    ellipse(to(22), 4, 8, 3.4, { fill: '#fff', fillOpacity: 0.6 }, toe * 24),
  );
  return at(...ankle, drawing, { turn: Math.abs(shin) > 45 ? shin : 0 });
}

/** The house finish for what is below the waist. */
export const belowWaist = (drawing: string, box: Box = [60, 320, 180, 180]) =>
  finished(drawing, { size: 110, box, outline: 2.8, light: 0.36, shade: 0.36, shadow: false });
