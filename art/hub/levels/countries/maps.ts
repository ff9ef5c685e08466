// Lands as toys on a blue chart: countries, islands and continents by their shape alone.
import { geoAzimuthalEqualArea, geoNaturalEarth1, geoOrthographic } from 'd3-geo';
import { country, filled, fitted, type Land, land, mainPart, traced, viewOf } from '../../../kit/atlas.ts';
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { stars } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import {
  around,
  type Box,
  circle,
  d,
  downward,
  ellipse,
  layers,
  outward,
  path,
  rect,
} from '../../../kit/svg.ts';

const green = '#6cc644';

/** The water round the land, with the lines of a sea chart. */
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
export function relief(outline: string, [x, y, width, height]: Box, colour = green): string {
  return layers(
    path(outline, { stroke: '#d9fbff', strokeOpacity: 0.35, strokeWidth: 15 }),
    path(outline, { stroke: '#d9fbff', strokeOpacity: 0.5, strokeWidth: 8 }),
    finished(path(outline, downward(lit(colour, 0.1), colour, lit(colour, -0.06))), {
      size: 100,
      box: [x, y, width, height],
      outline: 2,
    }),
  );
}

const charted: Draw<[shown: Land, colour?: string]> = (width, height, shown, colour) => {
  const box: Box = [width * 0.08, height * 0.09, width * 0.84, height * 0.82];
  const view = fitted(viewOf(shown), box, shown);
  return layers(chart(width, height), relief(traced(view, shown), [0, 0, width, height], colour));
};

/** A country by its English name, without far-off islands. */
export const outlined: Draw<[name: string]> = (width, height, name) =>
  charted(width, height, mainPart(country(name)));

/** The same, but countries that lie within are not shown as holes. */
export const filledOutline: Draw<[name: string]> = (width, height, name) =>
  charted(width, height, filled(mainPart(country(name))), '#f08a4a');

// ---- continents

const african = new Set(
  `Algeria|Angola|Benin|Botswana|Burkina Faso|Burundi|Cameroon|Central African Rep.|Chad|Congo|Côte d'Ivoire
  |Dem. Rep. Congo|Djibouti|Egypt|Eq. Guinea|Eritrea|eSwatini|Ethiopia|Gabon|Gambia|Ghana|Guinea|Guinea-Bissau|Kenya
  |Lesotho|Liberia|Libya|Madagascar|Malawi|Mali|Mauritania|Morocco|Mozambique|Namibia|Niger|Nigeria|Rwanda|S. Sudan
  |Senegal|Sierra Leone|Somalia|Somaliland|South Africa|Sudan|Tanzania|Togo|Tunisia|Uganda|W. Sahara|Zambia|Zimbabwe`.split(
    /\s*\|/,
  ),
);
const northOfColombia = new Set(['Panama', 'Costa Rica', 'Nicaragua', 'Trinidad and Tobago']);

type Belongs = (country: string, longitude: number, latitude: number) => boolean;
const southAmerican: Belongs = (name, longitude, latitude) =>
  longitude > -85 && longitude < -34 && latitude > -57 && latitude < 9.5 && !northOfColombia.has(name);

const continents = {
  africa: (name) => african.has(name),
  southAmerica: southAmerican,
  northAmerica: (name, longitude, latitude) =>
    longitude < -20 && latitude > 6 && name !== 'Russia' && !southAmerican(name, longitude, latitude),
  australia: (name) => name === 'Australia',
  antarctica: (name) => name === 'Antarctica',
} satisfies Record<string, Belongs>;
export type Continent = keyof typeof continents;

export const continent: Draw<[name: Continent]> = (width, height, name) =>
  charted(width, height, mainPart(land(continents[name]), { within: 60, smallest: 0.004 }), '#ffb52e');

const everywhere = () => land(() => true);

/** The Earth from space above a place, told in degrees. */
export const globe: Draw<[above: readonly [longitude: number, latitude: number]]> = (
  width,
  height,
  above,
) => {
  const [x, y, radius] = [width / 2, height / 2, height * 0.42];
  const view = geoOrthographic().rotate([-above[0], -above[1]]).translate([x, y]).scale(radius).clipAngle(90);
  const water = around([x - radius * 0.35, y - radius * 0.4], radius * 1.5, '#9cecff', '#2f9fe8', '#0f4f9f');
  const shade = around(
    [x - radius * 0.35, y - radius * 0.4],
    radius * 1.5,
    [0.5, '#0a1238', 0],
    [1, '#0a1238', 0.55],
  );
  return layers(
    rect([0, 0, width, height], 0, outward({ radius: 0.8 }, '#3a2f8f', '#140f45')),
    stars([0, 0, width, height], 60, 4),
    circle(x, y, radius * 1.22, around([x, y], radius * 1.22, [0.78, '#8fe6ff', 0.55], [1, '#8fe6ff', 0])),
    circle(x, y, radius, water),
    path(traced(view, everywhere()), { fill: '#7fd04a', stroke: '#4a9f3a', strokeWidth: 0.8 }),
    circle(x, y, radius, shade),
    ellipse(
      x - radius * 0.45,
      y - radius * 0.62,
      radius * 0.3,
      radius * 0.12,
      { fill: '#fff', fillOpacity: 0.5 },
      -32,
    ),
  );
};

/** Europe and the sea around it, with a pin at a place told in degrees. */
export const pinned: Draw<[place: readonly [longitude: number, latitude: number]]> = (
  width,
  height,
  place,
) => {
  const corners = [
    [-24, 39],
    [18, 39],
    [-22, 67.5],
    [24, 67.5],
  ];
  const view = fitted(geoAzimuthalEqualArea().rotate([0, -53]), [0, height * 0.2, width, height * 0.76], {
    type: 'MultiPoint',
    coordinates: corners,
  });
  view.clipExtent([
    [-30, -30],
    [width + 30, height + 30],
  ]);
  const [x = 0, y = 0] = view([...place]) ?? [];
  return layers(
    chart(width, height),
    relief(
      traced(
        view,
        land(() => true, 'fine'),
      ),
      [0, 0, width, height],
    ),
    pin(x, y, height * 0.27),
  );
};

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

type Turn = 'right' | 'mirrored' | 'upsideDown' | 'flipped';
const turns: Record<Turn, [across: number, down: number]> = {
  right: [1, 1],
  mirrored: [-1, 1],
  upsideDown: [-1, -1],
  flipped: [1, -1],
};

/** Australia as it is, or as no map shows it. */
export const turnedAustralia: Draw<[turn: Turn]> = (width, height, turn) => {
  const shape = mainPart(land(continents.australia), { within: 60, smallest: 0.004 });
  const view = fitted(viewOf(shape), [width * 0.08, height * 0.09, width * 0.84, height * 0.82], shape);
  const [across, down] = turns[turn];
  view.reflectX(across < 0).reflectY(down < 0);
  fitted(view, [width * 0.08, height * 0.09, width * 0.84, height * 0.82], shape);
  return layers(chart(width, height), relief(traced(view, shape), [0, 0, width, height], '#ffb52e'));
};

/** The whole world, but for one continent. */
export const worldWithout: Draw<[lost: Continent]> = (width, height, lost) => {
  const worth = { within: 180, smallest: 0.0012 }; // smaller islands are specks here
  const world = mainPart(
    land((name) => name !== 'Antarctica'),
    worth,
  );
  const view = fitted(geoNaturalEarth1().rotate([-11, 0]), [6, 14, width - 12, height - 28], world);
  const rest = mainPart(
    land((...part) => part[0] !== 'Antarctica' && !continents[lost](...part)),
    worth,
  );
  return layers(chart(width, height), relief(traced(view, rest), [0, 0, width, height]));
};
