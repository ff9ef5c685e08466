// Boats of many peoples on open water with their crews, the keel at the foot, up to 100 high and 140 long.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import type { Pose } from '../../../kit/animals/pose.ts';
import { lit } from '../../../kit/colour.ts';
import { across, at, circle, clipped, d, downward, layers, path, rect } from '../../../kit/svg.ts';

/** An animal that sits aboard at (x, y); the boat's side is drawn over its feet. */
const sailor = (name: AnimalName, x: number, y: number, size = 44, change: Partial<Pose> = {}) =>
  at(x, y, smallAnimal(name, 'glad', { wave: 0, ...change }), { scale: size / 150 });

/** A gondola: black, with an iron comb at the bow and one long oar. */
function gondola(): string {
  // The one base colour from which the hull's lighter top and darker bottom are mixed.
  const hull = '#3a3560';
  // The hat has fixed coordinates, so it fits only while the kitten keeps this place, size and
  // level head; move one and the other must follow. The paw at (60.5, -33) lies on the oar, which
  // runs from (54, -56) to (72, 8). The hull comes after the kitten to hide its feet, and the
  // cabin after the hull.
  return layers(
    sailor('kitten', 32, -8, 56, { look: [-0.8, 0], wave: 1, tilt: 0, neck: 0 }),
    // His straw hat, and the oar in his paw.
    path('M14 -62Q32 -56 50 -62Q46 -66 43 -66L41 -75H23L21 -66Q18 -66 14 -62Z', '#f7cf5a'),
    path('M21 -66Q32 -63 43 -66', { stroke: '#e0483f', strokeWidth: 3 }),
    path('M54 -56L72 8', { stroke: '#d99a4a', strokeWidth: 4 }) + circle(60.5, -33, 4.8, '#ffffff'),
    path(
      'M-66 -38C-62 -26 -54 -12 -36 -8H34C50 -10 60 -22 66 -40L69 -39C68 -16 54 6 32 8H-30C-54 6 -68 -14 -70 -36Z',
      downward(lit(hull, 0.12), hull, lit(hull, -0.08)),
    ),
    path('M-67 -46H-74V-43H-70V-41H-75V-38H-70V-36H-75V-33H-69L-66 -34Z', '#dfe6f2'),
    path('M-52 -14C-44 -8 -40 -7 -34 -7H32C44 -8 50 -12 54 -18', { stroke: '#ffc22a', strokeWidth: 2.4 }),
    path('M-20 -8C-20 -22 -14 -24 -8 -24H6V-8Z', downward('#ff6a5a', '#c9362f')),
  );
}

/**
 * Built from back to front: mast, sail, yard, crew, hull, and last the shields, which hang on the
 * outside of the hull.
 */
function longship(): string {
  const wood = '#b5713f';
  // Four bars 8 wide and 16 apart, so red and white are equally broad. They are plain rectangles,
  // some of them longer than the sail is there.
  const stripes = [-22, -6, 10, 26].map((x) => rect([x, -92, 8, 52], 0, '#e0483f'));
  // The outline is used twice, once filled as cloth and once as the clip that trims the straight
  // bars to the curved edges. Sharing it keeps the two in step.
  const sail = 'M-30 -88Q2 -94 34 -88Q30 -64 36 -42Q2 -36 -32 -42Q-24 -64 -30 -88Z';
  // The crew stands in front of the sail but behind the hull, which hides their feet. Shields
  // change colour by the parity of their index: the first at x -36 is blue, the next at -22
  // yellow.
  return layers(
    rect([-1.6, -99, 3.2, 92], 1, '#8a5a34'),
    path(sail, '#fff6e2'),
    clipped(path(sail, '#000'), layers(stripes)),
    path('M-34 -89H38', { stroke: '#8a5a34', strokeWidth: 3 }),
    sailor('fox', -34, -12) + sailor('bear', 34, -12, 42),
    path(
      'M-58 -30C-66 -36 -68 -48 -60 -54C-54 -57 -50 -52 -53 -48C-60 -48 -56 -34 -46 -22H46C56 -32 60 -44 54 -50C50 -53 52 -59 58 -58L70 -52L64 -48C66 -34 56 4 36 8H-34C-50 6 -58 -14 -58 -30Z',
      downward(lit(wood, 0.08), wood, lit(wood, -0.12)),
    ),
    path('M-48 -12Q0 -6 50 -14M-42 -2Q0 3 44 -3', { stroke: lit(wood, -0.16), strokeWidth: 1.8 }),
    [-36, -22, -8, 6, 20, 34].map((x, i) =>
      layers(circle(x, -20, 6.6, i % 2 ? '#ffc61f' : '#3f9fe0'), circle(x, -20, 2.4, '#e9eef7')),
    ),
    circle(59, -53, 1.2, '#fff'),
  );
}

/** A junk with battened sails like fans. */
function junk(): string {
  const [wood, cloth] = ['#a8623a', '#f0703a'];
  // Here foot is a y coordinate, so it is negative above the water, and height is taken away from
  // it. The sail at 6 with foot -26, width 44 and height 70 has its peak at (14.8, -96), just
  // under the mast top at -99.
  const sail = (x: number, foot: number, width: number, height: number) => {
    // The right edge bulges out to a control point at 0.62 of the width, and the lower right
    // corner hangs 3 below the foot, which gives the fan its slant.
    const line = d`M${x - width * 0.4} ${foot}L${x - width * 0.5} ${foot - height * 0.5}Q${x - width * 0.34} ${foot - height * 0.9} ${x + width * 0.2} ${foot - height}Q${x + width * 0.62} ${foot - height * 0.6} ${x + width * 0.56} ${foot + 3}Z`;
    // Each batten climbs to the right, because its left end rises by 0.92 of its share of the
    // height and its right end by 1.04. For the sail 70 high the top one goes from -77.5 to -84.2.
    const battens = [0.2, 0.4, 0.6, 0.8].map(
      (up) =>
        d`M${x - width * 0.5} ${foot - height * up * 0.92}L${x + width * 0.62} ${foot - height * up * 1.04}`,
    );
    // The battens reach past the cloth on purpose of a simple straight line; the clip with the
    // same outline cuts them at the edge.
    return layers(
      path(line, across(lit(cloth, 0.08), cloth, lit(cloth, -0.1))),
      clipped(path(line, '#000'), path(battens.join(''), { stroke: '#8f2f2a', strokeWidth: 1.8 })),
    );
  };
  // Masts come first so that the sails cover them, then the crew, then the hull over the crew's
  // feet. The eye is a white disc with a smaller dark one on the same centre.
  return layers(
    rect([2, -99, 3, 90], 1, '#6b4434'),
    rect([-37, -72, 2.4, 60], 1, '#6b4434'),
    sail(-36, -26, 28, 42),
    sail(6, -26, 44, 70),
    sail(46, -34, 20, 28),
    sailor('mouse', -22, -6, 42) + sailor('raccoon', 26, -6, 42),
    path(
      'M-66 -24L-46 -16H34L38 -28H60L56 -10C52 4 44 8 34 8H-34C-52 8 -62 -8 -66 -24Z',
      downward(lit(wood, 0.08), wood, lit(wood, -0.12)),
    ),
    path('M-58 -10H54M-50 0H50', { stroke: lit(wood, -0.16), strokeWidth: 1.8 }),
    circle(-48, -8, 3.4, '#fff6e2'),
    circle(-48, -8, 1.5, '#33234a'),
  );
}

/** A hunter of the north in his skin boat. */
function kayak(): string {
  const hide = '#e0b070';
  // The arms are drawn apart from the hare, since they must lie over the hull while the body sits
  // behind it. Paddle goes over arms and paws over paddle, so the paws seem to grip. The shaft
  // falls 1 in 5 from (-48, -33), which gives -27.8 at x -22 and -18.2 at x 26, right under the
  // paws at -28 and -18. Move the paddle and the paws must move too.
  return layers(
    sailor('hare', 2, -4, 78, { look: [0.6, 0.2], ears: -0.9 }),
    path(
      'M-72 -6C-50 -14 -30 -16 0 -16C30 -16 54 -14 74 -8C54 6 30 8 0 8C-30 8 -54 6 -72 -6Z',
      downward(lit(hide, 0.08), hide, lit(hide, -0.14)),
    ),
    path('M-14 -14Q2 -20 18 -14Q2 -8 -14 -14Z', '#7a4a34'),
    path('M-9 -30L-22 -28M13 -30L26 -19', { stroke: '#d9aa6c', strokeWidth: 7.6 }),
    path('M-48 -33L52 -13', { stroke: '#a8623a', strokeWidth: 3.6 }),
    path('M-70 -43Q-52 -43 -42 -31Q-58 -27 -70 -43ZM74 -3Q60 1 46 -14Q62 -21 74 -3Z', '#e8964a'),
    circle(-22, -28, 4.8, '#fff3e2'),
    circle(26, -18, 4.8, '#fff3e2'),
  );
}

/** Two hulls side by side, tied to each other, and a sail like a crab's claw: it crossed the Pacific. */
function doubleCanoe(): string {
  const [wood, mat] = ['#b5713f', '#f2d79a'];
  // The two spars drawn first follow the long edges of this claw from its lower corner near (-6,
  // -24). The same outline also clips the mat's weave lines, which overrun it.
  const sail = 'M-6 -24C-34 -40 -40 -76 -20 -99C-14 -82 0 -68 34 -66C40 -46 22 -26 -6 -24Z';
  // Both hulls share this shape, 120 long, with the deck 12 above y and the bottom 3 below it. The
  // right end rises 26 and the left 24.
  const hull = (x: number, y: number, colour: string) =>
    path(
      d`M${x - 60} ${y - 24}C${x - 52} ${y - 8} ${x - 42} ${y + 2} ${x - 26} ${y + 3}H${x + 26}C${x + 42} ${y + 2} ${x + 52} ${y - 8} ${x + 60} ${y - 26}L${x + 46} ${y - 12}H${x - 46}Z`,
      downward(lit(colour, 0.08), colour, lit(colour, -0.12)),
    );
  // The far hull is set 24 to the right of the near one and 22 higher, and is darker, which gives
  // depth. The order carries the effect: far sailor, far hull, lashings, near sailor, near hull.
  // The lashings thus lie on the far hull while their lower ends vanish behind the near one.
  return layers(
    path('M-6 -22L-20 -99M-6 -22L36 -66', { stroke: '#8a5a34', strokeWidth: 3 }),
    path(sail, across(lit(mat, 0.04), mat, lit(mat, -0.08))),
    clipped(
      path(sail, '#000'),
      path('M-34 -46L0 -24M-38 -66L8 -26M-32 -84L18 -30M-18 -92L28 -40M-4 -80L34 -52', {
        stroke: '#c99a5a',
        strokeWidth: 1.6,
      }),
    ),
    sailor('beaver', 34, -26, 42),
    hull(14, -20, lit(wood, -0.1)),
    path('M-18 -24L-36 2M12 -24L-6 2M42 -24L24 2', { stroke: '#f2d79a', strokeWidth: 4.4 }),
    sailor('hedgehog', -30, -4, 42),
    hull(-10, 2, wood),
  );
}

/** Bundles of reed from a mountain lake, with a puma's head. */
function reedBoat(): string {
  const reed = '#e8c05a';
  // Bands start higher towards the ends because the deck rises there: at x 0 the top is -17, at x
  // 44 it is -20.5. All of them end at 8, the bottom of the hull.
  const ties = [-44, -30, -15, 0, 15, 30, 44].map(
    (x) => d`M${x} ${-17 - Math.abs(x) * 0.08}Q${x + 4} -4 ${x} 8`,
  );
  // Reed lines and bands are painted after the hull, as they lie on its surface. The eye and the
  // mouth lines belong to the raised left end, so they must move with the hull's outline.
  return layers(
    rect([-4, -92, 3.4, 78], 1, '#8a5a34'),
    path('M-30 -86H26L22 -34H-26Z', across('#fff6e2', '#f2dfb8')),
    path('M-32 -86H28M-28 -34H24', { stroke: '#8a5a34', strokeWidth: 3 }),
    path('M-14 -66L-3 -78L8 -66L-3 -54Z', '#e0683a'),
    sailor('squirrel', -26, -10, 42) + sailor('kitten', 22, -10, 42),
    path(
      'M-52 -16C-62 -26 -66 -42 -72 -44L-62 -56L-52 -46C-50 -34 -46 -24 -36 -20H36C48 -24 54 -36 56 -50L68 -44C68 -20 54 6 34 8H-34C-44 6 -50 -4 -52 -16Z',
      downward(lit(reed, 0.08), reed, lit(reed, -0.13)),
    ),
    path('M-44 -10Q0 -4 50 -14M-40 0Q0 4 42 -2', { stroke: lit(reed, -0.16), strokeWidth: 2 }),
    path(ties.join(''), { stroke: '#a8703a', strokeWidth: 2.6 }),
    circle(-62, -48, 1.8, '#33234a'),
    path('M-72 -44L-64 -42M-60 -57L-57 -51', { stroke: '#a8703a', strokeWidth: 2.2 }),
  );
}

/** Three rows of oars, and a bronze beak at the bow. */
function trireme(): string {
  const wood = '#c97f45';
  // Twelve strokes 7.4 apart, starting from x -42 up to 39.4. Each leans 7 to the left and drops
  // from -8 to 12, so the blades reach 4 below the hull's bottom at 8.
  const oars = Array.from({ length: 12 }, (_, i) => d`M${-42 + i * 7.4} -8l-7 20`);
  // The two red bands on the sail are curved like its upper and lower edges, so they need no clip.
  // Beak, oars and eye follow the hull because they are fixed to its outside; the beak points
  // left, and so does the ship.
  return layers(
    rect([-3, -98, 4, 82], 1, '#8a5a34'),
    path('M-32 -90Q0 -96 32 -90L27 -46Q0 -52 -28 -46Z', across('#fffaf0', '#f0e0c4')),
    path('M-31 -83Q0 -89 31 -83M-28 -52Q0 -58 28 -52', { stroke: '#e0483f', strokeWidth: 4 }),
    circle(0, -70, 9, '#ffc22a'),
    path('M-34 -91H34', { stroke: '#8a5a34', strokeWidth: 3.4 }),
    sailor('hare', -24, -12) + sailor('raccoon', 26, -12),
    path(
      'M-58 -16C-40 -20 20 -20 44 -22C58 -24 62 -36 54 -48C72 -46 76 -22 64 -4C56 8 44 8 32 8H-46C-56 8 -62 2 -66 -4Z',
      downward(lit(wood, 0.08), wood, lit(wood, -0.13)),
    ),
    path('M-58 -10L-78 -1L-54 5Z', downward('#ffe27a', '#d98f1e')),
    path('M-48 -15H44', { stroke: '#e0483f', strokeWidth: 4 }),
    path(oars.join(''), { stroke: '#ffe0ae', strokeWidth: 2.4 }),
    circle(-51, -6, 4, '#fff6e2') + circle(-51.5, -6, 1.8, '#33234a'),
  );
}

/** A round-bellied ship with crosses on her sails. */
function caravel(): string {
  const wood = '#a8683c';
  // Unlike the junk's sail, foot and height are both counted upwards as positive numbers and
  // negated in the path. The sail at 6 with foot 40, width 44 and height 48 runs from y -40 to
  // -88. Both side edges curve to the right, as if filled by wind. The cross stops 4 short of the
  // top and bottom, so a sail must be well over 8 high.
  const square = (x: number, foot: number, width: number, height: number) =>
    layers(
      path(
        d`M${x - width / 2} ${-foot - height}H${x + width / 2}Q${x + width * 0.62} ${-foot - height / 2} ${x + width / 2} ${-foot}H${x - width / 2}Q${x - width * 0.38} ${-foot - height / 2} ${x - width / 2} ${-foot - height}Z`,
        across('#fffaf0', '#eadcc0'),
      ),
      path(
        d`M${x + 1} ${-foot - height + 4}v${height - 8}M${x - width * 0.26} ${-foot - height / 2}h${width * 0.58}`,
        {
          stroke: '#e0483f',
          strokeWidth: 5,
        },
      ),
    );
  // All masts and the bowsprit are one path underneath the sails. The crew follows the sails and
  // precedes the hull, and the ports are laid on the finished hull.
  return layers(
    path('M-30 -16V-80M6 -16V-99M42 -30V-78M-52 -26L-76 -42', { stroke: '#7a4a2c', strokeWidth: 3.4 }),
    square(6, 40, 44, 48),
    square(-32, 38, 26, 34),
    path('M40 -80L66 -40H38Z', across('#fffaf0', '#eadcc0')),
    sailor('beaver', 48, -22) + sailor('mouse', -12, -10),
    path(
      'M-62 -32L-44 -18H26L32 -34H66L60 -4C56 6 46 8 36 8H-36C-52 8 -60 -10 -62 -32Z',
      downward(lit(wood, 0.1), wood, lit(wood, -0.12)),
    ),
    path('M-54 -10H60M-46 0H54', { stroke: '#ffd27a', strokeWidth: 2.2 }),
    [-24, -6, 12, 40].map((x) => rect([x, -9, 7, 6], 1, '#4a2a2a')),
  );
}

/** A slim, fast ship, her sails set along the keel. */
function schooner(): string {
  const hull = '#2f6fb8';
  // Made once and shared by the three sails, so they are always shaded alike.
  const cloth = across('#ffffff', '#e6eef8');
  // The two sails behind the masts begin 3 to the right of each mast's middle. With a mast 3.4
  // thick this leaves it visible beside the cloth. The white stripe is drawn last to lie on the
  // hull.
  return layers(
    path('M-16 -14V-96M24 -14V-92M-58 -18L-78 -28', { stroke: '#8a5a34', strokeWidth: 3.4 }),
    path('M-13 -88L14 -80V-28H-13Z', cloth),
    path('M27 -84L56 -72V-28H27Z', cloth),
    path('M-19 -90L-70 -26L-19 -30Z', cloth),
    path('M-19 -76L-46 -28', { stroke: '#b9c8dc', strokeWidth: 2 }),
    sailor('fox', 44, -10) + sailor('hedgehog', -34, -10),
    path(
      'M-68 -24C-40 -14 30 -14 66 -22L56 0C52 8 42 8 32 8H-36C-52 8 -62 -8 -68 -24Z',
      downward(lit(hull, 0.08), hull, lit(hull, -0.12)),
    ),
    path('M-62 -14C-36 -6 30 -6 60 -13', { stroke: '#fff', strokeWidth: 3.4 }),
  );
}

/**
 * Level values name these keys, so renaming one breaks the levels that use it. A new boat should
 * take no arguments, stay centred on x 0 and keep its hull's bottom near y 8, as the others do, to
 * sit at the same depth in the water.
 */
export const boats = { gondola, longship, junk, kayak, doubleCanoe, reedBoat, trireme, caravel, schooner };
