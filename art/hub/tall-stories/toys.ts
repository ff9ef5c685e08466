// Toys and games that have ideas of their own.
import { colours, mix, tone } from '../../kit/colour.ts';
import { cow } from '../../kit/hoofed.ts';
import { flatThing } from '../../kit/package-art.ts';
import { cast } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { cloud, stars } from '../../kit/scenery/sky.ts';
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
  group,
  layers,
  type Point,
  path,
  polygon,
  rect,
} from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { arms, face, legs, shade, someone, sweat } from './alive.ts';
import { bed, many } from './props.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { clay, prop, told, toy } from './telling.ts';

/** Every bear needs something to cuddle. */
function bearWithDoll(): string {
  const teddy = prop('teddy-bear', 166, 130, 170);
  const doll = prop('person-standing', 262, 130, 110, { turn: 14 });
  return layers(
    bed(190, 188, 300, colours.yellow, layers(teddy, doll)),
    toy([196, 120, 74, 50], path('M206 150Q232 162 258 142', { stroke: '#9a5a34', strokeWidth: 19 })),
    prop('zzz', 64, 52, 64),
  );
}

/** Kites like a steady wind and a light child. */
function kiteFlyer(): string {
  const line = 'M150 160C190 150 226 126 272 92';
  return layers(
    shade(84, 250, 110),
    path('M236 150C218 160 244 178 226 194C212 206 236 216 224 232', { stroke: '#fff', strokeWidth: 3.4 }),
    path(line, { stroke: '#fff', strokeWidth: 3.4 }),
    someone(276, 166, 150, 'tim', { how: 'cheer', turn: 48 }),
    legs('#ffb02e', colours.red, 1, [72, 206, 66, 224, 62, 240], [92, 206, 100, 224, 102, 240]),
    toy(
      [24, 80, 120, 140],
      path('M82 88L128 142L82 214L36 142Z', '#ff7a6a'),
      path('M82 88L128 142H82Z', colours.yellow),
      path('M82 214L36 142H82Z', '#4ab4f5'),
      path('M82 142L128 142L82 214Z', '#ff9a3a'),
    ),
    face(82, 140, 52, 'laughing', { look: [1, -1] }),
    arms('#ffb02e', [116, 158, 130, 174, 148, 160]),
    many(
      (x, y, turn) => prop('ribbon', x, y, 26, { turn: turn }),
      [230, 164, 20],
      [230, 192, -20],
      [224, 222, 16],
    ),
  );
}

/** It has no dog's life, but one worry. */
function balloonDog(): string {
  const rubber = between([150, 40], [320, 240], '#ff9ad0', '#ff4fa0', '#c92f7a');
  const part = (x: number, y: number, rx: number, ry: number, turn = 0) =>
    toy([x - 60, y - 60, 120, 120], ellipse(x, y, rx, ry, rubber, turn)) +
    ellipse(x - rx * 0.3, y - ry * 0.4, rx * 0.28, ry * 0.16, { fill: '#fff', fillOpacity: 0.75 }, turn - 20);
  return layers(
    shade(86, 250, 110) + shade(262, 250, 180),
    prop('cactus', 76, 168, 158),
    part(322, 122, 11, 29, 24),
    part(302, 202, 16, 42, -8) +
      part(276, 204, 16, 42, 6) +
      part(244, 204, 16, 42, -6) +
      part(218, 202, 16, 42, 8),
    part(260, 154, 56, 24),
    part(214, 118, 16, 36, -14),
    part(232, 56, 13, 27, 20) + part(206, 50, 13, 27, -12),
    part(190, 88, 42, 23),
    face(198, 82, 42, 'frightened', { look: [-1, 0] }),
    sweat(272, 72, 44),
  );
}

/** Two floors, and do not slam the door. */
function cardHouse(): string {
  const homes = [
    { x: 190, y: 14, lodger: 'prince' },
    { x: 126, y: 128, lodger: 'cat' },
    { x: 254, y: 128, lodger: 'couch-and-lamp' },
  ];
  const walls = homes
    .map(({ x, y }) => d`M${x} ${y}L${x - 56} ${y + 112}M${x} ${y}L${x + 56} ${y + 112}`)
    .join('');
  const ceilings = 'M110 127H270M56 243H324';
  const suit = (name: string, x: number, y: number) => at(x - 6.5, y - 6.5, flatThing(name, 13));
  return layers(
    shade(190, 250, 320),
    homes.map(({ x, y }) => path(d`M${x} ${y + 6}L${x - 52} ${y + 110}H${x + 52}Z`, '#ffe38a')),
    homes.map(({ x, y, lodger }) => prop(lodger, x, y + 76, 62)),
    toy([40, 4, 300, 246], path(walls + ceilings, { stroke: '#fff', strokeWidth: 15 })),
    homes.map(({ x, y }) =>
      [24, 56, 88]
        .map((down, i) =>
          layers(
            suit(i % 2 ? 'club-suit' : 'heart-suit', x - down / 2, y + down),
            suit(i % 2 ? 'diamond-suit' : 'spade-suit', x + down / 2, y + down),
          ),
        )
        .join(''),
    ),
    prop('joker', 346, 214, 66, { turn: 12 }),
  );
}

const tab =
  'M-56 -56H-16C-26 -66 -20 -84 0 -84C20 -84 26 -66 16 -56H56V-16C66 -26 84 -20 84 0C84 20 66 26 56 16V56H16C26 46 20 30 0 30C-20 30 -26 46 -16 56H-56V16C-46 26 -30 20 -30 0C-30 -20 -46 -26 -56 -16Z';

/** The piece was under the sofa all the time. */
function missingSky(): string {
  const view = layers(
    rect([-100, -100, 200, 200], 0, downward('#5cc0fa', '#a9e0ff')),
    cloud(-50, -20, 100, 4),
  );
  return layers(
    at(
      118,
      112,
      layers(
        path(tab, '#2a2060'),
        clipped(path(tab, '#000'), stars([-60, -90, 150, 150], 30, 4)),
        path(tab, { stroke: colours.ink, strokeWidth: 5 }),
        path('M-54 -52H-18', { stroke: '#fff', strokeOpacity: 0.5, strokeWidth: 3 }),
      ),
    ),
    at(
      272,
      132,
      layers(
        toy([-64, -92, 156, 156], path(tab, '#7fd0ff')),
        clipped(path(tab, '#000'), view),
        path(tab, { stroke: colours.ink, strokeWidth: 3 }),
      ),
      { turn: 16 },
    ),
    path('M246 24L252 66M330 40L318 84', { stroke: '#fff', strokeWidth: 3 }),
    prop('bird', 246, 22, 58) + prop('bird', 336, 36, 58, { flip: true }),
  );
}

/** Every planet comes back to its master. */
function planetYoyo(): string {
  const skin = downward('#8fe88a', '#3fa85a');
  return layers(
    toy(
      [10, 36, 280, 250],
      path('M140 214Q196 220 244 66', { stroke: '#7fdc7c', strokeWidth: 20 }),
      circle(246, 58, 15, '#8fe88a'),
      path('M250 56L274 48', { stroke: '#8fe88a', strokeWidth: 10 }),
      path('M20 290C18 206 46 176 96 176C146 176 174 206 172 290Z', skin),
    ),
    prop('alien', 96, 104, 150),
    path('M274 50V190', { stroke: '#fff', strokeWidth: 3.6 }),
    circle(274, 49, 7, { stroke: '#fff', strokeWidth: 3.6 }),
    prop('ringed-planet', 276, 194, 136, { turn: -10 }),
    path('M222 132V108M330 132V108M206 150V134M346 150V134', {
      stroke: '#fff',
      strokeOpacity: 0.8,
      strokeWidth: 4,
    }),
  );
}

/** Now we know who ate the honey. */
function bearOnScreen(): string {
  const grey = (colour: string) => mix(tone(colour, 0, 0), '#8fd8ff', 0.55);
  return layers(
    shade(96, 250, 150) + shade(280, 250, 150),
    prop('teddy-bear', 96, 150, 186),
    toy(
      [186, 8, 184, 232],
      path('M246 220V246M314 220V246', { stroke: '#8f9bb0', strokeWidth: 11 }),
      rect([194, 16, 168, 212], 12, '#dfe7f4'),
    ),
    rect([206, 28, 144, 188], 6, downward('#12306a', '#0a1c48')),
    group({ opacity: 0.6 }, prop('teddy-bear', 278, 124, 160, { paint: grey })),
    prop('honey-pot', 278, 146, 56),
    prop('spoon', 312, 112, 34) + prop('candy', 246, 168, 28),
  );
}

/** Blow gently: there is a fish in it. */
function bubbleFish(): string {
  const bubble = (x: number, y: number, radius: number, fish: string, size: number) =>
    layers(
      circle(
        x,
        y,
        radius,
        between([x - radius, y - radius], [x + radius, y + radius], '#d9f7ff', '#8fd8ff', '#e0c9ff'),
      ),
      prop(fish, x, y + 4, size),
      circle(x, y, radius, { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.9 }),
      ellipse(
        x - radius * 0.45,
        y - radius * 0.5,
        radius * 0.26,
        radius * 0.14,
        { fill: '#fff', fillOpacity: 0.95 },
        -40,
      ),
    );
  const blowing = {
    ...{ turn: 0.4, tilt: 4, mouth: 11, smile: 0, open: 0.3, round: 1, teeth: false },
    gaze: [0.8, -0.2],
    brows: [0.7, 0.7],
    right: { x: 232, y: 226, hand: 'fist', angle: -80, at: 'front' },
  } as const;
  return layers(
    at(-40, 42, person({ ...cast.kate, strawHat: undefined }, blowing), { scale: 0.86 }),
    toy(
      [140, 124, 60, 96],
      path('M163 214L164 168', { stroke: colours.purple, strokeWidth: 7 }),
      circle(164, 152, 14, { stroke: colours.purple, strokeWidth: 6 }),
    ),
    bubble(222, 136, 27, 'fish', 36),
    bubble(306, 186, 50, 'tropical-fish', 70),
    bubble(268, 62, 48, 'tropical-fish', 66),
    bubble(344, 88, 32, 'blowfish', 44),
    bubble(190, 42, 24, 'fish', 32),
  );
}

/** Between two moves he needs hay. */
function hungryKnight(): string {
  const squares = Array.from({ length: 24 }, (_, i) => {
    const [column, row] = [i % 8, Math.floor(i / 8)];
    if ((column + row) % 2) return '';
    const edge = (c: number, r: number): Point => [190 + (c - 4) * (46 + r * 9), 172 + r * 32];
    return path(
      polygon([edge(column, row), edge(column + 1, row), edge(column + 1, row + 1), edge(column, row + 1)]),
      '#8a5a34',
    );
  });
  return layers(
    toy(
      [-20, 164, 420, 120],
      path(
        polygon([
          [6, 172],
          [374, 172],
          [482, 268],
          [-102, 268],
        ]),
        '#ffe6bf',
      ),
    ),
    squares,
    shade(186, 232, 150),
    clay('chess-knight', 196, 124, 196, '#f4e2c2'),
    prop('sheaf-of-rice', 296, 176, 104, { turn: -30 }) + prop('sheaf-of-rice', 336, 178, 96, { turn: 6 }),
    prop('bucket', 316, 214, 92),
    prop('chess-pawn', 56, 122, 130),
  );
}

/** At dusk the wild herds come down to the water. */
function wildCarousel(): string {
  return layers(
    shade(118, 250, 170) + shade(266, 250, 120) + shade(342, 250, 70),
    prop('carousel-horse', 274, 150, 150),
    prop('carousel-horse', 112, 134, 226),
    prop('carousel-horse', 336, 208, 80),
    prop('herb', 204, 232, 46) + prop('herb', 40, 240, 40),
  );
}

/** The king has moved in with his court. */
function crabCastle(): string {
  const sandy = (colour: string) => mix(tone(colour, 0.06, 0), '#f2c27a', 0.66);
  return layers(
    shade(190, 246, 300),
    prop('castle', 190, 128, 244, { paint: sandy }),
    prop('crab', 190, 132, 74),
    prop('crown', 190, 92, 38),
    prop('crab', 64, 216, 76) + prop('crab', 316, 216, 76),
    prop('military-helmet', 64, 182, 40) + prop('military-helmet', 316, 182, 40),
    prop('spiral-shell', 258, 238, 34),
  );
}

/** Ten jumps for strawberry, twenty for cream. */
function milkshakeCow(): string {
  const spring = [112, 150, 230, 268].map((x) => d`M${x} 214l-8 8l16 6l-16 6l16 6l-8 8`).join('');
  return layers(
    shade(190, 252, 260),
    path(spring, { stroke: '#8f9ab8', strokeWidth: 4 }),
    toy([60, 190, 260, 40], ellipse(190, 208, 122, 16, colours.blue), ellipse(190, 206, 102, 10, '#3a4a78')),
    at(108, 12, cow({ mood: { lids: 0 } }), { scale: 0.98 }),
    path('M94 182v-26M284 182v-26M110 186v-14M268 186v-14', { stroke: '#fff', strokeWidth: 5 }),
    many(
      (x, y, milk) => {
        const [cx, cy] = [Number(x), Number(y)];
        return layers(
          toy(
            [cx - 34, cy - 70, 70, 126],
            path(d`M${cx + 4} ${cy - 20}L${cx + 18} ${cy - 66}`, { stroke: colours.red, strokeWidth: 7 }),
            path(d`M${cx - 26} ${cy - 22}H${cx + 26}L${cx + 17} ${cy + 50}H${cx - 17}Z`, String(milk)),
            ellipse(cx, cy - 24, 28, 12, '#fff'),
          ),
          prop('cherries', cx - 6, cy - 46, 28),
        );
      },
      [42, 196, '#ffb0cc'],
      [338, 196, '#fff3d6'],
    ),
  );
}

/** The driver has to get out every mile. */
function clockworkTaxi(): string {
  return layers(
    shade(156, 248, 280),
    at(
      -44,
      56,
      layers(
        toy(
          [240, 70, 140, 90],
          path('M250 118H312', { stroke: '#b9c2d6', strokeWidth: 13 }),
          path(
            'M312 118C312 80 366 76 366 104C366 114 352 118 344 118C352 118 366 122 366 132C366 160 312 156 312 118Z',
            '#e3eaf7',
          ),
        ),
        circle(344, 100, 8, '#8f9ab8') + circle(344, 136, 8, '#8f9ab8'),
      ),
    ),
    prop('taxi', 118, 164, 214),
    prop('person-standing', 350, 176, 146),
    prop('billed-cap', 348, 106, 40),
    path('M262 126A44 44 0 0 1 312 128M312 128l-15 1M312 128l-3 -14', { stroke: '#fff', strokeWidth: 5 }),
  );
}

/** A rope that counts along. */
function snakeRope(): string {
  const rope: Point[] = [
    [72, 186],
    [84, 100],
    [140, 34],
    [196, 18],
    [252, 34],
    [304, 100],
    [316, 186],
  ];
  const line = softPath(rope, { open: true });
  return layers(
    shade(60, 250, 90) + shade(328, 250, 90) + shade(196, 250, 80),
    toy([40, 0, 310, 210], path(line, { stroke: '#6fb52f', strokeWidth: 17 })),
    path(line, { stroke: '#b8ee6a', strokeWidth: 8, strokeDasharray: '2 16' }),
    toy([286, 176, 60, 50], ellipse(318, 196, 24, 18, '#7fc43a')),
    face(318, 194, 34, 'worried'),
    prop('chipmunk', 52, 204, 102) + prop('chipmunk', 340, 216, 84, { flip: true }),
    prop('kangaroo', 194, 142, 132),
    path('M166 222v16M192 224v20M218 222v16', { stroke: '#fff', strokeWidth: 5 }),
  );
}

export const toys: Stories = {
  real: {},
  fake: {
    163: told(bearOnScreen, room, 'hall', 4),
    174: told(kiteFlyer, habitat, 'meadow', 2),
    185: told(wildCarousel, valley, 'summer', 'evening', 4),
    196: told(balloonDog, habitat, 'rays', 5),
    207: told(bearWithDoll, room, 'bedroom', 4),
    218: told(planetYoyo, space, { seed: 6 }),
    229: told(bubbleFish, habitat, 'meadow', 10),
    240: told(cardHouse, room, 'parlour', 10),
    251: told(milkshakeCow, habitat, 'meadow', 11),
    262: told(missingSky, valley, 'spring', 'day', 6),
    273: told(hungryKnight, room, 'parlour', 11),
    284: told(crabCastle, coast, 'open', 'day', 4),
    295: told(clockworkTaxi, street, 8),
    306: told(snakeRope, habitat, 'forest', 4),
  },
};
