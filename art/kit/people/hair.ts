// Hair and hats, about the middle of the head.
import { colours, tone } from '../colour.ts';
import { finished } from '../finish.ts';
import { at, downward, ellipse, layers, path } from '../svg.ts';
import type { Person } from './cast.ts';

interface HairShape {
  /** Behind the face, over the forehead, and light lines on top. */
  back: string;
  front: string;
  strands: string;
  braids?: true;
}

const shortBack = 'M-48 2C-54 -30 -50 -70 0 -74C50 -70 54 -30 48 2L40 6L-40 6Z';
const bobFront =
  'M-52 18C-62 -30 -52 -78 2 -80C54 -78 62 -30 52 18C46 10 45 -10 41 -24C20 -24 -4 -34 -16 -50C-22 -34 -34 -24 -42 -20C-46 -8 -46 8 -52 18Z';
const bobStrands = 'M-8 -66C-30 -60 -44 -40 -48 -6M0 -62C24 -62 44 -44 48 -8M-4 -58C14 -48 34 -44 44 -34';

const shapes = {
  quiff: {
    back: shortBack,
    front:
      'M-51 2C-60 -26 -58 -52 -46 -62C-56 -74 -46 -86 -34 -82C-26 -100 14 -108 36 -92C58 -96 74 -74 60 -56C62 -36 56 -16 51 2C46 -8 45 -22 43 -36C33 -47 17 -43 3 -37C-13 -30 -31 -30 -43 -38C-46 -24 -46 -10 -51 2Z',
    strands: 'M-38 -56C-24 -80 8 -92 36 -78M-26 -46C-8 -70 26 -78 52 -60M-2 -44C14 -58 38 -60 52 -46',
  },
  parted: {
    back: shortBack,
    front:
      'M-48 0C-56 -34 -48 -70 -6 -76C36 -82 54 -50 48 0C44 -6 44 -20 40 -32C20 -34 -10 -40 -26 -54C-28 -42 -36 -34 -41 -30C-44 -20 -44 -8 -48 0Z',
    strands: 'M-20 -62C4 -70 30 -60 40 -42M-18 -56C4 -56 24 -50 40 -40',
  },
  bob: {
    back: 'M-54 40C-66 0 -62 -74 0 -76C62 -74 66 0 54 40C46 50 34 48 30 40L-30 40C-34 48 -46 50 -54 40Z',
    front: bobFront,
    strands: bobStrands,
  },
  braids: {
    back: 'M-50 20C-62 -10 -56 -74 0 -76C56 -74 62 -10 50 20L40 30L-40 30Z',
    front: bobFront,
    strands: bobStrands,
    braids: true,
  },
  spikes: {
    back: shortBack,
    front:
      'M-49 4C-58 -24 -62 -50 -52 -70L-40 -60C-38 -80 -26 -92 -10 -99L-8 -86C6 -100 28 -100 44 -90L34 -80C50 -82 62 -70 65 -54L53 -54C58 -38 54 -14 49 4C45 -8 46 -20 42 -34L29 -25L25 -39L9 -27L3 -42L-12 -28L-19 -42L-31 -27L-42 -36C-46 -20 -46 -8 -49 4Z',
    strands: 'M-36 -50C-34 -66 -24 -78 -12 -84M-8 -54C-6 -70 6 -82 20 -86M20 -52C24 -62 36 -68 48 -68',
  },
  ponytail: {
    back: 'M-50 8C-58 -40 -44 -74 0 -76C18 -76 30 -72 38 -65C62 -90 98 -66 92 -26C88 2 80 18 66 30C72 8 70 -14 52 -28C53 -14 52 -4 50 8L40 14L-40 14Z',
    front:
      'M-49 6C-58 -34 -48 -72 0 -77C48 -72 58 -34 49 6C45 -4 44 -16 40 -28C16 -26 -6 -36 -18 -52C-24 -38 -36 -28 -43 -24C-46 -14 -46 -4 -49 6Z',
    strands: 'M-10 -66C-30 -60 -42 -44 -47 -16M-4 -64C18 -64 38 -50 46 -18M60 -66C76 -62 82 -44 78 -22',
  },
  curl: {
    back: 'M-24 -40H24V-20H-24Z',
    front:
      'M-14 -60C-20 -82 2 -94 16 -86C30 -78 24 -60 12 -62C4 -64 4 -74 12 -74C4 -80 -2 -72 2 -60Q-8 -54 -14 -60Z',
    strands: 'M-8 -66C-10 -78 2 -86 12 -82',
  },
} satisfies Record<string, HairShape>;

export type HairStyle = keyof typeof shapes;

export function hairFill(colour: string): string {
  return downward(tone(colour, 0.12, 1.05, 8), [0.6, colour], tone(colour, -0.07));
}

export function hairBehind(person: Person, slide: number): string {
  const shape: HairShape = shapes[person.hairStyle];
  return layers(
    shape.braids && moulded(([-1, 1] as const).map((side) => braid(side, person)).join(''), 0.36),
    moulded(at(-slide * 0.3, 0, path(shape.back, tone(person.hair, -0.06))), 0.36),
  );
}

export function hairInFront(person: Person, slide: number): string {
  const { front, strands } = shapes[person.hairStyle];
  const shine = { stroke: tone(person.hair, 0.24, 0.9, 10), strokeOpacity: 0.75, strokeWidth: 3 };
  return at(slide * 0.35, 0, layers(moulded(path(front, hairFill(person.hair)), 0.36), path(strands, shine)));
}

function braid(side: 1 | -1, { hair, accent }: Person): string {
  const knots = [0, 1, 2, 3].map((i) =>
    ellipse(side * (52 + i * 4), 30 + i * 15, 13 - i * 1.4, 10, hairFill(hair), side * 20),
  );
  return layers(
    knots,
    path(`M${side * 57} 84l${side * 15} -3l${side * -3} 9l${side * 5} 9l${side * -14} -4Z`, accent),
  );
}

export function strawHat({ accent }: Person, slide: number): string {
  const straw = downward('#fff0a8', '#ffd45a', '#e0a02e');
  const hat = layers(
    path('M-40 -52C-42 -88 -26 -104 0 -104C26 -104 42 -88 40 -52Z', straw),
    path('M-41 -64Q0 -50 41 -64L41 -48Q0 -34 -41 -48Z', accent),
    path(
      'M-84 -46C-74 -58 -52 -54 -40 -52Q0 -40 40 -52C52 -54 74 -58 84 -46C66 -26 34 -28 0 -28C-34 -28 -66 -26 -84 -46Z',
      straw,
    ),
  );
  const weave = 'M-66 -43Q-30 -34 0 -34T66 -43M-30 -84L-24 -68M-8 -92L-6 -70M14 -92L12 -70M32 -82L27 -68';
  const lines = { stroke: tone(colours.wood, -0.06, 1.2), strokeOpacity: 0.55, strokeWidth: 2.2 };
  return at(slide * 0.35, 0, layers(moulded(hat, 0.36), path(weave, lines)));
}

/** The house finish for one part of a head. */
export function moulded(part: string, shade: number): string {
  const box = [-88, -112, 176, 220] as const;
  return finished(part, { size: 99, box, outline: 2.8, light: 0.42, shade, shadow: false });
}
