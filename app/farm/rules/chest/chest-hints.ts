// Shows the odds of a chest: how likely cards of each rarity are.
import { Module } from '../module.ts';
import type { ChestType } from '../tables/chests.ts';

export class ChestHints extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.chest.chestHints;
  }

  open(type: ChestType): void {
    const { chest, ui } = this.game;
    ui.uiUnits.iconHide();
    ui.uiCloses.iconHide();
    chest.chestBlurs.show();
    this.state.active = true;
    this.view.show(type);
  }

  close(): void {
    const { chest, ui } = this.game;
    this.hide();
    chest.chestBlurs.hide();
    ui.uiCloses.iconShow();
    ui.uiUnits.iconShow();
  }

  hide(): void {
    this.state.active = false;
    this.view.hide();
  }

  actionTap(): void {
    this.close();
  }
}
