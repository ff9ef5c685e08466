/** The islands that pass by while the hub loads, in the order of their keys `ostr1` to `ostr15`. */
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

/** Each is a sheet of its own, to be fetched only when the player gets to see it. */
export const islandSheets: Sheets = Object.fromEntries(
  islands.map((island, i) => {
    const key = `ostr${i + 1}`;
    return [key, { quality: 85, pictures: { [key]: picture(540, 960, island) } }];
  }),
);
