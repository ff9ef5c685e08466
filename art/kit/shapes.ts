// Outlines that many drawings share, as path data.
import { d, type Point, polygon } from './svg.ts';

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
export function limbPath([x1, y1]: Point, radius1: number, [x2, y2]: Point, radius2: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const direction = Math.atan2(y2 - y1, x2 - x1);
  const spread = Math.acos(Math.max(-1, Math.min(1, (radius1 - radius2) / length)));
  const touch = (x: number, y: number, radius: number, side: 1 | -1) =>
    d`${x + radius * Math.cos(direction + side * spread)} ${y + radius * Math.sin(direction + side * spread)}`;
  return [
    d`M${touch(x1, y1, radius1, 1)}A${radius1} ${radius1} 0 1 1 ${touch(x1, y1, radius1, -1)}`,
    d`L${touch(x2, y2, radius2, -1)}A${radius2} ${radius2} 0 0 1 ${touch(x2, y2, radius2, 1)}Z`,
  ].join('');
}
