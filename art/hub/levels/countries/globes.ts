// The Earth as it looks from space.
import { type GeoProjection, geoOrthographic } from 'd3-geo';
import { stars } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { around, circle, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { allLand, traced } from '../../../kit/world-map.ts';
import type { Place } from './chart.ts';

/** `drawnOn` adds to the map before light and shade fall on it. */
function earth(
  width: number,
  height: number,
  above: Place,
  drawnOn: (view: GeoProjection) => string = () => '',
): string {
  const [x, y, radius] = [width / 2, height / 2, height * 0.42];
  const view = geoOrthographic().rotate([-above[0], -above[1]]).translate([x, y]).scale(radius).clipAngle(90);
  const lamp = [x - radius * 0.35, y - radius * 0.4] as const;
  return layers(
    rect([0, 0, width, height], 0, outward({ radius: 0.8 }, '#3a2f8f', '#140f45')),
    stars([0, 0, width, height], 60, 4),
    circle(x, y, radius * 1.22, around([x, y], radius * 1.22, [0.78, '#8fe6ff', 0.55], [1, '#8fe6ff', 0])),
    circle(x, y, radius, around(lamp, radius * 1.5, '#9cecff', '#2f9fe8', '#0f4f9f')),
    path(traced(view, allLand()), { fill: '#7fd04a', stroke: '#4a9f3a', strokeWidth: 0.8 }),
    drawnOn(view),
    circle(x, y, radius, around(lamp, radius * 1.5, [0.5, '#0a1238', 0], [1, '#0a1238', 0.55])),
    ellipse(
      x - radius * 0.45,
      y - radius * 0.62,
      radius * 0.3,
      radius * 0.12,
      { fill: '#fff', fillOpacity: 0.5 },
      -32,
    ),
  );
}

export const globe: Draw<[above: Place]> = (width, height, above) => earth(width, height, above);

const roundAt = (latitude: number): Place[] => Array.from({ length: 73 }, (_, i) => [i * 5, latitude]);
const belts = {
  equator: roundAt(0),
  north: roundAt(32),
  farNorth: roundAt(64),
  overThePoles: Array.from({ length: 73 }, (_, i): Place => [18, i * 5]),
};

/** The Earth with a red belt round it. */
export const belted: Draw<[belt: keyof typeof belts]> = (width, height, belt) =>
  earth(width, height, [0, 22], (view) => {
    const coordinates = belts[belt].map((place) => [...place]);
    const line = traced(view, { type: 'LineString', coordinates });
    return layers(
      path(line, { stroke: '#7a1f2a', strokeWidth: 11 }),
      path(line, { stroke: '#ff4a3f', strokeWidth: 7.5 }),
      path(line, { stroke: '#ffd0b8', strokeWidth: 1.6, strokeDasharray: '4 5' }),
    );
  });
