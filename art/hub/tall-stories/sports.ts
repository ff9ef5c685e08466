// Sports, and who wins them.
import { colours, lit, tone } from '../../kit/colour.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import {
  across,
  at,
  between,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  mirrored,
  path,
  rect,
} from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { arms, type Feeling, face, haste, legs, shade, sweat } from './alive.ts';
import { cord, many, spokes } from './props.ts';
import type { Stories } from './story.ts';
import { pitch } from './streets.ts';
import { bubbles, prop, told, toy } from './telling.ts';

/** Eight arms in goal. */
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
    shade(190, 244, 190),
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

/** A ball that has had enough. */
function runningBall(): string {
  return layers(
    shade(266, 248, 130) + shade(80, 248, 100),
    haste(170, 130, 40, 70),
    prop('person-running', 74, 166, 160, { flip: true }),
    legs('#fff', colours.orange, 1, [250, 176, 230, 206, 206, 220], [280, 178, 312, 200, 310, 234]),
    arms('#fff', [214, 124, 186, 108, 178, 80], [320, 120, 346, 106, 352, 78]),
    prop('soccer-ball', 268, 124, 126),
    face(274, 122, 76, 'frightened', { look: [-1, 0] }),
  );
}

/** The skittles do not wait for the strike. */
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
        [x - 18, y + 4, x - 36, y - 4, x - 42, y - 26],
        [x + 18, y + 4, x + 36, y - 4, x + 40, y - 26],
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
    shade(64, 250, 110) + shade(200, 250, 90) + shade(296, 250, 90),
    toy(
      [12, 136, 110, 110],
      circle(66, 192, 50, between([30, 150], [104, 240], '#7f8ff0', '#4a3fc0', '#2a1f80')),
    ),
    many((x, y) => circle(x, y, 6, '#1d1450'), [60, 168], [78, 172], [66, 186]),
    runner(262, 128, 8, 'frightened'),
    runner(180, 162, 10, 'astonished'),
    runner(330, 160, 12, 'frightened'),
  );
}

/** The ninth hole is let. */
function moleGolf(): string {
  const fur = '#5a4668';
  return layers(
    shade(120, 232, 170),
    path('M250 232V46', { stroke: '#fff', strokeWidth: 6 }),
    toy([246, 40, 110, 60], path('M252 44L338 66L252 90Z', colours.red)),
    ellipse(170, 226, 108, 22, '#3a2a3f'),
    clipped(
      rect([0, 0, 380, 228], 0, '#000'),
      layers(
        toy(
          [100, 90, 140, 180],
          path('M90 260C90 150 122 96 170 96C218 96 250 150 250 260Z', downward(lit(fur, 0.08), fur)),
        ),
        ellipse(170, 236, 48, 40, lit(fur, 0.2)),
        face(170, 164, 72, 'cross'),
        toy([150, 162, 40, 34], ellipse(170, 180, 14, 10, '#ff9ab0')),
      ),
    ),
    prop('rescue-workers-helmet', 170, 94, 96),
    toy(
      [214, 130, 80, 60],
      path('M228 200C250 196 262 180 268 158', { stroke: fur, strokeWidth: 18 }),
      circle(270, 152, 13, '#ffb0c0'),
    ),
    toy([278, 92, 44, 44], circle(300, 114, 17, '#fff')),
    path('M292 108h.1M302 106h.1M308 114h.1M298 118h.1M304 124h.1', { stroke: '#b4bfd6', strokeWidth: 4 }),
    haste(284, 130, 30, 16),
    path('M62 226Q112 250 170 249T278 226', { stroke: '#7ed04a', strokeWidth: 7 }),
  );
}

/** Swordfish at practice. */
function fishFencing(): string {
  const blade = 'M-66 -12L-206 -56L-64 6Z';
  const fighter = () =>
    layers(
      toy([-212, -62, 160, 76], path(blade, downward('#ffffff', '#a9b8d0'))),
      prop('fish', 0, 0, 152),
      toy(
        [-70, -104, 130, 74],
        path('M-58 -44C-40 -62 36 -66 52 -48C36 -34 -40 -32 -58 -44Z', '#7a3a8a'),
        path('M-30 -50C-30 -84 22 -86 24 -52Z', '#9a4aaa'),
        path('M10 -64C30 -104 62 -96 66 -80C50 -84 36 -72 20 -58Z', '#fff'),
      ),
    );
  return layers(
    at(304, 166, fighter()),
    at(76, 166, mirrored(0, fighter())),
    prop('collision', 190, 122, 50),
    prop('crab', 190, 234, 58),
  );
}

/** The hare has not trained. */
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
    shade(190, 250, 350),
    step(80, 162, '2nd-place-medal', '#8f9fe0'),
    step(300, 180, '3rd-place-medal', '#8f9fe0'),
    step(190, 128, '1st-place-medal', '#6a7ae0'),
    prop('snail', 190, 78, 108),
    prop('crown', 156, 26, 42, { turn: -12 }),
    prop('turtle', 76, 118, 98),
    prop('rabbit', 304, 136, 96),
    sweat(356, 100, 30),
  );
}

/** Hobby horses race for the cup. */
function rockingRace(): string {
  const racer = (x: number, y: number, size: number) =>
    layers(
      prop('horse-racing', x, y, size),
      toy(
        [x - size * 0.6, y + size * 0.2, size * 1.2, size * 0.36],
        path(
          d`M${x - size * 0.54} ${y + size * 0.3}Q${x} ${y + size * 0.66} ${x + size * 0.54} ${y + size * 0.3}`,
          { stroke: colours.red, strokeWidth: size * 0.07 },
        ),
      ),
    );
  return layers(
    shade(250, 196, 130) + shade(126, 250, 190),
    racer(268, 122, 128),
    racer(126, 138, 192),
    prop('chequered-flag', 346, 70, 76),
    haste(378, 190, -40, 40),
  );
}

/** The best snow is vanilla. */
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

/** A tug-of-war with a clear favourite. */
function tugOfWar(): string {
  const rope = 'M58 200C120 196 180 186 236 178';
  return layers(
    shade(278, 250, 190) + shade(50, 250, 80),
    prop('elephant', 276, 146, 206, { turn: -12 }),
    sweat(196, 52, 46),
    cord(rope, '#f0c88a', 7.6, ['#b9803f', '3 7']),
    prop('ribbon', 150, 192, 34),
    prop('mouse', 44, 208, 78),
    haste(240, 232, 60, 18),
  );
}

/** The bait is well chosen. */
function fishingFish(): string {
  return layers(
    path('M-10 186C60 174 150 182 196 208C226 226 210 250 236 280H-10Z', downward('#3fb8e8', '#0b7fc4')),
    path('M-10 186C60 174 150 182 196 208C226 226 210 250 236 280', { stroke: '#fff', strokeWidth: 6 }),
    cord('M106 150L196 30', '#c98a4a', 5),
    path('M196 30C230 24 262 40 264 96', { stroke: '#fff', strokeWidth: 2.6 }),
    clipped(rect([0, 0, 200, 206], 0, '#000'), prop('fish', 70, 160, 128, { turn: 44 })),
    ellipse(66, 206, 58, 8, { fill: '#fff', fillOpacity: 0.7 }),
    prop('womans-hat', 54, 92, 76, { turn: -10 }),
    prop('hamburger', 264, 124, 76),
    shade(316, 250, 110),
    prop('dog', 318, 196, 112),
    prop('red-heart', 330, 120, 26),
  );
}

/** The target steps aside. */
function nimbleTarget(): string {
  const arrow = (x: number, y: number) =>
    toy(
      [x - 70, y - 14, 86, 28],
      path(d`M${x - 56} ${y}H${x}`, { stroke: '#b9773a', strokeWidth: 6 }),
      path(d`M${x - 64} ${y - 10}h14l8 10l-8 10h-14l8 -10Z`, colours.green),
    );
  return layers(
    toy([300, 0, 90, 260], rect([316, 0, 50, 250], 6, across('#b98352', [0.4, '#a8703f'], '#7f4f2a'))),
    arrow(316, 90) + arrow(318, 128) + arrow(315, 170),
    shade(176, 250, 130),
    legs('#fff', colours.blue, -1, [158, 178, 128, 200, 132, 236], [196, 178, 226, 196, 206, 232]),
    arms('#fff', [106, 106, 76, 90, 64, 60], [246, 106, 266, 84, 254, 56]),
    at(
      176,
      112,
      toy(
        [-76, -76, 152, 152],
        circle(0, 0, 72, colours.red),
        circle(0, 0, 55, '#fff'),
        circle(0, 0, 38, colours.red),
      ),
      { turn: -10 },
    ),
    face(176, 106, 70, 'eager', { look: [1, 0] }),
    haste(66, 150, 44, 60),
  );
}

/** One who never learnt it. */
function fishWithRing(): string {
  const half = (arc: string) =>
    layers(
      path(arc, { stroke: colours.ink, strokeWidth: 35, strokeLinecap: 'butt' }),
      path(arc, { stroke: colours.red, strokeWidth: 30, strokeLinecap: 'butt' }),
      path(arc, {
        stroke: '#fff',
        strokeWidth: 30,
        strokeDasharray: '34 35',
        strokeDashoffset: -17,
        strokeLinecap: 'butt',
      }),
    );
  return layers(
    half('M222 48A36 90 0 0 1 222 228'),
    prop('fish', 190, 138, 240),
    half('M222 48A36 90 0 0 0 222 228'),
    path('M140 138Q170 128 176 96', { stroke: colours.ink, strokeWidth: 9 }),
    path('M140 138Q170 128 176 96', { stroke: '#6a7088', strokeWidth: 5 }),
    prop('goggles', 122, 146, 66, { turn: 8 }),
    bubbles([62, 120, 9], [48, 92, 6], [58, 70, 11]),
  );
}

/** Evening entertainment for hamsters. */
function humanWheel(): string {
  return layers(
    shade(236, 250, 200),
    toy(
      [120, 10, 240, 244],
      path('M236 122L172 246M236 122L300 246', { stroke: '#6a78c8', strokeWidth: 10 }),
      circle(236, 122, 106, { stroke: colours.teal, strokeWidth: 9 }),
    ),
    path(spokes(236, 122, 88, 104, 24), { stroke: '#fff', strokeWidth: 5 }),
    circle(236, 122, 87, { fill: '#fff', fillOpacity: 0.3, stroke: colours.ink, strokeWidth: 2 }),
    prop('person-running', 236, 132, 142),
    sweat(290, 70, 34),
    prop('hamster', 58, 206, 112) + prop('hamster', 148, 232, 92),
    prop('popcorn', 106, 248, 64),
  );
}

const blue = (colour: string) => tone(colour, 0, 1, 230);

/** Boxing gloves need gloves. */
function gloveMatch(): string {
  const boxer = (x: number, flip: boolean, feeling: Feeling) => {
    const look = flip ? -1 : 1;
    const fist = (dx: number, y: number) => prop('boxing-glove', dx, y, 44, { turn: 60, paint: blue });
    const figure = layers(
      legs('#fff', colours.yellow, 1, [-18, 64, -26, 84, -34, 104], [22, 64, 34, 82, 38, 104]),
      prop('boxing-glove', 0, 0, 152),
      cord('M44 20C64 30 76 20 84 4', '#fff', 4) + fist(94, -6),
      cord('M-30 32C-10 62 30 60 52 46', '#fff', 4) + fist(62, 42),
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
    shade(96, 250, 130) + shade(284, 250, 130),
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
