// A farm between the fields and the sea. The pig has the afternoon off.
import { animalAt, animalPicture } from '../../kit/animals/herd.ts';
import { colours } from '../../kit/colour.ts';
import { thing } from '../../kit/package-art.ts';
import { barn, windmill } from '../../kit/scenery/buildings.ts';
import { contactShadow, hill, lawn, shore, strand, trail } from '../../kit/scenery/land.ts';
import { bush, flower, tree, tuft } from '../../kit/scenery/plants.ts';
import { afloat, sea } from '../../kit/scenery/sea.ts';
import { cloud, sky, sun } from '../../kit/scenery/sky.ts';
import { at, clipped, d, downward, ellipse, layers, path, polygon } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function farm(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#2b97ee'], [0.22, '#86d3fb'], [0.41, '#f6fbe2']),
    sun(418, 118, 40, { reach: 720 }),
    cloud(-20, 66, 190, 4),
    cloud(250, 190, 120, 9, { opacity: 0.85 }),
    cloud(-60, 250, 130, 5, { opacity: 0.9 }),
    hill(490, 392, 160, 44, '#a6dcb0'),
    sea([0, 390, width, height - 390], { near: '#0b78bb' }),
    inView(
      shore(226, 478, 428, { depth: 124, seed: 5 }),
      lawn(226, 466, 386, '#8fd94a', { depth: 92, seed: 3, fringe: 7 }),
      hill(144, 456, 206, 94, '#8fd05a'),
      hill(304, 454, 196, 64, '#a3dc52'),
      field(322, 446),
      tree(46, 456, 74, '#55b648', { seed: 5 }),
      tree(408, 456, 62, '#55b648', { seed: 8 }),
      windmill(128, 400, 228, { turn: 24 }),
      contactShadow(262, 452, 150),
      barn(262, 450, 128),
      trail([210, 504], [258, 452], 46, '#f4dca6'),
      hay(352, 470, 46),
      contactShadow(128, 486, 70),
      animalAt(128, 490, 0.46, 'cow'),
      animalAt(350, 502, 0.27, 'sheep'),
      bush(62, 480, 44, '#62c249', { seed: 13 }),
      flower(170, 498, 4.5, '#ff7fae'),
      flower(296, 498, 4.5, '#ffffff'),
      flower(310, 492, 4.5, '#ffd23b'),
    ),
    afloat(344, 632, 50, animalPicture(50, 50, 'duck'), 0.3),
    [380, 403, 426].map((x, i) => afloat(x, 634 + (i % 2) * 4, 25, animalPicture(25, 25, 'chick'), 0.3)),
    strand(width, height, 852, 916, { seed: 8 }),
    dayOff(66, 800),
    tuft(300, 944, 26, '#8fc04a', 5),
  );
}

/** Rows of something green on the far slope. */
function field(x: number, y: number): string {
  const bed = polygon([
    [x - 64, y - 12],
    [x - 26, y - 48],
    [x + 40, y - 44],
    [x + 74, y - 10],
  ]);
  const rows = Array.from({ length: 7 }, (_, i) => {
    const side = (i - 3) / 3;
    return d`M${x + 6 + side * 74} ${y - 8}L${x + 8 + side * 34} ${y - 50}`;
  });
  return layers(
    path(bed, '#b97f4e'),
    clipped(path(bed, '#000'), path(rows.join(''), { stroke: '#7cc544', strokeWidth: 7 })),
  );
}

function hay(x: number, y: number, width: number): string {
  const half = width / 2;
  const straws = [-0.5, -0.1, 0.3, 0.6].map(
    (side) =>
      d`M${x + side * half} ${y - 4}q${-side * 5} ${-width * 0.25} ${-side * half * 0.5} ${-width * 0.5}`,
  );
  return layers(
    path(
      d`M${x - half} ${y}Q${x - half * 0.9} ${y - width * 0.75} ${x} ${y - width * 0.78}Q${x + half * 0.9} ${y - width * 0.75} ${x + half} ${y}Q${x} ${y + 7} ${x - half} ${y}Z`,
      downward('#ffe07a', '#dfa23c'),
    ),
    path(straws.join(''), { stroke: '#c98a2e', strokeOpacity: 0.6, strokeWidth: 2 }),
  );
}

/** A pig in sunglasses on a beach towel, under an umbrella. */
function dayOff(x: number, y: number): string {
  const towel = polygon([
    [x + 2, y + 112],
    [x + 146, y + 104],
    [x + 170, y + 132],
    [x + 6, y + 142],
  ]);
  const stripes = [0.2, 0.5, 0.8].map((share) => {
    const [top, foot] = [x + 2 + 144 * share, x + 6 + 164 * share];
    return d`M${top} ${y + 100}L${foot} ${y + 146}`;
  });
  const glasses = thing('sunglasses', 52, { outline: 1.4, shadow: false });
  return layers(
    at(0, 3, path(towel, { fill: '#a9743f', fillOpacity: 0.4 })),
    path(towel, colours.teal),
    clipped(path(towel, '#000'), path(stripes.join(''), { stroke: '#fff', strokeWidth: 13 })),
    ellipse(x + 84, y + 124, 50, 9, { fill: '#2a1a3a', fillOpacity: 0.25 }),
    animalAt(x + 86, y + 128, 0.66, 'pig'),
    at(x + 51, y + 36, glasses),
    at(x + 140, y + 62, thing('tropical-drink', 54)),
  );
}
