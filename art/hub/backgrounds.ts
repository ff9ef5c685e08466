// The islands that pass by while the hub loads, and a look sheet of the habitats behind its quiz pictures.
import { backdrop, habitatNames } from '../kit/scenery/habitats.ts';
import { space } from '../kit/scenery/space.ts';
import { studio } from '../kit/scenery/studio.ts';
import { picture, type Sheets } from '../kit/sheet.ts';
import { bridge } from './islands/bridge.ts';
import { castle } from './islands/castle.ts';
import { desert } from './islands/desert.ts';
import { fair } from './islands/fair.ts';
import { farm } from './islands/farm.ts';
import { jungle } from './islands/jungle.ts';
import { lanterns } from './islands/lanterns.ts';
import { lighthouse } from './islands/lighthouse.ts';
import { mushrooms } from './islands/mushrooms.ts';
import { palms } from './islands/palms.ts';
import { pirates } from './islands/pirates.ts';
import { snow } from './islands/snow.ts';
import { stilts } from './islands/stilts.ts';
import { temple } from './islands/temple.ts';
import { volcano } from './islands/volcano.ts';

/** The islands in the order of their keys, `ostr1` to `ostr15`. */
const islands = [
  palms,
  volcano,
  snow,
  desert,
  jungle,
  lighthouse,
  castle,
  farm,
  pirates,
  mushrooms,
  fair,
  temple,
  bridge,
  lanterns,
  stilts,
];

/** Each island is a sheet of its own, to be fetched only when the player gets to see it. */
const islandSheets: Sheets = Object.fromEntries(
  islands.map((island, i) => {
    const key = `ostr${i + 1}`;
    return [key, { quality: 85, pictures: { [key]: picture(540, 960, island) } }];
  }),
);

export const backgroundSheets: Sheets = {
  ...islandSheets,
  places: {
    as: 'look',
    pictures: {
      ...Object.fromEntries(habitatNames.map((name) => [name, picture(250, 177, backdrop, name)])),
      space: picture(250, 177, space),
      studio: picture(270, 480, studio),
    },
  },
};
