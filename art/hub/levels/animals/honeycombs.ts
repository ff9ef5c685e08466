// Honeycombs of cells in any shape, with the builder on top.
import { animal } from '../../../kit/animals/herd.ts';
import { chance } from '../../../kit/random.ts';
import { at, downward, layers, outward, type Point, path, polygon, rect } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

/** Corners of a cell about its middle, and where the cells lie. */
interface Comb {
  corners: (i: number, j: number) => Point[];
  middle: (i: number, j: number) => Point;
}

const ring = (count: number, radius: number, turn = 0): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + turn) / count) * 2 * Math.PI;
    return [radius * Math.sin(angle), -radius * Math.cos(angle)];
  });

const combs = {
  hexagon: { corners: () => ring(6, 33), middle: (i, j) => [i * 57.2 + (j % 2) * 28.6, j * 49.5] },
  square: { corners: () => ring(4, 38, 0.5), middle: (i, j) => [i * 54 + 6, j * 54 + 12] },
  triangle: {
    corners: (i, j) => ring(3, 41, (i + j) % 2 ? 1.5 : 0),
    middle: (i, j) => [i * 35.5, j * 61.5 + ((i + j) % 2 ? 10.25 : 30.75)],
  },
  circle: { corners: () => ring(30, 28.6), middle: (i, j) => [i * 57.2 + (j % 2) * 28.6, j * 49.5] },
} satisfies Record<string, Comb>;

export const honeycomb = wholeCard((shape: keyof typeof combs) => {
  const { corners, middle }: Comb = combs[shape];
  const random = chance(5);
  const cells: string[] = [];
  for (let j = 0; j < 5; j++)
    for (let i = -1; i < 9; i++) {
      const [x, y] = middle(i, j);
      const cell = polygon(corners(i, j).map(([dx, dy]) => [x + dx * 0.8, y + dy * 0.8]));
      const full = random() < 0.6;
      const inside = full ? downward('#ffc02e', '#f08a12') : downward('#a8590f', '#d07c1c');
      cells.push(path(cell, { fill: inside, stroke: '#b9660f', strokeWidth: 2.4 }));
      if (full)
        cells.push(
          path(polygon(corners(i, j).map(([dx, dy]) => [x - 2 + dx * 0.4, y - 3 + dy * 0.4])), {
            fill: '#fff3a8',
            fillOpacity: 0.5,
          }),
        );
    }
  return layers(
    rect([0, 0, 250, 176], 0, outward({ radius: 0.8 }, '#ffe07a', '#f5ac2c')),
    cells,
    at(186, 148, animal('bee', 'glad', { look: [-0.6, -0.2] }), { scale: 0.66 }),
  );
});
