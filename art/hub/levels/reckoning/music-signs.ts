// A sign on five lines of music.
import { circle, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const ink = '#2b2140';
const thin = { stroke: ink, strokeWidth: 6.5, strokeLinecap: 'butt' } as const;
const thick = { stroke: ink, strokeWidth: 13, strokeLinecap: 'butt' } as const;

const signs = {
  sharp: () => path('M-11 -48V56M11 -56V48', thin) + path('M-28 -13L28 -27M-28 27L28 13', thick),
  flat: () =>
    path('M-16 -62V44', thin) +
    path('M-16 4C0 -14 24 -12 18 10C14 26 -4 36 -16 44', { stroke: ink, strokeWidth: 9 }),
  natural: () => path('M-15 -58V34M15 -34V58', thin) + path('M-15 -16L15 -26M-15 28L15 18', thick),
  fermata: () => path('M-46 24A46 46 0 0 1 46 24', { stroke: ink, strokeWidth: 11 }) + circle(0, 16, 9, ink),
};

export const musicSign = (sign: keyof typeof signs): string =>
  layers(
    toy(rect([-108, -74, 216, 148], 10, '#fffaf0'), { shade: 0.15 }),
    path([-40, -20, 0, 20, 40].map((y) => `M-98 ${y}H98`).join(''), { stroke: '#b5a9bf', strokeWidth: 2.4 }),
    signs[sign](),
  );
