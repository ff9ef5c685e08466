// Trees, fruit and flowers.
import { colours, lit, tone } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { foliage, grass } from '../../kit/scenery/plants.ts';
import { across, at, circle, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { crops, field, valley, wood } from '../grounds/landscapes.ts';
import type { Stories } from './story.ts';
import { eye, prop, told, toy } from './telling.ts';

export const plants: Stories = {
  real: {
    2: told(squareWatermelon, habitat, 'table', 4),
    12: told(rainbowBark, habitat, 'jungle', 8),
    54: told(pineapplePlant, field, crops.tea, 'day', 4),
    81: told(crookedForest, wood, 'summer', 'mist', 5),
  },
  fake: {
    23: told(blueStrawberries, habitat, 'table', 5),
    80: told(spaghettiTree, valley, 'summer', 'day', 5),
    86: told(shavingCactus, habitat, 'desert', 6),
    129: told(beaversPencils, habitat, 'forest', 6),
    139: told(trumpetFlowers, field, crops.tulips, 'day', 6),
    144: told(travellingTree, valley, 'autumn', 'day', 8),
  },
};

/** Grown in a glass box, so that it does not roll. */
function squareWatermelon(): string[] {
  const [left, right, top] = [
    'M96 84L190 116V240L96 204Z',
    'M284 84L190 116V240L284 204Z',
    'M96 84L190 54L284 84L190 116Z',
  ];
  const band = (x: number, y: number) => d`M${x} ${y - 40}q-7 20 0 40t-3 40t4 40t-2 44t3 40`;
  const leftBands = [108, 128, 148, 168, 184].map((x, i) => band(x, 78 + i * 7)).join('');
  const rightBands = [200, 218, 238, 258, 276].map((x, i) => band(x, 106 - i * 7)).join('');
  const topBands = 'M118 78L214 108M142 70L238 100M166 62L262 92';
  const dark = { stroke: '#2a6b34', strokeWidth: 8 };
  const face = (shape: string, green: string, bands: string) =>
    path(shape, green) + clipped(path(shape, '#000'), path(bands, dark));
  return [
    contactShadow(196, 236, 250, 0.4),
    toy(
      [90, 20, 200, 226],
      path('M190 84Q186 50 206 32', { stroke: '#7a9a3a', strokeWidth: 8 }),
      face(left, '#8fd05a', leftBands),
      face(right, '#63ae44', rightBands),
      face(top, '#a9e06a', topBands),
    ),
    prop('watermelon', 324, 210, 84, { turn: 6 }),
  ];
}

/** Rainbow eucalyptus sheds its bark in strips, each of which ages in other colours. */
function rainbowBark(): string[] {
  const random = chance(12);
  const paints = ['#5fce4a', '#ff8a3a', '#7a5fd8', '#2fa8d8', '#e0506a', '#ffc23a', '#3a9a5a'];
  const trunk = 'M112 272C132 200 128 90 116 -6H268C254 90 252 200 274 272Z';
  /** Long strips that taper to both ends; all follow the trunk, which is widest at the foot. */
  const strips = Array.from({ length: 110 }, (_, i) => {
    const [x, y, long, wide] = [
      random.between(112, 268),
      random.between(-190, 230),
      random.between(110, 260),
      random.between(6, 11),
    ];
    const lean = ((x - 190) / 190) * 14;
    const paint = lit(paints[i % 7]!, random.between(-0.05, 0.05));
    return path(
      d`M${x} ${y}C${x + wide} ${y + long * 0.25} ${x + wide + lean} ${y + long * 0.7} ${x + lean} ${y + long}C${x - wide + lean} ${y + long * 0.75} ${x - wide} ${y + long * 0.3} ${x} ${y}Z`,
      downward(lit(paint, 0.07), lit(paint, -0.03)),
    );
  });
  return [
    toy(
      [250, 170, 140, 60],
      path('M262 214Q316 200 384 208', { stroke: '#8fae6a', strokeWidth: 15 }),
      path('M330 202Q342 186 358 182', { stroke: '#8fae6a', strokeWidth: 7 }),
    ),
    toy([100, -8, 184, 282], path(trunk, '#8fd07a'), clipped(path(trunk, '#000'), layers(strips))),
    prop('parrot', 322, 158, 96, { flip: true }),
    grass(90, 290, 272, 30, '#2a8a42', { height: 30, seed: 4 }),
  ];
}

function pineapplePlant(): string[] {
  const blade = (turn: number, long: number, green: string) =>
    at(
      190,
      232,
      path(
        d`M-11 0Q-13 ${-long * 0.6} 0 ${-long}Q13 ${-long * 0.6} 11 0Z`,
        downward(lit(green, 0.08), lit(green, -0.06)),
      ),
      { turn },
    );
  const spread = (turns: number[], long: number, green: string) =>
    toy(
      [40, 90, 300, 160],
      turns.map((turn) => blade(turn, long - Math.abs(turn) * 0.3, green)),
    );
  const small = (x: number, y: number, scale: number) =>
    at(
      x,
      y,
      ellipse(0, 2, 44, 7, '#8a5a34') +
        toy(
          [-40, -60, 80, 64],
          ...[-66, -40, -16, 16, 40, 66].map((turn) =>
            at(0, 0, path('M-4 0Q-5 -24 0 -40Q5 -24 4 0Z', '#4f9a4a'), { turn }),
          ),
        ) +
        prop('pineapple', 0, -46, 56) +
        ellipse(0, 3, 22, 5, '#8a5a34'),
      { scale },
    );
  return [
    ellipse(190, 242, 140, 22, '#8a5a34'),
    small(56, 176, 0.9),
    small(326, 172, 0.9),
    spread([-78, -52, 52, 78, -28, 28], 136, '#3f8f4a'),
    prop('pineapple', 190, 106, 178),
    spread([-66, 66, -40, 40, -88, 88], 104, '#57ab55'),
    toy([130, 180, 120, 60], ...[-24, 0, 24].map((turn) => blade(turn, 62, '#6cc060'))),
    path('M112 246Q134 226 190 226T268 246Q190 262 112 246Z', downward('#a8734a', [0.7, '#8a5a34'])),
  ];
}

function crookedForest(): string[] {
  const tuft = 'M-34 6Q-30 -12 -24 -2Q-18 -22 -10 -4Q-2 -26 4 -4Q12 -20 18 -3Q26 -14 32 6Z';
  const trunk = (x: number, foot: number, scale: number, wood: string, moss: string) =>
    at(
      x,
      foot,
      layers(
        contactShadow(20, 2, 110, 0.3),
        toy(
          [-34, -560, 130, 570],
          path(
            'M-22 4C-14 -8 -12 -20 -8 -30C2 -58 52 -44 50 -74C48 -98 24 -112 22 -150V-560H46V-150C48 -118 80 -104 78 -68C76 -26 26 -34 20 -16Q18 -6 26 4Z',
            across(lit(wood, 0.08), lit(wood, -0.06)),
          ),
        ),
        path('M4 -26Q60 -32 62 -66M32 -132v24M38 -190v30M30 -250v26', {
          stroke: lit(wood, -0.14),
          strokeWidth: 2.8,
        }),
        path(tuft, moss),
      ),
      { scale },
    );
  const row = (places: readonly number[], foot: number, scale: number, wood: string, moss: string) =>
    places.map((x, i) => trunk(x, foot + (i % 2) * 4, scale, wood, moss));
  return [
    ...row([30, 112, 196, 282, 356], 192, 0.42, '#9a8474', '#7fae6a'),
    path('M-10 196Q190 184 390 198V280H-10Z', downward('#7fb65a', '#5f9a48')),
    ...row([-8, 132, 268], 218, 0.72, '#92694c', '#5a9a3f'),
    ...row([44, 196, 330], 250, 1, '#a06c48', '#4a8a36'),
  ];
}

function blueStrawberries(): string[] {
  const blue = (colour: string) => {
    const [red, green, other] = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
    return red! > green! + 60 && red! > other! + 30 ? tone(colour, -0.02, 0.9, 232) : colour;
  };
  return [
    contactShadow(190, 236, 290, 0.4),
    toy(
      [40, 150, 300, 96],
      path('M50 168H330C326 216 284 240 240 242H140C96 240 54 216 50 168Z', downward('#ffffff', '#d8e2f0')),
    ),
    prop('strawberry', 122, 138, 116, { turn: -16, paint: blue }),
    prop('strawberry', 262, 136, 116, { turn: 14, paint: blue }),
    prop('strawberry', 192, 122, 128, { paint: blue }),
    toy(
      [40, 150, 300, 96],
      path(
        'M50 168Q190 186 330 168C326 216 284 240 240 242H140C96 240 54 216 50 168Z',
        downward('#ffffff', '#d8e2f0'),
      ),
    ),
    path('M70 196Q190 214 310 196', { stroke: colours.pink, strokeWidth: 5 }),
  ];
}

/** Shown on television on a first of April; many asked where to buy one. */
function spaghettiTree(): string[] {
  const random = chance(3);
  const strands = Array.from({ length: 46 }, (_, i) => {
    const [x, long] = [82 + i * 4.7, random.between(60, 104)];
    return d`M${x} ${128 - Math.sin((i / 45) * Math.PI) * -8}q${random.between(-7, 7)} ${long / 2} ${random.between(-5, 5)} ${long}`;
  });
  return [
    contactShadow(190, 250, 220),
    toy(
      [150, 120, 80, 134],
      path('M168 252Q180 210 176 130H206Q204 210 218 252Q192 258 168 252Z', '#a0683e'),
    ),
    path(strands.join(''), { stroke: '#b9791a', strokeWidth: 6 }),
    path(strands.join(''), { stroke: '#ffe08a', strokeWidth: 3.6 }),
    toy([70, 10, 240, 140], foliage(190, 80, 116, 62, '#58b548', 8)),
    toy([262, 196, 96, 56], path('M268 212H350L338 248H280Z', '#c98d55')),
    path('M276 212q10 -16 20 0t20 0t20 0M284 206q12 -14 24 0t24 0', { stroke: '#ffd95a', strokeWidth: 5 }),
    contactShadow(50, 250, 80),
    personAt(50, 250, 150, 'kate', 'cheer'),
  ];
}

function shavingCactus(): string[] {
  const green = '#4fae4a';
  const ribs = 'M172 60V232M190 52V236M208 60V232';
  return [
    contactShadow(180, 250, 160),
    toy(
      [76, 40, 210, 214],
      path('M110 104V140Q110 168 160 166', { stroke: green, strokeWidth: 34 }),
      path('M258 84V132Q258 156 214 154', { stroke: green, strokeWidth: 34 }),
      path(
        'M146 250V96C146 58 164 44 190 44S234 58 234 96V250Z',
        across(lit(green, 0.08), green, lit(green, -0.08)),
      ),
    ),
    path(ribs, { stroke: lit(green, -0.1), strokeWidth: 2.6 }),
    path(
      'M156 200l-8 -5M224 208l9 -5M160 224l-8 4M220 232l9 3M112 112l-8 -7M256 96l9 -8M182 226l-5 6M200 214l5 6',
      { stroke: '#fffdf0', strokeWidth: 3 },
    ),
    eye(174, 96, 7.4),
    eye(206, 96, 7.4),
    inkLine('M164 82Q172 76 181 81M199 81Q208 76 216 82', 3),
    toy(
      [136, 108, 108, 76],
      ...[
        [150, 128, 16],
        [166, 146, 19],
        [190, 152, 20],
        [214, 146, 19],
        [230, 128, 16],
        [172, 122, 13],
        [208, 122, 13],
      ].map(([x, y, r]) => circle(x!, y!, r!, '#ffffff')),
    ),
    path('M176 128Q190 142 204 128Z', { fill: '#8d2238', stroke: colours.ink, strokeWidth: 2.4 }),
    prop('razor', 262, 92, 78, { turn: -64 }),
    toy(
      [16, 96, 84, 160],
      rect([52, 190, 9, 60], 2, '#b9793f'),
      ellipse(56, 148, 36, 48, '#c98d55'),
      ellipse(56, 148, 28, 40, downward('#eaf8ff', '#a9dcf5')),
    ),
    path('M40 140L66 116M44 160L76 130', { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.8 }),
  ];
}

function beaversPencils(): string[] {
  const pencil = (x: number, foot: number, tall: number, paint: string, turn = 0) => {
    const w = 19;
    const top = -tall + 46;
    const side = (from: number, to: number, shade: number) =>
      path(d`M${from} 0V${top}Q${(from + to) / 2} ${top - 9} ${to} ${top}V0Z`, lit(paint, shade));
    return at(
      x,
      foot,
      toy(
        [-w - 4, -tall - 4, w * 2 + 8, tall + 8],
        path(d`M${-w} ${top}L0 ${-tall}L${w} ${top}V${top + 6}H${-w}Z`, '#f3d3a0'),
        path(d`M-6 ${-tall + 14}L0 ${-tall}L6 ${-tall + 14}Z`, lit(paint, -0.05)),
        side(-w, -w * 0.36, 0.07),
        side(-w * 0.36, w * 0.36, 0),
        side(w * 0.36, w, -0.08),
      ),
      { turn },
    );
  };
  return [
    pencil(46, 232, 200, '#ff5247'),
    pencil(112, 222, 214, '#ffc61f'),
    pencil(268, 224, 216, '#5fce2b'),
    pencil(336, 232, 196, '#9a63f2'),
    ...[
      [76, 244],
      [130, 246],
      [246, 246],
      [292, 240],
    ].map(([x, y], i) =>
      toy(
        [x! - 14, y! - 12, 30, 22],
        path(d`M${x! - 10} ${y!}q10 -14 20 -2q-4 10 -20 2Z`, i % 2 ? '#f3d3a0' : '#e8b87a'),
      ),
    ),
    contactShadow(190, 250, 140),
    prop('beaver', 186, 176, 158),
  ];
}

function trumpetFlowers(): string[] {
  const stem = (x: number, top: number, lean: number) => {
    const line = d`M${x} 262Q${x + lean} ${(262 + top) / 2} ${x + lean * 0.4} ${top}`;
    const leaf = (y: number, side: number) =>
      path(
        d`M${x + lean * 0.5} ${y}q${side * 20} -26 ${side * 44} -20q${-side * 8} 22 ${-side * 44} 20Z`,
        '#57b548',
      );
    return toy(
      [x - 60, top - 4, 130, 270 - top],
      path(line, { stroke: '#3f9a3f', strokeWidth: 9 }),
      leaf(214, 1),
      leaf(232, -1),
    );
  };
  const sepals = (x: number, y: number) =>
    toy(
      [x - 26, y - 26, 52, 40],
      path(
        d`M${x} ${y + 8}C${x - 14} ${y + 6} ${x - 22} ${y - 8} ${x - 22} ${y - 20}L${x - 10} ${y - 8}L${x} ${y - 22}L${x + 10} ${y - 8}L${x + 22} ${y - 20}C${x + 22} ${y - 8} ${x + 14} ${y + 6} ${x} ${y + 8}Z`,
        '#57b548',
      ),
    );
  return [
    stem(76, 138, -10),
    stem(194, 120, 8),
    stem(306, 146, 10),
    prop('trumpet', 72, 88, 108, { turn: -34 }),
    sepals(72, 142),
    prop('saxophone', 226, 70, 112, { turn: 10 }),
    sepals(197, 122),
    prop('postal-horn', 312, 100, 100),
    sepals(310, 146),
    prop('honeybee', 138, 40, 50),
    prop('musical-note', 26, 36, 32),
  ];
}

function travellingTree(): string[] {
  const wood = '#a0683e';
  const step = (line: string) => path(line, { stroke: wood, strokeWidth: 17 });
  return [
    contactShadow(190, 250, 210),
    toy(
      [90, 110, 230, 146],
      step('M182 180Q160 214 146 224L116 246M206 180Q224 208 246 218L272 246M174 170Q130 160 108 190'),
      path('M166 196Q176 150 172 116H218Q214 150 224 196Q196 210 166 196Z', wood),
      path('M116 246L96 248M272 246L296 244', { stroke: wood, strokeWidth: 13 }),
    ),
    toy([76, 6, 240, 140], foliage(196, 74, 112, 62, '#ff9a3a', 6)),
    eye(184, 146, 6),
    eye(206, 146, 6),
    inkLine('M184 162Q196 174 208 162', 3),
    at(195, 0, blush(22, 158)),
    prop('luggage', 92, 206, 74),
    prop('billed-cap', 214, 36, 62, { turn: -8 }),
    prop('maple-leaf', 340, 216, 34, { turn: 20 }),
    prop('maple-leaf', 318, 160, 28, { turn: -40 }),
    prop('maple-leaf', 352, 120, 26, { turn: 70 }),
  ];
}
