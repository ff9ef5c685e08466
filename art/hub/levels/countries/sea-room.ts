// Finds the place on a map where the shores leave the most room: an animal that swims there hides no land.
import type { Point } from '../../../kit/svg.ts';

type Shores = readonly (readonly Point[])[];

/** Returns the place at sea that is farthest from all shores and from the points `keepOff`, and how far. */
export function roomAtSea(
  width: number,
  height: number,
  outline: string,
  keepOff: readonly Point[] = [],
): { place: Point; room: number } {
  const shores = shoresOf(outline);
  const obstacles = [...shores.flat(), ...keepOff];
  const roomAt = ([x, y]: Point) => Math.min(...obstacles.map(([ox, oy]) => Math.hypot(ox - x, oy - y)));
  const places = [0.13, 0.25, 0.38, 0.5, 0.62, 0.75, 0.87].flatMap((x) =>
    [0.2, 0.35, 0.5, 0.65, 0.8].map((y): Point => [width * x, height * y]),
  );
  return places
    .filter((place) => !isLand(place, shores))
    .map((place) => ({ place, room: roomAt(place) }))
    .reduce((best, one) => (one.room > best.room ? one : best), { place: [0, 0], room: 0 });
}

/** The corners of each island and mainland, from path data. */
const shoresOf = (outline: string): Shores =>
  outline
    .split('M')
    .slice(1)
    .map((shore) => shore.replace('Z', '').split('L').map(cornerOf));

function cornerOf(pair: string): Point {
  const [x = 0, y = 0] = pair.split(' ').map(Number);
  return [x, y];
}

/** Whether a point lies on land: a line from there to the right then crosses an odd number of shores. */
function isLand([x, y]: Point, shores: Shores): boolean {
  const crossed = shores.flatMap((shore) =>
    shore.filter(([x1, y1], i) => {
      const [x2, y2] = shore[(i + 1) % shore.length]!;
      return y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
    }),
  );
  return crossed.length % 2 === 1;
}
