// The card of an offer: what it does, and a button with its price.
import { pulse } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { SummaryEntry } from '../../rules/shop/offer-sums.ts';
import type { BoosterOffer } from '../../rules/shop/offer-ups.ts';
import type { UpgradeOffer } from '../../rules/shop/upgrade-offers.ts';
import { capital } from '../../texts/kind-names.ts';
import { offerCaption } from '../../texts/sentences.ts';
import { build, moving, picture, words } from '../pieces/build.ts';
import { thumbRoom } from '../pieces/button.ts';
import { turn } from '../pieces/endless.ts';
import { INK } from '../pieces/paper.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/**
 * Draws the card of one offer. The shelf in `group` decides several things together: the prefix of
 * the picture names, the form of the price, the source of the caption and the counter that gets
 * the tap. Availability is read once, while drawing, so a change shows only when a new card is
 * drawn.
 */
export type Ware = SummaryEntry & { offer: UpgradeOffer | BoosterOffer };

/** The first part of the names of each shelf's pictures. */
const NAMES = { coins: 'offerCoin', seeds: 'offerSeed', ups: 'offerUp' } as const;
const FILM = { name: 'offer', to: 23 };
const [WIDTH, HEIGHT] = [300, 106];

/** Draws the card of an offer. The middle of the card is its origin. */
export function offerCard(screen: Screen, ware: Ware): Layer {
  // The card stands at half its size, so its top left corner falls on the parent's origin while
  // its own origin is its middle. `face` shifts back by the same half: parts are placed from the
  // corner, yet scaling the card works around its middle.
  const card = screen.add.container(WIDTH / 2, HEIGHT / 2);
  const face = screen.add.container(-WIDTH / 2, -HEIGHT / 2);
  card.add(face);
  const name = NAMES[ware.group];
  const { available, id, type } = ware.offer;
  build(face, { plate: picture(0, 0, 'shopAtlas', 'offerBorder') });
  if (type === 'automation') drawGear(face, ware.offer as UpgradeOffer);
  else build(face, { picture: moving(55, 50, `${name}${capital(type)}`, FILM, { by: 'middle' }) });
  if (ware.group === 'ups' && !ware.offer.bonus)
    build(face, { present: picture(56, 60, 'shopAtlas', `${name}${capital(type)}Icon`) });
  const { buy } = build(face, {
    caption: words(199, 28, 20, { text: captionOf(screen, ware), colour: INK, room: [188, 46] }),
    buy: picture(142, 52, `${name}Button`, available ? '0' : '1'),
    price: words(226, 71, 20, {
      text: ware.group === 'ups' ? String(ware.offer.price) : ware.offer.price.short,
      edge: [available ? '#5F7000' : '#6C6C6C', 5],
      room: 90,
    }),
  });
  const { offerCoins, offerSeeds, offerUps } = screen.farm.shop.offers;
  // An id is handed to the counter of the ware's own shelf. The tap's name begins with the shelf's
  // prefix too, so equal ids on two shelves get different names.
  const counter = { coins: offerCoins, seeds: offerSeeds, ups: offerUps }[ware.group];
  // The tap is reported whether or not the offer is available; `available` changes the frame of
  // the button and the edge of the price, nothing else.
  tap(buy, `${name}${id}`, () => counter.actionBuyOffer(id), thumbRoom(buy));
  return card;
}

/** Draws an offer that lets a plot collect its profit by itself: the plot's kind over a turning gear. */
function drawGear(face: Layer, { plotType }: UpgradeOffer): void {
  const { gear, unit } = build(face, {
    unit: picture(55, 45, 'unitsAtlas', plotType!, { by: 'middle', scale: 0.8 }),
    gear: picture(55, 70, 'shopAtlas', 'offerCoinAutomation', { by: 'middle' }),
  });
  pulse(unit, { peak: 1.06, each: 500, ease: 'Linear' });
  turn(gear, 3000);
}

function captionOf({ language }: Screen, ware: Ware): string {
  if (ware.group !== 'ups')
    return offerCaption(language, ware.group === 'coins' ? 'offerCoins' : 'offerSeeds', ware.offer);
  // The default keeps the word "undefined" out of the caption when an offer has no multiplier.
  const { type, blanketMultiplier = '' } = ware.offer;
  return `${language.texts.game.shop.offers.offerUps[type]}${blanketMultiplier}`;
}
