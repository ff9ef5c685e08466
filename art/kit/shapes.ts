// Outlines that many drawings share, as path data, and the points that they run through.
import { type Box, d, type Point, polygon } from './svg.ts';

/** A star about (x, y), its first point upwards. */
export function starPath(
  x: number,
  y: number,
  radius: number,
  { inner = radius / 2, points = 5 } = {},
): string {
  const corners = Array.from({ length: points * 2 }, (_, i): Point => {
    const angle = (i / points - 0.5) * Math.PI;
    const reach = i % 2 ? inner : radius;
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
  });
  return polygon(corners);
}

/** A soft line through all the points, closed into a shape unless `open`. */
export function softPath(points: readonly Point[], { open = false } = {}): string {
  const count = points.length;
  const point = (i: number) => points[open ? Math.min(count - 1, Math.max(0, i)) : (i + count) % count]!;
  const curves = points.slice(open ? 1 : 0).map((_, i) => {
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    const leave = d`${from[0] + (to[0] - before[0]) / 6} ${from[1] + (to[1] - before[1]) / 6}`;
    const arrive = d`${to[0] - (after[0] - from[0]) / 6} ${to[1] - (after[1] - from[1]) / 6}`;
    return d`C${leave} ${arrive} ${to[0]} ${to[1]}`;
  });
  return d`M${point(0)[0]} ${point(0)[1]}${curves.join('')}${open ? '' : 'Z'}`;
}

/** A four-pointed glint about (x, y). */
export function glintPath(x: number, y: number, radius: number): string {
  const near = radius * 0.12;
  return [
    d`M${x} ${y - radius}Q${x + near} ${y - near} ${x + radius} ${y}`,
    d`Q${x + near} ${y + near} ${x} ${y + radius}Q${x - near} ${y + near} ${x - radius} ${y}`,
    d`Q${x - near} ${y - near} ${x} ${y - radius}Z`,
  ].join('');
}

/** Rays of light from (x, y): wedges that each take `width` radians. */
export function raysPath(
  x: number,
  y: number,
  radius: number,
  { count = 12, width = 0.26, turn = 0 } = {},
): string {
  return Array.from({ length: count }, (_, i) => {
    const middle = (i / count) * 2 * Math.PI + turn;
    const edge = (angle: number): Point => [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
    return polygon([[x, y], edge(middle - width / 2), edge(middle + width / 2)]);
  }).join('');
}

/** A limb: two circles and the skin stretched over both. */
export function limbPath(from: Point, root: number, to: Point, end: number): string {
  const [one, other] = limbEdges(from, root, to, end);
  return [
    d`M${other(0)}A${root} ${root} 0 1 1 ${one(0)}`,
    d`L${one(1)}A${end} ${end} 0 0 1 ${other(1)}Z`,
  ].join('');
}

type Edge = (share: number) => string;

/** The two edges of that skin; each tells its point at a share of the way. */
export function limbEdges([x, y]: Point, root: number, to: Point, end: number): [Edge, Edge] {
  const [dx, dy] = [to[0] - x, to[1] - y];
  const direction = Math.atan2(dy, dx);
  const spread = Math.acos(Math.max(-1, Math.min(1, (root - end) / (Math.hypot(dx, dy) || 1))));
  const edge =
    (angle: number): Edge =>
    (share) => {
      const radius = root + (end - root) * share;
      return d`${x + dx * share + radius * Math.cos(angle)} ${y + dy * share + radius * Math.sin(angle)}`;
    };
  return [edge(direction - spread), edge(direction + spread)];
}

/** A point on the straight way between two others. */
export function partway(from: Point, to: Point, share: number): Point {
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}

/** The box that holds the points, with so much room on every side. */
export function areaRound(points: readonly Point[], margin: number): Box {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs) - margin, Math.min(...ys) - margin];
  return [left, top, Math.max(...xs) + margin - left, Math.max(...ys) + margin - top];
}
