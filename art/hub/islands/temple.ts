// Ruins of an old temple. A goat keeps the view for herself.
import { animalAt, animalPicture } from '../../kit/animals/herd.ts';
import { lit } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { thing } from '../../kit/package-art.ts';
import { boulder, cliff, contactShadow, hill, lawn, shore, strand, trail } from '../../kit/scenery/land.ts';
import { bush, fir, flower, foliage, tuft } from '../../kit/scenery/plants.ts';
import { leap, sea } from '../../kit/scenery/sea.ts';
import { cloud, gulls, sky, sun } from '../../kit/scenery/sky.ts';
import { across, at, d, downward, ellipse, layers, path, polygon, rect } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

const marble = '#f6ead9';

export function temple(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#2787e0'], [0.2, '#7cc6f4'], [0.41, '#fff1d6']),
    sun(100, 110, 40, { reach: 740, rays: 0.45 }),
    cloud(360, 70, 170, 5, { foot: '#dfe6ee' }),
    cloud(-60, 250, 140, 9, { foot: '#efe9dc', opacity: 0.85 }),
    gulls([[214, 96, 24]]),
    hill(486, 392, 170, 56, '#b4d4c6'),
    sea([0, 390, width, height - 390], { far: '#58d3dd', near: '#0c74b0' }),
    inView(
      shore(226, 484, 424, { depth: 110, seed: 7 }),
      fir(62, 430, 130, { colour: '#3f9a66' }),
      fir(396, 428, 112, { colour: '#3f9a66' }),
      cliff(228, 482, 330, 56, '#c4a890', { seed: 3, taper: 0.05 }),
      lawn(228, 428, 314, '#93cf55', { depth: 68, seed: 8, fringe: 7 }),
      trail([214, 456], [222, 436], 60, '#f4e2bf'),
      ruin(222, 438),
      bush(92, 436, 58, '#5fb84e', { seed: 3 }),
      bush(362, 438, 62, '#5fb84e', { seed: 8 }),
      flower(150, 450, 4.5, '#ff7fae'),
      flower(300, 450, 4.5, '#ffffff'),
      flower(312, 446, 4.5, '#ffd23b'),
      drum(358, 500, 36),
      drum(100, 500, 30),
      boulder(396, 504, 40, 26, '#bda795', 4),
    ),
    leap(378, 636, 60, animalPicture(66, 66, 'dolphin', 'glad')),
    strand(width, height, 848, 920, { seed: 7 }),
    contactShadow(96, 938, 80),
    at(54, 846, thing('amphora', 92, { shadow: false }), { turn: -6 }),
    contactShadow(226, 936, 110),
    animalAt(226, 936, 0.76, 'turtle', { look: [0.6, -0.8] }),
    finished(drum(241, 868, 46), { size: 70, box: [207, 832, 70, 40], shadow: false }),
    tuft(340, 946, 24, '#8fc04a', 5),
  );
}

function ruin(x: number, y: number): string {
  const steps = [0, 1, 2].map((i) => {
    const [half, top] = [138 - i * 12, y - (i + 1) * 9];
    return layers(
      rect([x - half, top, half * 2, 9], 1, lit(marble, -0.1 + i * 0.01)),
      rect([x - half, top, half * 2, 4], 1, lit(marble, 0.01)),
    );
  });
  const floor = y - 27;
  const back = [-66, -22, 22].map((dx) => column(x + dx, floor - 2, 18, 122, lit(marble, -0.09)));
  const front = [-92, -46, 0].map((dx) => column(x + dx, floor, 25, 138, marble));
  const roofLine = floor - 138;
  const beam = polygon([
    [x - 114, roofLine],
    [x + 18, roofLine],
    [x + 26, roofLine - 8],
    [x + 16, roofLine - 14],
    [x + 22, roofLine - 22],
    [x - 114, roofLine - 22],
  ]);
  const gable = polygon([
    [x - 120, roofLine - 22],
    [x + 14, roofLine - 22],
    [x + 4, roofLine - 34],
    [x + 8, roofLine - 44],
    [x - 10, roofLine - 58],
  ]);
  return layers(
    steps,
    back,
    column(x + 46, floor, 25, 60, marble, true),
    column(x + 94, floor, 26, 104, marble),
    front,
    path(beam, downward(lit(marble, 0.02), lit(marble, -0.09))),
    path(d`M${x - 114} ${roofLine - 11}H${x + 18}`, { stroke: lit(marble, -0.15), strokeWidth: 2 }),
    path(gable, downward(lit(marble, 0.02), lit(marble, -0.05))),
    path(d`M${x - 90} ${roofLine - 27}H${x + 2}L${x - 14} ${roofLine - 46}Z`, lit(marble, -0.14)),
    ivy(x - 104, roofLine - 20),
    animalAt(x + 94, floor - 102, 0.34, 'goat'),
  );
}

/** A fluted column that stands on (x, y); a broken one has no capital. */
function column(x: number, y: number, width: number, height: number, stone: string, broken = false): string {
  const half = width / 2;
  const top = y - height;
  const shaft = broken
    ? d`M${x - half} ${y}L${x - half * 0.9} ${top + 6}L${x - half * 0.3} ${top - 5}L${x + half * 0.2} ${top + 4}L${x + half * 0.9} ${top - 8}L${x + half} ${y}Z`
    : d`M${x - half} ${y}L${x - half * 0.86} ${top}H${x + half * 0.86}L${x + half} ${y}Z`;
  const flutes = [-0.5, 0, 0.5].map(
    (side) => d`M${x + side * half} ${y - 5}L${x + side * half * 0.88} ${top + 8}`,
  );
  const slab = (cy: number, grow: number, thick: number) =>
    rect(
      [x - half - grow, cy, width + 2 * grow, thick],
      1.5,
      across(lit(stone, 0.02), [0.4, stone], lit(stone, -0.13)),
    );
  return layers(
    path(shaft, across(lit(stone, -0.03), [0.3, lit(stone, 0.03)], lit(stone, -0.15))),
    path(flutes.join(''), { stroke: lit(stone, -0.14), strokeOpacity: 0.55, strokeWidth: width * 0.07 }),
    slab(y - 5, width * 0.14, 6),
    !broken && layers(slab(top + 5, width * 0.04, 4), slab(top, width * 0.2, 6)),
  );
}

/** A piece of a fallen column, lying on its side. */
function drum(x: number, y: number, width: number): string {
  const r = width * 0.34;
  return layers(
    path(
      d`M${x - width / 2} ${y - 2 * r}H${x + width / 2}V${y}H${x - width / 2}Z`,
      downward(lit(marble, 0.02), lit(marble, -0.14)),
    ),
    ellipse(x + width / 2, y - r, r * 0.6, r, lit(marble, -0.12)),
    ellipse(x - width / 2, y - r, r * 0.6, r, lit(marble, -0.02)),
    ellipse(x - width / 2, y - r, r * 0.34, r * 0.6, { stroke: lit(marble, -0.14), strokeWidth: 1.6 }),
  );
}

function ivy(x: number, y: number): string {
  const green = '#55b04e';
  const strands: [number, number, number][] = [
    [0, 0, 12],
    [16, -6, 13],
    [34, -4, 10],
    [-2, 18, 9],
    [4, 34, 7],
    [2, 48, 5],
    [44, 6, 7],
  ];
  return layers(strands.map(([dx, dy, size], i) => foliage(x + dx, y + dy, size * 1.2, size, green, i + 2)));
}
