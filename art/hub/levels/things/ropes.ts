// One and the same tangle of rope; only what lies on top at its three crossings differs.
import { layers, type Point, path, polyline } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const STEPS = 240;

/** A clover of three leaves, opened at the lowest one. */
function tangle(): Point[] {
  const loops = Array.from({ length: STEPS + 1 }, (_, i): Point => {
    const t = -Math.PI + 0.62 + ((2 * Math.PI - 1.24) * i) / STEPS;
    return [30 * (Math.sin(t) + 2 * Math.sin(2 * t)), -23 * (Math.cos(t) - 2 * Math.cos(2 * t)) - 12];
  });
  // The ends leave in a soft bend, not in a kink.
  const end = (side: number): Point[] => {
    const [x, y] = loops[0]!;
    return Array.from({ length: 12 }, (_, i): Point => {
      const t = (i + 1) / 12;
      const at = (from: number, by: number, to: number) =>
        (1 - t) ** 2 * from + 2 * t * (1 - t) * by + t * t * to;
      return [side * at(Math.abs(x), Math.abs(x) - 3, 112), at(y, y + 26, 74)];
    });
  };
  return [...end(1).reverse(), ...loops, ...end(-1)];
}

/** Where the line meets itself, as pairs of places along it. */
function crossings(points: readonly Point[]): [first: number, second: number][] {
  const side = (a: Point, b: Point, c: Point) =>
    (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
  const found: [number, number][] = [];
  for (let i = 0; i + 1 < points.length; i++)
    for (let j = i + 2; j + 1 < points.length; j++) {
      const [a, b, c, d] = [points[i]!, points[i + 1]!, points[j]!, points[j + 1]!];
      if (side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0) found.push([i, j]);
    }
  return found;
}

const rope = (points: readonly Point[]): string => {
  const line = polyline(points);
  return layers(
    path(line, { stroke: '#3b2148', strokeWidth: 18, strokeLinecap: 'butt' }),
    path(line, { stroke: '#e8b45c', strokeWidth: 13 }),
    path(line, { stroke: '#b8782c', strokeWidth: 13, strokeDasharray: '2.5 7', strokeLinecap: 'butt' }),
    path(line, { stroke: '#ffe3a0', strokeWidth: 3, strokeOpacity: 0.8 }),
  );
};

/** For each crossing in the rope's order: does its first pass lie on top? Only taking turns makes a knot. */
export function tangled(onTop: readonly [boolean, boolean, boolean]): string {
  const points = tangle();
  return glossy(
    layers(
      rope(points),
      crossings(points).map(([first, second], i) => {
        const place = onTop[i] ? first : second;
        return rope(points.slice(Math.max(0, place - 8), place + 10));
      }),
    ),
    { outline: 0, light: 0.2, shade: 0.2 },
  );
}
