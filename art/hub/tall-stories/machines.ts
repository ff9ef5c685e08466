// Machines and tools, and what they are really for.
import { colours } from '../../kit/colour.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { sea } from '../../kit/scenery/sea.ts';
import { cloud, sky } from '../../kit/scenery/sky.ts';
import { across, at, circle, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { arms, type Feeling, face, shade, steam } from './alive.ts';
import { cord, many } from './props.ts';
import type { Stories } from './story.ts';
import { clay, prop, told, toy } from './telling.ts';

/** How the white lines get onto the road. */
function roadSewing(): string {
  const stitches = [14, 66, 118, 170].map((x) =>
    layers(
      rect([x, 230, 36, 9], 4, '#ffffff'),
      circle(x - 3, 234, 3.4, '#4a4460'),
      circle(x + 39, 234, 3.4, '#4a4460'),
    ),
  );
  return layers(
    path('M-10 188H390V280H-10Z', downward('#8a8fa8', '#6d7290')),
    path('M-10 188H390', { stroke: '#d9dce8', strokeWidth: 7 }),
    stitches,
    shade(268, 246, 230),
    prop('thread', 316, 53, 56),
    clay('sewing-machine', 267, 140, 212, '#3fa0f0'),
    cord('M300 52C262 30 224 44 206 72V170', '#fff', 3),
    prop('construction', 52, 152, 74),
  );
}

/** The sea, washed and pressed. */
function seaIron(): string {
  const wave = (x: number, y: number) =>
    path(
      d`M${x} ${y}C${x + 6} ${y - 34} ${x + 36} ${y - 44} ${x + 48} ${y - 24}C${x + 34} ${y - 28} ${x + 30} ${y - 10} ${x + 54} ${y}Z`,
      { fill: '#2f9fdc', stroke: '#fff', strokeWidth: 4 },
    );
  const sole = 'M96 206C110 150 170 140 234 140H312V206Z';
  return layers(
    wave(-16, 196) + wave(36, 210) + wave(-20, 236) + wave(40, 248),
    path('M100 212H390V280H70Z', { fill: '#c9f3ff', fillOpacity: 0.65 }),
    path('M150 228H350M190 246H380M130 262H300', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 3 }),
    toy(
      [80, 50, 250, 170],
      path('M176 142C176 84 200 78 236 78H276C306 78 310 100 306 142', {
        stroke: '#ff9a4a',
        strokeWidth: 21,
      }),
      path(sole, downward('#ffb35a', colours.orange)),
      path('M88 204H316V218H84Z', '#d9e2f2'),
    ),
    rect([236, 156, 52, 22], 8, '#fff3d6'),
    circle(250, 167, 6, colours.red) + circle(272, 167, 6, colours.green),
    steam(116, 138, 50, 3),
    path('M306 96C350 90 340 40 384 44', { stroke: colours.ink, strokeWidth: 6 }),
  );
}

/** Safety first, say the nails. */
function helmetedNails(): string {
  const nail = (x: number, feeling: Feeling) =>
    layers(
      toy(
        [x - 28, 116, 56, 120],
        rect([x - 11, 138, 22, 92], 3, across('#e3eaf7', '#9fb0cc')),
        rect([x - 25, 128, 50, 15], 6, '#c9d4e8'),
      ),
      face(x, 166, 44, feeling, { look: [0, -1] }),
      prop('rescue-workers-helmet', x, 112, 66),
    );
  return layers(
    nail(70, 'worried') + nail(146, 'frightened') + nail(222, 'worried'),
    toy([-20, 214, 420, 70], rect([-10, 222, 400, 60], 4, downward('#e0a05f', '#b06f3a'))),
    path('M0 240H380M40 256H330', { stroke: '#8a4f2a', strokeOpacity: 0.4, strokeWidth: 3 }),
    prop('hammer', 300, 92, 164, { turn: -18, flip: true }),
    path('M196 30Q172 44 166 66M178 22Q152 36 144 62', { stroke: '#fff', strokeWidth: 5 }),
  );
}

/** Twice a day, all thirty-two. */
function combBrushing(): string {
  const teeth = Array.from({ length: 9 }, (_, i) =>
    rect([64 + i * 25, 112, 13, 134], 6, i % 2 ? '#ff9ac8' : '#ff8fc0'),
  );
  const foam = many(
    (x, y, radius) => circle(x, y, radius, '#fff'),
    [90, 176, 12],
    [106, 164, 13],
    [126, 160, 12],
    [146, 162, 13],
    [164, 170, 10],
  );
  return layers(
    shade(170, 250, 230),
    toy(
      [50, 30, 250, 220],
      ...teeth,
      path('M54 122V80Q54 40 96 40H250Q292 40 292 80V122Z', downward('#ffaed4', '#ff6fae')),
    ),
    face(172, 74, 78, 'laughing'),
    prop('toothbrush', 204, 186, 196, { flip: true, turn: -45 }),
    toy([70, 140, 120, 54], foam),
    arms('#ff8fc0', [290, 96, 350, 130, 296, 186]),
  );
}

/** Breakfast comes down softly. */
function parachuteToast(): string {
  const jumper = (x: number, y: number, size: number, colour: string, turn: number) => {
    const slice = 'M-26 34V-4C-38 -10 -36 -34 -18 -34H18C36 -34 38 -10 26 -4V34Z';
    return at(
      x,
      y,
      layers(
        path('M-46 -82L-18 -30M0 -92V-32M46 -82L18 -30', { stroke: '#fff', strokeWidth: 3 }),
        toy(
          [-60, -140, 120, 70],
          path(
            'M-54 -82C-50 -146 50 -146 54 -82Q40 -94 27 -82Q13 -94 0 -82Q-13 -94 -27 -82Q-40 -94 -54 -82Z',
            colour,
          ),
          path('M-16 -86C-14 -116 -8 -128 0 -130C8 -128 14 -116 16 -86Q8 -92 0 -86Q-8 -92 -16 -86Z', '#fff'),
        ),
        toy([-40, -38, 80, 76], path(slice, '#b9702e'), at(0, 0, path(slice, '#f5c06a'), { scale: 0.82 })),
        face(0, -4, 44, 'eager', { look: [0, 1] }),
      ),
      { scale: size / 100, turn },
    );
  };
  return layers(
    shade(92, 250, 170) + shade(288, 250, 170),
    toy(
      [16, 140, 160, 110],
      rect([24, 152, 138, 90], 22, downward('#ffffff', '#c3d0e4', '#9fb0cc')),
      rect([42, 146, 102, 13], 6, '#5a5478'),
      rect([160, 176, 15, 26], 5, '#4a4460'),
    ),
    path('M64 142v-30M92 142v-44M120 142v-30', { stroke: '#fff', strokeWidth: 5 }),
    toy([200, 216, 180, 40], ellipse(290, 236, 82, 16, '#ffffff'), ellipse(290, 233, 54, 9, '#dfe8f5')),
    jumper(196, 118, 78, colours.red, -8),
    jumper(296, 178, 96, colours.blue, 6),
  );
}

/** With a little oil it goes down better. */
function robotBreakfast(): string {
  return layers(
    toy([96, 170, 150, 100], rect([108, 176, 128, 90], 20, downward('#b9c6de', '#8494b3'))),
    prop('robot', 172, 108, 164),
    arms('#8f9bb0', [236, 204, 276, 206, 292, 158]),
    prop('wrench', 306, 122, 92, { turn: 20 }),
    prop('nut-and-bolt', 132, 194, 54) +
      prop('gear', 176, 186, 54) +
      prop('nut-and-bolt', 216, 196, 50, { turn: 70 }),
    toy(
      [80, 196, 190, 70],
      path('M92 204H256C252 240 226 258 174 258C122 258 96 240 92 204Z', downward('#8fd0ff', '#4a98e8')),
      path('M96 216H252', { stroke: '#fff', strokeWidth: 5 }),
    ),
    prop('oil-drum', 42, 194, 94),
  );
}

/** A nest behind the desk. */
function mouseFamily(): string {
  const one = (x: number, y: number, size: number, feeling: Feeling, tail: string) =>
    layers(
      cord(tail, '#c9d2e6', size * 0.06),
      toy(
        [x - size * 0.5, y - size * 0.62, size, size * 0.5],
        circle(x - size * 0.26, y - size * 0.36, size * 0.16, '#ffb0c8'),
        circle(x + size * 0.26, y - size * 0.36, size * 0.16, '#ffb0c8'),
      ),
      prop('computer-mouse', x, y, size),
      face(x, y + size * 0.1, size * 0.42, feeling),
    );
  return layers(
    shade(112, 250, 130) + shade(280, 250, 200),
    prop('cheese-wedge', 296, 146, 110),
    one(116, 154, 184, 'happy', 'M116 74C116 20 190 10 214 40C226 58 256 40 252 12'),
    one(226, 206, 86, 'eager', 'M226 168C226 150 210 150 204 136'),
    one(292, 212, 74, 'laughing', 'M292 180C292 168 304 166 308 156'),
    one(346, 218, 60, 'happy', 'M346 192C348 176 364 180 362 164'),
  );
}

/** The cloud has sprung a leak. */
function dataRain(): string {
  const files = [
    ['file-folder', 96, 152, 62, -16],
    ['floppy-disk', 160, 184, 56, 18],
    ['framed-picture', 222, 150, 58, -10],
    ['love-letter', 286, 182, 60, 14],
    ['musical-note', 126, 220, 44, 0],
    ['film-frames', 246, 222, 56, -20],
    ['file-folder', 330, 142, 50, 20],
    ['page-facing-up', 56, 206, 50, 12],
  ] as const;
  return layers(
    prop('cloud', 190, 64, 226),
    face(190, 82, 70, 'worried'),
    files.map(([name, x, y, size, turn]) =>
      layers(
        path(d`M${x - 8} ${y - size * 0.56}v-14M${x + 8} ${y - size * 0.56}v-20`, {
          stroke: '#fff',
          strokeWidth: 3.6,
        }),
        prop(name, x, y, size, { turn }),
      ),
    ),
  );
}

/** Five, please, and a little lighter. */
function copiedCat(): string {
  return layers(
    shade(106, 250, 210) + shade(290, 250, 180),
    toy(
      [10, 10, 200, 130],
      path('M30 128L18 34Q18 24 30 24H148Q158 24 160 34L176 128Z', downward('#dfe6f2', '#b4c0d8')),
    ),
    rect([44, 112, 120, 18], 4, '#e9fff4'),
    prop('cat', 104, 84, 112),
    toy(
      [4, 116, 210, 134],
      rect([12, 122, 188, 122], 12, downward('#ffffff', '#c9d4e8')),
      rect([176, 168, 30, 40], 4, '#4a4460'),
    ),
    rect([30, 140, 66, 24], 5, '#7fe0c0') +
      circle(118, 152, 8, colours.green) +
      circle(142, 152, 8, colours.red),
    path('M30 196H150M30 214H150', { stroke: '#9fb0cc', strokeWidth: 4 }),
    many(
      (x, y, size) => prop('cat', x, y, size, { flip: true }),
      [238, 190, 92],
      [300, 206, 84],
      [352, 220, 70],
    ),
  );
}

/** Would you accept our cookies? */
function cookieLaptop(): string {
  return layers(
    toy(
      [66, 28, 250, 156],
      rect([76, 40, 228, 132], 14, '#5a5478'),
      rect([88, 52, 204, 108], 6, downward('#8fe0ff', '#4ab0f0')),
    ),
    face(190, 98, 96, 'laughing'),
    toy(
      [34, 168, 312, 70],
      path('M66 174H314L344 220Q346 230 334 230H46Q34 230 36 220Z', downward('#e9eef8', '#b4c0d8')),
    ),
    path('M84 186H296M78 196H302M72 206H308', {
      stroke: '#8f9bb8',
      strokeWidth: 5,
      strokeDasharray: '13 5',
      strokeLinecap: 'butt',
    }),
    toy(
      [90, 212, 200, 50],
      rect([104, 218, 172, 22], 6, '#4a4460'),
      path('M92 238H288L278 252H102Z', '#c3d0e4'),
    ),
    prop('cookie', 136, 226, 56) + prop('cookie', 190, 228, 60) + prop('cookie', 244, 226, 56),
    steam(136, 196, 22, 1) + steam(244, 196, 22, 1),
    toy(
      [130, -6, 120, 70],
      circle(164, 22, 17, '#fff'),
      circle(190, 16, 20, '#fff'),
      circle(216, 22, 17, '#fff'),
      rect([158, 24, 64, 22], 3, '#fff'),
    ),
  );
}

/** Printed in all seven colours. */
function rainbowPrinter(): string {
  const hues = ['#ff5a5a', '#ff9a3d', '#ffe04a', '#6fd65a', '#4ab4ff', '#5a6ff0', '#a05af0'];
  return layers(
    shade(124, 250, 200),
    prop('printer', 124, 182, 158),
    hues.map((hue, i) =>
      path(d`M${96 + i * 9.4} 150C${96 + i * 9.4} ${10 + i * 12} 330 ${-34 + i * 12} 400 ${70 + i * 10}`, {
        stroke: hue,
        strokeWidth: 11,
        strokeLinecap: 'butt',
      }),
    ),
    face(124, 182, 50, 'eager', { look: [1, -1] }),
    prop('bird', 300, 206, 62, { flip: true }),
    prop('tulip', 346, 212, 74),
  );
}

/** A pair for water. */
function waterScissors(): string {
  const stream = downward('#8fdcff', '#3fa8ea');
  return layers(
    toy(
      [76, 10, 150, 100],
      path('M80 34H160C192 34 206 52 206 84H170C170 70 164 66 154 66H80Z', downward('#eef3fb', '#b4c3da')),
      rect([116, 18, 16, 20], 3, '#b4c3da'),
      rect([98, 12, 52, 12], 6, colours.red),
    ),
    toy([166, 84, 46, 60], path('M174 88H202V130L174 138Z', stream)),
    toy([160, 158, 60, 90], path('M176 170L204 160V232Q190 242 176 232Z', stream)),
    prop('scissors', 282, 148, 158, { turn: -96 }),
    many((x, y) => circle(x, y, 5, '#8fdcff'), [152, 150], [160, 170], [222, 190]),
    ellipse(190, 254, 60, 9, { fill: '#8fdcff', fillOpacity: 0.8 }),
  );
}

/** Pasta for heavy loads. */
function pastaScrews(): string {
  /** A spiral noodle whose foot is in the wood at y 204; `height` still looks out. */
  const noodle = (x: number, height: number) => {
    const turns = Math.round(height / 17);
    const blade = (i: number) => {
      const y = 204 - i * 17;
      return path(
        d`M${x - 20} ${y}C${x - 24} ${y - 14} ${x + 8} ${y - 14} ${x + 20} ${y - 26}C${x + 26} ${y - 10} ${x - 4} ${y - 4} ${x - 20} ${y}Z`,
        { fill: downward('#ffe39a', '#f0b04a'), stroke: '#b9772a', strokeWidth: 1.8 },
      );
    };
    return toy(
      [x - 28, 196 - turns * 17 - 14, 56, turns * 17 + 24],
      rect([x - 9, 204 - turns * 17, 18, turns * 17], 6, '#d9963a'),
      ...Array.from({ length: turns }, (_, i) => blade(i)),
    );
  };
  return layers(
    noodle(60, 34) + noodle(128, 68) + noodle(204, 102),
    toy([14, 190, 352, 60], rect([20, 200, 340, 44], 6, downward('#e0a05f', '#b06f3a'))),
    path('M34 216H340M60 230H300', { stroke: '#8a4f2a', strokeOpacity: 0.4, strokeWidth: 3 }),
    prop('screwdriver', 204, 52, 92, { turn: -135 }),
    path('M168 30A38 13 0 0 0 242 34M242 34l-13 -5M242 34l-7 11', { stroke: '#fff', strokeWidth: 4.6 }),
    prop('cook', 308, 146, 108),
  );
}

/** Where snow comes from, and why it crunches. */
function saltWinter(): string {
  const random = chance(8);
  const grains = Array.from({ length: 130 }, () => {
    const fallen = random();
    const size = 1.6 + random() * 1.8;
    return circle(254 + (random() - 0.62) * (40 + fallen * 230), 96 + fallen * 140, size, '#fff');
  });
  const drift = (x: number, y: number, width: number) => ellipse(x, y, width / 2, 9, '#fff');
  return layers(
    prop('house', 112, 200, 108) + prop('evergreen-tree', 202, 206, 92) + prop('house', 294, 198, 116),
    drift(112, 250, 130) + drift(206, 252, 90) + drift(296, 250, 140),
    grains,
    prop('salt', 232, 52, 150, { turn: 152 }),
    path('M318 22Q340 44 336 72M340 10Q366 38 360 76', { stroke: '#fff', strokeWidth: 5 }),
  );
}

const flatSea = (width: number, height: number) =>
  layers(
    sky(width, height, '#4dbdfa', '#dcf6ff'),
    cloud(width * 0.6, height * 0.08, width * 0.3, 3),
    sea([0, height * 0.5, width, height * 0.5]),
  );

export const machines: Stories = {
  real: {},
  fake: {
    165: told(parachuteToast, room, 'kitchen', 5),
    176: told(roadSewing, valley, 'summer', 'day', 8),
    187: told(mouseFamily, room, 'workshop', 2),
    198: told(combBrushing, room, 'hall', 5),
    209: told(dataRain, overTheClouds, 'day', 4),
    220: told(helmetedNails, room, 'workshop', 3),
    231: told(saltWinter, habitat, 'ice', 6),
    242: told(robotBreakfast, room, 'kitchen', 6),
    253: told(copiedCat, room, 'hall', 7),
    264: told(cookieLaptop, room, 'classroom', 2),
    275: told(rainbowPrinter, habitat, 'meadow', 13),
    286: told(pastaScrews, room, 'workshop', 4),
    297: told(seaIron, flatSea),
    308: told(waterScissors, habitat, 'rays', 7),
  },
};
