// Cubes seen from a corner. A cube's nearest upper corner lies on the origin.
import type { Point } from '../../../kit/svg.ts';

const [across, down] = [Math.cos(Math.PI / 6), 0.5];

/** A drawing in a square of `size` laid on a side of the cube. */
export function onCube(side: 'top' | 'left' | 'right', size: number, drawing: string): string {
  const matrix = {
    top: [across, down, -across, down, 0, -size],
    left: [across, down, 0, 1, -across * size, -down * size],
    right: [across, -down, 0, 1, 0, 0],
  }[side];
  return `<g transform="matrix(${matrix.map((value) => +value.toFixed(3)).join(' ')})">${drawing}</g>`;
}

/** Where a cube stands that is so many cubes to the right, to the left and up. */
export const standing = (right: number, left: number, up: number, size: number): Point => [
  (right - left) * across * size,
  (right + left) * down * size - up * size,
];
