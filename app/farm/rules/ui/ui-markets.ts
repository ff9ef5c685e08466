// The way to the market, which is locked until the harvester waits at the farm.
import { shown } from '../module.ts';

export class UiMarkets extends shown('Market', ({ ui }) => ui.uiMarkets) {
  readonly state = {
    active: true,
    /** Locked. */
    mark: false,
    notification: false,
  };

  addCurrentMarkets(): void {
    this.unlock(this.game.popup.popupMarkets.state.enable);
  }

  /** What opens calls for attention until it is looked at. */
  unlock(isOpen: boolean): void {
    Object.assign(this.state, { mark: !isOpen, notification: isOpen });
    this.view.updateData(this.state);
  }

  actionOpenMarket(): void {
    const { popupMarkets, popupMarketsHints } = this.game.popup;
    if (!popupMarkets.state.enable) {
      popupMarketsHints.open();
      return;
    }
    this.state.notification = false;
    this.view.updateData(this.state);
    popupMarkets.open();
  }
}
