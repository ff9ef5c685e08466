// Great lakes by their shape. Each shore is a rough row of places on Earth, in degrees.
import { geoAzimuthalEqualArea } from 'd3-geo';
import { finished } from '../../../kit/finish.ts';
import { softPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { downward, ellipse, layers, outward, type Point, path, rect } from '../../../kit/svg.ts';
import { fitted } from '../../../kit/world-map.ts';

const shores = {
  baikal: `103.7 51.65, 104.3 51.8, 104.9 51.85, 105.5 52.25, 106.1 52.55, 106.7 52.95, 107.2 53.2, 107.6 53.5, 108.1 53.85,
    108.6 54.3, 109 54.75, 109.3 55.2, 109.5 55.65, 109.85 55.75, 109.95 55.45, 109.75 55, 109.6 54.5, 109.5 53.9, 109 53.5,
    108.6 53.45, 108.45 53.1, 108 52.75, 107.4 52.5, 106.8 52.35, 106.3 52.1, 105.9 51.85, 105.3 51.55, 104.6 51.45, 103.9 51.5`,
  superior: `-92.1 46.75, -91.3 47.25, -90.3 47.75, -89.6 48, -89.2 48.4, -88.6 48.6, -88.2 48.95, -87.2 48.8, -86.4 48.75,
    -85.8 48.1, -84.9 47.95, -84.7 47.4, -84.6 46.9, -84.8 46.5, -85.1 46.75, -85.9 46.68, -86.6 46.45, -87.4 46.5, -87.7 46.85,
    -88.4 46.85, -88.2 47.1, -87.8 47.45, -88.5 47.3, -89.2 46.9, -90.2 46.6, -90.8 46.7, -90.9 46.95, -91.4 46.85`,
  victoria: `32 0.1, 32.6 0.2, 33.2 0.4, 34 0.3, 34.1 -0.2, 34.7 -0.15, 34.3 -0.5, 34 -1, 33.8 -1.6, 33.3 -2.05, 33.8 -2.25,
    33 -2.5, 32.5 -2.45, 32 -2.5, 31.8 -2.1, 31.7 -1.5, 31.75 -0.9, 31.9 -0.5`,
  ladoga: `31.05 59.95, 30.95 60.2, 30.85 60.6, 30.5 60.7, 30.4 60.95, 30 61.15, 30.3 61.4, 30.7 61.6, 31.2 61.65, 31.7 61.5,
    32.2 61.25, 32.7 60.95, 32.9 60.6, 32.5 60.3, 32.3 60.15, 31.7 60.25, 31.5 59.95`,
};

export const lake: Draw<[name: keyof typeof shores]> = (width, height, name) => {
  const coordinates = shores[name].split(',').map((place) => place.trim().split(' ').map(Number));
  const mean = (axis: number) =>
    coordinates.reduce((sum, place) => sum + place[axis]!, 0) / coordinates.length;
  const view = fitted(
    geoAzimuthalEqualArea().rotate([-mean(0), -mean(1)]),
    [width * 0.2, height * 0.11, width * 0.7, height * 0.78],
    { type: 'MultiPoint', coordinates },
  );
  const shore = softPath(coordinates.map((place) => view(place as [number, number]) as Point));
  const hills = [
    [0.08, 0.2, 34],
    [0.9, 0.16, 40],
    [0.94, 0.8, 46],
    [0.07, 0.84, 40],
    [0.5, 0.02, 30],
  ];
  return layers(
    rect([0, 0, width, height], 0, outward({ radius: 0.8 }, '#a8e06a', '#5fb548')),
    hills.map(([x = 0, y = 0, r = 0]) =>
      ellipse(width * x, height * y, r * 1.4, r, outward({}, [0, '#3f8f45', 0.35], [1, '#3f8f45', 0])),
    ),
    path(shore, { stroke: '#ffe9a8', strokeOpacity: 0.9, strokeWidth: 11 }),
    finished(path(shore, downward('#7fe0fa', '#2f9fe0', '#1f78c4')), {
      size: 100,
      box: [0, 0, width, height],
      outline: 2,
      shadow: false,
    }),
  );
};
