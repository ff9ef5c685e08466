// What creeps, hops and buzzes.
import { colours, lit } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { broadLeaf } from '../../kit/scenery/plants.ts';
import { limbPath } from '../../kit/shapes.ts';
import {
  at,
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
} from '../../kit/svg.ts';
import { deep, wood } from '../grounds/landscapes.ts';
import type { Stories } from './story.ts';
import { bubbles, eye, prop, told, toy } from './telling.ts';

export const smallCreatures: Stories = {
  real: {
    16: told(frogOnCoin, habitat, 'rays', 2),
    22: told(leafInsect, habitat, 'jungle', 5),
    30: told(divingBell, deep, '#14a08a', 3),
    35: told(glassFrog, habitat, 'jungle', 7),
    45: told(snailRace, habitat, 'table', 2),
  },
  fake: {
    9: told(sixLegs, wood, 'summer', 'day', 3),
    33: told(squareComb, habitat, 'meadow', 4),
    42: told(checkedChameleon, habitat, 'rays', 5),
    73: told(hedgehogHarvest, wood, 'autumn', 'day', 2),
    127: told(snailVilla, habitat, 'meadow', 7),
  },
};

/** A spider's web of `rings` about (x, y). */
export function web(x: number, y: number, radius: number, rings = 5): string {
  const spokes = Array.from(
    { length: 12 },
    (_, i): Point => [Math.cos((i / 12) * 2 * Math.PI + 0.1), Math.sin((i / 12) * 2 * Math.PI + 0.1)],
  );
  const thread = spokes.flatMap(([dx, dy], i) => {
    const [ex, ey] = spokes[(i + 1) % 12]!;
    const turns = Array.from({ length: rings }, (_, ring) => {
      const reach = (radius * (ring + 1)) / (rings + 0.6);
      return d`M${x + dx * reach} ${y + dy * reach}Q${x + (dx + ex) * reach * 0.41} ${y + (dy + ey) * reach * 0.41} ${x + ex * reach} ${y + ey * reach}`;
    });
    return [d`M${x} ${y}L${x + dx * radius} ${y + dy * radius}`, ...turns];
  });
  return (
    path(thread.join(''), { stroke: colours.plum, strokeWidth: 4.4, strokeOpacity: 0.3 }) +
    path(thread.join(''), { stroke: '#ffffff', strokeWidth: 2.4 })
  );
}

function sixLegs(): string[] {
  const fur = '#6a4f7a';
  const legs = [
    [-30, -8, -92, -74, -112, -14],
    [-34, 8, -104, -18, -128, 50],
    [-28, 22, -86, 40, -84, 104],
  ].flatMap(([x, y, kx, ky, fx, fy]) =>
    [1, -1].map((side) => d`M${side * x!} ${y!}Q${side * kx!} ${ky!} ${side * fx!} ${fy!}`),
  );
  return [
    web(190, 130, 230),
    at(
      190,
      132,
      layers(
        toy([-140, -90, 280, 200], path(legs.join(''), { stroke: fur, strokeWidth: 13 })),
        toy(
          [-52, -70, 104, 130],
          ellipse(0, 18, 46, 42, downward(lit(fur, 0.08), fur)),
          ellipse(0, -28, 33, 30, lit(fur, 0.05)),
        ),
        circle(-13, -32, 10, '#fff') + circle(13, -32, 10, '#fff'),
        eye(-12, -31, 6) + eye(12, -31, 6),
        inkLine('M-10 -14Q0 -6 10 -14', 3),
        blush(24, -18),
        path('M-12 8L0 22L12 8L0 44Z', { fill: '#ffb52e', fillOpacity: 0.85 }),
      ),
    ),
  ];
}

/** A frog from above, 150 long, its nose upwards; `inside` is seen through its belly. */
function frog(skin: string, inside = ''): string {
  const limb = (line: string, toes: string) =>
    path(line, { stroke: skin, strokeWidth: 15 }) + path(toes, { stroke: skin, strokeWidth: 5.4 });
  const right = layers(
    limb('M26 -22Q62 -28 60 -58', 'M60 -58l-8 -14M60 -58l3 -17M60 -58l13 -11'),
    limb('M22 36Q76 20 66 50Q58 70 80 78', 'M80 78l4 16M80 78l15 10M80 78l17 -2'),
  );
  const body =
    'M0 -74C26 -74 40 -52 38 -30C44 0 38 44 18 56C8 62 -8 62 -18 56C-38 44 -44 0 -38 -30C-40 -52 -26 -74 0 -74Z';
  return layers(
    toy(
      [-104, -84, 208, 186],
      right,
      mirrored(0, right),
      path(body, downward(lit(skin, 0.05), skin)),
      circle(-26, -58, 13, skin),
      circle(26, -58, 13, skin),
    ),
    inside,
    [-1, 1].map((side) => circle(side * 27, -60, 9, '#ffd95a') + ellipse(side * 27, -60, 6, 3.4, '#1d1030')),
    inkLine('M-14 -64Q0 -58 14 -64', 2.4),
  );
}

/** The smallest frog known could sit on a nail of your finger. */
function frogOnCoin(): string[] {
  const skin = '#f2b98a';
  return [
    toy(
      [-10, 130, 400, 160],
      path(limbPath([420, 240], 46, [206, 196], 42), downward(lit(skin, 0.05), skin)),
      path(limbPath([400, 300], 46, [190, 262], 34), lit(skin, -0.04)),
    ),
    path('M168 172Q150 196 166 222Q190 222 196 198Q192 176 168 172Z', {
      fill: '#ffe3cc',
      stroke: lit(skin, -0.16),
      strokeWidth: 2.4,
    }),
    prop('coin', 150, 126, 190),
    at(150, 126, frog('#7a5232'), { scale: 0.56, turn: 24 }),
  ];
}

function glassFrog(): string[] {
  const inside = layers(
    ellipse(0, -4, 28, 44, { fill: '#f2ffe4', fillOpacity: 0.72 }),
    path('M0 -32C-14 -44 -24 -28 -12 -16L0 -4L12 -16C24 -28 14 -44 0 -32Z', {
      fill: '#e8304a',
      stroke: '#9a1830',
      strokeWidth: 1.6,
    }),
    path('M-14 6Q-20 24 -4 26Q14 26 10 12Q4 4 -2 12Q-2 20 6 20', { stroke: '#d99a6a', strokeWidth: 5 }),
    path('M0 -4V8M-6 -22Q-24 -10 -22 8M6 -22Q24 -10 22 8', {
      stroke: '#e8304a',
      strokeWidth: 1.8,
      strokeOpacity: 0.8,
    }),
  );
  return [
    broadLeaf(96, 300, 330, 34, '#2f9a4a'),
    broadLeaf(310, 300, 300, -28, '#3aac52'),
    at(190, 134, frog('#a6e07a', inside), { scale: 1.36, turn: 8 }),
  ];
}

function leafInsect(): string[] {
  const green = '#86c23f';
  const leaf = (x: number, y: number, turn: number, size: number) =>
    at(
      x,
      y,
      toy(
        [-size * 0.4, -size - 4, size * 0.8, size + 8],
        path(
          d`M0 0C${size * 0.42} ${-size * 0.2} ${size * 0.36} ${-size * 0.76} 0 ${-size}C${-size * 0.36} ${-size * 0.76} ${-size * 0.42} ${-size * 0.2} 0 0Z`,
          lit(green, -0.07),
        ),
      ) + path(d`M0 0V${-size * 0.9}`, { stroke: lit(green, -0.18), strokeWidth: 2.4 }),
      { turn },
    );
  const body = 'M0 -50C26 -44 52 -6 48 34C44 70 20 92 0 104C-20 92 -44 70 -48 34C-52 -6 -26 -44 0 -50Z';
  const veins = [-20, 4, 28, 52].map((y) => d`M0 ${y + 14}L34 ${y}M0 ${y + 14}L-34 ${y}`).join('');
  const leg = (line: string, lobe: string) =>
    path(line, { stroke: lit(green, -0.05), strokeWidth: 6 }) + path(lobe, lit(green, 0.03));
  const side = layers(
    leg('M16 -50Q44 -70 60 -92', 'M28 -60Q40 -86 58 -84Q50 -64 28 -60Z'),
    leg('M26 -34Q66 -36 84 -14', 'M44 -36Q66 -52 80 -30Q64 -22 44 -36Z'),
    leg('M40 10Q76 20 82 56', 'M56 14Q84 12 86 40Q66 42 56 14Z'),
  );
  return [
    path('M-6 214Q120 190 200 208T390 176', { stroke: '#7a5232', strokeWidth: 13 }),
    leaf(44, 206, -30, 84),
    leaf(84, 200, 20, 70),
    leaf(324, 190, 34, 88),
    leaf(348, 192, -16, 66),
    leaf(60, 214, 190, 60),
    at(
      196,
      142,
      layers(
        toy(
          [-96, -104, 192, 212],
          side,
          mirrored(0, side),
          path(body, downward(lit(green, 0.09), green)),
          ellipse(0, -62, 17, 20, lit(green, 0.05)),
        ),
        path(d`M0 -40V96${veins}`, { stroke: lit(green, -0.16), strokeWidth: 2.6 }),
        path('M-24 60q6 -8 10 2q-6 8 -10 -2Z', '#c98a3a'),
        inkLine('M-6 -80Q-14 -100 -26 -106M6 -80Q14 -100 26 -106', 2.4),
        eye(-10, -68, 5) + eye(10, -68, 5),
        inkLine('M-5 -54Q0 -50 5 -54', 2.4),
      ),
      { turn: 16, scale: 1.02 },
    ),
  ];
}

/** This spider carries its air down and lives in it. */
function divingBell(): string[] {
  const weed = (x: number, turn: number, long: number) =>
    at(
      x,
      274,
      path(d`M0 0Q-18 ${-long * 0.4} 0 ${-long * 0.6}T4 ${-long}`, { stroke: '#2f8a4a', strokeWidth: 10 }) +
        path(d`M0 0Q-18 ${-long * 0.4} 0 ${-long * 0.6}T4 ${-long}`, { stroke: '#6cc45a', strokeWidth: 4 }),
      { turn },
    );
  return [
    weed(70, -4, 230),
    weed(104, 8, 190),
    weed(310, 4, 240),
    weed(280, -8, 180),
    path('M70 120Q130 40 190 34T310 110M64 160Q110 60 190 34T320 160', {
      stroke: '#fff',
      strokeWidth: 2,
      strokeOpacity: 0.7,
    }),
    ellipse(
      190,
      134,
      106,
      102,
      outward(
        { x: 0.4, y: 0.34, radius: 0.72 },
        [0, '#ffffff', 0.95],
        [0.6, '#dff8ff', 0.8],
        [1, '#9fe4f8', 0.75],
      ),
    ),
    ellipse(190, 134, 106, 102, { stroke: '#ffffff', strokeWidth: 4.4 }),
    prop('spider', 190, 148, 132),
    ellipse(132, 76, 26, 12, { fill: '#fff', fillOpacity: 0.95 }, -36),
    bubbles([318, 60, 9], [332, 38, 6], [56, 70, 7], [44, 96, 10]),
    prop('fish', 344, 206, 48),
  ];
}

function squareComb(): string[] {
  const rows = [4, 6, 6, 5, 3];
  const cell = 42;
  const cells = rows.flatMap((count, row) =>
    Array.from(
      { length: count },
      (_, i): Point => [190 + (i - Math.floor(count / 2)) * cell, 24 + row * cell],
    ),
  );
  return [
    toy(
      [56, 14, 280, 236],
      cells.map(([x, y]) => rect([x - 2, y - 2, cell + 4, cell + 4], 6, '#f0a526')),
    ),
    cells
      .map(([x, y], i) =>
        layers(
          rect([x + 4, y + 4, cell - 8, cell - 8], 4, i % 3 ? downward('#c9741a', '#ffb52e') : '#ffe08a'),
          rect([x + 8, y + 8, 10, 4], 2, { fill: '#fff', fillOpacity: 0.55 }),
        ),
      )
      .join(''),
    prop('honeybee', 84, 180, 82),
    prop('honeybee', 306, 64, 74, { flip: true }),
    prop('honeybee', 232, 128, 62, { turn: -10 }),
    path('M186 232Q180 252 190 258Q200 252 194 232Z', {
      fill: '#ffb52e',
      stroke: colours.ink,
      strokeWidth: 2.4,
    }),
  ];
}

/** Its colours tell of mood and warmth; it copies no pattern. */
function checkedChameleon(): string[] {
  const size = 38;
  const checks = (pale: string, dark: string, dx = 0) =>
    Array.from({ length: 80 }, (_, i) => {
      const [column, row] = [i % 10, Math.floor(i / 10)];
      return rect(
        [column * size + dx, row * size - 18, size + 0.4, size + 0.4],
        0,
        (row + column) % 2 ? pale : dark,
      );
    }).join('');
  const tail = 'M286 160C340 156 362 196 338 218C316 236 290 216 304 200C312 190 324 198 318 206';
  const body =
    'M96 132C92 104 120 84 138 66C150 92 160 96 176 98C216 76 270 90 292 134C304 168 282 188 250 188C206 196 158 190 134 176C110 168 98 152 96 132Z';
  const leg = (x: number) =>
    path(d`M${x} 176Q${x - 10} 196 ${x + 2} 206M${x - 10} 214L${x + 2} 204L${x + 14} 214`, {
      stroke: '#d8dbe6',
      strokeWidth: 11,
    });
  return [
    checks('#ffffff', '#3d3a4c'),
    toy([270, 140, 100, 96], path(tail, { stroke: '#e6e8f0', strokeWidth: 17 })),
    path(tail, { stroke: '#3d3a4c', strokeWidth: 17, strokeDasharray: '15 15', strokeLinecap: 'butt' }),
    toy([100, 160, 200, 66], leg(150), leg(250)),
    toy(
      [88, 60, 216, 136],
      path(body, '#ffffff'),
      clipped(path(body, '#000'), at(0, 0, checks('#f4f5fa', '#4a465c', 19), { scale: 0.74 })),
    ),
    circle(138, 122, 19, { fill: '#8fd06a', stroke: colours.ink, strokeWidth: 2.8 }),
    circle(134, 122, 10, '#ffe08a'),
    eye(132, 122, 5.6),
    inkLine('M100 146Q120 160 146 154', 3.2),
  ];
}

function snailRace(): string[] {
  const lane = (y: number) => rect([0, y, 380, 3.4], 0, { fill: '#fff', fillOpacity: 0.85 });
  const runner = (x: number, y: number, size: number, flag: string) =>
    layers(
      toy(
        [x + size * 0.08, y - size * 0.86, size * 0.5, size * 0.5],
        rect([x + size * 0.16, y - size * 0.8, 4, size * 0.46], 1, '#8a5a34'),
        path(
          d`M${x + size * 0.19} ${y - size * 0.8}l${size * 0.32} ${size * 0.1}l${-size * 0.32} ${size * 0.12}Z`,
          flag,
        ),
      ),
      prop('snail', x, y, size),
    );
  return [
    rect([0, 76, 380, 200], 0, downward('#5fb86a', '#3f9a52')),
    lane(130),
    lane(192),
    rect([38, 76, 12, 200], 0, '#fff'),
    ...Array.from({ length: 17 }, (_, i) => rect([i % 2 ? 38 : 44, 76 + i * 12, 6, 12], 0, '#33303f')),
    runner(270, 84, 92, colours.blue),
    runner(120, 144, 104, colours.red),
    runner(226, 208, 116, colours.yellow),
    prop('chequered-flag', 62, 44, 76),
    prop('leafy-green', 20, 218, 60),
  ];
}

/** It carries nothing on its back and eats beetles. */
function hedgehogHarvest(): string[] {
  return [
    contactShadow(196, 246, 250),
    prop('hedgehog', 190, 156, 216),
    prop('red-apple', 186, 76, 68, { turn: -10 }),
    prop('brown-mushroom', 240, 92, 56, { turn: 24 }),
    prop('maple-leaf', 136, 92, 52, { turn: -34 }),
    prop('green-apple', 276, 130, 46, { turn: 30 }),
    prop('mushroom', 342, 226, 52),
  ];
}

function snailVilla(): string[] {
  return [
    contactShadow(196, 248, 260),
    prop('snail', 166, 152, 216),
    path('M162 46q-10 -12 4 -20t2 -18', { stroke: '#fff', strokeWidth: 7, strokeOpacity: 0.85 }),
    prop('house', 214, 128, 192, { turn: 2 }),
    prop('closed-mailbox-with-raised-flag', 344, 214, 62),
  ];
}
