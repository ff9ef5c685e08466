// A space ship and rocks.
import { colours, tone } from './colour.ts';
import { blurred, finished } from './finish.ts';
import { chance } from './random.ts';
import { partway } from './shapes.ts';
import {
  type Box,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  mirrored,
  outward,
  type Point,
  path,
  rect,
} from './svg.ts';

const shipWidth = 120;

/** A ship with its nose up, on a canvas of 120 by 150. `flame`, 0 to 1.3, is the length of its fire. */
export function ship({ wings = '#ff7a2a', hull = '#e9eefb', glass = '#35d3ff', flame = 1 } = {}): string {
  const paint = downward(tone(wings, 0.1), tone(wings, -0.1));
  const metal = downward('#8f9cc0', '#4a5578');
  const body = downward('#fff', hull, tone(hull, -0.16, 1.6));
  const fire = downward([0, '#fff'], [0.25, '#aef4ff'], [0.55, '#2fa8ff'], [1, '#2f4bff', 0]);
  const both = (half: string) => half + mirrored(shipWidth, half);
  const moulded = (part: string) =>
    finished(part, { size: 99, box: [0, 0, 120, 130], outline: 2.6, light: 0.7, shade: 0.42, shadow: false });
  const glow = ellipse(60, 122 + 12 * flame, 12, 24 * flame, { fill: '#2f7bff', fillOpacity: 0.65 });
  const wing = layers(
    rect([20, 92, 15, 24], 4, metal),
    rect([8, 52, 7, 34], 3.5, metal),
    path('M46 56L8 84Q2 89 4 97L8 106L48 98Z', paint),
  );
  const stripes = layers(
    path('M40 68L13 88L15 94L44 80Z', { fill: '#fff', fillOpacity: 0.85 }),
    path('M11 100L44 92', { stroke: tone(wings, -0.22), strokeWidth: 2 }),
  );
  return layers(
    blurred(glow, 2.2, [48, 98, 24, 60]),
    [52, 68, 28, 92].map((x) => ellipse(x, 118 + 14 * flame, 6, 18 * flame, fire)),
    moulded(both(wing)),
    both(stripes),
    moulded(
      layers(
        both(path('M44 92L32 118Q31 124 38 122L52 114Z', paint)),
        rect([45, 104, 30, 14], 5, metal),
        path('M60 6C72 20 80 52 78 84C77 98 72 108 68 110H52C48 108 43 98 42 84C40 52 48 20 60 6Z', body),
      ),
    ),
    path('M60 9C64 14 68 23 71 34H49C52 23 56 14 60 9Z', paint),
    path('M60 42C68 44 70 58 69 68C67 76 53 76 51 68C50 58 52 44 60 42Z', {
      fill: downward('#d8f8ff', [0.45, glass], tone(glass, -0.28)),
      stroke: colours.ink,
      strokeWidth: 2.4,
    }),
    path('M55 50Q59 45 62 47Q56 54 55 64Q53 58 55 50Z', { fill: '#fff', fillOpacity: 0.9 }),
    path('M48 84H72M50 92H70', { stroke: '#9aa7c8', strokeWidth: 2 }),
    circle(60, 100, 3, colours.yellow),
  );
}

/** A rock with craters about the origin. Each `seed` gives another rock. */
export function asteroid(radius: number, seed = 1, colour = '#a58a86'): string {
  const random = chance(seed);
  const corners = Array.from({ length: 9 }, (_, i): Point => {
    const [angle, reach] = [(i / 9) * 2 * Math.PI, radius * random.between(0.74, 1)];
    return [reach * Math.cos(angle), reach * Math.sin(angle)];
  });
  const middle = (one: Point, next: Point) => partway(one, next, 0.5);
  const sides = corners.map((corner, i) => {
    const [x, y] = middle(corner, corners[(i + 1) % corners.length]!);
    return d`Q${corner[0]} ${corner[1]} ${x} ${y}`;
  });
  const [startX, startY] = middle(corners.at(-1)!, corners[0]!);
  const outline = d`M${startX} ${startY}${sides.join('')}Z`;
  const craters = [0.2, 0.15, 0.1, 0.12, 0.07, 0.06, 0.08].map((size, i) => {
    const [angle, reach] = [i * 2.4 + seed, radius * [0, 0.5, 0.55, 0.48, 0.62, 0.3, 0.66][i]!];
    const [x, y, r] = [
      reach * Math.cos(angle),
      reach * Math.sin(angle),
      radius * size * random.between(0.85, 1.15),
    ];
    return layers(
      ellipse(x + r * 0.14, y + r * 0.16, r * 1.1, r * 0.95, tone(colour, 0.15)),
      ellipse(x, y, r, r * 0.84, tone(colour, -0.17, 1.1, -14)),
      ellipse(x + r * 0.16, y + r * 0.2, r * 0.72, r * 0.55, tone(colour, -0.1)),
    );
  });
  const stone = outward(
    { x: 0.33, y: 0.28, radius: 0.85 },
    tone(colour, 0.2, 0.9, 10),
    [0.55, colour],
    tone(colour, -0.22, 1.2, -20),
  );
  const box: Box = [-radius, -radius, 2 * radius, 2 * radius];
  const rock = path(outline, stone) + clipped(path(outline, '#000'), layers(craters));
  return finished(rock, {
    size: radius * 3.4,
    box,
    outline: Math.max(2, radius * 0.05),
    shade: 0.5,
    shadow: false,
  });
}
