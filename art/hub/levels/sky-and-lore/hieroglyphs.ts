// How the Egyptians wrote large numbers, on papyrus.
import { chance } from '../../../kit/random.ts';
import { between, circle, d, layers, path, rect } from '../../../kit/svg.ts';
import { before, type Ground } from './modelled.ts';

export const papyrus: Ground = (w, h) => {
  const random = chance(3);
  const fibres = Array.from({ length: 18 }, (_, i) =>
    i % 2 ? d`M0 ${random() * h}H${w}` : d`M${random() * w} 0V${h}`,
  );
  return layers(
    rect([0, 0, w, h], 0, between([0, 0], [w, h], '#f6dfa8', '#e3bd78')),
    path(fibres.join(''), { stroke: '#b98a4a', strokeOpacity: 0.25, strokeWidth: 2 }),
    rect([w * 0.03, h * 0.05, w * 0.94, h * 0.9], 4, { stroke: '#a8482e', strokeWidth: 3 }),
    rect([w * 0.055, h * 0.085, w * 0.89, h * 0.83], 3, { stroke: '#2f7fa8', strokeWidth: 2 }),
  );
};

const ink = '#3a2430';
const red = '#c8482e';

const signs = {
  /** A god on one knee, both arms up. */
  million: () =>
    layers(
      path('M34 46C24 34 22 22 24 6M64 46C74 34 76 22 74 6', { stroke: red, strokeWidth: 7 }),
      path('M36 44H62L58 70H40Z', '#fff3dc') + path('M36 44H62L58 70H40Z', { stroke: ink, strokeWidth: 3.4 }),
      path('M40 70H58L84 76Q88 82 82 84H62L64 92H34Q28 84 40 70Z', {
        fill: red,
        stroke: ink,
        strokeWidth: 3.4,
      }),
      path('M40 38C36 20 40 10 50 10C60 10 64 20 60 38Z', { fill: '#2f7fa8', stroke: ink, strokeWidth: 3.4 }),
      path('M44 22H58V32Q51 40 45 33Z', { fill: red, stroke: ink, strokeWidth: 2.4 }),
      circle(53, 26, 1.9, ink),
      path('M48 39Q46 50 52 52', { stroke: ink, strokeWidth: 4 }),
    ),
  lotus: () =>
    layers(
      path('M50 94Q46 70 50 44', { stroke: '#4f8a4a', strokeWidth: 6 }),
      path('M50 46C28 44 20 26 20 10Q32 16 38 24Q42 10 50 4Q58 10 62 24Q68 16 80 10C80 26 72 44 50 46Z', {
        fill: '#2f7fa8',
        stroke: ink,
        strokeWidth: 3.4,
      }),
      path('M50 44V12M50 44Q38 36 32 22M50 44Q62 36 68 22', { stroke: '#f6e6c0', strokeWidth: 2.6 }),
      path('M28 94H72', { stroke: ink, strokeWidth: 5 }),
    ),
  rope: () =>
    path('M76 84C92 60 84 16 50 14C18 14 12 52 32 66C52 78 70 62 64 46C58 34 42 38 44 50', {
      stroke: red,
      strokeWidth: 10,
    }) +
    path('M76 84C92 60 84 16 50 14C18 14 12 52 32 66C52 78 70 62 64 46C58 34 42 38 44 50', {
      stroke: '#f0c890',
      strokeWidth: 3.4,
      strokeDasharray: '3 7',
    }),
  finger: () =>
    layers(
      path('M38 92V44C36 24 42 8 58 8C68 8 70 16 64 22C60 28 60 34 60 44V92Z', {
        fill: '#e8a878',
        stroke: ink,
        strokeWidth: 3.4,
      }),
      path('M57 9Q66 10 65 18Q58 20 54 14Z', { fill: '#fff3dc', stroke: ink, strokeWidth: 2 }),
      path('M40 56H58M40 62H58M32 92H66', { stroke: ink, strokeWidth: 3 }),
    ),
};

export const bigNumber = before<keyof typeof signs>(
  papyrus,
  (size, sign) => `<g transform="scale(${size / 100})">${signs[sign]()}</g>`,
  { size: 0.72, foot: 0.86 },
);
