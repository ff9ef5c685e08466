// Suitcases as the airport's X-ray sees them.
import { flatThing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { silhouette } from '../../../kit/silhouette.ts';
import { at, circle, d, downward, group, layers, path, rect } from '../../../kit/svg.ts';

/** Dense things look blue, light ones orange, the rest green. */
const inks = ['#2c6fd6', '#e8842a', '#2f9a5a', '#2c6fd6'];
/** Where the four things lie, how large they are and how they lean. */
const places = [
  [-44, -24, 76, -8],
  [42, -26, 68, 10],
  [-40, 32, 58, 12],
  [40, 32, 66, -10],
] as const;

export const xrayed: Draw<[things: readonly [string, string, string, string]]> = (width, height, things) =>
  layers(
    rect([0, 0, width, height], 0, downward('#f3f8f4', '#d5e4e2')),
    [34, 70, 106, 142].map((y) => rect([0, y, width, 1.5], 0, '#bdd2d0')),
    at(
      width / 2,
      height / 2 + 2,
      layers(
        path('M-26 -66V-80C-26 -84 26 -84 26 -80V-66', {
          stroke: '#4b7f86',
          strokeWidth: 7,
          strokeOpacity: 0.8,
        }),
        rect([-98, -66, 196, 136], 20, {
          fill: '#f6c27a',
          fillOpacity: 0.55,
          stroke: '#c9772a',
          strokeWidth: 4,
        }),
        rect([-88, -56, 176, 116], 13, { stroke: '#c9772a', strokeWidth: 1.6, strokeOpacity: 0.7 }),
        [-70, 70].map((x) => rect([x - 5, -66, 10, 14], 2, { fill: '#2c6fd6', fillOpacity: 0.8 })),
        things.map((name, i) => {
          const [x, y, size, turn] = places[i]!;
          const thing = silhouette(flatThing(name, size), inks[i]!, [0, 0, size, size]);
          return group({ opacity: 0.82 }, at(x, y, at(-size / 2, -size / 2, thing), { turn }));
        }),
      ),
      { scale: 0.86 },
    ),
    path(d`M0 0H${width}V${height}H0ZM7 8V${height - 14}H${width - 7}V8Z`, downward('#6a6f94', '#3f4366')),
    ['#5fce2b', '#ffc61f', '#ff5247'].map((lamp, i) => circle(width - 16 - i * 13, height - 7, 3.6, lamp)),
  );
