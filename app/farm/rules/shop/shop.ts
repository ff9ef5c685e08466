// The shop's screen.
import { Module, shell } from '../module.ts';
import { Borders } from './borders.ts';
import { Offers } from './offers.ts';
import { Ribbons } from './ribbons.ts';

export class Shop extends Module {
  readonly borders = new Borders(this.game);
  readonly offers = new Offers(this.game);
  readonly patterns = shell(this.game, 'Pattern', ({ shop }) => shop.patterns);
  readonly ribbons = new Ribbons(this.game);

  showShop(): void {
    this.borders.showBorder();
    this.offers.showOffer();
    this.patterns.showPattern();
    this.ribbons.showRibbon();
  }

  hideShop(): void {
    this.borders.hideBorder();
    this.offers.hideOffer();
    this.patterns.hidePattern();
    this.ribbons.hideRibbon();
  }
}
