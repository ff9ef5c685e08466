import { Module } from '../module.ts';

export class UnitHeaders extends Module {
  readonly state = { active: true };

  hide(): void {
    this.state.active = false;
    this.game.stage.unit.unitHeaders.hide();
  }
}
