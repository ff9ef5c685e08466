// Tall stories about games, sports, vehicles and the post.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { lettering } from '../../kit/lettering.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import { type PoseChange, poses } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { splash } from '../../kit/scenery/sea.ts';
import { studio } from '../../kit/scenery/studio.ts';
import { at, circle, clipped, d, downward, layers, mirrored, path, polygon, rect } from '../../kit/svg.ts';
import { coast, deep } from '../grounds/landscapes.ts';
import { face, lookingOut } from './alive.ts';
import { hall } from './places.ts';
import { blueGlove, chessFloor, cord, many } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { bubbles, clay, prop, told, toy } from './telling.ts';

export const pastimes: Stories = {
  real: {
    14: told(threeWheels, street, 10),
    26: told(chessBoxing, studio),
    48: told(seabedPost, deep, '#1f9fd8', 6),
    63: told(surfingDog, coast, 'palms', 'day', 9),
  },
  fake: {
    19: told(wrongClock, hall, '#f2c9b8', '#a8704a'),
    64: told(timidPawns, room, 'parlour', 20),
  },
};

function threeWheels(): string[] {
  const paint = '#35b6a8';
  const tyre = (x: number, y: number, w: number, h: number) =>
    toy(
      [x - w / 2 - 4, y - h / 2 - 4, w + 8, h + 8],
      rect([x - w / 2, y - h / 2, w, h], 9, '#33303f'),
      rect([x - w / 4, y - h / 2 + 4, w / 2, h - 8], 4, '#5a566c'),
    );
  return [
    contactShadow(190, 250, 250, 0.4),
    tyre(104, 216, 24, 46),
    tyre(276, 216, 24, 46),
    toy(
      [78, 24, 224, 214],
      path(
        'M118 128C122 72 138 34 190 34S258 72 262 128C286 140 294 168 290 220H90C86 168 94 140 118 128Z',
        downward(lit(paint, 0.08), lit(paint, -0.05)),
      ),
    ),
    toy(
      [126, 46, 128, 78],
      path('M134 116C138 78 152 54 190 54S242 78 246 116Q190 126 134 116Z', downward('#dff6ff', '#8fd0ee')),
    ),
    clipped(
      path('M134 116C138 78 152 54 190 54S242 78 246 116Q190 126 134 116Z', '#000'),
      lookingOut(166, 96, 52, 'otto', 'cheer') + lookingOut(216, 98, 50, 'kate', 'cheer'),
    ),
    path('M146 108L160 72', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.6 }),
    toy([96, 140, 60, 54], circle(126, 166, 20, '#fff6c9')) +
      toy([224, 140, 60, 54], circle(254, 166, 20, '#fff6c9')),
    circle(120, 160, 6, '#fff') + circle(248, 160, 6, '#fff'),
    toy([150, 172, 80, 40], path('M156 172H224L216 198H164Z', lit(paint, -0.14))),
    tyre(190, 222, 38, 62),
    toy(
      [146, 186, 88, 40],
      path('M154 216C156 184 224 184 226 216', { stroke: lit(paint, 0.04), strokeWidth: 10 }),
    ),
  ];
}

const pondering: PoseChange = {
  tilt: -5,
  turn: 0.3,
  nod: 0.4,
  gaze: [0.7, 0.7],
  brows: [0.2, 0.9],
  slant: [0.4, 0],
  mouth: 11,
  smile: -1,
  left: { x: 60, y: 240, hand: 'fist', at: 'front' },
  right: { x: 196, y: 214, hand: 'fist', at: 'front' },
};

/** Chess boxing: a round of chess, a round of boxing, and so on, until mate or knockout. */
function chessBoxing(): string[] {
  const rope = (y: number, colour: string) => path(d`M-4 ${y}H384`, { stroke: colour, strokeWidth: 8 });
  const cells = Array.from({ length: 32 }, (_, i) => {
    const [row, column] = [Math.floor(i / 8), i % 8];
    const edge = (share: number, level: number) => 190 + (share - 0.5) * (170 + level * 22);
    const y = (level: number) => 178 + level * 11;
    return path(
      polygon([
        [edge(column / 8, row), y(row)],
        [edge((column + 1) / 8, row), y(row)],
        [edge((column + 1) / 8, row + 1), y(row + 1)],
        [edge(column / 8, row + 1), y(row + 1)],
      ]),
      (row + column) % 2 ? '#7a4a34' : '#fff1d0',
    );
  });
  const thinker = (who: Person, glove: string) =>
    at(-2, 40, layers(person(who, pondering), at(206, 190, glove), at(58, 206, glove)), { scale: 0.69 });
  const boxer = thinker(
    { ...cast.tim, jacket: '#ff5247', trim: '#c92a3c' },
    prop('boxing-glove', 0, 0, 120, { turn: -20 }),
  );
  const rival = thinker({ ...cast.nina, jacket: '#2ea9f7', trim: '#1b5fc0' }, blueGlove(0, 0, 120, -20));
  const post = (x: number, colour: string) =>
    toy([x - 16, 40, 32, 250], rect([x - 10, 50, 20, 236], 5, colour));
  return [
    rope(92, '#ffffff'),
    rope(126, '#ff5247'),
    rope(160, '#2ea9f7'),
    post(18, colours.red),
    post(362, colours.blue),
    boxer,
    mirrored(380, rival),
    contactShadow(190, 252, 240),
    toy(
      [50, 168, 280, 120],
      path('M106 226L84 290M274 226L296 290', { stroke: '#8a4a2e', strokeWidth: 10 }),
      path('M100 172H280L326 228H54Z', '#b9793f'),
    ),
    ...cells,
    clay('chess-rook', 132, 172, 34, '#4a3a6a'),
    clay('chess-queen', 220, 170, 40, '#4a3a6a'),
    clay('chess-knight', 168, 190, 42, '#f3dfb4'),
    clay('chess-pawn', 246, 196, 34, '#f3dfb4'),
  ];
}

function seabedPost(): string[] {
  const diver = person(
    { ...cast.tim, outfit: 'hoodie', jacket: '#2f3a5a', trim: '#ff9326', shirt: '#2f3a5a' },
    { mouth: 12, smile: 4, left: { x: 56, y: 236, hand: 'fist', at: 'front' } },
  );
  /** A vest that floats, with the bottle's strap across. */
  const gear = layers(
    toy(
      [100, 200, 100, 150],
      path(
        'M112 214Q122 234 142 234V346H104Q116 290 106 244ZM188 214Q178 234 158 234V346H196Q184 290 194 244Z',
        '#ff9326',
      ),
      rect([140, 226, 20, 130], 3, '#2f3a5a'),
      rect([106, 284, 88, 14], 4, '#4a4460'),
    ),
    rect([140, 281, 20, 20], 4, { fill: '#dfe6f5', stroke: colours.ink, strokeWidth: 2.4 }),
  );
  const mask = layers(
    path('M92 116H208', { stroke: '#2f3a5a', strokeWidth: 11 }),
    rect([103, 98, 94, 42], 19, { fill: '#bfeaff', fillOpacity: 0.35 }),
    toy([92, 88, 116, 64], rect([102, 97, 96, 44], 20, { stroke: '#ff9326', strokeWidth: 9 })),
    path('M116 106Q124 102 134 104', { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.9 }),
  );
  /** Air comes from the bottle on his back. */
  const regulator = layers(
    cord('M162 160C210 156 226 196 214 240', '#4a4460', 8),
    toy([130, 142, 40, 40], circle(150, 160, 16, '#4a4460'), circle(150, 160, 8, '#ffd23b')),
  );
  return [
    contactShadow(126, 246, 140),
    toy([316, 176, 60, 100], rect([322, 184, 34, 96], 16, colours.yellow)),
    prop('postbox', 118, 166, 178),
    path('M87 126H149L158 178H79Z', { fill: '#fffdf5', stroke: colours.ink, strokeWidth: 2.2 }),
    path('M92 150H120M90 160H116', { stroke: '#8a9ac0', strokeWidth: 3.4 }),
    rect([131, 148, 17, 20], 2, colours.green),
    path('M52 272Q70 250 112 246Q166 246 188 272Z', downward('#f2d295', '#dcb377')),
    prop('envelope', 196, 190, 58, { turn: -12 }),
    at(172, 42, layers(diver, gear, mask, regulator), { scale: 0.72 }),
    bubbles([336, 60, 8], [326, 38, 11], [344, 18, 7], [60, 40, 6], [48, 60, 9]),
    animalAt(44, 130, 0.34, 'goldfish', { mood: 'glad', flip: true }),
    prop('coral', 40, 222, 70),
  ];
}

function surfingDog(): string[] {
  const foam: [number, number, number][] = [
    [136, 88, 15],
    [158, 80, 17],
    [184, 74, 17],
    [212, 74, 16],
    [238, 78, 15],
    [262, 82, 13],
    [282, 91, 12],
    [297, 102, 10],
    [303, 113, 7],
  ];
  return [
    path(
      'M-10 268C-10 120 60 40 170 34C260 30 312 74 306 118C300 86 262 74 232 88C284 96 300 150 384 172V268Z',
      downward('#7fe0f4', [0.5, '#2fa0dc'], '#1470b8'),
    ),
    path(
      'M170 34C260 30 312 74 306 118C300 86 262 74 232 88C200 70 150 74 128 100C140 66 150 44 170 34Z',
      '#ffffff',
    ),
    many((x, y, r) => circle(x, y, r, '#ffffff'), ...foam),
    path('M60 240C70 170 92 130 120 116M110 250C116 200 134 164 160 146M20 220C30 160 50 120 90 90', {
      stroke: '#fff',
      strokeWidth: 4,
      strokeOpacity: 0.4,
    }),
    toy(
      [70, 190, 270, 60],
      path(
        'M78 206C130 196 260 216 330 198C316 232 240 242 180 238S92 226 78 206Z',
        downward('#ffd95a', '#ff9326'),
      ),
    ),
    path('M96 212Q200 230 312 208', { stroke: '#ff5247', strokeWidth: 5 }),
    animalAt(196, 216, 0.98, 'dog', { mood: 'glad', wave: 0, tilt: 0 }),
    prop('sunglasses', 197, 113, 100),
    splash(92, 222, 46),
    splash(312, 222, 40, 5),
  ];
}

function wrongClock(): string[] {
  const [x, y] = [190, 134];
  const order = ['12', '1', '2', '6', '4', '5', '3', '7', '8', '10', '9', '11'];
  const digits = order.map((digit, i) => {
    const angle = (i / 12) * 2 * Math.PI - Math.PI / 2;
    return lettering(digit, x + Math.cos(angle) * 75, y + Math.sin(angle) * 75 + 9, {
      size: 26,
      colour: '#4a2f5a',
      outline: 0,
      drop: 0,
    });
  });
  const clock = layers(
    toy([66, 10, 248, 248], circle(x, y, 118, downward('#ff8a5a', '#d8503f')), circle(x, y, 102, '#fffdf5')),
    Array.from({ length: 60 }, (_, i) =>
      at(x, y, path('M0 -98V-93', { stroke: '#b9a5c4', strokeWidth: i % 5 ? 1.6 : 4 }), { turn: i * 6 }),
    ),
    digits,
    toy(
      [x - 60, y - 70, 120, 100],
      path(d`M${x} ${y}L${x - 36} ${y - 26}`, { stroke: '#4a2f5a', strokeWidth: 9 }),
      path(d`M${x} ${y}L${x + 36} ${y - 50}`, { stroke: '#4a2f5a', strokeWidth: 6 }),
    ),
    circle(x, y, 8, colours.yellow),
  );
  return [
    at(-54, 0, clock, { scale: 0.96 }),
    contactShadow(316, 252, 100),
    personAt(316, 252, 172, 'max', { ...poses.think, gaze: [-0.9, -0.5] }),
  ];
}

/** The white pawns give up before the first move. */
function timidPawns(): string {
  const [light, dark] = ['#fff6e2', '#4a3a6a'];
  const row = (names: readonly string[], y: number, step: number, size: number) =>
    names.map((name, i) => clay(`chess-${name}`, 190 + (i - (names.length - 1) / 2) * step, y, size, dark));
  const sleeve = (line: string) => path(line, { stroke: light, strokeWidth: 12 });
  /** One hand up, the other round the pole. */
  const pawn = (x: number) =>
    layers(
      toy(
        [x - 60, 150, 120, 90],
        sleeve(d`M${x} 214Q${x - 32} 220 ${x - 36} 186M${x} 214Q${x + 26} 226 ${x + 36} 206`),
        circle(x - 36, 184, 8, light),
      ),
      clay('chess-pawn', x, 198, 124, light),
      face(x, 184, 44, 'frightened', { look: [0, -1] }),
      whiteFlag(x + 38),
      toy([x + 24, 192, 28, 28], circle(x + 38, 206, 8.4, light)),
    );
  const whiteFlag = (x: number) =>
    toy(
      [x - 6, 124, 60, 130],
      path(d`M${x} 130V250`, { stroke: '#a8693a', strokeWidth: 6 }),
      path(
        d`M${x} 130Q${x + 14} 122 ${x + 26} 130T${x + 48} 128V162Q${x + 36} 170 ${x + 24} 163T${x} 164Z`,
        '#ffffff',
      ),
    );
  return layers(
    chessFloor(),
    row(['rook', 'knight', 'bishop', 'queen', 'king', 'bishop', 'knight', 'rook'], 86, 26, 33),
    row(Array<string>(8).fill('pawn'), 104, 28, 29),
    [52, 166, 280].map(pawn),
  );
}
