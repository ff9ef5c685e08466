// Tall stories about animals that nobody has met yet.

import { dachshund } from '../../kit/animals/dogs.ts';
import { type AnimalName, animal, smallAnimal } from '../../kit/animals/herd.ts';
import { camel, cow, zebra } from '../../kit/animals/hoofed.ts';
import { type Mood, posed } from '../../kit/animals/pose.ts';
import { snakeHead } from '../../kit/animals/reptiles.ts';
import { catHead } from '../../kit/cat.ts';
import { colours } from '../../kit/colour.ts';
import { cast } from '../../kit/people/cast.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { glow } from '../../kit/scenery/sky.ts';
import { softPath } from '../../kit/shapes.ts';
import { at, circle, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { loneHand, snore, sweat } from './alive.ts';
import { continents } from './continents.ts';
import { standing } from './figures.ts';
import { cave } from './places.ts';
import { bed, cord, many, straw } from './props.ts';
import { web } from './small-creatures.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { prop, told, toy } from './telling.ts';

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
  const map = at(30, 38, path(continents, '#4b3a63'), { scale: 0.33 });
  return [
    standing(200, 248, 1.36, cow(posed('calm', { look: [0.8, 0.4], tail: -0.8 }), { flank: map })),
    // A goose looks at the map on the cow: where shall we go this autumn?
    standing(52, 254, 0.5, smallAnimal('goose', 'calm', { look: [1, -1], tilt: -4, brows: 0.6 })),
  ];
}

/** A dachshund as a bus, with passengers on its back. */
function stretchDachshund(): string[] {
  const passengers: [AnimalName, number, Mood][] = [
    ['hare', 212, 'calm'],
    ['kitten', 262, 'glad'],
    ['mouse', 312, 'calm'],
  ];
  return [
    ...passengers.map(([name, x, mood]) => at(x, 190, smallAnimal(name, mood), { scale: 0.44 })),
    standing(182, 250, 1.36, dachshund(posed('glad', { wave: 0, look: [0.8, -0.4] }), 190)),
  ];
}

/** A hippo hatches in a duck's nest. The duck had wondered for weeks why it was so warm. */
function hippoEgg(): string[] {
  const shell = downward('#fffdf2', '#f1dcb4');
  const cap = 'M-46 8C-46 -24 -26 -38 0 -38C26 -38 46 -24 46 8L31 -4L15 9L0 -4L-15 9L-31 -4Z';
  return [
    contactShadow(160, 250, 280),
    straw(156, 232, 264),
    at(152, 222, animal('hippo', 'glad', { wave: 0, tilt: -4 }), { scale: 1.06 }),
    at(146, 62, toy([-50, -42, 100, 56], path(cap, shell)), { turn: -8 }),
    toy(
      [46, 142, 220, 90],
      path(
        'M54 160L80 144L102 166L128 146L154 168L180 146L206 166L232 144L260 160C260 204 214 228 156 228S54 204 54 160Z',
        shell,
      ),
    ),
    many(
      (x, y, radius) => ellipse(x, y, radius, radius * 0.66, '#e2c08a'),
      [96, 188, 9],
      [186, 202, 11],
      [226, 180, 7],
    ),
    straw(156, 232, 264, { front: true }),
    standing(326, 250, 0.7, smallAnimal('duck', 'scared', { look: [-1, -0.4] })),
  ];
}

function camelTap(): string[] {
  const [x, y] = [204, 112];
  return [
    standing(156, 250, 1.3, camel(posed('calm', { look: [1, 0.5], tilt: 4, neck: -0.4 }), 1)),
    at(
      x,
      y,
      toy(
        [-20, -30, 80, 60],
        path('M-10 -8H26Q42 -8 42 8V18H26V8H-10Z', downward('#e9eefb', '#8f9cc0')),
        rect([2, -24, 8, 18], 2, '#8f9cc0'),
        rect([-10, -30, 32, 9], 4, '#ff5247'),
      ),
    ),
    path(d`M${x + 34} ${y + 24}V222`, { stroke: '#5fc4f5', strokeWidth: 9 }),
    path(d`M${x + 32} ${y + 28}V214`, { stroke: '#fff', strokeWidth: 2.4, strokeOpacity: 0.8 }),
    toy(
      [x + 4, 190, 60, 64],
      path(d`M${x + 10} 198H${x + 58}L${x + 52} 250H${x + 16}Z`, { fill: '#dff4ff', fillOpacity: 0.9 }),
    ),
    path(d`M${x + 13} 218H${x + 55}L${x + 51} 246H${x + 17}Z`, '#4fb8ef'),
    standing(317, 250, 0.56, smallAnimal('mouse', 'glad', { look: [-1, -0.4] })),
  ];
}

/** A bat sleeps in a bed that stands on the ceiling. */
function batInBed(): string[] {
  const headOnly = rect([96, -60, 140, 146], 0, '#000') + circle(166, 106, 48, '#000');
  const sleeper = clipped(headOnly, at(166, 214, animal('bat', 'asleep')));
  const lamp = layers(
    toy(
      [-30, -120, 60, 124],
      rect([-24, -48, 48, 48], 4, '#b9793f'),
      rect([-3, -76, 6, 30], 1, '#8a5a34'),
      path('M-11 -102H11L21 -74H-21Z', '#ffd95a'),
    ),
    circle(0, -24, 4, '#ffe08a'),
  );
  const hanging = animal('bat', 'calm', { look: [0.9, 0], brows: 0.9, smile: -0.2 });
  return [
    glow(346, 108, 70, 60, '#ffe9a0', 0.6),
    at(386, 276, bed(166, 158, 190, '#3a5fc8', sleeper), { turn: 180 }),
    at(352, 26, lamp, { turn: 180 }),
    toy([-20, -30, 420, 60], rect([-10, -20, 400, 46], 0, downward('#8a5a3a', '#c08a58'))),
    path('M40 -4V22M118 -4V22M196 -4V22M274 -4V22M352 -4V22', { stroke: '#8a5a3a', strokeWidth: 3 }),
    at(66, 18, hanging, { turn: 180, scale: 0.62 }),
    snore(304, 210, 50),
  ];
}

function strongAnt(): string[] {
  const leaf =
    'M60 146C92 128 170 134 212 136C262 132 312 138 336 130C324 154 272 166 208 164C150 166 90 162 60 146Z';
  return [
    cord('M184 226Q126 224 130 158M196 224Q232 206 224 158', '#a8452c', 6),
    standing(186, 250, 0.74, animal('ant', 'glad', { wave: 0, tilt: 0, look: [0.4, -1] })),
    toy([54, 124, 290, 46], path(leaf, downward('#8fdc4a', '#4fae38'))),
    path('M74 147Q200 158 324 137', { stroke: '#3f8f30', strokeWidth: 3 }),
    at(204, 146, animal('elephant', 'scared', { look: [-0.4, 1], legs: 1 }), { scale: 0.76 }),
    sweat(92, 198, 40),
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
  return [
    contactShadow(364, 248, 40),
    toy([208, 20, 170, 234], rect([214, 28, 11, 220], 4, '#b9793f'), rect([358, 28, 11, 220], 4, '#b9793f')),
    path('M220 44Q290 62 364 44', { stroke: '#fffdf5', strokeWidth: 3.4 }),
    ...[242, 262, 282, 302, 322, 342].map((x, i) => stripe(x, 66 + (i % 3) * 14)),
    standing(
      106,
      250,
      1.16,
      zebra(posed('scared', { look: [1, -0.2], slant: -0.4, legs: 1 }), { striped: false }),
    ),
    contactShadow(294, 250, 120),
    prop('bucket', 294, 210, 84),
  ];
}

/** A kangaroo with a young giraffe in its pouch. */
function fullPouch(): string[] {
  const [x, scale] = [168, 1.36];
  const lip = 250 - 32 * scale;
  const above = rect([0, -80, 380, lip + 60], 0, '#000') + rect([x - 31, lip - 21, 62, 24], 0, '#000');
  const rim = d`M${x - 31} ${lip - 2}Q${x} ${lip + 13} ${x + 31} ${lip - 2}`;
  return [
    standing(x, 250, scale, animal('kangaroo', 'cross', { look: [1, 0.2], tilt: -8, slant: 0.6 })),
    clipped(above, at(x + 16, lip + 56, animal('giraffe', 'glad', { wave: 0 }), { scale: 0.86, turn: 34 })),
    path(rim, { stroke: colours.ink, strokeWidth: 9 }),
    path(rim, { stroke: '#f2cfa4', strokeWidth: 4.6 }),
  ];
}

/** A liquid cat is poured out of a pot into a cup. */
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
    (i) => d`M246 114Q${296 + i * 9} ${72 + i * 6} ${300 + i * 17} ${166 - i * 5}`,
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
    toy([30, 80, 250, 170], path(body, { stroke: '#9ccf3f', strokeWidth: 24 })),
    path(body, {
      stroke: '#ffe04a',
      strokeWidth: 24,
      strokeDasharray: '8 22',
      strokeLinecap: 'butt',
      strokeOpacity: 0.85,
    }),
    at(240, 92, snakeHead(posed('glad', { turn: 0.3, look: [1, 0.6], smile: 0.4 })), { scale: 1.05 }),
    path(jets.join(''), { stroke: '#2f8fd8', strokeWidth: 6.4, strokeOpacity: 0.5 }),
    path(jets.join(''), { stroke: '#dff4ff', strokeWidth: 3.6 }),
    prop('tulip', 292, 212, 80),
    prop('sunflower', 334, 204, 92),
  ];
}

/** An elephant swings in a spider's web. And the web holds. */
function elephantOnWeb(): string[] {
  return [
    web(190, 130, 240),
    at(176, 226, animal('elephant', 'laughing', { tilt: -4 }), { scale: 1.06 }),
    at(314, 92, smallAnimal('spider', 'scared', { look: [-1, 0.6] }), { scale: 0.54 }),
  ];
}

/** A crab cuts a sheep's wool: on the beach every day, and never out of fashion. */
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
    toy([260, 90, 44, 164], rect([277, 110, 10, 136], 4, '#c9d2e6')),
    prop('barber-pole', 282, 78, 92),
    toy(
      [20, 60, 180, 194],
      path('M168 96Q186 100 184 130L176 208H148Z', '#e8503f'),
      rect([100, 214, 16, 30], 3, steel),
      ellipse(108, 246, 46, 7, steel),
      path('M64 216L44 236H30', { stroke: '#8f9cc0', strokeWidth: 7 }),
    ),
    at(112, 214, animal('sheep', 'scared', { look: [1, 0.2], legs: 1, neck: 0.4 }), { scale: 1.08 }),
    toy(
      [30, 134, 146, 80],
      path('M64 146Q98 166 134 146Q160 160 172 206H36Q44 164 64 146Z', downward('#ffffff', '#cfe0f8')),
    ),
    path('M74 160L62 204M102 166V204M132 158L146 204', { stroke: '#9fb8e0', strokeWidth: 3 }),
    toy([34, 196, 152, 30], rect([40, 201, 138, 19], 8, '#e8503f')),
    prop('scissors', 193, 134, 62, { turn: 130 }),
    standing(276, 250, 0.84, animal('crab', 'glad', { look: [-1, -0.2], tilt: 0 })),
    many(wool, [186, 250], [30, 252]),
  ];
}

/** A tyrannosaur with arms that reach out: at last he can wave. */
function longArms(): string[] {
  const reach = (x: number, y: number, turn: number, held: string) => {
    const links = Array.from({ length: 6 }, (_, i) => d`M${-i * 18} -10l-18 20M${-i * 18} 10l-18 -20`);
    return at(x, y, cord(links.join(''), '#ffc61f', 5) + at(-110, 0, held, { turn: -turn }), { turn });
  };
  return [
    standing(228, 250, 1.28, animal('tyrannosaurus', 'glad', { wave: 0, look: [-1, 0] })),
    reach(194, 184, 26, loneHand(0, 4, 54, 'open', '#ffffff', { turn: -100 })),
    reach(
      210,
      196,
      -10,
      prop('bouquet', -24, -14, 92, { turn: -14 }) + loneHand(6, 6, 44, 'fist', '#ffffff', { turn: 180 }),
    ),
  ];
}
