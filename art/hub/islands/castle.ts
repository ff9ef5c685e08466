// A fairy-tale castle, and a frog prince in the sea before it.
import { animalPicture } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { thing } from '../../kit/package-art.ts';
import { archedWindow, pennant, spire, tower } from '../../kit/scenery/buildings.ts';
import { boulder, cliff, hill, lawn, shore, trail } from '../../kit/scenery/land.ts';
import { bush, flower, tree, tuft } from '../../kit/scenery/plants.ts';
import { afloat, sea, wake } from '../../kit/scenery/sea.ts';
import { cloud, gulls, sky, sun } from '../../kit/scenery/sky.ts';
import { across, at, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

const stone = '#f0dccb';
const slate = '#4f8fe6';

export function castle(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#3f8fe6'], [0.22, '#93cdf8'], [0.41, '#ffe9ef']),
    sun(110, 120, 36, { reach: 720 }),
    cloud(350, 60, 180, 5, { foot: '#d9dcf6' }),
    cloud(-60, 230, 140, 9, { foot: '#e6e0f4', opacity: 0.9 }),
    cloud(410, 250, 150, 12, { foot: '#eee0f0', opacity: 0.85 }),
    gulls([
      [388, 190, 24],
      [416, 206, 18],
    ]),
    hill(480, 392, 170, 48, '#b9d3e6'),
    sea([0, 390, width, height - 390], { near: '#0d76bd' }),
    inView(
      shore(226, 482, 424, { depth: 112, seed: 8 }),
      cliff(228, 478, 320, 62, '#b8a6a6', { seed: 9, taper: 0.05 }),
      lawn(228, 420, 306, '#84d148', { depth: 66, seed: 4, fringe: 8 }),
      tree(98, 418, 78, '#4fb455', { seed: 3 }),
      tree(366, 418, 70, '#4fb455', { seed: 6 }),
      walls(232, 426),
      trail([226, 452], [232, 424], 40, '#f3ddb8'),
      bush(130, 430, 56, '#62c249', { seed: 13 }),
      bush(332, 430, 56, '#62c249', { seed: 4 }),
      flower(168, 438, 4.5, '#ff7fae'),
      flower(180, 444, 4.5, '#ffffff'),
      flower(290, 440, 4.5, '#ffd23b'),
      boulder(80, 498, 50, 34, '#b3a2a8', 3),
      boulder(386, 496, 52, 38, '#b3a2a8', 5),
      tuft(120, 506, 16, '#6fbf4a', 3),
    ),
    afloat(378, 636, 62, animalPicture(62, 62, 'swan'), 0.22),
    enchantedPrince(168, 880),
  );
}

function walls(x: number, y: number): string {
  return layers(
    keep(x, y - 20, 84, 190, 74),
    keep(x - 56, y - 10, 44, 134, 60),
    keep(x + 56, y - 10, 44, 148, 60),
    curtain(x - 102, y - 62, 204, 62),
    keep(x - 108, y, 50, 96, 56),
    keep(x + 108, y, 50, 96, 56),
    gate(x, y),
  );
}

function keep(x: number, y: number, width: number, height: number, roof: number): string {
  const top = y - height;
  const crown = width * 1.16;
  return layers(
    tower(x, y, width, height, stone),
    tower(x, top + width * 0.2, crown, width * 0.24, lit(stone, -0.03)),
    spire(x, top + 2, crown * 1.04, roof, slate),
    pennant(x, top - roof + 4, width * 0.2 + 14, colours.red, width * 0.16 + 14),
    archedWindow(x - width * 0.02, top + width * 0.86, width * 0.22, '#5a4a7c'),
    height > 120 && archedWindow(x - width * 0.02, top + width * 1.6, width * 0.2, '#ffd86a'),
  );
}

function curtain(x: number, y: number, width: number, height: number): string {
  const merlons = Array.from({ length: 9 }, (_, i) => {
    const step = width / 9;
    return rect([x + i * step + step * 0.18, y - 9, step * 0.62, 11], 1.5, lit(stone, 0.02));
  });
  const bricks = Array.from({ length: 14 }, (_, i) =>
    rect([x + 14 + ((i * 47) % (width - 30)), y + 10 + ((i * 23) % (height - 18)), 12, 5], 1.5, {
      fill: lit(stone, -0.08),
      fillOpacity: 0.7,
    }),
  );
  return layers(
    merlons,
    rect([x, y, width, height], 0, downward(stone, lit(stone, -0.07))),
    rect([x, y, width, 5], 0, { fill: '#fff', fillOpacity: 0.4 }),
    bricks,
  );
}

function gate(x: number, y: number): string {
  const arch = (r: number) => d`M${x - r} ${y + 2}V${y - 26}A${r} ${r} 0 0 1 ${x + r} ${y - 26}V${y + 2}Z`;
  return layers(
    path(arch(25), lit(stone, -0.12)),
    path(arch(19), across('#7a4a34', '#a9683f', '#6d3f2e')),
    path(d`M${x} ${y - 45}V${y + 2}M${x - 10} ${y - 42}V${y + 2}M${x + 10} ${y - 42}V${y + 2}`, {
      stroke: '#4f2c24',
      strokeOpacity: 0.7,
      strokeWidth: 1.6,
    }),
  );
}

/** A frog with a crown, up to his chin in the sea beside a water lily. */
function enchantedPrince(x: number, y: number): string {
  const leaf = (cx: number, cy: number, r: number) => {
    const notch = d`M${cx} ${cy}L${cx + r * 1.2} ${cy - r * 0.24}V${cy + r * 0.12}Z`;
    return layers(
      ellipse(cx, cy + 4, r, r * 0.3, '#1d7f58'),
      ellipse(cx, cy, r, r * 0.3, downward('#8ade5a', '#3fae5c')),
      clipped(ellipse(cx, cy, r, r * 0.34, '#000'), path(notch, '#8fd0f0')),
    );
  };
  return layers(
    wake(x + 118, y + 22, 96),
    leaf(x + 118, y + 18, 46),
    flower(x + 112, y + 6, 15, '#ffd0e4', '#ffe27a'),
    afloat(x, y, 116, animalPicture(116, 116, 'frog', 'glad'), 0.26),
    at(x - 20, y - 90, thing('crown', 40)),
  );
}
