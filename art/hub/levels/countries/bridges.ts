// Famous bridges, their piers at the foot, up to 100 high and 150 long.
import { lit } from '../../../kit/colour.ts';
import { across, circle, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { arcade, openings, tapered, wall } from './masonry.ts';

/**
 * Draws bridges as SVG text, one function each, without arguments, centred on x 0 with y falling
 * below zero as things rise. Repeated parts such as towers, arches, hangers and planks come from
 * small local helpers or from lists of x positions. Later layers cover earlier ones, so cables and
 * ties usually come first, and towers or posts last to hide loose ends. Where ties must meet a
 * sagging rope, their ends are computed from the same curve, so the numbers of both have to change
 * together. The table at the end offers the functions by name.
 */
function towerBridge(): string {
  const [stone, blue] = ['#e8cfa0', '#3f9fe0'];
  // The parts overlap slightly so that no gap shows: the base ends at -20 but the shaft starts at
  // -18, and the roof starts at -69 under the shaft's top at -70. The roof ends at -93 and the
  // spike at -99, which keeps the tower within 100.
  const tower = (x: number) =>
    layers(
      wall(x, 0, 30, 20, lit(stone, -0.08)),
      wall(x, -18, 24, 52, stone),
      arcade(x, -26, 20, 1, { height: 16, share: 0.6, dark: '#5a4a72' }),
      openings(x, -46, 20, 3, { height: 8, share: 0.42 }),
      openings(x, -59, 20, 3, { height: 7, share: 0.42 }),
      [-11, 11].map((side) =>
        layers(wall(x + side, -66, 5, 8, stone), tapered(x + side, -74, [6, 0.6], 10, '#6d7fa8')),
      ),
      tapered(x, -69, [20, 1], 24, '#6d7fa8'),
      path(d`M${x} -93v-6`, { stroke: '#ffc22a', strokeWidth: 2 }),
    );
  // The towers come last to cover the ends of the walkways, which reach x 26 while the tower shaft
  // begins at 21.
  return layers(
    path('M-74 -30C-62 -32 -52 -44 -43 -62M74 -30C62 -32 52 -44 43 -62', { stroke: blue, strokeWidth: 4.4 }),
    path('M-66 -31V-26M-60 -34V-26M-53 -41V-26M66 -31V-26M60 -34V-26M53 -41V-26', {
      stroke: '#fff',
      strokeWidth: 1.8,
    }),
    rect([-76, -26, 152, 7], 1, downward(lit(blue, 0.1), lit(blue, -0.1))),
    rect([-26, -64, 52, 5], 1, blue),
    rect([-26, -56, 52, 4], 1, '#fff'),
    path('M-18 -59L-12 -56L-6 -59L0 -56L6 -59L12 -56L18 -59', { stroke: '#fff', strokeWidth: 1.6 }),
    [-33, 33].map(tower),
  );
}

function goldenGate(): string {
  const red = '#f0583a';
  // Legs end at -98 and the top crossbeam at -99. The crossbeams are 14 wide, so they span both
  // legs.
  const mast = (x: number) =>
    layers(
      wall(x, 0, 18, 7, '#c9bfc4'),
      [-5, 5].map((side) => wall(x + side, -5, 4.4, 93, red)),
      [20, 46, 66, 84, 95].map((up) => wall(x, -up, 14, 4, red)),
    );
  // There are 29 hangers, 5 apart from x -70 to 70, each reaching from the deck up to the main
  // cable.
  const hangers = Array.from({ length: 29 }, (_, i) => {
    const x = -70 + i * 5;
    const middle = Math.abs(x) < 38;
    // Between the masts this is the very curve of the cable drawn below: 36 high at x 0 and 94 at
    // x 38. Outside it falls in a line, so x 70 gives 94 - 32 × 1.6 = 42.8, close to the straight
    // cable. Reshape the cable and this must change as well.
    const up = middle ? 36 + 58 * (x / 38) ** 2 : 94 - (Math.abs(x) - 38) * 1.6;
    return d`M${x} -30V${-up}`;
  });
  // The hangers start at -30, inside the deck's band from -32 to -25, so the deck hides their
  // lower ends.
  return layers(
    path(hangers.join(''), { stroke: lit(red, 0.08), strokeWidth: 1.1 }),
    path('M-76 -34L-38 -94Q0 22 38 -94L76 -34', { stroke: red, strokeWidth: 3.2 }),
    rect([-76, -32, 152, 7], 1, downward(lit(red, 0.06), lit(red, -0.1))),
    [-38, 38].map(mast),
  );
}

/** One white arch with a house of shops on its back. */
function rialto(): string {
  const stone = '#fbf0dc';
  // An arched opening whose foot is counted upwards. The half circle on top is part of the height,
  // so the height must be at least half the width. The middle one, 13 wide and 23 high from 57,
  // has straight sides up to -73.5 and its crown at -80.
  const bay = (x: number, foot: number, width: number, height: number) =>
    path(
      d`M${x - width / 2} ${-foot}V${-foot - height + width / 2}A${width / 2} ${width / 2} 0 0 1 ${x + width / 2} ${-foot - height + width / 2}V${-foot}Z`,
      downward('#6a4a66', '#94708a'),
    );
  // The openings go over the sloping shop walls, then the roofs, and the middle house comes last
  // because it stands in front of the rows on both sides.
  return layers(
    path(
      'M-74 0V-24L-14 -56H14L74 -24V0H50C44 -26 24 -38 0 -38C-24 -38 -44 -26 -50 0Z',
      across(lit(stone, 0.02), stone, lit(stone, -0.1)),
    ),
    path('M-54 0C-47 -29 -25 -42 0 -42C25 -42 47 -29 54 0', { stroke: lit(stone, -0.16), strokeWidth: 2 }),
    path('M-74 -26L-14 -58H14L74 -26', { stroke: lit(stone, -0.12), strokeWidth: 3 }),
    path('M-56 -36L-14 -58V-76L-56 -54ZM56 -36L14 -58V-76L56 -54Z', stone),
    [-49, -39.5, -30, -20.5].flatMap((x) => {
      // The feet climb towards the middle with the slope of the shop wall, about 0.52 for each
      // step across: 37.8 at x -49 and 52.7 at x -20.5.
      const foot = 55 - (Math.abs(x) - 16) * 0.52;
      // Each listed x is also mirrored. The foot depends only on the distance from the middle, so
      // one value serves both sides.
      return [bay(x, foot, 6.4, 12), bay(-x, foot, 6.4, 12)];
    }),
    path('M-60 -54L-14 -78V-84L-60 -60ZM60 -54L14 -78V-84L60 -60Z', '#d8704f'),
    wall(0, -57, 26, 28, lit(stone, 0.02)),
    bay(0, 57, 13, 23),
    path('M-17 -84L0 -98L17 -84Z', downward('#e8805c', '#c9583f')),
  );
}

/** Many low arches of plain stone. */
function stoneBridge(): string {
  const stone = '#cfc3c0';
  // The piers stand halfway between the arches below, which are centred 30 apart.
  const piers = [-45, -15, 15, 45];
  // Each arch is 22 wide with its crown at -25, and 8 of solid stone remain between neighbours.
  // The outlines are closed because they are used as holes.
  const spans = [-60, -30, 0, 30, 60].map((x) => d`M${x - 11} 2V-12A11 13 0 0 1 ${x + 11} -12V2Z`);
  // With the even-odd rule, the arches inside the big rectangle become real openings, whichever
  // way they are drawn, and what lies behind shows through.
  return layers(
    `<path fill-rule="evenodd" d="M-78 2V-36H78V2Z${spans.join('')}" fill="${downward(lit(stone, 0.05), lit(stone, -0.08))}"/>`,
    path('M-78 -28H78', { stroke: lit(stone, -0.18), strokeWidth: 1.8 }),
    rect([-80, -42, 160, 7], 1.5, downward(lit(stone, 0.1), lit(stone, -0.02))),
    piers.map((x) =>
      layers(
        path(d`M${x - 6} 2L${x - 4} -22H${x + 4}L${x + 6} 2Z`, across(lit(stone, 0.06), lit(stone, -0.08))),
        wall(x, -42, 3, 14, '#6d6a8a'),
        circle(x, -59, 4, '#ffe27a'),
      ),
    ),
  );
}

/** Five wide arches of granite. */
function londonBridge(): string {
  const granite = '#d6c6b8';
  // The control point at -33 is not the crown: the curve reaches only halfway to it from -9, so
  // the arch peaks at -21. Spans 25 wide and 29 apart leave 4 of stone between them.
  const spans = [-58, -29, 0, 29, 58].map((x) => d`M${x - 12.5} 2V-9Q${x} -33 ${x + 12.5} -9V2Z`);
  // Pointed piers stand in front of the stone between the arches, at the midpoints of the spans.
  // The 27 rail posts run from x -78 to 78, 6 apart, and fill the space between the two rails.
  return layers(
    `<path fill-rule="evenodd" d="M-78 2V-34H78V2Z${spans.join('')}" fill="${downward(lit(granite, 0.05), lit(granite, -0.08))}"/>`,
    [-43.5, -14.5, 14.5, 43.5].map((x) =>
      path(d`M${x - 3} 2V-10L${x} -16L${x + 3} -10V2Z`, across(lit(granite, 0.1), lit(granite, -0.06))),
    ),
    rect([-80, -38, 160, 5], 1, lit(granite, 0.08)),
    rect([-80, -50, 160, 4], 1, lit(granite, 0.08)),
    path(Array.from({ length: 27 }, (_, i) => d`M${-78 + i * 6} -38V-48`).join(''), {
      stroke: lit(granite, -0.02),
      strokeWidth: 2.6,
    }),
  );
}

/** Aerial roots of living trees, grown across a stream. */
function rootBridge(): string {
  const [root, leaf] = ['#9a6a42', '#4fae42'];
  // Four roots, each starting higher than the last. The lowest goes from -40 to -27 in the middle,
  // the highest from -52 to -40.2.
  const strands = [0, 4, 8, 12].map((i) => d`M-58 ${-40 - i}Q0 ${-14 - i * 1.2} 58 ${-40 - i}`);
  const rails = [0, 5].map((i) => d`M-56 ${-64 - i}Q0 ${-38 - i} 56 ${-64 - i}`);
  const ties = Array.from({ length: 15 }, (_, i) => {
    const x = -49 + i * 7;
    // The same drop as the walkway and rails: 13 in the middle and nothing at x 58. It moves both
    // ends of a tie, so every tie stays between the two.
    const sag = 13 * (1 - (x / 58) ** 2);
    // Odd ties lean 4 to the right and even ones 4 to the left, which makes a loose zigzag.
    return d`M${x} ${-50 + sag}L${x + (i % 2 ? 4 : -4)} ${-66 + sag}`;
  });
  // Only the x values are multiplied by side, so -1 gives the mirror image at the same height.
  const trunk = (side: 1 | -1) =>
    path(
      d`M${side * 74} 2C${side * 68} -30 ${side * 70} -60 ${side * 66} -84H${side * 54}C${side * 58} -60 ${side * 56} -34 ${side * 44} 2Q${side * 50} -8 ${side * 56} 2Q${side * 62} -10 ${side * 74} 2Z`,
      across(lit(root, 0.04), lit(root, -0.08)),
    );
  // The zeros are only defaults for the type checker, since every row holds all three numbers.
  const crown = (side: 1 | -1) =>
    [
      [60, -88, 15],
      [46, -82, 11],
      [72, -80, 10],
      [52, -94, 9],
    ].map(([x = 0, y = 0, r = 0]) => circle(side * x, y, r, downward(lit(leaf, 0.1), leaf)));
  // The trunks are painted after the roots to swallow their ends, and the crowns after the trunks.
  // The highest root gets a thin lighter line as a shine.
  return layers(
    path(ties.join(''), { stroke: lit(root, -0.04), strokeWidth: 2 }),
    path(rails.join(''), { stroke: lit(root, 0.06), strokeWidth: 3.2 }),
    path(strands.join(''), { stroke: root, strokeWidth: 4.4 }),
    path(strands[3]!, { stroke: lit(root, 0.14), strokeWidth: 2 }),
    trunk(-1),
    trunk(1),
    crown(-1),
    crown(1),
  );
}

/** Planks on driven piles. */
function woodenBridge(): string {
  const wood = '#b9824e';
  // Legs spread from 5 either side at the top to 9 at the foot, with two crossing braces. The tops
  // at -36 tuck under the deck, which reaches down to -35.
  const trestle = (x: number) =>
    path(
      d`M${x - 9} 2L${x - 5} -36M${x + 9} 2L${x + 5} -36M${x - 8} -8L${x + 6} -28M${x + 8} -8L${x - 6} -28`,
      {
        stroke: lit(wood, -0.1),
        strokeWidth: 4.4,
      },
    );
  // Joined to one string so that posts and handrail can be stroked as a single path. Posts start
  // at -40, within the deck, and end on the rail at -60.
  const posts = Array.from({ length: 9 }, (_, i) => d`M${-72 + i * 18} -40V-60`).join('');
  return layers(
    [-54, -18, 18, 54].map(trestle),
    rect([-80, -44, 160, 9], 1, downward(lit(wood, 0.08), lit(wood, -0.06))),
    path(Array.from({ length: 19 }, (_, i) => d`M${-72 + i * 8} -44v8`).join(''), {
      stroke: lit(wood, -0.16),
      strokeWidth: 1.2,
    }),
    path(`${posts}M-78 -60H78`, { stroke: wood, strokeWidth: 4 }),
  );
}

/** A bridge woven from grass by hand. */
function grassBridge(): string {
  const [rope, rock] = ['#e8c05a', '#a99aa8'];
  // The rope's middle drops by half of sag, as a quadratic curve does: up 46 and sag 34 give -46
  // at the ends and -29 in the middle.
  const curve = (up: number, sag: number) => d`M-56 ${-up}Q0 ${-up + sag} 56 ${-up}`;
  const ties = Array.from({ length: 17 }, (_, i) => {
    const x = -52 + i * 6.5;
    // A share from 1 in the middle to almost 0 at the outermost ties. The 17 it is multiplied by
    // is half the sag of 34 used for the ropes, so the two must change together or the ties miss
    // the ropes.
    const sag = 1 - (x / 56) ** 2;
    return d`M${x} ${-46 + 17 * sag}L${x} ${-72 + 17 * sag}`;
  });
  const cliff = (side: 1 | -1) =>
    path(
      d`M${side * 78} 2V-54L${side * 66} -58L${side * 54} -52L${side * 52} -30L${side * 46} -16L${side * 48} 2Z`,
      across(lit(rock, 0.06), lit(rock, -0.08)),
    );
  // The floor is a broad dark rope with a lighter dashed one 1 higher, which reads as weaving. The
  // posts come last and cover the rope ends at x 56.
  return layers(
    cliff(-1),
    cliff(1),
    path(ties.join(''), { stroke: lit(rope, -0.08), strokeWidth: 1.6 }),
    path(curve(72, 34), { stroke: rope, strokeWidth: 4 }),
    path(curve(46, 34), { stroke: lit(rope, -0.12), strokeWidth: 8 }),
    path(curve(47, 34), { stroke: rope, strokeWidth: 5, strokeDasharray: '3 4' }),
    [-58, 58].map((x) => wall(x, -50, 5, 28, '#8a5a34')),
  );
}

/**
 * Levels pick bridges by these keys, so a rename has to be carried over to them.
 */
export const bridges = {
  towerBridge,
  goldenGate,
  rialto,
  stoneBridge,
  londonBridge,
  rootBridge,
  woodenBridge,
  grassBridge,
};
