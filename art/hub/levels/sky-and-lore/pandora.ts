// Vessels that Pandora may have opened: each stands ajar, with eyes in the dark inside.
import { lit } from '../../../kit/colour.ts';
import { across, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { temple } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

/** Pairs of yellow eyes, by the middle of each pair. */
const lurking = (...pairs: readonly (readonly [x: number, y: number])[]) =>
  pairs.flatMap(([x, y]) =>
    [-4.6, 4.6].map((side) =>
      layers(ellipse(x + side, y, 3.6, 3.2, '#ffe04a'), ellipse(x + side, y, 1.3, 2.6, '#3b2148')),
    ),
  );
const dark = '#2a1838';

const clay = '#d9774a';
const jar = () =>
  layers(
    bothSides(path('M32 32C12 26 2 42 14 58', { stroke: lit(clay, -0.06), strokeWidth: 7 })),
    path('M34 12H66V32H34Z', dark),
    lurking([44, 22], [58, 21]),
    path(
      'M50 102C30 102 10 84 10 60C10 44 24 34 34 30H66C76 34 90 44 90 60C90 84 70 102 50 102Z',
      across(lit(clay, 0.08), clay, lit(clay, -0.12)),
    ),
    path('M13 50H87M11 68H89', { stroke: '#3f2a40', strokeWidth: 3 }),
    path('M14 64V55H22V60H18M28 64V55H36V60H32M42 64V55H50V60H46M56 64V55H64V60H60M70 64V55H78V60H74', {
      stroke: '#3f2a40',
      strokeWidth: 2.2,
    }),
    rect([30, 27, 40, 7], 3, lit(clay, 0.06)),
    path('M28 13L70 3L73 10L31 20Z', downward(lit(clay, 0.1), lit(clay, -0.04))),
    circle(49, 4, 5, lit(clay, 0.04)),
  );

const wood = '#b9713c';
const chest = () =>
  layers(
    path('M8 36L92 28V64H8Z', dark),
    path('M4 30C4 8 18 -2 34 -3L70 -6C86 -6 96 2 96 24L94 28L6 36Z', downward(lit(wood, 0.1), wood)),
    path('M20 34C18 14 24 2 34 -3M78 29C80 10 78 0 70 -6', { stroke: '#ffc93a', strokeWidth: 7 }),
    lurking([28, 47], [50, 45], [73, 44]),
    rect([6, 58, 88, 42], 5, downward(lit(wood, 0.06), lit(wood, -0.08))),
    path('M8 74H92M9 87H91', { stroke: lit(wood, -0.18), strokeWidth: 2 }),
    rect([4, 55, 92, 8], 2, downward('#ffe27a', '#d98f1e')),
    [20, 73].map((x) => rect([x, 58, 8, 42], 2, downward('#ffe27a', '#d98f1e'))),
    path('M42 56H58V69Q58 77 50 79Q42 77 42 69Z', '#ffc93a'),
    circle(50, 67, 3, '#5a2a12'),
  );

const cloth = '#d3a868';
const sack = () =>
  layers(
    path('M26 12Q50 -4 74 12Q70 30 50 32Q30 30 26 12Z', lit(cloth, -0.08)),
    ellipse(50, 15, 21, 10, dark),
    lurking([42, 14], [58, 16]),
    path(
      'M26 12Q38 26 50 25Q62 26 74 12Q72 28 64 34C72 44 92 54 94 74C96 94 84 102 50 102C16 102 4 94 6 74C8 54 28 44 36 34Q28 28 26 12Z',
      across(lit(cloth, 0.08), cloth, lit(cloth, -0.12)),
    ),
    path('M35 35Q50 41 65 35M60 38Q72 44 70 54', { stroke: '#b8433f', strokeWidth: 5 }),
    path('M56 66H78V84H56Z', {
      fill: lit(cloth, 0.1),
      stroke: '#8a5a34',
      strokeWidth: 2,
      strokeDasharray: '4 3',
    }),
    path('M24 60Q18 74 22 90M40 50Q36 60 38 70', { stroke: lit(cloth, -0.16), strokeWidth: 2.6 }),
  );

const velvet = '#8a4fc4';
const casket = () =>
  layers(
    path('M12 36L88 28V56H12Z', dark),
    lurking([32, 45], [66, 44]),
    path('M6 36L14 14L84 6L94 27Z', downward(lit(velvet, 0.12), velvet)),
    path('M6 36L94 27', { stroke: '#ffc93a', strokeWidth: 7 }),
    rect([10, 54, 80, 40], 4, downward(lit(velvet, 0.05), lit(velvet, -0.09))),
    rect([7, 51, 86, 8], 3, downward('#ffe27a', '#d98f1e')),
    rect([7, 90, 86, 8], 3, downward('#ffe27a', '#d98f1e')),
    path('M50 62L62 74L50 87L38 74Z', { fill: '#ff5f7a', stroke: '#ffe27a', strokeWidth: 3 }),
    bothSides(circle(22, 75, 5, '#4fc8f0')),
  );

const vessels = { jar, chest, sack, casket };

export const leftAjar = before<keyof typeof vessels>(
  temple,
  (size, name) => modelled(size, vessels[name](), { canvas: [-4, -10, 108, 116] }),
  { size: 0.78, foot: 0.92 },
);
