// What creeps, hops and buzzes.
import { colours, lit } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { hand } from '../../kit/people/hands.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { broadLeaf, foliage } from '../../kit/scenery/plants.ts';
import { softPath } from '../../kit/shapes.ts';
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
import { steam } from './alive.ts';
import type { Stories } from './story.ts';
import { bubbles, eye, prop, told, toy } from './telling.ts';

export const smallCreatures: Stories = {
  real: {
    16: told(frogOnCoin, habitat, 'rays', 2),
    22: told(leafInsect, habitat, 'jungle', 5),
    30: told(divingBell, deep, '#14a08a', 3),
    35: told(glassFrog, habitat, 'jungle', 7),
    45: told(snailRace, habitat, 'meadow', 12),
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
  const [x, y] = [160, 148];
  return [
    toy(
      [-20, -10, 400, 290],
      at(98, y, hand('open', '#ffcfa3', 0.4), { scale: 5.3 }),
      path('M-20 84Q40 74 82 84Q94 142 82 200Q40 210 -20 200Z', downward('#4aa8ff', '#1f6fd0')),
    ),
    path('M66 86Q76 142 66 198', { stroke: '#fff', strokeWidth: 4, strokeOpacity: 0.5 }),
    prop('coin', x, y, 134),
    at(x, y, frog('#7a5232'), { scale: 0.46, turn: 24 }),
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
    broadLeaf(180, 330, 440, 6, '#2f9a4a'),
    at(190, 126, frog('#a6e07a', inside), { scale: 1.24, turn: 8 }),
  ];
}

function leafInsect(): string[] {
  const green = '#86c23f';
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
    broadLeaf(420, 60, 330, -112, '#2f8a46'),
    broadLeaf(-30, 236, 460, 74, '#37a050'),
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
    // Silk moors the bubble to the weeds.
    path(
      'M60 50Q110 30 150 40M67 92Q90 74 105 73M58 156L84 140M331 46Q280 26 232 41M333 84Q305 66 277 76M318 146L296 134',
      {
        stroke: '#fff',
        strokeWidth: 2.4,
        strokeOpacity: 0.85,
      },
    ),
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
    bubbles([356, 66, 9], [366, 42, 6], [34, 66, 7], [24, 94, 10]),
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
    foliage(60, 8, 60, 26, '#5fb848', 3),
    foliage(330, 6, 70, 28, '#5fb848', 6),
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
    // It hangs from a branch, as wild bees build it.
    toy([-20, -4, 420, 44], path('M-10 12Q100 26 200 18T392 14', { stroke: '#8a5a34', strokeWidth: 19 })),
    prop('honeybee', 62, 196, 82),
    prop('honeybee', 326, 84, 74, { flip: true }),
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
    Array.from({ length: 88 }, (_, i) => {
      const [column, row] = [i % 11, Math.floor(i / 11)];
      return rect(
        [column * size + dx, row * size - 18, size + 0.4, size + 0.4],
        0,
        (row + column) % 2 ? pale : dark,
      );
    }).join('');
  const tail = 'M292 146C356 136 380 190 350 216C322 238 290 212 308 192C320 182 334 194 326 206';
  const body = softPath([
    [84, 142],
    [112, 110],
    [146, 62],
    [174, 96],
    [228, 82],
    [288, 114],
    [310, 152],
    [272, 176],
    [212, 184],
    [156, 176],
    [112, 166],
  ]);
  const leg = (x: number, grey: string) =>
    path(d`M${x} 164Q${x - 18} 184 ${x - 2} 204M${x - 16} 216L${x - 2} 203L${x + 14} 215`, {
      stroke: grey,
      strokeWidth: 13,
    });
  const crest = Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [184 + i * 14, [92, 86, 82, 81, 83, 89, 98, 107][i]!];
    return d`M${x - 8} ${y + 8}L${x + i - 2} ${y - 11}L${x + 8} ${y + 10}Z`;
  });
  return [
    checks('#ffffff', '#3d3a4c'),
    toy([270, 120, 110, 116], path(tail, { stroke: '#e6e8f0', strokeWidth: 17 })),
    path(tail, { stroke: '#3d3a4c', strokeWidth: 17, strokeDasharray: '15 15', strokeLinecap: 'butt' }),
    toy([100, 150, 210, 80], leg(198, '#a9adbf'), leg(288, '#a9adbf')),
    toy([100, 150, 210, 80], leg(164, '#d8dbe6'), leg(258, '#d8dbe6')),
    toy(
      [76, 50, 244, 146],
      path(crest.join(''), '#4a465c'),
      path(body, '#ffffff'),
      clipped(path(body, '#000'), at(0, 0, checks('#f4f5fa', '#4a465c', 19), { scale: 0.74 })),
    ),
    circle(130, 122, 23, { fill: '#8fd06a', stroke: colours.ink, strokeWidth: 2.8 }),
    circle(125, 122, 12, { fill: '#ffe08a', stroke: '#5fa848', strokeWidth: 2 }),
    eye(123, 122, 6.4),
    inkLine('M90 150Q116 164 150 154', 3.4),
  ];
}

function snailRace(): string[] {
  const lane = (y: number) => rect([0, y, 380, 3.4], 0, { fill: '#fff', fillOpacity: 0.85 });
  const runner = (x: number, y: number, size: number, flag: string) =>
    layers(
      toy(
        [x + size * 0.08, y - size * 0.86, size * 0.5, size * 0.7],
        rect([x + size * 0.16, y - size * 0.8, 4, size * 0.6], 1, '#8a5a34'),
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
    rect([70, 76, 12, 200], 0, '#fff'),
    ...Array.from({ length: 17 }, (_, i) => rect([i % 2 ? 70 : 76, 76 + i * 12, 6, 12], 0, '#33303f')),
    runner(282, 88, 92, colours.blue),
    runner(150, 148, 104, colours.red),
    runner(252, 208, 116, colours.yellow),
    prop('chequered-flag', 92, 42, 80),
    prop('leafy-green', 36, 166, 62),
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
  ];
}

function snailVilla(): string[] {
  return [
    contactShadow(196, 248, 260),
    prop('snail', 166, 152, 216),
    steam(160, 48, 40, 1),
    prop('house', 214, 128, 192, { turn: 2 }),
    contactShadow(347, 250, 60),
    prop('closed-mailbox-with-raised-flag', 342, 194, 68),
    toy([336, 208, 22, 48], rect([341, 215, 12, 36], 2, '#8a5a3a')),
  ];
}
