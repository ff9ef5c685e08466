// Countries and islands by their shape alone.
import { country, filled, mainPart } from '../../../kit/world-map.ts';
import type { CardDraw } from '../neighbours.ts';
import { charted } from './chart.ts';

/** Which islands are shown with a land. Smaller or farther ones would make the land itself small. */
const worth = { within: 25, smallest: 0.0066 };

/** A country by its English name, without far-off islands. */
export const outlined: CardDraw<string> = (width, height, name, seat) =>
  charted(width, height, mainPart(country(name), worth), seat);

/** `outlined`, but countries that lie within are not shown as holes. */
export const filledOutline: CardDraw<string> = (width, height, name, seat) =>
  charted(width, height, filled(mainPart(country(name), worth)), seat, '#f08a4a');
