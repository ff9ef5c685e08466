// Maps as the games draw them: glossy land on a blue chart.
import type { GeoProjection } from 'd3-geo';
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import {
  type Box,
  circle,
  d,
  downward,
  ellipse,
  layers,
  outward,
  type Point,
  path,
  rect,
} from '../../../kit/svg.ts';
import { fitted, type Land, traced, viewOf } from '../../../kit/world-map.ts';
import { swimming } from '../neighbours.ts';
import { roomAtSea } from './sea-room.ts';

/** A place on Earth, in degrees. */
export type Place = readonly [longitude: number, latitude: number];

/** The water, with the lines of a sea chart. */
export function chart(width: number, height: number): string {
  const lines = [0.12, 0.37, 0.63, 0.88].map(
    (share) =>
      d`M${width * share} 0V${height}M0 ${height * share}Q${width / 2} ${height * share + 14} ${width} ${height * share}`,
  );
  return layers(
    rect([0, 0, width, height], 0, outward({ radius: 0.8 }, '#8fe3f7', '#2f9fdf')),
    path(lines.join(''), { stroke: '#fff', strokeOpacity: 0.22, strokeWidth: 1.2 }),
  );
}

/** Land with its shallow water, glossy like a toy. */
export function relief(width: number, height: number, outline: string, colour = '#6cc644'): string {
  return layers(
    path(outline, { stroke: '#d9fbff', strokeOpacity: 0.35, strokeWidth: 15 }),
    path(outline, { stroke: '#d9fbff', strokeOpacity: 0.5, strokeWidth: 8 }),
    finished(path(outline, downward(lit(colour, 0.1), colour, lit(colour, -0.06))), {
      size: 100,
      box: [0, 0, width, height],
      outline: 2,
    }),
  );
}

/** The box that a land fills when it is as large as the picture allows. */
export const middleOf = (width: number, height: number): Box => [
  width * 0.08,
  height * 0.09,
  width * 0.84,
  height * 0.82,
];

/** A land in the sea, and an animal that swims where the shores leave the most room. */
export function inTheSea(
  width: number,
  height: number,
  outline: string,
  seat: number,
  { colour, keepOff }: { colour?: string; keepOff?: readonly Point[] } = {},
): string {
  const { place, room } = roomAtSea(width, height, outline, keepOff);
  const [x, y] = place;
  const size = Math.min(height * 0.36, room * 1.7);
  return layers(
    chart(width, height),
    relief(width, height, outline, colour),
    size > height * 0.16 && swimming(seat, x, y + size * 0.3, size),
  );
}

/** One land as large as the picture allows. */
export const charted: Draw<[shown: Land, seat: number, colour?: string]> = (
  width,
  height,
  shown,
  seat,
  colour,
) => {
  const view = fitted(viewOf(shown), middleOf(width, height), shown);
  return inTheSea(width, height, traced(view, shown), seat, { colour });
};

/** A view that holds all these places and cuts off what lies far outside the picture. */
export function viewHolding(
  view: GeoProjection,
  width: number,
  height: number,
  places: readonly Place[],
  [above, below] = [0, 0],
): GeoProjection {
  const coordinates = places.map((place) => [...place]);
  const box: Box = [0, height * above, width, height * (1 - above - below)];
  return fitted(view.precision(0), box, { type: 'MultiPoint', coordinates }).clipExtent([
    [-30, -30],
    [width + 30, height + 30],
  ]);
}

/** A round-headed pin stuck into (x, y). */
export function pin(x: number, y: number, height: number): string {
  const radius = height * 0.32;
  const drop = d`M${x} ${y}C${x - radius * 0.5} ${y - height * 0.35} ${x - radius} ${y - height * 0.45} ${x - radius} ${y - height + radius}A${radius} ${radius} 0 0 1 ${x + radius} ${y - height + radius}C${x + radius} ${y - height * 0.45} ${x + radius * 0.5} ${y - height * 0.35} ${x} ${y}Z`;
  return layers(
    ellipse(x, y, radius * 0.6, radius * 0.25, { fill: '#0a1238', fillOpacity: 0.4 }),
    finished(path(drop, downward('#ff8a72', '#ff4438', '#d42f38')), {
      size: height,
      box: [x - radius, y - height, 2 * radius, height],
      outline: 2,
      shadow: false,
    }),
    circle(x, y - height + radius, radius * 0.42, '#fff'),
  );
}
