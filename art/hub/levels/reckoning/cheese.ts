// A slice of cheese of a given number of sides.
import { circle, clipped, downward, layers, path } from '../../../kit/svg.ts';
import { regular } from './figures.ts';
import { toy } from './stage.ts';

const holes = [
  [-26, -14, 11],
  [18, -26, 7],
  [24, 16, 13],
  [-12, 26, 8],
  [-2, -2, 5],
  [-44, 18, 6],
  [2, 50, 8],
] as const;

export function cheeseSlice(sides: number): string {
  const outline = regular(sides, sides === 3 ? 84 : 72);
  return toy(
    layers(
      path(outline, downward('#ffe06a', '#ffc52e')),
      clipped(
        path(outline, '#000'),
        layers(
          holes.map(
            ([x, y, size]) => circle(x, y, size, '#e59a16') + circle(x + 1, y + 2, size * 0.86, '#f5b32a'),
          ),
        ),
      ),
    ),
  );
}
