// Tall stories about trees, fruit and flowers.
import { animal, animalAt, smallAnimal } from '../../kit/animals/herd.ts';
import { thingFace } from '../../kit/animals/on-things.ts';
import { colours, lit, tone } from '../../kit/colour.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { foliage, grass } from '../../kit/scenery/plants.ts';
import { across, at, circle, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { crops, field, valley, wood } from '../grounds/landscapes.ts';
import { face } from './alive.ts';
import { standing } from './figures.ts';
import { many, wicker } from './props.ts';
import type { Stories } from './story.ts';
import { prop, told, toy } from './telling.ts';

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

/** A square watermelon, grown in a glass box so that it does not roll. */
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
    glassBox(322, 240),
    standing(50, 252, 0.62, smallAnimal('hamster', 'calm', { look: [1, -0.8], brows: 1 })),
  ];
}

/** A glass box in which the next watermelon, still round, takes its shape. */
function glassBox(x: number, foot: number): string {
  const half = 34;
  const stripes = [-14, 0, 14].map((dx) => d`M${x + dx * 0.4} ${foot - 46}q${dx * 1.5} 18 0 38`);
  const edge = { stroke: '#ffffff', strokeWidth: 4 };
  return layers(
    contactShadow(x, foot, 90, 0.4),
    path(d`M${x} ${foot - 44}q4 -26 22 -42`, { stroke: '#7a9a3a', strokeWidth: 5 }),
    toy([x - 26, foot - 50, 52, 50], circle(x, foot - 26, 22, downward('#8fd05a', '#5fa844'))),
    path(stripes.join(''), { stroke: '#2a6b34', strokeWidth: 5 }),
    toy(
      [x - half - 4, foot - 72, half * 2 + 8, 76],
      rect([x - half, foot - 68, half * 2, 68], 4, { fill: '#bfeaff', fillOpacity: 0.4, ...edge }),
    ),
    path(d`M${x - 22} ${foot - 40}l18 -18M${x - 22} ${foot - 24}l10 -10`, { ...edge, strokeOpacity: 0.8 }),
  );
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
    at(316, 212, smallAnimal('parrot', 'calm', { look: [-1, 0] }), { scale: 0.6 }),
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
    small(112, 148, 0.6),
    spread([-78, -52, 52, 78, -28, 28], 136, '#3f8f4a'),
    prop('pineapple', 190, 106, 178),
    spread([-66, 66, -40, 40, -88, 88], 104, '#57ab55'),
    toy([130, 180, 120, 60], ...[-24, 0, 24].map((turn) => blade(turn, 62, '#6cc060'))),
    path('M112 246Q134 226 190 226T268 246Q190 262 112 246Z', downward('#a8734a', [0.7, '#8a5a34'])),
    standing(302, 254, 0.62, smallAnimal('monkey', 'calm', { look: [-1, -0.8], brows: 0.8 })),
  ];
}

function crookedForest(): string[] {
  const tuft = 'M-34 6Q-30 -12 -24 -2Q-18 -22 -10 -4Q-2 -26 4 -4Q12 -20 18 -3Q26 -14 32 6Q0 13 -34 6Z';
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
        path('M4 -26Q60 -32 62 -66M36 -142q3 14 12 26M38 -196v28M30 -250v26', {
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
    at(128, 246, smallAnimal('fox', 'calm', { look: [0.9, -0.8], tilt: 14 }), { scale: 0.5 }),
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
    standing(320, 252, 0.58, smallAnimal('mouse', 'calm', { look: [-1, -0.9], brows: 1, mouth: 0.3 })),
  ];
}

/** A tree that bears spaghetti. Television showed it on a first of April, and many asked where to buy one. */
function spaghettiTree(): string[] {
  const random = chance(3);
  const strands = Array.from({ length: 42 }, (_, i) => {
    const [x, long] = [102 + i * 4.3, random.between(64, 108)];
    const top = 78 + Math.sqrt(1 - ((x - 190) / 96) ** 2) * 44;
    return d`M${x} ${top}q${random.between(-7, 7)} ${long / 2} ${random.between(-5, 5)} ${long}`;
  });
  const pasta = (lines: string) =>
    path(lines, { stroke: '#b9791a', strokeWidth: 6 }) + path(lines, { stroke: '#ffe08a', strokeWidth: 3.6 });
  return [
    contactShadow(190, 250, 170),
    toy(
      [150, 120, 80, 134],
      path('M168 252Q180 210 176 130H206Q204 210 218 252Q192 258 168 252Z', '#a0683e'),
    ),
    pasta(strands.join('')),
    toy([70, 10, 240, 140], foliage(190, 80, 116, 62, '#58b548', 8)),
    contactShadow(314, 250, 110),
    wicker(
      314,
      248,
      92,
      pasta(
        'M276 204Q280 172 300 186T322 180T346 186T352 206M284 206Q296 178 312 192T340 190T348 208M290 208Q300 190 316 200T338 204',
      ),
    ),
    contactShadow(50, 250, 80),
    personAt(50, 250, 150, 'kate', 'cheer'),
  ];
}

/** A cactus shaves off its spines. */
function shavingCactus(): string[] {
  const green = '#4fae4a';
  const ribs = 'M172 60V236M190 52V240M208 60V236';
  const mirror = layers(
    toy(
      [-36, -106, 72, 130],
      rect([-5, -30, 10, 48], 3, '#b9793f'),
      ellipse(0, -62, 31, 40, '#c98d55'),
      ellipse(0, -62, 23, 32, downward('#eaf8ff', '#a9dcf5')),
    ),
    path('M-13 -66L7 -84M-11 -50L14 -73', { stroke: '#fff', strokeWidth: 4.6, strokeOpacity: 0.8 }),
  );
  return [
    contactShadow(190, 250, 180),
    at(100, 112, mirror, { turn: -24 }),
    toy(
      [76, 40, 210, 214],
      path('M110 104V140Q110 168 160 166', { stroke: green, strokeWidth: 34 }),
      path('M258 84V132Q258 156 214 154', { stroke: green, strokeWidth: 34 }),
      path(
        'M146 246V96C146 58 164 44 190 44S234 58 234 96V246Z',
        across(lit(green, 0.08), green, lit(green, -0.08)),
      ),
    ),
    path(ribs, { stroke: lit(green, -0.1), strokeWidth: 2.6 }),
    path(
      'M163 200l-7 -5M218 206l7 -5M164 222l-7 4M216 226l7 4M114 128l-8 -5M120 146l-7 4M182 216l-5 6M199 206l5 6',
      { stroke: '#fffdf0', strokeWidth: 3 },
    ),
    path(
      'M112 262Q130 238 160 242Q190 234 222 242Q252 238 268 262Z',
      downward('#efb05a', [0.7, '#eaa54c'], [1, '#e59a44', 0]),
    ),
    at(190, 98, thingFace({ lid: green, iris: '#c9742f', size: 0.9, lips: 60 }), { scale: 0.8 }),
    toy(
      [136, 108, 108, 76],
      many(
        (x, y, radius) => circle(x, y, radius, '#ffffff'),
        [150, 128, 16],
        [166, 146, 19],
        [190, 152, 20],
        [214, 146, 19],
        [230, 128, 16],
        [172, 122, 13],
        [208, 122, 13],
      ),
    ),
    path('M176 128Q190 142 204 128Z', { fill: '#8d2238', stroke: colours.ink, strokeWidth: 2.4 }),
    prop('razor', 262, 92, 78, { turn: -64 }),
  ];
}

/** A beaver in a wood of pencils. He fells what he needs. */
function beaversPencils(): string[] {
  const [w, wood] = [19, '#f3d3a0'];
  const pencil = (x: number, foot: number, tall: number, paint: string, gnawed = false) => {
    const top = -tall + 46;
    const low = gnawed ? -58 : 0;
    const side = (from: number, to: number, shade: number) =>
      path(d`M${from} ${low}V${top}Q${(from + to) / 2} ${top - 9} ${to} ${top}V${low}Z`, lit(paint, shade));
    const bite = layers(
      rect([-w, -14, w * 2, 14], 0, paint),
      path(d`M${-w} -58L-5 -38L${-w} -14H${w}L5 -38L${w} -58Z`, wood),
    );
    return layers(
      contactShadow(x, foot, 70),
      at(
        x,
        foot,
        toy(
          [-w - 4, -tall - 4, w * 2 + 8, tall + 8],
          path(d`M${-w} ${top}L0 ${-tall}L${w} ${top}V${top + 6}H${-w}Z`, wood),
          path(d`M-6 ${-tall + 14}L0 ${-tall}L6 ${-tall + 14}Z`, lit(paint, -0.05)),
          side(-w, -w * 0.36, 0.07),
          side(-w * 0.36, w * 0.36, 0),
          side(w * 0.36, w, -0.08),
          gnawed && bite,
        ),
      ),
    );
  };
  return [
    pencil(46, 240, 208, '#ff5247', true),
    pencil(112, 222, 214, '#ffc61f'),
    pencil(268, 224, 216, '#5fce2b'),
    pencil(336, 240, 204, '#9a63f2', true),
    standing(190, 250, 1.1, animal('beaver', 'laughing', { tilt: 4 })),
  ];
}

function trumpetFlowers(): string[] {
  const stem = (x: number, top: number, lean: number) => {
    const line = d`M${x} 250Q${x + lean} ${(250 + top) / 2} ${x + lean * 0.4} ${top}`;
    const leaf = (y: number, side: number) =>
      path(
        d`M${x + lean * 0.5} ${y}q${side * 20} -26 ${side * 44} -20q${-side * 8} 22 ${-side * 44} 20Z`,
        '#57b548',
      );
    return layers(
      contactShadow(x, 250, 90, 0.4),
      toy(
        [x - 60, top - 4, 130, 260 - top],
        path(line, { stroke: '#3f9a3f', strokeWidth: 9 }),
        leaf(204, 1),
        leaf(222, -1),
      ),
      path(d`M${x - 30} 256Q${x - 18} 240 ${x} 241T${x + 30} 256Q${x} 264 ${x - 30} 256Z`, '#7a4a34'),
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
    stem(64, 138, -10),
    stem(186, 120, 8),
    stem(310, 138, 10),
    prop('trumpet', 72, 80, 108, { turn: 146 }),
    sepals(60, 142),
    prop('saxophone', 218, 70, 112, { turn: 10 }),
    sepals(189, 122),
    prop('trumpet', 326, 80, 108, { turn: 146 }),
    sepals(314, 142),
    animalAt(126, 70, 0.4, 'bee', { mood: 'glad', look: [1, 0] }),
  ];
}

function travellingTree(): string[] {
  const wood = '#a0683e';
  const step = (line: string) => path(line, { stroke: wood, strokeWidth: 17 });
  return [
    contactShadow(190, 250, 210),
    prop('luggage', 93, 208, 70),
    toy(
      [90, 110, 230, 146],
      step('M182 180Q160 214 146 224L116 246M206 180Q224 208 246 218L272 246'),
      step('M174 168Q132 152 108 174M216 168Q262 176 282 146M282 146L280 130M282 146L296 138'),
      path('M162 196Q172 150 168 116H222Q218 150 228 196Q196 210 162 196Z', wood),
      path('M116 246L96 248M272 246L296 244', { stroke: wood, strokeWidth: 13 }),
    ),
    toy([76, 16, 240, 130], foliage(196, 80, 112, 56, '#ff9a3a', 6)),
    face(195, 148, 44),
    prop('billed-cap', 192, 42, 84, { turn: -6 }),
  ];
}
