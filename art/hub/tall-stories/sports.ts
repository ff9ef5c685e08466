// Tall stories about sports.
import { type AnimalName, animal, animalAt } from '../../kit/animals/herd.ts';
import type { Mood } from '../../kit/animals/pose.ts';
import { colours, lit } from '../../kit/colour.ts';
import type { PoseChange } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { foliage } from '../../kit/scenery/plants.ts';
import {
  across,
  at,
  between,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  group,
  layers,
  mirrored,
  path,
  rect,
} from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { arms, type Feeling, face, haste, legs, sweat } from './alive.ts';
import { hats } from './hats.ts';
import { blueGlove, cord, many, spokes } from './props.ts';
import type { Stories } from './story.ts';
import { pitch } from './streets.ts';
import { bubbles, inWater, prop, told, toy } from './telling.ts';

/** An octopus as goalkeeper catches six balls at once. */
function octopusKeeper(): string {
  const skin = '#ff7a6a';
  const reaches = [
    'M160 150C110 150 100 96 74 84',
    'M156 172C110 186 96 152 66 160',
    'M168 186C140 214 130 222 104 222',
    'M220 150C270 150 280 96 306 84',
    'M224 172C270 186 284 152 314 160',
    'M212 186C240 214 250 222 276 222',
  ];
  const balls: [number, number][] = [
    [68, 78],
    [60, 160],
    [96, 222],
    [312, 78],
    [320, 160],
    [284, 222],
  ];
  return layers(
    prop('goal-net', 190, 130, 340),
    contactShadow(190, 244, 190),
    toy(
      [40, 60, 300, 190],
      path('M180 186C176 216 176 232 160 240M200 186C204 216 204 232 220 240', {
        stroke: skin,
        strokeWidth: 17,
      }),
      ...reaches.map((reach) => path(reach, { stroke: skin, strokeWidth: 17 })),
    ),
    toy(
      [130, 54, 120, 146],
      path(
        'M190 60C232 60 246 92 240 122C236 142 226 150 226 168C226 196 154 196 154 168C154 150 144 142 140 122C134 92 148 60 190 60Z',
        downward(lit(skin, 0.06), skin),
      ),
    ),
    face(190, 130, 84, 'laughing'),
    toy(
      [136, 34, 130, 60],
      path('M144 84C144 42 236 42 236 84Q190 70 144 84Z', colours.blue),
      path('M144 84Q190 66 236 84Q226 96 190 92T144 84Z', '#1f7fd0'),
    ),
    many((x, y) => prop('soccer-ball', x, y, 46), ...balls),
  );
}

/** A football that has had enough runs away from the player. */
function runningBall(): string {
  const chasing: PoseChange = {
    turn: 0.4,
    gaze: [0.9, 0],
    slant: [0.4, 0.4],
    mouth: 16,
    open: 0.4,
    left: { x: 60, y: 232, hand: 'fist', at: 'front' },
    right: { x: 262, y: 196, hand: 'fist', at: 'front' },
  };
  return layers(
    contactShadow(266, 248, 130) + contactShadow(80, 248, 100),
    haste(184, 130, 30, 70),
    personAt(82, 246, 170, 'nina', chasing, { stride: 'run' }),
    legs('#fff', colours.orange, 1, [250, 176, 230, 206, 206, 220], [280, 178, 312, 200, 310, 234]),
    arms('#fff', [214, 124, 186, 108, 178, 80], [320, 120, 346, 106, 352, 78]),
    prop('soccer-ball', 268, 124, 126),
    face(274, 122, 76, 'frightened', { look: [-1, 0] }),
  );
}

/** Skittles run away before the ball hits them. */
function fleeingPins(): string {
  const pin =
    'M-10 -58C-18 -58 -20 -40 -14 -28C-8 -14 -26 0 -26 26C-26 44 -18 50 -14 50H14C18 50 26 44 26 26C26 0 8 -14 14 -28C20 -40 18 -58 10 -58Z';
  const runner = (x: number, y: number, turn: number, feeling: Feeling) =>
    layers(
      legs(
        '#fff',
        colours.blue,
        1,
        [x - 8, y + 46, x - 20, y + 62, x - 36, y + 60],
        [x + 8, y + 46, x + 20, y + 60, x + 18, y + 78],
      ),
      arms(
        '#fff',
        [x - 18, y + 4, x - 33, y - 4, x - 29, y - 28],
        [x + 18, y + 4, x + 33, y - 4, x + 29, y - 28],
      ),
      at(
        x,
        y,
        toy(
          [-30, -64, 60, 118],
          path(pin, between([-20, -40], [26, 50], '#ffffff', '#f4f0ff', '#c9bfe0')),
          path('M-15 -32H15M-13 -24H13', { stroke: colours.red, strokeWidth: 5 }),
        ) + face(0, 8, 42, feeling, { look: [-1, 0] }),
        { turn },
      ),
    );
  return layers(
    contactShadow(60, 250, 110) +
      contactShadow(164, 250, 90) +
      contactShadow(248, 230, 90) +
      contactShadow(332, 250, 90),
    toy(
      [12, 136, 110, 110],
      circle(60, 196, 46, between([24, 154], [98, 240], '#7f8ff0', '#4a3fc0', '#2a1f80')),
    ),
    many((x, y) => circle(x, y, 6, '#1d1450'), [56, 172], [74, 176], [62, 190]),
    runner(248, 142, 8, 'frightened'),
    runner(164, 162, 10, 'astonished'),
    runner(332, 162, 12, 'frightened'),
  );
}

/** A mole lives in a golf hole, and is cross about the balls. */
function moleGolf(): string {
  const fur = '#5a4668';
  const hole = 'M0 0H380V226H278A108 22 0 0 1 62 226H0Z';
  return layers(
    path('M264 232V36', { stroke: '#fff', strokeWidth: 6 }),
    toy([260, 26, 110, 60], path('M266 32L352 56L266 80Z', colours.red)),
    ellipse(170, 226, 108, 22, '#3a2a3f'),
    clipped(
      path(hole, '#000'),
      layers(
        toy(
          [50, 90, 250, 190],
          path('M92 270C90 150 122 92 170 92C218 92 250 150 248 270Z', downward(lit(fur, 0.08), fur)),
          path('M232 210C264 206 284 184 288 156M108 214C84 206 74 190 72 172', {
            stroke: fur,
            strokeWidth: 21,
          }),
        ),
        ellipse(170, 236, 48, 40, lit(fur, 0.2)),
        face(170, 160, 72, 'cross', { look: [1, -1] }),
        toy([150, 158, 40, 34], ellipse(170, 176, 14, 10, '#ff9ab0')),
      ),
    ),
    at(170, 136, hats.builder(), { scale: 0.92 }),
    toy(
      [50, 126, 260, 60],
      path('M281 146L276 133M289 144V130M297 146L302 133M64 162L59 149M72 160V146M80 162L85 149', {
        stroke: '#fff1dc',
        strokeWidth: 5,
      }),
      circle(289, 152, 14, '#ffb0c0'),
      circle(72, 168, 14, '#ffb0c0'),
    ),
    toy([298, 92, 60, 60], circle(324, 122, 17, '#fff')),
    path('M316 116h.1M326 114h.1M332 122h.1M322 126h.1M328 132h.1', { stroke: '#b4bfd6', strokeWidth: 4 }),
    path('M62 226A108 22 0 0 0 278 226', { stroke: '#7ed04a', strokeWidth: 7 }),
  );
}

/** Two swordfish practise fencing. */
function fishFencing(): string {
  const hat = layers(
    toy(
      [-70, -100, 150, 80],
      path('M-62 -36C-52 -54 46 -62 66 -46C56 -26 -40 -20 -62 -36Z', '#7a3a8a'),
      path('M-34 -42C-34 -82 30 -88 34 -50Q0 -38 -34 -42Z', '#9a4aaa'),
      path('M-34 -46Q2 -42 34 -54V-46Q0 -34 -35 -38Z', colours.yellow),
      path(
        'M16 -56C30 -102 74 -112 84 -92C72 -96 66 -86 72 -80C60 -84 52 -74 56 -68C44 -70 34 -58 24 -48Z',
        '#fff',
      ),
    ),
  );
  const blade = toy([-176, -60, 110, 34], path('M-72 -53L-170 -41L-74 -35Z', '#7f9fd8'));
  const fencer = (mood: Mood) =>
    at(268, 186, layers(animal('swordfish', mood), blade, at(-41, -60, hat, { scale: 0.74, turn: -2 })), {
      scale: 0.68,
      turn: 18,
    });
  return layers(
    prop('collision', 190, 124, 62),
    fencer('cross'),
    mirrored(380, fencer('scared')),
    animalAt(190, 250, 0.44, 'crab', 'glad'),
  );
}

/** A snail has beaten a turtle and a hare that didn't train. */
function fairPodium(): string {
  const step = (x: number, y: number, place: string, colour: string) =>
    layers(
      toy(
        [x - 56, y - 4, 112, 254 - y],
        rect([x - 54, y, 108, 246 - y], 6, downward(lit(colour, 0.06), lit(colour, -0.08))),
      ),
      prop(place, x, y + 35, 56),
    );
  return layers(
    contactShadow(190, 250, 350),
    step(80, 162, '2nd-place-medal', '#8f9fe0'),
    step(300, 180, '3rd-place-medal', '#8f9fe0'),
    step(190, 128, '1st-place-medal', '#6a7ae0'),
    animalAt(184, 129, 0.72, 'snail', 'glad'),
    animalAt(80, 163, 0.62, 'turtle', 'glad'),
    animalAt(300, 181, 0.52, 'hare', { mood: 'cross', look: [-1, -0.4] }),
  );
}

/** Rocking horses race for the cup. */
function rockingRace(): string {
  const racer = (x: number, foot: number, scale: number, name: AnimalName) => {
    const [half, thick] = [96 * scale, 11 * scale];
    const rocker = d`M${x - half} ${foot - 22 * scale}Q${x + 10 * scale} ${foot + 30 * scale} ${x + half + 16 * scale} ${foot - 26 * scale}`;
    return layers(
      contactShadow(x + 8, foot + 6 * scale, 150 * scale),
      animalAt(x, foot, scale, name, { mood: 'glad', look: [-0.8, 0] }),
      cord(rocker, colours.red, thick),
    );
  };
  return layers(
    racer(236, 166, 0.48, 'donkey'),
    racer(112, 238, 0.98, 'horse'),
    contactShadow(329, 250, 70),
    cord('M363 108L357 176', '#b4bfd6', 5),
    prop('chequered-flag', 344, 80, 62, { flip: true }),
    personAt(329, 250, 112, 'nina', 'cheer'),
  );
}

/** Skiing on a mountain of ice cream. */
function sundaeSlope(): string {
  const scoop = (x: number, y: number, radius: number, colour: string) =>
    toy(
      [x - radius, y - radius, radius * 2, radius * 2],
      circle(
        x,
        y,
        radius,
        between(
          [x - radius, y - radius],
          [x + radius, y + radius],
          lit(colour, 0.07),
          colour,
          lit(colour, -0.08),
        ),
      ),
    );
  return layers(
    scoop(76, 218, 104, '#ffb0c8'),
    scoop(318, 222, 100, '#a8743f'),
    scoop(196, 174, 112, '#fff0c4'),
    toy(
      [90, 58, 220, 100],
      path(
        'M104 116C110 78 150 62 196 62C244 62 284 80 290 118C282 142 268 108 254 120C244 158 226 116 208 120C196 148 176 154 170 120C150 104 140 148 128 126C116 106 110 136 104 116Z',
        downward('#8a4a2a', '#5a2a1a'),
      ),
    ),
    prop('cherries', 180, 40, 60),
    path('M206 84C226 100 234 118 238 138M218 80C238 96 248 112 254 130', {
      stroke: '#fff0c4',
      strokeWidth: 3.4,
    }),
    prop('skier', 262, 150, 92, { flip: true }),
    prop('snowboarder', 46, 92, 76),
    prop('triangular-flag', 342, 104, 48),
  );
}

/** A mouse wins a tug-of-war against an elephant. */
function tugOfWar(): string {
  const puff = (x: number, y: number, r: number) => ellipse(x, y, r * 1.3, r, '#f6ecd0');
  return layers(
    contactShadow(284, 246, 190) + contactShadow(52, 248, 90),
    animalAt(270, 250, 1.14, 'elephant', { mood: 'scared', look: [-1, 0.4], lean: 7 }),
    sweat(176, 66, 44),
    animalAt(60, 250, 0.54, 'mouse', { mood: 'cross', look: [1, 0], lean: -12 }),
    cord('M32 228Q50 240 70 226Q140 218 226 194', '#f0c88a', 7.6, ['#b9803f', '3 7']),
    toy([30, 218, 50, 30], ellipse(44, 234, 8, 7, '#ffb3c0'), ellipse(66, 229, 8, 7, '#ffb3c0')),
    // The tip of the trunk closes round the rope.
    toy([206, 178, 40, 36], ellipse(225, 195, 8, 12, '#a9b9dc', 10)),
    prop('ribbon', 142, 214, 34),
    group({ opacity: 0.8 }, puff(216, 248, 8) + puff(232, 243, 10) + puff(246, 250, 8) + puff(200, 252, 5)),
  );
}

/** A fish fishes for dogs: the bait is well chosen. */
function fishingFish(): string {
  const shore = 'M182 166C236 176 246 196 234 214S250 246 286 280';
  // A breast fin that reaches out of the water and closes round the rod.
  const fin = layers(
    path(
      'M172 230C175 212 168 202 158 192Q166 184 174 188Q178 178 188 183Q197 177 201 186Q210 188 206 197C196 204 190 214 190 230Z',
      downward('#ffb04a', '#ff8a2e'),
    ),
    path('M180 216L170 196M182 214L188 192M185 216L199 194', { stroke: '#d9661c', strokeWidth: 2.4 }),
  );
  return layers(
    path(`${shore}H-10V166Z`, downward([0, '#2f95cc', 0], [0.3, '#1f8cc8'], '#0b7fc4')),
    path(shore, { stroke: '#fff', strokeOpacity: 0.85, strokeWidth: 5 }),
    inWater(88, 216, 158, animalAt(104, 244, 0.86, 'goldfish', { flip: true, look: [-1, -0.6] })),
    prop('womans-hat', 114, 138, 72, { turn: 6 }),
    cord('M178 208L232 34', '#c98a4a', 5),
    inWater(180, 218, 30, toy([150, 170, 64, 64], fin)),
    path('M232 34C254 26 272 42 272 88', { stroke: '#fff', strokeWidth: 2.6 }),
    prop('hamburger', 272, 112, 70),
    contactShadow(322, 250, 110),
    animalAt(322, 250, 0.66, 'dog', { mood: 'glad', wave: 0, look: [-0.8, -1] }),
  );
}

/** An archery target steps aside, and the arrows hit a tree. */
function nimbleTarget(): string {
  const arrow = (x: number, y: number) =>
    toy(
      [x - 70, y - 14, 86, 28],
      path(d`M${x - 56} ${y}H${x}`, { stroke: '#b9773a', strokeWidth: 6 }),
      path(d`M${x - 64} ${y - 10}h14l8 10l-8 10h-14l8 -10Z`, colours.green),
    );
  const trunk = 'M318 -20C322 80 320 180 314 222Q308 244 290 252H398V-20Z';
  return layers(
    arrow(332, 84) + arrow(334, 124) + arrow(332, 168),
    toy([280, -30, 130, 290], path(trunk, across('#b98352', [0.4, '#a8703f'], '#7f4f2a'))),
    path('M340 20q6 40 0 78M356 96q-6 50 2 90M338 150q4 40 -2 76M366 30q4 24 0 50', {
      stroke: '#7a4a26',
      strokeWidth: 4,
    }),
    toy([340, 116, 36, 46], ellipse(352, 134, 9, 13, '#6a3f20')),
    foliage(350, 2, 74, 32, '#4a9a3f', 3),
    contactShadow(170, 250, 130),
    legs('#fff', colours.blue, -1, [152, 178, 122, 200, 126, 236], [190, 178, 220, 196, 200, 232]),
    arms('#fff', [100, 106, 70, 90, 58, 60], [236, 106, 256, 84, 244, 56]),
    at(
      166,
      112,
      toy(
        [-76, -76, 152, 152],
        circle(0, 0, 70, colours.red),
        circle(0, 0, 54, '#fff'),
        circle(0, 0, 37, colours.red),
      ),
      { turn: -10 },
    ),
    face(166, 106, 70, 'eager', { look: [1, 0] }),
  );
}

/** A fish that can't swim, in a swim ring. */
function fishWithRing(): string {
  /** The colours reach a little over the other half, or a seam shows. */
  const half = (side: 0 | 1, over: number) => {
    const arc = (x: number) => d`M${x} 36H218A42 100 0 0 ${side} 218 236H${x}`;
    const rubber = { strokeWidth: 30, strokeLinecap: 'butt' } as const;
    return layers(
      path(arc(218), { ...rubber, stroke: colours.ink, strokeWidth: 35 }),
      path(arc(218 + over), { ...rubber, stroke: colours.red }),
      path(arc(218), { ...rubber, stroke: '#fff', strokeDasharray: '38 39', strokeDashoffset: -19 }),
    );
  };
  return layers(
    half(1, 0),
    animalAt(168, 212, 1.3, 'goldfish', 'scared'),
    half(0, 1.5),
    bubbles([44, 100, 9], [32, 72, 6], [44, 48, 11]),
  );
}

/** A man runs in a hamster wheel: evening entertainment for hamsters. */
function humanWheel(): string {
  const running: PoseChange = {
    turn: 0.35,
    gaze: [0.7, 0],
    brows: [0.6, 0.6],
    slant: [-0.7, -0.7],
    mouth: 14,
    open: 0.5,
    smile: 0,
    left: { x: 56, y: 236, hand: 'fist', at: 'front' },
    right: { x: 262, y: 206, hand: 'fist', at: 'front' },
  };
  return layers(
    contactShadow(250, 250, 200),
    toy(
      [134, 10, 240, 244],
      path('M250 122L186 246M250 122L314 246', { stroke: '#6a78c8', strokeWidth: 10 }),
      circle(250, 122, 106, { stroke: colours.teal, strokeWidth: 9 }),
    ),
    path(spokes(250, 122, 88, 104, 24), { stroke: '#fff', strokeWidth: 5 }),
    circle(250, 122, 87, { fill: '#fff', fillOpacity: 0.3, stroke: colours.ink, strokeWidth: 2 }),
    personAt(250, 206, 142, 'tim', running, { stride: 'run' }),
    sweat(294, 70, 28),
    animalAt(64, 254, 0.66, 'hamster', { mood: 'glad', look: [0.9, -0.6] }),
    animalAt(138, 254, 0.54, 'hamster', { mood: 'laughing', wave: 0 }),
    prop('popcorn', 100, 228, 50),
  );
}

/** Two boxing gloves box, and wear gloves themselves. */
function gloveMatch(): string {
  const boxer = (x: number, flip: boolean, feeling: Feeling) => {
    const look = flip ? -1 : 1;
    const figure = layers(
      legs('#fff', colours.yellow, 1, [-18, 64, -26, 84, -34, 104], [22, 64, 34, 82, 38, 104]),
      cord('M30 18C60 32 76 20 84 4', '#fff', 4) + blueGlove(94, -6, 44, 60),
      prop('boxing-glove', 0, 0, 152),
      cord('M-30 32C-10 62 30 60 52 46', '#fff', 4) + blueGlove(62, 42, 44, 60),
    );
    return at(
      x,
      136,
      (flip ? mirrored(0, figure) : figure) + face(look * 6, -6, 60, feeling, { look: [look, 0] }),
    );
  };
  const ropes = 'M-10 92H390M-10 134H390M-10 176H390';
  return layers(
    path(ropes, { stroke: '#fff', strokeWidth: 6 }),
    contactShadow(96, 250, 130) + contactShadow(284, 250, 130),
    boxer(92, false, 'cross') + boxer(288, true, 'worried'),
    prop('collision', 190, 108, 52),
  );
}

export const sports: Stories = {
  real: {},
  fake: {
    158: told(octopusKeeper, pitch, 1),
    169: told(fairPodium, pitch, 2),
    180: told(fishWithRing, habitat, 'water', 2),
    191: told(fleeingPins, room, 'hall', 1),
    202: told(sundaeSlope, overTheClouds, 'day', 2),
    213: told(fishFencing, habitat, 'water', 7),
    224: told(moleGolf, habitat, 'meadow', 3),
    235: told(runningBall, pitch, 3),
    246: told(fishingFish, coast, 'dunes', 'day', 4),
    257: told(humanWheel, room, 'hall', 8),
    268: told(tugOfWar, habitat, 'meadow', 2),
    279: told(gloveMatch, room, 'hall', 9),
    290: told(rockingRace, valley, 'summer', 'day', 5),
    301: told(nimbleTarget, habitat, 'forest', 2),
  },
};
