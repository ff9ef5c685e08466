// The shop's frame with its tabs.
import { shown } from '../module.ts';

export class Borders extends shown('Border', ({ shop }) => shop.borders) {
  readonly state = { active: true };

  selectTab(tab: number): void {
    this.view.selectTab(tab);
  }

  /** Praises a purchase. */
  thumbUp(): void {
    this.view.thumbUp();
  }

  actionSelectTab(tab: number): void {
    this.game.shop.offers.changeOffer(tab);
    this.game.audio.playSound('shopSelectTab');
  }
}
