// Presents whose paper follows their shape.
import { at, circle, clipped, d, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** The parcels stand upright, the neck up, the middle at the origin; `waist` is where the ribbon goes. */
const shapes = {
  guitar: {
    outline:
      'M-8 -76H8L10 -14C22 -20 33 -10 29 4C27 13 28 17 35 26C46 44 34 76 0 76S-46 44 -35 26C-28 17 -27 13 -29 4C-33 -10 -22 -20 -10 -14Z',
    waist: -26,
  },
  pan: {
    outline:
      'M-9 -76C-9 -80 9 -80 9 -76L7 -20C30 -16 48 4 48 28C48 56 26 76 0 76S-48 56 -48 28C-48 4 -30 -16 -7 -20Z',
    waist: -24,
  },
  racket: {
    outline: 'M-8 76V38C-10 26 -38 14 -38 -20C-38 -54 -20 -76 0 -76S38 -54 38 -20C38 14 10 26 8 38V76Z',
    waist: 40,
  },
  broom: {
    outline: 'M-7 -76H7V14C20 18 24 28 28 44L36 74C12 80 -12 80 -36 74L-28 44C-24 28 -20 18 -7 14Z',
    waist: 14,
  },
};

export type Wrapped = keyof typeof shapes;

export function parcel(name: Wrapped): string {
  const { outline, waist } = shapes[name];
  const dots = Array.from({ length: 70 }, (_, i) => {
    const [row, column] = [Math.floor(i / 7), i % 7];
    return circle(column * 17 - 51 + (row % 2) * 8.5, row * 17 - 76, 3.6, '#fff4c9');
  });
  const paper = layers(
    path(outline, '#ef4d63'),
    dots,
    path('M-60 -60L-20 -10M-46 20L-16 44M50 -40L16 4M46 60L14 34M-30 -70L-4 -40M4 60L-14 76', {
      stroke: '#a81f45',
      strokeWidth: 2,
      strokeOpacity: 0.55,
    }),
  );
  const loop = (side: number) =>
    path(
      d`M0 ${waist}C${side * 12} ${waist - 26} ${side * 34} ${waist - 20} ${side * 30} ${waist - 4}C${side * 26} ${waist + 8} ${side * 12} ${waist + 4} 0 ${waist}Z`,
      '#ffd23f',
    );
  const tail = (side: number) =>
    path(d`M0 ${waist}L${side * 20} ${waist + 22}L${side * 10} ${waist + 24}Z`, '#e8a712');
  return at(
    0,
    0,
    glossy(
      layers(
        clipped(
          path(outline, '#000'),
          layers(paper, path(d`M-60 ${waist}H60`, { stroke: '#ffc61f', strokeWidth: 9 })),
        ),
        tail(-1),
        tail(1),
        loop(-1),
        loop(1),
        circle(0, waist, 6, '#e8a712'),
      ),
      { box: [-54, -80, 108, 160] },
    ),
    { turn: 38 },
  );
}
