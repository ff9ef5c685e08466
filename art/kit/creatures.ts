// Eyes, coats, limbs and bodies of the house cat, the house dog and all other animals of the family.
// Lengths are rig units: a whole animal is about 160 wide, whatever size it is shown at.
import { colours, gold, tone } from './colour.ts';
import { finished } from './finish.ts';
import { limbEdges, limbPath } from './shapes.ts';
import {
  at,
  type Box,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  type Paint,
  type Point,
  path,
} from './svg.ts';

export interface Mood {
  /** How far the eyes are open, up to 1. At 0 they are laughing arcs. */
  lids?: number;
  /** Where the eyes look: across and down, each from -1 to 1. */
  look?: Point;
  /** How far the mouth is open, 0 to 1. */
  mouth?: number;
  /** One eye is closed. */
  winks?: boolean;
}

/** Where a head sits on its body. */
export interface HeadPlace {
  x: number;
  y: number;
  /** Degrees, clockwise. */
  tilt?: number;
  scale?: number;
}

/** Paint for a coat of one colour in soft light from above. */
export const coatPaint = (colour: string) =>
  downward(tone(colour, 0.07, 0.95, 8), [0.6, colour], tone(colour, -0.07, 1.05, -6));

/** Gives a part of an animal its outline, light and shade, so that it stands off the others. */
const moulded = (box: Box, drawings: string[]) =>
  finished(layers(drawings), { size: 105, box, outline: 3.4, light: 0.5, shade: 0.34, shadow: false });

/**
 * The house finish for parts of an animal. Each function is for one place: an upright body, a head about the
 * origin, a small thing about the origin. The smaller the place, the faster the part is drawn.
 */
export const bodyPart = (...drawings: string[]) => moulded([-20, 52, 205, 152], drawings);
export const headPart = (...drawings: string[]) => moulded([-72, -90, 144, 150], drawings);
export const smallPart = (...drawings: string[]) => moulded([-18, -18, 36, 36], drawings);

/** A line in the colour of outlines. */
export const inkLine = (line: string, strokeWidth = 3) => path(line, { stroke: colours.ink, strokeWidth });

// ---- face

/** Both eyes, each `x` from the middle of the face; `colour` is that of the irises. */
export const eyes = (x: number, y: number, colour: string, mood: Mood) =>
  eye(-x, y, colour, mood) + eye(x, y, colour, mood.winks ? { ...mood, lids: 0 } : mood);

function eye(x: number, y: number, colour: string, { lids = 1, look = [0, 0] }: Mood): string {
  if (lids === 0) return inkLine(d`M${x - 12} ${y + 5}Q${x} ${y - 11} ${x + 12} ${y + 5}`, 4.4);
  const [dx, dy] = look;
  const iris = downward(tone(colour, -0.24, 0.9, -8), [0.45, colour], tone(colour, 0.16, 0.9, 10));
  return layers(
    ellipse(x, y, 14.2, 16.4 * lids, colours.ink),
    ellipse(x + dx, y + dy + 0.6, 11.7, 13.8 * lids, iris),
    ellipse(x + dx * 2.6, y + dy * 2.4 - 0.6, 8.6, 10.6 * lids, '#1d1030'),
    circle(x - 4 + dx * 1.4, y - 6 * lids + dy, 5.2, '#fff'),
    circle(x + 5 + dx * 1.4, y + 6.4 * lids + dy, 2.5, { fill: '#fff', fillOpacity: 0.9 }),
  );
}

/** Both blushing cheeks, each `x` from the middle of the face. */
export function blush(x: number, y: number): string {
  const rose: Paint = { fill: '#ff5f6e', fillOpacity: 0.42 };
  return ellipse(-x, y, 8, 5.2, rose) + ellipse(x, y, 8, 5.2, rose);
}

// ---- limbs

/** Where a limb begins and ends. */
export interface Reach {
  from: Point;
  to: Point;
  /** Half the thickness at the root and at the end. */
  thick: readonly [number, number];
}

/** A limb that grows thinner towards its end. */
const limb = ({ from, to, thick }: Reach): string => limbPath(from, thick[0], to, thick[1]);

/** The lines that a limb draws upon the body behind it; they begin below its root. */
const creases = ({ from, to, thick }: Reach) =>
  limbEdges(from, thick[0], to, thick[1])
    .map((edge) => `M${edge(0.45)}L${edge(1)}`)
    .join('');

/** The pale end of a paw with its toes, pointing the way that the limb reaches. */
export function paw({ from, to: [x, y], thick: [, r] }: Reach, colour: string): string {
  const turn = (Math.atan2(y - from[1], x - from[0]) * 180) / Math.PI - 90;
  const toes = d`M${-r * 0.32} ${r * 0.36}v${r * 0.42}M${r * 0.32} ${r * 0.36}v${r * 0.42}`;
  return at(x, y, ellipse(0, r * 0.2, r * 0.86, r * 0.76, colour) + inkLine(toes, 2.2), { turn });
}

// ---- bodies

export interface Stance {
  /** Where front paws and hind feet reach, the left one first. */
  paws?: readonly [Point, Point];
  feet?: readonly [Point, Point];
}

const sitting = {
  paws: [
    [66, 172],
    [90, 172],
  ],
  feet: [
    [46, 174],
    [110, 174],
  ],
} satisfies Stance;

/** The upright body of cat and dog, its feet at y 185. By default it sits. The head hides its upper end. */
export function uprightBody(fur: string, pale: string, stance: Stance): string {
  const paint = coatPaint(fur);
  const { paws = sitting.paws, feet = sitting.feet } = stance;
  const arms = paws.map((to, i): Reach => ({ from: [65.5 + 25 * i, 124], to, thick: [12, 11.5] }));
  const legs = feet.map((to, i): Reach => ({ from: [57 + 42 * i, 156], to, thick: [18, 12.5] }));
  const torso = 'M54 122C52 108 104 108 102 122C110 138 112 178 78 178C44 178 46 138 54 122Z';
  return layers(
    bodyPart(...legs.map((leg) => path(limb(leg), paint))),
    legs.map((leg) => paw(leg, pale)),
    bodyPart(path(torso, paint), ...arms.map((arm) => path(limb(arm), paint))),
    clipped(path(torso, '#000'), inkLine(arms.map(creases).join(''), 3.2)),
    arms.map((arm) => paw(arm, pale)),
  );
}

/** A collar for an upright body. `charm` hangs from it, drawn about its own middle. */
export function collar(colour: string, charm: string): string {
  const band = path('M53 126Q78 148 103 126', { stroke: colour, strokeWidth: 8 });
  return bodyPart(band) + at(78, 143, charm);
}

/** A golden bell about the origin. */
export function bell(radius = 8): string {
  const metal = downward(gold[0], [0.5, gold[1]], gold[2]);
  return layers(
    smallPart(circle(0, 0, radius, metal)),
    inkLine(d`M${-radius} ${radius * 0.1}H${radius}`, 2),
    circle(0, radius * 0.5, radius * 0.25, colours.ink),
  );
}
