import { type Amount, NOTHING } from '../amount.ts';
import { shown } from '../module.ts';

export class PopupOfflines extends shown('Offline', ({ popup }) => popup.popupOfflines) {
  readonly state = {
    ...this.game.saved.popup.popupOfflines,
    active: true,
    amountIncome: NOTHING as Amount,
    offlineTime: 0,
  };

  recountGameByOfflineTime(): void {}

  openOffline(): void {}

  getOfflineMultiplier(): number {
    return 1;
  }
}
