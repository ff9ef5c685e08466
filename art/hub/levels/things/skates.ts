// One boot on four kinds of blade.
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const steel = () => downward('#f4f7fb', '#93a0b6');

const blades = {
  toothed: () =>
    layers(
      path('M-58 46H54C62 40 66 34 70 34L66 40L72 42L66 47L71 51L62 54C58 60 50 62 42 62H-64Z', steel()),
      path('M-44 34V48M26 34V48', { stroke: '#93a0b6', strokeWidth: 9 }),
    ),
  long: () =>
    layers(
      path('M-84 50H96Q104 50 104 56T96 62H-84Z', steel()),
      path('M-40 34V52M34 34V52', { stroke: '#93a0b6', strokeWidth: 9 }),
    ),
  rounded: () =>
    layers(
      path('M-62 34H62L50 50H-48Z', '#3a4258'),
      path('M-66 40C-72 56 -50 62 -40 62H38C56 62 70 54 66 40L54 48H-52Z', steel()),
    ),
  double: () =>
    layers(
      path('M-54 40H52L58 48H-54Z', '#93a0b6'),
      rect([-60, 44, 118, 8], 4, steel()),
      rect([-52, 56, 118, 8], 4, steel()),
      path('M-40 36V56M34 36V58', { stroke: '#93a0b6', strokeWidth: 7 }),
    ),
};

export function skate(blade: keyof typeof blades): string {
  return glossy(
    layers(
      blades[blade](),
      path(
        'M-52 -68H-6L0 -30C8 -12 30 -8 48 0C64 8 66 24 62 36H-54C-60 10 -48 -20 -52 -68Z',
        downward('#ffffff', '#c6d2e4'),
      ),
      path('M-54 26H63V36H-54Z', '#3a4258'),
      path('M-52 -68H-6L-5 -58H-52Z', '#ff7a8f'),
      [-44, -30, -16].map((y, i) => path(`M${-18 + i * 3} ${y}l20 4`, { stroke: '#ff7a8f', strokeWidth: 4 })),
      path('M4 -8l16 -10M18 0l16 -12', { stroke: '#ff7a8f', strokeWidth: 4 }),
    ),
  );
}
