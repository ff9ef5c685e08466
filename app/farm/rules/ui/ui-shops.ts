// The icon of the shop, marked while the player can pay for an upgrade.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';

export class UiShops extends withShowAndHide('Shop', ({ ui }) => ui.uiShops) {
  readonly state = { active: true, notification: false };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'shop',
    hud: 'AllDefaultUiExceptIndicators',
    blackout: false,
    closeButton: 'thin',
    hide: () => this.clear(),
  });

  addCurrentShops(): void {
    this.view.updateData(this.state);
  }

  startAvailableTimer(): void {
    const { offerCoins, offerSeeds } = this.game.shop.offers;
    this.game.ports.timers.every('shop', 1000, () => {
      this.state.notification = offerCoins.canBuy() || offerSeeds.canBuy();
      this.view.updateData(this.state);
    });
  }

  openShopPopup(): void {
    const { shop, ui } = this.game;
    this.panel.open(() => {
      shop.showShop();
      shop.offers.fillOffer();
      ui.uiSettings.showSetting();
    });
  }

  /** `rest`: how long taps are ignored, in milliseconds; longer than usual if something else follows. */
  closeShop(rest?: number): void {
    this.panel.close({ rest });
  }

  actionIconTap(): void {
    this.openShopPopup();
  }

  private clear(): void {
    const { shop, ui } = this.game;
    ui.uiSettings.hideSetting();
    shop.hideShop();
    shop.offers.clearOffer();
  }
}
