// Tall stories about feasts, birthdays and days off.

import { hen } from '../../kit/animals/birds.ts';
import { kitten } from '../../kit/animals/furry.ts';
import { animal, animalAt, smallAnimal } from '../../kit/animals/herd.ts';
import { thingFace } from '../../kit/animals/on-things.ts';
import { type Mood, posed } from '../../kit/animals/pose.ts';
import { reindeer } from '../../kit/animals/wild-folk.ts';
import { colours, lit } from '../../kit/colour.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import type { PoseChange } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { splash } from '../../kit/scenery/sea.ts';
import { glow } from '../../kit/scenery/sky.ts';
import { space } from '../../kit/scenery/space.ts';
import {
  at,
  between,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  rect,
} from '../../kit/svg.ts';
import { valley, wood } from '../grounds/landscapes.ts';
import { town } from '../grounds/skies-and-towns.ts';
import { arms, type Feeling, face, legs, sweat } from './alive.ts';
import { sock } from './fabric.ts';
import { standing } from './figures.ts';
import { hats, onHead } from './hats.ts';
import { cord, many, peg, porthole } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { prop, told, toy } from './telling.ts';

/** Santa Claus pulls the sleigh, and the reindeer rides: this year they swap. */
function swappedSleigh(): string {
  // Starts from a cast member and replaces what differs. Setting glasses to undefined removes a
  // pair that the spread may have brought in, so it has to come after it.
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
  // More than a hat: the last two rectangles, near y 296, are a belt and its buckle. All of it is
  // in the person's own coordinates and passed as worn, so it follows Santa's size and his lean of
  // -7.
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
    turn: -0.3,
    eyes: [1, 1],
    slant: [0.6, 0.6],
    mouth: 15,
    smile: -2,
    open: 0.3,
    left: { x: 116, y: 250, hand: 'fist', at: 'front' },
    right: { x: 236, y: 262, hand: 'fist', at: 'front' },
  };
  // The rope comes before both things it joins. Santa covers its near end, and the dark edge of
  // the sleigh, which passes x 200 at about that height, covers the far end. The sleigh follows
  // the reindeer for the same reason: its side hides the animal's lower half, which makes it a
  // passenger.
  return layers(
    contactShadow(84, 250, 130) + contactShadow(270, 250, 200),
    cord('M120 158Q150 184 200 184', '#e0a860', 4),
    personAt(84, 250, 196, santa, effort, { stride: 'pull', turn: -7, worn: hat }),
    sweat(26, 60, 34),
    at(272, 194, reindeer(posed('glad', { look: [-1, 0], wave: 0, tilt: -4 }), '#ff4f4a'), { scale: 0.84 }),
    toy(
      [168, 120, 202, 130],
      path('M196 170C196 206 214 216 236 216H340C356 216 362 190 352 150C350 136 366 134 366 146', {
        stroke: '#a92a3a',
        strokeWidth: 8,
      }),
      path(
        'M200 166C206 200 220 210 240 210H332C350 210 354 184 346 154C320 172 240 176 200 166Z',
        downward('#ff6a5a', '#d93440'),
      ),
      path('M226 216V234M318 216V234M358 238H196Q176 238 178 220', {
        stroke: colours.yellow,
        strokeWidth: 7,
      }),
    ),
  );
}

/** For Christmas dinner the turkey has ordered pizza. */
function turkeyDinner(): string {
  // Eight cuts, 45 degrees apart, run from the centre to the edge of the cheese. They use its
  // radii, 76 and 24, so the circle is flattened as the pizza is: the second cut ends at about 54,
  // 17 and the third at 0, 24. Change the cheese and these must change too.
  const slices = Array.from(
    { length: 8 },
    (_, i) => d`M0 0L${76 * Math.cos((i * Math.PI) / 4)} ${24 * Math.sin((i * Math.PI) / 4)}`,
  ).join('');
  // Offsets from the middle of the pizza, placed together with the cuts at 190, 223. The const
  // assertion makes each pair a tuple, so x and y are known to be numbers when they are unpacked.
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
  const bib = 'M146 142Q184 160 222 142L232 206H136Z';
  // The feather grows upwards from its root at the origin, which lets the fan be made by turning
  // alone. Colour stops only 0.01 apart, such as 0.14 and 0.15, give sharp bands instead of a soft
  // blend.
  const feather = path(
    'M0 0C-28 -50 -26 -120 0 -130C26 -120 28 -50 0 0Z',
    downward('#f2e2cc', [0.14, '#f2e2cc'], [0.15, '#5a3f3c'], [0.3, '#5a3f3c'], [0.31, '#b07a55'], '#7a4f40'),
  );
  const bird = hen(posed('glad', { wave: 0.3, tilt: 0, look: [0, 1] }), '#9a6248', '#7a4838');
  // The fan is listed from the outside in, so each pair overlaps the one further out and the
  // upright feather lies on top. The tablecloth comes after the bird and hides everything below y
  // 190; pizza, candles and cutlery then stand on the cloth.
  return layers(
    toy(
      [40, 10, 300, 180],
      [-78, 78, -58, 58, -39, 39, -20, 20, 0].map((turn) => at(188, 152, feather, { turn })),
    ),
    at(190, 214, bird, { scale: 1.1 }),
    toy([130, 136, 110, 76], path(bib, downward('#ffffff', '#e9edf8'))),
    prop('red-heart', 184, 172, 24),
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
    prop('fork-and-knife', 324, 234, 54),
  );
}

/**
 * The tuple type matters, as the list is spread into many, whose callback unpacks x, y and colour
 * by position. Places are in the picture's coordinates, on the body of a person standing at x 190.
 */
const baubles: [x: number, y: number, colour: string][] = [
  [168, 152, colours.red],
  [212, 152, colours.blue],
  [182, 180, colours.pink],
  [214, 176, colours.green],
];

/** Firs have decorated a human. They have brought a fine one home this year. */
function decoratedHuman(): string {
  // Shadow and face are measured from the size, so a fir can be resized with one number. At size
  // 164 and y 158 the shadow lies at about 233 and the face at about 171. The look is sideways
  // only: 1 for the left fir and -1 for the right, which turns both towards the human between
  // them.
  const fir = (x: number, y: number, size: number, feeling: Feeling, look: number) =>
    layers(
      contactShadow(x, y + size * 0.46, size * 0.7),
      prop('evergreen-tree', x, y, size),
      face(x, y + size * 0.08, size * 0.3, feeling, { look: [look, 0] }),
    );
  const tinsel = 'M162 142Q190 158 218 142M160 166Q190 184 220 166';
  // Garlands, baubles and star are separate layers over the human, not things worn, so they keep
  // their places if the human is moved. The firs come first, which puts the human in front of
  // their branches.
  return layers(
    fir(74, 158, 164, 'laughing', 1) + fir(306, 158, 164, 'happy', -1),
    contactShadow(190, 250, 90),
    personAt(190, 250, 189, 'nina', { brows: [0.9, -0.1], gaze: [0, -1], mouth: 13, smile: 2 }),
    path(tinsel, { stroke: colours.yellow, strokeWidth: 6, strokeDasharray: '1 7' }),
    many(
      (x, y, colour) => circle(x, y, 6.4, { fill: colour, stroke: colours.ink, strokeWidth: 2 }),
      ...baubles,
    ),
    prop('star', 190, 39, 54),
    prop('wrapped-gift', 138, 228, 46) + prop('wrapped-gift', 244, 228, 44),
  );
}

/** Ghosts on the washing line: on Sundays they hang out. */
function ghostLaundry(): string {
  const sheet =
    'M-60 -52C-54 -62 -42 -60 -40 -50C-38 -42 -34 -38 -29 -42C-18 -58 18 -58 29 -42C34 -38 38 -42 40 -50C42 -60 54 -62 60 -52C62 -30 54 -8 50 8C50 28 54 44 60 56C50 66 42 66 34 56C26 68 14 68 5 57C-4 68 -16 68 -25 56C-34 66 -46 66 -56 54C-51 40 -49 26 -50 8C-54 -8 -62 -30 -60 -52Z';
  // The sheet is drawn around its own centre, and cloth and face turn and shrink together. The
  // slight turn, 8 on the left and -8 on the right, makes the outer two hang along the slope of
  // the sagging line.
  const ghost = (x: number, y: number, turn: number, mood: Mood, look: Point) => {
    const cloth = toy([-80, -60, 160, 130], path(sheet, downward('#ffffff', [0.6, '#eef0fb'], '#c9cdea')));
    const features = thingFace({ lid: '#cfd3ee', iris: '#6a4fc8', mood, change: { look } });
    return at(x, y, cloth + at(0, -6, features, { scale: 0.9 }), { turn, scale: 0.92 });
  };
  // The pegs are fitted to the sheets' raised corners, near -50 and 50. Scaled by 0.92 the middle
  // ghost's corners lie at 190 - 46 = 144 and 190 + 46 = 236; with the turn of 8 the left one's
  // come to about 40 and 131. The line passes x 144 at about 57, and the peg there is at 60.
  // Moving a ghost means moving its two pegs.
  return layers(
    path('M-6 34Q190 82 386 34', { stroke: '#d9d4f0', strokeWidth: 4 }),
    ghost(78, 104, 8, 'laughing', [0, 0]),
    ghost(190, 113, 0, 'asleep', [0, 0]),
    ghost(302, 104, -8, 'cross', [-1, 0]),
    many(peg, [40, 47], [131, 59], [144, 60], [236, 60], [249, 59], [340, 47]),
    contactShadow(70, 252, 110),
    prop('basket', 66, 216, 86),
  );
}

/** A witch flies on a vacuum cleaner, for her broom is being repaired. */
function vacuumWitch(): string {
  const hose = 'M110 186C90 140 40 140 34 186C30 224 62 218 66 234';
  const witch = { ...cast.lola, jacket: '#5a3f9a', trim: '#2f2060', skin: '#f0c8a0' };
  // Hands are given in the person's own coordinates and halved with her. The right one, at 258,
  // 160, ends up near 94 + 129 = 223 and 40 + 80 = 120, free in the air. The left one lands near
  // 140, 200, where the body of the cleaner is drawn over it.
  const flying: PoseChange = {
    brows: [0.6, 0.6],
    mouth: 22,
    smile: 12,
    open: 0.5,
    gaze: [-0.6, 0],
    left: { x: 92, y: 320, hand: 'fist' },
    right: { x: 258, y: 160, hand: 'open', at: 'front' },
  };
  // The hat is added to the witch before both are scaled, so it stays on her head. The cleaner
  // follows and covers her lower half, which seats her on it. The hose comes after the body and
  // its foot after the hose, so each joint is hidden by the later piece. The kitten is last, on
  // top of the rear end.
  return layers(
    path('M296 196C340 190 318 228 340 226', { stroke: colours.ink, strokeWidth: 6 }),
    prop('electric-plug', 344, 224, 34, { turn: 80 }),
    at(94, 40, person(witch, flying) + onHead(hats.witch()), { scale: 0.5 }),
    toy(
      [96, 130, 226, 110],
      path(
        'M110 206C104 170 136 160 170 162H268C300 162 316 182 312 210C306 222 120 222 110 206Z',
        downward('#ff7a6a', '#d9343f'),
      ),
      rect([166, 172, 80, 20], 8, '#ffb0a0'),
      circle(150, 220, 17, '#4a4460'),
      circle(276, 220, 17, '#4a4460'),
    ),
    cord(hose, '#b4a8d9', 13, ['#8a7cb8', '3 6']),
    toy([30, 224, 74, 34], path('M36 254L50 234H84L98 254Z', '#4a4460')),
    at(270, 170, kitten(posed('calm', { look: [1, 0] }), 'night'), { scale: 0.42 }),
  );
}

/** On Halloween, pumpkins dress up as people. */
function pumpkinsInCostume(): string {
  // Hips scale with the pumpkin, but knees and feet are always at 226 and 240, so guests of
  // different sizes share one floor. For the first, at 76, 160 with size 116, the hips are at
  // about 55 and 97, y 195. Legs come before the pumpkin, which hides their tops; costume pieces
  // go on last, in the order given.
  const guest = (x: number, y: number, size: number, ...costume: string[]) =>
    layers(
      contactShadow(x, 248, size),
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
  // Bags and arms come before the guests. The pumpkins therefore cover the shoulder ends, while
  // the arms end at 142, 202 and 262, 202, just above the centres of the basket and the handbag.
  return layers(
    prop('basket', 142, 220, 50) + prop('handbag', 262, 218, 50),
    prop('candy', 130, 206, 26) + prop('lollipop', 154, 202, 32),
    arms('#3a3450', [112, 176, 136, 184, 142, 202], [240, 176, 262, 184, 262, 202]),
    guest(
      76,
      160,
      116,
      prop('top-hat', 74, 100, 76),
      path(
        'M52 180C62 168 72 176 76 180C80 176 90 168 100 180C90 190 80 186 76 182C72 186 62 190 52 180Z',
        '#4a2a2a',
      ),
    ),
    guest(202, 150, 132, prop('womans-hat', 198, 84, 108), prop('glasses', 202, 150, 82)),
    guest(322, 170, 104, prop('billed-cap', 320, 122, 80)),
  );
}

/** Young rabbits hatch from Easter eggs. */
function rabbitHatch(): string {
  // Only the jagged upper rim, left open at the right end. The shell adds the rounded bottom, from
  // 44 back to -44, and closes the path, so the rim has to keep these two ends.
  const edge = 'M-44 -40L-29 -52L-14 -38L0 -52L14 -38L29 -52L44 -40';
  const hatching = (x: number, scale: number, shell: string, mood: Mood) => {
    const dots = many(
      (dx, dy) => circle(dx, dy, 5, { fill: '#fff', fillOpacity: 0.8 }),
      [-26, -20],
      [0, -12],
      [24, -22],
    );
    // The shadow is placed in the picture's coordinates, outside the scaled group, so its width is
    // multiplied by the scale by hand. Inside the group the order puts the young one in the egg:
    // hare, then the shell in front of it, then the dots on the shell.
    return layers(
      contactShadow(x, 250, 90 * scale),
      at(
        x,
        250,
        layers(
          at(0, -2, smallAnimal('hare', mood, { tilt: 0 }), { scale: 0.66 }),
          toy(
            [-50, -56, 100, 62],
            path(`${edge}C44 -8 26 2 0 2S-44 -8 -44 -40Z`, downward(lit(shell, 0.06), shell)),
          ),
          dots,
        ),
        { scale },
      ),
    );
  };
  return layers(
    standing(280, 250, 1.12, animal('hare', 'glad', { look: [-1, 0.5], tilt: -4, neck: 0 })),
    hatching(67, 1.04, colours.pink, 'glad'),
    hatching(166, 0.9, colours.teal, 'calm'),
  );
}

/** The fire brigade puts out a birthday cake: Grandfather is a hundred and two. */
function cakeBrigade(): string {
  // Drawn around the point where the hand grips it, not in the picture's coordinates. The hose
  // trails far down to the left, to -130, 330, and the metal pipe points up to the right.
  const nozzle = layers(
    path('M-40 14C-90 30 -110 120 -130 330', { stroke: '#ffd25a', strokeWidth: 26 }),
    path('M-44 16L72 -34', { stroke: '#b4bfd6', strokeWidth: 36 }),
  );
  const jet = 'M156 70C184 22 250 14 294 78Q286 98 262 96C238 50 200 46 162 80Z';
  const spraying: PoseChange = {
    turn: 0.35,
    brows: [0.2, 0.2],
    slant: [0.3, 0.3],
    gaze: [0.7, 0],
    mouth: 16,
    open: 0.3,
    left: { x: 150, y: 316, hand: 'fist', at: 'front' },
    right: { x: 238, y: 250, hand: 'fist', angle: 0, at: 'front', holds: nozzle },
  };
  // The layers tell the story: cake, flames, jet over the flames, then foam and splash where the
  // jet lands. The firefighter comes next and the engine last, so that the engine hides whatever
  // of him reaches down behind it. The end of the jet is set by hand among the flames and does not
  // follow them.
  return layers(
    contactShadow(94, 250, 190) + contactShadow(290, 250, 170),
    prop('birthday-cake', 294, 172, 176),
    many((x, y) => prop('fire', x, y, 62), [254, 104], [284, 84], [314, 92], [342, 112]),
    toy([150, 10, 150, 100], path(jet, between([158, 70], [280, 96], '#3a9ff0', '#c4eeff'))),
    path('M174 60C202 32 240 34 268 74', { stroke: '#fff', strokeWidth: 3.4, strokeDasharray: '20 12' }),
    toy(
      [236, 64, 90, 50],
      many((x, y, r) => circle(x, y, r, '#eefaff'), [254, 98, 9], [268, 92, 12], [286, 88, 13], [300, 80, 9]),
    ),
    splash(278, 84, 52),
    personAt(118, 128, 106, { ...cast.nina, hairStyle: 'bob' }, spraying, {
      worn: onHead(hats.firefighter()),
    }),
    prop('fire-engine', 98, 176, 178, { flip: true }),
  );
}

/** A birthday cake as a space rocket. */
function cakeRocket(): string {
  const thrust = (x: number, y: number, size: number) => prop('fire', x, y, size, { turn: 180 });
  // The rocket is put together upright in its own coordinates and only then tilted by 6 and shrunk
  // as a whole. Flames and fins come first, so the cake covers the places where they are attached.
  const rocket = layers(
    thrust(122, 210, 54) + thrust(206, 210, 54) + thrust(164, 224, 74),
    toy(
      [60, 110, 210, 110],
      path('M98 130C62 146 54 184 60 214L108 196ZM230 130C266 146 274 184 268 214L220 196Z', colours.red),
    ),
    prop('birthday-cake', 164, 126, 172),
    porthole(164, 160, 23, animalAt(164, 190, 0.26, 'mouse')),
  );
  return layers(
    prop('crescent-moon', 326, 62, 84),
    prop('ringed-planet', 58, 84, 74),
    prop('star', 76, 206, 34) + prop('star', 318, 190, 26),
    at(44, -16, rocket, { turn: 6, scale: 0.96 }),
  );
}

/** Sea animals toast marshmallows at a campfire under water. */
function seaCampfire(): string {
  // The second point is the hot end: the marshmallow, 22 by 18, is centred on it. With 152, 116 it
  // covers x 141 to 163 and y 107 to 125. Swapping the two points would put it in the holder's
  // claws.
  const stick = (x1: number, y1: number, x2: number, y2: number) =>
    layers(
      cord(d`M${x1} ${y1}L${x2} ${y2}`, '#c98a4a', 4),
      toy([x2 - 16, y2 - 14, 32, 28], rect([x2 - 11, y2 - 9, 22, 18], 6, '#fff6ea')),
    );
  // The glow lies beneath everything else. The sticks come before the crab and the octopus, whose
  // bodies can then cover the lower ends. All four animals look inwards, to the fire at x 190.
  return layers(
    glow(190, 186, 150, 90, '#ffd25a', 0.55),
    toy(
      [130, 210, 120, 40],
      path('M144 240L236 222M144 222L236 240', { stroke: '#8a5a34', strokeWidth: 13 }),
    ),
    prop('fire', 190, 178, 112),
    stick(136, 176, 152, 116) + stick(262, 196, 228, 116),
    at(76, 250, smallAnimal('crab', 'glad', { tilt: 0, look: [1, -0.2] }), { scale: 0.66 }),
    at(308, 246, smallAnimal('octopus', 'glad', { tilt: 0, look: [-1, 0] }), { scale: 0.64 }),
    animalAt(74, 104, 0.42, 'blowfish', { look: [0.6, 1] }),
    animalAt(308, 100, 0.42, 'goldfish', { look: [-0.6, 1] }),
  );
}

/** Eight stockings by the fire, for a spider's eight little feet. */
function spiderStockings(): string {
  // Four colours for eight stockings: the index wraps round, so the fifth is red again like the
  // first. The number 4 in that remainder must match the length of this list.
  const hues = [colours.red, colours.green, colours.blue, colours.orange];
  // The joints between the bricks, as one path. Inside this function the name hides the list of
  // colours that the module also calls brick. From the second row down the lines break between 100
  // and 280, to leave the hearth free.
  const brick =
    'M40 96H340M40 124H100M280 124H340M40 152H100M280 152H340M40 180H100M280 180H340M40 208H100M280 208H340';
  // The hearth is painted over the wall, then wood and fire inside it. Stockings hang 37 apart
  // from x 58, so the eighth is at 58 + 259 = 317, still below the mantel that ends at 354.
  // Thread, spider and red cap have separate fixed places around x 190 and must be moved together.
  return layers(
    toy(
      [24, 70, 332, 190],
      path('M38 84H342V254H278V160Q190 106 102 160V254H38Z', downward('#d9785a', '#b9583f')),
      rect([26, 66, 328, 24], 6, '#fff0d4'),
    ),
    path(brick, { stroke: '#f0a88a', strokeOpacity: 0.6, strokeWidth: 3 }),
    path('M104 254V162Q190 110 276 162V254Z', '#3a2030'),
    toy(
      [140, 220, 100, 34],
      path('M152 246L228 234M152 234L228 246', { stroke: '#8a5a34', strokeWidth: 11 }),
    ),
    prop('fire', 190, 196, 88),
    Array.from({ length: 8 }, (_, i) => at(58 + i * 37, 112, sock(hues[i % 4]!, '#fff'), { scale: 0.4 })),
    path('M190 0V20', { stroke: '#fff', strokeWidth: 2.4 }),
    at(190, 88, smallAnimal('spider', 'glad', { wave: 0.3, tilt: 0 }), { scale: 0.7 }),
    toy(
      [156, 0, 74, 44],
      path('M166 26C170 4 196 0 222 12C208 14 212 22 210 28Z', colours.red),
      rect([162, 22, 54, 10], 5, '#fff'),
      circle(222, 14, 6, '#fff'),
    ),
  );
}

/** A man in a snow globe clears the snow: somebody has shaken it again. */
function globeDweller(): string {
  // One source feeds all the flakes, and every flake draws x, y and then radius from it. An extra
  // draw in between would shift the values of all that follow.
  const random = chance(5);
  // Only the shape used for clipping; the visible sky is a separate circle with the same centre
  // and radius. The two have to agree, or the scene would spill over the sky or leave a gap.
  const glass = circle(190, 116, 106, '#000');
  const shovel = layers(
    path('M0 -130V150M-24 -130H24', { stroke: '#b9773a', strokeWidth: 17 }),
    path('M-46 128H46V186Q42 236 0 254Q-42 236 -46 186Z', '#b4c3da'),
  );
  const digging: PoseChange = {
    brows: [-0.2, -0.2],
    slant: [-0.6, -0.6],
    gaze: [0, -0.8],
    mouth: 12,
    smile: -5,
    left: { x: 108, y: 290, hand: 'fist', at: 'front' },
    right: { x: 256, y: 236, hand: 'fist', angle: 0, at: 'front', holds: shovel },
  };
  // Flakes are scattered over a rectangle, and the clip removes those in its corners outside the
  // round glass. The rim comes later: at radius 104 and 6 wide it covers 101 to 107 and so hides
  // the cut edge at 106. The wooden base starts at y 200 and overlaps the bottom of the glass,
  // which reaches 222.
  return layers(
    contactShadow(190, 250, 190),
    circle(190, 116, 106, downward('#4a90e0', '#bfe6ff')),
    clipped(
      glass,
      layers(
        prop('evergreen-tree', 120, 126, 88),
        prop('house', 246, 116, 96),
        path(
          'M70 166C110 140 150 170 190 160C230 146 260 170 310 156V240H70Z',
          downward('#ffffff', '#cfe6fa'),
        ),
        personAt(176, 198, 110, 'tim', digging),
        Array.from({ length: 34 }, () =>
          circle(84 + random() * 212, 10 + random() * 170, random.between(2, 4), '#fff'),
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

/** Cupid shoots with a plunger, for he has run out of arrows. */
function plungerCupid(): string {
  const cupid = { ...cast.tim, jacket: '#fff3e0', trim: '#ffd9b8', shirt: '#ffffff', accent: colours.red };
  // Both hands are fitted to the bow, which is drawn separately. Scaled by 0.52 and moved by 4,
  // 42, the left hand comes to about 81, 169, close to the drawn corner of the string at 86, 168.
  // The right comes to about 155, 160, by the plunger on the bow. A change of scale or place
  // breaks the grip.
  const aiming: PoseChange = {
    turn: 0.4,
    gaze: [0.8, 0],
    eyes: [0, 1],
    mouth: 16,
    smile: 10,
    left: { x: 148, y: 244, hand: 'fist', at: 'front' },
    right: { x: 290, y: 226, hand: 'fist', angle: 0, at: 'front' },
  };
  const hit: PoseChange = {
    turn: -0.3,
    gaze: [-0.7, -0.8],
    mouth: 20,
    smile: 11,
    open: 0.4,
    blush: 0.9,
    brows: [1, 1],
  };
  // The wing comes before Cupid and so sits behind him; bow, string and plunger come after and lie
  // in front of his hands. The same prop appears twice, once ready to fly and once landed, which
  // is why the other figure looks up to the left, towards 290, 66. The cloud covers the bottom of
  // his drawing.
  return layers(
    prop('wing', 46, 140, 78, { flip: true }),
    at(4, 42, person(cupid, aiming), { scale: 0.52 }),
    at(82, 106, hats.halo(), { scale: 0.56 }),
    path('M152 96L86 168L152 236', { stroke: '#fff', strokeWidth: 3 }),
    toy([130, 80, 70, 172], path('M152 96Q192 166 152 236', { stroke: '#b9703a', strokeWidth: 9 })),
    prop('plunger', 152, 166, 96, { turn: 225 }),
    at(206, 84, person('lola', hit), { scale: 0.56 }),
    prop('plunger', 290, 66, 78, { turn: -45 }),
    prop('cloud', 78, 222, 134),
    prop('two-hearts', 220, 62, 48) + prop('red-heart', 346, 116, 30),
  );
}

/** A vampire sucks on a tomato: the doctor has advised him to. */
function gentleVampire(): string {
  const count = {
    ...cast.max,
    skin: '#ece4f4',
    hair: '#2f2844',
    eyes: '#c9343a',
    jacket: '#3a3450',
    trim: '#1f1a30',
    accent: colours.red,
  } as const;
  const sipping: PoseChange = {
    turn: 0.35,
    gaze: [0.8, 0.5],
    mouth: 15,
    smile: 8,
    open: 0.25,
    brows: [0.7, 0.7],
    left: { x: 108, y: 300, hand: 'fist' },
  };
  // The cape is first, behind the shoulders. On the tomato the order is hole, then straw: the
  // straw ends at 255, 165 in the middle of the dark spot at 256, 166 and seems to go in. Its
  // other end is set by hand at the vampire's mouth and has to follow if he is moved or scaled.
  return layers(
    toy(
      [0, 120, 260, 160],
      path(
        'M22 280C22 220 34 190 44 150C74 190 96 206 122 206S170 190 200 150C212 190 224 220 224 280Z',
        colours.red,
      ),
    ),
    at(-8, 8, person(count, sipping), { scale: 0.88 }),
    contactShadow(292, 250, 130),
    prop('tomato', 294, 186, 138),
    ellipse(256, 166, 9, 6, '#8d1420', -30),
    cord('M136 142C170 112 226 106 255 165', '#fff', 7, [colours.green, '8 8']),
    face(296, 190, 64, 'astonished', { look: [-1, 0] }),
    animalAt(318, 94, 0.44, 'bat', 'glad'),
  );
}

/**
 * Has to stand above the table: the list is read while the table is being built, and a const read
 * before its own line throws. The draw functions are hoisted and have no such limit.
 */
const brick = ['#c98a9a', '#a98ac8', '#8a9ad0'];

/**
 * Pairs each number with a draw function, a ground and that ground's settings. The functions are
 * handed over uncalled; each takes no arguments and returns one string. A ground may serve several
 * pictures with different settings, as the parlour does with 12, 13 and 15. Each number can be
 * used only once, since a repeated key would replace the earlier entry.
 */
export const holidays: Stories = {
  real: {},
  fake: {
    164: told(swappedSleigh, habitat, 'ice', 4),
    175: told(ghostLaundry, valley, 'autumn', 'night', 2),
    186: told(decoratedHuman, wood, 'winter', 'day', 4),
    197: told(rabbitHatch, habitat, 'meadow', 12),
    208: told(pumpkinsInCostume, wood, 'autumn', 'dusk', 5),
    219: told(vacuumWitch, town, brick, 'night', 3),
    230: told(globeDweller, room, 'parlour', 12),
    241: told(seaCampfire, habitat, 'water', 4),
    252: told(cakeBrigade, street, 9),
    263: told(spiderStockings, room, 'parlour', 13),
    274: told(cakeRocket, space, { seed: 9 }),
    285: told(turkeyDinner, room, 'parlour', 15),
    296: told(plungerCupid, street, 7),
    307: told(gentleVampire, town, brick, 'dusk', 4),
  },
};
