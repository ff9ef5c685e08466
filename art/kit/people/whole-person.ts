// The same people from head to toe, for small figures in a scene: `person` ends at the waist.
import { finished } from '../finish.ts';
import { limbPath } from '../shapes.ts';
import { at, ellipse, layers, type Point, path, rect } from '../svg.ts';
import { type CastName, cast, type Person } from './cast.ts';
import { person } from './person.ts';
import type { PoseChange, PoseName } from './poses.ts';

/** Whoever stands has the shoes on the lower edge. */
export const wholePersonSize = { width: 300, height: 470 } as const;

interface Stride {
  /** Knee and ankle of the left leg and of the right. */
  legs: readonly [Leg, Leg];
  /** Where each shoe points: 1 is to the right. */
  toes: readonly [1 | -1, 1 | -1];
}
type Leg = readonly [knee: Point, ankle: Point];

const strides = {
  stand: {
    legs: [
      [
        [124, 390],
        [120, 446],
      ],
      [
        [176, 390],
        [180, 446],
      ],
    ],
    toes: [-1, 1],
  },
  /** To the right. */
  run: {
    legs: [
      [
        [104, 386],
        [46, 396],
      ],
      [
        [208, 366],
        [214, 430],
      ],
    ],
    toes: [1, 1],
  },
  /** To the left, with something heavy. */
  pull: {
    legs: [
      [
        [92, 384],
        [64, 444],
      ],
      [
        [176, 392],
        [200, 446],
      ],
    ],
    toes: [-1, -1],
  },
} satisfies Record<string, Stride>;

export type StrideName = keyof typeof strides;

export function wholePerson(
  who: CastName | Person,
  how: PoseName | PoseChange = 'rest',
  stride: StrideName = 'stand',
): string {
  const look: Person = typeof who === 'string' ? cast[who] : who;
  const trousers = look.trousers ?? (look.outfit === 'hoodie' ? '#4a63b8' : look.trim);
  const { legs, toes } = strides[stride];
  const drawn = legs.map(([knee, ankle], i) => {
    const hip: Point = [i ? 172 : 128, 328];
    const leg = path(limbPath(hip, 29, knee, 22) + limbPath(knee, 22, ankle, 18), trousers);
    return shoe(knee, ankle, toes[i]!) + moulded(leg);
  });
  return layers(drawn, person(look, how));
}

/** It stays flat on the ground unless the shin is kicked up. */
function shoe(knee: Point, [x, y]: Point, toe: 1 | -1): string {
  const shin = (Math.atan2(y - knee[1], x - knee[0]) * 180) / Math.PI - 90;
  const drawing = layers(
    rect([-15, -2, 30, 16], 7, '#4a4460'),
    ellipse(toe * 9, 13, 25, 13, '#4a4460'),
    rect([toe * 9 - 24, 18, 48, 8], 4, '#ffffff'),
  );
  return moulded(at(x, y, drawing, { turn: Math.abs(shin) > 45 ? shin : 0 }));
}

function moulded(part: string): string {
  const box = [10, 290, 280, 184] as const;
  return finished(part, { size: 110, box, outline: 2.8, light: 0.42, shade: 0.34, shadow: false });
}
