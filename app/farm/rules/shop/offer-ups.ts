// Boosters for gems, which can be bought again and again.
import { withShowAndHide } from '../module.ts';
import { type Booster, BoosterTable, type BoosterType, ON_SALE } from '../tables/boosters.ts';

export interface BoosterOffer {
  id: number;
  type: BoosterType;
  /** In gems. */
  price: number;
  available: boolean;
  /** True once the farm has the lasting change that the booster makes. */
  bonus: boolean;
  /** The present multiplier for all plots; only for the fountain, which adds to it. */
  blanketMultiplier?: number;
}

const FOUNTAIN = 3;

export class OfferUps extends withShowAndHide('OfferUp', ({ shop }) => shop.offers.offerUps) {
  readonly state = { active: true, availableOffers: [] as BoosterOffer[] };

  fillOfferUp(): void {
    this.state.availableOffers = BoosterTable.slice(0, ON_SALE).map((booster) => this.offer(booster));
    this.view.fillOfferUp(this.state.availableOffers);
  }

  clearOfferUp(): void {
    this.view.clearOfferUp();
  }

  actionBuyOffer(id: number): void {
    const { uiIndicators, uiShops } = this.game.ui;
    const booster = BoosterTable[id];
    if (!booster || !this.canUse(booster) || uiIndicators.state.diamonds < booster.price) return;
    uiIndicators.spendDiamonds(booster.price);
    this.enroll(booster);
    uiShops.closeShop(1000);
  }

  private offer(booster: Booster): BoosterOffer {
    const { farm, multiplier } = this.game;
    const { id, type, price, decor } = booster;
    const bonus = decor ? farm.decors.state[decor] : farm.harvester.state.gold;
    const offer = { id, type, price, available: this.canUse(booster), bonus };
    if (type !== 'multiplyFountain') return offer;
    return { ...offer, blanketMultiplier: multiplier.getBlanketMultiplier() };
  }

  /** A harvester is no use on a bare field, nor while another one still waits for its trip. */
  private canUse({ type }: Booster): boolean {
    const { farm, popup } = this.game;
    if (type !== 'harvestTractor') return true;
    return farm.plots.plotArables.planted > 0 && !popup.popupMarkets.state.softSell;
  }

  private enroll({ type, decor, production }: Booster): void {
    const { farm, multiplier, popup } = this.game;
    if (decor) farm.decors.applyDecor(decor);
    if (production) farm.plots.plotWidgets.rewindTime(production);
    if (type === 'multiplyFountain') multiplier.addBlanketMultiplier(FOUNTAIN);
    if (type !== 'harvestTractor') return;
    farm.harvester.makeGold();
    popup.popupMarkets.harvestFromShop();
  }
}
