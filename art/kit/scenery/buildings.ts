// What people have put into the country. Each stands at (x, y), the middle of its foot, unless told otherwise.
import { lit } from '../colour.ts';
import { chance } from '../random.ts';
import { partway } from '../shapes.ts';
import {
  across,
  at,
  circle,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polygon,
  polyline,
  rect,
} from '../svg.ts';

/** A pole with a small flag that flies to the right, or to the left where `length` is negative. */
export function pennant(x: number, y: number, height: number, colour: string, length = height * 0.5): string {
  const [top, half] = [y - height, height * 0.15];
  const cloth = d`M${x} ${top}Q${x + length * 0.4} ${top - half * 0.5} ${x + length} ${top + half}Q${x + length * 0.4} ${top + half * 1.3} ${x} ${top + half * 2}Z`;
  return layers(
    path(cloth, across(lit(colour, 0.05), lit(colour, -0.07), colour)),
    rect([x - height * 0.02, top - 2, Math.max(1.6, height * 0.04), height + 2], 1, '#8a5a34'),
    circle(x, top - 2, Math.max(1.6, height * 0.035), '#ffc61f'),
  );
}

/** A wooden walk from the land to the water in front of it, on posts. */
export function jetty(from: Point, to: Point, width: number, wood = '#c98d55', seed = 1): string {
  const random = chance(seed);
  const count = Math.max(5, Math.round((to[1] - from[1]) / 8));
  const edge = (share: number, side: -1 | 1): Point => {
    const half = (width / 2) * (0.72 + 0.28 * share);
    const [x, y] = partway(from, to, share);
    return [x + side * half, y];
  };
  const thick = width * 0.1;
  const boards = Array.from({ length: count }, (_, i) => {
    const [near, far] = [(i + 0.9) / count, i / count];
    const overhang = random.between(0, width * 0.035);
    const [a, b, c, e] = [edge(far, -1), edge(far, 1), edge(near, 1), edge(near, -1)];
    const board = polygon([
      [a[0] - overhang, a[1]],
      [b[0] + overhang, b[1]],
      [c[0] + overhang, c[1]],
      [e[0] - overhang, e[1]],
    ]);
    return path(board, across(lit(wood, 0.08), lit(wood, random.between(-0.03, 0.03)), lit(wood, -0.07)));
  });
  const posts = [0.35, 0.68, 1].flatMap((share) =>
    ([-1, 1] as const).map((side) => {
      const [px, py] = edge(share, side);
      const w = width * 0.11 * (0.7 + 0.3 * share);
      const foot = py + width * 0.42;
      return layers(
        ellipse(px, foot, w * 1.7, w * 0.6, { fill: '#fff', fillOpacity: 0.55 }),
        rect([px - w / 2, py - w * 1.1, w, foot - py + w * 1.1], w * 0.2, across(wood, lit(wood, -0.2))),
        ellipse(px, py - w * 1.1, w / 2, w * 0.2, lit(wood, 0.11)),
      );
    }),
  );
  const [left, right] = [edge(1, -1), edge(1, 1)];
  const floor = polygon([edge(0, -1), edge(0, 1), right, left]);
  const front = rect([left[0], left[1], right[0] - left[0], thick], 1, lit(wood, -0.16));
  return layers(posts, path(floor, lit(wood, -0.24)), front, boards);
}

/** A round hut under a deep thatched roof. */
export function hut(x: number, y: number, width: number, wall = '#ff9a5c', roof = '#d9a860'): string {
  const w = width / 2;
  const eaves = y - width * 0.34;
  const top = y - width * 0.92;
  const bundles = 12;
  const hem = Array.from({ length: bundles }, (_, i) => {
    const step = (2 * w) / bundles;
    const sag = Math.sin(((i + 0.5) / bundles) * Math.PI) * width * 0.045;
    return d`L${x + w - i * step - step * 0.5} ${eaves + sag + width * 0.075}L${x + w - (i + 1) * step} ${eaves + sag}`;
  });
  const thatch = d`M${x} ${top}Q${x + w * 0.34} ${top + width * 0.2} ${x + w} ${eaves}${hem.join('')}Q${x - w * 0.34} ${top + width * 0.2} ${x} ${top}Z`;
  const straws = Array.from({ length: 7 }, (_, i) => {
    const side = (i - 3) / 3.4;
    return d`M${x + side * w * 0.16} ${top + width * 0.13}Q${x + side * w * 0.4} ${top + width * 0.34} ${x + side * w * 0.84} ${eaves - width * 0.01}`;
  });
  const body = d`M${x - w * 0.74} ${eaves}V${y - width * 0.03}Q${x} ${y + width * 0.05} ${x + w * 0.74} ${y - width * 0.03}V${eaves}Z`;
  const door = d`M${x - w * 0.2} ${y + width * 0.008}V${y - width * 0.2}A${w * 0.2} ${w * 0.2} 0 0 1 ${x + w * 0.2} ${y - width * 0.2}V${y + width * 0.008}Z`;
  return layers(
    path(body, across(lit(wall, 0.06), wall, lit(wall, -0.14))),
    path(door, downward('#4a2a2a', '#7a4630')),
    path(d`M${x - w * 0.74} ${eaves}H${x + w * 0.74}V${eaves + width * 0.1}H${x - w * 0.74}Z`, {
      fill: '#5a2a3a',
      fillOpacity: 0.28,
    }),
    path(thatch, across(lit(roof, 0.08), roof, lit(roof, -0.15))),
    path(straws.join(''), { stroke: lit(roof, -0.14), strokeOpacity: 0.6, strokeWidth: width * 0.014 }),
    ellipse(x, top + width * 0.02, w * 0.1, width * 0.05, lit(roof, -0.1)),
  );
}

/** A round tower; `taper` tells how much narrower it is at the top. */
export function tower(
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  { taper = 0, bands = [] as readonly [from: number, to: number, colour: string][] } = {},
): string {
  const half = (up: number) => (width / 2) * (1 - taper * up);
  const round = (up: number) => half(up) * 0.18;
  const part = (from: number, to: number, fill: string) => {
    const [low, high] = [y - height * from, y - height * to];
    const outline = d`M${x - half(to)} ${high}Q${x} ${high + 2 * round(to)} ${x + half(to)} ${high}L${x + half(from)} ${low}Q${x} ${low + 2 * round(from)} ${x - half(from)} ${low}Z`;
    return path(outline, across(lit(fill, -0.03), [0.28, lit(fill, 0.06)], [0.6, fill], lit(fill, -0.16)));
  };
  return layers(
    part(0, 1, colour),
    bands.map(([from, to, fill]) => part(from, to, fill)),
  );
}

/** A pointed roof for a round tower; (x, y) is the middle of its eaves. */
export function spire(x: number, y: number, width: number, height: number, colour: string): string {
  const half = width / 2;
  const cone = d`M${x} ${y - height}Q${x + half * 0.36} ${y - height * 0.4} ${x + half} ${y}Q${x} ${y + half * 0.42} ${x - half} ${y}Q${x - half * 0.36} ${y - height * 0.4} ${x} ${y - height}Z`;
  const rows = [0.3, 0.55, 0.8].map((down) => {
    const reach = half * down ** 1.25;
    const level = y - height * (1 - down);
    return d`M${x - reach} ${level}Q${x} ${level + reach * 0.4} ${x + reach} ${level}`;
  });
  return layers(
    path(cone, across(lit(colour, 0.02), [0.32, lit(colour, 0.1)], [0.6, colour], lit(colour, -0.16))),
    path(rows.join(''), { stroke: lit(colour, -0.16), strokeOpacity: 0.45, strokeWidth: width * 0.02 }),
  );
}

/** A window with a round top; (x, y) is the middle of its sill. */
export function archedWindow(x: number, y: number, width: number, glass = '#4a3a6a', height = 1.6): string {
  const half = width / 2;
  const rise = width * height - half;
  const opening = (grow: number) =>
    d`M${x - half - grow} ${y + grow}V${y - rise}A${half + grow} ${half + grow} 0 0 1 ${x + half + grow} ${y - rise}V${y + grow}Z`;
  return layers(
    path(opening(width * 0.14), { fill: '#fff8e6', fillOpacity: 0.75 }),
    path(opening(0), downward(glass, lit(glass, 0.12))),
  );
}

/** The red barn of a farm, seen from its gable. */
export function barn(x: number, y: number, width: number, colour = '#e8503f'): string {
  const point = (across: number, up: number): Point => [x + width * across, y - width * up];
  const gable = [point(-0.42, 0), point(-0.42, 0.53), point(-0.31, 0.74), point(0, 0.9)];
  const mirror = ([px, py]: Point): Point => [2 * x - px, py];
  const wall = polygon([...gable, ...gable.slice(0, 3).toReversed().map(mirror)]);
  const boards = Array.from({ length: 11 }, (_, i) => {
    const side = (i - 5) / 6;
    return d`M${x + side * width * 0.42} ${y}V${y - width * (0.84 - 0.42 * side ** 2)}`;
  });
  const roof = [point(-0.5, 0.4), point(-0.32, 0.75), point(0, 0.92), point(0.32, 0.75), point(0.5, 0.4)];
  const roofLine = polyline(roof);
  const white = { stroke: '#fff6ea', strokeWidth: width * 0.028 };
  const door: Point = point(-0.17, 0.38);
  const [dw, dh] = [width * 0.34, width * 0.38];
  return layers(
    path(wall, across(lit(colour, 0.05), colour, lit(colour, -0.09))),
    path(boards.join(''), { stroke: lit(colour, -0.14), strokeOpacity: 0.5, strokeWidth: width * 0.012 }),
    rect([door[0], door[1], dw, dh], 0, { fill: lit(colour, -0.1), ...white }),
    path(
      d`M${door[0]} ${door[1]}l${dw / 2} ${dh}l${dw / 2} ${-dh}M${door[0]} ${door[1] + dh}l${dw / 2} ${-dh}l${dw / 2} ${dh}M${x} ${door[1]}v${dh}`,
      white,
    ),
    rect([x - width * 0.07, y - width * 0.64, width * 0.14, width * 0.14], 1, { fill: '#5a2a3a', ...white }),
    path(roofLine, { stroke: '#5d6b86', strokeWidth: width * 0.085 }),
    path(roofLine, { stroke: '#8494b3', strokeWidth: width * 0.045 }),
  );
}

/** A tower mill; `turn` in degrees moves its sails. */
export function windmill(x: number, y: number, height: number, { cap = '#ff7a5c', turn = 18 } = {}): string {
  const width = height * 0.4;
  const [hubX, hubY] = [x - width * 0.03, y - height * 0.74];
  const reach = height * 0.46;
  const bars = Array.from({ length: 6 }, (_, i) => d`M${reach * (0.3 + 0.13 * i)} 0v${reach * 0.22}`).join(
    '',
  );
  const sail = layers(
    rect([reach * 0.26, 0, reach * 0.74, reach * 0.23], 1, { fill: '#fffdf5', fillOpacity: 0.9 }),
    path(bars + d`M${reach * 0.26} ${reach * 0.115}H${reach}`, {
      stroke: '#c79a6a',
      strokeWidth: height * 0.008,
    }),
    path(d`M0 0H${reach}`, { stroke: '#8a5a34', strokeWidth: height * 0.02 }),
  );
  const sails = [0, 90, 180, 270].map((angle) => at(hubX, hubY, sail, { turn: angle + turn }));
  return layers(
    tower(x, y, width, height * 0.68, '#fff1d8', { taper: 0.32, bands: [[0, 0.14, '#c9a58a']] }),
    archedWindow(x, y - height * 0.4, height * 0.055),
    archedWindow(x, y - height * 0.01, height * 0.1, '#8a5234', 1.7),
    spire(x, y - height * 0.66, width * 0.84, height * 0.26, cap),
    sails,
    circle(hubX, hubY, height * 0.028, '#8a5a34'),
    circle(hubX - 1, hubY - 1, height * 0.012, '#e0a870'),
  );
}

/** A town house with a flat roof and rows of windows, some of them lit. */
export function townHouse(x: number, y: number, width: number, height: number, colour: string): string {
  const left = x - width / 2;
  const top = y - height;
  const rows = Math.max(1, Math.floor((height - 20) / (width * 0.44)));
  const windows = Array.from({ length: rows * 3 }, (_, i) => {
    const [row, column] = [Math.floor(i / 3), i % 3];
    const place = [left + width * (0.12 + column * 0.29), top + width * (0.2 + row * 0.44)] as const;
    return rect(
      [...place, width * 0.19, width * 0.26],
      width * 0.035,
      (row + column) % 3 ? '#e9f7ff' : '#ffe9a0',
    );
  });
  return layers(
    rect([left, top, width, height], width * 0.05, across(lit(colour, 0.03), colour, lit(colour, -0.04))),
    rect(
      [left - width * 0.05, top - width * 0.08, width * 1.1, width * 0.14],
      width * 0.05,
      lit(colour, -0.08),
    ),
    windows,
  );
}

/** A pyramid of large stones, its left side in the sun. */
export function pyramid(x: number, y: number, width: number, height: number, colour = '#f2c069'): string {
  const top: Point = [x, y - height];
  const corner: Point = [x + width * 0.16, y + height * 0.07];
  const left: Point = [x - width / 2, y];
  const right: Point = [x + width / 2, y - height * 0.03];
  const courses = 11;
  const lines = Array.from({ length: courses - 1 }, (_, i) => {
    const share = (i + 1) / courses;
    const [a, b, c] = [partway(top, left, share), partway(top, corner, share), partway(top, right, share)];
    const joints = Array.from({ length: i + 1 }, (_, k) => {
      const [px, py] = partway(a, b, (k + (i % 2 ? 0.5 : 0.8)) / (i + 1.4));
      return d`M${px} ${py}v${height / courses}`;
    });
    return polyline([a, b, c]) + joints.join('');
  });
  return layers(
    path(polygon([top, left, corner]), downward(lit(colour, 0.08), colour)),
    path(polygon([top, corner, right]), downward(lit(colour, -0.06), lit(colour, -0.15))),
    path(lines.join(''), { stroke: lit(colour, -0.18), strokeOpacity: 0.35, strokeWidth: 1.3 }),
  );
}
