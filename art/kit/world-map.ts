// Outlines of countries and continents as path data: for maps, and for countries to be guessed by shape.
import {
  type GeoPermissibleObjects,
  type GeoProjection,
  geoArea,
  geoAzimuthalEqualArea,
  geoCentroid,
  geoDistance,
  geoPath,
} from 'd3-geo';
import type { Feature, MultiPolygon, Polygon, Position } from 'geojson';
import { feature, merge } from 'topojson-client';
import { readFrom } from './sources.ts';
import { type Box, d, type Point } from './svg.ts';

export type Land = MultiPolygon;

type Topology = Parameters<typeof feature>[0];
type Geometry = Topology['objects'][string];
type Part = { type: 'Polygon'; arcs: number[][] };
type WorldMap = Topology & { objects: { countries: Extract<Geometry, { type: 'GeometryCollection' }> } };

const nameOf = ({ properties }: Geometry): string => (properties as { name: string }).name;

/** `fine` for one country, `coarse` for whole continents. */
type Detail = 'fine' | 'coarse';
const files = { fine: 'countries-50m.json', coarse: 'countries-110m.json' };
const maps = new Map<Detail, WorldMap>();

function worldMap(detail: Detail): WorldMap {
  const read =
    maps.get(detail) ?? (JSON.parse(readFrom('world-atlas', files[detail]).toString()) as WorldMap);
  maps.set(detail, read);
  return read;
}

/** A country by its English name, with all its islands and far-off parts. */
export function country(name: string): Land {
  const { objects } = worldMap('fine');
  const found = objects.countries.geometries.find((one) => nameOf(one) === name);
  if (!found) throw new Error(`The world map has no country “${name}”.`);
  const { geometry } = feature(worldMap('fine'), found) as Feature<Polygon | MultiPolygon>;
  const parts = geometry.type === 'Polygon' ? [geometry.coordinates] : geometry.coordinates;
  return { type: 'MultiPolygon', coordinates: parts };
}

interface CountryPart {
  of: string;
  longitude: number;
  latitude: number;
  shape: Part;
}
const parts = new Map<Detail, CountryPart[]>();

/** All islands and mainlands, each with its country's name and its own middle in degrees. */
function partsOfTheWorld(detail: Detail): CountryPart[] {
  const whole = worldMap(detail);
  const split = (): CountryPart[] =>
    whole.objects.countries.geometries.flatMap((one) => {
      if (one.type !== 'Polygon' && one.type !== 'MultiPolygon') return [];
      return (one.type === 'Polygon' ? [one.arcs] : one.arcs).map((arcs) => {
        const shape: Part = { type: 'Polygon', arcs };
        const [longitude, latitude] = geoCentroid(feature(whole, shape));
        return { of: nameOf(one), longitude, latitude, shape };
      });
    });
  const all = parts.get(detail) ?? split();
  parts.set(detail, all);
  return all;
}

/**
 * Joins many lands into one without borders. `belongs` chooses them:
 * it is asked about each island and mainland, with its country's name and its middle in degrees.
 */
export function land(
  belongs: (country: string, longitude: number, latitude: number) => boolean,
  detail: Detail = 'coarse',
): Land {
  const chosen = partsOfTheWorld(detail).filter(({ of, longitude, latitude }) =>
    belongs(of, longitude, latitude),
  );
  return merge(
    worldMap(detail),
    chosen.map(({ shape }) => shape),
  );
}

const everywhere = new Map<Detail, Land>();

/** All the land on the globe, as one. */
export function allLand(detail: Detail = 'coarse'): Land {
  const whole = everywhere.get(detail) ?? land(() => true, detail);
  everywhere.set(detail, whole);
  return whole;
}

/**
 * A land without its tiny and far-off islands. It keeps the parts that lie at most `within` degrees from the
 * largest one, and have at least the share `smallest` of its area.
 */
export function mainPart(whole: Land, { within = 12, smallest = 0.002 } = {}): Land {
  const parts = whole.coordinates
    .map((coordinates) => ({ coordinates, shape: { type: 'Polygon', coordinates } as const }))
    .map((part) => ({ ...part, area: geoArea(part.shape), middle: geoCentroid(part.shape) }))
    .toSorted((one, other) => other.area - one.area);
  const [main] = parts;
  if (!main) return whole;
  const near = parts.filter(
    ({ area, middle }) =>
      area >= main.area * smallest && geoDistance(middle, main.middle) < (within * Math.PI) / 180,
  );
  return { type: 'MultiPolygon', coordinates: near.map(({ coordinates }) => coordinates) };
}

/** A land with its holes filled, such as the one that a country inside it leaves. */
export function filled({ coordinates }: Land): Land {
  return { type: 'MultiPolygon', coordinates: coordinates.map(([shore]) => [shore as Position[]]) };
}

/** A view of the globe from straight above the middle of a land. It keeps areas true. */
export function viewOf(shown: GeoPermissibleObjects): GeoProjection {
  const [longitude, latitude] = geoCentroid(shown);
  const polar = Math.abs(latitude) > 75; // there the zero meridian decides which side is up
  return geoAzimuthalEqualArea().rotate(polar ? [0, -90 * Math.sign(latitude)] : [-longitude, -latitude]);
}

/** Scales and moves a view so that the land just fills the box. */
export function fitted(view: GeoProjection, [x, y, width, height]: Box, shown: GeoPermissibleObjects) {
  return view.fitExtent(
    [
      [x, y],
      [x + width, y + height],
    ],
    shown,
  );
}

/** Shortest step along a coast, in design pixels. Finer bends would only make it look frayed. */
const FINEST = 1.1;

/**
 * Path data that `traced` has made, by land and by view: the same map is often drawn again.
 * A view is known by where it puts the three `landmarks`.
 */
const tracings = new WeakMap<GeoPermissibleObjects, Map<string, string>>();
const landmarks: [number, number][] = [
  [0, 0],
  [40, 30],
  [-60, 50],
];

/** Path data of a land, or of anything else on the globe, as this view shows it. */
export function traced(view: GeoProjection, shown: GeoPermissibleObjects): string {
  const known = tracings.get(shown) ?? new Map<string, string>();
  tracings.set(shown, known);
  const seenFrom = landmarks.map((place) => view(place)).join(' ');
  const line = known.get(seenFrom) ?? trace(view, shown);
  known.set(seenFrom, line);
  return line;
}

function trace(view: GeoProjection, shown: GeoPermissibleObjects): string {
  let line = '';
  let last: Point = [0, 0];
  const go = (step: 'M' | 'L', x: number, y: number) => {
    line += d`${step}${x} ${y}`;
    last = [x, y];
  };
  geoPath(view, {
    beginPath: () => {},
    moveTo: (x, y) => go('M', x, y),
    lineTo: (x, y) => Math.hypot(x - last[0], y - last[1]) > FINEST && go('L', x, y),
    closePath: () => {
      line += 'Z';
    },
    arc: () => {},
  })(shown);
  return line;
}
