// A northerner in his helmet, and what people like to put on it.
import { tone } from '../../../kit/colour.ts';
import type { Person } from '../../../kit/people/cast.ts';
import { person } from '../../../kit/people/person.ts';
import { across, at, circle, downward, layers, path } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

const steel = '#b9c4d6';
const bronze = '#d99a3a';

/** The helmet on a canvas of 100 by 100, about a head that looks out below y 66. */
const helmet = () =>
  layers(
    path(
      'M14 66C12 28 32 12 50 12C68 12 88 28 86 66Q50 50 14 66Z',
      across(tone(steel, 0.1), steel, tone(steel, -0.2)),
    ),
    path('M50 12V54', { stroke: bronze, strokeWidth: 6, strokeLinecap: 'butt' }),
    path('M13 60Q50 44 87 60V69Q50 53 13 69Z', downward(tone(bronze, 0.1), tone(bronze, -0.08))),
    path('M46 54H54V76Q50 80 46 76Z', across(tone(steel, 0.1), tone(steel, -0.12))),
    [22, 36, 64, 78].map((x) => circle(x, 62 - 0.009 * (50 - Math.abs(x - 50)) ** 2 + 2, 1.8, '#fff0b0')),
  );

const extras = {
  plain: () => '',
  horns: () =>
    bothSides(
      layers(
        path('M22 52C-2 50 -18 34 -14 4C-6 20 6 28 28 32Z', downward('#fff6df', '#e0c79a', '#a9834f')),
        path('M16 30L10 52L26 55L30 32Z', bronze),
      ),
    ),
  wings: () =>
    bothSides(
      path(
        'M24 54C4 56 -14 40 -20 8C-12 14 -8 16 -4 16C-8 8 -8 2 -6 -4C2 6 6 10 12 12C10 6 10 0 14 -4C18 14 24 24 30 36Z',
        downward('#ffffff', '#cfdcf2'),
      ),
    ),
  crest: () =>
    layers(
      path(
        'M6 46C-2 4 30 -12 50 -12C70 -12 102 4 94 46L84 42C86 18 68 8 50 8C32 8 14 18 16 42Z',
        downward('#ff6a50', '#c8202e'),
      ),
      path('M12 30L2 26M18 16L9 8M30 6L25 -5M44 3L42 -10M56 3L58 -10M70 6L75 -5M82 16L91 8M88 30L98 26', {
        stroke: '#a3182a',
        strokeWidth: 2.4,
      }),
    ),
};

const northerner: Person = {
  skin: '#ffd2ad',
  eyes: '#3b78c9',
  hair: '#e0783a',
  hairStyle: 'long',
  beard: true,
  outfit: 'pilot',
  jacket: '#7a8a5a',
  trim: '#8a5a3c',
  shirt: '#7a8a5a',
  accent: '#e8e0d4',
};

export const helmets = before<keyof typeof extras>(
  place('ice', 3),
  (size, extra) => {
    const worn = modelled(165, layers(extras[extra](), helmet()), {
      canvas: [-22, -14, 144, 116],
      shadow: false,
      outline: 3,
    });
    return at(-size * 0.2, size * 0.12, person(northerner, 'rest') + at(67.5, -12, worn), {
      scale: size / 214,
    });
  },
  { size: 0.94, foot: 1.04 },
);
