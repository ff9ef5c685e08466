// Tall stories about the sun, the moon, stars and weather.
import { type AnimalName, animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { cast } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import type { PoseChange } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { grass } from '../../kit/scenery/plants.ts';
import { cloud, glow } from '../../kit/scenery/sky.ts';
import { space } from '../../kit/scenery/space.ts';
import { glintPath, starPath } from '../../kit/shapes.ts';
import {
  across,
  at,
  type Box,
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
import { coast, crops, field, lake, valley } from '../grounds/landscapes.ts';
import { town } from '../grounds/skies-and-towns.ts';
import { face, steam } from './alive.ts';
import { continents } from './continents.ts';
import { cup } from './crockery.ts';
import { clearingSky } from './places.ts';
import { bobbleHat, cord, cube, many, parachute, peg, wicker } from './props.ts';
import type { Stories } from './story.ts';
import { inWater, prop, told, toy } from './telling.ts';

/**
 * Maps story numbers to their scenes, kept apart as real and fake. Each entry hands `told` a
 * drawing function itself, not its result, along with a ground and that ground's settings. The
 * drawing functions return SVG strings in paint order, so whatever comes later in a list covers
 * what comes before. They are hoisted declarations, which lets this table name them from above.
 * They must not run while the table is being built, though: `colours7` and `nearMeadow` are
 * constants further down and would throw until the module has reached them.
 */
export const sky: Stories = {
  real: {
    34: told(doubleRainbow, clearingSky, 2),
  },
  fake: {
    13: told(shuffledRainbow, clearingSky, 5),
    18: told(starInTheMoon, space, { seed: 9 }),
    27: told(cubicGlobe, habitat, 'table', 7),
    49: told(wallFromTheMoon, space),
    53: told(eightArms, habitat, 'ice', 7),
    78: told(daySeesaw, coast, 'open', 'morning', 7),
    85: told(moonBulb, valley, 'summer', 'dusk', 11),
    91: told(snowmanBath, valley, 'winter', 'day', 12),
    94: told(rainbowLaundry, habitat, 'meadow', 12),
    99: told(stormInATeacup, habitat, 'table', 6),
    101: told(saturnHoop, space, { seed: 5 }),
    107: told(moonAngler, lake, 'summer', 'dusk', 4),
    109: told(skyZip, valley, 'summer', 'day', 12),
    120: told(sheepClouds, valley, 'spring', 'day', 11),
    124: told(auroraCurtains, valley, 'winter', 'night', 13),
    133: told(sunOnHoliday, coast, 'palms', 'mist', 6),
    137: told(pluggedCloud, field, crops.wheat, 'mist', 5),
    145: told(catsAndDogs, town, ['#b9c4dd', '#c9b8d6', '#a9c0d6'], 'mist', 3),
    148: told(cheeseMoon, space, { seed: 9 }),
    155: told(beltedEarth, space, { seed: 12 }),
  },
};

/**
 * Red to violet, from the outside of an ordinary bow inwards. Three rainbows and the laundry share
 * this one array, so derive new orders from it and never sort or reverse it in place.
 */
const colours7 = ['#f2463f', '#ff9326', '#ffe03a', '#57c94a', '#2ea9f7', '#3f5fe0', '#9a4fe0'];

/** A rainbow, its bands from the outermost inwards. */
function bow(
  x: number,
  y: number,
  radius: number,
  bands: readonly string[],
  width: number,
  opacity = 1,
): string {
  const arcs = bands.map((stroke, i) => {
    // The first band gets the full radius and each next one lies a band's width further in. With
    // radius 158 and width 5, the seven radii run from 158 down to 128.
    const r = radius - i * width;
    // Sweep flag 1 takes the arc from left to right over the top. The extra 0.6 of stroke makes
    // neighbours overlap a little, so that the sky can't shine through as hairlines.
    return path(d`M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}`, {
      stroke,
      strokeWidth: width + 0.6,
      strokeLinecap: 'butt',
    });
  });
  // The opacity belongs to the group as a whole. Set on each arc instead, it would make the
  // overlaps show up as denser lines.
  return group({ opacity }, ...arcs);
}

/** The outer bow is the inner one's mirror image, and fainter; between the two the sky is darkest. */
function doubleRainbow(): string[] {
  const [x, y, inner, outer] = [190, 238, 158, 201];
  // Both radii are those of the outermost bands, and the bands grow inwards, so the middle of the
  // gap lies further in than the mean of 179.5. The inner bow ends at about 161 and the outer one
  // begins at about 173. A stroke of 22 around 166.5 covers 155.5 to 177.5, which fills the gap
  // and tucks under both bows.
  const dark = (inner + outer) / 2 - 13;
  // The dark band and the pale disc come first, so that the bows cover their edges. The meadow
  // follows the bows, because it has to hide their blunt ends at y 238. `toReversed` makes a copy,
  // which leaves the shared colours in order for the inner bow.
  return [
    path(d`M${x - dark} ${y}A${dark} ${dark} 0 0 1 ${x + dark} ${y}`, {
      stroke: '#2f4a80',
      strokeOpacity: 0.3,
      strokeWidth: 22,
    }),
    ellipse(x, y, 124, 124, { fill: '#fff', fillOpacity: 0.16 }),
    bow(x, y, outer, colours7.toReversed(), 4.2, 0.62),
    bow(x, y, inner, colours7, 5),
    nearMeadow(),
    contactShadow(152, 246, 80) + contactShadow(246, 252, 70),
    animalAt(152, 246, 0.5, 'cow', { look: [0.2, -1], brows: 0.8 }),
    animalAt(246, 252, 0.42, 'sheep', { look: [-0.2, -1], brows: 0.8 }),
  ];
}

/** The near meadow, behind which a rainbow goes down. */
const nearMeadow = () =>
  path('M-10 222Q90 196 190 206T390 216V280H-10Z', downward('#8fe04c', '#4fae38')) +
  grass(0, 380, 272, 34, '#3a9434', { height: 20, seed: 4 });

function shuffledRainbow(): string[] {
  // Every index from 0 to 6 occurs once, so no colour is lost or doubled. Neighbours here are at
  // least three places apart in the true order, so no two bands that belong together still touch.
  const wrong = [3, 0, 5, 2, 6, 1, 4].map((i) => colours7[i]!);
  return [
    bow(190, 238, 206, wrong, 14),
    nearMeadow(),
    contactShadow(190, 252, 90),
    animalAt(190, 252, 0.58, 'sheep', { look: [0, -1], brows: 0.6, slant: 0.6, smile: -0.5 }),
  ];
}

/**
 * A star between the horns of the moon can't be: the dark part is still there and hides what is behind it.
 */
function starInTheMoon(): string[] {
  // Both arcs bulge to the left between the same two horns, which lie 204 apart. The outer one, of
  // radius 106, has its centre near x 207, where the dark disc is drawn too. The inner radius of
  // 88 is too short to span the horns, so SVG enlarges it to 102. The crescent is therefore about
  // 33 wide at its thickest, from x 101 to 134.
  const crescent = 'M236 22A106 106 0 1 0 236 226A88 88 0 1 1 236 22Z';
  // The dark disc lies under the crescent and completes the moon. The star comes after both and
  // stands on that disc, which reaches to about x 311: this is the very thing that can't be.
  return [
    glow(196, 124, 190, 160, '#fff3c4', 0.3),
    circle(207, 124, 104, '#3b3a72'),
    ellipse(250, 70, 22, 14, { fill: '#2f2e60', fillOpacity: 0.7 }, 24),
    ellipse(270, 172, 15, 11, { fill: '#2f2e60', fillOpacity: 0.7 }, -30),
    toy([80, 14, 170, 220], path(crescent, across('#fff6cf', '#ffd86a'))),
    ellipse(128, 92, 11, 15, { fill: '#e8bf5c', fillOpacity: 0.5 }, 14),
    ellipse(124, 146, 8, 11, { fill: '#e8bf5c', fillOpacity: 0.5 }, -14),
    glow(236, 124, 54, 54, '#ffffff', 0.25),
    toy([196, 84, 84, 78], path(starPath(236, 124, 31, { inner: 14 }), '#ffe36a')),
    path(glintPath(344, 56, 12) + glintPath(44, 50, 9), '#fff'),
    path('M-10 244Q60 216 140 240T390 250V280H-10Z', '#2a2a6a'),
    animalAt(50, 246, 0.56, 'wolf', { mood: 'glad', wave: 0, tilt: 0, look: [1, -1] }),
  ];
}

/** A globe in the shape of a cube, so that it stays where you put it. */
function cubicGlobe(): string[] {
  const brass = '#e0a53a';
  // The arm runs from (230, 10) to (138, 222), and the middle of that line is (184, 116), where
  // the cube is hung. The line leans by atan(92 / 212), about 23.5 degrees, the same as the cube's
  // turn. Move a pivot and both the centre and the turn have to follow.
  const stand = toy(
    [60, -4, 260, 262],
    path('M230 10A115 115 0 0 1 138 222', { stroke: brass, strokeWidth: 11 }),
    path('M230 10L222 28M138 222L146 204', { stroke: brass, strokeWidth: 8 }),
    path('M190 231V246', { stroke: brass, strokeWidth: 14 }),
    path('M126 252Q130 238 190 238T254 252Z', '#8a4a2e'),
    circle(231, 9, 8, brass),
    circle(137, 223, 8, brass),
  );
  // Globe and stand are shifted and shrunk together, but the shadow is placed directly in the
  // scene. The foot at x 190 lands at -28 + 0.94 × 190, about 150, which is where the shadow lies.
  return [
    contactShadow(150, 250, 170),
    at(-28, 15, layers(stand, at(184, 116, cubicEarth(136), { turn: 23.5 })), { scale: 0.94 }),
    contactShadow(326, 250, 84),
    prop('books', 326, 216, 76),
    animalAt(324, 192, 0.44, 'mouse', { look: [-1, -0.4], brows: 1, mouth: 0.3 }),
  ];
}

/** The Earth as a cube: America on one side, Europe and Africa on the next, and the North Pole on top. */
function cubicEarth(size: number): string {
  const [half, slant] = [size / 2, size / 4];
  // Half of the full height, top face included, so that the cube is centred on the origin and
  // turns about its own middle. For size 136 the slant is 34 and the foot 85: the cube reaches
  // from -85 to 85.
  const foot = (size + slant) / 2;
  /** A part of the map, in degrees, on a side that rises or falls to the right. */
  const side = (x: number, y: number, fall: number, [west, north, wide, high]: Box, land: string) => {
    // Moves the wanted piece of map to the origin and shrinks it to a square of 1 by 1. Transforms
    // apply from right to left, so the shift is still in degrees. North is negative, as y grows
    // downwards: the American side takes in longitudes -135 to -27 and runs from 78 north to 58
    // south.
    const map = `<g transform="scale(${1 / wide} ${1 / high}) translate(${-west} ${-north})">${path(continents, land)}</g>`;
    // The map holds more land than one side can show. It is cut while still a unit square, so the
    // edge of the cut is skewed along with the land and fits the side exactly.
    const square = clipped(rect([0, 0, 1, 1], 0, '#000'), map);
    // The matrix leans the unit square on to the cube: one step across goes `half` to the right
    // and `fall` down, one step down goes straight down by `size - slant`. For size 136 the left
    // side starts at (-68, -51) and its top edge ends at (0, -17), just where the right side
    // starts and climbs again.
    return `<g transform="matrix(${half} ${fall} 0 ${size - slant} ${x} ${y})">${square}</g>`;
  };
  // The ice cap lies on the middle of the top face and keeps that face's proportion of two to one.
  // At 0.62 it stays clear of the edges; beyond about 0.7 it would spill over them.
  return layers(
    cube(0, foot, size, '#3fa4f5'),
    ellipse(0, foot - size, half * 0.62, slant * 0.62, '#ffffff'),
    side(-half, foot - size, slant, [-135, -78, 108, 136], '#7fd65a'),
    side(0, foot - size + slant, -slant, [-24, -74, 82, 116], '#62bd48'),
  );
}

/** The Great Wall can't be seen from the Moon: it is long, but no wider than a road. */
function wallFromTheMoon(): string[] {
  // One line is stroked three times. The ink is 5 wider than the wall and so leaves a rim of 2.5
  // on either side, and the dashes lay darker stones over the pale wall.
  const wall = 'M104 70Q120 50 136 62T162 60T184 44';
  return [
    prop('globe-showing-asia-australia', 170, 96, 176),
    path(wall, { stroke: colours.ink, strokeWidth: 14, strokeLinecap: 'butt' }),
    path(wall, { stroke: '#f0c890', strokeWidth: 9, strokeLinecap: 'butt' }),
    path(wall, { stroke: '#b9793f', strokeWidth: 9, strokeDasharray: '3 6', strokeLinecap: 'butt' }),
    path('M-4 222Q90 190 190 208T384 200V272H-4Z', downward('#dfe1ea', '#9a9db4')),
    ...[
      [40, 236, 24],
      [150, 246, 32],
      [226, 228, 15],
    ].map(
      ([x, y, r]) =>
        ellipse(x!, y!, r!, r! * 0.36, '#a5a8bf') + ellipse(x!, y! + 2, r! * 0.8, r! * 0.24, '#8a8da8'),
    ),
    prop('telescope', 218, 196, 84),
    at(218, 118, spaceman(), { scale: 0.5 }),
  ];
}

/** Head and chest behind a glass bowl, on the canvas of a person. */
function spaceman(): string {
  // The clothes have to come after the spread, or Tim's own would win. `as const` keeps 'hoodie' a
  // literal type where it would otherwise widen to string.
  const suit = {
    ...cast.tim,
    outfit: 'hoodie',
    jacket: '#eef2fa',
    trim: '#a9b6d0',
    shirt: '#eef2fa',
  } as const;
  const bowl = { fill: '#bfe6ff', fillOpacity: 0.22, stroke: '#ffffff', strokeWidth: 9 };
  // From back to front: the pack, the person, the chest panel, and last the bowl, whose thin fill
  // lets the face show through. The bowl's ink ring is 6 wider than its white one and stays
  // visible as an outline on both sides.
  return layers(
    toy([40, 150, 220, 120], rect([62, 176, 176, 110], 26, '#c3cce0')),
    person(suit, {
      tilt: -4,
      turn: -0.3,
      gaze: [-0.9, -0.3],
      brows: [1.1, 1.1],
      smile: 8,
      open: 0.4,
      mouth: 15,
    }),
    toy([106, 212, 88, 92], rect([112, 218, 76, 80], 10, '#c3cce0')),
    many(
      (x, y, colour) => circle(x, y, 8, colour),
      [132, 240, '#ff5247'],
      [150, 240, '#ffc61f'],
      [168, 240, '#5fce2b'],
    ),
    path('M128 264H172M128 278H156', { stroke: '#7f8cae', strokeWidth: 5 }),
    circle(148, 112, 100, { stroke: colours.ink, strokeWidth: 15 }),
    circle(148, 112, 100, bowl),
    path('M72 92Q82 52 118 36', { stroke: '#fff', strokeWidth: 11, strokeOpacity: 0.9 }),
  );
}

/** A snowflake with eight arms; but frozen water builds in sixes. */
function eightArms(): string[] {
  // A pair of side twigs that fork outwards at height `y`. The factors 0.8 and 0.6 belong to a
  // 3-4-5 triangle, so `long` is the true length: a twig of 18 goes 14.4 sideways and 10.8
  // outwards.
  const twig = (y: number, long: number) =>
    d`M0 ${-y}l${long * 0.8} ${-long * 0.6}M0 ${-y}l${-long * 0.8} ${-long * 0.6}`;
  const arm = `M0 0V-112${twig(34, 18)}${twig(58, 26)}${twig(82, 20)}`;
  // Eight arms at 45 degrees close the circle, so the number and the angle can only change
  // together. The flake is drawn with a thick white stroke and again with a thin blue one, which
  // leaves the white as a border.
  const arms = (stroke: string, strokeWidth: number) =>
    Array.from({ length: 8 }, (_, i) =>
      at(146, 134, path(arm, { stroke, strokeWidth }), { turn: i * 45 }),
    ).join('');
  return [
    toy([16, 4, 260, 260], arms('#ffffff', 9), circle(146, 134, 17, '#ffffff')),
    arms('#7fc8f5', 3),
    circle(146, 134, 7, '#7fc8f5'),
    contactShadow(324, 250, 100),
    animalAt(324, 250, 0.66, 'penguin', { look: [-1, -0.5], brows: 1, mouth: 0.3 }),
  ];
}

/** The sun and the moon on a seesaw: one goes down, the other comes up. */
function daySeesaw(): string[] {
  const sun = layers(
    toy(
      [-62, -62, 124, 124],
      path(starPath(0, 0, 56, { inner: 43, points: 15 }), downward('#ffd24a', '#ff9f2e')),
      circle(0, 0, 38, downward('#ffe98a', '#ffc33a')),
    ),
    face(0, -3, 58, 'worried', { look: [0.8, -0.6] }),
  );
  const moon = layers(
    toy([-46, -46, 92, 92], circle(0, 0, 39, downward('#fffdf0', '#cfcdf0'))),
    circle(-20, -24, 6, '#d5d2ee') + circle(24, 20, 5, '#c3c0e6') + circle(12, -29, 4, '#d5d2ee'),
    face(0, -3, 56, 'laughing'),
  );
  // Sun and moon are drawn around their own origins and set on a level board, which is tilted as a
  // whole afterwards. Their turn of 12 takes back part of the board's -18, so they lean by only 6
  // degrees. The tilt puts the sun's centre near (74, 155) and the moon's near (281, 93), so
  // moving either along the board also changes its height.
  const board = layers(
    toy([-160, -14, 320, 28], rect([-150, -7, 300, 14], 6, downward('#f0b46a', '#b9702e'))),
    at(-106, -50, sun, { turn: 12 }),
    at(110, -45, moon, { turn: 12 }),
  );
  const twinkles = [
    [232, 44, 9],
    [344, 50, 12],
    [338, 132, 8],
  ] as const;
  const islet = 'M58 268C66 238 112 224 176 224S276 238 282 268Z';
  // The wedge is painted before the board, so that its tip at (190, 172) disappears behind the
  // board's middle at (190, 170).
  return [
    inWater(170, 246, 216, toy([50, 210, 240, 70], path(islet, downward('#ffe2a6', '#d9a864')))),
    contactShadow(190, 238, 130, 0.3),
    toy([130, 160, 120, 90], path('M190 172L236 238Q190 244 144 238Z', downward('#b8a2c8', '#6f5a8a'))),
    at(190, 170, board, { turn: -18 }),
    path(twinkles.map(([x, y, size]) => glintPath(x, y, size)).join(''), '#fffbe0'),
    inWater(332, 236, 60, animalAt(334, 270, 0.56, 'seal', { look: [-0.4, -1], brows: 0.8 })),
  ];
}

function moonBulb(): string[] {
  const [x, y] = [210, 104];
  const screwing: PoseChange = {
    tilt: 4,
    turn: 0.35,
    gaze: [0.9, -0.2],
    brows: [0.6, 0.6],
    smile: 9,
    right: { x: 276, y: 176, hand: 'flat', angle: -30, at: 'front' },
  };
  // The moon follows the fitting and overlaps its last ring: it is 128 across around y 114, so its
  // top is at about 50, while the ring reaches down to 52. The man comes after the ladder and
  // stands at y 156, on the top step. His straw hat is unset because he wears the cap instead.
  return [
    glow(x, y, 190, 170, '#fff3b0', 0.6),
    path(d`M${x} -8V20`, { stroke: colours.ink, strokeWidth: 5 }),
    toy(
      [x - 34, 8, 68, 50],
      rect([x - 19, 14, 38, 16], 4, '#5d6b86'),
      rect([x - 22, 28, 44, 7], 3, '#dfe6f5'),
      rect([x - 22, 37, 44, 7], 3, '#b9c4dd'),
      rect([x - 19, 46, 38, 6], 3, '#dfe6f5'),
    ),
    prop('full-moon', x, y + 10, 128),
    contactShadow(124, 250, 130),
    toy(
      [56, 150, 136, 106],
      path('M98 160L70 250M148 160L178 250', { stroke: '#c98d55', strokeWidth: 9 }),
      path('M90 186H156M82 212H164M74 238H172', { stroke: '#e0a870', strokeWidth: 8 }),
      rect([86, 154, 74, 12], 4, '#c98d55'),
    ),
    personAt(123, 156, 138, { ...cast.jon, strawHat: undefined }, screwing, {
      worn: prop('billed-cap', 152, 34, 128),
    }),
    contactShadow(318, 250, 70),
    animalAt(318, 250, 0.5, 'kitten', { look: [-1, -1] }),
    path(glintPath(44, 54, 10) + glintPath(340, 60, 12) + glintPath(306, 30, 6), '#fff'),
  ];
}

function snowmanBath(): string[] {
  const scarf = 'M92 128Q97 160 91 196';
  // Water is painted over the tub, and the snowman over the water, so that he seems to sit in it.
  // The scarf comes last because it hangs over the rim. Its path is stroked twice, once in plain
  // red and once in white dashes of 5 with gaps of 15, which makes the stripes.
  return [
    contactShadow(190, 250, 300),
    steam(126, 70, 56, 2),
    steam(280, 70, 56, 2),
    toy([44, 212, 290, 44], circle(96, 238, 14, '#d98212'), circle(284, 238, 14, '#d98212')),
    toy(
      [30, 108, 320, 136],
      path('M44 128H336C336 196 312 234 268 236H112C68 234 44 196 44 128Z', downward('#ffffff', '#cfdcf0')),
      rect([34, 116, 312, 20], 10, '#ffffff'),
    ),
    toy([50, 92, 284, 40], ellipse(190, 122, 136, 15, '#6fd0f4')),
    toy(
      [50, 64, 280, 60],
      path('M112 118L74 76M88 92L66 92M276 118L314 76M300 92L322 92', { stroke: '#7a4a2a', strokeWidth: 6 }),
    ),
    // What is left of the snowman in the bath.
    toy([140, 60, 130, 74], path('M152 126C146 92 170 74 204 74S262 92 256 126Q204 138 152 126Z', '#ffffff')),
    face(204, 102, 62, 'eager'),
    prop('top-hat', 206, 48, 88, { turn: -6 }),
    toy([110, 104, 60, 30], path('M104 126L140 116Q148 122 142 130Z', '#ff8a2a')),
    toy(
      [70, 116, 44, 100],
      path(scarf, { stroke: '#ff5a5f', strokeWidth: 25, strokeLinecap: 'butt' }),
      path('M81 198v9M88 198v10M95 199v9M102 198v9', { stroke: '#ff5a5f', strokeWidth: 3.4 }),
    ),
    path(scarf, { stroke: '#ffffff', strokeWidth: 25, strokeDasharray: '5 15', strokeLinecap: 'butt' }),
  ];
}

/** A rainbow comes out of the laundry basket, and has to dry before the next rain. */
function rainbowLaundry(): string[] {
  const [x, line, wide] = [218, 112, 11];
  // Each band starts low on the right, behind the basket's rim, climbs to the height of the line,
  // arches over and hangs down on the left. The first spans x 112 to 324, the last 178 to 258.
  // Lengths go in threes and the sway alternates, so that the ends look like cloth; they finish at
  // y 204, 211 or 218.
  const bands = colours7.map((stroke, i) => {
    const r = 106 - i * wide;
    const sway = i % 2 ? 5 : -5;
    return path(
      d`M${x + r} ${line + 110}V${line}A${r} ${r * 0.8} 0 0 0 ${x - r} ${line}q${sway} 44 0 ${92 + (i % 3) * 7}`,
      { stroke, strokeWidth: wide + 1, strokeLinecap: 'butt' },
    );
  });
  // Every drop falls from the band of its own colour: `x - 106 + i * wide` is the same place as `x
  // - r` above. The 106 and the cycle of three are shared with the bands, so change them in both
  // places.
  const drops = colours7.map((colour, i) =>
    path(d`M${x - 106 + i * wide} ${222 + (i % 3) * 10}q-5 9 0 13q5 -4 0 -13Z`, colour),
  );
  // The bands go into the basket as its contents. The line and the pegs follow, so that they run
  // across the front of the washing. The line is tied at x 62 and 220, the middles of the two
  // posts.
  return [
    contactShadow(62, 250, 60) + contactShadow(220, 250, 60) + contactShadow(292, 250, 150),
    toy([20, 60, 280, 200], rect([56, 92, 12, 160], 4, '#b9793f'), rect([214, 92, 12, 160], 4, '#b9793f')),
    wicker(292, 250, 108, toy([100, 10, 240, 230], ...bands)),
    path(d`M62 ${line - 4}Q141 ${line + 6} 220 ${line - 4}`, { stroke: '#fffdf5', strokeWidth: 4 }),
    path(d`M55 ${line - 4}h14M213 ${line - 4}h14`, { stroke: '#fffdf5', strokeWidth: 6 }),
    many(peg, [118, line], [146, line], [174, line]),
    ...drops,
  ];
}

function stormInATeacup(): string[] {
  const rain = Array.from({ length: 9 }, (_, i) => d`M${124 + i * 14} ${74 + (i % 3) * 8}l-6 18`);
  const sea = 'M106 156Q112 116 138 128Q150 146 180 148T222 128Q248 116 254 156Q244 176 180 176T106 156Z';
  // The boat comes before the sea, so that the waves cover its hull. The sea spans x 106 to 254, a
  // little less than the cup's 102 to 258. The cloud is laid over the rain and hides where the
  // drops begin.
  return [
    contactShadow(180, 246, 230, 0.4),
    cup(
      { x: 180, y: 152, width: 156, colour: '#f4f8ff', liquid: '#1f7fc0' },
      prop('sailboat', 182, 108, 84, { turn: 12 }),
      toy([96, 106, 170, 74], path(sea, downward('#4fb0e8', '#1a6fb0'))),
      path('M118 126q10 -8 20 4M222 130q12 -12 20 -2', { stroke: '#fff', strokeWidth: 4 }),
    ),
    path(rain.join(''), { stroke: '#5fb8f0', strokeWidth: 4 }),
    toy([100, 0, 180, 80], cloud(122, 20, 116, 6, { top: '#8a93b8', foot: '#4d5680' })),
    prop('high-voltage', 118, 92, 50),
    animalAt(321, 252, 0.54, 'mouse', { mood: 'scared', look: [-1, -0.8] }),
  ];
}

function saturnHoop(): string[] {
  const [x, y] = [190, 126];
  // A whole ellipse has to be drawn as two half arcs, since an SVG arc that ends where it starts
  // is not drawn at all. Its centre is (190, 134), slightly below the planet's.
  const line = d`M${x - 134} ${y + 8}a134 44 0 0 0 268 0a134 44 0 0 0 -268 0Z`;
  const ring = layers(
    path(line, { stroke: colours.ink, strokeWidth: 27 }),
    path(line, { stroke: '#8fe0f0', strokeWidth: 21 }),
    path(line, { stroke: '#ffffff', strokeWidth: 5, strokeOpacity: 0.8 }),
  );
  const limbs = (line: string) => path(line, { stroke: '#f0a85a', strokeWidth: 13 });
  // The ring is painted twice. The first time it is whole and lies behind the planet; the second
  // time only the part below its own middle, y 134, is let through, and that passes in front of
  // the body. The face sits higher up and remains free. The clip reaches down to 224, well past
  // the ring's lower edge at about 192.
  return [
    ring,
    toy(
      [40, 20, 300, 220],
      limbs('M134 92Q90 70 78 36M246 92Q290 70 302 36M164 192L150 220M216 192L236 220'),
      // Mittens, their thumbs towards the face.
      ellipse(76, 32, 11, 14, '#f0a85a', -18) + ellipse(90, 36, 5, 9, '#f0a85a', 48),
      ellipse(304, 32, 11, 14, '#f0a85a', 18) + ellipse(290, 36, 5, 9, '#f0a85a', -48),
    ),
    toy([110, 46, 160, 160], circle(x, y, 74, downward('#ffe0a0', '#f5b45f', '#d98a4a'))),
    clipped(
      circle(x, y, 72, '#000'),
      path('M110 84Q190 104 270 84M110 168Q190 190 270 168M112 188Q190 208 268 188', {
        stroke: '#e89a4f',
        strokeWidth: 9,
        strokeOpacity: 0.7,
      }),
    ),
    face(x, 96, 92, 'eager'),
    clipped(rect([0, y + 8, 380, 90], 0, '#000'), ring),
    prop('roller-skate', 140, 234, 52, { flip: true }),
    prop('roller-skate', 248, 234, 52),
  ];
}

/** The day sky opens with a zip, and behind it is the night. */
function skyZip(): string[] {
  const gap = 'M62 -6C104 60 172 96 190 152C208 96 276 60 318 -6Z';
  const seam = 'M190 152V274';
  // The same curves as the two sides of the gap, but without the closing line, or the zip would
  // run along the top of the sky as well. Whoever bends one has to bend the other.
  const edges = 'M62 -6C104 60 172 96 190 152M318 -6C276 60 208 96 190 152';
  const zip = (line: string, tape: number, teeth: number) =>
    layers(
      path(line, { stroke: colours.ink, strokeWidth: tape + 5, strokeLinecap: 'butt' }),
      path(line, { stroke: '#3f6fd0', strokeWidth: tape, strokeLinecap: 'butt' }),
      path(line, { stroke: '#ffd25a', strokeWidth: teeth, strokeDasharray: '6 5', strokeLinecap: 'butt' }),
    );
  // Night is cut to the gap first, then the tapes cover the cut edge. The closed seam is wider
  // than either open side, as both halves meet in it. The slider comes last, at (190, 152), and
  // hides the point where the three tapes join.
  return [
    clipped(
      path(gap, '#000'),
      layers(
        rect([0, -6, 380, 170], 0, downward('#1a1f66', '#3a3f9a')),
        path(
          glintPath(112, 16, 7) + glintPath(150, 66, 6) + glintPath(262, 22, 8) + glintPath(226, 74, 5),
          '#fff',
        ),
        prop('crescent-moon', 190, 46, 66),
      ),
    ),
    zip(edges, 13, 7),
    zip(seam, 20, 13),
    contactShadow(306, 246, 80),
    animalAt(306, 248, 0.6, 'owl', { look: [-1, -1], brows: 1 }),
    at(
      190,
      152,
      layers(
        toy(
          [-26, -34, 52, 100],
          path('M-19 -24H19L13 16H-13Z', downward('#fff0a0', '#e0a53a')),
          path('M0 10V22', { stroke: '#e0a53a', strokeWidth: 7 }),
          rect([-10, 20, 20, 40], 9, downward('#fff0a0', '#d98212')),
        ),
        circle(0, 50, 4, colours.ink),
      ),
    ),
  ];
}

function sheepClouds(): string[] {
  const rain = (x: number, y: number) =>
    path([0, 1, 2, 3, 4].map((i) => d`M${x - 34 + i * 18} ${y + (i % 2) * 10}l-5 17`).join(''), {
      stroke: '#3fa0e8',
      strokeWidth: 4.6,
    });
  // Place, size and whether the sheep is flipped. The tuple type is needed: without it every entry
  // would be a mix of number and boolean, and the sums below would not compile.
  const flock: [number, number, number, boolean][] = [
    [66, 70, 112, false],
    [192, 44, 60, true],
    [308, 74, 118, false],
  ];
  const sheltered: PoseChange = {
    gaze: [0.2, -1],
    brows: [1, 1],
    mouth: 16,
    smile: 6,
    open: 0.4,
    right: { x: 236, y: 196, hand: 'fist', angle: -90, at: 'front' },
  };
  // Everything hangs on the sheep's size. One of 112 at y 70 is scaled by 0.7, stands at about y
  // 119 and has its rain start at 126, just under its feet. The umbrella is painted after all the
  // rain, and Kate after the umbrella, so that her fist closes over the handle.
  return [
    ...flock.map(([x, y, size, flip]) =>
      layers(
        rain(x, y + size * 0.5),
        rain(x - 14, y + size * 0.5 + 36),
        animalAt(x, y + size * 0.44, size / 160, 'sheep', { flip, look: [0, 0.8] }),
      ),
    ),
    contactShadow(180, 252, 100),
    prop('umbrella', 203, 136, 112),
    personAt(180, 256, 116, 'kate', sheltered),
  ];
}

/** A polar bear draws the northern lights like curtains: every evening at six, and again in the morning. */
function auroraCurtains(): string[] {
  const green = '#4affb0';
  // Cuts a curtain into nine upright strips and gathers them towards `pinch`. A strip's right edge
  // uses the same formulas as the left edge of the next, so no gap opens between them.
  const folds = (from: number, to: number, pinch: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const [top, next] = [from + ((to - from) * i) / 9, from + ((to - from) * (i + 1)) / 9];
      // Keeps 34 hundredths of the distance to the pinch. The left curtain is 164 wide at the top,
      // from 14 to 178, and only about 56 at the waist, from 35 to 91, which the tie at 31 to 95
      // just encloses.
      const waist = (x: number) => pinch + (x - pinch) * 0.34;
      // Below the waist the cloth spreads again, but only to seven tenths of its width at the top.
      // The last gradient stop has no opacity, so the light fades out before the hem.
      return path(
        d`M${top} 34C${top} 100 ${waist(top)} 130 ${waist(top)} 158C${waist(top)} 190 ${top + (pinch - top) * 0.36} 210 ${top + (pinch - top) * 0.3} 240H${next + (pinch - next) * 0.3}C${next + (pinch - next) * 0.36} 210 ${waist(next)} 190 ${waist(next)} 158C${waist(next)} 130 ${next} 100 ${next} 34Z`,
        {
          fill:
            i % 2
              ? downward([0, '#b07aff'], [0.4, green], [0.75, '#c9ffe6'], [1, '#c9ffe6', 0])
              : downward([0, '#7a5fe0'], [0.4, lit(green, -0.1)], [0.75, '#7affc8'], [1, '#7affc8', 0]),
          fillOpacity: 0.88,
        },
      );
    }).join('');
  const tie = toy([20, 140, 90, 34], path('M31 152Q62 170 95 152', { stroke: '#ffc61f', strokeWidth: 11 }));
  // The right curtain is the left one mirrored in a scene 380 wide: 14, 178 and 46 become 366, 202
  // and 334. The ten rings keep to this too, five from x 24 and five from 212. Shift one side and
  // the other must follow. The rail and rings are painted over the tops of the folds.
  return [
    glow(60, 130, 130, 150, green, 0.45),
    glow(320, 130, 130, 150, green, 0.45),
    folds(14, 178, 46),
    folds(202, 366, 334),
    tie + mirrored(380, tie),
    toy(
      [0, 6, 380, 36],
      rect([16, 18, 348, 11], 5, across('#ffe9a0', '#d98212')),
      circle(15, 23, 10, '#ffc22a'),
      circle(365, 23, 10, '#ffc22a'),
    ),
    ...Array.from({ length: 10 }, (_, i) =>
      ellipse(24 + (i % 5) * 36 + (i > 4 ? 188 : 0), 26, 6, 9, { stroke: '#fff0a0', strokeWidth: 3.4 }),
    ),
    cord('M250 28V164', '#ffe27a', 4),
    toy([238, 156, 24, 36], path('M244 160H256L260 186H240Z', '#ffc61f')),
    contactShadow(190, 252, 120),
    animalAt(188, 250, 0.94, 'polarBear', { mood: 'glad', tilt: 0, look: [0.8, 0] }),
    at(186, 128, bobbleHat(colours.purple), { scale: 1.5 }),
  ];
}

function sunOnHoliday(): string[] {
  const canopy =
    'M190 92C204 30 268 0 310 10C350 20 376 54 378 100Q350 74 324 94Q296 68 264 90Q232 70 190 92Z';
  const towel = 'M34 226H286L312 256H14Z';
  // The towel's outline also serves as the clip for its stripes, which run past both edges and are
  // trimmed there. The canopy is painted after the pole and the sun, covering the pole's top and
  // shading the sun. The sunglasses have to follow the face.
  return [
    toy([8, 218, 310, 44], path(towel, '#ffffff')),
    clipped(
      path(towel, '#000'),
      path('M70 220L54 262M126 220L118 262M182 220L186 262M238 220L254 262M290 220L316 262', {
        stroke: '#2ea9f7',
        strokeWidth: 20,
      }),
    ),
    toy([290, 8, 50, 246], path('M306 24L330 246', { stroke: '#c98d55', strokeWidth: 8 })),
    toy(
      [60, 46, 200, 200],
      path(starPath(160, 146, 92, { inner: 70, points: 15 }), downward('#ffd24a', '#ff9f2e')),
      circle(160, 146, 62, downward('#ffe98a', '#ffc33a')),
    ),
    face(160, 142, 92),
    at(
      18,
      8,
      layers(
        toy([184, 4, 200, 100], path(canopy, downward('#ff6f80', '#e8404f'))),
        path('M306 13Q263 40 264 84M306 13Q333 46 324 88', {
          stroke: '#fff',
          strokeWidth: 7,
          strokeOpacity: 0.85,
        }),
      ),
      { scale: 0.93 },
    ),
    prop('sunglasses', 160, 144, 110),
    prop('tropical-drink', 44, 206, 84),
    prop('lotion-bottle', 272, 220, 54),
  ];
}

/** A thundercloud gets its lightning from a socket. */
function pluggedCloud(): string[] {
  // Two sockets share the plate. The left one, at x 291, shows its holes 7 to either side; the
  // right one, at 336, is in use. The cord ends at the middle of that socket and is painted before
  // the plug, which hides its end.
  return [
    toy([60, -10, 250, 170], cloud(66, 34, 236, 6, { top: '#a3abc8', foot: '#5a6490' })),
    many((x, y) => prop('high-voltage', x, y, 76), [120, 152], [190, 164], [256, 152]),
    contactShadow(314, 250, 80),
    toy([260, 160, 106, 96], rect([307, 210, 14, 42], 2, '#a9673a'), rect([268, 166, 92, 54], 9, '#fffdf5')),
    many((x) => circle(x, 193, 18, { fill: '#dfe6f5', stroke: '#a9b1c2', strokeWidth: 2 }), [291], [336]),
    many((x) => circle(x, 193, 3, colours.ink), [284], [298]),
    cord('M292 94C350 88 376 120 362 152S350 180 336 193', '#ffc61f', 4.6),
    toy([316, 173, 40, 40], circle(336, 193, 12, '#5d6b86')),
    face(182, 90, 86, 'cross'),
  ];
}

function catsAndDogs(): string[] {
  // One size steers both parachute and passenger, so a jumper can grow without coming apart. At
  // size 100 the parachute is scaled by about 1.19 and the animal by 0.48, with its feet 66 below
  // `y`.
  const jumper = (x: number, y: number, size: number, colour: string, who: AnimalName) =>
    layers(
      at(x, y - size * 0.04, parachute(colour, 34, 0), { scale: size / 84 }),
      animalAt(x, y + size * 0.66, size / 210, who, 'glad'),
    );
  // The remainders scatter the drops without chance, so the picture is the same every time. Drop
  // 7, for instance, starts at 427 % 384 = 43 across and 301 % 250 = 51 down.
  const rain = Array.from({ length: 34 }, (_, i) => d`M${(i * 61) % 384} ${(i * 43) % 250}l-5 17`).join('');
  return [
    path(rain, { stroke: '#5fa8e0', strokeWidth: 2.6, strokeOpacity: 0.7 }),
    jumper(66, 88, 72, colours.red, 'kitten'),
    jumper(190, 132, 100, colours.blue, 'dog'),
    jumper(314, 88, 72, colours.yellow, 'kitten'),
    jumper(314, 214, 70, colours.pink, 'dog'),
    jumper(66, 214, 70, colours.green, 'kitten'),
  ];
}

/** A mouse eats the moon, which is cheese. At table one does not ask what it hangs from. */
function cheeseMoon(): string[] {
  const cheese = '#ffc83a';
  const holes: [number, number, number][] = [
    [108, 96, 19],
    [160, 56, 14],
    [150, 176, 20],
    [88, 152, 11],
    [216, 176, 15],
    [190, 222, 15],
    [106, 202, 9],
  ];
  // The outline leaves out a wedge with its corner at (192, 136), and the mouse stands on the
  // wedge's level lower edge. In every hole a smaller, lighter ellipse is pushed right and down,
  // so that the dark rim is thick at the upper left. With a radius of 20 it is 6.4 wide on the
  // left and 1.6 on the right.
  return [
    glow(170, 136, 210, 190, '#ffe9a0', 0.45),
    toy(
      [40, 8, 270, 260],
      path(
        'M176 16C214 16 246 32 268 60L192 136H300C298 208 244 256 178 256C106 256 56 202 56 136S106 16 176 16Z',
        downward(lit(cheese, 0.07), lit(cheese, -0.05)),
      ),
      path('M192 136L268 60L280 76L220 136Z', lit(cheese, -0.12)),
    ),
    ...holes.map(
      ([x, y, r]) =>
        ellipse(x, y, r, r * 0.9, lit(cheese, -0.13)) +
        ellipse(x + r * 0.12, y + r * 0.18, r * 0.8, r * 0.66, lit(cheese, -0.08)),
    ),
    animalAt(278, 138, 0.56, 'mouse', 'glad'),
    prop('cheese-wedge', 236, 116, 40),
    path(
      glintPath(28, 40, 9) + glintPath(350, 30, 10) + glintPath(30, 230, 7) + glintPath(346, 210, 9),
      '#fff',
    ),
  ];
}

function beltedEarth(): string[] {
  const belt = 'M80 128Q190 160 300 128L301 152Q190 186 79 152Z';
  // The holes in the belt climb by 0.12 for each step to the right, to follow its curve: 162, then
  // about 160 and 158. The hat comes after the globe and covers its edge.
  const figure = layers(
    prop('globe-showing-americas', 190, 134, 226),
    toy([74, 118, 232, 60], path(belt, downward('#a5623a', '#7a4428'))),
    path('M84 134Q190 166 296 134M83 147Q190 180 297 147', {
      stroke: '#f0c890',
      strokeWidth: 2,
      strokeDasharray: '6 5',
    }),
    toy([162, 138, 58, 50], rect([168, 144, 46, 36], 6, { stroke: '#ffc22a', strokeWidth: 8 })),
    path('M190 162H222', { stroke: '#ffe08a', strokeWidth: 5 }),
    [236, 252, 268].map((x) => circle(x, 162 - (x - 236) * 0.12, 2.6, colours.ink)),
    face(190, 84, 108),
    prop('top-hat', 226, 4, 84, { turn: 14 }),
  );
  // Globe, belt and hat are shrunk as one, which makes room for the hat: at full size it would
  // stick out above the scene.
  return [
    glow(190, 146, 190, 160, '#7ad0ff', 0.45),
    at(28, 38, figure, { scale: 0.85 }),
    prop('full-moon', 42, 58, 42),
  ];
}

/** A bear has caught the moon. The line runs straight: the moon is no light fish. */
function moonAngler(): string[] {
  const [x, y] = [280, 156];
  // Rod, line and hook share the moon's `x`, so the line stays plumb wherever the moon goes. The
  // moon is 104 across and its top is at y 104. The hook starts above it, at 94, and reaches down
  // to 116; painted after the moon, it seems to hold it by the rim.
  return [
    glow(x, y, 130, 120, '#fff3b0', 0.7),
    path('M-6 220Q70 202 170 226Q190 240 170 272H-6Z', downward('#4f8f5a', '#2f6048')),
    cord(d`M152 206Q186 44 ${x} 30`, '#c98d55', 5),
    path(d`M${x} 30V${y - 62}`, { stroke: '#fff', strokeWidth: 2.4 }),
    prop('full-moon', x, y, 104),
    cord(d`M${x} ${y - 62}V${y - 40}q-2 12 -12 8t-4 -12`, '#dfe6f5', 3),
    animalAt(92, 248, 1.06, 'bear', { mood: 'glad', tilt: 0, look: [1, 0] }),
    many(
      (px, py) => path(d`M${px} ${py}q-6 11 0 15q6 -4 0 -15Z`, '#bfeaff'),
      [x - 26, 212],
      [x, 220],
      [x + 22, 212],
    ),
    inWater(x, 244, 50),
  ];
}
