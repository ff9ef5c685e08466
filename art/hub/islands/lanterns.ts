// A village by night, full of lanterns. Even the moon sleeps.
import { colours, lit } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { archedWindow } from '../../kit/scenery/buildings.ts';
import { boulder, hill, lawn, shore, trail } from '../../kit/scenery/land.ts';
import { bush, foliage } from '../../kit/scenery/plants.ts';
import { glitter, sea, wake } from '../../kit/scenery/sea.ts';
import { cloud, glow, moon, sky, stars } from '../../kit/scenery/sky.ts';
import { partway } from '../../kit/shapes.ts';
import {
  across,
  at,
  circle,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polyline,
  rect,
} from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function lanterns(width: number, height: number): string {
  const dusk = { top: '#8d83d6', foot: '#5a4fae', opacity: 0.55 };
  return layers(
    sky(width, height, [0, '#120f44'], [0.22, '#2f2a86'], [0.41, '#8a5fc4']),
    stars([0, 0, width, 340], 110, 5),
    sleepingMoon(330, 118, 52),
    cloud(-50, 210, 170, 9, dusk),
    cloud(390, 210, 160, 5, dusk),
    skyLantern(96, 96, 34),
    skyLantern(180, 178, 24),
    skyLantern(40, 206, 20),
    skyLantern(236, 66, 18),
    skyLantern(404, 250, 22),
    hill(486, 392, 170, 52, '#5f4fae'),
    sea([0, 390, width, height - 390], { far: '#6a58bd', near: '#1d1f66', light: '#c9c4ff', glints: 46 }),
    glitter(330, 396, 250, '#ffeab0', 3),
    inView(
      shore(226, 480, 424, { depth: 118, colour: '#c9a9b8', side: '#6d5490', shallows: '#8f86f0', seed: 3 }),
      hill(130, 448, 200, 78, '#3f6f92'),
      hill(330, 450, 180, 60, '#3f6f92'),
      lawn(226, 466, 380, '#4f8f7c', { depth: 86, seed: 6, fringe: 7 }),
      blossomTree(62, 466, 132),
      pagoda(232, 462, 118),
      house(126, 470, 78, '#7a5fc0'),
      house(340, 472, 84, '#c0567e'),
      blossomTree(404, 470, 104),
      trail([214, 506], [232, 464], 44, '#d9b4b4'),
      bush(172, 480, 44, '#4a9a7c', { seed: 3 }),
      bush(290, 482, 46, '#4a9a7c', { seed: 8 }),
      garland([62, 372], [184, 366], 5),
      garland([280, 366], [404, 388], 5),
      boulder(92, 500, 32, 20, '#7d6a9c', 3),
    ),
    waterLantern(90, 880, 74, colours.orange),
    waterLantern(232, 912, 94, colours.pink),
    waterLantern(396, 860, 62, colours.yellow),
    waterLantern(470, 926, 80, colours.orange),
    waterLantern(26, 800, 40, colours.yellow),
    waterLantern(376, 620, 30, colours.pink),
    waterLantern(70, 610, 28, colours.orange),
  );
}

function sleepingMoon(x: number, y: number, radius: number): string {
  const lid = (dx: number) => d`M${dx - 9} 6q9 8 18 0`;
  const face = layers(
    path(lid(-19) + lid(15), { stroke: '#8a5a5c', strokeWidth: 3.4 }),
    path('M-10 24q8 7 16 0', { stroke: '#8a5a5c', strokeWidth: 3.2 }),
    ellipse(-31, 18, 7, 4.5, { fill: '#ff9a8a', fillOpacity: 0.6 }),
    ellipse(27, 18, 7, 4.5, { fill: '#ff9a8a', fillOpacity: 0.6 }),
  );
  const cap = layers(
    path('M-50 -16Q-40 -66 8 -70Q58 -72 84 -22Q52 -46 44 -20Z', across('#ff7f9a', '#d8406f')),
    path('M-38 -44Q-16 -30 10 -34M-12 -64Q18 -52 34 -36', { stroke: '#ffd6dd', strokeWidth: 5 }),
    path('M-52 -17Q0 -44 49 -19', { stroke: '#fff4ec', strokeWidth: 15 }),
    circle(84, -17, 10, '#fff4ec'),
  );
  const bubble = (dx: number, dy: number, size: number) =>
    path(d`M${dx} ${dy}h${size}l${-size} ${size * 1.1}h${size}`, {
      stroke: '#ffe9b0',
      strokeWidth: size * 0.26,
    });
  return at(
    x,
    y,
    layers(
      moon(0, 0, 52),
      face,
      finished(cap, { size: 90, box: [-62, -82, 162, 82], outline: 2.2, shadow: false }),
      bubble(-74, -20, 9),
      bubble(-96, -46, 13),
    ),
    { scale: radius / 52, turn: -8 },
  );
}

function skyLantern(x: number, y: number, width: number): string {
  const half = width / 2;
  const tall = width * 1.3;
  return layers(
    glow(x, y, width * 1.9, width * 1.9, '#ffb14a', 0.55),
    path(
      d`M${x - half} ${y - tall * 0.34}Q${x} ${y - tall * 0.74} ${x + half} ${y - tall * 0.34}L${x + half * 0.72} ${y + tall * 0.5}Q${x} ${y + tall * 0.6} ${x - half * 0.72} ${y + tall * 0.5}Z`,
      downward('#ff8a4a', [0.6, '#ffc65a'], '#fff3b0'),
    ),
    ellipse(x, y + tall * 0.5, half * 0.7, half * 0.16, '#fffbe0'),
  );
}

/** A paper lantern on a little raft, with its light on the water. */
function waterLantern(x: number, y: number, width: number, colour: string): string {
  const half = width * 0.32;
  const tall = width * 0.66;
  return layers(
    glow(x, y - tall * 0.4, width * 1.3, width * 1.1, lit(colour, 0.08), 0.6),
    ellipse(x, y + width * 0.34, width * 0.3, width * 0.42, { fill: lit(colour, 0.08), fillOpacity: 0.22 }),
    wake(x, y + width * 0.05, width * 0.9, lit(colour, 0.12)),
    ellipse(x, y + width * 0.04, width * 0.44, width * 0.11, '#6b3f4c'),
    ellipse(x, y, width * 0.44, width * 0.11, '#a8684c'),
    rect(
      [x - half, y - tall, half * 2, tall],
      width * 0.07,
      across(colour, [0.5, '#fff2b0'], lit(colour, -0.06)),
    ),
    rect([x - half - 1.5, y - tall - 1, half * 2 + 3, width * 0.06], 2, '#7a4454'),
    rect([x - half - 1.5, y - width * 0.05, half * 2 + 3, width * 0.06], 2, '#7a4454'),
    path(d`M${x - half * 0.36} ${y - tall}V${y}M${x + half * 0.36} ${y - tall}V${y}`, {
      stroke: '#7a4454',
      strokeOpacity: 0.4,
      strokeWidth: 1.4,
    }),
  );
}

function garland(from: Point, to: Point, count: number): string {
  const point = (share: number): Point => {
    const [x, y] = partway(from, to, share);
    return [x, y + 26 * 4 * share * (1 - share) * 0.6];
  };
  const cord = polyline(Array.from({ length: 13 }, (_, i) => point(i / 12)));
  const paper = [colours.red, colours.yellow, colours.orange, colours.pink];
  return layers(
    path(cord, { stroke: '#2a2054', strokeWidth: 1.8 }),
    Array.from({ length: count }, (_, i) => {
      const [x, y] = point((i + 0.5) / count);
      const colour = paper[i % paper.length]!;
      return layers(
        glow(x, y + 9, 22, 22, lit(colour, 0.1), 0.7),
        ellipse(x, y + 10, 7.5, 8.5, across(colour, [0.45, '#fff0a8'], colour)),
        rect([x - 3.5, y + 0.5, 7, 2.6], 1, '#4a2a4c'),
        rect([x - 3.5, y + 17, 7, 2.6], 1, '#4a2a4c'),
      );
    }),
  );
}

function curvedRoof(x: number, y: number, width: number, height: number, colour: string): string {
  const half = width / 2;
  const tiles = d`M${x - half * 0.46} ${y - height}H${x + half * 0.46}Q${x + half * 0.56} ${y - height * 0.3} ${x + half} ${y - height * 0.22}L${x + half * 0.93} ${y}Q${x} ${y - height * 0.12} ${x - half * 0.93} ${y}L${x - half} ${y - height * 0.22}Q${x - half * 0.56} ${y - height * 0.3} ${x - half * 0.46} ${y - height}Z`;
  return layers(
    path(tiles, across(lit(colour, 0.08), colour, lit(colour, -0.1))),
    path(d`M${x - half * 0.93} ${y - 1}Q${x} ${y - height * 0.12 - 1} ${x + half * 0.93} ${y - 1}`, {
      stroke: '#ffd07a',
      strokeOpacity: 0.8,
      strokeWidth: 2,
    }),
  );
}

function litWall(x: number, y: number, width: number, height: number): string {
  return rect([x - width / 2, y - height, width, height], 1, across('#f2b98a', '#ffd9a0', '#c9826c'));
}

function pagoda(x: number, y: number, width: number): string {
  const floors = [1, 0.82, 0.64, 0.48];
  let foot = y;
  const stories = floors.map((size) => {
    const [w, h] = [width * size * 0.66, width * 0.3];
    const windows = [-0.28, 0.28].map((side) =>
      archedWindow(x + side * w, foot - h * 0.3, w * 0.17, '#fff3a8', 1.4),
    );
    const story = layers(
      litWall(x, foot, w, h),
      windows,
      curvedRoof(x, foot - h + 5, width * size, width * 0.2, '#5d4bb4'),
    );
    foot -= h + width * 0.13;
    return story;
  });
  return layers(
    glow(x, y - width * 0.7, width * 1.1, width * 1.2, '#ffb86a', 0.4),
    path(d`M${x} ${foot + 8}v-30`, { stroke: '#ffd07a', strokeWidth: 4 }),
    circle(x, foot - 22, 5, '#fff0b0'),
    stories,
    archedWindow(x, y, width * 0.14, '#7a3a4c', 1.8),
  );
}

function house(x: number, y: number, width: number, roof: string): string {
  return layers(
    glow(x, y - width * 0.3, width * 0.9, width * 0.7, '#ffb86a', 0.45),
    litWall(x, y, width * 0.74, width * 0.42),
    archedWindow(x - width * 0.22, y - width * 0.12, width * 0.13, '#fff3a8', 1.3),
    archedWindow(x + width * 0.22, y - width * 0.12, width * 0.13, '#fff3a8', 1.3),
    archedWindow(x, y, width * 0.17, '#7a3a4c', 1.8),
    curvedRoof(x, y - width * 0.36, width * 1.06, width * 0.32, roof),
  );
}

function blossomTree(x: number, y: number, height: number): string {
  const crown: [number, number, number][] = [
    [-0.2, 0.58, 0.2],
    [0.22, 0.6, 0.19],
    [0.02, 0.78, 0.25],
  ];
  return layers(
    path(
      d`M${x} ${y}Q${x + 6} ${y - height * 0.3} ${x - 2} ${y - height * 0.7}M${x + 1} ${y - height * 0.34}l${height * 0.18} ${-height * 0.2}M${x + 2} ${y - height * 0.3}l${-height * 0.18} ${-height * 0.22}`,
      {
        stroke: downward('#5a3a5c', '#7a4a5c'),
        strokeWidth: height * 0.065,
      },
    ),
    crown.map(([dx, up, size], i) =>
      foliage(x + dx * height, y - up * height, size * height * 1.15, size * height, '#e58ac4', i + 3),
    ),
  );
}
