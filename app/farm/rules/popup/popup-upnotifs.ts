// The ribbons that tell which milestone a plot has just passed.
import { Module } from '../module.ts';
import type { MilestoneBonus } from '../tables/milestones.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export class PopupUpnotifs extends Module {
  toggle(plotType: UnitKind, bonus: MilestoneBonus): void {
    this.game.ports.whenSeen(() => this.game.stage.popup.popupUpnotifs.toggle(plotType, bonus));
  }
}
