// Famous buildings, simplified, up to 100 high and 140 wide.
import { lit } from '../../../kit/colour.ts';
import { pyramid as stonePyramid } from '../../../kit/scenery/buildings.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, circle, clipped, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { arcade, onion, openings, tapered, wall } from './masonry.ts';
import { ready } from './package-things.ts';
import { towers } from './towers.ts';
import { toys } from './toy.ts';

/** A round of arches, its outer wall broken off on the right. */
function colosseum(): string {
  const stone = '#eec28a';
  const bays = 15;
  const at = (i: number) => ((i / bays) * 2 - 1) * 1.3; // angle round the building, from left to right
  const edge = (i: number, up: number) => d`${66 * Math.sin(at(i))} ${-up - 9 + 9 * Math.cos(at(i))}`;
  const ring = (from: number, to: number, last: number, fill: string) => {
    const steps = Array.from({ length: last + 1 }, (_, i) => i);
    const foot = steps.map((i) => edge(i, from)).join('L');
    const top = steps
      .toReversed()
      .map((i) => edge(i, to))
      .join('L');
    return path(`M${foot}L${top}Z`, fill);
  };
  const arches = (up: number, last: number, tall: number) =>
    Array.from({ length: last }, (_, i) => {
      const [left, right] = [66 * Math.sin(at(i + 0.22)), 66 * Math.sin(at(i + 0.78))];
      const y = -up - 9 + 9 * Math.cos(at(i + 0.5));
      const half = (right - left) / 2;
      return d`M${left} ${y}V${y - tall + half}A${half} ${half} 0 0 1 ${right} ${y - tall + half}V${y}Z`;
    }).join('');
  const body = across(lit(stone, 0.04), [0.4, lit(stone, 0.03)], lit(stone, -0.1));
  return layers(
    ring(0, 48, bays, across(lit(stone, -0.1), lit(stone, -0.16))),
    ring(0, 34, bays, body),
    ring(0, 66, 9, body),
    path(arches(2, bays, 13) + arches(19, bays, 12) + arches(36, 9, 12), '#7a4f52'),
    path(
      Array.from(
        { length: 9 },
        (_, i) => d`M${66 * Math.sin(at(i + 0.5))} ${-54 + 9 * Math.cos(at(i + 0.5)) - 9}v5`,
      ).join(''),
      { stroke: '#7a4f52', strokeWidth: 2.4 },
    ),
    [17, 34].map((up) =>
      path(`M${Array.from({ length: bays + 1 }, (_, i) => edge(i, up)).join('L')}`, {
        stroke: lit(stone, 0.1),
        strokeWidth: 1.8,
      }),
    ),
    path(`M${Array.from({ length: 10 }, (_, i) => edge(i, 51)).join('L')}`, {
      stroke: lit(stone, 0.1),
      strokeWidth: 1.8,
    }),
  );
}

function tajMahal(): string {
  const marble = '#fdf6f0';
  const arch = (x: number, y: number, width: number, height: number, dark = '#a9a0c4') => {
    const w = width / 2;
    return path(
      d`M${x - w} ${y}V${y - height * 0.62}Q${x - w} ${y - height * 0.86} ${x} ${y - height}Q${x + w} ${y - height * 0.86} ${x + w} ${y - height * 0.62}V${y}Z`,
      downward(lit(dark, -0.12), dark),
    );
  };
  const minaret = (x: number) =>
    layers(
      tapered(x, -6, [6, 4.6], 60, marble),
      [24, 44].map((up) => wall(x, -up, 7.6, 1.8, lit(marble, -0.04))),
      wall(x, -66, 7, 2, marble),
      onion(x, -68, 6.4, 8, marble),
    );
  return layers(
    wall(0, 0, 128, 7, '#f3d9c4'),
    [-58, 58].map(minaret),
    onion(0, -56, 36, 42, marble),
    path('M0 -97V-101', { stroke: '#e0a030', strokeWidth: 1.6 }),
    [-24, 24].map((x) => layers(wall(x, -50, 11, 7, marble), onion(x, -56, 13, 15, marble))),
    wall(0, -48, 28, 9, marble),
    wall(0, -7, 78, 42, marble),
    wall(0, -7, 30, 47, lit(marble, 0.01)),
    arch(0, -7, 20, 38),
    [-27, 27].flatMap((x) => [arch(x, -7, 10, 17), arch(x, -27, 10, 17)]),
    path('M-39 -49H-15M15 -49H39M-15 -54H15', { stroke: '#e8b8a8', strokeWidth: 1.4 }),
  );
}

/** White shells like sails above a harbour. */
function operaHouse(): string {
  const shell = (x: number, width: number, height: number, lean = 1) => {
    const tip = x + lean * width * 0.62;
    const outer = d`M${x - (lean * width) / 2} -16C${x - lean * width * 0.42} ${-16 - height * 0.7} ${x + lean * width * 0.1} ${-16 - height} ${tip} ${-16 - height}C${x + lean * width * 0.3} ${-16 - height * 0.6} ${x + lean * width * 0.34} ${-16 - height * 0.3} ${x + lean * width * 0.5} -16Z`;
    const ribs = [0.25, 0.5, 0.75].map(
      (share) =>
        d`M${x + lean * width * (share - 0.5)} -16C${x + lean * width * (share * 0.8 - 0.42)} ${-16 - height * 0.6} ${x + lean * width * (0.1 + share * 0.2)} ${-16 - height * 0.9} ${tip} ${-16 - height}`,
    );
    return layers(
      path(outer, across('#ffffff', '#f4f1fa', '#cfc9e2')),
      clipped(path(outer, '#000'), path(ribs.join(''), { stroke: '#b9b2d2', strokeWidth: 1.2 })),
      path(outer, { stroke: '#9a92ba', strokeWidth: 1 }),
    );
  };
  return layers(
    shell(50, 26, 22, -1),
    shell(36, 34, 40),
    shell(14, 38, 54),
    shell(-12, 42, 68),
    shell(-44, 30, 36, -1),
    rect([-66, -17, 132, 9], 2, downward('#e8b48f', '#c98a68')),
    rect([-70, -9, 140, 9], 2, downward('#d99f7a', '#a96a52')),
    openings(0, -10, 120, 20, { height: 4, share: 0.6, dark: '#6a4a66' }),
  );
}

/** Nine churches in one, each dome with a pattern of its own. */
function stBasil(): string {
  const brick = '#d8604a';
  const dome = (x: number, y: number, size: number, colour: string, stripe: string, twist: number) => {
    const shape = onion(x, y, size, size * 1.25, '#000000').match(/ d="([^"]+)"/)![1]!;
    const bands = Array.from(
      { length: 9 },
      (_, i) =>
        d`M${x - size + (i * size) / 4} ${y + 2}q${size * 0.2} ${-size * 0.7} ${size * twist} ${-size * 1.4}`,
    );
    return layers(
      onion(x, y, size, size * 1.25, colour),
      clipped(path(shape, '#000'), path(bands.join(''), { stroke: stripe, strokeWidth: size * 0.11 })),
      path(d`M${x} ${y - size * 1.2}v${-size * 0.3}`, { stroke: '#ffc22a', strokeWidth: 1.8 }),
      circle(x, y - size * 1.28, 1.5, '#ffc22a'),
    );
  };
  const turret = (x: number, top: number, width: number) =>
    layers(
      wall(x, 0, width, top, brick),
      arcade(x, -top + 5, width, 2, { height: 8, share: 0.55, dark: '#fff1dc' }),
      wall(x, -top + 2, width + 3, 2.4, '#fff1dc'),
      arcade(x, -top + 22, width, 1, { height: 11, share: 0.42, dark: '#6a2f48' }),
      wall(x, -top + 24.5, width + 2, 1.8, '#fff1dc'),
    );
  return layers(
    turret(0, 52, 20),
    tapered(0, -52, [19, 7], 26, lit(brick, 0.03)),
    path('M-7 -56L-3 -76M0 -56V-77M7 -56L3 -76', { stroke: '#fff1dc', strokeWidth: 1.3 }),
    dome(0, -78, 10, '#ffc61f', '#fff0a0', 0.1),
    turret(-24, 47, 17),
    turret(24, 47, 17),
    dome(-24, -48, 18, '#3fae5a', '#ffe27a', 0.6),
    dome(24, -48, 18, '#3f8fe0', '#ffffff', -0.3),
    turret(-44, 32, 17),
    turret(44, 32, 17),
    dome(-44, -33, 18, '#e0483f', '#ffffff', 0.2),
    dome(44, -33, 18, '#ff9a3a', '#3fae5a', 0.7),
    turret(0, 27, 22),
    dome(0, -28, 20, '#2fa89a', '#fff0a0', -0.2),
    wall(0, 0, 108, 8, '#fff1dc'),
    arcade(0, 0, 106, 12, { height: 6, share: 0.55, dark: '#c9503f' }),
  );
}

function parthenon(): string {
  const marble = '#f7e2bd';
  const columns = [-49, -35, -21, -7, 7, 21, 35, 49].map((x) =>
    layers(
      tapered(x, -9, [8.6, 7], 42, marble),
      path(d`M${x - 1.6} -10V-49M${x + 1.6} -10V-49`, { stroke: lit(marble, -0.12), strokeWidth: 0.9 }),
      wall(x, -50, 10.4, 3, lit(marble, 0.03)),
    ),
  );
  return layers(
    rect([-50, -52, 100, 45], 0, '#8a6a72'),
    columns,
    wall(0, 0, 126, 3.4, lit(marble, -0.07)),
    wall(0, -3, 120, 3.4, lit(marble, -0.03)),
    wall(0, -6, 114, 3.4, marble),
    wall(0, -53, 112, 9, marble),
    path(Array.from({ length: 12 }, (_, i) => d`M${-52 + i * 9.4} -55v-4`).join(''), {
      stroke: lit(marble, -0.14),
      strokeWidth: 3,
    }),
    path('M-60 -62L0 -84L60 -62Z', downward(lit(marble, 0.05), lit(marble, -0.04))),
    path('M-40 -64.5L0 -79L40 -64.5Z', lit(marble, -0.15)),
  );
}

const pyramid = () => stonePyramid(0, -5, 130, 78);

export const sights = { ...towers, colosseum, tajMahal, operaHouse, stBasil, parthenon, pyramid };

/** Shows one of the `sights`, or a ready drawing of the statue in New York's harbour. */
export const sightOf: Draw<[name: keyof typeof sights | 'liberty']> = (width, height, name) =>
  name === 'liberty'
    ? ready('meadow', { seed: 4 })(width, height, 'statue-of-liberty')
    : toys(sights, 'meadow', { seed: 4 })(width, height, name);
