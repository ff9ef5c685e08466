// Clothes and shoes, and who wears them.

import { colours, lit } from '../../kit/colour.ts';
import { type CastName, cast } from '../../kit/people/cast.ts';
import { poses } from '../../kit/people/poses.ts';
import { chance } from '../../kit/random.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { sea } from '../../kit/scenery/sea.ts';
import { at, circle, clipped, d, downward, ellipse, layers, mirrored, path, rect } from '../../kit/svg.ts';
import { coast } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { face, legs, lookingOut, shade, someone } from './alive.ts';
import { knitted, sock } from './fabric.ts';
import { cord, many } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { prop, told, toy } from './telling.ts';

/** Bow ties come from the meadow. */
function wildBowTies(): string {
  const tie = (x: number, y: number, size: number, colour: string, turn: number) => {
    const wing = path(
      'M0 0C20 -34 56 -40 64 -26C70 -8 70 8 64 26C56 40 20 34 0 0Z',
      downward(lit(colour, 0.06), colour, lit(colour, -0.08)),
    );
    const dots = many((dx, dy) => circle(dx, dy, 4.4, '#fff'), [34, -14], [50, 6], [34, 14], [52, -18]);
    const side = wing + dots;
    return at(
      x,
      y,
      layers(
        path('M-4 -12Q-8 -34 -22 -38M4 -12Q8 -34 22 -38', { stroke: colours.ink, strokeWidth: 3.4 }),
        toy([-72, -44, 144, 88], side, mirrored(0, side)),
        toy([-16, -18, 32, 36], rect([-12, -14, 24, 28], 8, lit(colour, -0.05))),
      ),
      { scale: size / 130, turn },
    );
  };
  return layers(
    prop('hibiscus', 84, 214, 100) + prop('tulip', 200, 206, 110) + prop('sunflower', 312, 204, 110),
    tie(92, 150, 104, colours.purple, -14),
    tie(206, 74, 140, colours.red, 8),
    tie(314, 122, 100, colours.blue, 18),
    tie(66, 52, 76, colours.orange, -22),
    tie(336, 36, 64, colours.pink, 14),
  );
}

/** The private shower. */
function rainUmbrella(): string {
  const random = chance(3);
  const drops = Array.from(
    { length: 24 },
    (_, i) => d`M${116 + (i % 8) * 20 + random() * 12} ${116 + Math.floor(i / 8) * 36 + random() * 22}l-4 15`,
  ).join('');
  return layers(
    ellipse(176, 242, 112, 14, { fill: '#5fc4f0', fillOpacity: 0.85 }),
    path(drops, { stroke: '#3fa8ea', strokeWidth: 5 }),
    prop('umbrella', 190, 100, 206),
    prop('duck', 164, 188, 122),
    path('M84 238q12 -6 24 0M226 244q12 -6 24 0', { stroke: '#fff', strokeWidth: 3 }),
    prop('sun', 334, 52, 84),
  );
}

/** The cap that needs no bus. */
function propellerCap(): string {
  const flying = {
    ...poses.cheer,
    eyes: [1.1, 1.1],
    left: { x: 40, y: 216, hand: 'open', at: 'front' },
    right: { x: 260, y: 216, hand: 'open', at: 'front' },
  } as const;
  return layers(
    someone(184, 252, 196, { ...cast.tim, hairStyle: 'parted' }, { how: flying, stride: 'run' }),
    toy(
      [140, 34, 90, 60],
      path('M154 88C152 50 216 50 214 88Z', colours.red),
      path('M184 57C176 64 174 76 174 88H194C194 76 192 64 184 57Z', colours.yellow),
      path('M184 58V42', { stroke: '#5a5478', strokeWidth: 6 }),
    ),
    ellipse(184, 37, 84, 10, { fill: '#fff', fillOpacity: 0.55 }),
    toy(
      [96, 24, 180, 26],
      path(
        'M184 37C150 26 116 28 106 36C122 46 156 46 184 37C218 28 252 30 262 38C246 48 212 46 184 37Z',
        colours.blue,
      ),
    ),
    prop('dove', 318, 110, 80),
  );
}

/** Rabbits wear people. */
function humanSlippers(): string {
  const slipper = (x: number, who: CastName, colour: string) =>
    layers(
      toy([x - 54, 190, 108, 62], ellipse(x, 226, 50, 23, colour)),
      lookingOut(x, 206, 78, who, 'cheer'),
    );
  return layers(
    shade(190, 250, 230),
    toy(
      [110, 96, 160, 130],
      path('M136 216C120 150 150 112 190 112C230 112 260 150 244 216Z', downward('#8fc8ff', '#4a90e0')),
      path('M190 116V214', { stroke: '#fff', strokeWidth: 4 }),
    ),
    toy(
      [100, 130, 180, 70],
      ellipse(126, 158, 18, 28, '#8fc8ff', 24),
      ellipse(254, 158, 18, 28, '#8fc8ff', -24),
    ),
    prop('rabbit-face', 190, 76, 146),
    slipper(134, 'tim', colours.orange) + slipper(246, 'nina', colours.orange),
  );
}

/** Without a shop, and without leaving the house. */
function selfKnitter(): string {
  const scarf = 'M44 132H132V238H44Z';
  const yarn = 'M300 92C280 20 180 30 140 96';
  return layers(
    shade(250, 250, 210),
    prop('ewe', 262, 156, 200),
    toy(
      [282, 84, 92, 90],
      path('M300 96C330 84 366 108 362 140C350 164 318 160 304 146C290 130 288 108 300 96Z', '#ffc2cc'),
    ),
    cord(yarn, '#fff', 4.6),
    toy([40, 128, 96, 114], knitted(scarf, [44, 132, 88, 106], '#f6f0ff', 12)),
    toy(
      [4, 76, 190, 76],
      path('M22 140L166 98M10 104L154 146', { stroke: colours.orange, strokeWidth: 7 }),
      circle(166, 98, 7, colours.red),
      circle(10, 104, 7, colours.red),
    ),
  );
}

/** He has worked in the cloakroom for years. */
function deerCloakroom(): string {
  return layers(
    shade(196, 250, 170),
    prop('deer', 196, 160, 200),
    prop('top-hat', 130, 52, 66, { turn: -14 }),
    prop('billed-cap', 200, 52, 60, { turn: 12 }),
    prop('scarf', 186, 132, 58),
    prop('closed-umbrella', 250, 104, 92),
    prop('handbag', 92, 116, 56),
    prop('ticket', 132, 134, 42, { turn: -20 }),
  );
}

/** Tonight she goes dancing. */
function heeledHippo(): string {
  return layers(
    shade(190, 250, 260),
    prop('hippopotamus', 186, 112, 236),
    many(
      (x, y, size) => prop('high-heeled-shoe', x, y, size, { flip: true }),
      [230, 198, 54],
      [266, 198, 54],
      [150, 218, 62],
      [188, 226, 62],
    ),
    prop('ribbon', 116, 50, 56, { turn: -16 }),
    prop('handbag', 50, 214, 64),
  );
}

/** A trick that rabbits know. */
function pulledMagician(): string {
  return layers(
    shade(244, 250, 190),
    prop('top-hat', 244, 186, 164, { turn: 180 }),
    ellipse(244, 128, 58, 13, '#1d1830'),
    clipped(
      rect([0, -40, 380, 168], 0, '#000') + ellipse(244, 128, 58, 13, '#000'),
      prop('person-in-tuxedo', 244, 78, 140),
    ),
    prop('rabbit', 92, 172, 168, { flip: true }),
    prop('magic-wand', 136, 70, 100),
    prop('sparkles', 336, 66, 56),
  );
}

const neck: [x: number, y: number, colour: string][] = [
  [152, 78, colours.red],
  [156, 100, colours.blue],
  [160, 122, colours.green],
  [166, 146, colours.purple],
];

/** Nobody could tell him where a tie belongs. */
function tiedGiraffe(): string {
  const tie = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      toy(
        [-16, -10, 32, 62],
        path('M-7 -4H7L5 6L11 36L0 48L-11 36L-5 6Z', downward(lit(colour, 0.06), lit(colour, -0.05))),
        path('M-9 -7H9L5 7H-5Z', lit(colour, -0.06)),
      ),
      { turn: 8 },
    );
  return layers(
    shade(190, 250, 170),
    prop('giraffe', 190, 130, 246),
    many(tie, ...neck),
    prop('briefcase', 306, 214, 74),
  );
}

/** After years alone in the drawer. */
function sockWedding(): string {
  return layers(
    shade(130, 250, 110) + shade(258, 250, 110),
    toy(
      [30, 20, 140, 200],
      path('M86 54C54 90 66 150 34 206C60 214 76 200 96 206H150C146 140 160 100 150 54Z', {
        fill: '#ffffff',
        fillOpacity: 0.95,
      }),
    ),
    at(116, 168, sock('#ff8fb8', '#fff'), { scale: 1.4 }),
    at(268, 168, mirrored(0, sock('#ff8fb8', '#fff')), { scale: 1.4 }),
    face(116, 126, 52, 'laughing') + face(268, 126, 52, 'happy', { look: [-1, 0] }),
    prop('rose', 88, 70, 40) + prop('rose', 116, 62, 44) + prop('rose', 144, 70, 40),
    prop('top-hat', 268, 56, 84),
    prop('ribbon', 268, 168, 46),
    prop('two-hearts', 192, 62, 70),
    prop('bouquet', 194, 180, 62),
  );
}

/** Central heating for the head. */
function stoveHat(): string {
  const hat = 'M104 146C98 60 138 26 190 26C242 26 282 60 276 146Z';
  return layers(
    toy([224, 0, 50, 70], rect([232, 14, 28, 50], 3, '#d9694f'), rect([226, 8, 40, 12], 4, '#b04a3a')),
    prop('dashing-away', 306, 22, 56, { flip: true }),
    prop('child', 190, 178, 178),
    toy([96, 20, 188, 134], knitted(hat, [100, 24, 180, 124], '#4a90e8', 14)),
    toy(
      [88, 120, 204, 44],
      knitted(
        'M104 128H276Q288 128 288 142Q288 156 276 156H104Q92 156 92 142Q92 128 104 128Z',
        [92, 128, 196, 30],
        '#fff0c4',
        12,
      ),
    ),
    rect([164, 62, 52, 48], 10, { fill: '#5a2f3a', stroke: '#ffd25a', strokeWidth: 6 }),
    prop('fire', 190, 88, 42),
  );
}

/** How ladybirds get their spots. */
function buttonLadybird(): string {
  const button = (x: number, y: number, radius: number, turn = 0) =>
    at(
      x,
      y,
      layers(
        toy(
          [-radius, -radius, radius * 2, radius * 2],
          circle(0, 0, radius, '#4a4460'),
          circle(0, 0, radius * 0.74, '#5f5880'),
        ),
        path('M-4 -4L4 4M4 -4L-4 4', { stroke: '#ff9a4a', strokeWidth: 3 }),
      ),
      { turn },
    );
  return layers(
    shade(176, 250, 250),
    legs(
      '#4a4460',
      colours.yellow,
      -1,
      [120, 206, 112, 224, 104, 238],
      [176, 210, 176, 226, 172, 240],
      [234, 206, 242, 222, 246, 238],
    ),
    toy(
      [26, 90, 110, 120],
      path('M60 112Q50 84 34 82M92 104Q92 76 80 70', { stroke: '#4a4460', strokeWidth: 5 }),
      circle(80, 152, 46, '#4a4460'),
    ),
    toy(
      [80, 50, 220, 170],
      path(
        'M92 204C84 110 130 62 192 62C252 62 294 116 290 204Q190 222 92 204Z',
        downward('#ff7a6a', colours.red, '#c92f3a'),
      ),
    ),
    path('M168 64Q214 130 206 212', { stroke: colours.ink, strokeWidth: 3.4 }),
    button(138, 116, 19) + button(122, 170, 19, 30) + button(176, 166, 17, 10) + button(240, 112, 19, 50),
    button(250, 166, 19),
    path('M252 164C276 140 300 150 316 110', { stroke: '#ff9a4a', strokeWidth: 3.4 }),
    prop('sewing-needle', 328, 76, 92),
    face(74, 150, 56, 'laughing'),
  );
}

/** Nobody takes the dog out. */
function invisibleMan(): string {
  return layers(
    shade(146, 250, 130) + shade(300, 250, 100),
    prop('top-hat', 146, 36, 76),
    prop('sunglasses', 146, 76, 62),
    prop('coat', 146, 150, 148),
    prop('mans-shoe', 112, 232, 56, { flip: true }) + prop('mans-shoe', 172, 232, 56, { flip: true }),
    path('M204 166C236 200 250 176 268 190', { stroke: colours.red, strokeWidth: 5 }),
    prop('poodle', 304, 198, 112),
    prop('gloves', 210, 160, 34),
  );
}

/** Size 45, with sails. */
function bootBoat(): string {
  return layers(
    toy(
      [160, 0, 170, 170],
      path('M214 160V12', { stroke: '#a9774a', strokeWidth: 8 }),
      path('M222 18C290 40 300 100 286 132H222Z', '#fff'),
      path('M222 46H288L294 72H222ZM222 100H292L288 126H222Z', colours.red),
      path('M206 30C170 70 160 104 158 130H206Z', '#ffe9c4'),
    ),
    prop('hiking-boot', 186, 164, 180, { flip: true }),
    prop('mouse', 248, 150, 60) + prop('mouse', 150, 88, 46),
    path('M-10 226q24 -18 48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0V290H-10Z', {
      fill: '#2f9fdc',
      fillOpacity: 0.94,
    }),
    path('M-10 226q24 -18 48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0t48 0', { stroke: '#fff', strokeWidth: 5 }),
  );
}

const openSea = (width: number, height: number) =>
  coast(width, height, 'open', 'day', 2) + sea([0, height * 0.5, width, height * 0.5]);

export const clothes: Stories = {
  real: {},
  fake: {
    159: told(wildBowTies, habitat, 'meadow', 1),
    170: told(rainUmbrella, habitat, 'meadow', 4),
    181: told(humanSlippers, room, 'parlour', 1),
    192: told(heeledHippo, street, 14),
    203: told(propellerCap, overTheClouds, 'day', 3),
    214: told(deerCloakroom, room, 'parlour', 2),
    225: told(stoveHat, habitat, 'ice', 2),
    236: told(pulledMagician, room, 'hall', 3),
    247: told(tiedGiraffe, street, 16),
    258: told(sockWedding, habitat, 'rays', 4),
    269: told(invisibleMan, street, 6),
    280: told(buttonLadybird, habitat, 'meadow', 6),
    291: told(bootBoat, openSea),
    302: told(selfKnitter, habitat, 'meadow', 7),
  },
};
