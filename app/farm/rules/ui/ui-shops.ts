import { shown } from '../module.ts';

export class UiShops extends shown('Shop', ({ ui }) => ui.uiShops) {
  readonly state = { active: true, notification: false };

  addCurrentShops(): void {}

  startAvailableTimer(): void {}

  openShopPopup(): void {}

  closeShop(): void {}
}
