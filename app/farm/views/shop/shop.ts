// The shop: a stall with four shelves, and the shopkeeper who praises each purchase.
import { play } from '../../../kit/screen/film.ts';
import { pop, stars } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { SummaryEntry } from '../../rules/shop/offer-sums.ts';
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { build, moving, picture, say, words } from '../pieces/build.ts';
import { edgeRibbon } from '../pieces/look-in.ts';
import { ON_RED } from '../pieces/paper.ts';
import { type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { offerCard, type Ware } from './offer-card.ts';

type Shop = Stage['shop'];
type Offers = Shop['offers'];
type Stall = Shop['borders'] &
  Shop['ribbons'] &
  Offers['offerCoins'] &
  Offers['offerSeeds'] &
  Offers['offerSums'] &
  Offers['offerUps'];

/** The point of the stall that stands on its spot. */
const MIDDLE = [255, 311] as const;
const THUMB = { name: 'pig', to: 21, once: true };
const CARD = 110;

/** All parts of the shop come and go together, so one view answers the calls for all of them. */
export function shop(screen: Screen): Shop {
  const patterns = backdrop(screen, screen.add.container(), 'Pattern', 'meadow');
  const stall = visitor<Stall>(screen, screen.add.container(), {
    name: 'Border',
    spot: 'shop',
    middle: MIDDLE,
    sheets: ['shop', 'shopMoving', 'portraits'],
    leave: vanish,
    build: (group) => ({ ...counter(screen, group), ...shelves(screen, group), ...ribbon(screen, group) }),
  });
  return {
    patterns,
    borders: stall,
    ribbons: stall,
    offers: { offerCoins: stall, offerSeeds: stall, offerSums: stall, offerUps: stall },
  };
}

function counter(screen: Screen, group: Layer): Pick<Stall, 'selectTab' | 'thumbUp'> {
  const { title: titles } = screen.language.texts.game.shop.borders;
  const { pig, tabs, title } = build(group, {
    pig: moving(66, -186, 'borderPig', THUMB),
    stall: picture(0, 0, 'shopAtlas', 'borderBorder'),
    cloth: picture(53, -43, 'shopAtlas', 'borderRibbon'),
    title: words(255, 2, 36, { edge: ON_RED, room: 300 }),
    tabs: picture(36, 72, 'borderTab', '0'),
  });
  pig.stop().setFrame('pig0000');
  for (const tab of [0, 1, 2, 3]) {
    const place = screen.add.container(430, 137 + 78 * tab).setSize(88, 74);
    group.add(tap(place, `shopTab${tab}`, () => screen.farm.shop.borders.actionSelectTab(tab)));
  }
  stars(
    group,
    ['shopAtlas', 'borderStar'],
    [
      [240, -170, -30, 1.3, 0.9, 0],
      [270, -70, -15, 0.9, 0.5, 300],
      [40, -90, 45, 0.9, 0.5, 400],
    ],
  );
  return {
    selectTab(tab) {
      say(title, titles[tab]!);
      tabs.setFrame(String(tab));
    },
    thumbUp: () => void play(pig, THUMB),
  };
}

function shelves(screen: Screen, group: Layer) {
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
  } satisfies Partial<Stall>;
}

type Shelf = ReturnType<typeof shelf>;

function shelf(screen: Screen, group: Layer) {
  const cards = screen.add.container(75, 108).setVisible(false);
  group.add(cards);
  let known: string[] = [];
  const nameOf = ({ group: counter, offer }: Ware) => `${counter}${offer.id}`;
  return {
    show: () => void cards.setVisible(true),
    hide: () => void cards.setVisible(false),
    clear: () => void cards.removeAll(true),
    fill(entries: readonly SummaryEntry[]) {
      const wares = entries.filter((entry): entry is Ware => entry.offer !== undefined);
      for (const [place, ware] of wares.entries()) {
        const card = offerCard(screen, ware);
        card.y += CARD * place;
        cards.add(card);
        // A new offer lies where one was just bought: the second of two quick taps isn't meant for it.
        if (known.length === 0 || known.includes(nameOf(ware))) continue;
        screen.page.ignoreSecondTap();
        pop(card, { from: 0.8, peak: 1.04 });
      }
      known = wares.map(nameOf);
    },
  };
}

/** The ribbon that praises a purchase. While it is out, another purchase doesn't call it again. */
function ribbon(screen: Screen, group: Layer): Pick<Stall, 'toggleRibbon'> {
  const { callIn, cloth } = edgeRibbon(screen, group, ['shopRibbon', 'shop'], {
    middle: MIDDLE,
    way: 340,
    stays: 700,
  });
  build(cloth, {
    ribbon: picture(0, 0, 'shopAtlas', 'ribbonRibbon'),
    title: words(275, 42, 26, {
      text: screen.language.texts.game.shop.ribbons.title,
      edge: ['#9A4B00', 5],
      room: 290,
    }),
  });
  return { toggleRibbon: callIn };
}
