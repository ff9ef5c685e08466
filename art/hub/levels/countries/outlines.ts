// Countries and islands by their shape alone.
import { country, filled, mainPart } from '../../../kit/atlas.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { charted } from './chart.ts';

/** Lesser islands would make the land itself small. */
const worth = { within: 25, smallest: 0.0066 };

/** A country by its English name, without far-off islands. */
export const outlined: Draw<[name: string]> = (width, height, name) =>
  charted(width, height, mainPart(country(name), worth));

/** The same, but countries that lie within are not shown as holes. */
export const filledOutline: Draw<[name: string]> = (width, height, name) =>
  charted(width, height, filled(mainPart(country(name), worth)), '#f08a4a');
