// Tall stories from history: what was, and what was never so.
import { animalAt } from '../../kit/animals/herd.ts';
import { swanHead } from '../../kit/animals/long-necked-birds.ts';
import { posed as posedAnimal } from '../../kit/animals/pose.ts';
import { turtleHead } from '../../kit/animals/waterside.ts';
import { colours, lit } from '../../kit/colour.ts';
import { eyes } from '../../kit/creatures.ts';
import { flatIcon, flatThing } from '../../kit/package-art.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import { hand } from '../../kit/people/hands.ts';
import { head } from '../../kit/people/head.ts';
import { person } from '../../kit/people/person.ts';
import { posed } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { space } from '../../kit/scenery/space.ts';
import { limbPath } from '../../kit/shapes.ts';
import { silhouette } from '../../kit/silhouette.ts';
import {
  at,
  type Box,
  circle,
  clipped,
  d,
  define,
  downward,
  ellipse,
  group,
  layers,
  mirrored,
  type Point,
  path,
  polygon,
  rect,
} from '../../kit/svg.ts';
import { coast, lake, valley } from '../grounds/landscapes.ts';
import { continents } from './continents.ts';
import { knight, viking } from './figures.ts';
import { hall, rockWall } from './places.ts';
import { cord } from './props.ts';
import type { Stories } from './story.ts';
import { eye, inWater, prop, told, toy } from './telling.ts';

/**
 * Numbers map to pictures. The draw functions are hoisted declarations, so the table can name them
 * before they appear below; arrow functions held in a const would not be ready yet. Entries
 * wrapped in told pair a function without parameters with a ground and that ground's settings. The
 * cave selfie stands without told because it takes width and height and paints its own wall.
 * Integer keys are walked in ascending order, so 130 standing before 128 changes nothing.
 */
export const history: Stories = {
  real: {},
  fake: {
    29: told(hornedViking, coast, 'open', 'day', 7),
    47: told(dinosaurWalk, valley, 'summer', 'evening', 5),
    71: told(knightOnCrane, valley, 'spring', 'day', 5),
    77: told(flatEarth, space),
    92: told(mummyRoll, hall, '#e8c98a', '#c99a5a'),
    103: told(trojanDuck, habitat, 'meadow', 4),
    114: told(snailKnight, valley, 'spring', 'day', 7),
    130: told(parrotsPirate, coast, 'open', 'day', 10),
    128: caveSelfie,
    134: told(mammothCurlers, habitat, 'ice', 5),
    150: told(swanVikings, lake, 'summer', 'day', 5),
  },
};

/** A Viking with horns. The real helmets were plain; an opera's costumes grew the horns. */
function hornedViking(): string[] {
  const wood = '#9a5f3a';
  // The outline serves twice, as the cream cloth and as the clip for its stripes. The stripes are
  // plain bars 16 wide from y 60 to 170, longer than the cloth on purpose, so that the clip gives
  // them its curved ends.
  const sail = 'M250 74Q302 86 354 74Q364 116 354 156Q302 166 250 156Q260 116 250 74Z';
  // Later layers cover earlier ones: mast, sail, hull, shields, and the Viking last in front of
  // the ship. The shields follow the dip of the hull: the outer two are 1.5 steps from the middle
  // and sit at 206 - 3 = 203, the inner two at 206 - 1 = 205. Even places are blue, odd ones
  // yellow.
  return [
    at(
      20,
      16,
      inWater(
        302,
        224,
        104,
        toy([290, 50, 24, 150], path('M302 60V198', { stroke: wood, strokeWidth: 7 })),
        toy(
          [244, 66, 118, 98],
          path(sail, '#fffaf0'),
          clipped(
            path(sail, '#000'),
            [256, 288, 320].map((x) => rect([x, 60, 16, 110], 0, colours.red)).join(''),
          ),
        ),
        toy(
          [210, 110, 168, 130],
          path('M236 200C222 180 222 156 236 146M364 200C376 182 376 160 364 148', {
            stroke: wood,
            strokeWidth: 10,
          }),
          path('M230 186Q300 216 370 186C368 214 352 232 332 234H268C248 232 232 214 230 186Z', wood),
        ),
        ...[258, 288, 318, 346].map((x, i) =>
          toy(
            [x - 16, 190, 32, 32],
            circle(x, 206 - Math.abs(i - 1.5) * 2, 13, i % 2 ? colours.yellow : colours.blue),
            circle(x, 206 - Math.abs(i - 1.5) * 2, 4.4, '#e9eefb'),
          ),
        ),
      ),
      { scale: 0.93 },
    ),
    at(124, 212, viking({ horns: true }), { scale: 1.3 }),
  ];
}

/** A man of the stone age from the front, 170 high, standing on the origin. */
function caveman(): string {
  // The overrides must follow the spread, or the cast's own values would win. The spread makes a
  // new object, so the shared cast entry stays as it was.
  const man: Person = { ...cast.max, skin: '#e8a878', hair: '#6a4028', hairStyle: 'spikes', beard: true };
  const { skin } = man;
  // Y runs upwards as negative numbers from the ground at 0. Fists and head come after the arms
  // and the fur, so they hide the open ends of the limbs. The spots are plain number arrays rather
  // than tuples, hence the marks that assert x and y are there.
  return layers(
    toy(
      [-50, -60, 100, 64],
      path(limbPath([-15, -46], 11, [-17, -10], 8), skin),
      path(limbPath([15, -46], 11, [17, -10], 8), skin),
      ellipse(-21, -5, 14, 7, skin),
      ellipse(21, -5, 14, 7, skin),
    ),
    toy(
      [-64, -110, 128, 84],
      path(limbPath([-28, -92], 10, [-48, -60], 8), skin),
      path(limbPath([28, -92], 10, [52, -80], 8), skin),
      path(
        'M-30 -100L30 -104C38 -80 38 -56 34 -38L20 -44L10 -34L-4 -44L-16 -34L-34 -42C-38 -60 -38 -84 -30 -100Z',
        '#f0a83a',
      ),
    ),
    ...[
      [-16, -80],
      [4, -66],
      [18, -86],
      [-14, -56],
      [22, -56],
    ].map(([x, y]) => ellipse(x!, y!, 5, 4, '#7a4a20')),
    toy([40, -100, 40, 40], at(48, -82, hand('fist', skin), { scale: 0.8, turn: 20 })),
    toy([-70, -74, 40, 40], at(-46, -64, hand('relaxed', skin), { scale: 0.7, turn: 118 })),
    at(0, -128, head(man, posed({ mouth: 17, smile: 11, open: 0.4, gaze: [0.7, -0.2] })), { scale: 0.72 }),
  );
}

/** A caveman walks his dinosaur. Sixty million years lie between the two. */
function dinosaurWalk(): string[] {
  // The lead is fitted by hand to the man's fist. In his own drawing the fist is at 48, -82;
  // mirrored and scaled by 0.94 it lands near 312 - 45 = 267 and 250 - 77 = 173, beside the lead's
  // end at 262, 174. Move or resize him and that end must follow. He is drawn last, so his fist
  // covers it.
  return [
    contactShadow(130, 248, 180),
    contactShadow(308, 250, 90),
    animalAt(118, 250, 1.4, 'tyrannosaurus', 'glad'),
    cord('M84 179Q114 193 148 180', colours.red, 7),
    cord('M146 182Q204 220 262 174', '#b9803f', 4),
    at(312, 250, mirrored(0, caveman()), { scale: 0.94 }),
  ];
}

/** A crane lifts a knight onto his horse. Trained men could mount in armour, and turn a cartwheel in it. */
function knightOnCrane(): string[] {
  const wood = '#b9793f';
  const beam = (line: string, strokeWidth = 12) => path(line, { stroke: wood, strokeWidth });
  const rope = { stroke: '#7a4a2a', strokeWidth: 4 };
  // The ropes meet three things drawn separately. The slanting one ends at 306, 160, on the rim of
  // the wheel; the two upright ones end at y 154, inside the board that lies from 152 to 160. That
  // board comes after the knight and so passes in front of him, while the upper board is behind
  // him.
  return [
    contactShadow(130, 250, 210),
    contactShadow(310, 250, 130),
    animalAt(92, 250, 0.78, 'horse', { look: [0.8, -1], brows: 0.6 }),
    toy(
      [126, 0, 250, 254],
      beam('M150 14L330 178', 11),
      beam('M274 248L318 160L362 248'),
      beam('M286 222H350', 8),
    ),
    toy([272, 146, 92, 92], circle(318, 192, 38, { stroke: '#9a6238', strokeWidth: 11 })),
    path('M318 156V228M282 192H354M293 167L343 217M343 167L293 217', { stroke: '#9a6238', strokeWidth: 5 }),
    path('M152 16L306 160M150 16V36M117 36V154M183 36V154', rope),
    toy([132, 0, 36, 34], circle(150, 16, 10, '#dfe6f5'), circle(150, 16, 3, '#7f8cae')),
    toy([104, 26, 92, 20], rect([110, 32, 80, 8], 3, '#c98d55')),
    at(150, 154, knight(), { scale: 0.6 }),
    toy([104, 146, 92, 20], rect([110, 152, 80, 8], 3, '#c98d55')),
  ];
}

/**
 * The whole world hangs on one ellipse, centre 190, 62 and radii 144 and 40. Rim, falling water,
 * slab, sea and land are all worked out from it, whereas the turtle, the elephants and the small
 * props have fixed places and would not follow a change.
 */
function flatEarth(): string[] {
  const [x, y, rx, ry] = [190, 62, 144, 40];
  // The map is squashed far more in height than in width, to lie flat on a disc seen from the
  // side. That takes a separate scale for each axis, so the transform is written out here instead
  // of going through at with its single scale.
  const lands = `<g transform="translate(${x} ${y - 7}) scale(.76 .25)">${path(continents, '#6fc04a')}</g>`;
  // The sea falls far at both ends and only a little in front, where the elephants are.
  const rim = Array.from({ length: 49 }, (_, i): [Point, number] => {
    // Forty-nine points make 48 equal steps over half a turn, both ends included. Since y grows
    // downwards, this is the near half of the rim: i = 0 is the right end at 334, 62, i = 24 the
    // front at 190, 102, and i = 48 the left end at 46, 62.
    const angle = (i / 48) * Math.PI;
    // The cube keeps the fall short over most of the front and lets it grow quickly near the ends:
    // 9 in the middle, about 25 at an eighth of a turn, 55 at either end. Without the absolute
    // value the left half, where the cosine is negative, would fall upwards.
    const fall = 9 + Math.abs(Math.cos(angle)) ** 3 * 46;
    return [[x + Math.cos(angle) * rx, y + Math.sin(angle) * ry], fall];
  });
  // The outline goes along the rim and comes back along the foot of the fall. The way back has to
  // be reversed, or the polygon would jump across to the far end and cross itself.
  const curtain = polygon([
    ...rim.map(([top]) => top),
    ...rim.map(([[px, py], fall]): Point => [px, py + fall]).toReversed(),
  ]);
  // Odd points get a streak as long as the water falls there; even ones give an empty string that
  // vanishes in the join. Both ends of the rim are even, so no streak runs down the outer edge.
  const streaks = rim.map(([[px, py], fall], i) => (i % 2 ? d`M${px} ${py}v${fall}` : ''));
  // Drawn from back to front: turtle, elephants, slab, water, disc, land. The water comes after
  // the elephants and fades out before its foot, so they show through it. The disc then covers the
  // curtain's upper edge. The land is clipped to radii 2 smaller than the sea's, which leaves the
  // pale rim uncovered, as its stroke reaches only 1.7 inwards.
  return [
    prop('sun', 34, 34, 44),
    prop('crescent-moon', 350, 150, 40),
    worldTurtle(),
    animalAt(190, 168, 0.38, 'elephant', { mood: 'scared', wave: 0 }),
    animalAt(116, 178, 0.46, 'elephant', { look: [0, -0.8] }),
    animalAt(264, 178, 0.46, 'elephant', { look: [0, -0.8], flip: true }),
    toy(
      [40, 20, 300, 110],
      path(
        d`M${x - rx} ${y}V${y + 13}A${rx} ${ry} 0 0 0 ${x + rx} ${y + 13}V${y}Z`,
        downward('#a9744a', '#6f4630'),
      ),
    ),
    path(curtain, downward([0, '#8fdcff', 0.95], [0.45, '#b9ecff', 0.8], [0.88, '#dff8ff', 0])),
    path(streaks.join(''), { stroke: downward([0, '#fff', 0.7], [0.85, '#fff', 0]), strokeWidth: 3 }),
    ellipse(x, y, rx, ry, { fill: downward('#5fc8f0', '#2a8fd0'), stroke: '#dff6ff', strokeWidth: 3.4 }),
    clipped(ellipse(x, y, rx - 2, ry - 2, '#000'), lands),
    prop('sailboat', 312, 44, 36, { turn: 14 }),
  ];
}

/** The turtle that carries the world: its shell is broad enough for three elephants. */
function worldTurtle(): string {
  const skin = downward('#b9dc5a', '#7fae3a');
  // The shape is drawn around its own root, so that it shrinks towards the shell and not towards
  // the corner of the picture. The root always sits at y 222; only x and the size vary.
  const flipper = (x: number, scale: number) =>
    at(x, 222, path('M-18 -16C-22 12 0 36 44 38Q50 36 46 31C30 22 22 4 18 -16Z', skin), { scale });
  const shell = 'M70 220C74 182 124 160 190 160S306 182 310 220Q190 242 70 220Z';
  // Tail, flippers and neck come first, and the shell covers their inner ends. The seams run past
  // the shell, from x 60 to 320 where it spans 70 to 310, and rely on the clip to stop at its
  // edge. The head is last, over the end of the neck.
  return layers(
    toy([296, 190, 60, 50], path('M300 206Q326 206 338 226Q314 230 296 222Z', skin)),
    toy([80, 200, 230, 66], flipper(116, 1), flipper(258, 0.76)),
    toy([14, 166, 90, 80], path(limbPath([46, 200], 24, [92, 216], 14), skin)),
    toy([60, 150, 260, 94], path(shell, downward('#8fa04a', '#5a7434'))),
    clipped(
      path(shell, '#000'),
      path('M60 206Q190 228 320 206M126 150L108 222M190 150V230M254 150L272 222', {
        stroke: '#46592a',
        strokeWidth: 5,
        strokeOpacity: 0.7,
      }),
    ),
    at(48, 194, turtleHead(posedAnimal('calm', { look: [0.7, -1], brows: 0.5 })), { scale: 0.76 }),
  );
}

/** A mummy wraps itself in toilet paper. Every layer counts: three, and soft. */
function mummyRoll(): string[] {
  const cloth = '#fffaf0';
  const body =
    'M180 20C212 20 224 44 220 68C218 84 212 92 212 100C236 108 240 140 232 170L224 248H187L181 196L174 248H136L128 170C120 140 124 108 148 100C148 92 142 84 140 68C136 44 148 20 180 20Z';
  const arms = 'M222 124Q256 146 298 116M138 124Q96 136 92 182';
  // These follow the arms but start a little below the shoulder. Dashes of 2.6 on a stroke 23 wide
  // become thin bands across the arm, which itself is 24 wide, so they stay within it.
  const sleeves = 'M246 131Q272 134 298 116M114 135Q95 150 92 182';
  // One line is drawn twice at the same width, first as white paper and then as tear marks of 2
  // with gaps of 24. The negative offset pushes the first mark 20 along the strip, so that none
  // falls on its very start. Both strokes must keep the same path and width.
  const paper = 'M300 116Q322 150 312 190Q306 230 268 234T206 236';
  // Fifteen bands, 15 apart, start at y 44 and reach 254, just past the feet. The middle of each
  // is pulled by 8 or -6 in turn, so neighbours bend differently: the first runs 44, 52, 40 and
  // the second 59, 81, 55. They are wider than the body and need its clip.
  const wraps = Array.from(
    { length: 15 },
    (_, i) => d`M110 ${44 + i * 15}Q180 ${58 + i * 15 + (i % 2 ? 8 : -6)} 250 ${40 + i * 15}`,
  ).join('');
  // Flat ends matter: round ones would add half the stroke width to both sides of each short dash
  // and fill the gaps. The const assertion keeps the cap as the literal word instead of any
  // string.
  const seam = { stroke: '#c9b896', strokeLinecap: 'butt' } as const;
  // The loose paper lies behind the body. The dark slit for the eyes comes after the bands, which
  // would otherwise cross the face. The roll is drawn over the hand and three short strokes over
  // the roll, so the fingers close around it.
  return [
    contactShadow(196, 250, 220),
    toy([200, 100, 140, 170], path(paper, { stroke: '#ffffff', strokeWidth: 26, strokeLinecap: 'butt' })),
    path(paper, {
      stroke: '#b9c4dd',
      strokeWidth: 26,
      strokeDasharray: '2 24',
      strokeDashoffset: -20,
      strokeLinecap: 'butt',
    }),
    toy(
      [70, 14, 250, 240],
      ellipse(151, 245, 28, 11, '#e6dac4') + ellipse(210, 245, 28, 11, '#e6dac4'),
      path(body, downward(cloth, '#e6dac4')),
      path(arms, { stroke: '#f5eddd', strokeWidth: 24 }),
      ellipse(106, 178, 6, 11, '#f5eddd', -24) +
        circle(92, 186, 15, '#f5eddd') +
        circle(298, 118, 15, '#f5eddd'),
    ),
    clipped(path(body, '#000'), path(wraps, { stroke: '#c9b896', strokeWidth: 3 })),
    path(sleeves, { ...seam, strokeWidth: 23, strokeDasharray: '2.6 12' }),
    path('M143 54Q180 46 218 54V82Q180 76 143 82Z', '#4a3a50'),
    at(180, 66, eyes(23, 0, '#8a6ad0', { look: [0.9, 0.2] }), { scale: 0.7 }),
    prop('roll-of-paper', 308, 98, 88, { turn: -8 }),
    toy(
      [260, 90, 60, 60],
      path('M276 106H298M275 119H302M278 132H299', { stroke: '#f5eddd', strokeWidth: 11 }),
    ),
    contactShadow(46, 248, 60),
    prop('amphora', 46, 210, 78),
  ];
}

/** The Trojan horse as a duck, with people inside. */
function trojanDuck(): string[] {
  const plank = '#d9a050';
  const body =
    'M90 132C110 122 128 140 160 140C176 140 186 132 190 120C170 96 180 48 222 46C264 46 278 88 260 116C290 138 292 196 250 212H126C86 204 70 156 90 132Z';
  const joints = [70, 92, 114, 136, 158, 180, 202].map((y) => d`M60 ${y}H300`).join('');
  // The hub is always at y 224. With a radius of 25 the wheel touches down at 249, next to the
  // shadow at 248, and the spokes stop at 22, inside the tyre.
  const wheel = (x: number) =>
    toy([x - 28, 196, 56, 56], circle(x, 224, 25, '#8a5a34'), circle(x, 224, 8, '#e0a870')) +
    path(d`M${x} 202V246M${x - 22} 224H${x + 22}`, { stroke: '#e0a870', strokeWidth: 3.4 });
  // The x given is where the middle of the person should be. The drawing starts 49 further left,
  // which at a scale of 0.33 is about 148 of the person's own units.
  const hidden = (x: number, who: 'tim' | 'otto') =>
    at(x - 49, 138, person(who, { turn: 0.3, gaze: [0.9, 0], brows: [0.4, 0.9], smile: 10 }), {
      scale: 0.33,
    });
  // The window is built in three steps: dark hole, people clipped one unit inside it, and the
  // frame on top. The frame's stroke reaches 2.5 inwards and so hides the cut edge of the people.
  // Drawing the frame earlier would bare that edge.
  return [
    prop('castle', 322, 150, 108),
    contactShadow(180, 248, 250),
    toy(
      [70, 40, 250, 182],
      path('M262 74L306 82Q312 94 300 98L258 104Z', '#ff8a3a'),
      path(body, downward(lit(plank, 0.06), lit(plank, -0.06))),
    ),
    clipped(path(body, '#000'), path(joints, { stroke: lit(plank, -0.16), strokeWidth: 2.6 })),
    toy([76, 206, 210, 18], rect([82, 208, 196, 13], 3, '#9a6238')),
    eye(236, 78, 10),
    toy([92, 134, 134, 76], rect([98, 140, 120, 64], 6, '#4a2f2a')),
    clipped(rect([99, 141, 118, 62], 5, '#000'), hidden(132, 'tim') + hidden(184, 'otto')),
    rect([98, 140, 120, 64], 6, { stroke: '#8a5a34', strokeWidth: 5 }),
    wheel(116),
    wheel(246),
  ];
}

function snailKnight(): string[] {
  const lance = 'M34 32L222 156';
  // The knight is cut off at y 132 and his visible leg is drawn by hand after the snail, so that
  // he straddles the shell instead of standing before or behind it. The round hand at 162, 116
  // lies on the line of the lance, which passes x 162 at about 116; the two must move together.
  return [
    contactShadow(186, 248, 240),
    cord(lance, '#ff5247', 8.4, ['#ffffff', '16 16']),
    clipped(rect([0, 0, 380, 132], 0, '#000'), at(200, 168, knight({ plume: '#2ea9f7' }), { scale: 0.84 })),
    toy([140, 96, 40, 36], circle(162, 116, 11, '#b3bfd8')),
    animalAt(176, 250, 1.04, 'snail', 'glad'),
    // The knight sits astride the snail's shell.
    toy(
      [176, 116, 70, 90],
      path(limbPath([206, 134], 13, [216, 162], 10) + limbPath([216, 162], 10, [206, 186], 8), '#c9d3e8'),
      ellipse(199, 192, 15, 8, '#8f9cc0'),
    ),
    prop('shield', 238, 122, 50),
  ];
}

/** A selfie as a cave painting. It is painted on the rock itself, which therefore is no view behind it. */
function caveSelfie(width: number, height: number): string {
  const [ochre, soot] = ['#8a3218', '#3a2420'];
  const beast = (name: string, x: number, y: number, size: number) =>
    at(x, y, silhouette(flatThing(name, size), ochre, [0, 0, size, size]));
  // Draws a chain of tapering limbs from joints, each a point with its width. As the first joint
  // is sliced off, index i in the full list is the joint before the current one. Three joints with
  // widths 9, 7 and 4 give two pieces, 9 to 7 and 7 to 4, which meet at equal width. A single
  // joint draws nothing.
  const limb = (...points: [Point, number][]) =>
    points
      .slice(1)
      .map(([to, end], i) => path(limbPath(points[i]![0], points[i]![1], to, end), ochre))
      .join('');
  const hunter = layers(
    limb([[206, 150], 15], [[200, 196], 10]),
    limb([[196, 198], 9], [[178, 222], 7], [[172, 250], 4]),
    limb([[204, 198], 9], [[224, 220], 7], [[226, 250], 4]),
    limb([[198, 146], 7], [[168, 164], 5], [[160, 138], 4]),
    limb([[214, 146], 7], [[246, 136], 5], [[270, 106], 4]),
    circle(206, 116, 17, ochre),
    path('M194 104L186 88M202 100L200 82M211 100L216 83', { stroke: ochre, strokeWidth: 5 }),
    path('M152 252L160 74M160 60L152 78H168Z', { stroke: soot, strokeWidth: 4, fill: soot }),
  );
  // Everything on the phone is placed around its centre, so the tilt of 10 turns case, screen and
  // picture as one. The hunter's raised arm ends at 270, 106, beneath the lower part of the case.
  // The rays of the flash are not in this group and have to be moved separately.
  const phone = at(
    278,
    82,
    layers(
      rect([-19, -29, 38, 58], 8, soot),
      rect([-14, -22, 28, 42], 3, '#f2d9ae'),
      at(-13, -18, silhouette(flatThing('bison', 19), ochre, [0, 0, 19, 19])),
      circle(6, 0, 5.4, ochre),
      path('M-3 20C-3 8 15 8 14 20Z', ochre),
    ),
    { turn: 10 },
  );
  const flash = path('M302 52l12 -12M308 74l17 -4M288 42l4 -17', { stroke: '#fff0c4', strokeWidth: 6 });
  // A pale hand on a patch of pigment looks like a stencil blown around a real one. The hand is 54
  // wide and starts at -27, which centres it, so the turn does not carry it off the patch.
  const handprint = (x: number, y: number, turn: number, scale: number) =>
    at(
      x,
      y,
      ellipse(0, 0, 36, 38, { fill: ochre, fillOpacity: 0.75 }) +
        at(-27, -27, silhouette(flatThing('raised-back-of-hand', 54), '#e2b98a', [0, 0, 54, 54])),
      { turn, scale },
    );
  // Mirrored, the deer extends to the left of its anchor: from 372 back to 268. All the paint is
  // gathered in one string so that it passes through a single filter, while the wall behind stays
  // untouched by it.
  const painting = layers(
    beast('bison', 14, 62, 142),
    at(372, 130, mirrored(0, beast('deer', 0, 0, 104))),
    hunter,
    phone,
    flash,
    handprint(40, 226, -14, 0.8),
    handprint(100, 232, 10, 0.7),
  );
  return rockWall(width, height) + weathered([0, 0, width, height], painting);
}

/** Paint on stone: its edges are rough, and the grain shows through. */
function weathered([x, y, width, height]: Box, drawing: string): string {
  // The region is given in the drawing's own units. By default a filter reads these numbers as
  // fractions of the bounding box, and a width of some hundreds would then be hundreds of times
  // too large. Paint outside the box is cut off.
  const place = `filterUnits="userSpaceOnUse" x="${x}" y="${y}" width="${width}" height="${height}"`;
  // The steps pass results on by name, so their order counts. Noise first; then the paint is
  // shifted by it, at most 3 units either way; then the noise's blue channel becomes an alpha of 5
  // times blue minus 1.1, clear below 0.22 and solid from 0.42. The last step keeps paint where
  // that alpha is solid, so the result called holes really marks what stays.
  const steps = [
    '<feTurbulence type="fractalNoise" baseFrequency=".09" numOctaves="3" seed="4" result="grain"/>',
    '<feDisplacementMap in="SourceGraphic" in2="grain" scale="6" xChannelSelector="R" yChannelSelector="G" result="rough"/>',
    '<feColorMatrix in="grain" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 5 0 -1.1" result="holes"/>',
    '<feComposite in="rough" in2="holes" operator="in"/>',
  ];
  return group({ filter: define('filter', place, steps.join('')) }, drawing);
}

function mammothCurlers(): string[] {
  // The roll is centred on the origin so that it turns on the spot. Its ribs take a darker shade
  // of the given colour, so a new colour needs no second value.
  const curler = (x: number, y: number, turn: number, colour: string) =>
    at(
      x,
      y,
      toy([-20, -12, 40, 24], rect([-17, -9, 34, 18], 8, colour)) +
        path('M-9 -7V7M0 -7V7M9 -7V7', { stroke: lit(colour, -0.14), strokeWidth: 2.4 }),
      { turn },
    );
  // The curlers come last and sit at fixed points on the mammoth, three on top and three further
  // right and lower down. They do not belong to the animal's drawing: a change to its place or its
  // scale of 1.26 leaves them hanging in the air.
  return [
    contactShadow(226, 248, 220) + contactShadow(44, 248, 70),
    toy(
      [8, 120, 74, 134],
      path('M44 150V240M44 226L22 244M44 226L66 244', { stroke: '#c98a4a', strokeWidth: 8 }),
    ),
    prop('mirror', 44, 104, 96),
    animalAt(216, 250, 1.26, 'mammoth', { look: [-1, 0], smile: 1, brows: 0.5 }),
    curler(156, 52, -34, colours.yellow),
    curler(186, 38, -4, colours.pink),
    curler(218, 48, 26, colours.teal),
    curler(262, 134, 2, colours.pink),
    curler(294, 142, 24, colours.yellow),
    curler(314, 166, 62, colours.teal),
  ];
}

function swanVikings(): string[] {
  const hull = 'M58 168C100 190 250 196 318 150C330 176 320 220 280 240H110C74 232 56 198 58 168Z';
  // The hull is drawn after both Vikings and the neck, and hides their lower ends. The shields
  // climb 2 per step, from 198 to 192, as the rim rises to the right. There are exactly as many
  // colours as shields, so a fifth shield needs a fifth colour.
  return [
    inWater(
      190,
      226,
      226,
      at(158, 158, viking({ beard: '#ffd05a' }), { scale: 0.7 }),
      at(238, 156, viking({ beard: '#d8602a' }), { scale: 0.74 }),
      toy(
        [16, 26, 310, 220],
        path('M78 184C52 150 116 118 92 74C86 60 72 62 68 72', { stroke: '#ffffff', strokeWidth: 26 }),
        path(hull, downward('#ffffff', '#d3e2f2')),
      ),
      at(74, 62, swanHead(posedAnimal('calm', { turn: -0.4, look: [-0.4, 0], brows: 0.5 })), { scale: 0.72 }),
      ...[138, 186, 234, 282].map((x, i) =>
        toy(
          [x - 22, 174, 44, 44],
          circle(x, 198 - i * 2, 19, [colours.red, colours.blue, colours.yellow, colours.green][i]!),
          circle(x, 198 - i * 2, 6, '#e9eefb'),
        ),
      ),
    ),
  ];
}

function parrotsPirate(): string[] {
  const hat = 'M66 62C58 34 92 6 136 8C184 8 210 38 204 66Q170 50 134 52T66 62Z';
  // Drawn in the man's own coordinates and handed over as something worn, so it shrinks with him.
  // The knot at the side and the three dots are part of it.
  const scarf = layers(
    path('M92 100C88 40 118 20 150 20S212 40 208 100Q150 76 92 100Z', colours.red),
    path('M206 92L236 86L228 104L240 118L206 102Z', colours.red),
    circle(124, 62, 7, '#fff') + circle(158, 44, 7, '#fff') + circle(184, 70, 7, '#fff'),
  );
  // Roles are swapped by size: the parrot fills the picture and the man is small beside its head.
  // Hat, strap and patch are laid over the bird at fixed points and must move with it. Setting
  // strawHat to undefined after the spread takes off any hat the cast entry brings along.
  return [
    toy([-10, 220, 400, 60], rect([-10, 232, 400, 50], 4, '#9a5f3a')),
    path('M60 234V270M150 234V270M240 234V270M330 234V270', { stroke: '#6f4028', strokeWidth: 3 }),
    toy(
      [164, 150, 110, 60],
      path('M176 162C206 160 240 166 266 178C258 190 244 196 228 196C210 206 190 204 176 198Z', '#3f7fe0'),
      path('M176 162C200 160 226 163 244 169L226 196C208 206 190 204 176 198Z', '#ffc93a'),
      path('M176 162C194 160 212 161 226 164L208 200C196 203 186 202 176 198Z', '#ff5a50'),
    ),
    animalAt(136, 240, 1.4, 'parrot', { wave: 1 }),
    toy([60, 2, 152, 68], path(hat, '#33303f')),
    at(116, 12, flatIcon('skull-crossed-bones', 40, '#ffffff')),
    path('M80 62L104 92', { stroke: '#33303f', strokeWidth: 4 }),
    ellipse(106, 96, 19, 20, '#33303f'),
    personAt(216, 170, 92, { ...cast.jon, strawHat: undefined }, 'greet', { worn: scarf }),
    prop('cookie', 242, 102, 24),
    prop('treasure-chest', 328, 208, 84),
  ];
}
