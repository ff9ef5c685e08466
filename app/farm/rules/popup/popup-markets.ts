import { type Amount, NOTHING } from '../amount.ts';
import { shown } from '../module.ts';

export class PopupMarkets extends shown('Market', ({ popup }) => popup.popupMarkets) {
  readonly state = {
    ...this.game.saved.popup.popupMarkets,
    active: true,
    coins: NOTHING as Amount,
    remainingDisplayTime: '0',
    seeds: NOTHING as Amount,
    softSell: false,
  };

  checkMarketAfterPlanting(): void {}
}
