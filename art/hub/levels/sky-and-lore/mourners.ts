// An Egyptian who has shaved something off, or let it grow.
import { across, circle, clipped, downward, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

interface Hair {
  wig?: boolean;
  brows?: boolean;
  beard?: boolean;
  moustache?: boolean;
}

function egyptian({ wig = true, brows = true, beard = false, moustache = false }: Hair): string {
  const skin = '#c98452';
  const strands = [14, 20, 26, 74, 80, 86].map((x) => `M${x} 40V84`).join('');
  return layers(
    wig &&
      path('M50 -2C16 -2 8 22 8 48V88H32V40H68V88H92V48C92 22 84 -2 50 -2Z', downward('#3a3048', '#1d1728')),
    wig && path(strands, { stroke: '#5a4d70', strokeWidth: 2 }),
    rect([40, 74, 20, 22], 4, '#b06f42'),
    path('M10 108Q14 90 40 88H60Q86 90 90 108Z', downward('#ffffff', '#dfe4f0')),
    path('M24 92Q50 110 76 92', { stroke: '#2f9fd0', strokeWidth: 6 }),
    path('M28 95Q50 112 72 95', { stroke: '#ffc22a', strokeWidth: 2.6 }),
    bothSides(ellipse(22, 50, 6, 9, skin)),
    path(
      'M50 8C24 8 20 34 22 52C24 72 36 86 50 86C64 86 76 72 78 52C80 34 76 8 50 8Z',
      across('#dc9a66', skin, '#a9683c'),
    ),
    wig && path('M20 34C22 12 34 4 50 4C66 4 78 12 80 34Q50 24 20 34Z', downward('#3a3048', '#2a2236')),
    wig && path('M20 33Q50 23 80 33', { stroke: '#ffc22a', strokeWidth: 3.4 }),
    brows && bothSides(path('M25 40Q35 31 45 38', { stroke: '#2a1c20', strokeWidth: 6 })),
    bothSides(
      layers(
        path('M25 53Q35 43 45 53Q35 62 25 53Z', '#ffffff'),
        circle(35.5, 52.5, 4.8, '#3a2418'),
        path('M25 53Q35 43 45 53Q35 62 25 53M25 53L17 51', { stroke: '#1d1728', strokeWidth: 2 }),
      ),
    ),
    path('M50 50L46 64H53', { stroke: '#8f5430', strokeWidth: 2.6 }),
    path('M41 76Q50 70 59 76', { stroke: '#7a3a30', strokeWidth: 3.4 }),
    path('M30 60q-2 5 0 7q3 -1 0 -7Z', { fill: '#8fdcff', stroke: '#8fdcff', strokeWidth: 2 }),
    moustache && path('M50 68Q36 64 30 74Q40 76 50 71Q60 76 70 74Q64 64 50 68Z', '#2a1c20'),
    beard &&
      path(
        'M24 60C28 70 34 72 40 71Q50 66 60 71C66 72 72 70 76 60C76 84 66 98 50 100C34 98 24 84 24 60ZM41 77Q50 82 59 77Q50 71 41 77Z',
        '#2a1c20',
      ),
    !wig &&
      clipped(
        circle(50, 20, 16, '#000'),
        ellipse(42, 18, 9, 4, outward({}, [0, '#fff', 0.6], [1, '#fff', 0]), -24),
      ),
  );
}

export const mourner = before<Hair>(
  place('desert', 2),
  (size, hair) => modelled(size, egyptian(hair), { canvas: [2, -4, 96, 114] }),
  { size: 0.86, foot: 0.94 },
);
