// An old monitor with a grey picture, such as the first cameras sent.
import { clayThing, flatThing } from '../../../kit/package-art.ts';
import { at, clipped, define, downward, ellipse, group, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const grey = () =>
  define(
    'filter',
    'filterUnits="userSpaceOnUse" x="-80" y="-70" width="160" height="130" color-interpolation-filters="sRGB"',
    '<feColorMatrix type="saturate" values="0"/>',
  );

const scenes = {
  coffee: () =>
    layers(
      rect([-80, 26, 160, 40], 0, '#6a6a6a'),
      at(-40, -50, clayThing('coffee-pot', 84, '#9a9a9a', { outline: 1.6 })),
    ),
  fish: () =>
    layers(
      rect([-58, -44, 116, 84], 4, { fill: '#a8c8d8', stroke: '#333333', strokeWidth: 4 }),
      path('M-40 38C-44 20 -34 14 -40 -4M46 38C40 24 50 16 44 4', { stroke: '#4a7a4a', strokeWidth: 5 }),
      at(-30, -30, flatThing('tropical-fish', 60)),
    ),
  cars: () =>
    layers(
      rect([-80, 0, 160, 60], 0, '#777777'),
      [-50, 0, 50].map((x) => path(`M${x} 6V56`, { stroke: '#eeeeee', strokeWidth: 4 })),
      at(-48, -34, flatThing('automobile', 62)),
      at(8, -34, flatThing('automobile', 62)),
    ),
  door: () => layers(rect([-80, 40, 160, 20], 0, '#777777'), at(-50, -56, flatThing('door', 98))),
};

export function onScreen(scene: keyof typeof scenes): string {
  const glass = rect([-66, -56, 132, 100], 10, '#000');
  const picture = layers(rect([-80, -70, 160, 130], 0, '#c4c4c4'), scenes[scene]());
  return layers(
    glossy(
      layers(
        path('M-30 60H30L40 76H-40Z', '#b8ae98'),
        rect([-84, -74, 168, 138], 14, downward('#f0e8d6', '#cfc4ac')),
        rect([-70, -60, 140, 108], 12, '#3a3a3a'),
        ellipse(66, 56, 4, 4, '#5fce2b'),
      ),
    ),
    clipped(
      glass,
      layers(
        group({ filter: grey() }, picture),
        Array.from({ length: 17 }, (_, i) =>
          path(`M-70 ${i * 6 - 56}H70`, { stroke: '#000', strokeWidth: 1.6, strokeOpacity: 0.16 }),
        ),
        path('M-66 -56H10L-40 44H-66Z', { fill: '#fff', fillOpacity: 0.1 }),
      ),
    ),
  );
}
