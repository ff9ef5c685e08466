import { Module } from '../module.ts';
import type { MilestoneBonus } from '../tables/milestones.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export class PopupUpnotifs extends Module {
  /** Shows a ribbon that tells of a milestone. */
  toggle(plotType: UnitKind, bonus: MilestoneBonus): void {
    this.game.ports.whenSeen(() => this.game.stage.popup.popupUpnotifs.toggle(plotType, bonus));
  }
}
