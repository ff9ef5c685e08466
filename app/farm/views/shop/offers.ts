// The four shelves of the shop. Each shows the cards of its offers.
import { pop } from '../../../kit/screen/motions.ts';
import type { SummaryEntry } from '../../rules/shop/offer-sums.ts';
import type { Stage } from '../../rules/stage.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { offerCard, type Ware } from './offer-card.ts';

/**
 * Makes four alike shelves on the same spot and gives the calls of each the names that the rules
 * use. A shelf starts hidden, and showing one doesn't hide another, so the caller must pair the
 * two calls. Entries of the first shelf bring their own group; the other three wrap plain offers
 * with theirs before filling.
 */
type Offers = Stage['shop']['offers'];
export type Shelves = Offers['offerCoins'] & Offers['offerSeeds'] & Offers['offerSums'] & Offers['offerUps'];

const CARD = 110;

export function offers(screen: Screen, group: Layer): Shelves {
  const [sums, coins, seeds, ups] = [0, 1, 2, 3].map(() => shelf(screen, group)) as [
    Shelf,
    Shelf,
    Shelf,
    Shelf,
  ];
  return {
    showOfferSum: sums.show,
    hideOfferSum: sums.hide,
    clearOfferSum: sums.clear,
    fillOfferSum: sums.fill,
    showOfferCoin: coins.show,
    hideOfferCoin: coins.hide,
    clearOfferCoin: coins.clear,
    fillOfferCoin: (offers) => coins.fill(offers.map((offer) => ({ group: 'coins', offer }))),
    showOfferSeed: seeds.show,
    hideOfferSeed: seeds.hide,
    clearOfferSeed: seeds.clear,
    fillOfferSeed: (offers) => seeds.fill(offers.map((offer) => ({ group: 'seeds', offer }))),
    showOfferUp: ups.show,
    hideOfferUp: ups.hide,
    clearOfferUp: ups.clear,
    fillOfferUp: (offers) => ups.fill(offers.map((offer) => ({ group: 'ups', offer }))),
  };
}

type Shelf = ReturnType<typeof shelf>;

function shelf(screen: Screen, group: Layer) {
  const cards = screen.add.container(75, 108).setVisible(false);
  group.add(cards);
  // The names from the last fill. They outlive `clear`, so a clear followed by a fill still tells
  // new offers from old ones.
  let known: string[] = [];
  const nameOf = ({ group: counter, offer }: Ware) => `${counter}${offer.id}`;
  return {
    show: () => void cards.setVisible(true),
    hide: () => void cards.setVisible(false),
    clear: () => void cards.removeAll(true),
    // Adds cards and removes none: without a `clear` before it, the old cards would stay beneath
    // the new ones.
    fill(entries: readonly SummaryEntry[]) {
      // Entries without an offer are dropped before places are counted, so the cards leave no gap.
      const wares = entries.filter((entry): entry is Ware => entry.offer !== undefined);
      for (const [place, ware] of wares.entries()) {
        const card = offerCard(screen, ware);
        // The card already stands half its height down, and `+=` keeps that: the third one lies at
        // 53 + 220 = 273.
        card.y += CARD * place;
        cards.add(card);
        // A new offer lies where one was just bought: the second of two quick taps isn't meant for it.
        if (known.length === 0 || known.includes(nameOf(ware))) continue;
        screen.page.ignoreSecondTap();
        pop(card, { from: 0.8, peak: 1.04 });
      }
      // An empty fill leaves no names, so the fill after it counts as a first one and no card
      // pops.
      known = wares.map(nameOf);
    },
  };
}
