// Fifteen rocks, from the largest to the smallest. They tumble, so their light comes from all sides. The
// crystal that each one hides shines through its cracks, which grow from frame to frame.
import { mix, tone } from '../kit/colour.ts';
import { finished } from '../kit/finish.ts';
import { type Chance, chance } from '../kit/random.ts';
import { partway } from '../kit/shapes.ts';
import { clipped, d, ellipse, layers, outward, type Point, path, polygon, veiled } from '../kit/svg.ts';
import { CRYSTAL } from './crystal.ts';

export interface Rock {
  width: number;
  height: number;
  /** Number of frames: the first shows the rock whole, each later one more cracked. */
  frames: number;
  colour: string;
}

/** In the order of their keys, `asteroid1` to `asteroid15`. */
export const rocks: readonly Rock[] = [
  { width: 119, height: 98, frames: 6, colour: '#a08db4' },
  { width: 104, height: 86, frames: 4, colour: '#a97f6c' },
  { width: 98, height: 72, frames: 4, colour: '#8f9fca' },
  { width: 70, height: 58, frames: 4, colour: '#b2705c' },
  { width: 89, height: 37, frames: 4, colour: '#ab9d86' },
  { width: 63, height: 48, frames: 3, colour: '#b09ac2' },
  { width: 56, height: 49, frames: 3, colour: '#ad8468' },
  { width: 56, height: 49, frames: 3, colour: '#9dafd0' },
  { width: 49, height: 45, frames: 3, colour: '#b87a62' },
  { width: 50, height: 45, frames: 3, colour: '#a79a86' },
  { width: 47, height: 28, frames: 3, colour: '#ac9cc8' },
  { width: 33, height: 36, frames: 3, colour: '#b58b70' },
  { width: 36, height: 32, frames: 3, colour: '#a4b4d4' },
  { width: 22, height: 20, frames: 2, colour: '#bf8468' },
  { width: 12, height: 19, frames: 2, colour: '#b3a48e' },
];

/** Finds a point of the rock by its angle and by its distance from the middle, where 1 is the edge. */
type InBody = (angle: number, reach: number) => Point;

/** A rock that fills its picture; `damage` runs from 0, whole, to 1, about to burst. */
export function rock(width: number, height: number, seed: number, colour: string, damage: number): string {
  const size = Math.sqrt(width * height);
  const outline = Math.max(1.1, size * 0.022);
  const [rx, ry] = [width / 2 - outline * 1.15, height / 2 - outline * 1.15];
  const inBody: InBody = (angle, reach) => [
    width / 2 + rx * reach * Math.cos(angle),
    height / 2 + ry * reach * Math.sin(angle),
  ];
  const whole = stone(inBody, size, seed, colour);
  return finished(damage > 0 ? broken(whole, inBody, [width, height], seed, damage) : whole.drawing, {
    size: size * 1.5,
    box: [0, 0, width, height],
    outline,
    light: 0.35,
    shade: 0.36,
    shadow: false,
  });
}

interface Stone {
  outline: string;
  drawing: string;
}

/** A plateau with craters, and flat sides that fall away from it. */
function stone(inBody: InBody, size: number, seed: number, colour: string): Stone {
  const random = chance(seed * 37);
  const corners = size > 60 ? 12 : size > 30 ? 9 : 7;
  const angles = Array.from(
    { length: corners },
    (_, i) => ((i + random.between(-0.22, 0.22)) / corners) * 2 * Math.PI,
  );
  const rim = angles.map((angle, i) => inBody(angle, i % 3 === 0 ? 1.03 : random.between(0.88, 1.03)));
  const brow = angles.map((angle) => inBody(angle + random.between(-0.1, 0.1), random.between(0.52, 0.68)));
  const sides = rim.map((corner, i) => {
    const next = (i + 1) % corners;
    const fill = tone(colour, random.between(-0.15, 0.03), 1.1, -6);
    return path(polygon([corner, rim[next]!, brow[next]!, brow[i]!]), {
      fill,
      stroke: fill,
      strokeWidth: 0.5,
    });
  });
  const plateau = path(polygon(brow), {
    fill: outward({ radius: 0.7 }, tone(colour, 0.13, 0.9, 10), tone(colour, 0.02)),
    stroke: tone(colour, 0.2, 0.8, 10),
    strokeWidth: size * 0.014,
    strokeOpacity: 0.7,
  });
  const outline = bevelled(rim);
  const surface = layers(sides, plateau, craters(random, inBody, size, colour));
  return { outline, drawing: clipped(path(outline, '#000'), surface) };
}

function broken(
  { outline, drawing }: Stone,
  inBody: InBody,
  [width, height]: Point,
  seed: number,
  damage: number,
): string {
  const size = Math.sqrt(width * height);
  const cracks = cracksOf(seed, inBody, size, damage);
  const lines = [...cracks.map(({ dark }) => dark), ...cracks.map(({ light }) => light)];
  const cracked = drawing + clipped(path(outline, '#000'), layers(lines));
  const ends = cracks.map(({ end }) => end);
  return damage > 0.45 ? chipped(cracked, ends, width, height, size * 0.11 * damage) : cracked;
}

/** A polygon with slightly rounded corners, so that it looks like broken stone. */
function bevelled(corners: Point[]): string {
  const sides = corners.map((corner, i) => {
    const before = corners[(i + corners.length - 1) % corners.length]!;
    const after = corners[(i + 1) % corners.length]!;
    const [from, to] = [partway(corner, before, 0.3), partway(corner, after, 0.3)];
    return d`${i ? 'L' : 'M'}${from[0]} ${from[1]}Q${corner[0]} ${corner[1]} ${to[0]} ${to[1]}`;
  });
  return `${sides.join('')}Z`;
}

function craters(random: Chance, inBody: InBody, size: number, colour: string): string {
  const count = size > 60 ? 6 : size > 30 ? 4 : size > 18 ? 2 : 0;
  const turn = random() * 6;
  const pits = Array.from({ length: count }, (_, i) => {
    const [x, y] = inBody(turn + i * 2.4, [0.1, 0.5, 0.62, 0.42, 0.7, 0.66][i]!);
    const radius = size * [0.12, 0.085, 0.06, 0.05, 0.045, 0.04][i]! * random.between(0.85, 1.15);
    return layers(
      ellipse(x, y, radius * 1.22, radius * 1.1, tone(colour, 0.15, 0.9, 8)),
      ellipse(x, y, radius, radius * 0.88, tone(colour, -0.2, 1.1, -12)),
      ellipse(x, y + radius * 0.14, radius * 0.72, radius * 0.58, tone(colour, -0.13, 1.1, -8)),
    );
  });
  return layers(pits);
}

interface Crack {
  dark: string;
  light: string;
  /** Where the crack reaches the edge of the rock. */
  end: Point;
}

/** Cracks that run from one point to the edge and fork: each stage has more of them, and wider ones. */
function cracksOf(seed: number, inBody: InBody, size: number, damage: number): Crack[] {
  const random = chance(seed * 91 + 5);
  const all = size > 60 ? 7 : size > 30 ? 5 : 4;
  const start = random() * 6;
  const heart = inBody(start, 0.16);
  const width = size * (0.016 + 0.042 * damage);
  const run = (from: Point, to: Point, steps: number) => {
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    return Array.from({ length: steps + 1 }, (_, step): Point => {
      const [x, y] = partway(from, to, step / steps);
      const aside = step === 0 || step === steps ? 0 : random.between(-0.17, 0.17);
      return [x - dy * aside, y + dx * aside];
    });
  };
  const cracks = Array.from({ length: all }, (_, i) => {
    // The first cracks lie far apart.
    const angle = start + (((i * 3) % all) + random.between(-0.25, 0.25)) * ((2 * Math.PI) / all);
    const trunk = run(heart, inBody(angle, 1.06), size > 30 ? 6 : 4);
    const fork = trunk[Math.ceil(trunk.length / 2)]!;
    return { trunk, branch: run(fork, inBody(angle + random.pick([-0.42, 0.42]), 0.94), 3) };
  });
  return cracks.slice(0, Math.max(2, Math.ceil(all * damage))).map(({ trunk, branch }) => {
    const line = (share: number) =>
      taper(trunk, width * share) + (size > 30 ? taper(branch, width * share * 0.6) : '');
    return {
      dark: path(line(2), '#2a1440'),
      light: layers(
        path(line(1), mix(CRYSTAL.deep, CRYSTAL.bright, damage)),
        damage > 0.4 && path(line(0.45), '#f2ffff'),
      ),
      end: trunk.at(-1)!,
    };
  });
}

/** A line that is `width` wide where it begins, and gets thinner towards its end. */
function taper(points: Point[], width: number): string {
  const side = (sign: 1 | -1) =>
    points.map((point, i): Point => {
      const [before, after] = [points[Math.max(0, i - 1)]!, points[Math.min(points.length - 1, i + 1)]!];
      const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
      const half = (sign * width * (1 - (0.75 * i) / (points.length - 1))) / 2;
      return [
        point[0] - ((after[1] - before[1]) / length) * half,
        point[1] + ((after[0] - before[0]) / length) * half,
      ];
    });
  return polygon([...side(1), ...side(-1).toReversed()]);
}

/** Breaks splinters out of the edge where the cracks reach it. */
function chipped(drawing: string, places: Point[], width: number, height: number, radius: number): string {
  const bites = places.map(([x, y]) =>
    polygon(
      [0, 1, 2, 3, 4].map(
        (i): Point => [x + radius * Math.cos(i * 1.26 + x), y + radius * Math.sin(i * 1.26 + x)],
      ),
    ),
  );
  const veil = layers(path(`M0 0H${width}V${height}H0Z`, '#fff'), path(bites.join(''), '#000'));
  return veiled(veil, [0, 0, width, height], drawing);
}
