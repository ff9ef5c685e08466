// The shop's frame with its tabs.
import { withShowAndHide } from '../module.ts';

export class Borders extends withShowAndHide('Border', ({ shop }) => shop.borders) {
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
