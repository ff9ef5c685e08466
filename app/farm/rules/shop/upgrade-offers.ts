// Upgrades for good, for coins or for seeds: a long list, of which the first four are offered that are not bought yet
// and whose plot is planted.
import { type Amount, exact } from '../amount.ts';
import type { Game } from '../game.ts';
import type { SoundKey } from '../tables/sounds.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import type { UpgradeOfferRow } from '../tables/upgrade-offers.ts';

export type UpgradeOfferType =
  'automation' | 'speedUp' | 'multiplyUnit' | 'multiplyAll' | 'upgradeSeed' | 'cutPrice' | 'deliverBox';

export interface UpgradeOffer extends UpgradeOfferRow {
  /** Its place in the list. */
  id: number;
  /** What grows on its plot. */
  plotType: UnitKind | null;
  available: boolean;
}

/** Where they are sold. */
interface Counter {
  table: readonly UpgradeOfferRow[];
  state: {
    /** What was bought, by its place in the list: the form of older days. */
    buy: boolean[];
    /** The same by ids, in the order of buying. */
    obtain: number[];
    availableOffers: UpgradeOffer[];
  };
  balance(): Amount;
  pay(price: Amount): void;
  redraw(): void;
  bought: SoundKey;
}

const AT_ONCE = 4;

export class UpgradeOffers {
  private list: UpgradeOffer[] = [];

  constructor(
    private readonly game: Game,
    private readonly counter: Counter,
  ) {}

  prepare(): void {
    const { state, table } = this.counter;
    this.list = table.map((row, id) => ({ ...row, id, plotType: null, available: false }));
    for (const { plotNumber, plotType } of this.game.farm.plots.plotUnits.planted) {
      this.plantUnit(plotNumber, plotType);
    }
    const bought = state.buy.flatMap((is, id) => (is ? [id] : []));
    state.obtain = [...new Set([...state.obtain, ...bought])];
    state.buy = [];
  }

  plantUnit(plotNumber: number, plotType: UnitKind): void {
    for (const offer of this.list) if (offer.plotNumber === plotNumber) offer.plotType = plotType;
  }

  /** The farm is sold: everything can be bought again. */
  clean(): void {
    for (const offer of this.list) offer.plotType = null;
    this.counter.state.obtain = [];
  }

  /** Chooses what is offered now, and tells whether any of it can be paid. */
  choose(): boolean {
    const { balance, state } = this.counter;
    const obtained = new Set(state.obtain);
    const money = exact(balance());
    const offers: UpgradeOffer[] = [];
    for (const offer of this.list) {
      if (offers.length === AT_ONCE) break;
      if (obtained.has(offer.id) || (offer.plotNumber !== null && !offer.plotType)) continue;
      offer.available = money >= exact(offer.price);
      offers.push(offer);
    }
    state.availableOffers = offers;
    return offers.some(({ available }) => available);
  }

  buy(id: number): void {
    const { audio, shop } = this.game;
    const { balance, bought, pay, redraw, state } = this.counter;
    const offer = this.list[id];
    if (!offer || state.obtain.includes(id) || exact(balance()) < exact(offer.price)) return;
    pay(offer.price);
    state.obtain.push(id);
    this.enroll(offer);
    shop.borders.thumbUp();
    shop.ribbons.toggleRibbon();
    audio.playSound(bought);
    redraw();
    shop.offers.offerSums.redraw();
  }

  private enroll({ type, plotNumber, value }: UpgradeOffer): void {
    const { farm, multiplier, popup } = this.game;
    const { plotUpgrades, plotWidgets } = farm.plots;
    const plot = plotNumber ?? 0;
    const much = value ?? 0;
    const effects = {
      automation: () => plotWidgets.applyAutoCollect(plot),
      speedUp: () => plotWidgets.applySpeedUpAll(),
      multiplyUnit: () => multiplier.addWidgetMultiplier(plot, much),
      multiplyAll: () => multiplier.addCommonMultiplier(much),
      upgradeSeed: () => popup.popupSeeds.increaseBonusByValue(much),
      cutPrice: () => plotUpgrades.addCutPrice(plot, much),
      deliverBox: () => plotUpgrades.addDeliverBox(plot, much),
    };
    effects[type]();
  }
}
