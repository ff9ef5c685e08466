// Houses as peoples build them, 100 high at most.
import { lit } from '../../../kit/colour.ts';
import { partway, softPath } from '../../../kit/shapes.ts';
import {
  across,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polygon,
  rect,
} from '../../../kit/svg.ts';
import { wall } from './masonry.ts';

function igloo(): string {
  const snow = '#e9f7ff';
  const dome = 'M-56 0C-58 -46 -34 -76 -4 -76C28 -76 52 -46 50 0Z';
  const courses = [14, 29, 43, 56, 67].map((up) => d`M-60 ${-up}Q-4 ${-up + 9} 54 ${-up}`);
  const joints = [
    [0, 14, [-40, -20, 2, 22, 42]],
    [14, 29, [-50, -30, -10, 12, 34]],
    [29, 43, [-38, -18, 2, 22, 40]],
    [43, 56, [-28, -8, 12, 30]],
    [56, 67, [-14, 6]],
  ] as const;
  const seams = joints.flatMap(([low, high, places]) =>
    places.map((x) => d`M${x} ${-low + 5}L${x * 0.95} ${-high + 7}`),
  );
  const tunnel = 'M-2 0V-22C-2 -38 10 -44 24 -44C38 -44 50 -38 50 -22V0Z';
  const blue = { stroke: '#8fc3e6', strokeWidth: 1.8 };
  return layers(
    path(dome, across(lit(snow, 0.03), snow, '#b3dcf5')),
    clipped(path(dome, '#000'), path(courses.join('') + seams.join(''), blue)),
    path(tunnel, { fill: downward('#f4fbff', '#bfe2f7'), stroke: '#8fc3e6', strokeWidth: 1.5 }),
    path('M7 0V-18C7 -28 14 -34 24 -34C34 -34 41 -28 41 -18V0Z', downward('#2a4a7a', '#4f7fb5')),
    path('M-1 -27L8 -24M12 -43L15 -33M36 -43L33 -33M49 -27L40 -24', blue),
  );
}

function yurt(): string {
  const felt = '#fdf3e0';
  const side = 'M-58 0V-34Q0 -26 58 -34V0Q0 8 -58 0Z';
  const roof = 'M-62 -32C-50 -50 -28 -66 -12 -72H12C28 -66 50 -50 62 -32Q0 -22 -62 -32Z';
  const waves = 'q4.6 -8 9.2 0'.repeat(12);
  return layers(
    path(side, across(felt, [0.4, '#fffaf0'], lit(felt, -0.12))),
    path(`M-56 -16${waves}`, { stroke: '#e0523f', strokeWidth: 2.6 }),
    path('M-58 -10Q0 -2 58 -10M-58 -25Q0 -17 58 -25', { stroke: '#2f8fc9', strokeWidth: 1.8 }),
    path(roof, across(lit(felt, -0.01), [0.4, '#fffdf8'], lit(felt, -0.13))),
    path('M-9 -72L-38 -32M-3 -72L-14 -29M3 -72L14 -29M9 -72L38 -32', { stroke: '#d98a3a', strokeWidth: 1.8 }),
    path('M-62 -32Q0 -22 62 -32', { stroke: '#e0523f', strokeWidth: 3 }),
    ellipse(0, -72, 13, 3.8, '#c96a2f'),
    ellipse(0, -72.6, 9, 2.2, '#5a3a3a'),
    rect([-13, -30, 26, 33], 1.5, '#c9432f'),
    [-10.4, 1.2].map((x) => rect([x, -27, 9.2, 27], 1, downward('#ff9a3a', '#e0702a'))),
    [-5.8, 5.8].map((x) => circle(x, -14, 2.6, '#ffe27a')),
  );
}

/** A log house with carved white boards. */
function izba(): string {
  const log = '#c98745';
  const logs = Array.from({ length: 7 }, (_, i) => {
    const y = -4 - i * 6.6;
    return layers(
      rect([-47, y - 6.4, 94, 6.8], 3.2, downward(lit(log, 0.08), log, lit(log, -0.12))),
      [-42, 42].map((x) => circle(x, y - 3, 3.1, '#f0c98a')),
    );
  });
  const gable = polygon([
    [-46, -49],
    [0, -88],
    [46, -49],
  ]);
  const pane = (x: number) =>
    layers(
      rect([x - 8.5, -38, 17, 22], 1, '#fff'),
      path(d`M${x - 10.5} -38L${x} -46L${x + 10.5} -38Z`, '#3f9fe0'),
      rect([x - 5.5, -35, 11, 16], 0.5, downward('#ffe9a0', '#ffc861')),
      path(d`M${x} -35V-19M${x - 5.5} -29H${x + 5.5}`, { stroke: '#fff', strokeWidth: 1.5 }),
      rect([x - 11, -17, 22, 3], 1, '#3f9fe0'),
    );
  const teeth = (from: Point, to: Point) =>
    Array.from({ length: 9 }, (_, i) => {
      const [x, y] = partway(from, to, (i + 0.5) / 9);
      return circle(x, y + 3.2, 2.1, '#fff');
    });
  return layers(
    wall(24, -68, 11, 26, '#d8604a'),
    wall(24, -92, 14, 3, '#b94a38'),
    rect([-49, -4, 98, 4], 1, '#9a93a8'),
    logs,
    path(gable, downward('#e0a35f', '#c98745')),
    path('M-20 -49V-70M-10 -49V-79M0 -49V-87M10 -49V-79M20 -49V-70M30 -49V-62M-30 -49V-62', {
      stroke: lit(log, -0.1),
      strokeWidth: 1.2,
    }),
    circle(0, -63, 6, '#fff'),
    circle(0, -63, 4, '#ffd27a'),
    [-27, 0, 27].map(pane),
    teeth([-54, -46], [0, -91]),
    teeth([0, -91], [54, -46]),
    path('M-54 -45L0 -92L54 -45', { stroke: '#a8432f', strokeWidth: 6 }),
    path('M-54 -47L0 -94L54 -47', { stroke: '#e0705a', strokeWidth: 2 }),
  );
}

/** A house on poles above wet ground, under a palm-leaf roof. */
function stiltHouse(): string {
  const [bamboo, thatch] = ['#e0b264', '#d9a050'];
  const poles = [-36, -12, 12, 36].map((x) =>
    rect([x - 2.4, -34, 4.8, 34], 1.5, across(lit(bamboo, -0.04), lit(bamboo, -0.2))),
  );
  const rungs = [5, 12, 19, 26].map((up) => d`M${-9 + up * 0.14} ${-up}H${9 - up * 0.14}`);
  const roof = softPath([
    [0, -97],
    [26, -76],
    [58, -54],
    [40, -51],
    [0, -53],
    [-40, -51],
    [-58, -54],
    [-26, -76],
  ]);
  const straws = [-40, -27, -13, 0, 13, 27, 40].map((x) => d`M${x * 0.18} -92Q${x * 0.5} -72 ${x} -54`);
  return layers(
    poles,
    rect([-50, -36, 100, 5], 1.5, downward('#c98d4a', '#9a6232')),
    wall(0, -36, 76, 22, bamboo),
    path(Array.from({ length: 14 }, (_, i) => d`M${-35 + i * 5.4} -36V-58`).join(''), {
      stroke: lit(bamboo, -0.12),
      strokeWidth: 1.2,
    }),
    rect([-8, -54, 16, 18], 1, '#5a3a3a'),
    [-25, 25].map((x) => rect([x - 6, -52, 12, 9], 1, '#5a3a3a')),
    path(roof, downward(lit(thatch, 0.08), thatch, lit(thatch, -0.1))),
    path(straws.join(''), { stroke: lit(thatch, -0.14), strokeWidth: 1.5 }),
    path(`M-9 0L-6 -34M9 0L6 -34${rungs.join('')}`, { stroke: '#8a5a34', strokeWidth: 2.4 }),
  );
}

/** White walls under a cone of loose stones. */
function trullo(): string {
  const [white, stone] = ['#fffaf0', '#a9a0b4'];
  const roof = (x: number, foot: number, width: number, height: number) => {
    const w = width / 2;
    const line = d`M${x - w} ${-foot}Q${x - w * 0.5} ${-foot - height * 0.62} ${x - 3} ${-foot - height}H${x + 3}Q${x + w * 0.5} ${-foot - height * 0.62} ${x + w} ${-foot}Z`;
    const rows = Array.from(
      { length: 8 },
      (_, i) =>
        d`M${x - w} ${-foot - i * (height / 8)}Q${x} ${-foot + 5 - i * (height / 8)} ${x + w} ${-foot - i * (height / 8)}`,
    );
    return layers(
      path(line, across(lit(stone, 0.08), stone, lit(stone, -0.1))),
      clipped(path(line, '#000'), path(rows.join(''), { stroke: lit(stone, -0.14), strokeWidth: 1.6 })),
      path(d`M${x} ${-foot - height + 1}v-5`, { stroke: white, strokeWidth: 4 }),
      circle(x, -foot - height - 7, 3.6, white),
    );
  };
  return layers(
    wall(30, 0, 50, 30, white),
    roof(30, 29, 58, 38),
    wall(-18, 0, 64, 34, white),
    roof(-18, 33, 74, 54),
    path('M-30 0V-16A11 11 0 0 1 -8 -16V0Z', downward('#8a5a3a', '#6a4230')),
    rect([32, -20, 11, 10], 5, '#5a6a9a'),
    circle(-18, -56, 6.5, { fill: 'none', stroke: white, strokeWidth: 3 }),
  );
}

/** A house dug into a slope, with grass growing on the roof. */
function turfHouse(): string {
  const [grass, wood] = ['#6fbf45', '#a8483a'];
  const gable = (x: number, width: number, height: number) => {
    const w = width / 2;
    return layers(
      path(
        d`M${x - w - 7} 0V${-height * 0.42}Q${x - w * 0.6} ${-height * 0.86} ${x} ${-height - 8}Q${x + w * 0.6} ${-height * 0.86} ${x + w + 7} ${-height * 0.42}V0Z`,
        across(lit(grass, 0.06), grass, lit(grass, -0.1)),
      ),
      path(
        d`M${x - w} 0V${-height * 0.42}L${x} ${-height + 5}L${x + w} ${-height * 0.42}V0Z`,
        downward(lit(wood, 0.05), wood),
      ),
      path(
        Array.from({ length: 5 }, (_, i) => d`M${x - w + ((i + 1) * width) / 6} 0V${-height * 0.46}`).join(
          '',
        ),
        { stroke: lit(wood, -0.1), strokeWidth: 1.4 },
      ),
      path(d`M${x - w} ${-height * 0.42}L${x} ${-height + 5}L${x + w} ${-height * 0.42}`, {
        stroke: '#fff',
        strokeWidth: 3.4,
      }),
      rect([x - 5, -height * 0.62, 10, 9], 1, { fill: '#ffe9a0', stroke: '#fff', strokeWidth: 2 }),
    );
  };
  return layers(
    path(
      'M-70 0C-66 -24 -50 -36 -30 -44H30C50 -36 66 -24 70 0Z',
      across(lit(grass, 0.04), lit(grass, -0.08)),
    ),
    gable(-36, 32, 62),
    gable(36, 32, 62),
    gable(0, 34, 74),
    rect([-6, -24, 12, 24], 1, '#ffc61f'),
  );
}

/** A farmhouse under a steep roof of straw, like two hands in prayer. */
function prayingHands(): string {
  const [straw, wood] = ['#b98f5a', '#7a5240'];
  return layers(
    wall(0, 0, 74, 26, '#f7ead2'),
    path('M-37 -13H37M-24 0V-26M-8 0V-26M8 0V-26M24 0V-26M-36 0V-26M36 0V-26', {
      stroke: wood,
      strokeWidth: 3,
    }),
    path('M-34 -24L0 -88L34 -24Z', '#f7ead2'),
    path('M-25 -40H25M-17 -56H17M-12 -40V-24M12 -40V-24M0 -56V-40', { stroke: wood, strokeWidth: 3 }),
    [-8, 3].map((x) => rect([x, -53, 6, 10], 0.5, '#5a4a6e')),
    path('M-60 -20L-5 -99H5L60 -20L44 -16L0 -78L-44 -16Z', across(lit(straw, 0.1), straw, lit(straw, -0.1))),
    path('M-50 -20L-4 -88M-55 -20L-5 -94M50 -20L4 -88M55 -20L5 -94', {
      stroke: lit(straw, -0.16),
      strokeWidth: 1.6,
    }),
    path('M-9 -97H9', { stroke: wood, strokeWidth: 5 }),
  );
}

export const houses = { igloo, yurt, izba, stiltHouse, trullo, turfHouse, prayingHands };
