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

  prepareOffer(): void {}

  hideOffer(): void {
    this.offerCoins.hideOfferCoin();
    this.offerSeeds.hideOfferSeed();
    this.offerSums.hideOfferSum();
    this.offerUps.hideOfferUp();
  }
}
