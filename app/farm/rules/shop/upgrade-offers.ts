// Upgrades for coins or for seeds. Of a long list, the first four are offered that aren't bought yet and
// whose plot is planted.
import { type Amount, exact } from '../amount.ts';
import type { Game } from '../game.ts';
import type { SoundKey } from '../tables/sounds.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import type { UpgradeOfferRow } from '../tables/upgrade-offers.ts';

export type UpgradeOfferType =
  'automation' | 'speedUp' | 'multiplyUnit' | 'multiplyAll' | 'upgradeSeed' | 'cutPrice' | 'deliverBox';

export interface UpgradeOffer extends UpgradeOfferRow {
  /** The offer's place in the list. */
  id: number;
  /** What grows on the offer's plot; null for an offer to the whole farm. */
  plotType: UnitKind | null;
  available: boolean;
}

/** The tab that sells upgrades: one for coins, another for seeds. */
interface Counter {
  table: readonly UpgradeOfferRow[];
  state: {
    /** Older form of `obtain`: true at the place of each bought offer. */
    buy: boolean[];
    /** Ids of the bought offers, in the order of buying. */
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
  /** The ids in `state.obtain`, quicker to look up. */
  private obtained = new Set<number>();

  constructor(
    private readonly game: Game,
    private readonly counter: Counter,
  ) {}

  prepare(): void {
    const { state } = this.counter;
    const bought = state.buy.flatMap((is, id) => (is ? [id] : []));
    this.obtained = new Set([...state.obtain, ...bought]);
    state.obtain = [...this.obtained];
    state.buy = [];
  }

  /** Called when the farm is sold: everything can be bought again. */
  clean(): void {
    this.obtained.clear();
    this.counter.state.obtain = [];
  }

  /** Chooses what is offered now, and tells whether any of it can be paid. */
  choose(): boolean {
    const { balance, state, table } = this.counter;
    const { units } = this.game.farm.plots.plotUnits.state;
    const money = exact(balance());
    const offers: UpgradeOffer[] = [];
    for (let id = 0; id < table.length && offers.length < AT_ONCE; id++) {
      const row = table[id]!;
      const plotType = row.plotNumber === null ? null : (units[row.plotNumber]!.plotType ?? null);
      if (this.obtained.has(id) || (row.plotNumber !== null && !plotType)) continue;
      offers.push({ id, plotType, available: money >= exact(row.price), ...row });
    }
    state.availableOffers = offers;
    return offers.some(({ available }) => available);
  }

  buy(id: number): void {
    const { audio, shop } = this.game;
    const { balance, bought, pay, redraw, state, table } = this.counter;
    const offer = table[id];
    if (!offer || this.obtained.has(id) || exact(balance()) < exact(offer.price)) return;
    pay(offer.price);
    this.obtained.add(id);
    state.obtain.push(id);
    this.enroll(offer);
    shop.borders.thumbUp();
    shop.ribbons.toggleRibbon();
    audio.playSound(bought);
    redraw();
    shop.offers.offerSums.redraw();
  }

  private enroll({ type, plotNumber, value }: UpgradeOfferRow): void {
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
