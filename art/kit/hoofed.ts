// Cow and donkey: one standing figure, seen half from the side, with two heads.
import { colours, tone } from './colour.ts';
import {
  blush,
  bodyPart,
  coatPaint,
  eyes,
  type HeadPlace,
  headPart,
  inkLine,
  limb,
  type Mood,
  smallPart,
} from './creatures.ts';
import { at, circle, clipped, ellipse, layers, mirrored, path } from './svg.ts';

export interface HoofedPose {
  head?: Partial<HeadPlace>;
  mood?: Omit<Mood, 'mouth'>;
}

// ---- the body they share

const trunk = 'M46 110C46 94 66 92 98 92C126 91 142 100 142 121C142 141 128 148 98 148C64 148 46 138 46 110Z';

/** Legs, trunk and raised tail, the feet at y 170. The head hides the left end. */
function standingBody(fur: string, dark: string, marks: string): string {
  const leg = (x: number, colour: string) => {
    const line = limb({ from: [x, 134], to: [x, 158], thick: [11.5, 10.5] });
    const hoof = `M${x - 10.5} 157H${x + 10.5}L${x + 11.5} 168Q${x} 171 ${x - 11.5} 168Z`;
    return bodyPart(path(line, coatPaint(colour)), path(hoof, dark));
  };
  const far = tone(fur, -0.1, 1.1, -8);
  const tail = layers(
    path('M134 108C148 108 156 98 152 82', { stroke: fur, strokeWidth: 7 }),
    path('M147 86C142 74 146 62 156 56C163 66 163 78 156 87Z', dark),
  );
  return layers(
    bodyPart(tail),
    leg(78, far),
    leg(114, far),
    leg(58, fur),
    leg(131, fur),
    bodyPart(path(trunk, coatPaint(fur)), clipped(path(trunk, '#000'), marks)),
  );
}

const rose = '#ffa9b4';

// ---- cow

const hide = '#ffffff';
const patches = '#4b3a63';

/** A calf about 165 wide and 170 high, chewing a daisy. */
export function cow({ head, mood }: HoofedPose = {}): string {
  const marks =
    'M104 86C124 84 134 98 126 110C118 120 104 116 100 106ZM148 118C134 118 128 132 134 144L152 146Z';
  return layers(standingBody(hide, patches, path(marks, patches)), cowHead({ x: 70, y: 72, ...head }, mood));
}

const cowFace =
  'M0 -40C26 -40 45 -28 47 -5C48 6 45 12 45 24C42 41 24 46 0 46C-24 46 -42 41 -45 24C-45 12 -48 6 -47 -5C-45 -28 -26 -40 0 -40Z';

function cowHead({ x, y, tilt = 0, scale = 1 }: HeadPlace, mood: Mood = {}): string {
  const ear = (colour: string) =>
    layers(
      headPart(path('M36 -28C42 -42 58 -42 66 -30C64 -14 52 -8 42 -12Z', coatPaint(colour))),
      path('M45 -25C50 -33 57 -33 60 -28C58 -20 52 -16 46 -18Z', rose),
    );
  const horn = headPart(path('M16 -36C16 -48 24 -57 32 -58C34 -48 33 -38 28 -31Z', coatPaint('#f3dfb4')));
  const nostrils = ellipse(-11, 27, 3.4, 4.4, '#b8475f', 12) + ellipse(11, 27, 3.4, 4.4, '#b8475f', -12);
  const drawing = layers(
    horn,
    mirrored(0, horn + ear(hide)),
    ear(patches),
    headPart(path(cowFace, coatPaint(hide))),
    clipped(path(cowFace, '#000'), ellipse(30, -10, 24, 32, patches, 14) + ellipse(0, 33, 44, 19, rose)),
    blush(36, 15),
    eyes(22, -2, '#5b8fd8', mood),
    nostrils,
    inkLine('M-9 37Q0 42 9 37', 2.8),
    path('M-7 39Q-24 48 -38 38', { stroke: colours.green, strokeWidth: 3.4 }),
    at(-42, 34, daisy()),
  );
  return at(x, y, drawing, { turn: tilt, scale });
}

function daisy(): string {
  const petals = [0, 1, 2, 3, 4, 5].map((i) => at(0, 0, ellipse(0, -8.5, 5, 6.5, '#fff'), { turn: i * 60 }));
  return smallPart(...petals, circle(0, 0, 5.5, colours.yellow));
}

// ---- donkey

const grey = '#8f9cc2';
const mane = '#4a4272';
const light = '#f6eff0';

/** A little donkey about 165 wide and 185 high, one ear always listening elsewhere. */
export function donkey({ head, mood }: HoofedPose = {}): string {
  const neck = 'M96 70L112 66L108 78L124 80L116 90L130 98L104 106Z';
  return layers(
    at(0, 14, standingBody(grey, mane, ellipse(94, 150, 44, 12, light))),
    bodyPart(path(neck, { fill: mane, stroke: mane, strokeWidth: 4 })),
    donkeyHead({ x: 64, y: 90, ...head }, mood),
  );
}

const donkeyFace =
  'M0 -40C24 -40 42 -28 43 -6C44 6 38 12 38 20C44 28 44 42 36 49C28 56 12 57 0 57C-12 57 -28 56 -36 49C-44 42 -44 28 -38 20C-38 12 -44 6 -43 -6C-42 -28 -24 -40 0 -40Z';

function donkeyHead({ x, y, tilt = 0, scale = 1 }: HeadPlace, mood: Mood = {}): string {
  const ear = layers(
    headPart(path('M-12 4C-20 -24 -14 -50 0 -60C14 -50 20 -24 12 4Z', coatPaint(grey))),
    path('M-6 -4C-11 -22 -8 -40 0 -47C8 -40 11 -22 6 -4Z', rose),
  );
  const forelock =
    'M-13 -36C-18 -50 -10 -58 -6 -62L-2 -54L6 -64L8 -54L16 -56C18 -46 14 -38 10 -32C8 -24 4 -20 0 -16C-4 -24 -10 -28 -13 -36Z';
  const drawing = layers(
    at(-25, -28, ear, { turn: -22 }),
    at(27, -28, ear, { turn: 44 }),
    headPart(path(donkeyFace, coatPaint(grey))),
    clipped(path(donkeyFace, '#000'), ellipse(0, 44, 48, 24, light)),
    headPart(path(forelock, mane)),
    blush(32, 16),
    eyes(21, -2, '#b8742f', mood),
    ellipse(-13, 32, 3.4, 4.4, '#85748f', 14) + ellipse(13, 32, 3.4, 4.4, '#85748f', -14),
    path('M-6.5 45H6.5V51Q0 54 -6.5 51ZM0 45V52', { fill: '#fff', stroke: colours.ink, strokeWidth: 1.8 }),
    inkLine('M-17 40Q0 51 17 40', 2.8),
  );
  return at(x, y, drawing, { turn: tilt, scale });
}
