// Continents, alone and missing from the map.
import { geoNaturalEarth1 } from 'd3-geo';
import { layers } from '../../../kit/svg.ts';
import { fitted, land, mainPart, traced, viewOf } from '../../../kit/world-map.ts';
import { type CardDraw, swimming } from '../neighbours.ts';
import { chart, charted, inTheSea, middleOf, relief } from './chart.ts';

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

const golden = '#ffb52e';
const shapeOf = (name: Continent) => mainPart(land(continents[name]), { within: 60, smallest: 0.004 });

export const continent: CardDraw<Continent> = (width, height, name, seat) =>
  charted(width, height, shapeOf(name), seat + 4, golden);

const turns = {
  right: [1, 1],
  mirrored: [-1, 1],
  upsideDown: [-1, -1],
  flipped: [1, -1],
} satisfies Record<string, [across: number, down: number]>;

/** Australia as it is, mirrored, or upside down. */
export const turnedAustralia: CardDraw<keyof typeof turns> = (width, height, turn, seat) => {
  const shape = shapeOf('australia');
  const [across = 1, down = 1] = turns[turn];
  const view = fitted(
    viewOf(shape)
      .reflectX(across < 0)
      .reflectY(down < 0),
    middleOf(width, height),
    shape,
  );
  return inTheSea(width, height, traced(view, shape), seat, { colour: golden });
};

/** The whole world, but for one continent. */
export const worldWithout: CardDraw<Continent> = (width, height, lost, seat) => {
  const worth = { within: 180, smallest: 0.0012 }; // smaller islands are specks here
  const habitable = (name: string) => name !== 'Antarctica';
  const world = mainPart(land(habitable), worth);
  const rest = mainPart(
    land((...part) => habitable(part[0]) && !continents[lost](...part)),
    worth,
  );
  const view = fitted(geoNaturalEarth1().rotate([-11, 0]), [6, 14, width - 12, height - 28], world);
  return layers(
    chart(width, height),
    relief(width, height, traced(view, rest)),
    // The swimmer is always in the same place: in the gap it would tell what is missing.
    swimming(seat, width * 0.11, height * 0.93, height * 0.28),
  );
};
