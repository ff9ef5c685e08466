// Cats of different breeds.
import { tone } from '../../../kit/colour.ts';
import { coatPaint, eyes, headPart, inkLine, uprightBody } from '../../../kit/creatures.ts';
import { at, clipped, ellipse, layers, mirrored, path } from '../../../kit/svg.ts';
import { before } from './specimen.ts';

interface Breed {
  coat: string;
  iris: string;
  face: string;
  /** The right ear. */
  ear: string;
  innerEar: string;
  /** Colour of face, ears and paws, if they are darker. */
  points?: string;
  extra?: string;
}

const round = 'M0 -42C30 -42 50 -24 52 4C52 28 34 42 0 42C-34 42 -52 28 -52 4C-50 -24 -30 -42 0 -42Z';
const wedge = 'M0 -40C26 -40 46 -26 46 -4C44 18 22 42 0 42C-22 42 -44 18 -46 -4C-46 -26 -26 -40 0 -40Z';
const fluffy =
  'M0 -43C30 -43 50 -26 52 -2L62 4L53 10L62 20L50 22L54 34L40 33C30 42 14 42 0 42C-14 42 -30 42 -40 33L-54 34L-50 22L-62 20L-53 10L-62 4L-52 -2C-50 -26 -30 -43 0 -43Z';
const smallEar = 'M16 -38C26 -48 38 -52 44 -50C48 -42 48 -30 44 -18Z';
const tallEar = 'M10 -34C22 -56 40 -70 52 -72C56 -54 54 -30 44 -10Z';

const breeds = {
  siamese: {
    coat: '#f6e7cf',
    iris: '#3fa3f5',
    face: wedge,
    ear: tallEar,
    innerEar: '#6a5048',
    points: '#5a3f3a',
  },
  persian: { coat: '#b9c0cf', iris: '#f2932e', face: fluffy, ear: smallEar, innerEar: '#f5c3c8' },
  sphynx: {
    coat: '#efb9a5',
    iris: '#7cc95a',
    face: wedge,
    ear: tallEar,
    innerEar: '#e58f8a',
    extra:
      'M-16 -34Q0 -28 16 -34M-20 -26Q0 -19 20 -26M-15 -19Q0 -13 15 -19M-38 18Q-32 24 -30 32M38 18Q32 24 30 32',
  },
  ginger: {
    coat: '#ffa03a',
    iris: '#4fb54a',
    face: round,
    ear: smallEar,
    innerEar: '#ff9aa6',
    extra: 'M0 -42V-22M-13 -40V-26M13 -40V-26',
  },
} satisfies Record<string, Breed>;

export const catOfBreed = before(
  'ice',
  (name: keyof typeof breeds) => {
    const { coat, iris, face, ear, innerEar, points, extra }: Breed = breeds[name];
    const dark = points ?? coat;
    const oneEar = layers(
      headPart(path(ear, coatPaint(dark))),
      at(9, -9, path(ear, innerEar), { scale: 0.68 }),
    );
    const head = layers(
      oneEar,
      mirrored(0, oneEar),
      headPart(path(face, coatPaint(coat))),
      points &&
        clipped(
          path(face, '#000'),
          layers(ellipse(0, 16, 27, 33, { fill: points, fillOpacity: 0.5 }), ellipse(0, 20, 20, 26, points)),
        ),
      extra && path(extra, { stroke: tone(coat, -0.14), strokeWidth: 3.4 }),
      eyes(23, -2, iris, {}),
      path('M-6 14Q0 11.6 6 14Q4.4 20 0 20.4Q-4.4 20 -6 14Z', points ? '#2f2230' : '#ff8296'),
      points
        ? path('M0 21V24M0 24Q-5 30 -11 26M0 24Q5 30 11 26', { stroke: '#e8cdb0', strokeWidth: 2.4 })
        : inkLine('M0 20V24M0 24Q-5 30 -11 26M0 24Q5 30 11 26', 2.6),
      name !== 'sphynx' &&
        path('M-30 22L-58 18M-30 27L-56 31M30 22L58 18M30 27L56 31', { stroke: '#fff', strokeWidth: 2 }),
    );
    return at(9, 0, layers(uprightBody(coat, dark, {}), at(78, 80, head, { scale: 1.12 })), { scale: 0.53 });
  },
  { size: 0.95, foot: 0.98, seed: 3 },
);
