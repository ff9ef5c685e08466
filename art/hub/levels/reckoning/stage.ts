// Shows riddles that need the whole card for themselves, and gives their drawings the house finish.
import { type Finish, finished, outOfFocus } from '../../../kit/finish.ts';
import type { Habitat } from '../../../kit/scenery/habitats.ts';
import { space } from '../../../kit/scenery/space.ts';
import { studio } from '../../../kit/scenery/studio.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, layers } from '../../../kit/svg.ts';
import { flatGround } from '../places/grounds.ts';
import { outside } from '../places/outdoors.ts';
import type { View } from '../places/place.ts';
import { cobbles } from '../sky-and-lore/grounds.ts';

/** Shows a drawing about the origin that reaches at least 125 to either side and 78 up and down. */
export const filling =
  <Shown>(draw: (shown: Shown) => string): Draw<[shown: Shown]> =>
  (width, height, shown) =>
    at(width / 2, height / 2, draw(shown));

const before =
  (ground: View) =>
  <Shown>(draw: (shown: Shown) => string): Draw<[shown: Shown]> =>
  (width, height, shown) =>
    layers(ground(width, height), filling(draw)(width, height, shown));

/** On a ground of one colour, for things that need no place. */
export const onGround = <Shown>(colour: string, draw: (shown: Shown) => string) =>
  before(flatGround(colour))(draw);

/** On the cobbles of an old street, from above. */
export const onPaving = <Shown>(draw: (shown: Shown) => string) => before(cobbles)(draw);

/** Among the stars. */
export const inSpace = <Shown>(draw: (shown: Shown) => string) =>
  before((width, height) => space(width, height))(draw);

export const onQuizStage = <Shown>(draw: (shown: Shown) => string) =>
  before((width, height) => outOfFocus(width, height, studio(width, height)))(draw);

/** In the open air. */
export const inView = (place: Habitat, seed = 1) => before(outside(place, seed));

const card: Box = [-118, -82, 236, 164];

/** The house finish for a drawing about the origin. */
export const toy = (drawing: string, finish: Partial<Finish> = {}): string =>
  finished(drawing, { size: 110, box: card, outline: 2.4, ...finish });
