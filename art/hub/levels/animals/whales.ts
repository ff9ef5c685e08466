// The great swimmers.
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { deepWater } from './fishes.ts';
import { eye, moulded, part, snoring } from './specimen.ts';

/** Half asleep, half awake: that is how whales sleep. */
const shut = (x: number, y: number) => eye(x, y, 5.6, '#3b78c9', { shut: 'asleep' });
const fluke = 'M84 46C84 34 92 26 104 24C102 34 104 40 98 46C104 50 106 56 106 64C94 62 86 58 84 50Z';

const whales = {
  spermWhale: () => {
    const body =
      'M-14 36C-14 26 -6 22 6 22H40C60 22 76 32 92 44L90 52C76 62 60 70 36 70H12C10 70 8 68 8 64H-4C-12 62 -14 50 -14 36Z';
    return layers(
      moulded(path(fluke, '#5d6f86'), path(body, downward('#7d90a8', '#4f6078'))),
      path('M-2 64Q14 62 26 56', { stroke: '#2f3c50', strokeWidth: 2 }),
      part(path('M34 60C36 72 46 80 54 78C54 68 48 60 42 58Z', '#5d6f86')),
      shut(30, 48),
    );
  },
  narwhal: () => {
    const body = 'M4 50C6 34 28 28 46 32C66 34 80 40 92 46L90 52C76 62 58 70 38 68C18 68 4 62 4 50Z';
    return layers(
      moulded(
        path('M6 48L-42 28L6 52Z', { fill: '#fff3da', stroke: '#fff3da', strokeWidth: 2 }),
        path(fluke, '#8b9bb0'),
        path(body, downward('#a5b5c8', '#e6edf4')),
      ),
      clipped(
        path(body, '#000'),
        layers(
          [
            [30, 36],
            [42, 40],
            [54, 38],
            [66, 44],
            [36, 46],
            [50, 47],
            [74, 48],
            [22, 40],
          ].map(([x, y]) => ellipse(x!, y!, 3.2, 2, '#66778e')),
        ),
      ),
      part(path('M30 62C32 72 42 76 48 74C48 66 42 60 36 60Z', '#8b9bb0')),
      path('M5 55Q12 57 17 54', { stroke: '#4a5a70', strokeWidth: 1.8 }),
      shut(19, 45),
    );
  },
  beluga: () => {
    const body =
      'M2 50C0 44 4 42 8 42C10 30 24 26 38 30C60 32 78 40 92 46L90 52C76 62 58 70 38 68C18 68 4 62 2 50Z';
    return layers(
      moulded(path(fluke, '#dfe7f0'), path(body, downward('#ffffff', '#cfdbe8'))),
      part(path('M30 62C32 74 42 78 48 74C48 66 42 60 36 60Z', '#e6edf4')),
      path('M3 52Q10 57 17 52', { stroke: '#6b7a90', strokeWidth: 2 }),
      shut(21, 43),
    );
  },
  orca: () => {
    const body = 'M-6 52C-4 40 16 28 40 30C62 32 78 40 92 46L90 52C76 62 58 70 36 70C12 70 -6 64 -6 52Z';
    return layers(
      moulded(
        path(fluke, '#333a52'),
        path('M38 34C42 22 46 12 56 4C56 16 58 26 64 36Z', '#333a52'),
        path(body, downward('#444c68', '#232940')),
      ),
      clipped(
        path(body, '#000'),
        layers(
          path('M-8 56C10 62 26 58 44 62C56 64 62 58 72 54C70 64 56 76 36 76H-8Z', '#f4f7fb'),
          ellipse(21, 44, 7.5, 4, '#f4f7fb', -14),
          path('M50 32Q60 40 72 42Q64 34 58 32Z', '#8b95ac'),
        ),
      ),
      part(path('M26 60C28 74 40 80 48 76C48 66 42 60 34 58Z', '#333a52')),
      shut(10, 49),
    );
  },
};

export const whaleAsleep: Draw<[name: keyof typeof whales]> = (width, height, name) =>
  layers(
    deepWater(width, height, '#4fb0ea', '#1440a0'),
    at(66, 10, whales[name](), { scale: 1.36 }),
    snoring(width * 0.14, height * 0.06),
  );
