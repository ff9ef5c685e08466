// What hung over a craftsman's door when few could read.
import { flatThing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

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
        glossy(at(-54, -58, flatThing(sign, 108)), { box: [-54, -58, 108, 108] }),
      ),
    ),
  );
