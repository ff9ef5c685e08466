// Lands as toys on a blue chart: countries, islands and continents by their shape alone.
import { geoNaturalEarth1 } from 'd3-geo';
import { country, fitted, type Land, land, mainPart, traced, viewOf } from '../../../kit/atlas.ts';
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { type Box, d, downward, layers, outward, path, rect } from '../../../kit/svg.ts';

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

/** The whole world, but for one continent. */
export const worldWithout: Draw<[lost: Continent]> = (width, height, lost) => {
  const world = land((name) => name !== 'Antarctica');
  const view = fitted(geoNaturalEarth1().rotate([-11, 0]), [6, 14, width - 12, height - 28], world);
  const rest = land((...part) => part[0] !== 'Antarctica' && !continents[lost](...part));
  return layers(chart(width, height), relief(traced(view, rest), [0, 0, width, height]));
};
