// One of the first hot-air balloons, with an animal in its basket.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import { starPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { modelled } from './modelled.ts';

const ENVELOPE = 'M-60 -60H160C160 -10 96 8 72 18H28C4 8 -60 -10 -60 -60Z';
const BASKET = 'M18 66H82L76 98H24Z';

const envelope = () =>
  layers(
    path(ENVELOPE, across('#4f8dff', '#2a62e0', '#1f4cc0')),
    clipped(
      path(ENVELOPE, '#000'),
      layers(
        path('M-60 -30Q50 22 160 -30V-42Q50 10 -60 -42Z', '#ffd04a'),
        [-10, 50, 110].map((x) =>
          path(starPath(x, x === 50 ? -26 : -42, 11, { points: 8, inner: 5 }), '#ffd04a'),
        ),
      ),
    ),
    rect([26, 14, 48, 6], 3, downward('#ffe27a', '#e0a02a')),
  );

const basket = () =>
  layers(
    path(BASKET, across('#d99a54', '#b8733a', '#95582a')),
    path('M20 74H80M22 82H78M23 90H77', { stroke: '#8a5227', strokeWidth: 2 }),
    path('M32 66L35 98M44 66L45 98M56 66L55 98M68 66L65 98', { stroke: '#e8b377', strokeWidth: 2.4 }),
    rect([14, 62, 72, 7], 3.5, downward('#f0bf80', '#b8733a')),
  );

export const aboard: Draw<[animal: AnimalName]> = (width, height, animal) => {
  const side = height * 0.94;
  const drawn = (part: string, canvas: readonly [number, number, number, number]) =>
    modelled(side, part, { canvas, shadow: false, outline: 2.4 });
  return layers(
    place('meadow', 4)(width, height),
    at(
      width / 2 - side / 2,
      0,
      layers(
        path(
          `M${side * 0.3} ${side * 0.16}L${side * 0.2} ${side * 0.66}M${side * 0.7} ${side * 0.16}L${side * 0.8} ${side * 0.66}`,
          {
            stroke: '#7a4a2c',
            strokeWidth: 2.6,
          },
        ),
        drawn(envelope(), [-60, -60, 220, 82]),
        at(side * 0.5, side * 0.8, smallAnimal(animal, 'glad', { tilt: 0 }), { scale: side * 0.0036 }),
        drawn(basket(), [10, 58, 80, 42]),
      ),
    ),
  );
};
