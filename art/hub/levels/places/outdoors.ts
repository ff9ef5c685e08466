// Places in the open, and what grows or lies before a thing's foot there.
import { lit } from '../../../kit/colour.ts';
import { outOfFocus } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { townHouse } from '../../../kit/scenery/buildings.ts';
import { farHabitat, type Habitat } from '../../../kit/scenery/habitats.ts';
import { grass, tree } from '../../../kit/scenery/plants.ts';
import { cloud, sky } from '../../../kit/scenery/sky.ts';
import { circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import type { View } from './place.ts';

export const outside =
  (name: Habitat, seed: number): View =>
  (width, height) =>
    farHabitat(width, height, name, seed);

export const blades: View = (width, height) =>
  grass(0, width, height + 2, 44, '#3a9434', { height: height * 0.055, seed: 6 });

export const street: View = (width, height) => {
  const houses = [
    [0.04, 0.2, 62, '#ff9f7a'],
    [0.24, 0.17, 78, '#ffd36b'],
    [0.44, 0.19, 58, '#8fd3c4'],
    [0.64, 0.18, 82, '#f7a8c4'],
    [0.84, 0.19, 64, '#a9b8f0'],
    [1.02, 0.17, 76, '#ffc48a'],
  ] as const;
  const [kerb, road] = [height * 0.62, height * 0.74];
  const far = layers(
    sky(width, height, '#7fcdf8', '#e6f8ff'),
    cloud(width * 0.3, 4, 60, 2),
    houses.map(([x, wide, high, colour]) => townHouse(width * x, kerb + 4, width * wide, high, colour)),
    [0.14, 0.74].map((x) => tree(width * x, kerb + 6, 46)),
  );
  return layers(
    outOfFocus(width, height, far),
    rect([0, kerb, width, height], 0, downward('#f0e4d6', '#d6c6ba')),
    rect([0, road, width, height], 0, downward('#8d8aa0', '#a6a3b8')),
    rect([0, road - 4, width, 5], 0, '#fff6e6'),
    path(d`M0 ${height * 0.86}H${width}M0 ${height * 0.97}H${width}`, {
      stroke: '#c9c6d6',
      strokeWidth: 2.6,
    }),
  );
};

/** Ice or snow before the full stands of a winter stadium. */
export const winterStadium: View = (width, height) => {
  const random = chance(8);
  const coats = ['#ff6a5a', '#ffc61f', '#5fce2b', '#c98af5', '#fff6e6'];
  const crowd = Array.from({ length: 66 }, (_, i) => {
    const [row, seat] = [Math.floor(i / 22), i % 22];
    const [x, y] = [(seat + (row % 2) / 2) * 12.2, 18 + row * 20];
    return layers(
      ellipse(x, y + 11, 6.4, 8, random.pick(coats)),
      circle(x, y, 4.8, random() < 0.5 ? '#ffd2ae' : '#c98a5e'),
    );
  });
  const hoarding = height * 0.48;
  const far = layers(
    rect([0, 0, width, height], 0, downward('#3f6fc4', '#2f4f9a')),
    crowd,
    rect([0, 0, width, hoarding], 0, { fill: '#8fbcf0', fillOpacity: 0.5 }),
    rect([0, hoarding, width, 20], 0, '#ffffff'),
    rect([0, hoarding + 15, width, 5], 0, '#ff5247'),
  );
  return layers(
    outOfFocus(width, height, far),
    rect([0, hoarding + 20, width, height], 0, downward('#d9efff', '#ffffff')),
    path(d`M0 ${height * 0.74}H${width}`, { stroke: '#4fa8f0', strokeWidth: 5, strokeOpacity: 0.55 }),
  );
};

export const oldWall: View = (width, height) => {
  const random = chance(4);
  const stones = Array.from({ length: 48 }, (_, i) => {
    const [row, column] = [Math.floor(i / 6), i % 6];
    const colour = lit('#e3b27c', random.between(-0.05, 0.05));
    return rect([column * 50 - (row % 2) * 25 + 1.5, row * 23 + 1.5, 47, 20], 4, colour);
  });
  return layers(
    rect([0, 0, width, height], 0, '#c08a58'),
    stones,
    rect([0, 0, width, height], 0, downward([0, '#fff', 0.16], [0.5, '#fff', 0], [1, '#4a1a5e', 0.2])),
  );
};

export const heights: View = (width, height) =>
  layers(
    sky(width, height, [0, '#3f9fec'], [1, '#a8dcfb']),
    cloud(-20, height * 0.7, 110, 2),
    cloud(width - 74, 18, 90, 5),
  );

export const mud: View = (width, height) => {
  const [x, y] = [width / 2, height * 0.95];
  return layers(
    ellipse(x, y, width * 0.46, height * 0.1, downward('#8a6242', '#5e3f2a')),
    ellipse(x, y - 3, width * 0.3, height * 0.035, { stroke: '#b98a5e', strokeWidth: 2 }),
    ellipse(x, y, width * 0.4, height * 0.065, { stroke: '#b98a5e', strokeWidth: 1.6, strokeOpacity: 0.6 }),
    [-84, -66, 78, 92].map((far, i) => circle(x + far, y - 3 + (i % 2) * 5, 3.5, '#b98a5e')),
    grass(0, 34, height + 2, 14, '#4f8a3a', { height: 26, seed: 3 }),
    grass(width - 34, width, height + 2, 14, '#4f8a3a', { height: 26, seed: 4 }),
  );
};

export const washingLine: View = (width) =>
  path(d`M0 14Q${width / 2} 24 ${width} 14`, { stroke: '#fff6e2', strokeWidth: 3 });

export const seaside: View = (width, height) =>
  layers(
    farHabitat(width, height, 'desert', 2),
    rect([0, height * 0.5, width, height * 0.2], 0, downward('#5fd0ee', '#2a9ad6')),
  );
