// Tall stories about houses, rooms and what is in them.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { eyes } from '../../kit/creatures.ts';
import { arm } from '../../kit/people/arms.ts';
import { cast } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import { type PoseChange, posed } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { stars } from '../../kit/scenery/sky.ts';
import {
  across,
  at,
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
import { valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { face, haste, legs, snore, sweat } from './alive.ts';
import { sock } from './fabric.ts';
import { hats, onHead } from './hats.ts';
import { bed, cord, many, wheel } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { prop, told, toy } from './telling.ts';

/** A sheep that can't sleep counts people. */
function countingSheep(): string {
  // Later layers paint over earlier ones, so the fence has to come before the two children, who
  // jump in front of it. The sheep is handed to `bed` instead of being a layer here, which leaves
  // its place between the bed's parts to `bed`. Two white circles, radius 10 and then 6, shrink
  // from the cloud towards the sheep's head and tie the thought to its thinker.
  return layers(
    contactShadow(106, 252, 210),
    bed(
      106,
      176,
      180,
      colours.purple,
      animalAt(112, 216, 0.84, 'sheep', { lids: 0.7, look: [0.9, -0.9], smile: -0.3 }),
    ),
    toy(
      [176, 2, 204, 160],
      path(
        'M206 44C214 10 256 8 272 20C300 -2 348 12 350 46C378 58 376 104 350 112C346 148 298 154 280 140C254 154 212 148 208 122C172 116 172 56 206 44Z',
        '#fff',
      ),
    ),
    toy([164, 134, 50, 50], circle(198, 150, 10, '#fff'), circle(180, 166, 6, '#fff')),
    path('M222 126H340M222 110H340M234 134V98M264 134V98M294 134V98M326 134V98', {
      stroke: '#c98a4a',
      strokeWidth: 6,
    }),
    personAt(252, 101, 72, 'tim', 'cheer', { stride: 'run', turn: -8 }),
    personAt(316, 118, 72, 'nina', 'cheer', { stride: 'run', turn: 8 }),
  );
}

/** An alarm clock has overslept. */
function sleepingClock(): string {
  // The clock lies in the bed as its sleeper, while nightcap and face come afterwards because the
  // clock would cover them. The bobble at (284, 78) sits on the cap's drooping tip near (282, 72),
  // so the two move together.
  return layers(
    prop('sun', 324, 56, 40),
    bed(190, 178, 280, colours.teal, prop('alarm-clock', 190, 120, 146)),
    toy(
      [110, 0, 170, 90],
      path(
        'M136 78C140 40 170 22 204 22C238 10 272 34 282 72C262 52 248 52 238 58C246 66 246 74 244 80Q190 58 136 78Z',
        downward('#8fd0ff', '#4a90e8'),
      ),
    ),
    toy([264, 60, 40, 40], circle(284, 78, 12, '#fff')),
    face(190, 128, 72, 'asleep'),
    snore(66, 60, 70),
  );
}

/** A house in the bath: every spring, behind the ears too. */
function houseBath(): string {
  // Each row is x, y and radius, in the order of the callback's parameters. The puffs run from 70
  // - 24 = 46 to 318 + 18 = 336, which keeps them between the tub's edges at 38 and 342.
  const foam = many(
    (x, y, r) => circle(x, y, r, '#f4fbff'),
    [70, 150, 24],
    [102, 140, 30],
    [140, 160, 24],
    [176, 162, 24],
    [216, 160, 24],
    [252, 142, 30],
    [292, 148, 26],
    [318, 156, 18],
  );
  // The tub is drawn in two parts with the bather between them: the far rim first, then house and
  // foam, then the front wall. A puff at y 160 with radius 24 reaches down to 184, and the wall
  // from y 150 hides that lower part. With the wall any earlier, the house would stand in front of
  // its bath.
  return layers(
    contactShadow(190, 250, 300),
    toy([30, 100, 320, 70], ellipse(190, 146, 152, 24, '#dfe8f5')),
    prop('house', 186, 94, 172),
    face(186, 76, 46, 'laughing'),
    toy([40, 104, 300, 76], foam),
    prop('sponge', 78, 124, 58) + prop('soap', 300, 126, 54),
    toy(
      [30, 150, 320, 104],
      path('M38 156H342C342 214 310 234 270 236H110C70 234 38 214 38 156Z', downward('#ffffff', '#cfdcee')),
      path('M96 232v16M284 232v16', { stroke: '#d9a83a', strokeWidth: 13 }),
      rect([30, 150, 320, 15], 7, '#ffffff'),
    ),
    prop('bubbles', 326, 50, 66),
  );
}

/** Bats hang in a wardrobe, for they like it tidy. */
function batWardrobe(): string {
  // The hook starts at y 46, inside the rail's stroke around y 44, so it seems to hang there. Its
  // bar ends at y 68, the height at which the bats are placed. At x 126 it spans 100 to 152, and
  // with columns 64 apart neighbouring hangers stay clear of each other.
  const hanger = (x: number) =>
    path(d`M${x} 46V54L${x - 26} 68H${x + 26}L${x} 54`, { stroke: '#ffd25a', strokeWidth: 4.4 });
  // Bats and footwear share the columns 126, 190 and 254, so a moved column must change in both
  // lists. Their rows differ in order, x first for the bats and name first for the props, because
  // each follows its own callback. A bat hung at y 68 and 110 long ends near 178, above the things
  // on the floor.
  return layers(
    contactShadow(190, 252, 330),
    toy(
      [20, 8, 340, 244],
      rect([84, 12, 212, 234], 8, '#7a4a2a'),
      path('M84 14L26 34V252L84 244ZM296 14L354 34V252L296 244Z', across('#d9935a', '#b9733f')),
    ),
    rect([94, 24, 192, 210], 4, downward('#6f463c', '#8f6250')),
    path('M94 44H286', { stroke: '#d5deef', strokeWidth: 7 }),
    many(
      (x, fur) => hanger(x) + at(x, 68, sleepingBat(fur)),
      [126, '#8f6a9a'],
      [190, '#b9805a'],
      [254, '#7f86a8'],
    ),
    many((name, x) => prop(name, x, 214, 48), ['mans-shoe', 126], ['top-hat', 190], ['flat-shoe', 254]),
  );
}

/** A bat wrapped in its wings, 110 long; it hangs by its feet from the origin. */
function sleepingBat(fur: string): string {
  // Both extra shades are derived from `fur`, so a caller recolours the whole bat with one
  // argument.
  const [wing, pale] = [lit(fur, -0.12), lit(fur, 0.12)];
  // The bat hangs head down and y grows downwards, so the ear's tip at y 118 lies below the head,
  // whose circle ends at 76 + 23 = 99. Only this ear is written out; the other is its mirror image
  // about x 0.
  const ear = 'M8 84C8 104 14 114 22 118C28 108 28 94 22 80Z';
  // The face is drawn about its own origin and then moved to y 80, so the half turn spins it on
  // the spot instead of swinging it away from the head. The wings follow the body in order to wrap
  // it, and each crosses the middle by 6 so that no gap shows between them.
  return layers(
    toy(
      [-34, -6, 68, 130],
      path('M-7 16V0M7 16V0', { stroke: wing, strokeWidth: 6 }),
      path(ear, fur) + mirrored(0, path(ear, fur)),
      circle(0, 76, 23, fur),
    ),
    path('M14 92Q18 106 21 108Q24 100 20 90ZM-14 92Q-18 106 -21 108Q-24 100 -20 90Z', '#f2b3bd'),
    at(0, 80, face(0, 0, 34, 'asleep'), { turn: 180 }),
    toy(
      [-34, 4, 68, 66],
      path('M-4 10C-24 10 -32 34 -26 62Q-10 52 6 64C10 40 8 20 -4 10Z', wing),
      path('M4 10C24 10 32 34 26 62Q12 52 -6 64C-8 40 -6 20 4 10Z', downward(wing, fur)),
    ),
    path('M8 20Q20 34 20 54M4 24Q8 40 6 56', { stroke: pale, strokeOpacity: 0.7, strokeWidth: 2.4 }),
  );
}

/** A laid table runs away with the dinner. */
function runawayTable(): string {
  // Each leg is three points from hip to foot. The hips at y 150 and whatever part of the dishes
  // reaches below y 104 are painted before the cloth, which hides them. The feet end at different
  // heights, from 212 to 236, which gives the gallop; level feet would look like standing.
  return layers(
    contactShadow(196, 250, 260),
    haste(76, 150, 56, 80),
    legs(
      '#c98a4a',
      colours.red,
      1,
      [118, 150, 106, 190, 72, 212],
      [154, 150, 176, 190, 160, 236],
      [262, 150, 252, 196, 226, 224],
      [298, 150, 322, 182, 328, 230],
    ),
    prop('poultry-leg', 134, 68, 84) + prop('shortcake', 216, 70, 78) + prop('cup-with-straw', 288, 67, 84),
    toy(
      [80, 92, 250, 80],
      path(
        'M90 104H322L334 160Q318 148 300 160Q282 172 264 160Q246 148 228 160Q210 172 192 160Q174 148 156 160Q138 172 120 160Q104 150 82 162Z',
        downward('#ffffff', '#dce8f8'),
      ),
    ),
    path('M88 122H324', { stroke: colours.red, strokeWidth: 7, strokeLinecap: 'butt' }),
    face(210, 134, 44, 'eager'),
  );
}

/** A dinosaur in the cuckoo clock: on the hour, every sixty million years. The cuckoo had to move out. */
function dinosaurClock(): string {
  // Each coil is one large arc that ends 1 unit left of its start, because SVG draws nothing for
  // an arc whose two ends coincide; `Z` closes the slit. Coils are 12 wide but 10 apart, so they
  // overlap into a spring. They start at x 138 and the last at 208, where the board begins.
  const coils = Array.from({ length: 8 }, (_, i) =>
    cord(d`M${138 + i * 10} 87a6 13 0 1 1 -1 0Z`, '#c4d0e6', 3.4),
  );
  // Twelve marks stand a twelfth of a turn, `Math.PI / 6`, apart.
  const hours = Array.from({ length: 12 }, (_, i) => {
    // Sine for x and minus cosine for y put mark 0 at the top and run clockwise, since y grows
    // downwards. Mark 3 gives (1, 0), the right-hand side.
    const [x, y] = [Math.sin((i * Math.PI) / 6), -Math.cos((i * Math.PI) / 6)];
    // Mark 3 lands at (106 + 31, 164) = (137, 164). Where `i % 3` is 0, at 0, 3, 6 and 9, the dot
    // is the larger one. Even that reaches only 34.6 from the centre, inside the dial's radius of
    // 41.
    return circle(106 + 31 * x, 164 + 31 * y, i % 3 ? 2 : 3.6, colours.ink);
  });
  // The dark opening comes before the spring that leaps out of it, and the board comes after the
  // coils to cover the last one's end. The dinosaur stands at y 97, on the board's top edge at 96.
  // Marks and hands must follow the dial, which would otherwise hide them. The long hand points
  // straight up and the short one about 122 degrees round, close to mark 4: a full hour.
  return layers(
    contactShadow(106, 252, 200) + contactShadow(286, 250, 130),
    toy(
      [6, 0, 200, 262],
      path('M42 96V252H170V96Z', across('#f0b890', '#d98a62')),
      path('M20 98L106 8L192 98L180 110H32Z', '#7a5ac0'),
    ),
    path('M34 98L106 20L178 98', { stroke: '#b8a0f0', strokeWidth: 6 }),
    toy([68, 56, 80, 60], path('M76 108V84Q106 48 136 84V108Z', '#3a2030')),
    cord('M112 100H136', '#c4d0e6', 3.4),
    coils,
    toy([206, 84, 160, 30], rect([212, 96, 150, 13], 5, '#a9703f'), rect([206, 84, 14, 24], 4, '#8a5a34')),
    animalAt(284, 97, 0.6, 'tyrannosaurus', 'glad'),
    toy([54, 112, 104, 104], circle(106, 164, 41, '#fff6e2')),
    hours,
    path('M106 164V140M106 164L122 174', { stroke: colours.ink, strokeWidth: 5 }),
    path('M90 252V226Q106 210 122 226V252Z', '#7a4a3a'),
    animalAt(250, 252, 0.52, 'cuckoo', { mood: 'scared', look: [0.4, -1] }),
    prop('luggage', 322, 216, 66, { turn: -31 }),
    sweat(228, 180, 28),
  );
}

/** Two climbers on a mountain of laundry. */
function laundryPeak(): string {
  // The rows below step through this list by 5, wrapping at its length. Since 5 and 12 share no
  // factor, a row of up to twelve pieces has no repeats. A length divisible by 5 would break that:
  // with ten names only two would alternate in a row.
  const heap = [
    'jeans',
    't-shirt',
    'socks',
    'dress',
    'scarf',
    'shorts',
    'womans-clothes',
    'running-shirt',
    'kimono',
    'coat',
    'gloves',
    'billed-cap',
  ];
  // Each row is y, number of pieces and size. The lowest comes first so that higher rows lie on
  // top of it. `as const` keeps them tuples of three, so destructuring yields definite values.
  const rows = [
    [240, 7, 84],
    [198, 5, 82],
    [156, 3, 80],
    [118, 1, 76],
  ] as const;
  // The hands' targets are in the climber's own coordinates, not the scene's, so they stay valid
  // wherever `personAt` puts him. One hand reaches high, at y 170, and the other stays low, at
  // 286.
  const climbing: PoseChange = {
    turn: -0.3,
    gaze: [-0.5, -0.8],
    mouth: 16,
    open: 0.3,
    left: { x: 46, y: 170, hand: 'fist', at: 'front' },
    right: { x: 210, y: 286, hand: 'fist', at: 'front' },
  };
  // Pieces sit 46 apart, centred on x 184: seven run from 46 to 322, a single one lies at 184.
  // Name and turn come from the indices, so the heap looks the same on every drawing. In row 1,
  // piece 2 takes (10 + 3) % 12 = 1, the t-shirt, turned 175 % 80 - 40 = -25 degrees. Turns stay
  // within -40 to 39. The rope is painted over the upper climber and under the lower one.
  return layers(
    path('M20 268L172 112Q190 96 208 112L360 268Z', '#8f7ac0'),
    rows.flatMap(([y, count, size], row) =>
      Array.from({ length: count }, (_, i) =>
        prop(heap[(i * 5 + row * 3) % heap.length]!, 184 + (i - (count - 1) / 2) * 46, y, size, {
          turn: ((i * 67 + row * 41) % 80) - 40,
        }),
      ),
    ),
    prop('triangular-flag', 146, 44, 66, { flip: true }),
    personAt(192, 110, 87, 'nina', 'cheer'),
    cord('M180 82Q192 88 205 82C206 132 250 156 274 136', '#ffd25a', 3.4),
    personAt(296, 202, 93, 'tim', climbing),
  );
}

/** A golden frame; the picture lies within `width` and `height`. */
function frame(x: number, y: number, width: number, height: number): string {
  // The centre is given, and the border adds 16 on each side. `frame(191, 95, 146, 146)` starts at
  // (102, 6), so its opening starts at (118, 22).
  const [left, top] = [x - width / 2 - 16, y - height / 2 - 16];
  // The outer edge runs clockwise and the inner one anticlockwise. Under SVG's default fill rule
  // the opposite directions cancel, which leaves the opening empty; with both the same way round,
  // gold would cover the picture.
  const outline = d`M${left} ${top}h${width + 32}v${height + 32}h${-width - 32}ZM${left + 16} ${top + 16}v${height}h${width}v${-height}Z`;
  // The thin line lies 8 in from the outer edge, along the middle of the border.
  return layers(
    toy([left, top, width + 32, height + 32], path(outline, downward('#ffe58a', '#ffc22a', '#d98212'))),
    rect([left + 8, top + 8, width + 16, height + 16], 2, {
      stroke: '#b96a10',
      strokeOpacity: 0.5,
      strokeWidth: 2.4,
    }),
    ellipse(x, top + 7, 18, 5, '#fff0a0'),
  );
}

/** The guard in an old portrait reaches out of the frame for a cake. */
function hungryPortrait(): string {
  // The spread makes a new object, so the shared cast member keeps his glasses and colours. Body
  // and loose arm both take this `guard`, which makes their sleeves match.
  const guard = { ...cast.otto, glasses: undefined, jacket: '#e0403a', trim: '#a92a2f' };
  // The right hand's target is in the guard's own coordinates. Scaled by 0.48 and moved by (118,
  // 60), (296, 262) becomes about (260, 186), below the picture's lower edge at 168 and therefore
  // outside it.
  const reaching: PoseChange = {
    turn: 0.35,
    gaze: [0.9, 0.9],
    brows: [0.8, 0.2],
    mouth: 14,
    smile: 5,
    right: { x: 296, y: 262, hand: 'relaxed', at: 'front' },
  };
  // `arm` needs the finished right arm, which is taken from the completed pose and not from the
  // partial change.
  const pose = posed(reaching);
  // Body and loose arm go through the same shift and scale. If they differed, the arm would no
  // longer start at the shoulder.
  const placed = (drawing: string) => at(118, 60, drawing, { scale: 0.48 });
  // This is the same rectangle as the painted background and the opening of the frame; all three
  // have to change together.
  const canvas = rect([118, 22, 146, 146], 0, '#000');
  // The guard is painted in two goes. Inside the clip his right arm is sent behind him to (226,
  // 324), about y 216 in the scene, where the clip cuts it off. The reaching arm comes last of
  // all, over frame, table and cakes, and that is what brings it out of the picture.
  return layers(
    rect([118, 22, 146, 146], 0, downward('#4a6a5a', '#2f4a4a')),
    clipped(
      canvas,
      placed(person(guard, { ...reaching, right: { x: 226, y: 324, at: 'back' } }) + onHead(hats.guard())),
    ),
    frame(191, 95, 146, 146),
    toy([-10, 206, 400, 80], rect([-10, 214, 400, 70], 4, downward('#d9a066', '#a9703f'))),
    prop('cupcake', 306, 182, 78) + prop('cupcake', 62, 184, 74),
    placed(arm('right', pose.right, guard)),
  );
}

/** Pillows with wings fly south in autumn. */
function flyingPillows(): string {
  // A pillow is drawn about the origin at one fixed size and then scaled, so wings, cushion and
  // face keep their proportions. The outline is 104 wide: size 52 gives a scale of about 0.47 and
  // a width near 49. The wings come first so that the cushion hides their roots.
  const pillow = (x: number, y: number, size: number, colour: string, asleep: boolean) =>
    at(
      x,
      y,
      layers(
        prop('wing', 70, -26, 84),
        prop('wing', -70, -26, 84, { flip: true }),
        toy(
          [-60, -42, 120, 84],
          path(
            'M-52 -34Q0 -22 52 -34Q44 0 52 34Q0 24 -52 34Q-44 0 -52 -34Z',
            downward(lit(colour, 0.06), lit(colour, -0.05)),
          ),
        ),
        face(0, -6, 54, asleep ? 'asleep' : 'happy'),
      ),
      { scale: size / 110 },
    );
  // The pairs mirror each other about x 190, as 62 + 318 = 380 shows, and close in towards the
  // largest pillow at the bottom. That one leads the flock and is the only one awake.
  return layers(
    pillow(62, 44, 52, '#ffd0e0', true),
    pillow(318, 44, 52, '#d0e8ff', true),
    pillow(92, 112, 68, '#fff0c0', true),
    pillow(288, 112, 68, '#d9f5c8', true),
    pillow(190, 204, 104, '#ffffff', false),
  );
}

/** An elephant as a vacuum cleaner, its trunk for a hose. */
function elephantCleaner(): string {
  // The hose runs from the trunk at (188, 164) to (52, 222), just above the nozzle's top edge at
  // 224. Moving either of them means changing this end too.
  const hose = 'M188 164C170 214 114 222 94 192C78 166 48 180 52 222';
  // The red base is painted after wheels and elephant. It reaches down to y 234 while the wheels
  // start at 228, so they seem to be fixed beneath it, and the elephant's feet at y 214 sink in
  // behind its upper edge.
  return layers(
    contactShadow(216, 252, 250),
    path('M318 222C372 196 372 240 344 240', { stroke: colours.ink, strokeWidth: 7 }),
    prop('electric-plug', 350, 240, 40, { turn: 135 }),
    [156, 206, 256, 304].map((x) => wheel(x, 240, 12)),
    animalAt(236, 214, 1, 'elephant', { look: [-1, 0.6], brows: 0.6 }),
    toy([130, 204, 200, 36], rect([136, 210, 188, 24], 10, downward('#ff6f5e', '#d9402f'))),
    cord(hose, '#8f9bb0', 19, ['#6f7b94', '3 7']),
    toy([6, 212, 94, 40], path('M12 248L26 224H80L94 248Z', '#e8503f')),
    many((x, y) => circle(x, y, 3.4, '#a9825a'), [20, 206], [112, 244], [126, 238], [8, 236]),
  );
}

/** A washing machine about its door, which is open for what is drawn `inside`. */
function washingMachine(x: number, y: number, size: number, inside = ''): string {
  // Nearly all measures are shares of `size`, counted from the door's centre, but insets and
  // corner radii are fixed and do not shrink with it.
  const half = size / 2;
  // `inside` is painted last, in the scene's coordinates and without clipping, so the caller must
  // place it and trim it to the door. For size 190 the dark glass has a radius of 0.31 * 190 =
  // 58.9.
  return layers(
    toy(
      [x - half, y - size * 0.66, size, size * 1.24],
      rect([x - half, y - size * 0.64, size, size * 1.2], 14, across('#ffffff', '#f0f4fc', '#cfd9ea')),
    ),
    path(d`M${x - half + 4} ${y - size * 0.43}H${x + half - 4}`, { stroke: '#b4c3da', strokeWidth: 3 }),
    rect([x - half + 14, y - size * 0.58, size * 0.28, size * 0.09], 4, colours.blue),
    circle(x + half * 0.42, y - size * 0.535, size * 0.05, colours.orange),
    circle(x + half * 0.72, y - size * 0.535, size * 0.05, colours.green),
    toy([x - size * 0.4, y - size * 0.4, size * 0.8, size * 0.8], circle(x, y, size * 0.38, '#c3d0e4')),
    circle(x, y, size * 0.31, '#3a4a78'),
    inside,
  );
}

/** A washing machine with teeth eats socks. */
function sockEater(): string {
  // The radius of 59 matches the dark glass of a machine of size 190, so the mouth fills the door.
  // A change of size has to be repeated here.
  const throat = circle(190, 148, 59, '#000');
  // Six teeth, each 17 wide, run from x 139 to 241. `down` is the sign of their height: 1 points
  // them down, -1 up. With y 104 and 1 the first goes from (139, 104) to its tip at (147.5, 123)
  // and back to (156, 104).
  const jaw = (y: number, down: 1 | -1) =>
    path(
      Array.from({ length: 6 }, (_, i) => d`M${139 + i * 17} ${y}l8.5 ${down * 19}l8.5 ${-down * 19}Z`).join(
        '',
      ),
      { fill: '#fff', stroke: colours.ink, strokeWidth: 2 },
    );
  // The sock has to lie between the jaws. Tongue and lower teeth therefore go inside the machine,
  // the sock follows, and the upper gum and teeth come after it, clipped by the same `throat`. The
  // gum ends at y 105, just past the upper teeth's roots at 104, so no gap shows.
  return layers(
    contactShadow(190, 250, 240),
    washingMachine(
      190,
      148,
      190,
      clipped(throat, layers(ellipse(190, 190, 34, 26, '#ff7a8a'), jaw(192, -1))) +
        circle(190, 148, 59, { stroke: colours.ink, strokeWidth: 2.6 }),
    ),
    at(196, 168, sock(colours.orange, '#fff'), { scale: 0.95, turn: -8 }),
    clipped(throat, layers(rect([120, 80, 140, 25], 0, '#ff7a8a'), jaw(104, 1))),
    at(190, 84, eyes(24, 0, '#5b8fd8', { look: [0, 0.8] }), { scale: 1.6 }),
    at(50, 208, sock(colours.green, '#fff'), { scale: 0.66, turn: 12 }),
    at(328, 214, sock(colours.pink, '#fff'), { scale: 0.62, turn: -8 }),
    face(46, 196, 26, 'frightened') + face(326, 200, 25, 'frightened'),
  );
}

/** A potato on the couch. It has been lying there since Friday. */
function couchPotato(): string {
  // Limbs and fingers share this colour, so they stay alike.
  const skin = '#b5835a';
  const limb = (line: string) => cord(line, skin, 14);
  // Called with a point 8 left of and 7 below the end of a leg, the slipper covers that end: the
  // leg ending at (212, 236) gets its slipper at (204, 243).
  const slipper = (x: number, y: number) =>
    toy([x - 24, y - 16, 48, 30], ellipse(x, y, 18, 9, colours.pink), circle(x - 9, y - 7, 5.4, '#fff'));
  // Legs and arms come before the potato, which hides where they begin. The remote control is
  // painted over the hand's end, and two short fingers are painted over the remote; without them
  // it would not look held.
  return layers(
    contactShadow(230, 250, 290),
    toy(
      [96, 96, 276, 156],
      rect([118, 102, 232, 120], 24, downward('#6ab0ff', '#2f7fe0')),
      rect([104, 150, 44, 90], 18, '#4a98f5'),
      rect([320, 150, 44, 90], 18, '#4a98f5'),
      rect([140, 180, 188, 52], 14, '#5aa6fa'),
    ),
    limb('M250 180Q214 188 212 236') + slipper(204, 243),
    limb('M222 170Q172 176 172 234') + slipper(164, 241),
    limb('M284 124Q322 136 304 170'),
    limb('M190 122Q156 146 134 122'),
    prop('potato', 232, 136, 148, { turn: -20 }),
    face(228, 126, 70, 'happy', { look: [-1, 0] }),
    prop('popcorn', 296, 190, 66),
    prop('television', 55, 196, 94, { flip: true }),
    toy([112, 84, 30, 50], rect([121, 86, 13, 38], 4, '#4a4460')),
    toy([112, 104, 34, 34], path('M124 113H136M125 123H137', { stroke: skin, strokeWidth: 9 })),
  );
}

/** A lamp that gives darkness. */
function darkLamp(): string {
  // `T` mirrors the control point (318, 262) about (190, 262) to (62, 262), so the rounded foot is
  // the same on both sides.
  const cone = 'M142 96H238L326 236Q318 262 190 262T54 236Z';
  // The night may spill over the cone's edge, for it is trimmed afterwards; only its own order
  // matters, with the dark ground first.
  const night = layers(
    path(cone, downward('#2a2f7a', '#141a50')),
    stars([122, 126, 136, 96], 34, 5),
    prop('crescent-moon', 146, 158, 48),
    animalAt(258, 244, 0.46, 'owl'),
  );
  // The cone serves here as the clip for the night. The stand follows so that it shows against the
  // dark, and the shade's lower edge at y 98 laps over the cone's top at 96, leaving no gap.
  return layers(
    clipped(path(cone, '#000'), night),
    toy(
      [134, 96, 112, 164],
      path('M190 100V240', { stroke: '#d9a04a', strokeWidth: 9 }),
      ellipse(190, 243, 46, 9, '#c98a2f'),
    ),
    toy([118, 14, 144, 90], path('M160 20H220L254 98H126Z', downward('#ffd98a', colours.orange))),
  );
}

/** Fish look at a cat in a glass bowl: an aquarium for cats. */
function catBowl(): string {
  // Clip, filling and rim share this centre and radius, so the bowl can only be moved or resized
  // by changing them all.
  const glass = circle(190, 140, 100, '#000');
  // The floor reaches down to 238 + 28 = 266, past the bowl's lowest point at 240, and the clip
  // rounds it off. The pale rim ends at radius 104 and the dark line begins at 103.7, so they
  // overlap without a gap. The visitors stay outside the clip, or the glass would cut them away.
  return layers(
    circle(190, 140, 100, { fill: '#fdf6e8', fillOpacity: 0.96 }),
    clipped(
      glass,
      layers(
        ellipse(190, 238, 90, 28, '#e8b06a'),
        animalAt(196, 228, 0.86, 'kitten', { look: [-1, 0.2] }),
        prop('yarn', 136, 212, 38),
      ),
    ),
    circle(190, 140, 100, { stroke: '#dff6ff', strokeWidth: 8 }),
    circle(190, 140, 105, { stroke: colours.ink, strokeWidth: 2.6 }),
    path('M118 108Q132 70 168 56', { stroke: '#fff', strokeWidth: 9 }),
    animalAt(60, 130, 0.42, 'goldfish', { mood: 'glad', flip: true }),
    animalAt(334, 118, 0.5, 'octopus', { mood: 'glad', look: [-1, 0.3] }),
    animalAt(326, 220, 0.46, 'angelfish', { look: [-0.6, -0.6] }),
  );
}

/**
 * Each entry pairs a drawing function, passed without being called, with a ground and that
 * ground's own arguments, whose number varies: `room` takes a kind first, `street` does not. The
 * keys climb by 11 from 160 to 303; a new story needs an unused one.
 */
export const home: Stories = {
  real: {},
  fake: {
    160: told(countingSheep, room, 'bedroom', 1),
    171: told(sockEater, room, 'parlour', 3),
    182: told(flyingPillows, overTheClouds, 'evening', 3),
    193: told(darkLamp, room, 'parlour', 2),
    204: told(catBowl, habitat, 'water', 3),
    215: told(dinosaurClock, street, 15),
    226: told(runawayTable, room, 'kitchen', 4),
    237: told(houseBath, habitat, 'meadow', 15),
    248: told(hungryPortrait, room, 'parlour', 5),
    259: told(laundryPeak, valley, 'summer', 'day', 7),
    270: told(sleepingClock, room, 'parlour', 14),
    281: told(elephantCleaner, room, 'parlour', 6),
    292: told(batWardrobe, room, 'bedroom', 3),
    303: told(couchPotato, room, 'parlour', 7),
  },
};
