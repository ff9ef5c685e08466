// Butterflies with their wings spread: the right half is drawn, the left one is its mirror image.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { colours } from '../../../kit/colour.ts';
import { at, circle, clipped, downward, ellipse, layers, mirrored, outward, path } from '../../../kit/svg.ts';
import { before, moulded } from './specimen.ts';

interface Wings {
  fore: string;
  hind: string;
  colour: readonly [fore: string, hind: string];
  marks: () => string;
}

const roundFore = 'M51 44C58 16 80 2 96 8C100 24 92 44 80 52C70 56 58 54 51 50Z';
const roundHind = 'M51 48C64 46 82 50 86 62C88 78 78 92 68 90C58 88 52 70 51 56Z';

const eyeSpot = (x: number, y: number, r: number, rings: string[]) =>
  rings.map((ring, i) => circle(x, y, r * (1 - i / rings.length), ring));

const species = {
  peacock: {
    fore: roundFore,
    hind: roundHind,
    colour: ['#d0482c', '#b5402a'],
    marks: () =>
      layers(
        path('M51 44C58 16 80 2 96 8C100 24 92 44 80 52', { stroke: '#6a4a44', strokeWidth: 5 }),
        path('M64 20L72 30M74 13L80 22', { stroke: '#2a1a24', strokeWidth: 5 }),
        eyeSpot(84, 20, 11, ['#ffe28a', '#3b2148', '#7fb4ff', '#2c3e9e']),
        path('M56 92C76 96 92 80 87 60', { stroke: '#6a4a44', strokeWidth: 7 }),
        eyeSpot(70, 70, 12, ['#ead9b0', '#2a1a24', '#4f8df0', '#bfe0ff']),
      ),
  },
  brimstone: {
    fore: 'M51 44C56 20 76 4 98 2C94 12 96 22 94 32C90 44 82 52 72 54C62 55 56 53 51 50Z',
    hind: 'M51 48C64 48 80 52 84 62C88 66 86 72 82 74C82 86 72 92 66 88C58 84 52 70 51 56Z',
    colour: ['#f4ef4c', '#e6e646'],
    marks: () =>
      layers(
        path('M52 48Q72 34 92 30M52 50Q68 62 82 72M52 46Q66 24 92 8', {
          stroke: '#c3c033',
          strokeWidth: 1.6,
        }),
        circle(76, 32, 3.4, '#ff8c1f'),
        circle(68, 68, 3.4, '#ff8c1f'),
      ),
  },
  cabbageWhite: {
    fore: roundFore,
    hind: roundHind,
    colour: ['#ffffff', '#f7f7e6'],
    marks: () =>
      layers(
        path('M78 0L104 4L100 36C96 24 90 16 78 12Z', '#443b52'),
        circle(78, 30, 4.6, '#443b52'),
        circle(70, 44, 4.6, '#443b52'),
      ),
  },
  swallowtail: {
    fore: 'M51 44C56 18 76 2 98 4C98 20 94 42 84 52C72 56 58 54 51 50Z',
    hind: 'M51 48C64 46 82 50 86 60C86 68 84 72 82 78L84 96L76 84C66 90 56 80 51 58Z',
    colour: ['#ffe04a', '#ffe04a'],
    marks: () =>
      layers(
        path('M50 44C56 14 78 0 100 2L96 14C80 12 66 24 56 48Z', '#2f2a3c'),
        path('M66 22L78 34M74 14L86 26M60 34L70 42', { stroke: '#ffe04a', strokeWidth: 3 }),
        path('M98 8C100 26 94 46 84 56L76 54C86 44 90 28 90 12Z', '#2f2a3c'),
        path('M88 56C90 74 80 90 70 92L60 84C74 82 80 68 78 54Z', '#2f2a3c'),
        [66, 74].map((y, i) => circle(80 - i * 4, y, 3, '#5fa8ff')),
        circle(66, 82, 4, '#f0432e'),
      ),
  },
} satisfies Record<string, Wings>;
type Butterfly = keyof typeof species;

const head = '#b98562';

function butterfly(name: Butterfly): string {
  const { fore, hind, colour, marks }: Wings = species[name];
  const paint = (fill: string) => outward({ x: 0.1, y: 0.6, radius: 1 }, fill, fill);
  const half = layers(
    path(hind, paint(colour[1])),
    path(fore, paint(colour[0])),
    clipped(path(fore + hind, '#000'), marks()),
    path(`${hind}${fore}`, { stroke: colours.ink, strokeWidth: 1.2, strokeOpacity: 0.5 }),
  );
  const feelers = 'M46 24Q44 14 36 8M54 24Q56 14 64 8';
  return layers(
    moulded(mirrored(100, half), half),
    moulded(
      path(feelers, { stroke: '#3b2b3a', strokeWidth: 1.6 }),
      circle(36, 8, 1.8, '#3b2b3a') + circle(64, 8, 1.8, '#3b2b3a'),
      ellipse(50, 56, 4.6, 23, downward('#7a5a4a', '#3b2b3a')),
      ellipse(50, 31, 13, 12, head),
    ),
    at(50, 29, thingFace({ lid: head, mood: 'glad', brow: false, line: 4.6 }), { scale: 0.27 }),
  );
}

export const butterflies = before('meadow', butterfly, { size: 0.94, foot: 0.98 });
