// Signs that hung over a craftsman's door when few could read.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, downward, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

export const shopSign = (sign: string): string =>
  layers(
    glossy(
      layers(
        path('M-84 -88V-40M-84 -70H70M-84 -46C-60 -46 -48 -56 -42 -68', {
          stroke: '#3a3f50',
          strokeWidth: 7,
        }),
        path('M70 -70C84 -70 84 -86 72 -84', { stroke: '#3a3f50', strokeWidth: 5 }),
        path('M0 -68V-44', { stroke: '#3a3f50', strokeWidth: 4 }),
      ),
      { outline: 1.6, box: [-100, -96, 200, 70] },
    ),
    glossy(
      layers(
        circle(0, 14, 62, downward('#f6e3bd', '#d9b27a')),
        circle(0, 14, 55, { stroke: '#a5683a', strokeWidth: 4 }),
      ),
    ),
    glossy(at(-48, -34, flatThing(sign, 96)), { box: [-48, -34, 96, 96], outline: 2 }),
  );
