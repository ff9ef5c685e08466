import { type Amount, NOTHING } from '../amount.ts';
import { shown } from '../module.ts';

export class PopupMarketsTrips extends shown('MarketsTrip', ({ popup }) => popup.popupMarketsTrips) {
  readonly state = { active: true, seeds: NOTHING as Amount };

  showMarketsTripPopupWithDelay(): void {}
}
