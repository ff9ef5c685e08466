// Tall stories about people, from hair to toe.
import { animalAt, smallAnimal } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { inkLine } from '../../kit/creatures.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import { type PoseChange, poses } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { glow } from '../../kit/scenery/sky.ts';
import {
  around,
  at,
  between,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  mirrored,
  outward,
  path,
  rect,
} from '../../kit/svg.ts';
import { valley } from '../grounds/landscapes.ts';
import { town } from '../grounds/skies-and-towns.ts';
import { loneHand, lookingOut } from './alive.ts';
import { hall } from './places.ts';
import { cord, many, ropePost } from './props.ts';
import type { Stories } from './story.ts';
import { eye, prop, told, toy } from './telling.ts';

export const body: Stories = {
  real: {
    41: told(hairOnEnd, hall, '#cfe0f5', '#9fb4d6'),
    55: told(beeBeard, habitat, 'meadow', 13),
  },
  fake: {
    75: told(patchedHeart, hall, '#d5e6ee', '#8fb0c0'),
    95: told(tongueCarpet, town, ['#c98a9a', '#a98ac8', '#8a9ad0'], 'night', 4),
    105: told(lawnHair, valley, 'spring', 'day', 13),
    115: told(butterflies, hall, '#e6d9f2', '#a98fc0'),
    125: told(eyeBlind, room, 'bedroom', 3),
    131: told(handlebarMoustache, town, ['#ffd0a0', '#ffb8a8', '#ffe6b0', '#cfe0f5'], 'day', 9),
    140: told(noseJump, valley, 'winter', 'day', 14),
    149: told(pumpedMuscle, room, 'hall', 5),
    154: told(earlyBeard, hall, '#f5d9c0', '#b98a5a'),
  },
};

/** A hand on a charged ball: the hairs push each other away. */
function hairOnEnd(): string[] {
  const [x, y] = [160, 128];
  const from = (angle: number, length: number) =>
    d`${x + Math.cos(angle) * length} ${y + Math.sin(angle) * length}`;
  /** Tapering hairs side by side, their tips bent now this way, now that. */
  const hairs = (count: number, reach: number, first: number) =>
    Array.from({ length: count }, (_, i) => {
      const angle = Math.PI * (0.86 + (1.28 * (i + first)) / count);
      const [half, bend] = [0.05, ((i * 7) % 5) * 0.03 - 0.06];
      const long = reach + ((i * 11) % 4) * 5;
      return `M${from(angle - half, 40)}Q${from(angle - half, 76)} ${from(angle + bend, long)}Q${from(angle + half + bend * 0.4, 80)} ${from(angle + half, 40)}Z`;
    });
  const look: PoseChange = {
    mouth: 20,
    smile: 12,
    open: 0.6,
    brows: [1.2, 1.2],
    tilt: -2,
    gaze: [0.5, 0],
    right: { x: 252, y: 206, hand: 'open', angle: -16, at: 'front' },
  };
  const girl: Person = {
    ...cast.kate,
    strawHat: undefined,
    hairStyle: 'parted',
    outfit: 'hoodie',
    jacket: '#2f8df2',
    trim: '#1b5fc0',
    shirt: '#1b5fc0',
  };
  return [
    toy(
      [248, 116, 130, 160],
      rect([300, 190, 28, 90], 4, '#c98d55'),
      circle(314, 172, 52, outward({ x: 0.34, y: 0.3, radius: 0.8 }, '#ffffff', [0.5, '#b9c4dd'], '#6f7fa3')),
    ),
    toy(
      [20, -10, 280, 230],
      path(hairs(62, 98, 0).join(''), '#b9581c'),
      hairs(48, 90, 0.5).map((hair) =>
        path(hair, around([x, y], 104, '#c4641f', [0.6, '#e0802f'], '#ffb865')),
      ),
    ),
    at(34, 26, person(girl, look), { scale: 0.84 }),
    prop('high-voltage', 300, 84, 40, { turn: -14 }),
    prop('high-voltage', 350, 96, 32, { turn: 22 }),
  ];
}

/** A man with a beard of bees. They cling to their queen, who sits in a little cage under his chin. */
function beeBeard(): string[] {
  const random = chance(11);
  const clinging = layers(
    ellipse(-3, -7, 8, 4, { fill: '#e4f6ff', fillOpacity: 0.9 }, -24),
    ellipse(-3, 7, 8, 4, { fill: '#e4f6ff', fillOpacity: 0.9 }, 24),
    ellipse(0, 0, 11, 7, { fill: '#ffc928', stroke: colours.ink, strokeWidth: 1.8 }),
    path('M-4 -6V6M2 -6.500V6.500', { stroke: '#4a3550', strokeWidth: 3.4, strokeLinecap: 'butt' }),
    circle(10, 0, 4.4, '#4a3550'),
  );
  const bees = Array.from({ length: 72 }, (_, i) => {
    const row = Math.floor(i / 8);
    const half = 54 - Math.max(0, row - 3) * 8;
    const x = 190 + ((i % 8) / 7 - 0.5) * 2 * half + random.between(-4, 4);
    return at(x, 140 + row * 12 + random.between(-3, 3), clinging, { turn: random.between(0, 360) });
  });
  return [
    at(52, 2, person('jon', { mouth: 14, smile: 8, brows: [0.8, 0.8] }), { scale: 0.92 }),
    at(0, 10, toy([110, 112, 160, 150], ellipse(190, 180, 52, 56, '#c98a1f'), ...bees)),
    at(56, 118, mirrored(0, smallAnimal('bee', 'glad', { look: [-1, 0.2] })), { scale: 0.5 }),
    at(326, 140, smallAnimal('bee', 'calm', { look: [-1, 0.2] }), { scale: 0.56 }),
  ];
}

/** An X-ray of a broken heart with a plaster on it. */
function patchedHeart(): string[] {
  const coat = { ...cast.lola, jacket: '#ffffff', trim: '#dfe8f5', shirt: '#7fd0e8', accent: '#35b6c4' };
  const showing: PoseChange = {
    tilt: 4,
    turn: 0.2,
    brows: [0.8, 0.4],
    eyes: [1, 1],
    mouth: 18,
    smile: 10,
    open: 0.3,
    right: { x: 250, y: 176, hand: 'point', angle: -40, at: 'front' },
  };
  const doctor = person(coat, showing);
  return [
    toy([110, 4, 260, 262], rect([116, 10, 248, 250], 12, '#5d6b86')),
    prop('x-ray', 240, 134, 244),
    glow(256, 130, 70, 70, '#ff8fa8', 0.7),
    prop('broken-heart', 250, 136, 118),
    prop('adhesive-bandage', 250, 136, 92, { turn: 8 }),
    at(-6, 112, doctor, { scale: 0.5 }),
  ];
}

/** An X-ray of a woman with butterflies in her belly. */
function butterflies(): string[] {
  const flutter: [string, number, number, number, number][] = [
    ['butterfly', 174, 208, 34, -20],
    ['monarch-butterfly', 222, 205, 33, 18],
    ['monarch-butterfly', 188, 232, 25, 14],
    ['butterfly', 217, 230, 27, 12],
  ];
  const stomach =
    'M176 170C180 188 152 184 148 210C146 238 176 250 208 246C242 242 256 216 246 192C238 176 214 182 202 186C194 186 192 178 192 170Z';
  const ribs = [0, 1, 2].map(
    (i) => d`M184 ${146 + i * 11}Q${160 - i * 4} ${140 + i * 11} ${146 - i * 5} ${156 + i * 12}`,
  );
  const bone = { stroke: '#9fd6ff', strokeWidth: 5, strokeOpacity: 0.6 };
  const halfChest = path(ribs.join(''), bone);
  return [
    at(76, -4, person('lola', { mouth: 18, smile: 12, gaze: [0, 0.8], blush: 0.8, brows: [0.7, 0.7] }), {
      scale: 0.76,
    }),
    toy(
      [104, 122, 172, 154],
      rect([110, 126, 160, 146], 10, '#dfe6f5'),
      rect([120, 135, 140, 124], 4, downward('#2a5fa8', '#123a73')),
    ),
    halfChest,
    mirrored(380, halfChest),
    path('M190 138V172', bone),
    path(stomach, { fill: '#ff9ac0', fillOpacity: 0.42, stroke: '#ffd0e2', strokeWidth: 4 }),
    ...flutter.map(([name, x, y, size, turn]) => prop(name, x, y, size, { turn })),
    loneHand(95, 190, 40, 'fist', cast.lola.skin),
    loneHand(285, 190, 40, 'fist', cast.lola.skin, { turn: 180, flip: true }),
  ];
}

function tongueCarpet(): string[] {
  const camera = (x: number) =>
    toy(
      [x - 26, 190, 52, 72],
      path(d`M${x} 204L${x - 18} 256M${x} 204V258M${x} 204L${x + 18} 256`, {
        stroke: '#33303f',
        strokeWidth: 5,
      }),
    ) + prop('camera-with-flash', x, 192, 56);
  const lips = 'M60 92C90 30 150 16 190 40C230 16 290 30 320 92C300 140 250 158 190 158S80 140 60 92Z';
  const inner = 'M86 92C116 56 154 50 190 60C226 50 264 56 294 92C272 126 236 138 190 138S108 126 86 92Z';
  const tongue = 'M146 108Q190 92 234 108C240 150 262 200 300 262Q190 282 80 262C118 200 140 150 146 108Z';
  return [
    toy([52, 16, 276, 148], path(lips, downward('#ff7a8f', '#e0405f'))),
    path(inner, '#5a1230'),
    clipped(
      path(inner, '#000'),
      rect([120, 40, 140, 34], 10, '#ffffff') +
        path([140, 160, 180, 200, 220, 240].map((x) => d`M${x} 40v34`).join(''), {
          stroke: '#cdd3e0',
          strokeWidth: 2,
        }),
    ),
    toy([74, 92, 232, 184], path(tongue, downward('#f04a64', '#d8283f'))),
    path('M190 118Q192 180 190 264', { stroke: '#b81f38', strokeWidth: 4, strokeOpacity: 0.6 }),
    many(ropePost, [132, 176, 44], [104, 222, 52], [248, 176, 44], [276, 222, 52]),
    path('M132 134Q116 162 104 172M248 134Q264 162 276 172', { stroke: '#ffd23b', strokeWidth: 4.4 }),
    personAt(158, 244, 98, 'lola', poses.greet),
    personAt(222, 244, 102, 'max', 'cheer'),
    camera(40),
    mirrored(380, camera(40)),
  ];
}

/** Hair of grass, with sheep on it: it mows itself. */
function lawnHair(): string[] {
  const [x, y] = [190, 158];
  const lawn =
    'M-54 8C-66 -38 -50 -86 0 -86C50 -86 66 -38 54 8L45 -10L41 -30L33 -20L25 -40L16 -26L7 -44L-3 -28L-12 -44L-21 -28L-30 -40L-37 -20L-43 -30L-46 -10Z';
  const blades = Array.from({ length: 31 }, (_, i) => {
    const angle = Math.PI * (0.98 + (i / 30) * 1.04);
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    const tip = i % 2 ? 15 : 10;
    return d`M${dx * 50 - dy * 5} ${-30 + dy * 52 + dx * 5}L${dx * (56 + tip) + 2} ${-30 + dy * (56 + tip)}L${dx * 50 + dy * 5} ${-30 + dy * 52 - dx * 5}Z`;
  });
  return [
    at(
      x - 132,
      y - 107,
      person(
        { ...cast.otto, glasses: undefined, hair: '#5fc23e', brows: '#3f9a3a' },
        { mouth: 18, smile: 8, gaze: [0, -1], brows: [0.3, 0.3] },
      ),
      { scale: 0.88 },
    ),
    at(
      x,
      y,
      toy(
        [-78, -110, 156, 130],
        path(blades.join(''), '#4fae3a'),
        path(lawn, downward('#8fe04a', '#5fc23e')),
      ),
    ),
    animalAt(160, 76, 0.42, 'sheep', { mood: 'glad', wave: 0 }),
    animalAt(228, 80, 0.34, 'sheep'),
    prop('blossom', 146, 104, 20),
    prop('blossom', 236, 102, 20),
    prop('blossom', 190, 94, 17),
  ];
}

function eyeBlind(): string[] {
  const shape = 'M22 138Q100 40 190 40T358 138Q280 236 190 236T22 138Z';
  const slats = Array.from({ length: 8 }, (_, i) =>
    rect([10, 36 + i * 13, 360, 11], 3, i % 2 ? '#ffd6a8' : '#ffe6c4'),
  );
  const lashes = [
    [60, 96, -34],
    [104, 64, -22],
    [160, 46, -8],
    [220, 46, 8],
    [276, 64, 22],
    [320, 96, 34],
  ].map(([x, y, turn]) =>
    at(x!, y!, path('M0 0Q-3 -14 0 -28', { stroke: colours.ink, strokeWidth: 8 }), { turn: turn! }),
  );
  return [
    ...lashes,
    toy([16, 34, 348, 208], path(shape, '#ffffff')),
    clipped(
      path(shape, '#000'),
      layers(
        circle(190, 146, 74, outward({}, '#7ad0f0', [0.6, '#2f8fd0'], '#1f5f9f')),
        circle(190, 146, 34, '#1d1030'),
        circle(166, 160, 15, '#fff'),
        circle(214, 184, 7, { fill: '#fff', fillOpacity: 0.9 }),
        slats,
        rect([10, 138, 360, 10], 4, '#c98d55'),
      ),
    ),
    path(shape, { stroke: colours.ink, strokeWidth: 4.4 }),
    path('M292 146V222', { stroke: '#fff6e2', strokeWidth: 4 }),
    toy([278, 216, 28, 34], path('M292 218Q304 230 302 240H282Q280 230 292 218Z', colours.yellow)),
  ];
}

function handlebarMoustache(): string[] {
  const bar =
    'M190 132C150 108 112 132 92 114C78 100 60 94 44 98M190 132C230 108 268 132 288 114C302 100 320 94 336 98';
  const grip = (x: number) => toy([x - 26, 84, 52, 28], rect([x - 22, 90, 44, 16], 8, '#33303f'));
  return [
    at(46, -2, person({ ...cast.max, hair: '#5a3420' }, { mouth: 12, smile: 8, brows: [0.8, 0.2] }), {
      scale: 0.96,
    }),
    at(
      0,
      13,
      layers(
        toy([30, 84, 320, 64], path(bar, { stroke: '#6a3d24', strokeWidth: 17 })),
        path(bar, { stroke: '#a06c47', strokeWidth: 3.4, strokeOpacity: 0.8 }),
        grip(38),
        grip(342),
        toy([78, 66, 44, 46], circle(100, 92, 15, downward('#ffffff', '#a9b4cf'))),
        circle(100, 92, 4, '#5d6b86'),
        toy(
          [266, 36, 70, 84],
          path('M288 112L302 78', { stroke: '#5d6b86', strokeWidth: 6 }),
          ellipse(306, 62, 22, 17, '#5d6b86'),
          ellipse(306, 62, 16, 12, '#bfeaff'),
        ),
        path('M72 62l-12 -9M86 52l-6 -14M104 50l4 -15', { stroke: '#fff', strokeWidth: 5 }),
      ),
    ),
  ];
}

/** A nose as a ski jump. It takes a steady head. */
function noseJump(): string[] {
  const { skin, hair, jacket } = cast.tim;
  const profile =
    'M36 290C40 240 30 218 16 188C0 150 2 90 46 60C86 40 128 56 136 96Q136 112 144 122C166 146 202 162 232 158C258 154 274 140 288 128C298 120 310 130 306 144C298 172 268 190 232 194C202 198 174 194 156 192Q160 201 152 206Q158 214 152 222C156 242 140 250 118 248C102 248 94 254 94 264V290Z';
  const run = 'M146 122C168 146 202 162 232 158C258 154 274 140 288 128';
  const hat = 'M10 104C6 52 36 24 76 25C116 26 140 52 142 88Q70 74 10 104Z';
  return [
    toy(
      [-6, 40, 320, 250],
      path(profile, between([100, 150], [306, 140], skin, lit(skin, -0.02), '#ff9a86')),
    ),
    toy(
      [-6, 90, 70, 90],
      path('M6 104L56 92C62 112 52 122 54 138Q42 134 38 150Q28 148 24 166Q2 150 6 104Z', hair),
    ),
    toy([30, 130, 40, 50], ellipse(50, 158, 12, 16, skin)),
    toy([-20, 236, 170, 60], path('M-10 290C-6 262 24 248 62 254C104 246 138 262 150 290Z', jacket)),
    toy(
      [-8, 0, 164, 130],
      path(hat, colours.red),
      circle(72, 24, 15, '#ffffff'),
      path('M16 104Q72 78 142 92', { stroke: '#ffffff', strokeWidth: 20 }),
    ),
    eye(112, 134, 17, cast.tim.eyes),
    path('M98 108Q114 98 130 106', { stroke: '#b9822a', strokeWidth: 6 }),
    ellipse(176, 188, 8, 3, '#7a3440', 6),
    ellipse(98, 180, 15, 9, { fill: '#ff5f6e', fillOpacity: 0.4 }),
    inkLine('M152 206Q130 216 114 202M168 193Q150 190 154 174', 3.6),
    path(run, { stroke: '#a9d0ea', strokeWidth: 12 }),
    path(run, { stroke: '#ffffff', strokeWidth: 9 }),
    prop('skier', 330, 62, 88, { flip: true, turn: -6 }),
    path('M282 112Q290 100 300 92M268 108Q278 92 290 82', { stroke: '#fff', strokeWidth: 4 }),
  ];
}

/** A man blows up his muscles with a pump. One arm is done; now the other. */
function pumpedMuscle(): string[] {
  const pumping: PoseChange = {
    turn: -0.3,
    gaze: [-0.8, 0.1],
    brows: [0.9, 0.9],
    mouth: 20,
    smile: 12,
    open: 0.5,
    left: { x: 96, y: 400, hand: 'fist', at: 'back' },
    right: { x: 268, y: 190, hand: 'fist', angle: 0, at: 'front' },
  };
  const { jacket, trim } = cast.tim;
  const sleeve =
    'M180 158C198 150 214 158 224 178C231 208 231 236 226 262C212 268 196 264 184 254C194 222 192 190 180 158Z';
  const skin = (colour: string) => (colour === '#f9ddbd' ? cast.tim.skin : colour);
  return [
    contactShadow(344, 256, 90),
    toy(
      [300, 150, 88, 112],
      rect([339, 172, 10, 60], 2, '#dfe6f5'),
      rect([318, 164, 52, 13], 6, colours.red),
      rect([330, 202, 28, 48], 6, downward('#5fb8ff', '#2a7fd0')),
      rect([312, 246, 64, 12], 5, '#33303f'),
    ),
    prop('flexed-biceps-light-skin-tone', 112, 148, 214, { paint: skin }),
    at(130, 28, person('tim', pumping), { scale: 0.8 }),
    toy([160, 150, 80, 140], path(sleeve, downward(lit(jacket, 0.04), jacket))),
    path('M188 163C199 192 200 222 192 252', { stroke: trim, strokeWidth: 6 }),
    toy([146, 122, 40, 30], rect([152, 128, 24, 15], 3, '#5d6b86')),
    cord('M174 136C214 120 226 210 272 226S320 226 332 232', '#5d6b86', 6),
    path('M44 74l-16 -12M70 48l-8 -18M176 92l14 -12', { stroke: '#fff', strokeWidth: 6 }),
  ];
}

function earlyBeard(): string[] {
  const baby = {
    ...cast.tim,
    hair: '#8a5a3a',
    brows: '#6a4026',
    hairStyle: 'curl',
    beard: true,
    glasses: true,
  } as const;
  const frills = Array.from({ length: 20 }, (_, i) => {
    const angle = (i / 20) * 2 * Math.PI;
    return circle(190 + 88 * Math.cos(angle), 112 + 88 * Math.sin(angle), 15, '#ffffff');
  });
  return [
    toy([116, 150, 148, 110], ellipse(190, 224, 62, 56, downward('#a9dcff', '#6ab4f0'))),
    toy([84, 12, 212, 200], ...frills, circle(190, 112, 84, '#ffe9a8')),
    lookingOut(190, 126, 172, baby, { brows: [0.2, 0.9], gaze: [0, 0.9], mouth: 10, smile: 0 }),
    toy(
      [160, 140, 60, 44],
      ellipse(190, 160, 24, 14, colours.pink),
      circle(190, 162, 8, { stroke: '#ffe27a', strokeWidth: 5 }),
    ),
    toy(
      [80, 190, 220, 80],
      path('M108 256Q98 218 124 208M272 256Q282 218 256 208', { stroke: '#8cc8f8', strokeWidth: 21 }),
    ),
    toy([-20, 226, 420, 60], rect([-10, 236, 400, 50], 4, downward('#f0c08a', '#c98a52'))),
    prop('newspaper', 190, 216, 92),
    loneHand(124, 208, 42, 'fist', baby.skin),
    loneHand(256, 208, 42, 'fist', baby.skin, { turn: 180, flip: true }),
    prop('baby-bottle', 314, 200, 92, { turn: -40 }),
    prop('hot-beverage', 62, 210, 72),
  ];
}
