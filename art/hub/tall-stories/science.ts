// Tall stories about experiments and discoveries.
import { fourLegged } from '../../kit/animals/four-legged.ts';
import { kittenHead } from '../../kit/animals/furry.ts';
import { animalAt } from '../../kit/animals/herd.ts';
import { bodyPart } from '../../kit/animals/parts.ts';
import { posed as posedAnimal } from '../../kit/animals/pose.ts';
import { catCoats } from '../../kit/cat.ts';
import { colours, lit } from '../../kit/colour.ts';
import { arm } from '../../kit/people/arms.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import { type PoseChange, posed } from '../../kit/people/poses.ts';
import { personAt } from '../../kit/people/whole-person.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { glow } from '../../kit/scenery/sky.ts';
import { space } from '../../kit/scenery/space.ts';
import { softPath } from '../../kit/shapes.ts';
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
import { arms, type Feeling, face, legs, sweat } from './alive.ts';
import { greenMan } from './figures.ts';
import { hats } from './hats.ts';
import { cord, many } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { clay, prop, told, toy } from './telling.ts';
import { car } from './vehicles.ts';

/** A feather outweighs an elephant. */
function heavyFeather(): string {
  // One stroke serves the whole stand. The foot spreads it and raises only the width to 18, so a
  // change of gold here reaches post, foot and beam together.
  const gold = { stroke: '#e8a82a', strokeWidth: 11 };
  // Two ropes from one point 88 above the dish. The callers choose y so that this point meets a
  // beam end: the beam runs from (84, 28) to (296, 88), and the dishes at y 118 and 178 put the
  // rope tops at 30 and 90, just under those ends. Move the beam and both dish heights have to
  // move with it.
  const ropes = (x: number, y: number) =>
    path(d`M${x} ${y - 88}L${x - 54} ${y}M${x} ${y - 88}L${x + 54} ${y}`, {
      stroke: '#c98a2a',
      strokeWidth: 3,
    });
  // The origin is the middle of the rim, the same point that `ropes` takes, so both are called
  // with the same pair. The ropes come down 54 to either side and the rim reaches 62, which leaves
  // 8 of dish beyond each knot. The box given to `toy` has to enclose the drawing: here it leaves
  // 4 at the sides and 6 above and below.
  const dish = (x: number, y: number) =>
    toy(
      [x - 66, y - 6, 132, 36],
      path(
        d`M${x - 62} ${y}H${x + 62}Q${x + 44} ${y + 24} ${x} ${y + 24}Q${x - 44} ${y + 24} ${x - 62} ${y}Z`,
        downward('#ffe27a', '#e8a82a'),
      ),
    );
  // Later layers cover earlier ones, so the order here is the depth. The dishes come last because
  // the elephant stands at y 122, 4 below its rim at 118, and its feet must vanish into the dish.
  // The pivot at (190, 58) is the exact middle of the beam.
  return layers(
    contactShadow(190, 250, 200),
    toy(
      [60, 0, 260, 254],
      path('M190 40V236', gold),
      path('M130 242H250', { ...gold, strokeWidth: 18 }),
      path('M84 28L296 88', gold),
      circle(190, 58, 12, '#ffe27a'),
    ),
    ropes(84, 118) + ropes(296, 178),
    animalAt(86, 122, 0.5, 'elephant', 'scared'),
    prop('feather', 296, 163, 84, { turn: 34 }),
    dish(84, 118) + dish(296, 178),
  );
}

/** A boy with a telescope, and a man on another planet who looks back at him through his own. */
function mutualTelescopes(): string {
  // What both gazers share. The boy looks right and up; the eyes, the mouth and how far it opens
  // are the same for the man.
  const gazing = { turn: 0.4, tilt: -8, gaze: [0.8, -0.6], eyes: [1.1, 1.1], mouth: 15, open: 0.5 } as const;
  // The same look mirrored: turn, tilt and gaze change their sign, so a change to one of these
  // above needs its opposite here. The hand is in the figure's own units. Scaled by 0.44 and moved
  // by (224, 6), (62, 180) lands near (251, 85), on the telescope at (233, 95).
  const gazingBack: PoseChange = {
    ...gazing,
    turn: -0.4,
    tilt: 8,
    gaze: [-0.8, 0.6],
    left: { x: 62, y: 180, hand: 'fist', at: 'front' },
  };
  // Each telescope is drawn before its owner, so that the fist lies on top of it. The boy's hand
  // at (240, 156) becomes about (103, 191) after scaling by 0.48 and moving by (-12, 116), near
  // the eye end of his telescope. The planet comes after the man and the hill after the boy, and
  // each hides the lower part of the figure that stands behind it.
  return layers(
    prop('telescope', 233, 95, 72, { turn: -34 }),
    at(224, 6, greenMan(gazingBack), { scale: 0.44 }),
    prop('ringed-planet', 284, 160, 180),
    prop('telescope', 138, 188, 104, { flip: true, turn: -6 }),
    at(-12, 116, person('tim', { ...gazing, right: { x: 240, y: 156, hand: 'fist', at: 'front' } }), {
      scale: 0.48,
    }),
    toy([-20, 190, 300, 90], path('M-20 280V224Q120 192 270 280Z', downward('#5a8a5a', '#2f5a4a'))),
  );
}

/** Microbes at home, seen through a microscope: they have a party. */
function microbeParty(): string {
  // Only a shape to clip with, so its colour is never seen. Its radius of 110 lies under the ring
  // drawn later, which covers 106 to 118 (radius 112, stroke 12). The cut edge of the guests
  // therefore stays hidden; a thinner ring or a smaller lens would bare it.
  const lens = circle(252, 132, 110, '#000');
  // Only the body takes the turn. The face is laid on afterwards and stays upright, so the guest
  // turned by 40 still looks straight out. The face grows with the body: a size of 80 gives it
  // 28.8.
  const guest = (x: number, y: number, size: number, turn: number, feeling: Feeling) =>
    prop('microbe', x, y, size, { turn }) + face(x - 2, y - 6, size * 0.36, feeling);
  // The pale disc is painted first and the party is clipped on top of it. The ring follows, to
  // cover the edge of both, and the microscope comes last.
  return layers(
    contactShadow(66, 250, 130),
    circle(252, 132, 112, '#e4fbe0'),
    clipped(
      lens,
      layers(
        ellipse(252, 250, 150, 46, '#bdeeb4'),
        prop('balloon', 202, 74, 48) + prop('balloon', 306, 78, 48),
        guest(194, 142, 84, 0, 'laughing'),
        guest(310, 144, 80, 40, 'happy'),
        guest(254, 74, 58, 10, 'eager'),
        prop('birthday-cake', 252, 190, 80),
      ),
    ),
    toy([130, 10, 250, 250], circle(252, 132, 112, { stroke: '#5a5478', strokeWidth: 12 })),
    prop('microscope', 72, 178, 136),
  );
}

/** Mice that walk through a magnifying glass stay that large. */
function growingLens(): string {
  // The rim is split so that the mice can pass between its halves. Both arcs run from the top
  // (142, 14) to the bottom (142, 198); 0 bends through the left, 1 through the right. The ends
  // are 184 apart, twice the radius of 92, so the two halves close to one ellipse about (142,
  // 106).
  const half = (side: 0 | 1) => {
    const rim = d`M142 14A42 92 0 0 ${side} 142 198`;
    return cord(rim, '#ffc94a', 13) + path(rim, { stroke: '#fff0a0', strokeWidth: 3 });
  };
  // The order makes the lens a hoop: left half and glass, then the mice, then the right half.
  // Drawing both halves together would put every mouse wholly before or wholly behind it. The
  // small mice at 0.22 and 0.28 are left of the glass and the one at 1.14 is right of it. The
  // handle follows the right half and covers the joint at the bottom.
  return layers(
    contactShadow(58, 250, 110) + contactShadow(142, 252, 60) + contactShadow(262, 252, 230),
    half(0),
    ellipse(142, 106, 38, 86, { fill: '#bfeaff', fillOpacity: 0.55 }),
    path('M118 84Q122 50 138 34M126 96L130 72', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.9 }),
    animalAt(26, 248, 0.22, 'mouse', 'glad') + animalAt(78, 250, 0.28, 'mouse', 'glad'),
    animalAt(250, 252, 1.14, 'mouse', { mood: 'glad', wave: 0, look: [0.8, 0.8] }),
    half(1),
    // In at one side, out at the other.
    path('M40 196Q72 140 160 146M144 130L162 146L142 160', {
      stroke: '#fff',
      strokeWidth: 7,
      strokeOpacity: 0.9,
    }),
    toy(
      [120, 196, 44, 70],
      rect([130, 208, 24, 44], 8, downward('#c9704a', '#8a3f34')),
      rect([132, 200, 20, 16], 4, '#ffc94a'),
    ),
    animalAt(338, 252, 0.5, 'kitten', { mood: 'scared', look: [-1, -1] }),
  );
}

/** Cats land on their feet, toast on its butter. Together they never land. */
function butteredCat(): string {
  const { fur, pale, stripes } = catCoats.ginger;
  // One pose for the head and for the body: it goes to `kittenHead` and to `fourLegged`, so that
  // the two agree.
  const dizzy = posedAnimal('calm', { look: [0.4, 0.8], brows: 0.8, slant: -0.7, mouth: 0.3, smile: -0.4 });
  // The straps are handed to the build as marks, in the cat's coordinates, so they move, turn and
  // scale with the cat.
  const straps = path('M-2 -10Q8 24 -2 60M34 -10Q44 24 34 60', { stroke: colours.red, strokeWidth: 8 });
  const cat = fourLegged(
    {
      build: { length: 104, depth: 46, legs: 32, thick: 10, fur, paw: pale, marks: straps },
      head: kittenHead(dizzy, catCoats.ginger),
      headSize: 0.78,
      reach: [-32, -8],
      // The tail is hung on the rump that `fourLegged` reports, so it follows when the build
      // changes. It starts 6 left of and 6 below that point, and its relative curve ends 28 right
      // of and 42 above its start.
      behind: ({ rump: [x, y] }) =>
        bodyPart(path(d`M${x - 6} ${y + 6}c30 4 42 -18 28 -42`, { stroke: stripes, strokeWidth: 13 })),
    },
    dizzy,
  );
  // Used twice, for the crust and, smaller, for the crumb on top of it, so both keep the same
  // outline.
  const slice = 'M-30 -36L-18 -58Q-24 -70 -6 -70H38Q54 -70 50 -58L66 -36Z';
  // To shrink the crumb about (18, -52) rather than about the origin, the inner `at` brings that
  // point to the origin and the outer one scales and puts it back. The corner (-30, -36) thus
  // moves to about (-21, -39), which leaves a border of crust on both sides. Cat and toast form
  // one group, so that a single turn tilts them together.
  const flying = layers(
    toy(
      [-40, -78, 114, 56],
      path('M-30 -36H66V-26Q18 -20 -30 -26Z', '#b9702e'),
      path(slice, '#d99a4a'),
      at(18, -52, at(-18, 52, path(slice, '#fff0c4')), { scale: 0.82 }),
      path('M4 -58L8 -66H32L36 -58V-48H4Z', colours.yellow),
    ),
    at(0, 48, cat),
  );
  // Both wires are drawn before the machine and the lamp's base, which cover their ends: they
  // start at x 196, inside the box that reaches to 202, and stop at 300 and 320, inside the base
  // from 290 to 346. The shadow stays on the ground at y 252 while the pair hovers above it.
  return layers(
    contactShadow(140, 252, 170) + contactShadow(318, 252, 90),
    path('M34 136A108 96 0 0 1 116 26M250 92A108 96 0 0 1 186 196', { stroke: '#fff', strokeWidth: 8 }),
    path('M104 14L126 26L108 44ZM200 210L174 199L194 181Z', '#fff'),
    cord('M196 232C236 250 262 250 300 232', colours.red, 6),
    cord('M196 240C236 262 270 262 320 236', '#4a90e8', 6),
    toy(
      [70, 208, 140, 48],
      rect([78, 222, 124, 26], 7, '#7a86a8'),
      ellipse(140, 222, 46, 9, '#e8a04a'),
      path('M104 222H176M110 226H170', { stroke: '#b86a24', strokeWidth: 2 }),
    ),
    at(142, 122, flying, { turn: 10, scale: 1.04 }),
    glow(318, 128, 80, 80, '#fff0a0', 0.9),
    prop('light-bulb', 318, 150, 118),
    toy([286, 200, 64, 54], rect([300, 204, 36, 26], 5, '#5a5478'), rect([290, 228, 56, 20], 6, '#7a86a8')),
  );
}

/** A power strip with its plug in its own socket: it feeds itself. */
function selfPluggedStrip(): string {
  const socket = (x: number, y: number) =>
    layers(
      circle(x, y, 19, '#cfd8ea'),
      circle(x, y, 15, '#eef3fb'),
      circle(x - 6, y, 2.8, colours.ink),
      circle(x + 6, y, 2.8, colours.ink),
    );
  // (x, y) is the middle of the socket it sits in. The narrow stub reaches up to y - 30, and this
  // is where a cord has to end.
  const plug = (x: number, y: number, colour: string) =>
    toy(
      [x - 20, y - 36, 40, 54],
      rect([x - 16, y - 14, 32, 30], 9, colour),
      rect([x - 6, y - 30, 12, 20], 4, colour),
    );
  // Sockets and plugs share x 100 and 192 and y 218; the socket at 146 stays free. The orange cord
  // leaves the strip's left end at (68, 218) and returns to the first socket. Both cords meet
  // their plugs at y 192, and the plugs are drawn afterwards with stubs from 188 down, which hides
  // the ends. The lamp's foot hides the other end of the dark cord in the same way.
  return layers(
    contactShadow(176, 246, 270),
    glow(324, 86, 110, 100, '#fff3a8', 0.95),
    toy([60, 186, 230, 66], rect([64, 192, 220, 52], 16, downward('#ffffff', '#dfe7f4'))),
    [100, 146, 192].map((x) => socket(x, 218)),
    rect([226, 207, 40, 22], 6, colours.red),
    cord('M68 218C16 222 10 92 66 88C112 86 100 150 100 192', '#ff9a3a', 7),
    cord('M192 192C192 120 236 140 268 176C284 194 300 206 322 204', '#4a4460', 5),
    plug(100, 218, '#ff9a3a') + plug(192, 218, '#4a4460'),
    toy(
      [274, 30, 104, 190],
      path('M326 110V202', { stroke: '#4a4460', strokeWidth: 8 }),
      ellipse(326, 206, 30, 9, '#4a4460'),
      path('M300 40H352L368 104H284Z', downward('#ffe98a', colours.yellow)),
    ),
    face(326, 72, 46, 'happy', { look: [-1, 1] }),
  );
}

/** An electric car on a potato: full again after two hours and a pinch of salt. */
function potatoCharger(): string {
  // A cover for a cord's end, 20 by 18 about (x, y). The end has to lie within that: (118, 196)
  // does for the plug at (116, 192), and (226, 196) for the one at (228, 197).
  const plug = (x: number, y: number) =>
    toy([x - 14, y - 14, 28, 28], rect([x - 10, y - 9, 20, 18], 6, '#eef3fb'));
  // The three green bars fill the battery's case evenly. They start at x 36, 66 and 96 and are 24
  // wide, so 6 lie between them and 8 are left at each side of the case, which runs from 28 to
  // 128. The cord comes after potato and car, and the plugs after the cord.
  return layers(
    contactShadow(82, 246, 130) + contactShadow(276, 250, 200),
    toy([20, 8, 124, 244], rect([76, 60, 12, 150], 3, '#8f9ab8'), rect([28, 16, 100, 44], 8, '#fff')),
    toy([122, 22, 22, 34], rect([128, 29, 8, 18], 3, '#fff')),
    [0, 1, 2].map((i) => rect([36 + i * 30, 24, 24, 28], 4, colours.green)),
    prop('potato', 82, 182, 142, { turn: 62 }),
    face(78, 162, 60, 'eager', { look: [1, 0] }),
    car(280, 166, 184, 'nina'),
    cord('M118 196C150 262 176 256 182 220C186 196 204 184 226 196', colours.green, 7),
    plug(116, 192) + plug(228, 197),
  );
}

/** Apples fall upwards, before gravity was discovered. */
function risingApples(): string {
  // The middles of the flying apples. `as const` keeps each entry a pair, so that x and y can be
  // taken apart as numbers.
  const apples = [
    [150, 40],
    [214, 58],
    [262, 32],
    [326, 74],
  ] as const;
  const puzzled: PoseChange = {
    turn: 0.3,
    nod: -0.4,
    gaze: [0.8, -0.9],
    brows: [1.2, 1.2],
    mouth: 12,
    open: 0.5,
    round: 1,
    teeth: false,
    left: { x: 110, y: 292, hand: 'fist' },
    right: { x: 246, y: 170, hand: 'open', at: 'front' },
  };
  // Apples still on the tree are smaller and have no streaks. The streaks hang below the flying
  // ones, since these move up: for the apple at (150, 40) they start at y 64, 66 and 64, and the
  // middle one is longest, down to 94.
  return layers(
    contactShadow(232, 250, 190) + contactShadow(72, 250, 100),
    prop('deciduous-tree', 232, 168, 186),
    many((x, y) => prop('red-apple', x, y, 30), [196, 136], [266, 146], [232, 114]),
    apples.map(([x, y]) =>
      layers(
        path(d`M${x - 9} ${y + 24}v18M${x} ${y + 26}v28M${x + 9} ${y + 24}v18`, {
          stroke: '#fff',
          strokeWidth: 4,
        }),
        prop('red-apple', x, y, 42),
      ),
    ),
    personAt(74, 250, 170, 'otto', puzzled),
    prop('basket', 338, 216, 72),
  );
}

/** A hair restorer is tested on an egg. */
function hairyEgg(): string {
  // Shell and cup are drawn about one origin, so they fit each other wherever the egg is put. The
  // shell reaches down to 30, well below the cup's rim, and needs the cup in front to hide that
  // end.
  const shell = 'M0 -122C32 -122 56 -74 56 -34C56 6 32 30 0 30S-56 6 -56 -34C-56 -74 -32 -122 0 -122Z';
  const cup = 'M-52 -6Q0 12 52 -6Q48 38 14 46L14 58Q36 60 38 72H-38Q-36 60 -14 58L-14 46Q-48 38 -52 -6Z';
  // The same egg serves before and after the treatment; only feeling and look differ. The cup's
  // foot is at 72, so place it by that: at y 178 the foot stands on 250, and at y 202 with a scale
  // of 0.66 on about 249.5, level with the shadows.
  const egg = (feeling: Feeling, look: Point) =>
    layers(
      toy([-60, -126, 120, 160], path(shell, between([-50, -110], [50, 30], '#fffaf0', '#ffdcb4'))),
      toy([-56, -10, 112, 86], path(cup, downward('#8fd0ff', '#4a98e8'))),
      face(0, -48, 70, feeling, { look }),
    );
  // Mane and fringe share this paint, for they have to look like one head of hair although the egg
  // is drawn between them.
  const hair = downward('#d9804a', '#9a4a22');
  // The hair behind the egg. Its lower edge runs straight across at y -4 and is hidden by the
  // shell.
  const mane =
    'M0 -156C58 -162 92 -116 84 -62C80 -30 108 -20 96 6C84 24 58 16 48 -4H-48C-58 16 -84 24 -96 6C-108 -20 -80 -30 -84 -62C-92 -116 -58 -162 0 -156Z';
  const fringe =
    'M-58 -70C-66 -124 -34 -150 4 -146C40 -148 66 -118 58 -70C44 -78 32 -92 26 -108C6 -84 -30 -74 -58 -70Z';
  // Mane, egg, fringe, then the bright strands: the egg must come between the two pieces of hair,
  // or it would either lose its face or wear the hair as a flat backdrop.
  return layers(
    contactShadow(112, 250, 130) + contactShadow(324, 250, 90),
    at(
      112,
      178,
      layers(
        toy([-110, -170, 220, 200], path(mane, hair)),
        egg('laughing', [0, 0]),
        toy([-70, -156, 140, 94], path(fringe, hair)),
        path('M-70 -60Q-68 -24 -84 -4M70 -60Q68 -24 84 -4M-44 -92Q-34 -128 0 -134M36 -126Q46 -114 48 -92', {
          stroke: '#ffb07a',
          strokeWidth: 4,
        }),
      ),
    ),
    prop('lotion-bottle', 236, 196, 104),
    at(324, 202, egg('astonished', [-1, 0]), { scale: 0.66 }),
  );
}

/** A dinosaur's skull with headphones. It was found a hundred million years down, still playing. */
function fossilWithMusic(): string {
  // The headband has two parts with the skull between them: the darker far side first, the near
  // side afterwards. The near part starts at (128, 118), under the ear cup, whose ellipses are
  // drawn after it and cover the joint.
  return layers(
    toy([100, 10, 60, 90], path('M128 110V34Q128 20 144 22', { stroke: '#4a4460', strokeWidth: 15 })),
    clay('t-rex-skull', 186, 140, 230, '#f6e6c8'),
    toy(
      [90, 10, 90, 160],
      path('M128 118C124 84 126 52 136 30', { stroke: '#5a5478', strokeWidth: 15 }),
      ellipse(128, 132, 31, 35, colours.red),
      ellipse(124, 132, 21, 25, '#5a5478'),
    ),
    ellipse(118, 122, 7, 10, { fill: '#fff', fillOpacity: 0.35 }, 20),
    prop('musical-notes', 330, 62, 62) + prop('musical-note', 42, 66, 44),
    prop('spiral-shell', 36, 222, 48) + prop('bone', 336, 222, 56, { turn: 30 }),
  );
}

/** A grandmother knits the human genome. */
function knittedGenes(): string {
  // The spread makes a new person, so `cast.lola` itself stays as she is. The overrides must come
  // after it to win.
  const granny: Person = {
    ...cast.lola,
    skin: '#ffdcc0',
    hair: '#dfe4f0',
    brows: '#aeb6cc',
    eyes: '#3b78c9',
    glasses: true,
    outfit: 'hoodie',
    jacket: '#a06ae8',
    trim: '#7a45c8',
    shirt: '#7a45c8',
    accent: '#ff8fc0',
  };
  // Kept as a whole pose, because its two hands are needed again for the second drawing of the
  // arms. The fists are aimed at the needles: (136, 278) becomes about (102, 242) in the picture,
  // beside the knob at (98, 246).
  const pose = posed({
    turn: 0.3,
    gaze: [0.6, 0.8],
    mouth: 18,
    smile: 9,
    blush: 0.7,
    left: { x: 136, y: 278, hand: 'fist', at: 'front' },
    right: { x: 246, y: 258, hand: 'fist', at: 'front' },
  });
  // The bun comes first and so lies behind the head. The arms are drawn twice, with the person and
  // again over the needles; both calls need the same offset (-10, 14) and scale 0.82, or a second
  // pair of arms would show beside the first.
  return layers(
    at(113, 112, hats.bun('#dfe4f0'), { scale: 0.92 }),
    at(-10, 14, person(granny, pose), { scale: 0.82 }),
    cord('M66 240C90 244 88 262 108 252', '#e8437f', 3),
    toy(
      [80, 130, 180, 130],
      path('M98 246L246 172M196 244L226 150', { stroke: '#cfd9ec', strokeWidth: 5 }),
      circle(98, 246, 7, colours.red),
      circle(196, 244, 7, colours.red),
    ),
    toy([200, 120, 170, 130], prop('dna', 284, 188, 150, { turn: 8 })),
    // Once more, for the fingers lie on the needles.
    at(-10, 14, arm('left', pose.left, granny) + arm('right', pose.right, granny), { scale: 0.82 }),
    toy([-20, 240, 120, 40], rect([-14, 246, 104, 40], 8, colours.wood)),
    prop('yarn', 40, 216, 68),
  );
}

/** A magnet for bananas, cheese and socks. Iron leaves it cold. */
function fruitMagnet(): string {
  // Name, x, y, size and turn. The order of the rows is also the order of painting, so a later
  // thing covers an earlier one where they overlap.
  const pulled = [
    ['tulip', 262, 192, 78, 62],
    ['socks', 232, 212, 80, 12],
    ['cheese-wedge', 252, 102, 74, -10],
    ['banana', 226, 52, 92, 24],
    ['pencil', 212, 132, 96, 45],
  ] as const;
  return layers(
    contactShadow(104, 250, 170) + contactShadow(330, 250, 100),
    prop('magnet', 108, 136, 204),
    pulled.map(([name, x, y, size, turn]) => prop(name, x, y, size, { turn })),
    prop('nut-and-bolt', 330, 189, 112, { turn: 42 }),
    face(330, 161, 44, 'worried', { look: [-1, 0] }),
  );
}

/** A thermometer suffers from the heat and eats an ice cream. */
function meltingThermometer(): string {
  // Limbs come before the body, which hides where they begin: the arms start at x 186 and 154,
  // inside the tube from 142 to 198. The bulb's arc has a radius of 46 and its middle near (170,
  // 182), so the red disc of 33 leaves an even border of 13. The marks run from x 188 to 179 and
  // stop just short of the red column, whose edge is at 178.5.
  return layers(
    contactShadow(170, 250, 130),
    legs('#e8edf7', colours.blue, 1, [152, 214, 146, 230, 140, 240], [188, 214, 196, 230, 200, 240]),
    prop('soft-ice-cream', 274, 72, 112, { turn: 8 }),
    arms('#e8edf7', [186, 136, 238, 152, 266, 122], [154, 136, 104, 152, 86, 186]),
    toy([120, 4, 100, 224], path('M142 40A28 28 0 0 1 198 40V146A46 46 0 1 1 142 146Z', '#ffffff')),
    path('M170 56V180', { stroke: colours.red, strokeWidth: 17 }),
    circle(170, 182, 33, colours.red),
    path('M188 60h-9M188 78h-9M188 96h-9M188 114h-9M188 132h-9', { stroke: colours.ink, strokeWidth: 3 }),
    face(170, 178, 52, 'worried'),
    sweat(116, 50, 50) + sweat(226, 196, 34),
  );
}

/** The school's globe is old, and the Atlantic drips. */
function leakingGlobe(): string {
  // The jet leaves the hole at x 156 and widens to the span from 58 to 110 at y 172, where the
  // bucket's water begins. The streaks, the fish and the foam are placed to match it.
  const jet = 'M156 94C110 80 72 100 58 172H110C104 142 120 114 156 110Q163 102 156 94Z';
  // The pins at the poles narrow this stroke to 7. The bow's ends are about 200.5 apart, slightly
  // more than twice its radius of 100; SVG then enlarges the radius to fit, so the bow is a half
  // circle, with its middle close to the globe's.
  const brass = { stroke: '#d9a04a', strokeWidth: 9 };
  // The clip cuts the fish off at y 173, the level of the water, so that it seems to dive in; the
  // foam ellipses at 173 to 175 come afterwards and cover the cut. The hole is drawn before the
  // jet, which flows over it. The outer `at` moves and shrinks the finished picture as a whole, so
  // all numbers inside are from before that step.
  return at(
    4,
    7,
    layers(
      contactShadow(250, 250, 150) + contactShadow(76, 250, 110),
      toy(
        [130, 0, 210, 254],
        path('M250 24L257 8M196 182L190 198', { ...brass, strokeWidth: 7 }),
        path('M257 9A100 100 0 0 1 190 198', brass),
        path('M250 198V238', brass),
        ellipse(250, 242, 54, 9, '#c98a2f'),
      ),
      prop('globe-showing-europe-africa', 222, 103, 168, { turn: 12 }),
      prop('bucket', 74, 206, 100),
      path('M150 90l10 -7l4 10l9 5l-8 7l3 11l-12 -3l-8 4Z', {
        fill: '#1d3f8f',
        stroke: colours.ink,
        strokeWidth: 2,
      }),
      path(jet, { fill: between([158, 100], [80, 172], '#2f8fe8', '#9fdcfa'), fillOpacity: 0.92 }),
      path('M146 97C108 90 80 112 70 162M148 102C112 98 92 122 85 164M148 106C120 108 102 130 99 166', {
        stroke: '#fff',
        strokeOpacity: 0.85,
        strokeWidth: 3,
        strokeDasharray: '30 9 14 7 20 11',
      }),
      many(
        (x, y, radius) => circle(x, y, radius, '#7fd0fa'),
        [112, 74, 4],
        [80, 88, 5],
        [58, 112, 4],
        [122, 130, 4],
        [114, 148, 3],
        [54, 138, 3],
      ),
      clipped(rect([0, 0, 120, 173], 0, '#000'), prop('tropical-fish', 52, 158, 46, { turn: 58 })),
      many(
        (x, y, rx) => ellipse(x, y, rx, rx * 0.42, '#e9f9ff'),
        [86, 173, 20],
        [68, 175, 10],
        [104, 174, 9],
        [50, 174, 9],
      ),
      prop('adhesive-bandage', 254, 78, 62),
    ),
    { scale: 0.98 },
  );
}

/** Layers of earth, as diggers see them. */
function strata(width: number, height: number): string {
  const earth = ['#d9a86a', '#c98f55', '#b57a48', '#9f683f'];
  // The green fills everything first, and the layers of earth leave only its top strip visible.
  return layers(
    rect([0, 0, width, height], 0, '#7ed04a'),
    earth.map((colour, i) => {
      // Tops at 8, 32, 56 and 80 per cent of the height: with a height of 250 that is 20, 80, 140
      // and 200.
      const y = height * (0.08 + i * 0.24);
      // Each layer reaches 40 below the picture and the next one paints over it, so no gap can
      // open between them. The sides lie 20 outside, where their ends are not seen. The same
      // offsets in every layer keep the wavy edges parallel.
      return path(
        softPath([
          [-20, y],
          [width * 0.3, y + 10],
          [width * 0.7, y - 6],
          [width + 20, y + 6],
          [width + 20, height + 40],
          [-20, height + 40],
        ]),
        downward(lit(colour, 0.03), lit(colour, -0.03)),
      );
    }),
  );
}

/**
 * The drawing functions are handed over here, not called. After each comes the function for its
 * background and then that function's own arguments; `strata` is the one background made in this
 * module and has none. The laboratories carry the numbers 1 to 5, a different one for each story.
 */
export const science: Stories = {
  real: {},
  fake: {
    161: told(heavyFeather, room, 'laboratory', 1),
    172: told(butteredCat, room, 'laboratory', 2),
    183: told(leakingGlobe, room, 'classroom', 1),
    194: told(mutualTelescopes, space, { seed: 4 }),
    205: told(potatoCharger, street, 7),
    216: told(growingLens, room, 'laboratory', 3),
    227: told(selfPluggedStrip, room, 'workshop', 1),
    238: told(microbeParty, room, 'laboratory', 4),
    249: told(fossilWithMusic, strata),
    260: told(hairyEgg, room, 'laboratory', 5),
    271: told(risingApples, habitat, 'meadow', 5),
    282: told(knittedGenes, room, 'parlour', 8),
    293: told(meltingThermometer, habitat, 'desert', 1),
    304: told(fruitMagnet, room, 'workshop', 6),
  },
};
