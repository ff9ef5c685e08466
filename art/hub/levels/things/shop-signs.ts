// What hung over a craftsman's door when few could read.
import { flatThing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const barberPole = (): string => {
  const post = rect([-15, -38, 30, 76], 4, '#fff');
  return layers(
    rect([-15, -38, 30, 76], 4, '#fff'),
    clipped(
      post,
      layers(
        [-60, -34, -8, 18, 44].map((y) => path(`M-18 ${y + 20}L18 ${y}V${y + 11}L-18 ${y + 31}Z`, '#e8402f')),
      ),
    ),
    [-44, 36].map((y) => rect([-19, y, 38, 10], 4, downward('#fff0a0', '#d98212'))),
    circle(0, -50, 9, '#ffc22a'),
    circle(0, 52, 9, '#ffc22a'),
  );
};

export const overTheDoor: Draw<[sign: string]> = (width, height, sign) =>
  layers(
    rect([0, 0, width, height], 0, '#d9a27a'),
    Array.from({ length: 8 }, (_, row) =>
      Array.from({ length: 6 }, (_, i) =>
        rect(
          [i * 50 - (row % 2) * 25 + 1.5, row * 23 + 1.5, 47, 20],
          3,
          (i * 5 + row * 3) % 4 ? '#cf8f66' : '#c07f58',
        ),
      ),
    ).flat(),
    at(
      width / 2 + 10,
      height / 2 + 20,
      layers(
        glossy(
          layers(
            path('M-96 -92V-50M-92 -74H64M-92 -54C-70 -54 -54 -62 -46 -72', {
              stroke: '#3a3f50',
              strokeWidth: 7,
            }),
            path('M64 -74C76 -74 76 -88 64 -86', { stroke: '#3a3f50', strokeWidth: 5 }),
            path('M0 -72V-56', { stroke: '#3a3f50', strokeWidth: 4 }),
          ),
          { outline: 1.6, box: [-110, -100, 200, 60] },
        ),
        glossy(sign === 'barber' ? at(0, 6, barberPole()) : at(-56, -56, flatThing(sign, 112))),
      ),
    ),
  );
