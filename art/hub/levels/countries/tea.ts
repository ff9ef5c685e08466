// Vessels from which tea is drunk, 100 high at most.
import { lit } from '../../../kit/colour.ts';
import { across, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';

const black = () => across('#e8843a', '#c9571f', '#8f3414');

/** Glass in a metal holder, as on night trains. */
function holder(): string {
  const silver = '#c9d3e6';
  const metal = across('#f7faff', silver, '#8a94b5', '#dfe6f4', '#7f89aa');
  const lace = Array.from({ length: 6 }, (_, i) => circle(-22.5 + i * 9, -24, 3.2, '#a8481f'));
  return layers(
    path('M26 -46C52 -50 54 -14 27 -14', { stroke: '#8a94b5', strokeWidth: 8 }),
    path('M26 -46C52 -50 54 -14 27 -14', { stroke: '#eef3fc', strokeWidth: 3 }),
    path('M-27 -92H27L25 -4H-25Z', { fill: '#eefaff', fillOpacity: 0.9 }),
    path('M-26 -78H26L24.6 -6H-24.6Z', black()),
    ellipse(0, -78, 26, 4, '#f09a4a'),
    ellipse(0, -92, 27, 4.4, { fill: '#fff', fillOpacity: 0.75, stroke: '#c9e6f4', strokeWidth: 1.4 }),
    path('M-29 -50H29L27 0H-27Z', metal),
    lace,
    lace.map((_, i) => circle(-18 + i * 7.2, -35, 1.8, '#a8481f')),
    path('M-29 -47H29M-28 -12H28', { stroke: '#ffffff', strokeWidth: 2 }),
    path('M-29 -44H29M-28 -9H28', { stroke: '#7f89aa', strokeWidth: 1.4 }),
    path('M-20 -88V-56', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 4 }),
  );
}

/** A gourd with a metal straw. */
function gourd(): string {
  const skin = '#8a5034';
  return layers(
    path('M4 -62L32 -98', { stroke: '#8a94b5', strokeWidth: 6 }),
    path('M4 -62L32 -98', { stroke: '#eef3fc', strokeWidth: 2.4 }),
    path('M30 -96L37 -100', { stroke: '#ffc22a', strokeWidth: 6 }),
    path('M-24 -62C-44 -50 -46 -2 0 -2C46 -2 44 -50 24 -62Z', across(lit(skin, 0.12), skin, lit(skin, -0.1))),
    ellipse(0, -63, 27, 8, across('#f7faff', '#c9d3e6', '#8a94b5')),
    ellipse(0, -64, 21, 5.4, '#5f8f2a'),
    ellipse(-3, -65, 14, 3, '#8fbf3a'),
    path('M-28 -34Q0 -24 28 -34', { stroke: '#e0b070', strokeWidth: 2.4 }),
    path('M3 -64L8 -71', { stroke: '#dfe6f4', strokeWidth: 5 }),
  );
}

/** A small glass with a waist. */
function tulip(): string {
  const outline =
    'M-20 -84C-20 -66 -12 -60 -13 -46C-14 -34 -22 -30 -20 -18Q-18 -9 0 -9Q18 -9 20 -18C22 -30 14 -34 13 -46C12 -60 20 -66 20 -84Z';
  const drink =
    'M-18.6 -76C-17 -64 -10 -60 -11 -46C-12 -34 -19 -29 -18 -19Q-16 -12 0 -12Q16 -12 18 -19C19 -29 12 -34 11 -46C10 -60 17 -64 18.6 -76Z';
  return layers(
    ellipse(0, -6, 44, 8, '#fff'),
    ellipse(0, -7, 44, 7, downward('#fff', '#e6ecf6')),
    path('M-34 -8Q0 -1 34 -8', { stroke: '#e0483f', strokeWidth: 2.4 }),
    path(outline, { fill: '#eefaff', fillOpacity: 0.95 }),
    path(drink, black()),
    ellipse(0, -76, 18.6, 3.2, '#f09a4a'),
    ellipse(0, -84, 20, 3.6, { fill: '#fff', fillOpacity: 0.7, stroke: '#ffc22a', strokeWidth: 1.8 }),
    path('M-13 -70C-12 -60 -7 -56 -8 -46M-14 -26Q-13 -20 -8 -18', {
      stroke: '#fff',
      strokeOpacity: 0.8,
      strokeWidth: 3.4,
    }),
    rect([26, -16, 12, 9], 1.5, '#fff'),
    rect([28, -22, 11, 8], 1.5, '#f4f7fc'),
  );
}

/** A wide bowl of whisked green tea. */
function bowl(): string {
  const clay = '#4f5f8a';
  return layers(
    path('M-16 -8H16L14 0H-14Z', lit(clay, -0.12)),
    path('M-46 -58C-46 -24 -30 -6 0 -6C30 -6 46 -24 46 -58Z', across(lit(clay, 0.12), clay, lit(clay, -0.1))),
    path(
      'M-46 -56C-45 -40 -34 -46 -26 -36C-18 -28 -8 -42 2 -34C12 -28 20 -40 30 -36C40 -34 44 -44 46 -56Z',
      '#a9b8dc',
    ),
    ellipse(0, -58, 46, 12, across('#8a9ac4', '#5a6a9a')),
    ellipse(0, -57, 40, 9, downward('#6fae2f', '#a8da4a')),
    [-20, -9, 3, 14, 24].map((x, i) =>
      circle(x, -56 + (i % 2) * 3, 2.4, { fill: '#d8f59a', fillOpacity: 0.9 }),
    ),
    path(d`M-36 -44Q-34 -26 -20 -15`, { stroke: '#fff', strokeOpacity: 0.45, strokeWidth: 4 }),
  );
}

export const teaThings = { holder, gourd, tulip, bowl };
