// The icon that leads from the chests to the card collection. A badge tells of new cards there.
import { Module } from '../module.ts';

export class UiUnits extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.ui.uiUnits;
  }

  show(): void {
    this.state.active = true;
    this.view.show(this.game.unit.unitLists.hasNews);
  }

  hide(): void {
    this.state.active = false;
    this.view.hide();
  }

  iconShow(): void {
    this.view.iconShow(this.game.unit.unitLists.hasNews);
  }

  iconHide(): void {
    this.view.iconHide();
  }

  actionTap(): void {
    this.game.unit.openFromChest();
  }
}
