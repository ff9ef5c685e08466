// The shop's four tabs.
import { Module } from '../module.ts';
import { OfferCoins } from './offer-coins.ts';
import { OfferSeeds } from './offer-seeds.ts';
import { OfferSums } from './offer-sums.ts';
import { OfferUps } from './offer-ups.ts';

export class Offers extends Module {
  readonly offerCoins = new OfferCoins(this.game);
  readonly offerSeeds = new OfferSeeds(this.game);
  readonly offerSums = new OfferSums(this.game);
  readonly offerUps = new OfferUps(this.game);
  private readonly tabs = [this.offerSums, this.offerCoins, this.offerSeeds, this.offerUps];

  prepareOffer(): void {
    this.offerCoins.prepareOfferCoin();
    this.offerSeeds.prepareOfferSeed();
  }

  fillOffer(): void {
    this.offerCoins.fillOfferCoin();
    this.offerSeeds.fillOfferSeed();
    this.offerUps.fillOfferUp();
    this.offerSums.fillOfferSum();
  }

  clearOffer(): void {
    this.offerCoins.clearOfferCoin();
    this.offerSeeds.clearOfferSeed();
    this.offerSums.clearOfferSum();
    this.offerUps.clearOfferUp();
  }

  showOffer(): void {
    this.changeOffer(0);
  }

  hideOffer(): void {
    for (const tab of this.tabs) tab.turn(false);
  }

  changeOffer(tab: number): void {
    this.hideOffer();
    this.game.shop.borders.selectTab(tab);
    this.tabs[tab]?.turn(true);
  }
}
