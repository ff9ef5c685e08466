// Tall stories about machines and tools.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours } from '../../kit/colour.ts';
import { eyes } from '../../kit/creatures.ts';
import { cast } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import type { PoseChange } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { cloud } from '../../kit/scenery/sky.ts';
import { across, at, circle, d, downward, ellipse, group, layers, path, rect } from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { arms, type Feeling, face, loneHand, steam } from './alive.ts';
import { hats, onHead } from './hats.ts';
import { cord, many, parachute } from './props.ts';
import type { Stories } from './story.ts';
import { clay, inWater, prop, told, toy } from './telling.ts';

/** A sewing machine stitches the white lines onto a road. */
function roadSewing(): string {
  const stitches = [14, 66, 118, 170].map((x) =>
    layers(
      rect([x, 230, 36, 9], 4, '#ffffff'),
      circle(x - 3, 234, 3.4, '#4a4460'),
      circle(x + 39, 234, 3.4, '#4a4460'),
    ),
  );
  const uncoloured = (colour: string) =>
    ({ '#0091ea': '#ffffff', '#40c4ff': '#ffffff', '#01579b': '#b4bfd6', '#0d47a1': '#b4bfd6' })[colour] ??
    colour;
  return layers(
    path('M-10 188H390V280H-10Z', downward('#8a8fa8', '#6d7290')),
    path('M-10 188H390', { stroke: '#d9dce8', strokeWidth: 7 }),
    stitches,
    contactShadow(268, 246, 230),
    prop('thread', 316, 53, 56, { paint: uncoloured }),
    clay('sewing-machine', 267, 140, 212, '#3fa0f0'),
    toy([190, 134, 32, 44], rect([199, 138, 14, 12], 2, '#b4bfd6'), path('M203 148H209L206 174Z', '#e9eefb')),
    cord('M300 52C262 30 224 44 206 72V152', '#fff', 3),
    face(252, 108, 48, 'happy', { look: [-1, 0.6] }),
    personAt(122, 190, 116, 'tim', 'thumb', { worn: onHead(hats.builder()) }),
    prop('construction', 52, 156, 74),
  );
}

/** An iron smooths the waves of the sea. */
function seaIron(): string {
  const swell = (x: number, y: number, colour: string) =>
    path(d`M${x} ${y}q16 -34 32 0q16 -34 32 0q16 -34 32 0q16 -34 32 0q16 -34 32 0V290H${x}Z`, {
      fill: colour,
      stroke: '#fff',
      strokeWidth: 4,
    });
  const sole = 'M96 206C110 150 170 140 234 140H312V206Z';
  return layers(
    swell(-32, 200, '#5cc0f0') + swell(-48, 226, '#3aa6e0') + swell(-64, 252, '#2388cc'),
    path('M92 212H390V280H56Z', downward('#a9e6fa', '#d9f7ff')),
    path('M150 228H350M190 246H380M130 262H300', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 3 }),
    path('M300 100C350 96 340 40 390 44', { stroke: colours.ink, strokeWidth: 7 }),
    toy(
      [80, 50, 250, 170],
      path('M176 142C176 84 200 78 236 78H276C306 78 310 100 306 142', {
        stroke: '#ff9a4a',
        strokeWidth: 21,
      }),
      path(sole, downward('#ffb35a', colours.orange)),
      path('M88 204H316V218H84Z', '#d9e2f2'),
    ),
    face(192, 170, 66, 'eager', { look: [-1, 0.4] }),
    rect([250, 156, 46, 22], 8, '#fff3d6'),
    circle(262, 167, 6, colours.red) + circle(283, 167, 6, colours.green),
    steam(118, 140, 50, 3),
    inWater(
      44,
      224,
      62,
      animalAt(46, 238, 0.54, 'duck', { look: [1, -0.4], brows: 1, slant: -0.8, mouth: 0.4 }),
    ),
  );
}

/** Nails wear safety helmets against the hammer. */
function helmetedNails(): string {
  const nail = (x: number, feeling: Feeling) =>
    layers(
      toy(
        [x - 44, 84, 88, 152],
        path(
          d`M${x - 21} 104H${x + 21}V182L${x} 232L${x - 21} 182Z`,
          across('#f0f4fc', '#c3cfe4', '#8f9fc0'),
        ),
        rect([x - 38, 94, 76, 13], 6, across('#e3eaf7', '#9fb0cc')),
      ),
      path(d`M${x - 20} 172H${x + 20}M${x - 20} 180H${x + 20}`, { stroke: '#7f8fb2', strokeWidth: 2.4 }),
      face(x, 132, 42, feeling, { look: [0.6, -1] }),
      at(x, 108, hats.builder(), { scale: 0.5 }),
    );
  return layers(
    nail(52, 'worried') + nail(138, 'frightened') + nail(224, 'worried'),
    toy([-20, 214, 420, 70], rect([-10, 222, 400, 60], 4, downward('#e0a05f', '#b06f3a'))),
    path('M0 240H380M40 256H330', { stroke: '#8a4f2a', strokeOpacity: 0.4, strokeWidth: 3 }),
    prop('hammer', 304, 84, 150, { turn: 12 }),
    path('M216 58Q204 44 206 26M198 66Q184 46 188 24', { stroke: '#fff', strokeWidth: 5 }),
  );
}

/** A comb brushes its teeth: twice a day, all thirty-two. */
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
    contactShadow(170, 250, 230),
    toy(
      [50, 30, 250, 220],
      ...teeth,
      path('M54 122V80Q54 40 96 40H250Q292 40 292 80V122Z', downward('#ffaed4', '#ff6fae')),
    ),
    face(172, 74, 78, 'laughing'),
    prop('toothbrush', 204, 186, 196, { flip: true, turn: -45 }),
    toy([70, 140, 120, 54], foam),
    arms('#ff8fc0', [290, 96, 350, 130, 296, 186], [56, 94, 30, 108, 24, 72]),
  );
}

/** Toast leaves the toaster by parachute. */
function parachuteToast(): string {
  const jumper = (x: number, y: number, size: number, colour: string, turn: number) => {
    const slice = 'M-26 34V-4C-38 -10 -36 -34 -18 -34H18C36 -34 38 -10 26 -4V34Z';
    return at(
      x,
      y,
      layers(
        at(0, -30, parachute(colour, 52, 18)),
        toy([-40, -38, 80, 76], path(slice, '#b9702e'), at(0, 0, path(slice, '#f5c06a'), { scale: 0.82 })),
        face(0, -4, 44, 'eager', { look: [0, 1] }),
      ),
      { scale: size / 100, turn },
    );
  };
  return layers(
    contactShadow(92, 250, 170) + contactShadow(288, 250, 170),
    toy(
      [16, 140, 160, 110],
      rect([24, 152, 138, 90], 22, downward('#ffffff', '#c3d0e4', '#9fb0cc')),
      rect([42, 146, 102, 13], 6, '#8f9bb8'),
      rect([160, 176, 15, 26], 5, '#4a4460'),
      path('M44 246H58M128 246H142', { stroke: '#4a4460', strokeWidth: 8 }),
    ),
    path('M54 151H88M98 151H132', { stroke: colours.ink, strokeWidth: 4 }),
    toy([116, 202, 32, 32], circle(132, 218, 11, colours.red)),
    path('M132 218V211', { stroke: '#fff', strokeWidth: 3 }),
    path('M64 142v-30M92 142v-44M120 142v-30', { stroke: '#fff', strokeWidth: 5 }),
    toy([200, 216, 180, 40], ellipse(290, 236, 82, 16, '#ffffff'), ellipse(290, 233, 54, 9, '#dfe8f5')),
    jumper(196, 118, 78, colours.red, -8),
    jumper(296, 178, 96, colours.blue, 6),
  );
}

/** A robot eats cogwheels. With a little oil they go down better. */
function robotBreakfast(): string {
  const metal = downward('#c9d4e8', '#8494b3');
  const arm = (way: string) => cord(way, '#a9b5cc', 11, ['#7c89a5', '3 6']);
  return layers(
    toy([80, 110, 220, 140], rect([90, 132, 200, 110], 26, colours.red), rect([168, 118, 44, 24], 4, metal)),
    prop('robot', 190, 78, 144),
    at(190, 81, eyes(22, 0, '#2ea9f7', { look: [0.8, 0.6] }), { scale: 1 }),
    arm('M280 196C326 214 334 178 304 170'),
    prop('spoon', 258, 142, 74),
    prop('nut-and-bolt', 238, 114, 36),
    loneHand(304, 170, 32, 'fist', '#ffffff', { turn: 196 }),
    toy([-10, 206, 400, 80], rect([-10, 222, 400, 70], 4, downward('#e0b07a', '#b98352'))),
    prop('nut-and-bolt', 152, 186, 50) +
      prop('gear', 194, 180, 52) +
      prop('nut-and-bolt', 232, 188, 46, { turn: 70 }),
    toy(
      [104, 188, 174, 70],
      rect([160, 236, 60, 16], 5, '#3f86d0'),
      path('M112 198H268C264 230 240 244 190 244C140 244 116 230 112 198Z', downward('#8fd0ff', '#4a98e8')),
      path('M116 209H264', { stroke: '#fff', strokeWidth: 5 }),
    ),
    prop('oil-drum', 46, 196, 84),
    cord('M59 172L66 134L84 126', '#fff', 5, [colours.red, '6 6']),
    arm('M108 156Q124 190 92 200'),
    loneHand(94, 200, 32, 'fist', '#ffffff', { turn: 180, flip: true }),
  );
}

/** A computer mouse and her young, in their nest behind the desk. */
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
    contactShadow(112, 250, 130) + contactShadow(280, 250, 200),
    prop('cheese-wedge', 296, 164, 116),
    one(116, 154, 184, 'happy', 'M116 74C116 20 190 10 214 40C226 56 250 46 254 22'),
    one(226, 206, 86, 'eager', 'M226 168C226 150 210 150 204 136'),
    one(292, 212, 74, 'laughing', 'M292 180C292 168 304 166 308 156'),
    one(346, 218, 60, 'happy', 'M346 192C348 176 364 180 362 164'),
  );
}

/** A data cloud has sprung a leak: it rains files. */
function dataRain(): string {
  const files = [
    ['file-folder', 90, 176, 62, -16],
    ['floppy-disk', 154, 204, 56, 18],
    ['framed-picture', 222, 174, 58, -10],
    ['love-letter', 290, 202, 58, 14],
    ['film-frames', 236, 232, 50, -20],
    ['file-folder', 334, 158, 48, 20],
    ['page-facing-up', 42, 216, 50, 12],
  ] as const;
  return layers(
    files.map(([name, x, y, size, turn]) => prop(name, x, y, size, { turn })),
    prop('cloud', 190, 92, 196),
    face(190, 108, 68, 'worried'),
    prop('adhesive-bandage', 250, 92, 40),
  );
}

/** A cat on the copier: five, please, and a little lighter. */
function copiedCat(): string {
  return layers(
    contactShadow(106, 250, 210) + contactShadow(284, 250, 170),
    toy(
      [10, 10, 200, 130],
      path('M30 128L18 34Q18 24 30 24H148Q158 24 160 34L176 128Z', downward('#dfe6f2', '#b4c0d8')),
    ),
    rect([44, 112, 120, 18], 4, '#e9fff4'),
    animalAt(104, 130, 0.64, 'kitten', 'glad'),
    toy(
      [4, 116, 210, 134],
      rect([12, 122, 188, 122], 12, downward('#ffffff', '#c9d4e8')),
      rect([170, 164, 30, 62], 4, '#4a4460'),
    ),
    rect([30, 140, 66, 24], 5, '#7fe0c0') +
      circle(118, 152, 8, colours.green) +
      circle(142, 152, 8, colours.red),
    path('M30 196H150M30 214H150', { stroke: '#9fb0cc', strokeWidth: 4 }),
    many(
      (x, size, opacity) => group({ opacity }, animalAt(x, 250, size, 'kitten', 'glad')),
      [238, 0.5, 1],
      [298, 0.42, 0.72],
      [346, 0.34, 0.44],
    ),
  );
}

/** A laptop that bakes cookies. */
function cookieLaptop(): string {
  return layers(
    toy(
      [66, 44, 250, 146],
      rect([76, 56, 228, 122], 14, '#5a5478'),
      rect([88, 67, 204, 100], 6, downward('#8fe0ff', '#4ab0f0')),
    ),
    face(190, 108, 92, 'laughing'),
    toy(
      [34, 168, 312, 70],
      path('M66 174H314L344 220Q346 230 334 230H46Q34 230 36 220Z', downward('#e9eef8', '#b4c0d8')),
    ),
    path('M84 186H295M75 196H304M66 206H313', {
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
    at(190, 82, hats.cook(), { scale: 0.5 }),
  );
}

/** A printer that prints a rainbow. */
function rainbowPrinter(): string {
  const hues = ['#ff5a5a', '#ff9a3d', '#ffe04a', '#6fd65a', '#4ab4ff', '#5a6ff0', '#a05af0'];
  return layers(
    contactShadow(106, 250, 200) + contactShadow(300, 250, 90),
    prop('printer', 106, 182, 158),
    hues.map((hue, i) => {
      const [from, to, top] = [78 + i * 9.4, 346 - i * 9.4, i * 12 - 24];
      return path(d`M${from} 150C${from} ${top} ${to} ${top} ${to} 114`, {
        stroke: hue,
        strokeWidth: 11,
        strokeLinecap: 'butt',
      });
    }),
    cloud(252, 80, 126, 5),
    face(106, 182, 50, 'eager', { look: [1, -1] }),
    personAt(300, 250, 102, 'nina', 'cheer'),
  );
}

/** Scissors that cut water. */
function waterScissors(): string {
  const water = across('#b9ecff', '#5fc0f5', '#3a9fe4');
  const drop = (x: number, y: number, size: number, turn: number) =>
    at(
      x,
      y,
      path('M0 -12C4 -5 8 -1 8 4A8 8 0 0 1 -8 4C-8 -1 -4 -5 0 -12Z', {
        fill: '#9fe2ff',
        stroke: colours.ink,
        strokeWidth: 2.4,
      }),
      { scale: size, turn },
    );
  return layers(
    toy(
      [80, 216, 180, 46],
      path(
        'M92 244C92 230 122 234 136 230C152 222 190 224 206 230C226 230 250 234 248 246C246 258 214 254 170 256C126 258 92 258 92 244Z',
        water,
      ),
    ),
    toy(
      [140, 148, 64, 100],
      path('M152 176L190 160C187 182 193 206 198 238Q170 248 142 238C150 210 155 198 152 176Z', water),
    ),
    toy([146, 76, 50, 66], path('M153 80H183C181 96 186 108 184 122L154 134C156 116 151 98 153 80Z', water)),
    path('M162 92V118M164 184Q166 206 158 228M120 245H150', {
      stroke: '#fff',
      strokeOpacity: 0.85,
      strokeWidth: 4.4,
    }),
    toy(
      [-30, 10, 236, 100],
      path('M-20 34H140C172 34 186 52 186 84H150C150 70 144 66 134 66H-20Z', downward('#eef3fb', '#b4c3da')),
      rect([96, 18, 16, 20], 3, '#b4c3da'),
      rect([78, 12, 52, 12], 6, colours.red),
    ),
    prop('scissors', 258, 148, 168, { turn: 90 }),
    animalAt(46, 254, 0.5, 'kitten', { mood: 'scared', look: [1, -0.4] }),
    drop(128, 150, 0.9, -50) + drop(112, 178, 0.7, -70) + drop(134, 188, 0.6, -110),
  );
}

/** A cook drives spiral pasta into wood like screws. */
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
  const cook = { ...cast.lola, jacket: '#f4f6fc', trim: '#d5dcec', accent: colours.red };
  const turning: PoseChange = {
    turn: -0.35,
    gaze: [-0.8, 0.1],
    brows: [0.2, 0.2],
    slant: [0.3, 0.3],
    mouth: 14,
    left: { x: 48, y: 130, hand: 'fist', at: 'front' },
    right: { x: 236, y: 300, hand: 'fist' },
  };
  return layers(
    prop('screwdriver', 199, 112, 78, { turn: -106 }),
    at(182, 34, person(cook, turning) + onHead(hats.cook()), { scale: 0.58 }),
    noodle(48, 17) + noodle(112, 34) + noodle(178, 51),
    toy([-10, 190, 400, 90], rect([-10, 200, 400, 90], 6, downward('#e0a05f', '#b06f3a'))),
    path('M0 218H380M40 236H330M0 254H300', { stroke: '#8a4f2a', strokeOpacity: 0.4, strokeWidth: 3 }),
    path('M150 104A34 14 0 0 0 216 132M150 104l-2 14M150 104l14 3', { stroke: '#fff', strokeWidth: 4.6 }),
  );
}

/** A salt shaker makes the snow. */
function saltWinter(): string {
  const random = chance(8);
  const grains = Array.from({ length: 130 }, () => {
    const fallen = random();
    const size = 1.6 + random() * 1.8;
    return circle(226 + (random() - 0.55) * (40 + fallen * 230), 106 + fallen * 132, size, '#fff');
  });
  return layers(
    prop('house', 112, 200, 108) + prop('evergreen-tree', 202, 206, 92) + prop('house', 294, 198, 116),
    path('M-10 246Q50 230 112 242T206 240T296 242T390 238V280H-10Z', downward('#ffffff', '#e6f3ff')),
    grains,
    prop('salt', 210, 62, 108, { turn: 152 }),
    path('M278 32Q296 50 292 74M298 22Q320 48 314 80', { stroke: '#fff', strokeWidth: 5 }),
  );
}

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
    297: told(seaIron, coast, 'open', 'day', 3),
    308: told(waterScissors, room, 'kitchen', 12),
  },
};
