// Things that several stories need and no package has.
import { colours, lit, tone } from '../../kit/colour.ts';
import {
  at,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polygon,
  rect,
} from '../../kit/svg.ts';
import { prop, toy } from './telling.ts';

/** The same thing in several places: `many((x, y) => circle(x, y, 4, '#fff'), [20, 30], [50, 40])`. */
export const many = <Place extends readonly (number | string)[] | []>(
  draw: (...place: Place) => string,
  ...places: Place[]
): string => places.map((place) => draw(...place)).join('');

/** A line with an outline: string, hose, straw. `rings` are stripes across it, with their dashes. */
export function cord(
  line: string,
  colour: string,
  width: number,
  rings?: readonly [colour: string, dashes: string],
): string {
  return layers(
    path(line, { stroke: colours.ink, strokeWidth: width + 4.4 }),
    path(line, { stroke: colour, strokeWidth: width }),
    rings &&
      path(line, { stroke: rings[0], strokeWidth: width, strokeDasharray: rings[1], strokeLinecap: 'butt' }),
  );
}

export const wheel = (x: number, y: number, radius: number, hub = '#d9dfee') =>
  toy(
    [x - radius, y - radius, radius * 2, radius * 2],
    circle(x, y, radius, '#4a4460'),
    circle(x, y, radius * 0.56, hub),
    circle(x, y, radius * 0.18, '#4a4460'),
  );

/** Spokes about (x, y), each from `inner` to `outer`. */
export function spokes(x: number, y: number, inner: number, outer: number, count: number): string {
  return Array.from({ length: count }, (_, i) => {
    const [dx, dy] = [Math.cos((i / count) * 2 * Math.PI), Math.sin((i / count) * 2 * Math.PI)];
    return d`M${x + inner * dx} ${y + inner * dy}L${x + outer * dx} ${y + outer * dy}`;
  }).join('');
}

/** A bed from its foot: whoever sleeps there looks out above the blanket, which begins at `y`. */
export function bed(x: number, y: number, width: number, colour: string, sleeper: string): string {
  const half = width / 2;
  const hem = y + 2;
  const squares = [0.2, 0.4, 0.6, 0.8]
    .map((share) => d`M${x - half + width * share} ${hem + 18}V250`)
    .join('');
  const wood = downward(lit(colours.wood, 0.06), lit(colours.wood, -0.05));
  return layers(
    toy(
      [x - half - 10, y - 96, width + 20, 350 - y],
      path(d`M${x - half} 250V${y - 62}Q${x} ${y - 118} ${x + half} ${y - 62}V250Z`, wood),
    ),
    toy(
      [x - half * 0.78, y - 48, width * 0.78, 70],
      rect([x - half * 0.76, y - 44, width * 0.76, 62], 26, '#ffffff'),
    ),
    sleeper,
    toy(
      [x - half - 8, y - 8, width + 16, 262 - y],
      path(
        d`M${x - half - 4} 250V${hem + 8}Q${x} ${hem - 14} ${x + half + 4} ${hem + 8}V250Z`,
        downward(lit(colour, 0.05), lit(colour, -0.05)),
      ),
      path(
        d`M${x - half - 4} ${hem + 20}V${hem + 6}Q${x} ${hem - 16} ${x + half + 4} ${hem + 6}V${hem + 20}Q${x} ${hem} ${x - half - 4} ${hem + 20}Z`,
        '#fff',
      ),
    ),
    path(squares + d`M${x - half} ${(hem + 268) / 2}H${x + half}`, {
      stroke: '#fff',
      strokeOpacity: 0.4,
      strokeWidth: 3,
    }),
  );
}

/** A round window, and what is seen `inside` it. */
export const porthole = (x: number, y: number, radius: number, inside: string, frame = '#ffffff') =>
  layers(
    toy([x - radius * 1.3, y - radius * 1.3, radius * 2.6, radius * 2.6], circle(x, y, radius * 1.24, frame)),
    circle(x, y, radius, { fill: '#bfeaff', stroke: colours.ink, strokeWidth: 1.8 }),
    clipped(circle(x, y, radius - 1, '#000'), inside),
  );

/** A cube seen from above one edge, which ends at (x, foot). */
export function cube(x: number, foot: number, size: number, colour: string): string {
  const [half, slant] = [size * 0.5, size * 0.25];
  const side = (shade: number, ...corners: readonly [dx: number, up: number][]) => {
    const face = lit(colour, shade);
    const shape = polygon(corners.map(([dx, up]) => [x + dx, foot - up]));
    // The stroke rounds the corners.
    return path(shape, { fill: face, stroke: face, strokeWidth: size * 0.14 });
  };
  return toy(
    [x - half - 6, foot - size - slant * 2 - 6, size + 12, size + slant * 2 + 12],
    side(0.07, [0, size + slant], [half, size], [0, size - slant], [-half, size]),
    side(0, [-half, size], [0, size - slant], [0, 0], [-half, slant]),
    side(-0.07, [half, size], [0, size - slant], [0, 0], [half, slant]),
  );
}

/** One burst grain of popcorn: white lobes that curl round what is left of the husk. */
export function popcorn(x: number, y: number, radius: number, turn: number): string {
  const lobes = [
    [-8, -4, 8],
    [1, -9, 8.6],
    [9, -1, 7.6],
    [4, 8, 7],
    [-6, 6, 7.4],
  ] as const;
  const grain = layers(
    toy(
      [-20, -20, 40, 40],
      lobes.map(([dx, dy, r], i) => circle(dx, dy, r, i < 3 ? '#fffdf4' : '#fff0c4')),
      circle(0, 0, 7, '#fffdf4'),
    ),
    path('M-10 1Q-4 4 -2 -3M3 -3Q9 -6 7 -11M2 4Q7 6 10 3', { stroke: '#e2b866', strokeWidth: 2 }),
    path('M-5 6Q-1 11 4 7Q0 7 -5 6Z', '#c9812f'),
  );
  return at(x, y, grain, { turn, scale: radius / 12 });
}

/** Water before what floats in it, its waves about `level`. */
export function waves(level: number, colour: string, opacity: number): string {
  const crests = d`M-10 ${level}q24 -16 48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0`;
  return layers(
    path(`${crests}V290H-10Z`, { fill: colour, fillOpacity: opacity }),
    path(crests, { stroke: '#fff', strokeWidth: 4.6 }),
  );
}

/** A knitted hat with a bobble, 58 wide; its hem lies on the origin. */
export const bobbleHat = (colour: string) =>
  toy(
    [-30, -44, 60, 50],
    path('M-25 0C-25 -32 25 -32 25 0Z', colour),
    rect([-29, -6, 58, 12], 6, '#fff'),
    circle(0, -30, 8, '#fff'),
  );

/** A chessboard whose near side lies below the picture: some of its `rows`, or all eight from y 97 on. */
export function chessFloor(rows = 8): string {
  const levels = [97, 106, 117, 131, 148, 172, 204, 236, 268].slice(-rows - 1);
  const edge = (column: number, row: number, over = 0): Point => {
    const y = levels[row]!;
    return [190 + (column - 4) * (46 + ((y - 172) * 9) / 32) + Math.sign(column - 4) * over, y];
  };
  const squares = Array.from({ length: rows * 8 }, (_, i) => {
    const [column, row] = [i % 8, Math.floor(i / 8)];
    const corners = [
      edge(column, row),
      edge(column + 1, row),
      edge(column + 1, row + 1),
      edge(column, row + 1),
    ];
    return (column + row) % 2 ? '' : path(polygon(corners), '#8a5a34');
  });
  const board = polygon([edge(0, 0, 7), edge(8, 0, 7), edge(8, rows, 7), edge(0, rows, 7)]);
  return layers(toy([-110, levels[0]! - 6, 600, 180], path(board, '#ffe6bf')), squares);
}

/** A clothes peg. The washing line crosses its middle. */
export const peg = (x: number, y: number) =>
  toy([x - 8, y - 16, 16, 30], rect([x - 4, y - 13, 8, 24], 2, colours.orange));

/** A parachute 108 wide; its `lines` are so long and end side by side about the origin. */
export function parachute(colour: string, lines: number, spread: number): string {
  const canopy = 'M-54 0C-50 -64 50 -64 54 0Q40 -12 27 0Q13 -12 0 0Q-13 -12 -27 0Q-40 -12 -54 0Z';
  const gore = 'M-16 -4C-14 -34 -8 -46 0 -48C8 -46 14 -34 16 -4Q8 -10 0 -4Q-8 -10 -16 -4Z';
  return layers(
    path(d`M-46 ${-lines}L${-spread} 0M0 ${-lines - 8}V0M46 ${-lines}L${spread} 0`, {
      stroke: '#fff',
      strokeWidth: 3,
    }),
    at(0, -lines, toy([-60, -58, 120, 70], path(canopy, colour), path(gore, '#fff'))),
  );
}

/** The gilded post of a rope that keeps visitors off. */
export const ropePost = (x: number, foot: number, height: number) =>
  toy(
    [x - 14, foot - height - 10, 28, height + 16],
    rect([x - 3, foot - height, 6, height], 2, '#e8b03a'),
    circle(x, foot - height, 6, '#ffd23b'),
    ellipse(x, foot, 11, 4.4, '#c98a1f'),
  );

/** A boxing glove for the blue corner. */
export const blueGlove = (x: number, y: number, size: number, turn: number) =>
  prop('boxing-glove', x, y, size, {
    turn,
    // The cuff stays yellow.
    paint: (colour) => (colour === '#ffc402' ? colour : tone(colour, 0.05, 0.9, 230)),
  });

/** A nest of straw, or only its front edge, which hides the foot of what lies in the nest. */
export function straw(x: number, y: number, width: number, { front = false } = {}): string {
  const half = width / 2;
  const shape = path(
    d`M${x - half} ${y - 26}Q${x} ${front ? y + 14 : y - 44} ${x + half} ${y - 26}Q${x + half * 0.9} ${y + 20} ${x} ${y + 20}T${x - half} ${y - 26}Z`,
    front ? '#e8b95c' : '#c9923a',
  );
  // Blades wound round and round, from one end to the other.
  const blades = [0, 1, 2, 3, 4, 5].map((i) =>
    path(d`M${x - half} ${y - 28}Q${x} ${y + 20 + i * 9} ${x + half} ${y - 28}`, {
      stroke: i % 2 ? '#b87f28' : '#fbe0a0',
      strokeWidth: 2.6,
      strokeDasharray: ['34 12', '22 10', '46 14'][i % 3]!,
    }),
  );
  return toy([x - half - 6, y - 44, width + 12, 70], shape) + (front ? clipped(shape, layers(blades)) : '');
}

/** A wicker basket on the ground; what is `inside` sticks out of it. */
export function wicker(x: number, foot: number, width: number, ...inside: string[]): string {
  const [rx, ry, height] = [width / 2, width * 0.12, width * 0.5];
  const rim = foot - height;
  const body = d`M${x - rx} ${rim}L${x - rx * 0.78} ${foot - ry * 0.5}Q${x} ${foot + ry} ${x + rx * 0.78} ${foot - ry * 0.5}L${x + rx} ${rim}A${rx} ${ry} 0 0 1 ${x - rx} ${rim}Z`;
  const rows = [0.3, 0.52, 0.74, 0.96].map(
    (share) =>
      d`M${x - rx} ${rim + height * share}Q${x} ${rim + height * share + ry * 2} ${x + rx} ${rim + height * share}`,
  );
  const weave = { stroke: '#a9702f', strokeWidth: height * 0.11, strokeLinecap: 'butt' } as const;
  return layers(
    toy([x - rx, rim - ry, width, ry * 2], ellipse(x, rim, rx, ry, '#7a4d2e')),
    ...inside,
    toy([x - rx, rim, width, height + ry], path(body, '#e0a55a')),
    clipped(
      path(body, '#000'),
      rows
        .map((row, i) => path(row, { ...weave, strokeDasharray: '9 7', strokeDashoffset: i % 2 ? 8 : 0 }))
        .join(''),
    ),
    path(d`M${x - rx} ${rim}A${rx} ${ry} 0 0 0 ${x + rx} ${rim}`, { stroke: colours.ink, strokeWidth: 9.4 }),
    path(d`M${x - rx} ${rim}A${rx} ${ry} 0 0 0 ${x + rx} ${rim}`, { stroke: '#f0bf78', strokeWidth: 5 }),
  );
}
