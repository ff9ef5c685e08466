// Animals that nobody has met yet.
import { catHead } from '../../kit/cat.ts';
import { colours, lit } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { glow } from '../../kit/scenery/sky.ts';
import { limbPath } from '../../kit/shapes.ts';
import { at, circle, clipped, d, downward, ellipse, layers, type Point, path, rect } from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { continents } from './continents.ts';
import { camel, steed } from './figures.ts';
import { cave } from './places.ts';
import { cord } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { coated, eye, prop, told, toy } from './telling.ts';

export const oddBeasts: Stories = {
  real: {},
  fake: {
    84: told(worldCow, valley, 'spring', 'day', 3),
    93: told(stretchDachshund, street, 4),
    100: told(hippoEgg, habitat, 'jungle', 3),
    104: told(camelTap, habitat, 'desert', 3),
    108: told(batInBed, cave),
    112: told(strongAnt, habitat, 'meadow', 5),
    123: told(washedZebra, habitat, 'savanna', 4),
    132: told(fullPouch, habitat, 'desert', 5),
    135: told(pouredCat, habitat, 'table', 3),
    138: told(snakeHose, habitat, 'meadow', 6),
    147: told(elephantOnWeb, habitat, 'jungle', 6),
    151: told(crabBarber, coast, 'palms', 'day', 5),
    152: told(longArms, valley, 'summer', 'day', 6),
  },
};

function worldCow(): string[] {
  const size = 300;
  const plain = (colour: string) => (colour === '#4d4d4d' ? '#dfdfdf' : colour);
  const map = at(size * 0.6, size * 0.5, path(continents, '#3f3a4a'), { scale: size * 0.00196 });
  return [contactShadow(200, 248, 230), at(34, -30, coated('cow', size, map, plain))];
}

/** The bus that wags its tail. */
function stretchDachshund(): string[] {
  const fur = '#a8613a';
  const leg = (x: number, colour: string) =>
    toy(
      [x - 16, 190, 34, 62],
      path(limbPath([x, 200], 11, [x, 236], 9), colour),
      ellipse(x - 4, 242, 14, 8, lit(colour, 0.05)),
    );
  const legs = [104, 172, 240, 308];
  return [
    contactShadow(200, 248, 340, 0.3),
    legs.map((x) => leg(x + 16, lit(fur, -0.1))).join(''),
    prop('rabbit', 156, 132, 86),
    prop('cat', 224, 130, 90),
    prop('rooster', 292, 132, 84),
    toy(
      [60, 130, 320, 90],
      path('M330 180Q360 172 366 142', { stroke: fur, strokeWidth: 9 }),
      path(
        'M84 172C110 156 150 168 210 166S310 156 334 170C348 186 340 210 316 212H100C78 210 70 186 84 172Z',
        downward(lit(fur, 0.06), lit(fur, -0.04)),
      ),
    ),
    path('M98 206H318', { stroke: '#e8b07a', strokeWidth: 9 }),
    legs.map((x) => leg(x, fur)).join(''),
    toy(
      [6, 100, 120, 100],
      path('M70 194L62 150L104 142L112 188Z', fur),
      path(limbPath([72, 140], 27, [26, 158], 13), lit(fur, 0.03)),
    ),
    toy([66, 116, 50, 80], path('M76 122C104 116 114 150 104 182C92 196 74 184 74 162Z', lit(fur, -0.1))),
    ellipse(17, 152, 8, 6.5, '#2a1a26'),
    eye(54, 136, 6.4),
    inkLine('M20 168Q34 176 46 168', 3),
    path('M70 188Q92 198 112 186', { stroke: '#ff5247', strokeWidth: 8 }),
    circle(90, 199, 6, colours.yellow),
  ];
}

function hippoEgg(): string[] {
  const shell = downward('#fffdf2', '#f1dcb4');
  return [
    contactShadow(180, 248, 270),
    toy([40, 196, 280, 60], path('M52 206Q180 180 308 206Q300 252 180 252T52 206Z', '#a9744a')),
    path('M64 214l60 24M90 208l80 34M150 204l76 38M296 214l-60 26M270 206l-90 40M210 204l-90 38', {
      stroke: '#7a4d2e',
      strokeWidth: 4,
    }),
    prop('hippopotamus', 186, 116, 176),
    toy(
      [70, 138, 220, 96],
      path(
        'M78 158L104 142L126 164L152 144L178 166L204 144L230 164L256 142L284 158C284 206 238 232 180 232S78 206 78 158Z',
        shell,
      ),
    ),
    ellipse(120, 186, 9, 6, '#e2c08a'),
    ellipse(210, 206, 11, 7, '#e2c08a'),
    ellipse(246, 180, 7, 5, '#e2c08a'),
    toy(
      [92, 30, 110, 76],
      path('M104 94C104 64 124 50 146 50C168 50 188 64 188 94L174 84L160 96L146 84L132 96L118 84Z', shell),
    ),
    prop('bird', 340, 184, 74),
    path('M338 128q2 -14 12 -12q10 6 -4 16v5M346 146v1', { stroke: '#fff', strokeWidth: 5 }),
  ];
}

function camelTap(): string[] {
  return [
    contactShadow(200, 246, 220),
    at(172, 248, camel(1), { scale: 1.06 }),
    toy(
      [196, 68, 90, 60],
      path('M206 92H250Q266 92 266 108V118H250V108H206Z', downward('#e9eefb', '#8f9cc0')),
      rect([224, 76, 8, 18], 2, '#8f9cc0'),
      rect([212, 70, 32, 9], 4, '#ff5247'),
    ),
    path('M258 118V206', { stroke: '#5fc4f5', strokeWidth: 9 }),
    path('M256 122V200', { stroke: '#fff', strokeWidth: 2.4, strokeOpacity: 0.8 }),
    toy([230, 176, 58, 76], path('M236 182H282L276 248H242Z', { fill: '#dff4ff', fillOpacity: 0.9 })),
    path('M239 204H279L275 244H243Z', '#4fb8ef'),
  ];
}

function batInBed(): string[] {
  const fur = '#7a5a78';
  const ear = (x: number, turn: number) =>
    at(
      x,
      66,
      path('M-15 8C-24 -20 -14 -44 0 -52C14 -44 24 -20 15 8Z', fur) +
        path('M-7 2C-12 -16 -8 -30 0 -36C8 -30 12 -16 7 2Z', '#e8a0b0'),
      { turn },
    );
  const bed = layers(
    toy(
      [-134, -10, 268, 150],
      rect([-130, 20, 18, 112], 6, '#9a5f3a'),
      rect([112, 50, 18, 82], 6, '#9a5f3a'),
      rect([-118, 84, 236, 30], 4, '#b9793f'),
      rect([-114, 62, 230, 32], 10, '#fffdf5'),
    ),
    toy([-112, 30, 96, 52], rect([-108, 36, 88, 40], 16, '#ffffff')),
    at(
      -64,
      -32,
      layers(
        toy(
          [-54, 0, 108, 100],
          ear(-26, -20),
          ear(26, 20),
          ellipse(0, 66, 34, 29, downward(lit(fur, 0.08), fur)),
        ),
        inkLine('M-20 62Q-13 69 -6 62M6 62Q13 69 20 62M-8 80Q0 86 8 80', 3),
        path('M-6 82l3 7l3 -6ZM6 82l-3 7l-3 -6Z', '#fff'),
        blush(23, 74),
      ),
    ),
    toy(
      [-40, 34, 160, 70],
      path('M-34 56Q-10 34 30 40Q90 34 112 62V100H-30Q-44 78 -34 56Z', downward('#5f8ff0', '#3a5fc8')),
    ),
    [0, 34, 68].map((x) => circle(x, 64 + (x % 4) * 6, 6, { fill: '#ffe08a', fillOpacity: 0.9 })),
    path('M-34 58Q-14 46 4 46', { stroke: '#fff', strokeWidth: 7 }),
  );
  return [
    toy([-20, -30, 420, 66], rect([-10, -20, 400, 48], 0, downward('#8a5a3a', '#c08a58'))),
    path('M40 -4V24M118 -4V24M196 -4V24M274 -4V24M352 -4V24', { stroke: '#8a5a3a', strokeWidth: 3 }),
    toy([70, 14, 270, 30], rect([84, 22, 244, 12], 6, '#e0607a')),
    at(206, 170, bed, { turn: 180, scale: 1.06 }),
    glow(38, 132, 62, 56, '#ffe9a0', 0.6),
    toy(
      [8, 20, 60, 116],
      rect([16, 26, 44, 44], 4, '#b9793f'),
      rect([35, 66, 6, 28], 1, '#8a5a34'),
      path('M28 92H48L58 118H18Z', '#ffd95a'),
    ),
    circle(38, 50, 4, '#ffe08a'),
    prop('zzz', 308, 226, 44),
  ];
}

function strongAnt(): string[] {
  const leaf =
    'M84 146C112 128 180 134 216 136C256 132 296 138 316 130C306 154 262 166 208 164C160 166 108 162 84 146Z';
  return [
    contactShadow(190, 248, 190),
    prop('ant', 190, 194, 120),
    toy([78, 124, 244, 46], path(leaf, downward('#8fdc4a', '#4fae38'))),
    path('M96 147Q200 158 306 137', { stroke: '#3f8f30', strokeWidth: 3 }),
    prop('rhinoceros', 202, 78, 150),
    path(
      'M112 192Q118 180 108 170Q98 182 112 192ZM276 192Q286 184 278 170Q266 190 276 192ZM296 212Q306 206 302 194Q288 198 296 212Z',
      { fill: '#7fd4ff', stroke: colours.ink, strokeWidth: 2 },
    ),
    prop('lady-beetle', 52, 226, 40),
    prop('bug', 334, 222, 48, { flip: true }),
  ];
}

function washedZebra(): string[] {
  const stripe = (x: number, length: number) => {
    const wave = d`M${x} 56q-9 ${length * 0.25} 0 ${length * 0.5}t0 ${length * 0.5}`;
    return layers(
      path(wave, { stroke: '#fff', strokeWidth: 13, strokeOpacity: 0.5 }),
      path(wave, { stroke: '#2f2c3a', strokeWidth: 9 }),
      rect([x - 3.5, 45, 7, 17], 2, { fill: '#ff6fae', stroke: colours.ink, strokeWidth: 1.8 }),
      path(d`M${x} ${66 + length}q-5 9 0 12q5 -3 0 -12Z`, '#7fd4ff'),
    );
  };
  const towel = 'M186 96Q230 106 282 94L290 188Q236 202 182 190Z';
  return [
    contactShadow(116, 248, 190),
    toy([208, 20, 24, 234], rect([214, 28, 11, 220], 4, '#b9793f')),
    path('M220 44Q290 62 384 40', { stroke: '#fffdf5', strokeWidth: 3.4 }),
    ...[244, 267, 290, 313, 336, 359].map((x, i) => stripe(x, 66 + (i % 3) * 14)),
    at(
      -22,
      56,
      layers(
        steed({ coat: '#f6f2ee', mane: '#3a3444' }),
        toy([176, 86, 120, 116], path(towel, downward('#ff9ac6', '#f0649f'))),
        clipped(
          path(towel, '#000'),
          path('M170 174Q236 188 300 172M170 184Q236 198 300 182', { stroke: '#fff', strokeWidth: 4 }),
        ),
      ),
      { scale: 0.77 },
    ),
    contactShadow(268, 246, 60),
    prop('soap', 268, 226, 46),
    prop('bubbles', 334, 200, 62),
  ];
}

function fullPouch(): string[] {
  const fur = '#c9784a';
  const ear = (x: number, turn: number) =>
    at(
      x,
      66,
      path('M-12 10C-20 -20 -12 -50 0 -60C12 -50 20 -20 12 10Z', fur) +
        path('M-5 4C-10 -16 -6 -36 0 -44C6 -36 10 -16 5 4Z', '#f7c9b0'),
      { turn },
    );
  const giraffe = clipped(
    rect([-16, -200, 300, 256], 0, '#000'),
    prop('giraffe', 6, 60, 250, { flip: true }),
  );
  const joey = layers(
    toy(
      [130, 8, 120, 126],
      ear(168, -14),
      ear(212, 14),
      path(
        'M190 50C216 50 230 68 228 90C226 114 210 128 190 128S154 114 152 90C150 68 164 50 190 50Z',
        downward(lit(fur, 0.06), fur),
      ),
    ),
    ellipse(190, 108, 20, 17, '#f7d9c4'),
    eye(172, 86, 7),
    eye(208, 86, 7),
    ellipse(190, 100, 8, 6, '#33202c'),
    inkLine('M180 114Q190 122 200 114M164 72Q172 66 180 70M200 70Q208 66 216 72', 2.8),
  );
  return [
    contactShadow(190, 248, 210),
    toy([60, 180, 110, 70], path('M150 220Q90 250 66 226', { stroke: fur, strokeWidth: 18 })),
    toy(
      [110, 80, 160, 172],
      path(
        'M150 110C130 150 122 200 132 232C150 250 230 250 248 232C258 200 250 150 230 110C220 84 160 84 150 110Z',
        downward(lit(fur, 0.05), lit(fur, -0.04)),
      ),
    ),
    toy(
      [100, 210, 180, 44],
      ellipse(136, 236, 32, 13, lit(fur, -0.04)),
      ellipse(244, 236, 32, 13, lit(fur, -0.04)),
    ),
    at(-26, 2, joey),
    at(192, 132, giraffe, { scale: 1.16, turn: 16 }),
    toy([138, 170, 104, 66], path('M144 178Q190 196 236 178Q240 232 190 232T144 178Z', lit(fur, 0.1))),
    toy([120, 130, 60, 70], path(limbPath([146, 144], 12, [160, 182], 9), fur)),
    toy([200, 130, 60, 70], path(limbPath([238, 144], 12, [226, 182], 9), fur)),
  ];
}

function pouredCat(): string[] {
  const flow = 'M222 70C244 74 246 100 242 130V196';
  const poured = [
    toy([190, 40, 90, 170], path(flow, { stroke: '#ffa03a', strokeWidth: 34 })),
    path(flow, { stroke: '#e2671a', strokeWidth: 34, strokeDasharray: '7 15', strokeLinecap: 'butt' }),
    path(flow, { stroke: '#ffa03a', strokeWidth: 14 }),
    prop('teapot', 158, 64, 136, { flip: true, turn: 24 }),
    catHead('ginger', { x: 240, y: 170, scale: 0.94 }, { lids: 0 }),
    toy(
      [168, 192, 180, 66],
      path('M304 206Q344 204 338 226Q332 240 300 234', { stroke: '#ffffff', strokeWidth: 10 }),
      path('M174 198H306Q306 244 272 252H208Q174 244 174 198Z', downward('#ffffff', '#d3def0')),
    ),
    path('M180 214H300', { stroke: '#5f9ff0', strokeWidth: 6 }),
    toy([186, 182, 110, 34], ellipse(206, 198, 14, 11, '#fff1d8'), ellipse(274, 198, 14, 11, '#fff1d8')),
  ];
  return [at(-46, 0, layers(poured))];
}

function snakeHose(): string[] {
  const body = 'M54 96C50 150 64 236 130 232S176 168 220 190S262 176 250 128';
  return [
    toy([2, 30, 60, 226], rect([10, 38, 22, 212], 5, downward('#c98d55', '#a9673a'))),
    toy(
      [8, 40, 64, 70],
      path('M26 62H52Q62 62 62 74V92H44V78H26Z', downward('#e9eefb', '#8f9cc0')),
      rect([38, 48, 8, 14], 2, '#8f9cc0'),
      rect([28, 42, 28, 9], 4, '#ff5247'),
    ),
    toy([30, 80, 250, 170], path(body, { stroke: '#6cc04a', strokeWidth: 24 })),
    path(body, {
      stroke: '#ffe04a',
      strokeWidth: 24,
      strokeDasharray: '8 22',
      strokeLinecap: 'butt',
      strokeOpacity: 0.85,
    }),
    ...[0, 1, 2, 3, 4].map((i) =>
      path(d`M274 96Q${300 + i * 8} ${54 + i * 10} ${306 + i * 13} ${150 + i * 6}`, {
        stroke: '#bfeaff',
        strokeWidth: 4.5,
        strokeDasharray: '12 8',
      }),
    ),
    toy(
      [226, 72, 62, 66],
      path('M250 134C230 128 228 100 244 88C258 76 284 84 284 98C284 112 272 130 250 134Z', '#7ccc56'),
    ),
    eye(252, 98, 5),
    circle(282, 98, 6, '#33303f'),
    prop('tulip', 294, 208, 76),
    prop('sunflower', 334, 200, 80),
    prop('blossom', 314, 238, 38),
  ];
}

function elephantOnWeb(): string[] {
  const [x, y] = [190, 118];
  const spokes = Array.from({ length: 12 }, (_, i): Point => {
    const angle = (i / 12) * 2 * Math.PI + 0.1;
    return [x + Math.cos(angle) * 210, y + Math.sin(angle) * 150];
  });
  const ring = (share: number) => {
    const points = spokes.map(([px, py]): Point => [x + (px - x) * share, y + (py - y) * share]);
    return points.map(([px, py], i) => {
      const [nx, ny] = points[(i + 1) % points.length]!;
      const [mx, my] = [
        (px + nx) / 2 + (x - (px + nx) / 2) * 0.16,
        (py + ny) / 2 + (y - (py + ny) / 2) * 0.16,
      ];
      return d`M${px} ${py}Q${mx} ${my} ${nx} ${ny}`;
    });
  };
  const threads =
    spokes.map(([px, py]) => d`M${x} ${y}L${x + (px - x) * 2} ${y + (py - y) * 2}`).join('') +
    [0.26, 0.42, 0.58, 0.74, 0.9].flatMap(ring).join('');
  return [
    path(threads, { stroke: colours.plum, strokeWidth: 4.4, strokeOpacity: 0.35 }),
    path(threads, { stroke: '#ffffff', strokeWidth: 2.6 }),
    prop('elephant', 190, 132, 176, { turn: -6 }),
    prop('spider', 330, 54, 56, { turn: 20 }),
  ];
}

/** On the beach every day, and never out of fashion. */
function crabBarber(): string[] {
  const steel = downward('#eef2fb', '#8f9cc0');
  return [
    contactShadow(110, 248, 150) + contactShadow(268, 248, 150),
    toy([330, 90, 44, 164], rect([346, 110, 10, 136], 4, '#c9d2e6'), ellipse(351, 246, 17, 6, '#8f9cc0')),
    prop('barber-pole', 351, 78, 92),
    toy(
      [20, 60, 180, 194],
      path('M168 96Q186 100 184 130L176 208H148Z', '#e8503f'),
      rect([100, 214, 16, 30], 3, steel),
      ellipse(108, 246, 46, 7, steel),
      path('M64 216L44 236H30', { stroke: '#8f9cc0', strokeWidth: 7 }),
    ),
    prop('ewe', 104, 122, 164),
    toy([36, 130, 130, 84], path('M62 142Q100 168 146 140L164 206H44Z', downward('#ffffff', '#cfe0f8'))),
    path('M74 156L62 204M102 162V204M132 154L146 204', { stroke: '#9fb8e0', strokeWidth: 3 }),
    toy([34, 196, 152, 30], rect([40, 201, 138, 19], 8, '#e8503f')),
    prop('crab', 264, 172, 160),
    prop('scissors', 214, 104, 62, { turn: 130 }),
    ...[
      [176, 240],
      [198, 248],
      [20, 250],
      [186, 252],
    ].map(([px, py]) => circle(px!, py!, 8, { fill: '#fff', stroke: '#cdd3e0', strokeWidth: 2 })),
  ];
}

function longArms(): string[] {
  const reach = (turn: number, hand: string) => {
    const links = Array.from({ length: 6 }, (_, i) => d`M${-i * 18} -10l-18 20M${-i * 18} 10l-18 -20`).join(
      '',
    );
    return at(206, 150, cord(links, '#ffc61f', 5) + at(-122, 0, hand, { turn: -turn }), { turn });
  };
  const glove = () => '#ffffff';
  return [
    contactShadow(276, 248, 170),
    prop('t-rex', 272, 138, 218),
    reach(34, prop('hand-with-fingers-splayed', 0, -12, 66, { paint: glove, turn: -24 })),
    reach(-16, prop('bouquet', -10, -6, 84, { turn: -24 })),
  ];
}
