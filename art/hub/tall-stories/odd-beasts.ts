// Animals that nobody has met yet.
import { catHead } from '../../kit/cat.ts';
import { colours, lit } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { cast } from '../../kit/people/cast.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { glow } from '../../kit/scenery/sky.ts';
import { limbPath, softPath } from '../../kit/shapes.ts';
import { at, circle, clipped, d, downward, ellipse, layers, type Point, path, rect } from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { loneHand, snore, sweat } from './alive.ts';
import { continents } from './continents.ts';
import { camel, steed } from './figures.ts';
import { cave } from './places.ts';
import { bed, cord, many, straw } from './props.ts';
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
  const map = at(size * 0.59, size * 0.5, path(continents, '#3f3a4a'), { scale: size * 0.00178 });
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
    path('M98 206H308', { stroke: '#e8b07a', strokeWidth: 7 }),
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

/** The bird had wondered for weeks why it was so warm. */
function hippoEgg(): string[] {
  const shell = downward('#fffdf2', '#f1dcb4');
  return [
    contactShadow(170, 250, 280),
    straw(170, 232, 264),
    prop('hippopotamus', 176, 110, 176),
    toy(
      [60, 132, 220, 96],
      path(
        'M68 152L94 136L116 158L142 138L168 160L194 138L220 158L246 136L274 152C274 200 228 226 170 226S68 200 68 152Z',
        shell,
      ),
    ),
    many(
      (x, y, radius) => ellipse(x, y, radius, radius * 0.66, '#e2c08a'),
      [110, 180, 9],
      [200, 196, 11],
      [236, 174, 7],
    ),
    toy(
      [82, 24, 110, 76],
      path('M94 88C94 58 114 44 136 44C158 44 178 58 178 88L164 78L150 90L136 78L122 90L108 78Z', shell),
    ),
    straw(170, 232, 264, { front: true }),
    contactShadow(338, 250, 70),
    prop('bird', 336, 212, 84),
  ];
}

function camelTap(): string[] {
  return [
    contactShadow(200, 246, 220),
    at(176, 248, camel(1), { scale: 1.06 }),
    at(
      -56,
      12,
      toy(
        [196, 68, 90, 60],
        path('M206 92H250Q266 92 266 108V118H250V108H206Z', downward('#e9eefb', '#8f9cc0')),
        rect([224, 76, 8, 18], 2, '#8f9cc0'),
        rect([212, 70, 32, 9], 4, '#ff5247'),
      ),
    ),
    path('M202 132V214', { stroke: '#5fc4f5', strokeWidth: 9 }),
    path('M200 136V208', { stroke: '#fff', strokeWidth: 2.4, strokeOpacity: 0.8 }),
    toy([174, 190, 58, 62], path('M180 196H226L220 248H186Z', { fill: '#dff4ff', fillOpacity: 0.9 })),
    path('M183 214H223L219 244H187Z', '#4fb8ef'),
  ];
}

/** Where others hang by their feet, it has furnished the ceiling. */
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
  const head = layers(
    toy(
      [-54, 0, 108, 100],
      ear(-26, -20),
      ear(26, 20),
      ellipse(0, 66, 34, 29, downward(lit(fur, 0.08), fur)),
    ),
    inkLine('M-20 62Q-13 69 -6 62M6 62Q13 69 20 62M-8 80Q0 86 8 80', 3),
    path('M-6 82l3 7l3 -6ZM6 82l-3 7l-3 -6Z', '#fff'),
    blush(23, 74),
  );
  const lamp = layers(
    toy(
      [-30, -120, 60, 124],
      rect([-24, -48, 48, 48], 4, '#b9793f'),
      rect([-3, -76, 6, 30], 1, '#8a5a34'),
      path('M-11 -102H11L21 -74H-21Z', '#ffd95a'),
    ),
    circle(0, -24, 4, '#ffe08a'),
  );
  return [
    glow(60, 108, 70, 60, '#ffe9a0', 0.6),
    at(380, 276, bed(166, 158, 190, '#3a5fc8', at(166, 50, head, { scale: 1.12 })), { turn: 180 }),
    at(60, 26, lamp, { turn: 180 }),
    toy([-20, -30, 420, 60], rect([-10, -20, 400, 46], 0, downward('#8a5a3a', '#c08a58'))),
    path('M40 -4V22M118 -4V22M196 -4V22M274 -4V22M352 -4V22', { stroke: '#8a5a3a', strokeWidth: 3 }),
    snore(316, 214, 50),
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
    sweat(112, 190, 40),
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
    contactShadow(364, 248, 40),
    toy([208, 20, 170, 234], rect([214, 28, 11, 220], 4, '#b9793f'), rect([358, 28, 11, 220], 4, '#b9793f')),
    path('M220 44Q290 62 364 44', { stroke: '#fffdf5', strokeWidth: 3.4 }),
    ...[242, 262, 282, 302, 322, 342].map((x, i) => stripe(x, 66 + (i % 3) * 14)),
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
    contactShadow(294, 250, 120),
    prop('bucket', 294, 210, 84),
  ];
}

/** A giraffe is no trouble until it wants to look out. */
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
  const head = layers(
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
  const body =
    'M132 112C120 130 110 172 106 208C104 246 124 250 170 250S236 246 234 208C230 172 220 130 208 112Q170 90 132 112Z';
  return [
    contactShadow(176, 248, 230),
    toy([40, 180, 110, 70], path('M126 220Q80 250 52 224', { stroke: fur, strokeWidth: 18 })),
    toy([100, 90, 140, 164], path(body, downward(lit(fur, 0.05), lit(fur, -0.04)))),
    toy(
      [80, 210, 180, 44],
      ellipse(118, 238, 32, 13, lit(fur, -0.04)),
      ellipse(222, 238, 32, 13, lit(fur, -0.04)),
    ),
    at(-20, 2, head),
    at(182, 138, giraffe, { scale: 1.16, turn: 16 }),
    toy([114, 170, 114, 70], path('M120 178Q170 196 222 178Q228 234 171 234T120 178Z', lit(fur, 0.1))),
    toy([100, 130, 60, 70], path(limbPath([124, 140], 12, [140, 184], 9), fur)),
    toy([190, 130, 60, 70], path(limbPath([216, 140], 12, [206, 184], 9), fur)),
  ];
}

/** Cats are known to be liquid. */
function pouredCat(): string[] {
  const tail = softPath([
    [216, 67],
    [238, 56],
    [262, 70],
    [272, 100],
    [268, 150],
    [264, 206],
    [228, 206],
    [232, 150],
    [238, 106],
    [234, 84],
    [220, 77],
  ]);
  const stripes =
    'M244 52L240 72M268 66L250 82M280 98L256 102M280 130L254 130M222 116L246 118M222 142L244 142';
  return [
    toy(
      [-30, 36, 80, 50],
      path('M-20 74L36 58', { stroke: '#2f8df2', strokeWidth: 27, strokeLinecap: 'butt' }),
    ),
    at(
      -46,
      0,
      layers(
        prop('teapot', 158, 64, 136, { flip: true, turn: 24 }),
        toy([200, 44, 90, 170], path(tail, '#ffa03a')),
        clipped(path(tail, '#000'), path(stripes, { stroke: '#e2671a', strokeWidth: 7 })),
        catHead('ginger', { x: 240, y: 170, scale: 0.94 }, { lids: 0 }),
        toy(
          [168, 192, 180, 66],
          path('M304 206Q344 204 338 226Q332 240 300 234', { stroke: '#ffffff', strokeWidth: 10 }),
          path('M174 198H306Q306 244 272 252H208Q174 244 174 198Z', downward('#ffffff', '#d3def0')),
        ),
        path('M180 214H300', { stroke: '#5f9ff0', strokeWidth: 6 }),
        toy([186, 182, 110, 34], ellipse(206, 198, 14, 11, '#fff1d8'), ellipse(274, 198, 14, 11, '#fff1d8')),
      ),
    ),
    loneHand(34, 58, 42, 'fist', cast.tim.skin, { turn: -14 }),
  ];
}

function snakeHose(): string[] {
  const body = 'M54 96C50 150 64 236 130 232S176 168 214 190S252 176 240 122';
  const jets = [0, 1, 2, 3].map(
    (i) => d`M272 92Q${300 + i * 9} ${58 + i * 6} ${300 + i * 17} ${166 - i * 5}`,
  );
  return [
    contactShadow(24, 250, 60) + contactShadow(314, 250, 110),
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
    path(jets.join(''), { stroke: '#2f8fd8', strokeWidth: 6.4, strokeOpacity: 0.5 }),
    path(jets.join(''), { stroke: '#dff4ff', strokeWidth: 3.6 }),
    toy(
      [212, 66, 70, 66],
      path('M240 128C218 122 214 94 232 82C246 72 270 80 274 90C278 102 262 122 240 128Z', '#7ccc56'),
    ),
    eye(242, 92, 5.4),
    ellipse(270, 93, 5, 6.4, { fill: '#8d2238', stroke: colours.ink, strokeWidth: 2.2 }),
    prop('tulip', 292, 212, 80),
    prop('sunflower', 334, 204, 92),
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
  const wool = (x: number, y: number) =>
    toy(
      [x - 24, y - 18, 48, 30],
      many(
        (dx, dy, radius) => circle(x + dx, y + dy, radius, '#fff'),
        [-12, 0, 7],
        [-4, -6, 8],
        [6, -5, 8],
        [13, 1, 6],
      ),
      rect([x - 14, y - 2, 28, 9], 4, '#fff'),
    );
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
    prop('scissors', 218, 106, 66, { turn: 130 }),
    prop('crab', 264, 172, 160),
    many(wool, [186, 250], [30, 252]),
  ];
}

function longArms(): string[] {
  const reach = (x: number, y: number, turn: number, hand: string) => {
    const links = Array.from({ length: 6 }, (_, i) => d`M${-i * 18} -10l-18 20M${-i * 18} 10l-18 -20`).join(
      '',
    );
    return at(x, y, cord(links, '#ffc61f', 5) + at(-122, 0, hand, { turn: -turn }), { turn });
  };
  const glove = () => '#ffffff';
  return [
    contactShadow(276, 248, 170),
    prop('t-rex', 272, 138, 218),
    reach(216, 156, 34, prop('hand-with-fingers-splayed', 0, -12, 66, { paint: glove, turn: -24 })),
    reach(246, 172, -10, prop('bouquet', -10, -6, 84, { turn: -24 })),
  ];
}
