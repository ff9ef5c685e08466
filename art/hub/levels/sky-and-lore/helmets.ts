// One northern helmet, and what people like to put on it.
import { tone } from '../../../kit/colour.ts';
import { across, circle, define, downward, layers, path, rect } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

const steel = '#b9c4d6';
const bronze = '#d99a3a';

const mail = () =>
  define(
    'pattern',
    'width="7" height="6" patternUnits="userSpaceOnUse"',
    layers(rect([0, 0, 7, 6], 0, '#5d6884'), circle(3.5, 3, 2.3, { stroke: '#aeb9cf', strokeWidth: 1.1 })),
  );

const helmet = () =>
  layers(
    path('M20 60H80L88 94Q50 104 12 94Z', mail()),
    path('M16 62C14 28 32 12 50 12C68 12 86 28 84 62Z', across(tone(steel, 0.1), steel, tone(steel, -0.2))),
    path('M50 10V56', { stroke: bronze, strokeWidth: 6, strokeLinecap: 'butt' }),
    path('M14 56Q50 46 86 56V66Q50 56 14 66Z', downward(tone(bronze, 0.1), tone(bronze, -0.08))),
    path('M22 62Q50 54 78 62V70C76 86 58 86 52 76L50 92L48 76C42 86 24 86 22 70Z', '#33243f'),
    path('M22 62Q50 54 78 62V70C76 86 58 86 52 76V88Q50 93 48 88V76C42 86 24 86 22 70Z', {
      stroke: downward(tone(steel, 0.12), steel),
      strokeWidth: 5,
    }),
    path('M46 58H54V90Q50 94 46 90Z', across(tone(steel, 0.1), tone(steel, -0.12))),
    bothSides(circle(35, 70, 3.4, '#ffffff')),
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

export const helmets = before<keyof typeof extras>(
  place('ice', 3),
  (size, extra) => modelled(size, layers(extras[extra](), helmet()), { canvas: [-22, -14, 144, 116] }),
  { size: 0.76, foot: 0.9 },
);
