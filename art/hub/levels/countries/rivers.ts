// Great rivers on their way to the sea, in degrees from source to mouth.
import { geoAzimuthalEqualArea } from 'd3-geo';
import { thing } from '../../../kit/package-art.ts';
import { softPath } from '../../../kit/shapes.ts';
import { at, layers, type Point, path } from '../../../kit/svg.ts';
import { allLand, traced } from '../../../kit/world-map.ts';
import type { CardDraw } from '../neighbours.ts';
import { inTheSea, type Place, viewHolding } from './chart.ts';

interface River {
  course: string;
  /** South-western and north-eastern corner of the part of the world shown. */
  region: [Place, Place];
}

const rivers = {
  nile: {
    course: `33.2 0.4, 31.5 2.5, 31.6 4.9, 31 7, 30.5 9.3, 32.5 12, 32.5 15.6, 33.9 17.7, 33.3 19.2, 31.2 18.4, 30.5 20.5, 31.3 21.9,
      32.9 24, 32.6 25.7, 31 27.5, 31.1 29.5, 31 31.4`,
    region: [
      [14, -12],
      [50, 36],
    ],
  },
  amazon: {
    course:
      '-75.5 -9, -74 -7, -73.5 -4.5, -70 -4.2, -67 -2.8, -64.7 -3.4, -60 -3.1, -56.5 -2.3, -54.5 -2.2, -52 -1.2, -50 0.4',
    region: [
      [-82, -24],
      [-36, 13],
    ],
  },
  mississippi: {
    course: `-95.2 47.2, -94 45.8, -92.8 44.7, -91.2 43, -90.3 41.5, -91.4 40, -90.2 38.7, -89.3 37, -90 35.1, -91.1 33.5, -91 32.3,
      -91.3 30.5, -89.4 29.2`,
    region: [
      [-108, 22],
      [-70, 53],
    ],
  },
  danube: {
    course: `8.5 48, 10 48.4, 12.1 49, 13.5 48.6, 16.4 48.2, 17.1 48.1, 18.9 47.8, 19 47, 18.9 45.5, 20.5 44.8, 22.5 44.6, 25 43.7,
      27.3 44.1, 28 45.4, 29.7 45.2`,
    region: [
      [3, 36],
      [34, 56],
    ],
  },
} satisfies Record<string, River>;

export const river: CardDraw<keyof typeof rivers> = (width, height, name, seat) => {
  const { course, region }: River = rivers[name];
  const [[west, south], [east, north]] = region;
  const straightAbove = geoAzimuthalEqualArea().rotate([-(west + east) / 2, -(south + north) / 2]);
  const view = viewHolding(straightAbove, width, height, region);
  const places = course.split(',').map((place) => place.trim().split(' ').map(Number) as [number, number]);
  const points = places.map((place): Point => view(place) ?? [0, 0]);
  const line = softPath(points, { open: true });
  const [x, y] = points[Math.floor(points.length / 2)]!;
  const boat = height * 0.25;
  return layers(
    inTheSea(width, height, traced(view, allLand()), seat),
    path(line, { stroke: '#1f5fa8', strokeWidth: 8.5 }),
    path(line, { stroke: '#5fd0ff', strokeWidth: 5 }),
    at(x - boat / 2, y - boat * 0.86, thing('sailboat', boat, { outline: 1.8 })),
  );
};
