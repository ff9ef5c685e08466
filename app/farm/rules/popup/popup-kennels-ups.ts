// Sells a larger kennel for gems.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';

export class PopupKennelsUps extends withShowAndHide('KennelsUp', ({ popup }) => popup.popupKennelsUps) {
  readonly state = { active: true };
  private readonly panel = new FarmPanel(this.game, { sound: 'kennelUp', hide: () => this.hideKennelsUp() });

  open(): void {
    this.panel.open(() => {
      this.fill();
      this.showKennelsUp();
    });
  }

  actionButtonTap(): void {
    const { farm, ui } = this.game;
    if (farm.kennel.topmost) return;
    if (ui.uiIndicators.state.diamonds >= farm.kennel.state.price) this.upgrade();
    else this.goToShop();
  }

  private upgrade(): void {
    const { audio, block, farm, ui } = this.game;
    block.showOverlapDelay(1000);
    ui.uiIndicators.spendDiamonds(farm.kennel.state.price);
    farm.kennel.levelUp();
    audio.playSound('kennelUpUpgrade');
    this.view.workIt();
    this.fill();
  }

  /** Called when the player has too few gems. */
  private goToShop(): void {
    this.panel.close({ sound: null, rest: 1000 });
    this.game.ports.timers.after(500, () => this.game.ui.uiShops.openShopPopup());
  }

  private fill(): void {
    const { plus, price, time } = this.game.farm.kennel.state;
    this.view.fillData(plus, price, time);
  }
}
