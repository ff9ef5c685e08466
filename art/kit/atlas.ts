// Lands as the globe has them: their outlines as path data, for maps and for guessing by shape.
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
type Atlas = Topology & { objects: { countries: Extract<Geometry, { type: 'GeometryCollection' }> } };

const nameOf = ({ properties }: Geometry): string => (properties as { name: string }).name;

/** `fine` for one country, `coarse` for whole continents. */
type Detail = 'fine' | 'coarse';
const files = { fine: 'countries-50m.json', coarse: 'countries-110m.json' };
const atlases = new Map<Detail, Atlas>();

function atlas(detail: Detail): Atlas {
  const read =
    atlases.get(detail) ?? (JSON.parse(readFrom('world-atlas', files[detail]).toString()) as Atlas);
  atlases.set(detail, read);
  return read;
}

/** A country by its English name, with all its islands and far-off parts. */
export function country(name: string): Land {
  const { objects } = atlas('fine');
  const found = objects.countries.geometries.find((one) => nameOf(one) === name);
  if (!found) throw new Error(`The atlas has no country “${name}”.`);
  const { geometry } = feature(atlas('fine'), found) as Feature<Polygon | MultiPolygon>;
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

/** Every island and mainland with its country's name and its own middle. */
function partsOfTheWorld(detail: Detail): CountryPart[] {
  const whole = atlas(detail);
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

/** Many lands as one without borders; each part of a country is asked for by itself, with its middle in degrees. */
export function land(
  belongs: (country: string, longitude: number, latitude: number) => boolean,
  detail: Detail = 'coarse',
): Land {
  const chosen = partsOfTheWorld(detail).filter(({ of, longitude, latitude }) =>
    belongs(of, longitude, latitude),
  );
  return merge(
    atlas(detail),
    chosen.map(({ shape }) => shape),
  );
}

const everywhere = new Map<Detail, Land>();

/** All the land there is. */
export function allLand(detail: Detail = 'coarse'): Land {
  const whole = everywhere.get(detail) ?? land(() => true, detail);
  everywhere.set(detail, whole);
  return whole;
}

/** Without islands that are tiny or far from the largest part; `within` is in degrees. */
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

/** The land without the countries that lie inside it as holes. */
export function filled({ coordinates }: Land): Land {
  return { type: 'MultiPolygon', coordinates: coordinates.map(([shore]) => [shore as Position[]]) };
}

/** A view from straight above the middle of a land, which keeps sizes true. */
export function viewOf(shown: GeoPermissibleObjects): GeoProjection {
  const [longitude, latitude] = geoCentroid(shown);
  const polar = Math.abs(latitude) > 75; // there any side could be up: it is the zero meridian, as in atlases
  return geoAzimuthalEqualArea().rotate(polar ? [0, -90 * Math.sign(latitude)] : [-longitude, -latitude]);
}

/** The same view, so large that the land just fills the box. */
export function fitted(view: GeoProjection, [x, y, width, height]: Box, shown: GeoPermissibleObjects) {
  return view.fitExtent(
    [
      [x, y],
      [x + width, y + height],
    ],
    shown,
  );
}

/** Finer bends than this, in design pixels, would only make a coast look frayed. */
const FINEST = 1.1;

/** What has been traced, by the land and by where a view puts three places: the same map often comes again. */
const tracings = new WeakMap<GeoPermissibleObjects, Map<string, string>>();
const landmarks: [number, number][] = [
  [0, 0],
  [40, 30],
  [-60, 50],
];

/** Path data of whatever lies on the globe, as this view shows it. */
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
