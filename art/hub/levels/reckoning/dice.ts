// Dice: one looked at from above, or two on the table.
import { at, circle, downward, layers, type Point, rect } from '../../../kit/svg.ts';
import { onCube } from './isometric.ts';
import { toy } from './stage.ts';

const [near, far] = [0.25, 0.75];
const corners: Point[] = [
  [near, near],
  [far, far],
  [far, near],
  [near, far],
  [near, 0.5],
  [far, 0.5],
];

export function pips(count: number, size: number, colour = '#3b2f55'): string {
  const places = [...corners.slice(0, count - (count % 2)), ...(count % 2 ? [[0.5, 0.5] as const] : [])];
  return places.map(([x, y]) => circle(x * size, y * size, size * 0.105, colour)).join('');
}

export function dieFromAbove(count: number): string {
  return toy(
    layers(
      rect([-60, -60, 120, 120], 24, downward('#fff', '#f0e6ea')),
      at(-60, -60, pips(count, 120, count === 1 ? '#ff5247' : undefined)),
    ),
  );
}

/** The sides that a die with this number on top may show to the left and to the right. */
const besides: Record<number, [number, number]> = {
  1: [2, 3],
  2: [3, 1],
  3: [1, 2],
  4: [2, 1],
  5: [1, 3],
  6: [3, 2],
};

export function twoDice(tops: readonly [number, number]): string {
  const size = 54;
  const die = (top: number) => {
    const [left, right] = besides[top]!;
    const face = (colour: string, count: number) => rect([0, 0, size, size], 7, colour) + pips(count, size);
    const inside = (colour: string) => rect([0, 0, size, size], 0, colour);
    return layers(
      onCube('top', size, inside('#f3ecf4')) +
        onCube('left', size, inside('#d9cfe2')) +
        onCube('right', size, inside('#b9adc9')),
      onCube('top', size, face('#fff', top)),
      onCube('left', size, face('#e6deee', left)),
      onCube('right', size, face('#c6bbd6', right)),
    );
  };
  return layers(at(-54, -6, toy(die(tops[0]))), at(54, 4, toy(die(tops[1]))));
}
