// The package knows the turtle that walks. This one swims: flippers, a flat shell, a beak.
import { at, circle, clipped, downward, layers, path } from '../../../kit/svg.ts';
import { eye, moulded, part } from './specimen.ts';

const SHELL = 'M26 48C27 30 44 20 60 22C78 24 91 38 98 55C86 63 66 66 48 64C34 62 26 58 26 48Z';
const skin = () => downward('#b6da66', '#86b345');
const FAR = '#7ba03f';

const flipper = (outline: string, spots: readonly (readonly [x: number, y: number])[]) =>
  part(
    path(outline, skin()),
    clipped(path(outline, '#000'), layers(spots.map(([x, y]) => circle(x, y, 2.6, FAR)))),
  );

const drawing = () =>
  layers(
    moulded(
      path('M46 26C40 14 44 2 58 -8C62 -9 63 -5 61 -1C56 8 58 18 62 26Z', FAR),
      path('M86 52C94 46 104 44 112 48C112 54 104 60 94 60Z', FAR),
      path('M34 42C28 33 18 29 9 31C1 33 -4 40 -3 46L-5 51C-2 57 8 59 18 58C26 58 32 58 36 55Z', skin()),
      path('M28 52C40 64 74 68 96 56C88 70 66 75 48 72C36 70 29 62 28 52Z', '#f2e6a9'),
    ),
    part(path(SHELL, downward('#a8793f', '#6f4a28'))),
    clipped(
      path(SHELL, '#000'),
      path(
        'M26 46L40 40L52 44L66 40L80 46L98 54M40 40L44 20M52 44L48 66M66 40L66 20M80 46L72 66M80 46L86 32',
        {
          stroke: '#e0b56a',
          strokeWidth: 2.4,
        },
      ),
    ),
    flipper('M36 56C44 52 54 58 54 66C53 82 42 96 26 104C20 106 19 101 23 96C31 86 31 70 33 61Z', [
      [44, 66],
      [41, 78],
      [34, 90],
    ]),
    flipper('M78 60C88 58 98 66 102 76C103 81 98 82 92 79C84 76 76 70 75 65Z', [
      [84, 67],
      [93, 74],
    ]),
    eye(9, 42, 4.6),
    path('M-4 50Q4 53 11 50', { stroke: '#4d6a26', strokeWidth: 2 }),
  );

export const seaTurtle = (size: number): string => at(0, 0, drawing(), { scale: size / 100 });
