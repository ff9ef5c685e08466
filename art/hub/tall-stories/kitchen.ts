// Tall stories about the kitchen: living food, and unusual cooks.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { glow } from '../../kit/scenery/sky.ts';
import { softPath } from '../../kit/shapes.ts';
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
  type Point,
  path,
  rect,
} from '../../kit/svg.ts';
import { coast } from '../grounds/landscapes.ts';
import { arms, type Feeling, face, haste, legs, steam, sweat } from './alive.ts';
import { cup, dipped, pan, pot } from './crockery.ts';
import { bobbleHat, cord, many } from './props.ts';
import type { Stories } from './story.ts';
import { pitch } from './streets.ts';
import { prop, told, toy } from './telling.ts';

/** A raccoon washes the plates inside a dishwasher. */
function raccoonWasher(): string {
  // The plate's height is fixed at y 184 and only x varies. `plate(0)` is thus centred on (0,
  // 184), and whoever moves or scales it must reckon with that.
  const plate = (x: number) =>
    toy([x - 30, 152, 60, 60], circle(x, 184, 26, '#ffffff')) +
    circle(x, 184, 18, { stroke: '#8fc0f0', strokeWidth: 3.4 });
  // The plate being washed moves up by 38, to a centre of (121, 146). In the row, 184 * 0.78 + 66
  // puts the centres near y 210; the plates are about 41 wide and 38 apart, so they overlap
  // slightly as if stacked. The basket's wires come later and hold them in.
  return layers(
    contactShadow(190, 250, 300),
    toy([60, 6, 260, 248], rect([68, 12, 244, 236], 14, across('#ffffff', '#dfe7f4', '#b9c6de'))),
    rect([84, 46, 212, 186], 8, downward('#3f5c8a', '#7fa8d0')),
    circle(96, 30, 6, colours.green) +
      circle(116, 30, 6, colours.orange) +
      rect([214, 23, 76, 14], 6, '#5a5478'),
    animalAt(190, 226, 0.92, 'raccoon', { mood: 'glad', mouth: 0.4, tilt: 0, look: [-0.8, 0.4] }),
    at(121, -38, plate(0)) + prop('sponge', 253, 152, 44, { turn: -16 }),
    many((x) => at(x, 66, plate(0), { scale: 0.78 }), [114], [152], [190], [228], [266]),
    toy(
      [76, 188, 230, 46],
      path('M92 214H288M92 230H288M92 214V230M288 214V230', { stroke: '#e9eff8', strokeWidth: 6 }),
    ),
    prop('bubbles', 262, 80, 54) + prop('bubbles', 114, 84, 42),
    toy([60, 226, 260, 34], rect([64, 232, 252, 20], 6, '#dfe7f4')),
  );
}

/** Vegetables bathe in a pot of soup over the fire. */
function hotTub(): string {
  // Centre and width give the pot an opening from x 54 to 326, and the bathers must fit between
  // these.
  const soup = { x: 190, y: 112, width: 272, colour: '#e8604f', liquid: '#ffb84a' };
  // `width` is the full width, halved for the ellipse: 46 at x 94 gives a ring from 71 to 117.
  const ripple = (x: number, y: number, width: number) =>
    ellipse(x, y, width / 2, 5, { stroke: '#fff', strokeOpacity: 0.7, strokeWidth: 2.4 });
  // The level given to `dipped` and the y of the matching ripples must agree, or a bather would
  // float above the soup or show beneath it: 116 for the three at the back, 134 for the onion in
  // front. The onion follows the first ripples so that it covers them. Faces come after all the
  // vegetables, and the sunglasses share the tomato's centre.
  return layers(
    contactShadow(190, 252, 290),
    toy(
      [60, 204, 260, 52],
      path('M76 212H304M88 212L80 248M292 212L300 248', { stroke: '#5a5478', strokeWidth: 9 }),
    ),
    pot(
      soup,
      84,
      dipped(
        116,
        prop('carrot', 92, 92, 96, { turn: -46 }),
        prop('broccoli', 272, 88, 84),
        prop('tomato', 202, 90, 90),
      ),
      ripple(94, 116, 46) + ripple(276, 116, 62) + ripple(206, 116, 92),
      dipped(134, prop('onion', 146, 106, 74)),
      ripple(146, 134, 76),
      face(96, 84, 32, 'laughing'),
      prop('sunglasses', 202, 90, 56),
      face(146, 110, 38, 'happy'),
      face(271, 77, 33, 'asleep'),
    ),
    [124, 168, 212, 256].map((x) => prop('fire', x, 234, 38)),
    steam(190, 38, 30, 5),
  );
}

/** Coffee so strong that it lifts weights. */
function strongCoffee(): string {
  // The disc is centred on y 56, the middle of the bar. A height of 88 gives 12 to 100.
  const disc = (x: number, height: number) => rect([x - 8, 56 - height / 2, 16, height], 5, '#4f4a6a');
  // Each pass makes a disc and its mirror image at 380 - x: 52 and 328 with height 88, then 72 and
  // 308 with height 62. They are spread because `toy` takes its drawings as separate arguments.
  // The arms come before the cup, which hides the shoulders, and the hands end at y 66, just under
  // the bar.
  return layers(
    contactShadow(190, 250, 220),
    toy(
      [26, 6, 330, 100],
      rect([40, 51, 300, 10], 5, '#b9c2d6'),
      ...[52, 72].flatMap((x, i) => [disc(x, 88 - i * 26), disc(380 - x, 88 - i * 26)]),
    ),
    arms('#fff', [122, 180, 70, 156, 94, 66], [258, 180, 310, 156, 286, 66]),
    cup({ x: 190, y: 138, width: 156, colour: '#fff6ea', liquid: '#6a3a22' }),
    face(190, 182, 74, 'cross'),
    sweat(270, 98, 32),
  );
}

/** A tea bag dives from a diving board into a cup. */
function highDive(): string {
  // The outline is upright and centred near the origin, with its narrow top at y -34, so that it
  // can be turned as a whole.
  const bag = 'M-24 -22L-12 -34H12L24 -22V30H-24Z';
  // Bag, tea and face form one drawing, so the later turn tips them together.
  const diver = layers(
    toy([-28, -38, 56, 72], path(bag, downward('#fffaf0', '#e8d2a8')), path('M-24 6H24V30H-24Z', '#b9773a')),
    face(0, -10, 40, 'eager'),
  );
  // The turn of 142 degrees takes the bag's top from (0, -34) to about (257, 103), towards the
  // cup, and its bottom to about (217, 52), near the start of the string. String and arms are
  // written in scene coordinates and do not follow the diver, so a new position or turn means
  // changing them as well. The arms precede the diver, who hides the shoulders.
  return layers(
    contactShadow(272, 250, 190) + contactShadow(52, 252, 90),
    toy(
      [10, 74, 170, 180],
      path('M34 82V250M70 82V250', { stroke: '#b9c2d6', strokeWidth: 8 }),
      path('M34 120H70M34 152H70M34 184H70M34 216H70', { stroke: '#b9c2d6', strokeWidth: 6 }),
      rect([16, 76, 150, 12], 6, colours.blue),
    ),
    path('M216 60C196 28 160 60 134 34', { stroke: '#fff', strokeWidth: 3 }),
    toy([100, 14, 40, 34], rect([106, 20, 28, 22], 3, colours.green)),
    arms('#fffaf0', [232, 102, 240, 124, 262, 132], [262, 78, 280, 94, 280, 122]),
    at(236, 76, diver, { turn: 142 }),
    cup({ x: 270, y: 170, width: 132, colour: '#8fd0ff', liquid: '#c9803a' }),
  );
}

/** Toast gets its colour on the beach. */
function sunbathing(): string {
  // A slice is described by its x, two colours and a feeling; its shape and height are common to
  // all three.
  const slice = (x: number, crumb: string, crust: string, feeling: Feeling) => {
    // One outline serves for both crust and crumb, so the two cannot drift apart.
    const loaf =
      'M-40 50V-6C-58 -14 -54 -50 -26 -52H26C54 -50 58 -14 40 -6V50Q40 56 34 56H-34Q-40 56 -40 50Z';
    // The crumb is the same loaf at 0.86, lowered by 2. What is left of the crust is about 5.6 at
    // the straight sides and 9 at the top, where 52 * 0.86 - 2 is near 43. Everything is drawn
    // about the origin, so the towel moves along with its slice.
    return at(
      x,
      176,
      layers(
        toy(
          [-66, 38, 132, 40],
          path('M-46 44H46L59 72H-59Z', '#fff'),
          path('M-46 44H-30L-38 72H-59ZM-8 44H8L10 72H-10ZM30 44H46L59 72H38Z', colours.red),
        ),
        toy(
          [-58, -56, 116, 116],
          path(loaf, crust),
          at(0, 2, path(loaf, downward(lit(crumb, 0.03), crumb)), { scale: 0.86 }),
        ),
        face(0, -6, 62, feeling),
      ),
    );
  };
  // The slices stand 122 apart and a towel is 118 wide at its foot, which leaves a gap of 4. From
  // left to right they go from pale to burnt, and the steam shares x 314 with the last one.
  return layers(
    slice(70, '#fff3d6', '#e0a860', 'happy'),
    slice(192, '#f0b45a', '#b9702e', 'laughing'),
    slice(314, '#5a3a34', '#3a2424', 'astonished'),
    prop('sunglasses', 192, 166, 74),
    steam(314, 108, 30),
  );
}

/** An avocado whose stone is a billiard ball, on a billiard table. */
function cueAvocado(): string {
  // The cloth stays inside the wooden outline on its far side and both flanks, and the uncovered
  // strip becomes the table's edge.
  const cloth = 'M34 190H346L410 290H-30Z';
  // The shadow lies 24 below the centre, which suits the fixed size of 58; a bigger fruit would
  // need a greater distance.
  const fruit = (name: string, x: number, y: number) => contactShadow(x, y + 24, 56) + prop(name, x, y, 58);
  // The cue is two strokes of equal width. The short blue one lies over the start of the long one
  // and keeps its slope, 4.6 / 8 against 94 / 164, both about 0.57; otherwise the tip would look
  // bent. The ball follows the avocado so that it lies in the fruit as its stone.
  return layers(
    toy([-30, 176, 440, 100], path('M28 182H352L420 290H-40Z', lit(colours.wood, -0.04))),
    path(cloth, downward('#2fb06a', '#1f8a52')),
    contactShadow(176, 240, 150),
    prop('avocado', 172, 128, 232),
    prop('pool-8-ball', 153, 142, 116),
    fruit('tangerine', 52, 208) + fruit('tomato', 318, 190),
    cord('M236 168L400 262', '#f0d3a0', 9),
    cord('M236 168L244 172.6', '#8fd0ff', 9),
  );
}

/** A hot pepper as a lighter. It lights every birthday cake. */
function pepperLighter(): string {
  // `as const` keeps each pair as a number and a colour, so `x` can be used in sums below.
  const candles = [
    [244, colours.blue],
    [284, colours.pink],
    [324, colours.green],
  ] as const;
  // The icing's top edge is straight at y 176, and its lower edge hangs in drops to cover the seam
  // with the cake, which starts at 178.
  const icing =
    'M212 176H356V194Q344 214 332 196Q320 184 308 198Q296 216 284 198Q272 184 260 198Q248 214 236 196Q224 186 212 196Z';
  // `i < 2 &&` gives a flame to the first two candles and `false` for the third, which is still
  // waiting for the lighter. The candles reach down to y 184 and are painted before the cake,
  // whose icing hides their feet, so they look stuck in. The lighter's flame comes before the
  // pepper, so the pepper covers its base.
  return layers(
    contactShadow(112, 250, 190) + contactShadow(284, 252, 200),
    candles.map(([x, colour], i) =>
      layers(
        toy([x - 12, 116, 24, 70], rect([x - 8, 124, 16, 60], 4, colour)),
        path(d`M${x} 124V112`, { stroke: colours.ink, strokeWidth: 4 }),
        i < 2 && prop('fire', x, 94, 44),
      ),
    ),
    toy(
      [196, 170, 176, 84],
      ellipse(284, 240, 88, 10, '#ffffff'),
      rect([212, 178, 144, 60], 10, downward('#ffd9a0', '#e8a860')),
      path(icing, '#ffb0cc'),
    ),
    many((x) => circle(x, 224, 6, colours.red), [232], [258], [284], [310], [336]),
    prop('fire', 190, 72, 66, { turn: 16 }),
    prop('hot-pepper', 112, 158, 190, { flip: true, turn: -52 }),
    face(108, 180, 54, 'eager', { look: [1, -0.6] }),
  );
}

/** A kettle as a referee. It has the loudest whistle of the league. */
function kettleReferee(): string {
  // Legs and arms are painted before the body they belong to, so that teapot and cup hide the
  // joints. The card's lower edge at y 62 lies just above the raised hand at (246, 74), and both
  // must move together. The glances meet: the referee looks right, the cup looks up to the left.
  // The cup has no saucer because it stands on its own legs.
  return layers(
    contactShadow(150, 250, 170) + contactShadow(300, 250, 110),
    legs(colours.ink, colours.blue, 1, [126, 200, 120, 220, 118, 238], [172, 200, 180, 220, 182, 238]),
    steam(62, 100, 46, 2),
    arms(colours.red, [180, 124, 226, 112, 246, 74]),
    prop('teapot', 150, 140, 192),
    face(150, 146, 66, 'cross', { look: [1, 0] }),
    prop('musical-notes', 40, 36, 44),
    toy([232, 18, 40, 56], rect([238, 22, 28, 40], 4, colours.yellow)),
    legs(colours.ink, colours.orange, -1, [288, 202, 284, 222, 280, 240], [314, 202, 318, 222, 320, 240]),
    cup({ x: 300, y: 160, width: 88, colour: '#8fd0ff', liquid: '#8a5230', saucer: false }),
    face(300, 186, 42, 'frightened', { look: [-1, -1] }),
  );
}

/** A banana slips on a peel. */
function slip(): string {
  // The two long flaps come first, the front ones over them and the stalk last, where it covers
  // the point at which they all meet.
  const peel = layers(
    path('M0 -26C-30 -22 -40 2 -70 10C-50 22 -18 16 0 -2Z', '#ffd23b'),
    path('M0 -26C30 -22 40 2 70 10C50 22 18 16 0 -2Z', '#f5b21f'),
    path('M-9 -24C-16 0 -24 12 -34 26C-10 28 4 14 8 -22Z', '#ffe27a'),
    path('M6 -24C14 0 20 12 36 24C12 30 -4 14 -4 -22Z', '#ffd23b'),
    path('M-6 -22L-3 -38H5L7 -22Z', '#9a7a2a'),
  );
  // The banana is drawn upright about the origin, stalk up and tip near y 84, and is tilted only
  // when it is placed.
  const fruit = layers(
    path('M-18 -98L-2 -102L8 -76L-12 -72Z', '#9a7a2a'),
    path(
      'M-14 -80L6 -84C52 -56 64 24 16 80Q4 92 -10 82C2 40 0 -20 -20 -58Q-24 -74 -14 -80Z',
      across('#ffe45a', '#ffcf2e', '#f0a51c'),
    ),
    path('M-12 82Q-4 92 10 86L8 74L-8 72Z', '#7a5a2a'),
  );
  // Turned by 55 degrees and scaled by 1.1, the tip lands near (164, 183), close to the hips at
  // (190, 166) and (182, 178). Limbs and face are in scene coordinates and do not turn with the
  // fruit, so a new tilt means moving them too. The limbs are painted first so that the fruit
  // covers their upper ends.
  return layers(
    contactShadow(84, 250, 140),
    contactShadow(256, 250, 150),
    at(82, 224, toy([-74, -42, 148, 74], peel)),
    haste(164, 232, -58, 26),
    legs('#ffd23b', colours.red, -1, [190, 166, 146, 160, 116, 112], [182, 178, 144, 190, 92, 160]),
    arms('#ffd23b', [274, 104, 252, 62, 214, 56], [306, 128, 350, 136, 356, 92]),
    at(240, 130, toy([-40, -110, 110, 210], fruit), { turn: 55, scale: 1.1 }),
    face(262, 138, 54, 'frightened', { look: [-1, 0.4] }),
  );
}

/** Raisins are pumped up, and turn into grapes again. */
function grapePump(): string {
  // The turn comes from x, so the raisins differ without chance and look the same on every
  // drawing: x 40 gives 280 degrees, and x 66 gives 462, which is 102 after a full turn.
  const wrinkled = (x: number, y: number) =>
    at(
      x,
      y,
      toy(
        [-16, -14, 32, 28],
        path('M-13 0Q-14 -9 -5 -9Q0 -13 6 -9Q14 -8 13 1Q13 9 5 9Q-2 12 -7 8Q-13 8 -13 0Z', '#6a3a5a'),
      ) + path('M-6 -3Q0 1 5 -3M-5 4Q1 7 6 3', { stroke: '#3f1f38', strokeWidth: 2 }),
      { turn: x * 7 },
    );
  // The pump's metal parts share this style. Each spreads it and names its own values afterwards,
  // since the later property wins; put before the spread they would be lost.
  const iron = { stroke: '#5a6a9a', strokeWidth: 8 };
  // The hose comes first, so that its ends vanish under the pump's foot and the grape. The grape
  // reaches down to 146 + 66 = 212 and the hose ends at 208, so they join. In the same way the rod
  // runs down to y 130, 18 inside the cylinder that starts at 112, and seems to slide into it.
  return layers(
    contactShadow(190, 250, 330),
    many((x, y) => wrinkled(x, y), [40, 240], [66, 244], [92, 240], [52, 224], [78, 226], [65, 210]),
    path('M184 244C236 268 292 256 294 208', { stroke: '#3b3550', strokeWidth: 7 }),
    toy(
      [110, 40, 100, 214],
      path('M160 60V130', { ...iron, stroke: '#c9d2e6' }),
      path('M128 56H192', { ...iron, strokeWidth: 13 }),
      rect([146, 112, 28, 130], 8, across('#ff8a7a', colours.red, '#c9343a')),
      path('M136 246H184', { ...iron, strokeWidth: 10 }),
    ),
    toy(
      [216, 70, 156, 156],
      circle(294, 146, 66, between([250, 90], [340, 210], '#c9a0f5', '#8a4fd0', '#5a2a9a')),
    ),
    ellipse(268, 112, 15, 9, { fill: '#fff', fillOpacity: 0.75 }, -36),
    path('M294 80Q296 62 310 54', { stroke: '#6a8a3a', strokeWidth: 7 }),
    face(296, 148, 66, 'astonished'),
  );
}

/** A chicken leg and a slice of pizza dance in the microwave. */
function microwaveDisco(): string {
  // All beams leave the same point, (134, 54), and are 48 wide on the floor: x 74 lights 50 to 98.
  // They are translucent, so their colours mix where they cross.
  const beam = (x: number, colour: string) =>
    path(d`M134 54L${x - 24} 210H${x + 24}Z`, { fill: colour, fillOpacity: 0.42 });
  // The window's painted ground, its clip and its frame use this same rectangle and must stay
  // equal.
  const glass = rect([40, 48, 220, 160], 14, '#000');
  // The beam at 262 would reach x 286, past the window's edge at 260, so the clip is needed to
  // keep the light inside. Each dancer is built from legs and arms first and then the food that
  // hides the joints. The frame comes after the clipped scene and covers its cut edge by half its
  // stroke, 3.5.
  return layers(
    contactShadow(190, 250, 340),
    toy(
      [10, 20, 362, 226],
      rect([18, 26, 346, 204], 20, downward('#ffffff', '#c3d0e4')),
      path('M60 230V244M320 230V244', { stroke: '#5a5478', strokeWidth: 13 }),
    ),
    rect([40, 48, 220, 160], 14, downward('#4a2a9a', '#2a1660')),
    clipped(
      glass,
      layers(
        beam(74, '#ff6fd0') + beam(134, '#6fe0ff') + beam(204, '#ffe27a') + beam(262, '#8aff9a'),
        ellipse(150, 210, 130, 20, '#7a4ae0'),
        path('M146 48V60', { stroke: '#fff', strokeWidth: 3 }),
        prop('mirror-ball', 146, 78, 44),
        legs('#e0a860', colours.red, 1, [90, 150, 80, 178, 74, 194], [106, 150, 120, 176, 116, 194]),
        arms('#e0a860', [84, 130, 60, 116, 62, 92], [112, 128, 134, 138, 130, 162]),
        prop('poultry-leg', 98, 130, 82, { turn: 28 }),
        legs('#ffd25a', colours.blue, 1, [210, 160, 196, 180, 188, 196], [218, 160, 232, 180, 228, 196]),
        arms('#ffd25a', [190, 136, 166, 122, 168, 98], [230, 130, 246, 118, 240, 92]),
        prop('pizza', 208, 136, 86),
      ),
    ),
    face(100, 136, 32, 'laughing') + face(210, 132, 32, 'laughing'),
    rect([40, 48, 220, 160], 14, { stroke: '#5a5478', strokeWidth: 7 }),
    rect([280, 52, 64, 30], 6, '#2a3a5a') +
      path('M287 68h50', {
        stroke: '#7affc0',
        strokeWidth: 6,
        strokeDasharray: '8 6',
        strokeLinecap: 'butt',
      }),
    circle(312, 122, 22, '#9fb0cc') +
      circle(312, 182, 22, colours.red) +
      path('M312 122V106', { stroke: '#fff', strokeWidth: 5 }),
  );
}

/** A piece of butter skates in a frying pan. */
function butterOnIce(): string {
  // The type is needed because TypeScript would otherwise infer plain number arrays instead of
  // pairs.
  const trace: Point[] = [
    [86, 208],
    [120, 190],
    [170, 206],
    [214, 226],
    [262, 212],
    [232, 194],
    [196, 202],
  ];
  // The blade is drawn about a foot at the origin: the runner lies 10 below it and curls up at the
  // toe, on the right at (24, 4).
  const blade = path('M-7 10H17q7 0 7 -6', { stroke: '#d5deef', strokeWidth: 4 });
  // The trace is handed to `pan` as its contents, left open so that its ends do not join. Each
  // blade is placed at the last point of its leg, (178, 190) and (268, 144), so a moved foot needs
  // its blade moved too. The raised foot takes the mirrored blade, and the turn of -104 degrees
  // brings its runner to the outer side with the toe pointing down.
  return layers(
    pan(170, 198, 270, path(softPath(trace, { open: true }), { stroke: '#ffe27a', strokeWidth: 9 })),
    legs('#ffe27a', '#fff', 1, [186, 148, 184, 170, 178, 190]) + at(178, 190, blade),
    legs('#ffe27a', '#fff', -1, [206, 146, 236, 152, 268, 144]),
    at(268, 144, mirrored(0, blade), { turn: -104 }),
    arms('#ffe27a', [150, 110, 116, 100, 88, 74], [222, 104, 252, 84, 286, 78]),
    at(
      186,
      106,
      toy(
        [-44, -44, 92, 90],
        path('M-38 -26L-26 -40H44L34 -26Z', '#fff3b0'),
        path('M34 -26L44 -40V26L34 40Z', '#e8a82e'),
        rect([-38, -26, 72, 66], 4, downward('#ffe98a', '#ffd04a')),
      ),
      { turn: -8 },
    ),
    face(184, 110, 56, 'laughing'),
    prop('sparkles', 320, 44, 56),
  );
}

/** A penguin lives in the fridge, and turns on the light. */
function fridgeLight(): string {
  // The two shelves, at y 92 and 150, are the lines from which the heights of the food are
  // reckoned.
  const grid = 'M134 92H262M134 150H262';
  // Food stands on a shelf when its centre plus half its size comes to about the shelf's height:
  // the cheese gives 70 + 22 = 92. The bulb hangs by the same sum the other way, 174 - 24 = 150,
  // and is turned over so that its cap meets the shelf. The glow is painted before the bulb, which
  // would otherwise be veiled. The cord's knob at y 198 stays within the penguin's reach.
  return layers(
    contactShadow(200, 252, 250),
    toy(
      [112, 8, 250, 244],
      rect([118, 12, 160, 238], 14, '#e8f0fa'),
      path('M278 14L350 34V240L278 250Z', across('#cfdcee', '#f2f7ff')),
    ),
    rect([132, 26, 132, 212], 8, downward('#fff6c4', '#ffe9a0')),
    path(grid, { stroke: '#9fb4d0', strokeWidth: 5 }),
    path('M290 48L338 59V112L290 106ZM290 140L338 142V196L290 201Z', '#c3d3ea'),
    toy(
      [280, 70, 66, 140],
      path('M288 82L340 88V114L288 108ZM288 174L340 172V198L288 203Z', downward('#ffffff', '#dfe9f7')),
    ),
    prop('cheese-wedge', 160, 70, 44),
    prop('glass-of-milk', 206, 66, 48),
    prop('tomato', 244, 72, 36),
    prop('watermelon', 166, 126, 46),
    prop('cupcake', 230, 124, 46),
    glow(236, 182, 44, 40, '#fff', 0.9),
    prop('light-bulb', 236, 174, 48, { turn: 180 }),
    path('M222 152V196', { stroke: colours.ink, strokeWidth: 2.6 }),
    circle(222, 198, 4.4, { fill: colours.red, stroke: colours.ink, strokeWidth: 2 }),
    animalAt(182, 240, 0.54, 'penguin', { mood: 'glad', look: [0.8, -0.4] }),
  );
}

/** Ice cubes in a drink wear hats and scarves against the cold. */
function frozenCubes(): string {
  // The outline is left open at the top, so that stroking it draws no line across the mouth.
  const glass = 'M104 42L126 238Q130 252 190 252T254 238L276 42';
  // The upper edge is the front half of the surface's ellipse: 269 - 111 = 158, twice its radius
  // of 79. Both have to change together, or a seam would show.
  const drink = 'M111 106A79 11 0 0 0 269 106L254 236Q250 249 190 249T126 236Z';
  // Ice, face and scarf are turned as one. The hanging end of the scarf is a little darker than
  // the part around the cube, so that it stands out.
  const cube = (x: number, y: number, turn: number, scarf: string) =>
    at(
      x,
      y,
      layers(
        toy(
          [-36, -36, 74, 74],
          rect([-33, -33, 66, 66], 12, between([-30, -30], [30, 30], '#ffffff', '#bfe9ff', '#7fc8f5')),
        ),
        face(0, -8, 48, 'worried'),
        toy(
          [-40, 12, 80, 40],
          path('M-36 20Q0 32 36 20', { stroke: scarf, strokeWidth: 13 }),
          path('M22 24V44', { stroke: lit(scarf, -0.06), strokeWidth: 12 }),
        ),
      ),
      { turn },
    );
  // The cap is placed apart from its cube, so the caller has to pass the same turn to both.
  const cap = (x: number, y: number, colour: string, turn: number) => at(x, y, bobbleHat(colour), { turn });
  // Each cap sits 36 above its cube and shifts towards the tilt: 8 to the right for 12 degrees, 4
  // to the left for -10. The drink is painted twice, solid behind the cubes and at 0.13 over them,
  // which makes them look sunk in it. A dark stroke of 9 under a pale one of 5 leaves a dark line
  // of 2 on either side of the glass. The front of the rim follows, over straw and outline.
  return layers(
    contactShadow(190, 250, 210),
    path(glass, { fill: '#e6f8ff', fillOpacity: 0.55 }),
    ellipse(190, 42, 86, 11, { fill: '#f4fcff', fillOpacity: 0.8, stroke: colours.ink, strokeWidth: 2 }),
    path(drink, downward('#ffb05a', '#ff7a3a')),
    ellipse(190, 106, 79, 11, '#ffd08a'),
    cord('M206 220L252 18L284 10', '#fff', 9, [colours.red, '9 9']),
    cube(158, 98, -10, colours.red) + cap(154, 62, colours.red, -10),
    cube(228, 112, 12, colours.green) + cap(236, 76, colours.green, 12),
    cube(186, 190, 4, colours.purple) + cap(188, 154, colours.purple, 4),
    path(drink, { fill: '#ff9a4a', fillOpacity: 0.13 }),
    path(glass, { stroke: colours.ink, strokeWidth: 9 }),
    path(glass, { stroke: '#f4fcff', strokeWidth: 5 }),
    path('M104 42A86 11 0 0 0 276 42', { stroke: '#fff', strokeWidth: 4 }),
    path('M124 70L140 214M256 130L248 196', { stroke: '#fff', strokeWidth: 7, strokeOpacity: 0.65 }),
  );
}

/**
 * The keys climb by 11 from 156 to 299. The arguments after the ground belong to it, so `coast`
 * gets a place, a time and a number, while `pitch` gets the number alone.
 */
export const kitchen: Stories = {
  real: {},
  fake: {
    156: told(raccoonWasher, room, 'kitchen', 1),
    167: told(cueAvocado, room, 'parlour', 16),
    178: told(hotTub, room, 'kitchen', 2),
    189: told(strongCoffee, habitat, 'table', 1),
    200: told(sunbathing, coast, 'palms', 'day', 1),
    211: told(pepperLighter, habitat, 'table', 2),
    222: told(kettleReferee, pitch, 4),
    233: told(highDive, habitat, 'table', 3),
    244: told(slip, room, 'parlour', 2),
    255: told(fridgeLight, room, 'kitchen', 9),
    266: told(microwaveDisco, room, 'kitchen', 7),
    277: told(grapePump, room, 'kitchen', 11),
    288: told(butterOnIce, room, 'kitchen', 3),
    299: told(frozenCubes, habitat, 'table', 8),
  },
};
