// Tall stories about all that drives, sails and flies.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { type CastName, cast, everybody } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import type { PoseChange, PoseName } from '../../kit/people/poses.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import {
  across,
  at,
  between,
  circle,
  clipped,
  d,
  downward,
  layers,
  mirrored,
  path,
  polygon,
  rect,
} from '../../kit/svg.ts';
import { valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { face, haste, lookingOut, steam } from './alive.ts';
import { cup } from './crockery.ts';
import { crawlerHead } from './figures.ts';
import { hats, onHead } from './hats.ts';
import { cord, porthole, spokes, wheel } from './props.ts';
import type { Stories } from './story.ts';
import { countryRoad, street } from './streets.ts';
import { bubbles, prop, told, toy } from './telling.ts';

/** The family's car by its middle, heading left, somebody at the wheel. */
export function car(x: number, y: number, size: number, driver: CastName, how: PoseName = 'cheer'): string {
  const pane = 'M40 74C45 65 53 59 59 58Q65 56 73 56.6V74.6Z';
  const seat = clipped(path(pane, '#000'), lookingOut(60, 68, 19, driver, how));
  return prop('automobile', x, y, size) + at(x - size / 2, y - size / 2, seat, { scale: size / 128 });
}

/** A car in felt boots instead of winter tyres. */
function bootedCar(): string {
  const felt = 'M-24 -44H24V14Q26 36 8 38H-46Q-58 16 -36 8Q-24 4 -24 -10Z';
  const boot = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      toy(
        [-60, -54, 92, 96],
        path(felt, across(lit(colour, 0.05), colour, lit(colour, -0.08))),
        rect([-29, -50, 58, 16], 7, '#fff'),
      ),
      { scale: 1.1 },
    );
  const shod = layers(
    boot(122, 196, '#8a5a9a') + boot(250, 196, '#8a5a9a'),
    car(196, 104, 232, 'lola'),
    boot(138, 206, '#a86fc0') + boot(266, 206, '#a86fc0'),
  );
  return layers(contactShadow(190, 248, 330), at(-39, -50, shod, { scale: 1.2 }));
}

/** A bus with a new floor for every few passengers. */
function tallBus(): string {
  const decks = 7;
  const floor = (i: number) => {
    const y = 200 - i * 30;
    return layers(
      rect([88, y, 204, 30], i === decks - 1 ? 10 : 2, i % 2 ? '#ff6a5a' : colours.red),
      rect([88, y + 25, 204, 5], 0, '#fff0b0'),
    );
  };
  const windows = Array.from({ length: decks * 4 }, (_, i) => {
    const [x, y] = [98 + (i % 4) * 42, 203 - Math.floor(i / 4) * 30];
    const seated = (i * 5) % 3 > 0 && i !== 3;
    const seen = clipped(
      rect([x, y, 36, 20], 4, '#000'),
      seated ? lookingOut(x + 18, y + 15, 30, everybody[(i * 3) % everybody.length]!) : '',
    );
    return rect([x, y, 36, 20], 4, '#bfeaff') + seen;
  });
  const windscreens = Array.from({ length: decks }, (_, i) =>
    rect([267, 203 - i * 30, 22, 20], 4, { fill: '#e3f7ff', stroke: colours.ink, strokeWidth: 1.6 }),
  );
  return layers(
    contactShadow(190, 250, 250),
    toy(
      [84, 12, 214, 230],
      ...Array.from({ length: decks }, (_, i) => floor(i)),
      rect([88, 222, 208, 14], 4, lit(colours.red, -0.1)),
    ),
    windows,
    windscreens,
    circle(286, 229, 5, { fill: '#fff3a0', stroke: colours.ink, strokeWidth: 1.8 }),
    wheel(128, 236, 16) + wheel(244, 236, 16),
  );
}

/** A teapot as a railway engine pulls its cups. */
function teaTrain(): string {
  const waggon = (x: number, colour: string, load: string) =>
    layers(
      cup({ x, y: 162, width: 96, colour, liquid: '#b9703a', saucer: false }, load),
      wheel(x - 24, 226, 16, '#ffd25a') + wheel(x + 24, 226, 16, '#ffd25a'),
    );
  const sugar = (x: number) =>
    toy([x - 16, 130, 32, 36], rect([x - 14, 134, 28, 28], 4, '#fff')) + face(x, 144, 24, 'laughing');
  return layers(
    path('M0 246H380', { stroke: '#6b5a78', strokeWidth: 6 }),
    path('M0 254H380', {
      stroke: '#a9774a',
      strokeWidth: 8,
      strokeDasharray: '16 14',
      strokeLinecap: 'butt',
    }),
    path('M250 206H96', { stroke: colours.ink, strokeWidth: 6 }),
    waggon(58, '#8fd0ff', sugar(48)),
    waggon(172, '#ffb0cc', sugar(164)),
    steam(354, 104, 48, 2),
    prop('teapot', 296, 138, 150, { flip: true }),
    wheel(266, 222, 22, '#ffd25a') + wheel(320, 222, 22, '#ffd25a'),
  );
}

/** A paper plane with passengers at its windows. */
function paperPlane(): string {
  const [nose, tail, fold, keel, wing] = [
    [358, 26],
    [14, 116],
    [128, 158],
    [142, 242],
    [252, 226],
  ] as const;
  const upper = path(polygon([nose, tail, fold]), '#000');
  const ruled = Array.from({ length: 8 }, (_, i) => d`M${14 + i * 16} ${116 + i * 6}L358 26`).join('');
  const passengers = ['lola', 'otto', 'nina', 'tim'] as const;
  const portholes = passengers.map((passenger, i) => {
    const [x, y, r] = [112 + i * 47, 118 - i * 13.4, 19 - i * 2.6];
    return porthole(x, y, r, lookingOut(x, y + 5, r * 1.9, passenger, 'cheer'));
  });
  return layers(
    toy(
      [10, 20, 352, 226],
      path(polygon([nose, fold, keel]), '#a9bcd9'),
      path(polygon([nose, [160, 176], wing]), between([160, 176], [300, 140], '#dfe9f7', '#ffffff')),
      path(polygon([nose, [158, 174], keel]), '#c3d1e8'),
      path(polygon([nose, tail, fold]), between([60, 60], [200, 180], '#ffffff', '#eaf2fc')),
    ),
    clipped(upper, path(ruled, { stroke: '#7ab8f0', strokeOpacity: 0.55, strokeWidth: 2 })),
    portholes,
    haste(96, 206, 64, 40),
  );
}

/** A bicycle for twenty, on two big wheels. */
function fairBicycle(): string {
  const hues = [
    colours.red,
    colours.yellow,
    colours.blue,
    colours.green,
    colours.pink,
    colours.purple,
    colours.teal,
    colours.orange,
  ];
  const bigWheel = (x: number) => {
    const cabins = hues.map((hue, i) => {
      const angle = ((i + 0.5) / 8) * 2 * Math.PI;
      const [cx, cy] = [x + 62 * Math.cos(angle), 168 + 62 * Math.sin(angle)];
      return layers(rect([cx - 10, cy - 4, 20, 16], 6, hue), rect([cx - 7, cy - 2, 14, 6], 2, '#fff'));
    });
    return layers(
      toy(
        [x - 78, 90, 156, 160],
        path(spokes(x, 168, 0, 62, 8), { stroke: '#fff', strokeWidth: 4 }),
        circle(x, 168, 62, { stroke: '#f0f4ff', strokeWidth: 7 }),
      ),
      toy([x - 80, 90, 160, 170], ...cabins),
      toy([x - 12, 156, 24, 24], circle(x, 168, 9, colours.yellow)),
    );
  };
  const frame = { stroke: '#2a8fe0', strokeWidth: 10 };
  return layers(
    contactShadow(92, 240, 130) + contactShadow(290, 240, 130),
    animalAt(142, 60, 0.34, 'hamster', 'glad'),
    bigWheel(92) + bigWheel(290),
    toy(
      [160, 130, 40, 40],
      path('M190 168L176 142', { stroke: '#8f9ab8', strokeWidth: 6 }),
      rect([163, 137, 25, 8], 3, '#4a4460'),
    ),
    toy(
      [70, 20, 250, 170],
      path('M92 168L146 82H262L190 168H92M146 82L190 168M290 168L258 56', frame),
      path('M258 56Q280 40 296 54', { stroke: '#4a4460', strokeWidth: 9 }),
      path('M146 82L140 62', frame),
      path('M116 60Q142 50 168 62', { stroke: '#8a4a2a', strokeWidth: 13 }),
    ),
    toy(
      [160, 130, 66, 76],
      path('M190 168L204 194', { stroke: '#b4bfd6', strokeWidth: 6 }),
      rect([192, 191, 25, 8], 3, '#4a4460'),
      circle(190, 168, 13, '#d9dfee'),
    ),
  );
}

/** A car that follows its own magnet, and never needs petrol. */
function magnetCar(): string {
  const drawn = layers(
    toy([20, 40, 230, 120], path('M236 150V54H66V136', { stroke: '#8f9ab8', strokeWidth: 9 })),
    car(242, 168, 214, 'leo'),
    prop('magnet', 66, 180, 96),
    path('M122 158q9 -4 9 -12M122 204q9 4 9 12', { stroke: '#fff', strokeWidth: 4 }),
  );
  return layers(contactShadow(246, 250, 240), at(4, -18, drawn));
}

/** A fork-lift truck, which lifts with a table fork. */
function forkTruck(): string {
  const tines = [0, 1, 2, 3].map((i) => d`M236 ${194 + i * 13}H${352 - (i % 3) * 2}`).join('');
  const driving: PoseChange = {
    turn: 0.35,
    gaze: [0.7, 0],
    brows: [0.3, 0.3],
    mouth: 17,
    smile: 9,
    left: { x: 112, y: 284, hand: 'fist' },
  };
  return layers(
    contactShadow(190, 250, 330),
    toy(
      [196, 176, 170, 70],
      path('M190 214H226', { stroke: '#dfe6f2', strokeWidth: 13 }),
      path(tines, { stroke: '#dfe6f2', strokeWidth: 7 }),
      path('M244 190Q214 194 214 214Q214 236 244 237Z', '#dfe6f2'),
    ),
    prop('potato', 288, 146, 130),
    prop('butter', 288, 92, 56),
    toy([166, 40, 36, 206], rect([172, 44, 24, 196], 5, '#5a5478')),
    toy([24, 50, 160, 120], path('M54 156V64H154V156', { stroke: '#4a4460', strokeWidth: 10 })),
    at(54, 80, person({ ...cast.tim, jacket: colours.orange }, driving) + onHead(hats.builder()), {
      scale: 0.33,
    }),
    toy(
      [24, 140, 160, 106],
      path('M34 150H176V222H34Q26 186 34 150Z', downward('#ffd95a', colours.yellow, '#e89a1f')),
    ),
    rect([40, 150, 130, 12], 5, '#f5a92a'),
    path('M52 176H88M52 184H88M52 192H88', { stroke: '#b9741a', strokeWidth: 3.4 }),
    path('M100 214L110 202H120L110 214ZM120 214L130 202H140L130 214Z', colours.ink),
    toy([150, 166, 26, 26], circle(162, 178, 8, '#fff6c4')),
    wheel(66, 226, 24) + wheel(152, 226, 24),
  );
}

/** A tractor whose caterpillar track is a real caterpillar. */
function caterpillar(): string {
  const [left, right, middle, radius] = [92, 306, 194, 32];
  const bend = Math.PI * radius;
  const round = 2 * (right - left + bend);
  const rings = 26;
  /** On the way round the track: along the top, down at the back, along the ground and up again. */
  const ring = (i: number) => {
    const way = (i / rings) * round;
    const back = way >= round / 2;
    const along = back ? way - round / 2 : way;
    const turn = Math.max(0, along - (right - left)) / radius + (back ? Math.PI : 0) - Math.PI / 2;
    const straight = Math.min(along, right - left);
    const [outX, outY] = [Math.cos(turn), Math.sin(turn)];
    const [x, y] = [(back ? right - straight : left + straight) + outX * radius, middle + outY * radius];
    return layers(
      path(d`M${x} ${y}L${x + outX * 21} ${y + outY * 21}`, { stroke: '#4a8a2a', strokeWidth: 7 }),
      circle(x, y, 14.5, i % 2 ? '#7fd04a' : '#a4e05a'),
    );
  };
  return at(
    7,
    0,
    layers(
      contactShadow(200, 250, 330),
      prop('tractor', 206, 123, 206),
      rect([left - radius, middle - radius, right - left + 2 * radius, 2 * radius], radius, '#3d3852'),
      wheel(128, middle, 17) + wheel(176, middle, 17) + wheel(224, middle, 17) + wheel(272, middle, 17),
      toy([30, 130, 340, 130], ...Array.from({ length: rings }, (_, i) => ring(i))),
      at(58, 180, crawlerHead('#a4e05a', 'eager')),
    ),
  );
}

/** A car drinks through a straw: filling up. */
function thirstyCar(): string {
  const withoutStraw = (colour: string) => (/#ff2a23|#db0d25/.test(colour) ? 'none' : colour);
  const straw = 'M94 108L113 66Q118 60 150 56C198 48 206 80 208 104C210 146 226 158 262 158';
  return layers(
    contactShadow(86, 250, 120) + contactShadow(272, 250, 200),
    prop('tropical-drink', 86, 142, 220, { paint: withoutStraw }),
    prop('oncoming-automobile', 272, 160, 190),
    face(272, 130, 74, 'laughing', { look: [-1, 0] }),
    cord(straw, '#fff', 9.4, [colours.red, '10 10']),
  );
}

/** A cat on a motorcycle takes its goldfish along in the sidecar. */
function fishSidecar(): string {
  const glass = 'M256 104H330C362 130 358 206 322 214H264C228 206 224 130 256 104Z';
  return layers(
    contactShadow(190, 250, 330),
    toy([170, 190, 90, 30], path('M186 204H262', { stroke: '#8f9ab8', strokeWidth: 11 })),
    animalAt(134, 196, 0.72, 'kitten', { look: [-0.6, 0] }),
    prop('motorcycle', 122, 158, 222),
    toy([70, 130, 70, 50], path('M118 154Q108 164 92 154', { stroke: '#9aa5bd', strokeWidth: 13 })),
    path(glass, { fill: '#e3f7ff', fillOpacity: 0.75 }),
    clipped(path(glass, '#000'), rect([220, 130, 150, 90], 0, downward('#7fd8f5', '#2f9fd8'))),
    animalAt(288, 198, 0.5, 'goldfish', 'glad'),
    at(276, 166, hats.firefighter(), { scale: 0.36, turn: -8 }),
    path(glass, { stroke: colours.ink, strokeWidth: 3 }),
    toy([246, 94, 94, 20], rect([250, 99, 86, 10], 5, '#e9f9ff')),
    path('M248 148Q244 172 254 190', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 6 }),
    toy(
      [226, 184, 134, 50],
      path('M232 190Q293 218 354 190Q352 226 322 230H264Q234 226 232 190Z', colours.red),
    ),
    wheel(293, 230, 20),
  );
}

/** A submarine made from a pickled cucumber. */
function pickleSubmarine(): string {
  return layers(
    toy(
      [150, 20, 100, 100],
      path('M212 92V36H240', { stroke: '#7fae3a', strokeWidth: 12 }),
      path('M168 108V78Q168 66 180 66H220Q232 66 232 78V108Z', '#5f9a35'),
    ),
    toy(
      [310, 100, 60, 90],
      path('M342 142C322 108 362 104 346 142C366 176 326 182 342 142Z', colours.yellow),
      circle(344, 142, 7, '#e0a02e'),
    ),
    prop('pickle', 190, 146, 268, { turn: 46 }),
    porthole(116, 148, 19, animalAt(116, 174, 0.26, 'penguin', 'glad'), '#f0a82e'),
    porthole(186, 146, 19, lookingOut(186, 150, 42, 'otto', 'cheer'), '#f0a82e'),
    porthole(256, 144, 19, animalAt(256, 171, 0.26, 'kitten', 'glad'), '#f0a82e'),
    bubbles([350, 90, 7], [362, 64, 10], [346, 36, 6]),
    animalAt(58, 72, 0.36, 'goldfish', { mood: 'scared', flip: true }),
  );
}

/** A car whose engine is a mouse in a wheel: one mouse power. */
function mouseEngine(): string {
  return layers(
    contactShadow(210, 248, 300),
    prop('sport-utility-vehicle', 224, 144, 250),
    toy([70, 84, 116, 116], circle(128, 140, 52, '#fff6d9')),
    path(spokes(128, 140, 42, 49, 14), { stroke: '#8f9ab8', strokeWidth: 4 }),
    circle(128, 140, 42, { stroke: '#b4bfd6', strokeWidth: 4 }),
    animalAt(126, 178, 0.42, 'mouse', 'glad'),
    cord('M212 112C190 34 90 34 50 76', '#c98a4a', 4.4),
    path('M50 76V108', { stroke: '#fff', strokeWidth: 3 }),
    prop('cheese-wedge', 50, 122, 46),
  );
}

/** A car on a steep road has dropped an anchor. */
function anchoredCar(): string {
  const slope = 'M-10 118L390 236V280H-10Z';
  const chain = 'M140 158C118 172 96 168 72 144';
  return layers(
    path(slope, downward('#8a8fa8', '#6d7290')),
    path('M-10 118L390 236', { stroke: '#e8ecf5', strokeWidth: 8 }),
    path('M0 168L390 282', {
      stroke: '#fff',
      strokeWidth: 6,
      strokeDasharray: '34 24',
      strokeLinecap: 'butt',
    }),
    at(222, 202, contactShadow(0, 0, 180), { turn: 16 }),
    path(chain, { stroke: colours.ink, strokeWidth: 10, strokeDasharray: '9 7', strokeLinecap: 'butt' }),
    path(chain, { stroke: '#b4bfd6', strokeWidth: 4 }),
    at(228, 122, mirrored(0, car(0, 0, 190, 'kate', 'shock')), { turn: 16 }),
    prop('anchor', 60, 176, 96, { turn: 16 }),
    prop('collision', 54, 214, 40),
  );
}

/** A car with a towel round its head, fresh from the car wash. */
function washedCar(): string {
  const wound = 'M104 84C100 30 144 10 192 12C244 10 284 34 276 84C222 62 158 62 104 84Z';
  const knot = 'M170 68C164 40 196 12 246 2C284 -4 296 22 270 32C238 38 222 52 214 68Q190 74 170 68Z';
  const towel = layers(
    toy([100, 0, 200, 90], path(wound, downward('#ffffff', '#c4e2f7'))),
    path('M118 66C130 36 156 26 182 26M262 64C256 50 248 44 238 42', { stroke: '#9cc6e8', strokeWidth: 4 }),
    toy([160, -4, 140, 80], path(knot, downward('#ffffff', '#d6ebf9'))),
    path('M190 60C192 40 214 24 236 18', { stroke: '#9cc6e8', strokeWidth: 4 }),
    path('M242 6Q252 20 248 34M258 4Q268 16 264 30', { stroke: colours.blue, strokeWidth: 6 }),
  );
  return layers(
    contactShadow(190, 250, 260),
    prop('oncoming-automobile', 190, 154, 216),
    face(190, 122, 84, 'asleep'),
    at(14, 20, towel, { scale: 0.93 }),
    prop('bubbles', 58, 190, 96) + prop('bubbles', 324, 166, 84, { flip: true }),
    prop('soap', 334, 234, 56),
  );
}

export const vehicles: Stories = {
  real: {},
  fake: {
    157: told(bootedCar, habitat, 'ice', 1),
    168: told(tallBus, street, 1),
    179: told(magnetCar, countryRoad, 1),
    190: told(paperPlane, overTheClouds, 'day', 1),
    201: told(caterpillar, countryRoad, 2),
    212: told(fishSidecar, street, 4),
    223: told(pickleSubmarine, habitat, 'water', 1),
    234: told(forkTruck, street, 2),
    245: told(teaTrain, valley, 'spring', 'day', 2),
    256: told(anchoredCar, valley, 'summer', 'day', 3),
    267: told(fairBicycle, street, 3),
    278: told(thirstyCar, countryRoad, 3),
    289: told(mouseEngine, countryRoad, 4),
    300: told(washedCar, street, 5),
  },
};
