// Somebody in the basket of a hot-air balloon.
import { flatThing } from '../../../kit/package-art.ts';
import { cloud, sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const envelope = 'M-92 -90C-92 -40 -50 -18 -26 -6H26C50 -18 92 -40 92 -90Z';

const gores = layers(
  path(envelope, '#3d7fe0'),
  path(
    'M-60 -90C-58 -46 -34 -20 -18 -6H-6C-16 -24 -26 -50 -26 -90ZM60 -90C58 -46 34 -20 18 -6H6C16 -24 26 -50 26 -90Z',
    '#ffc61f',
  ),
  path('M-92 -66C-60 -46 -30 -40 0 -40S60 -46 92 -66', { stroke: '#fff0a0', strokeWidth: 5 }),
);

const basket = () =>
  layers(
    rect([-34, 46, 68, 34], 7, downward('#d99a52', '#9a5f2c')),
    [54, 63, 72].map((y) =>
      path(`M-32 ${y}H32`, { stroke: '#7a4520', strokeWidth: 1.8, strokeOpacity: 0.7 }),
    ),
    [-20, -7, 7, 20].map((x) =>
      path(`M${x} 48V79`, { stroke: '#7a4520', strokeWidth: 1.8, strokeOpacity: 0.7 }),
    ),
    rect([-38, 42, 76, 9], 4.5, '#e9b26a'),
  );

export const aboard: Draw<[name: string]> = (width, height, name) =>
  layers(
    sky(width, height, [0, '#5cc0f7'], [1, '#e3f6ff']),
    cloud(4, 96, 74, 3),
    cloud(184, 60, 62, 5),
    at(
      width / 2,
      height / 2,
      layers(
        glossy(gores, { shadow: false }),
        path('M-25 -6L-34 46M25 -6L34 46', { stroke: '#4a2a1c', strokeWidth: 2.4 }),
        clipped(
          rect([-50, -20, 100, 66], 0, '#000'),
          glossy(at(-34, -6, flatThing(name, 68)), { shadow: false }),
        ),
        glossy(basket(), { shadow: false }),
      ),
    ),
  );
