// A waterfall in the jungle, and a monkey that rows home with bananas.
import { animal, animalPicture } from '../../kit/animals/herd.ts';
import { finished } from '../../kit/finish.ts';
import { flatThing } from '../../kit/package-art.ts';
import { boulder, cliff, hill, lawn, shore, waterfall } from '../../kit/scenery/land.ts';
import { broadLeaf, bush, foliage, palm, tuft } from '../../kit/scenery/plants.ts';
import { afloat, sea, wake } from '../../kit/scenery/sea.ts';
import { cloud, glow, sky, sun } from '../../kit/scenery/sky.ts';
import { at, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function jungle(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#2ba6d8'], [0.2, '#7fdbe0'], [0.41, '#e9fbd0']),
    sun(372, 108, 36, { reach: 700, colour: '#f8ffcf', halo: '#e6ff9a' }),
    cloud(-30, 92, 170, 5, { foot: '#c6efe6' }),
    cloud(420, 250, 140, 12, { foot: '#d6f3e4', opacity: 0.8 }),
    hill(486, 392, 170, 60, '#9bdcc0'),
    sea([0, 390, width, height - 390], { far: '#5fe0d6', near: '#0d7fa8' }),
    inView(
      shore(228, 474, 424, { depth: 122, seed: 7 }),
      rock(),
      tangle(),
      ellipse(232, 492, 84, 17, downward('#3fb7dd', '#9df2f2')),
      glow(232, 478, 70, 26, '#ffffff', 0.8),
      boulder(150, 500, 44, 26, '#a78f86', 3),
      boulder(318, 502, 38, 24, '#a78f86', 5),
      tuft(176, 506, 22, '#4fb848', 2),
      tuft(296, 508, 18, '#4fb848', 4),
    ),
    afloat(378, 636, 82, animalPicture(82, 82, 'hippo'), 0.4),
    homeward(130, 826),
    broadLeaf(-6, 972, 150, 8, '#1f8a5a'),
    broadLeaf(-10, 980, 170, 42, '#2f9f5c'),
    broadLeaf(20, 985, 130, 66, '#45b35a'),
    broadLeaf(548, 970, 160, -14, '#1f8a5a'),
    broadLeaf(552, 984, 170, -48, '#2f9f5c'),
    broadLeaf(500, 990, 110, -70, '#45b35a'),
  );
}

function rock(): string {
  return layers(
    foliage(110, 350, 84, 66, '#2f9560', 3),
    foliage(350, 340, 84, 70, '#2f9560', 5),
    cliff(232, 470, 250, 190, '#a98a7c', { seed: 4 }),
    lawn(232, 284, 236, '#7ccf43', { depth: 52, seed: 2, fringe: 8 }),
    palm(150, 286, 120, { lean: -0.2, seed: 4, leaf: '#2f9f4c' }),
    palm(320, 288, 110, { lean: 0.2, seed: 7, leaf: '#2f9f4c' }),
    bush(186, 286, 70, '#3fae52', { seed: 9 }),
    bush(286, 286, 66, '#3fae52', { seed: 4 }),
    waterfall(232, 293, 488, 62, 3),
  );
}

function tangle(): string {
  return layers(
    foliage(92, 430, 60, 48, '#34a05a', 2),
    foliage(366, 428, 62, 50, '#34a05a', 6),
    bush(70, 488, 96, '#4cb84f', { seed: 13 }),
    bush(128, 490, 70, '#69c944', { seed: 3 }),
    bush(388, 488, 96, '#4cb84f', { seed: 21 }),
    bush(334, 490, 70, '#69c944', { seed: 5 }),
    palm(60, 486, 130, { lean: -0.16, seed: 5, leaf: '#3fae4a' }),
    palm(404, 486, 120, { lean: 0.12, seed: 8, leaf: '#3fae4a' }),
  );
}

/** A monkey in a canoe full of bananas. */
function homeward(x: number, y: number): string {
  const hull = d`M${x} ${y + 62}Q${x + 20} ${y + 100} ${x + 60} ${y + 104}H${x + 140}Q${x + 182} ${y + 100} ${x + 200} ${y + 58}Q${x + 100} ${y + 86} ${x} ${y + 62}Z`;
  const boat = layers(
    path(hull, downward('#d9925a', '#8a4a2c')),
    path(d`M${x + 12} ${y + 78}Q${x + 100} ${y + 100} ${x + 190} ${y + 74}`, {
      stroke: '#ffd9a0',
      strokeWidth: 5,
    }),
  );
  const crew = layers(
    at(x + 84, y + 84, animal('monkey', 'glad'), { scale: 0.66 }),
    at(x + 116, y + 26, flatThing('banana', 50), { turn: -8 }),
    at(x + 134, y + 30, flatThing('banana', 46), { turn: 10 }),
  );
  const dry = rect([x - 30, y - 60, 280, 140], 0, '#000');
  return layers(
    wake(x + 100, y + 102, 210),
    finished(layers(clipped(dry, crew), boat), { size: 130, box: [x, y - 30, 205, 140] }),
  );
}
