// The icon of the market, which is locked until the harvester waits at the farm.
import { withShowAndHide } from '../module.ts';

export class UiMarkets extends withShowAndHide('Market', ({ ui }) => ui.uiMarkets) {
  readonly state = {
    active: true,
    /** True while the icon shows a lock. */
    mark: false,
    notification: false,
  };

  addCurrentMarkets(): void {
    this.unlock(this.game.popup.popupMarkets.state.enable);
  }

  /** Opens or locks the market. An open one is marked until the player looks at it. */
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
