// Four-footed animals as they are, and as everybody thinks they are.
import { colours, lit, mix } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { foliage, grass } from '../../kit/scenery/plants.ts';
import { limbPath } from '../../kit/shapes.ts';
import { at, circle, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { dunes, lake } from '../grounds/landscapes.ts';
import { camel, crocodileHead, plush, steed } from './figures.ts';
import { cube, many } from './props.ts';
import type { Stories } from './story.ts';
import { coated, eye, prop, told, toy } from './telling.ts';

export const beasts: Stories = {
  real: {
    4: told(goatsInATree, habitat, 'savanna', 2),
    11: told(donkeyInTrousers, habitat, 'meadow', 2),
    31: told(saharaSnow, dunes, '#f0b46a', 'day', 3),
    43: told(blueTongue, habitat, 'savanna', 5),
    51: told(fangedDeer, habitat, 'forest', 3),
    56: told(wombat, habitat, 'savanna', 6),
    65: told(platypus, lake, 'summer', 'day', 2),
    82: told(elephantPainter, habitat, 'jungle', 4),
  },
  fake: {
    3: told(polarFriends, habitat, 'ice', 2),
    20: told(stripedGiraffe, habitat, 'savanna', 3),
    25: told(threeHumps, habitat, 'desert', 2),
    60: told(swappedPanda, habitat, 'forest', 4),
    62: told(crocodileLicks, lake, 'summer', 'evening', 3),
  },
};

/** Penguins live at the other end of the world. */
function polarFriends(): string[] {
  const bear = plush(prop('polar-bear', 0, -142, 112), {
    fur: '#e9f4fb',
    belly: '#ffffff',
    paws: [
      [-46, -50],
      [104, -74],
    ],
  });
  return [
    contactShadow(190, 246, 280),
    at(140, 250, bear, { scale: 1.14 }),
    prop('penguin', 234, 182, 134),
    // The arm lies round the penguin; only the paw shows again.
    toy([242, 140, 50, 50], ellipse(268, 166, 16, 13, '#eef6fb', 24)),
    inkLine('M258 160q6 1 8 5M257 169q5 0 8 3', 2.2),
  ];
}

function goatsInATree(): string[] {
  const trunk = '#a8764a';
  const wood = (line: string, width: number) => path(line, { stroke: trunk, strokeWidth: width });
  /** Where they stand: the branch is as high as their hooves. */
  const goats: [x: number, branch: number, size: number, flip: boolean][] = [
    [76, 142, 74, false],
    [142, 89, 70, true],
    [240, 78, 72, false],
    [316, 142, 76, true],
    [248, 172, 66, true],
  ];
  const crowns: [x: number, y: number, rx: number][] = [
    [34, 146, 38],
    [190, 66, 44],
    [108, 100, 34],
    [284, 84, 42],
    [352, 132, 36],
    [150, 152, 40],
    [268, 170, 36],
  ];
  return [
    contactShadow(196, 250, 170),
    ...crowns.map(([x, y, rx], i) => foliage(x, y, rx, rx * 0.58, i % 2 ? '#8ab552' : '#7da64a', i + 3)),
    toy(
      [20, 60, 340, 196],
      path('M166 252Q184 222 182 180H210Q208 222 230 252Q198 258 166 252Z', trunk),
      wood('M196 192Q170 150 116 146Q80 144 44 146M196 196Q168 130 176 96Q150 86 116 90', 12),
      wood(
        'M196 192Q200 110 216 80Q240 74 268 78M200 196Q240 170 250 168Q300 140 346 132M202 196Q226 172 262 170',
        12,
      ),
    ),
    ...goats.map(([x, branch, size, flip]) => prop('goat', x, branch - size * 0.42, size, { flip })),
    ...goats.map(([x, branch], i) =>
      foliage(x + (i % 2 ? 26 : -26), branch + 8, 17, 9, i % 2 ? '#8ab552' : '#7da64a', i),
    ),
    contactShadow(334, 250, 70),
    prop('goat', 334, 216, 72, { flip: true }),
  ];
}

/** Their legs were clothed against mosquitoes; today it is a custom. */
function donkeyInTrousers(): string[] {
  const trousers = (x: number, shade: number) => {
    const cloth = d`M${x - 19} 158H${x + 19}L${x + 15} 228H${x - 15}Z`;
    const checks = [168, 184, 200, 216].map((y) => rect([x - 20, y, 40, 6], 0, '#ff5247'));
    const lengths = [-9, 5].map((dx) =>
      rect([x + dx, 150, 6, 84], 0, { fill: '#2ea9f7', fillOpacity: 0.75 }),
    );
    return path(cloth, lit('#fff6e2', shade)) + clipped(path(cloth, '#000'), layers(checks, lengths));
  };
  return [contactShadow(206, 248, 240), steed({ coat: '#98a0b8', mane: '#4a4272', ears: 1, leg: trousers })];
}

function saharaSnow(): string[] {
  const snow = (line: string) => path(line, downward('#ffffff', '#d6e9f7'));
  return [
    prop('palm-tree', 310, 134, 138),
    snow('M-4 196Q60 168 130 190Q170 204 220 190Q300 166 384 200V270H-4Z'),
    path('M-4 214Q50 208 96 222Q60 236 -4 230ZM250 214Q310 200 384 222V236Q310 222 250 214Z', '#f0b46a'),
    contactShadow(166, 246, 210),
    at(170, 248, camel(1)),
    ...Array.from({ length: 34 }, (_, i) =>
      circle(((i * 0.7549 + 0.36) % 1) * 380, ((i * 0.5698) % 1) * 240, 2 + (i % 3), {
        fill: '#fff',
        fillOpacity: 0.95,
      }),
    ),
  ];
}

function blueTongue(): string[] {
  const coat = '#f5b942';
  const patch = '#b8692c';
  const neck = 'M236 270L222 150Q262 96 300 120L352 270Z';
  const head =
    'M132 132C126 112 146 102 166 104C190 84 212 66 250 72C282 78 296 104 288 132C278 158 246 160 226 156C200 164 150 160 132 132Z';
  const patches =
    'M246 176L268 168L280 186L266 206L244 198ZM292 146L312 156L318 180L294 182ZM290 204L322 196L334 222L300 234ZM240 220L272 218L280 246L244 254ZM292 252L340 244L350 274H296ZM232 142L254 136L262 152L238 162Z';
  return [
    path('M-6 70Q50 90 96 66', { stroke: '#7a5232', strokeWidth: 8 }),
    foliage(30, 60, 44, 26, '#6aa83a', 3),
    foliage(84, 90, 34, 20, '#7dbb46', 5),
    toy([220, 60, 140, 210], path(neck, downward(coat, lit(coat, -0.06)))),
    clipped(path(neck, '#000'), path(patches, { fill: patch, stroke: patch, strokeWidth: 7 })),
    toy(
      [50, 84, 130, 130],
      path('M150 146C130 168 108 190 84 176C62 162 66 122 92 110', { stroke: '#3d4270', strokeWidth: 15 }),
    ),
    path('M148 148C130 168 108 186 86 173', { stroke: '#6a70a8', strokeWidth: 3.4 }),
    toy(
      [126, 14, 220, 150],
      path('M246 78L242 34M268 80L274 36', { stroke: lit(coat, -0.05), strokeWidth: 9 }),
      circle(242, 30, 8, '#7a4526'),
      circle(275, 32, 8, '#7a4526'),
      path('M284 92C300 66 330 64 340 78C336 100 308 112 288 108Z', coat),
      path(head, downward(lit(coat, 0.06), coat)),
    ),
    path('M254 128L268 122L274 134L262 144ZM262 94L273 97L271 108L262 104Z', {
      fill: patch,
      stroke: patch,
      strokeWidth: 5,
    }),
    ellipse(158, 128, 27, 21, mix(coat, '#fff6e2', 0.55)),
    inkLine('M140 142Q160 154 190 146M146 120q5 -5 9 0', 3),
    eye(218, 106, 10),
    inkLine('M204 98Q216 88 232 97M204 98l-7 -4M210 93l-5 -6', 2.8),
    ellipse(212, 134, 10, 6, { fill: '#ff5f6e', fillOpacity: 0.35 }),
  ];
}

function fangedDeer(): string[] {
  const size = 284;
  const withoutAntlers = (colour: string) => (colour === '#bd9178' ? 'none' : colour);
  const fang = (x: number) => d`M${x} 104q-7 22 -3 42q9 -16 11 -42Z`;
  // They grow from under the lip, which covers their roots.
  const deer = layers(
    path(fang(61) + fang(74), { fill: '#fffdf0', stroke: colours.ink, strokeWidth: 2.4 }),
    prop('deer', size / 2, size / 2, size, { paint: withoutAntlers }),
  );
  return [contactShadow(196, 248, 180), at(56, -26, deer)];
}

/** It really leaves cubes behind. */
function wombat(): string[] {
  const fur = '#8f6f58';
  return [
    contactShadow(150, 246, 240),
    toy(
      [60, 180, 200, 72],
      ...[122, 226].map((x) => path(limbPath([x, 206], 22, [x, 232], 17), lit(fur, -0.12))),
    ),
    toy(
      [60, 180, 200, 72],
      ...[86, 194].map((x) => path(limbPath([x, 206], 23, [x, 232], 18), lit(fur, -0.03))),
    ),
    inkLine('M78 244v-8M87 246v-8M96 244v-8M186 244v-8M195 246v-8M204 244v-8', 2.4),
    toy(
      [30, 66, 240, 184],
      path(
        'M64 200C40 160 60 96 124 80C196 64 262 96 264 164C264 204 244 222 210 224H106Q78 222 64 200Z',
        downward(lit(fur, 0.07), fur),
      ),
    ),
    toy(
      [20, 80, 140, 130],
      ellipse(48, 106, 11, 19, lit(fur, -0.06), -20),
      ellipse(122, 102, 11, 19, lit(fur, -0.06), 20),
      path(
        'M84 94C124 94 144 122 142 152C140 186 116 202 86 202C54 202 32 186 30 154C28 122 48 94 84 94Z',
        downward(lit(fur, 0.1), lit(fur, 0.02)),
      ),
    ),
    ellipse(84, 172, 26, 18, lit(fur, 0.13)),
    eye(58, 144, 8),
    eye(110, 144, 8),
    path('M62 154Q84 140 106 154Q104 173 84 174Q64 173 62 154Z', '#3a2630'),
    ellipse(78, 157, 5, 2.4, { fill: '#fff', fillOpacity: 0.7 }),
    inkLine('M84 173V180M84 180Q74 188 66 182M84 180Q94 188 102 182', 2.8),
    at(84, 0, blush(38, 166)),
    path(
      'M176 92q12 2 20 10M206 104q12 6 16 16M186 122q12 2 20 10M222 140q8 8 10 18M176 156q12 2 18 10M212 176q8 6 10 14',
      {
        stroke: lit(fur, -0.12),
        strokeWidth: 3,
      },
    ),
    contactShadow(314, 250, 100),
    cube(294, 252, 31, '#8a5428'),
    cube(334, 250, 31, '#8a5428'),
    cube(314, 221, 31, '#8a5428'),
  ];
}

function platypus(): string[] {
  const fur = '#8a5f42';
  const bill = '#5d6a8c';
  const body =
    'M92 170C90 142 112 124 140 126C164 128 172 144 194 138C244 122 294 142 302 174C306 206 262 226 206 226C166 226 146 216 128 206C106 202 92 190 92 170Z';
  const tail = 'M286 168C312 146 348 142 364 160C374 180 360 210 334 214C312 216 294 206 284 196Z';
  const hairs = Array.from(
    { length: 9 },
    (_, i) => d`M${300 + (i % 3) * 22} ${166 + Math.floor(i / 3) * 15}q7 1 12 -2`,
  );
  const foot = (x: number) =>
    toy(
      [x - 26, 206, 52, 42],
      path(
        d`M${x - 8} 212L${x - 24} 238L${x - 12} 234L${x - 4} 242L${x + 6} 235L${x + 18} 239L${x + 10} 212Z`,
        '#e8a53a',
      ),
    );
  return [
    path('M-6 214Q90 196 190 204T386 196V272H-6Z', downward('#d9b27a', '#a97c4c')),
    grass(0, 380, 212, 30, '#6cae48', { height: 15, seed: 5 }),
    contactShadow(200, 242, 280),
    toy([276, 140, 96, 80], path(tail, lit(fur, -0.07))),
    path(hairs.join(''), { stroke: lit(fur, -0.2), strokeWidth: 2.6 }),
    foot(150),
    foot(262),
    toy(
      [8, 150, 110, 64],
      path(
        'M112 152C92 146 56 154 32 168C18 178 20 194 36 196C64 204 92 206 118 202Z',
        downward(lit(bill, 0.08), bill),
      ),
    ),
    inkLine('M30 184Q66 192 100 186', 3),
    inkLine('M48 170q4 -3 8 0', 2.6),
    toy([92, 110, 212, 120], path(body, downward(lit(fur, 0.1), fur))),
    clipped(path(body, '#000'), ellipse(186, 228, 96, 24, mix(fur, '#f3dcc0', 0.55))),
    path('M196 142q12 1 20 8M230 150q12 3 18 11M204 168q12 1 20 8M252 174q10 3 14 10', {
      stroke: lit(fur, -0.1),
      strokeWidth: 3,
    }),
    eye(130, 158, 8.4),
    ellipse(134, 180, 9, 5.6, { fill: '#ff5f6e', fillOpacity: 0.35 }),
    prop('egg', 322, 234, 34, { turn: 30 }),
    prop('egg', 346, 240, 32, { turn: -16 }),
  ];
}

function elephantPainter(): string[] {
  const paintPot = (x: number, paint: string) =>
    toy(
      [x - 14, 226, 28, 32],
      path(d`M${x - 10} 234L${x - 8} 252Q${x} 256 ${x + 8} 252L${x + 10} 234Z`, '#e9eefb'),
      ellipse(x, 234, 10, 4.4, paint),
      path(d`M${x - 6} 236v9`, { stroke: paint, strokeWidth: 4 }),
    );
  return [
    contactShadow(250, 248, 230),
    contactShadow(84, 250, 120),
    toy(
      [16, 30, 140, 226],
      path('M46 60L26 250M126 60L146 250M86 40V236', { stroke: '#b9793f', strokeWidth: 8 }),
      rect([28, 60, 116, 108], 4, '#fffdf5'),
      rect([20, 168, 132, 10], 3, '#c98d55'),
    ),
    path('M84 160Q82 134 88 118', { stroke: '#3fae3a', strokeWidth: 6 }),
    ...[0, 72, 144, 216, 288].map((turn) => at(88, 102, ellipse(0, -15, 9, 12, colours.pink), { turn })),
    circle(88, 102, 8, colours.yellow),
    path('M40 158q10 -10 18 0M112 156q8 -10 20 0', { stroke: '#5fce2b', strokeWidth: 5 }),
    path('M36 78q14 -8 26 2', { stroke: '#2ea9f7', strokeWidth: 6 }),
    prop('paintbrush', 168, 166, 72, { turn: 84 }),
    prop('elephant', 264, 142, 222),
    many(paintPot, [164, '#ff5247'], [188, '#ffc61f'], [212, '#2ea9f7']),
  ];
}

function stripedGiraffe(): string[] {
  const size = 256;
  // From an edge of the body to where it tapers off.
  const stripe = (x: number, y: number, tipX: number, tipY: number) => {
    const [wideX, wideY] = Math.abs(tipX - x) > Math.abs(tipY - y) ? [0, 5] : [5, 0];
    const [bendX, bendY] = [(x + tipX) / 2 + wideY * 0.6, (y + tipY) / 2 + wideY * 0.8];
    return path(
      d`M${x - wideX} ${y - wideY}Q${bendX - wideX} ${bendY - wideY} ${tipX} ${tipY}Q${bendX + wideX} ${bendY + wideY} ${x + wideX} ${y + wideY}Z`,
      '#6b3a20',
    );
  };
  const coat = layers(
    many(stripe, [112, 56, 76, 72], [66, 82, 104, 72], [122, 76, 84, 92], [74, 102, 116, 90]),
    many(stripe, [138, 94, 96, 112], [84, 124, 122, 110], [84, 142, 116, 128], [86, 160, 112, 146]),
    many(stripe, [138, 100, 124, 158], [156, 104, 144, 166], [174, 106, 162, 168], [192, 114, 178, 166]),
    many(stripe, [130, 176, 130, 132], [152, 174, 154, 134], [206, 140, 184, 156], [206, 160, 176, 172]),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      path(d`M90 ${178 + i * 13}q28 5 52 -2M150 ${182 + i * 13}q24 4 76 -6`, {
        stroke: '#6b3a20',
        strokeWidth: 5.4,
      }),
    ),
  );
  const plain = (colour: string) => (colour === '#d57657' ? '#ffb305' : colour);
  return [contactShadow(196, 250, 150), at(190 - size / 2, 4, coated('giraffe', size, coat, plain))];
}

function threeHumps(): string[] {
  return [contactShadow(196, 246, 220), at(200, 248, camel(3), { scale: 1.1 })];
}

function swappedPanda(): string[] {
  const swapped = (colour: string) => {
    const light = Number.parseInt(colour.slice(1, 3).padEnd(2, colour[1]), 16) / 255;
    return mix('#f4f6fb', '#33303f', light);
  };
  const bamboo = (x: number, turn: number) =>
    at(
      x,
      280,
      toy(
        [-10, -280, 20, 284],
        ...[0, 1, 2, 3, 4].map((i) => rect([-7, -56 * (i + 1), 14, 54], 4, '#7cc04a')),
      ),
      { turn },
    );
  return [
    bamboo(46, 3),
    bamboo(338, -4),
    bamboo(366, 2),
    contactShadow(190, 248, 170),
    // The sprig that it holds.
    toy(
      [60, 96, 80, 116],
      path('M100 204L96 116', { stroke: '#7cc04a', strokeWidth: 7 }),
      path('M96 120Q70 116 66 96Q92 98 96 120ZM97 132Q122 126 124 104Q100 108 97 132Z', '#5fa83a'),
    ),
    at(
      190,
      250,
      plush(prop('panda', 0, -146, 120, { paint: swapped }) + eye(-25, -148, 7) + eye(25, -148, 7), {
        fur: '#3a3646',
        belly: '#4a4658',
        limbs: '#f4f6fb',
        paws: [
          [-78, -72],
          [40, -58],
        ],
      }),
      { scale: 1.16 },
    ),
  ];
}

/** Its tongue is tied to the floor of its mouth. */
function crocodileLicks(): string[] {
  const tongue = toy(
    [-200, -92, 260, 60],
    path('M-4 -70C-50 -56 -100 -60 -142 -72C-166 -80 -184 -74 -188 -62', {
      stroke: '#ff7a92',
      strokeWidth: 22,
      strokeLinecap: 'butt',
    }),
  );
  const throat = path('M-38 -91L-11 -87Q-4 -72 -1 -60L-40 -57Q-18 -72 -38 -91Z', '#7a1f3a');
  const teeth = path(
    'M-136 -100l7 14l7 -12l8 14l7 -12l8 14l7 -12l8 14l7 -12l8 14l7 -12l8 14l7 -12ZM-126 -50l7 -13l7 12l8 -13l7 12',
    '#fffdf0',
  );
  return [
    at(234, 268, crocodileHead(throat + tongue + teeth)),
    prop('soft-ice-cream', 38, 196, 112, { turn: 8 }),
  ];
}
