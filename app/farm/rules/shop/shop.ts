import { Module, shell } from '../module.ts';
import { Offers } from './offers.ts';

export class Shop extends Module {
  readonly borders = shell(this.game, 'Border', ({ shop }) => shop.borders);
  readonly offers = new Offers(this.game);
  readonly patterns = shell(this.game, 'Pattern', ({ shop }) => shop.patterns);
  readonly ribbons = shell(this.game, 'Ribbon', ({ shop }) => shop.ribbons);

  hideShop(): void {
    this.borders.hideBorder();
    this.offers.hideOffer();
    this.patterns.hidePattern();
    this.ribbons.hideRibbon();
  }
}
