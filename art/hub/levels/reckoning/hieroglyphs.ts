// Egyptian number signs cut into sandstone.
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const ink = '#8a4a1e';
const line = (width: number) => ({ stroke: ink, strokeWidth: width });

const signs = {
  man: () =>
    layers(
      circle(2, -38, 12, ink),
      path('M-8 -22H14L18 26H-10Z', ink),
      path('M-4 -18L-30 -26L-38 -58M10 -18L34 -26L42 -58', line(9)),
      path('M12 24L-26 30L-30 56H20M16 26L40 32L34 58H46', line(11)),
    ),
  tadpole: () =>
    layers(
      ellipse(-30, -4, 30, 24, ink),
      path('M-8 -8Q30 -22 52 2T88 -4', line(11)),
      path('M-20 16L-14 40H-2M-44 16L-50 40H-40', line(7)),
      circle(-44, -10, 4, '#f3d9a4'),
    ),
  finger: () =>
    path('M-16 60V-20Q-18 -58 10 -62Q28 -60 20 -36Q14 -14 18 60Z', ink) +
    path('M2 -50Q12 -54 16 -44', { stroke: '#f3d9a4', strokeWidth: 4 }),
  lotus: () =>
    layers(
      path('M0 62Q-8 24 0 -4', line(8)),
      path(
        'M0 0C-18 -6 -40 -26 -42 -56Q-24 -46 -16 -34Q-12 -56 0 -66Q12 -56 16 -34Q24 -46 42 -56C40 -26 18 -6 0 0Z',
        ink,
      ),
      path('M-46 62H46', line(8)),
    ),
};

export const hieroglyph = (sign: keyof typeof signs): string =>
  layers(
    toy(rect([-106, -78, 212, 156], 10, downward('#f8e0ae', '#e0b878'))),
    at(1.5, 2, signs[sign]().replaceAll(ink, '#fff3d0')),
    signs[sign](),
  );
