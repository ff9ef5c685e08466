// Where people live, as a camera sees it behind a subject.
import { colours } from '../../../kit/colour.ts';
import { outOfFocus } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { bunting, townHouse } from '../../../kit/scenery/buildings.ts';
import { type Room, room } from '../../../kit/scenery/indoors.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { cloud, sky } from '../../../kit/scenery/sky.ts';
import { d, downward, layers, path, rect } from '../../../kit/svg.ts';
import type { Ground } from '../sky-and-lore/modelled.ts';

export const indoors =
  (name: Room, seed = 1): Ground =>
  (width, height) =>
    outOfFocus(width, height, room(width, height, name, seed));

/** A row of bright houses behind a pavement. */
export const street: Ground = (width, height) => {
  const hues = ['#ffb38a', '#ffe08a', '#9fd8e8', '#f7a8b8', '#b9e09a'];
  const houses = hues.map((hue, i) =>
    townHouse(width * (0.04 + i * 0.235), height * 0.74, width * 0.2, height * (i % 2 ? 0.52 : 0.62), hue),
  );
  const view = layers(
    sky(width, height, '#6fc8f7', '#e3f7ff'),
    cloud(width * 0.3, height * 0.02, width * 0.22, 3),
    houses,
    rect([0, height * 0.73, width, height * 0.3], 0, downward('#d9d2e2', '#aaa3ba')),
    path(d`M0 ${height * 0.74}H${width}`, { stroke: '#f6f2fa', strokeWidth: 3 }),
  );
  return layers(
    outOfFocus(width, height, view),
    contactShadow(width / 2, height * 0.92, height * 0.75, 0.35),
  );
};

/** A room before the guests come: little flags, and paper in the air. */
export const party: Ground = (width, height) => {
  const random = chance(11);
  const confetti = Array.from({ length: 34 }, (_, i) =>
    rect(
      [random() * width, random() * height * 0.75, 4, 4],
      1,
      [colours.yellow, colours.pink, colours.blue, colours.green][i % 4]!,
    ),
  );
  return layers(
    indoors('parlour', 2)(width, height),
    confetti,
    bunting([-8, height * 0.04], [width + 8, height * 0.04], { sag: height * 0.04, count: 13, size: 13 }),
    contactShadow(width / 2, height * 0.93, height * 0.6, 0.35),
  );
};
