// The same block of ice, riding high or low in the water.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { afloat } from '../../../kit/scenery/sea.ts';
import { sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, d, downward, layers, path, rect } from '../../../kit/svg.ts';

const BERG =
  'M-34 0L-20 -16L-8 -10L4 -26L18 -12L28 -16L46 6L58 30L50 56L30 74L8 66L-14 76L-40 58L-56 34L-50 12Z';
const FACETS = 'M4 -26L-4 4L8 30L46 6ZM-20 -16L-24 14L-50 12ZM8 30L30 74L58 30ZM-24 14L-14 50L-40 58Z';

const seal = (size: number) =>
  at(size * 0.36, size, smallAnimal('seal', 'glad', { look: [1, 0.2] }), { scale: size / 165 });

/** `above` is the share of the ice's height above the water: nearly a quarter for a tenth of the ice. */
export const iceberg: Draw<[above: number]> = (w, h, above) => {
  const scale = (h * 0.8) / 102;
  const [top, middle] = [h * 0.1, h * 0.1 + 26 * scale];
  const line = top + 102 * scale * above;
  const ice = (light: string, dark: string) =>
    at(
      w / 2,
      middle,
      layers(path(BERG, downward(light, dark)), path(FACETS, { fill: dark, fillOpacity: 0.5 })),
      {
        scale,
      },
    );
  return layers(
    sky(w, h, '#4fa6ea', '#b4defa'),
    clipped(rect([0, 0, w, line], 0, '#000'), ice('#ffffff', '#9accec')),
    rect([0, line, w, h - line], 0, downward('#2aa6dc', '#0f5fa8', '#0a3f80')),
    clipped(rect([0, line, w, h - line], 0, '#000'), ice('#a6e0f7', '#3f94cf')),
    path(d`M0 ${line}${'q10 -5 20 0t20 0'.repeat(Math.ceil(w / 40))}`, { stroke: '#ffffff', strokeWidth: 3 }),
    afloat(w * 0.13, line + 3, h * 0.27, seal(h * 0.27), 0.28),
  );
};
