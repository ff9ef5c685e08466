// Feasts, birthdays and days off.

import { colours } from '../../kit/colour.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import type { PoseChange } from '../../kit/people/poses.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { space } from '../../kit/scenery/space.ts';
import { at, circle, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { valley, wood } from '../grounds/landscapes.ts';
import { town } from '../grounds/skies-and-towns.ts';
import { arms, type Feeling, face, haste, legs, shade, someone, sweat } from './alive.ts';
import { sock } from './fabric.ts';
import { cord, many } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { prop, told, toy } from './telling.ts';

/** This year they swap. */
function swappedSleigh(): string {
  const santa: Person = {
    ...cast.otto,
    glasses: undefined,
    beard: true,
    outfit: 'hoodie',
    jacket: '#e8404a',
    trim: '#ffffff',
    accent: '#ffffff',
    trousers: '#c92f3c',
  };
  const hat = layers(
    path('M92 86C96 20 150 0 196 20C226 34 240 70 236 96C220 74 212 70 206 88Z', {
      fill: downward('#ff6a5a', '#d93440'),
      stroke: colours.ink,
      strokeWidth: 6,
    }),
    rect([86, 72, 128, 26], 13, { fill: '#fff', stroke: colours.ink, strokeWidth: 5 }),
    circle(236, 102, 16, { fill: '#fff', stroke: colours.ink, strokeWidth: 5 }),
    rect([90, 296, 120, 22], 4, '#3a3044') + rect([138, 292, 26, 30], 4, colours.yellow),
  );
  const effort: PoseChange = {
    ...{ turn: -0.3, eyes: [1, 1], slant: [0.6, 0.6], mouth: 15, smile: -2, open: 0.3 },
    left: { x: 116, y: 250, hand: 'fist', at: 'front' },
    right: { x: 236, y: 262, hand: 'fist', at: 'front' },
  };
  return layers(
    shade(84, 250, 130) + shade(270, 250, 200),
    path('M120 158Q160 184 204 176', { stroke: colours.ink, strokeWidth: 6 }),
    someone(84, 250, 208, santa, { how: effort, stride: 'pull', turn: -7, worn: hat }),
    sweat(26, 60, 34),
    prop('deer', 274, 102, 174),
    circle(221, 79, 8, colours.red) + circle(218, 76, 2.6, '#fff'),
    toy(
      [180, 120, 190, 130],
      path('M196 170C196 206 214 216 236 216H340C356 216 362 190 352 150C350 136 366 134 366 146', {
        stroke: '#a92a3a',
        strokeWidth: 8,
      }),
      path(
        'M200 166C206 200 220 210 240 210H332C350 210 354 184 346 154C320 172 240 176 200 166Z',
        downward('#ff6a5a', '#d93440'),
      ),
      path('M226 216V234M318 216V234M196 238H350Q368 238 368 224', {
        stroke: colours.yellow,
        strokeWidth: 7,
      }),
    ),
  );
}

/** For Christmas dinner the turkey has ordered pizza. */
function turkeyDinner(): string {
  const slices = Array.from(
    { length: 8 },
    (_, i) => d`M0 0L${76 * Math.cos((i * Math.PI) / 4)} ${24 * Math.sin((i * Math.PI) / 4)}`,
  ).join('');
  const salami = [
    [-44, -4],
    [-18, -13],
    [22, -12],
    [48, -2],
    [-24, 9],
    [8, 12],
    [38, 10],
    [0, -2],
  ] as const;
  const bib = 'M128 92Q150 104 176 90Q206 122 198 164Q158 184 122 160Q112 122 128 92Z';
  return layers(
    prop('turkey', 190, 104, 200),
    toy([108, 84, 100, 96], path(bib, downward('#ffffff', '#e9edf8'))),
    clipped(
      path(bib, '#000'),
      path('M100 150Q160 176 210 152', { stroke: colours.red, strokeWidth: 5, strokeDasharray: '7 7' }),
    ),
    prop('red-heart', 158, 130, 26),
    toy([-10, 180, 400, 100], rect([-10, 190, 400, 90], 4, downward('#ff6a5a', '#d93440'))),
    path('M-10 200H390', { stroke: '#fff', strokeWidth: 5, strokeDasharray: '10 8' }),
    toy([96, 190, 190, 66], ellipse(190, 226, 88, 29, '#d99a4a'), ellipse(190, 223, 76, 24, '#ffd25a')),
    at(
      190,
      223,
      layers(salami.map(([x, y]) => ellipse(x, y, 9, 4.4, '#e0473a'))) +
        path(slices, { stroke: '#c9803a', strokeWidth: 2.6 }),
    ),
    prop('candle', 56, 156, 96) + prop('candle', 326, 156, 96),
    prop('fork-and-knife', 318, 230, 60),
  );
}

const baubles: [x: number, y: number, colour: string][] = [
  [168, 152, colours.red],
  [212, 152, colours.blue],
  [182, 180, colours.pink],
  [214, 176, colours.green],
  [194, 216, colours.blue],
];

/** The firs have brought a fine one home this year. */
function decoratedHuman(): string {
  const fir = (x: number, y: number, size: number, feeling: Feeling, look: number) =>
    layers(
      shade(x, y + size * 0.46, size * 0.7),
      prop('evergreen-tree', x, y, size),
      face(x, y + size * 0.08, size * 0.3, feeling, { look: [look, 0] }),
    );
  const tinsel = 'M162 142Q190 158 218 142M160 166Q190 184 220 166M168 206Q190 218 212 204';
  return layers(
    fir(74, 158, 164, 'laughing', 1) + fir(306, 158, 164, 'happy', -1),
    shade(190, 250, 90),
    someone(190, 250, 200, 'nina', { how: { brows: [0.9, -0.1], gaze: [0, -1], mouth: 13, smile: 2 } }),
    path(tinsel, { stroke: colours.yellow, strokeWidth: 6, strokeDasharray: '1 7' }),
    many(
      (x, y, colour) => circle(x, y, 6.4, { fill: colour, stroke: colours.ink, strokeWidth: 2 }),
      ...baubles,
    ),
    prop('star', 190, 41, 54),
    prop('wrapped-gift', 138, 228, 46) + prop('wrapped-gift', 244, 228, 44),
  );
}

/** On Sundays they hang out. */
function ghostLaundry(): string {
  const peg = (x: number, y: number) =>
    toy([x - 8, y - 16, 16, 30], rect([x - 4, y - 13, 8, 24], 2, colours.orange));
  return layers(
    path('M-6 34Q190 82 386 34', { stroke: '#d9d4f0', strokeWidth: 4 }),
    prop('ghost', 78, 118, 128, { turn: -6 }),
    prop('ghost', 192, 134, 138, { turn: 3, flip: true }),
    prop('ghost', 306, 118, 128, { turn: 8 }),
    many((x, y) => peg(x, y), [50, 52], [104, 58], [164, 62], [220, 62], [280, 58], [332, 50]),
    prop('basket', 66, 222, 76) + prop('soap', 318, 226, 64),
  );
}

/** The broom is in for repair. */
function vacuumWitch(): string {
  const hose = 'M110 176C90 130 40 130 34 176C30 214 62 214 66 232';
  return layers(
    path('M300 186C350 190 330 226 372 222', { stroke: colours.ink, strokeWidth: 6 }),
    prop('electric-plug', 366, 222, 34, { turn: 80 }),
    prop('woman-mage', 200, 98, 158),
    toy(
      [96, 120, 226, 110],
      path(
        'M110 196C104 160 136 150 170 152H268C300 152 316 172 312 200C306 212 120 212 110 196Z',
        downward('#ff7a6a', '#d9343f'),
      ),
      rect([176, 158, 70, 22], 8, '#ffb0a0'),
      circle(150, 210, 17, '#4a4460'),
      circle(276, 210, 17, '#4a4460'),
    ),
    cord(hose, '#b4a8d9', 13, ['#8a7cb8', '3 6']),
    toy([30, 220, 74, 34], path('M36 250L50 230H84L98 250Z', '#4a4460')),
    prop('black-cat', 282, 116, 78),
    haste(384, 150, -40, 40),
  );
}

/** On Halloween pumpkins go as people. */
function pumpkinsInCostume(): string {
  const guest = (x: number, y: number, size: number, ...costume: string[]) =>
    layers(
      shade(x, 248, size),
      legs(
        '#3a3450',
        colours.purple,
        1,
        [x - size * 0.18, y + size * 0.3, x - size * 0.22, 226, x - size * 0.22, 240],
        [x + size * 0.18, y + size * 0.3, x + size * 0.22, 226, x + size * 0.22, 240],
      ),
      prop('jack-o-lantern', x, y, size),
      ...costume,
    );
  return layers(
    guest(
      80,
      160,
      116,
      prop('top-hat', 78, 88, 74),
      path(
        'M56 180C66 168 76 176 80 180C84 176 94 168 104 180C94 190 84 186 80 182C76 186 66 190 56 180Z',
        '#4a2a2a',
      ),
    ),
    guest(200, 150, 136, prop('womans-hat', 196, 74, 104), prop('glasses', 200, 150, 84)),
    guest(318, 170, 106, prop('billed-cap', 316, 116, 78)),
    prop('basket', 142, 222, 50) + prop('handbag', 262, 214, 54),
    prop('candy', 132, 198, 28) + prop('lollipop', 152, 194, 34),
  );
}

/** At last we know where Easter eggs come from. */
function rabbitHatch(): string {
  const ear = 'M0 0C-12 -14 -12 -44 0 -54C12 -44 12 -14 0 0Z';
  const chick = (x: number, y: number, size: number) => {
    const scale = size / 110;
    const tuft = (dx: number, turn: number) =>
      at(
        x + dx * scale,
        y - 34 * scale,
        toy([-16, -58, 32, 62], path(ear, '#ffd23b'), at(0, -6, path(ear, '#ff9ab0'), { scale: 0.6 })),
        { turn, scale },
      );
    return layers(tuft(-14, -14), tuft(14, 14), prop('hatching-chick', x, y, size));
  };
  return layers(
    shade(190, 250, 340),
    prop('rabbit', 262, 104, 184),
    prop('nest-with-eggs', 270, 198, 176),
    chick(62, 190, 116) + chick(150, 204, 96),
    prop('hibiscus', 350, 232, 50),
  );
}

/** Grandfather is a hundred and two. */
function cakeBrigade(): string {
  const jet = 'M146 122C190 60 230 56 268 92';
  return layers(
    shade(94, 250, 190) + shade(290, 250, 170),
    prop('birthday-cake', 290, 168, 184),
    many((x, y) => prop('fire', x, y, 68), [246, 96], [278, 78], [312, 88], [342, 106]),
    prop('fire-engine', 98, 172, 184, { flip: true }),
    path(jet, { stroke: '#3fa8ea', strokeWidth: 17 }),
    path(jet, { stroke: '#c9f0ff', strokeWidth: 7 }),
    many((x, y) => circle(x, y, 5, '#c9f0ff'), [280, 108], [256, 116], [298, 120], [262, 84]),
    prop('firefighter', 136, 92, 66),
  );
}

/** Twenty-four candles are enough for orbit. */
function cakeRocket(): string {
  const flame = (x: number, length: number) =>
    toy(
      [x - 20, 186, 40, length + 10],
      path(
        d`M${x - 15} 190H${x + 15}Q${x + 12} ${190 + length * 0.6} ${x} ${190 + length}Q${x - 12} ${190 + length * 0.6} ${x - 15} 190Z`,
        downward('#fff3a0', colours.yellow, '#ff5a2a'),
      ),
    );
  return (
    at(
      36,
      -28,
      layers(
        flame(126, 56) + flame(164, 76) + flame(202, 56),
        toy(
          [60, 110, 210, 100],
          path('M98 140C66 150 62 180 66 204L104 190ZM230 140C262 150 266 180 262 204L224 190Z', colours.red),
        ),
        prop('birthday-cake', 164, 126, 172),
        circle(164, 158, 20, { fill: '#bfeaff', stroke: colours.ink, strokeWidth: 3 }),
        clipped(circle(164, 158, 18, '#000'), prop('mouse', 164, 162, 36)),
      ),
      { turn: 14 },
    ) + prop('crescent-moon', 62, 62, 84)
  );
}

/** Under water it is the evenings that are cold. */
function seaCampfire(): string {
  const stick = (x1: number, y1: number, x2: number, y2: number) =>
    layers(
      path(d`M${x1} ${y1}L${x2} ${y2}`, { stroke: '#a9774a', strokeWidth: 5 }),
      toy([x2 - 16, y2 - 14, 32, 28], rect([x2 - 11, y2 - 9, 22, 18], 6, '#fff6ea')),
    );
  return layers(
    ellipse(190, 196, 120, 60, { fill: '#ffc02e', fillOpacity: 0.3 }),
    toy(
      [130, 210, 120, 40],
      path('M144 240L236 222M144 222L236 240', { stroke: '#8a5a34', strokeWidth: 13 }),
    ),
    prop('fire', 190, 178, 112),
    stick(94, 178, 150, 142) + stick(288, 178, 232, 138),
    prop('tropical-fish', 70, 168, 98, { flip: true }),
    prop('octopus', 316, 178, 104),
    prop('blowfish', 62, 70, 64) + prop('fish', 300, 70, 66),
    prop('musical-notes', 190, 62, 44),
  );
}

/** For eight little feet. */
function spiderStockings(): string {
  const hues = [colours.red, colours.green, colours.blue, colours.orange];
  const brick =
    'M40 96H340M40 124H100M280 124H340M40 152H100M280 152H340M40 180H100M280 180H340M40 208H100M280 208H340';
  return layers(
    toy(
      [24, 70, 332, 190],
      path('M38 84H342V254H278V160Q190 106 102 160V254H38Z', downward('#d9785a', '#b9583f')),
      rect([26, 66, 328, 24], 6, '#fff0d4'),
    ),
    path(brick, { stroke: '#f0a88a', strokeOpacity: 0.6, strokeWidth: 3 }),
    path('M104 254V162Q190 110 276 162V254Z', '#3a2030'),
    prop('fire', 190, 208, 92),
    Array.from({ length: 8 }, (_, i) => at(58 + i * 37, 112, sock(hues[i % 4]!, '#fff'), { scale: 0.4 })),
    path('M190 0V20', { stroke: '#fff', strokeWidth: 2.4 }),
    prop('spider', 190, 50, 74),
    toy(
      [166, 8, 60, 40],
      path('M172 32C176 12 196 8 216 18C204 20 208 28 206 34Z', colours.red),
      rect([168, 28, 42, 9], 4, '#fff'),
    ),
  );
}

/** Somebody has shaken it again. */
function globeDweller(): string {
  const random = chance(5);
  const glass = circle(190, 116, 106, '#000');
  return layers(
    shade(190, 250, 190),
    circle(190, 116, 106, downward('#4a90e0', '#bfe6ff')),
    clipped(
      glass,
      layers(
        prop('evergreen-tree', 118, 136, 92),
        prop('house', 238, 120, 104),
        path(
          'M70 166C110 140 150 176 190 160C230 146 260 176 310 156V240H70Z',
          downward('#ffffff', '#cfe6fa'),
        ),
        prop('person-standing', 166, 156, 96),
        prop('shovel', 200, 158, 62, { turn: 20 }),
        Array.from({ length: 60 }, () =>
          circle(84 + random() * 212, 10 + random() * 170, random.between(2, 5), '#fff'),
        ),
      ),
    ),
    toy([80, 6, 220, 220], circle(190, 116, 104, { stroke: '#e9f7ff', strokeWidth: 6 })),
    path('M112 80Q128 44 164 30', { stroke: '#fff', strokeWidth: 9 }),
    toy(
      [96, 196, 188, 56],
      path('M116 206H264L280 246H100Z', downward('#c9803f', '#8a4a24')),
      rect([110, 200, 160, 13], 6, '#e0a25a'),
    ),
    path('M60 60Q44 90 52 124M320 60Q336 90 328 124M38 76Q28 96 32 116M342 76Q352 96 348 116', {
      stroke: '#fff',
      strokeWidth: 5,
    }),
  );
}

/** Cupid has run out of arrows. */
function plungerCupid(): string {
  return layers(
    prop('wing', 38, 112, 74, { turn: 6, flip: true }),
    toy([44, 126, 80, 80], ellipse(86, 166, 30, 34, downward('#ffd84a', '#f5b52a'))),
    prop('baby-angel', 86, 92, 108),
    path('M150 76L128 150L150 222', { stroke: '#fff', strokeWidth: 3 }),
    toy([140, 66, 60, 166], path('M150 76Q204 150 150 222', { stroke: '#b9703a', strokeWidth: 9 })),
    prop('plunger', 178, 150, 100, { turn: 225 }),
    prop('cloud', 84, 216, 136),
    arms('#ffc93a', [106, 156, 118, 168, 126, 152]),
    prop('smiling-face-with-hearts', 310, 170, 118),
    prop('plunger', 296, 76, 84, { turn: -46 }),
    prop('two-hearts', 238, 54, 44),
  );
}

/** The doctor has advised him to. */
function gentleVampire(): string {
  const straw = 'M146 172C180 150 236 110 270 138';
  return layers(
    toy([40, 150, 220, 120], path('M34 280Q40 190 130 190Q220 190 226 280Z', '#3a3044')),
    prop('vampire', 130, 142, 206),
    shade(284, 250, 130),
    prop('tomato', 288, 186, 142),
    cord(straw, '#fff', 7, [colours.green, '8 8']),
    face(288, 190, 66, 'astonished', { look: [-1, 0] }),
    prop('bat', 320, 52, 80),
  );
}

const brick = ['#c98a9a', '#a98ac8', '#8a9ad0'];

export const holidays: Stories = {
  real: {},
  fake: {
    164: told(swappedSleigh, habitat, 'ice', 4),
    175: told(ghostLaundry, valley, 'autumn', 'night', 2),
    186: told(decoratedHuman, wood, 'winter', 'day', 4),
    197: told(rabbitHatch, habitat, 'meadow', 12),
    208: told(pumpkinsInCostume, town, brick, 'dusk', 5),
    219: told(vacuumWitch, town, brick, 'night', 3),
    230: told(globeDweller, room, 'parlour', 12),
    241: told(seaCampfire, habitat, 'water', 4),
    252: told(cakeBrigade, street, 9),
    263: told(spiderStockings, room, 'parlour', 13),
    274: told(cakeRocket, space, { seed: 9 }),
    285: told(turkeyDinner, room, 'parlour', 15),
    296: told(plungerCupid, habitat, 'rays', 10),
    307: told(gentleVampire, town, brick, 'dusk', 4),
  },
};
