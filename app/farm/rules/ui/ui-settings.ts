// The icon that leads from the shop to the settings.
import { Module } from '../module.ts';

export class UiSettings extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.ui.uiSettings;
  }

  showSetting(): void {
    this.state.active = true;
    this.view.showSetting();
  }

  hideSetting(): void {
    this.state.active = false;
    this.view.hideSetting();
  }

  actionOpenSettingPopup(): void {
    this.game.ui.uiShops.closeShop(1000);
    this.game.popup.popupSettings.openSettingsPopupWithDelay(300);
  }
}
