// The shop: a stall with four shelves.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { borders } from './borders.ts';
import { offers, type Shelves } from './offers.ts';
import { ribbons } from './ribbons.ts';

type Shop = Stage['shop'];

/** The point of the stall that stands on its spot. */
const MIDDLE = [255, 311] as const;

/** All parts of the shop come and go together, so one view answers the calls for all of them. */
export function shop(screen: Screen): Shop {
  const patterns = backdrop(screen, screen.add.container(), 'Pattern', 'meadow');
  const stall = visitor<Shop['borders'] & Shelves & Shop['ribbons']>(screen, screen.add.container(), {
    name: 'Border',
    keeps: ['fillOfferCoin', 'fillOfferSeed', 'fillOfferSum', 'fillOfferUp'],
    spot: 'shop',
    middle: MIDDLE,
    sheets: ['shop', 'shopMoving', 'portraits'],
    leave: vanish,
    build: (group) => ({
      ...borders(screen, group),
      ...offers(screen, group),
      ...ribbons(screen, group, MIDDLE),
    }),
  });
  return {
    patterns,
    borders: stall,
    ribbons: stall,
    offers: { offerCoins: stall, offerSeeds: stall, offerSums: stall, offerUps: stall },
  };
}
